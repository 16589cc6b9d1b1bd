import { DI } from '@quorvane/corebits';
import {
  type Cell,
  ComponentKeys,
  type Entity,
  type Grid,
  type GridComponent,
  Input,
  type StateKey,
  type System,
  type SystemKey,
} from '@quorvane/tesselix/engine';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage as gameRecord } from '#scripts/legacy/components/saved-data/userStorage';
import { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import {
  createMergeGameConfigConfigurator,
  createMergeGameParamsConfigurator,
} from '../configs/composition/mergeGameConfigurators';
import { MergeEntitiesConfig } from '../configs/MergeEntitiesConfig';
import { openPlayer } from '../player.fixture';
import type { MergeGame } from './MergeGame';
import { MergeGameManager, type MergeGameManagerOptions } from './MergeGameManager';

export interface EnteredGame {
  player: Awaited<ReturnType<typeof openPlayer>>;
  manager: MergeGameManager;
  /** Empty at first. Tests add the events that they need. */
  events: EventGame[];
}

/** Prepares the game just before a merge board opens, with the configuration that players get. */
export async function enterGame(
  stored: SavedData = {},
  options: Partial<MergeGameManagerOptions> = {},
): Promise<EnteredGame> {
  const player = await openPlayer(stored, MergeEntitiesConfig);
  const { userStorage, services } = player;
  // The sequence of rooms is read from the game's own record, which all tests share.
  gameRecord.data.rooms = userStorage.getRooms();
  const events: EventGame[] = [];
  const eventGameManager = new EventGameManager({ events });
  const metaHelper = new MetaHelper();
  const mergeHelper = services['mergeHelper'] as { getMergeItemName(id: number): string };
  const manager = new MergeGameManager({
    eventGameManager,
    adService: { hasAd: () => false },
    defaultGameKey: 'main',
    defaultGameTasksKey: 'officeFrontYard',
    paramsConfigurator: createMergeGameParamsConfigurator(),
    configConfigurator: createMergeGameConfigConfigurator({
      eventGameManager,
      roomMetaHelper: metaHelper,
      userStorage,
      mergeHelper,
      overrides: { randomSeed: 'a quiet evening' },
      championship: { scoreResourceType: resourcesEnum.cup, entityOnExpiredBubble: 'cup-1' },
    }),
    ...options,
  });
  const windowsHelper = {
    getCurrentWindowKey: () => null,
    isWindowOpened: () => false,
    isWindowLoading: () => false,
  };
  Object.assign(services, { metaHelper, MergeGameManager: manager, WindowsHelper: windowsHelper });
  // The record looks services up in a container of its own, which lacks the new ones.
  userStorage.setDI(new DI(Object.fromEntries(Object.entries(services).map(([k, v]) => [k, DI.value(v)]))));
  return { player, manager, events };
}

/** A running board without a screen, with methods that play it. */
export class PlayedBoard {
  readonly game: MergeGame;

  constructor(manager: MergeGameManager) {
    this.game = manager.createCurrentGame();
    manager.setCurrentGame(this.game);
    this.game.load();
    this.game.process();
  }

  get grid(): Grid {
    const tiles: GridComponent = this.game.getWorld().getComponent<GridComponent>(ComponentKeys.tiles)!;
    return tiles.grid;
  }

  at(row: number, col: number): Entity | null {
    return this.grid.getCell(row, col).getEntity();
  }

  /** Cells with a movable item of this type. */
  find(type: string): Cell[] {
    return this.grid.filterCells((cell) => {
      const entity = cell.getEntity();
      return entity?.type === type && entity.hasEnabledComponent('drag');
    });
  }

  /** The item types on the board, row by row, with a dot for an empty cell. */
  get text(): string {
    return this.grid.cells
      .map((row) => row.map((cell) => cell.getEntity()?.type ?? '.').join(' '))
      .join('\n');
  }

  tap(cell: Cell): boolean {
    const data = { grid: this.grid, cell, entity: cell.getEntity()! };
    return this.game.input(new Input({ type: Input.TYPE_RAW, data }));
  }

  drag(startCell: Cell, cell: Cell): void {
    const data = { grid: this.grid, startCell, cell, entity: startCell.getEntity()! };
    const position = { x: 0, y: 0 };
    this.game.input(new Input({ type: Input.TYPE_DRAG_START, data: { ...data, position } }));
    this.game.input(new Input({ type: Input.TYPE_DRAG, data: { ...data, position } }));
    this.game.input(new Input({ type: Input.TYPE_DROP, data: { ...data, position } }));
  }

  system<Type extends System>(key: SystemKey<Type>): Type {
    return this.game.getSystem(key)!;
  }

  hasState(key: StateKey): boolean {
    return this.game.getWorld().hasState(key);
  }
}
