import { Button, type Component, type Node, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { vi } from 'vitest';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import { MergeEntitiesConfig } from '../configs/MergeEntitiesConfig';
import { MainGameParams } from '../configs/main/MainGameParams';
import { openPlayer } from '../player.fixture';

/**
 * Texts by key. Any other text is its own key, except for descriptions that few items have, which are empty.
 */
type Texts = Readonly<Record<string, string>>;

const isRare = (key: string): boolean => key.endsWith('-description') || key.startsWith('merge-info-fuel-');

/** Opens a scene with a player and the services that the panels need. */
export async function openPanels(stored: SavedData = {}, texts: Texts = {}) {
  const stage = createStage();
  const player = await openPlayer(stored, MergeEntitiesConfig);
  Object.assign(player.board, MainGameParams);
  /** `tasksKey` names the list of orders in use. */
  const boards = { tasksKey: 'officeFrontYard' };
  Object.assign(player.services, {
    metaHelper: Object.assign(Object.create(metaHelper), { getMergeItemView: vi.fn(() => null) }),
    timerHelper,
    languageHelper: { get: (key: string) => texts[key] ?? (isRare(key) ? '' : key) },
    AdService: { hasAd: () => true },
    MergeGameManager: {
      getCurrentGameKey: () => 'main',
      getCurrentGameTasksKey: () => boards.tasksKey,
      getCurrentGameParams: () => MainGameParams,
    },
  });
  return {
    ...player,
    stage,
    boards,
    /** Records the actions that were run, with their options. */
    actions: player.actions.run as unknown as ReturnType<typeof vi.fn>,
    /** Puts a component into the scene and lets it load. If it has no node, it gets one with the children. */
    add<T extends Component>(part: T, ...children: Node[]): T {
      if (!part.node) node({ width: 100, height: 100, components: [part], children });
      if (!part.node.parent) stage.canvas.addChild(part.node);
      stage.advance(0);
      return part;
    },
  };
}

export type Panels = Awaited<ReturnType<typeof openPanels>>;

/** Returns a button on a node of its own. */
export function button(): Button {
  const part = new Button();
  node({ width: 100, height: 50, components: [part] });
  return part;
}
