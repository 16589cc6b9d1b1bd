import { WindowComponent } from '@quorvane/playrig';
import { cloneNode, delay, ease, moveTo, type Node, sequence, set, type Vec2, vec2 } from '@quorvane/stage';
import type { Entity } from '@quorvane/tesselix/engine';
import {
  ActionAnimation,
  type Animation,
  ChainAnimation,
  DummyAnimation,
  EntityViewComponent,
  FunctionAnimation,
  GroupAnimation,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import { untilWindow } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { AudioEffectsHelper } from '#scripts/merge-game/presentation/toolkit/sounds';
import { LevelComponent, LevelRewardComponent } from '../../buildings';
import { type BoardGameCellEffect, buildingOf } from '../../cell-effects/effects';
import { levelViewsOf } from '../boardBuilders';
import { spineOf } from '../PlayerLook';
import type { CellEffectAnimationCreator, EffectOutcome } from './BoardGameCellEffectAnimationBuilder';
import { animate, later } from './hops';
import { type Hop, type HopOptions, readHop } from './readHop';
import { type PayOptions, REWARD_SOURCE, rewardsFor } from './rewards';

interface Options extends HopOptions, PayOptions {
  /** The speed of the skeletons' animations; 2 is twice as fast. */
  speedMultiplier?: number;
  /** How many times longer the jump takes. */
  durationMultiplier?: number;
}

/** Seconds until the scaffolding reveals the new storey. */
const BUILD_DURATION = 2;
const between = (from: Vec2, to: Vec2, share: number): Vec2 =>
  vec2(from.x + (to.x - from.x) * share, from.y + (to.y - from.y) * share);

/** The player's piece jumps to work, a building rises, and the player is paid for it. */
export class AddBuildingLevelCellEffectAnimationCreator implements CellEffectAnimationCreator {
  constructor(private readonly _options: Options) {}

  create(_effect: BoardGameCellEffect, outcome: EffectOutcome): Animation {
    const hop = readHop(this._options);
    const building = hop && buildingOf(this._options.world, hop.cell);
    const levelComponent = building?.getEnabledComponentByClass(LevelComponent);
    if (!hop || !building || !levelComponent?.canLevelUp) return new DummyAnimation();
    const level = levelComponent.level + 1;
    const raise = (): void => {
      levelComponent.level = level;
      outcome.settle();
    };
    const table = building.getEnabledComponentByClass(LevelRewardComponent)?.getRewardsByLevel(level) ?? {};
    const reward = rewardsFor(this._options, table);
    const payOut = async (): Promise<void> => {
      outcome.awaitPayment();
      await this._showReward({ reward, level, onPaid: raise, view: previewOf(hop.cell, building) });
      // The player is paid even if no window was shown.
      if (levelComponent.level < level) {
        const payment = { reward, rewardSource: REWARD_SOURCE, onPaid: raise };
        await this._options.actionManager.run(ACTIONS.GIVE_REWARD, payment);
      }
    };
    return new ChainAnimation([
      new GroupAnimation([this._jump(hop), construct(building), showLevel(building, level)]),
      // The player may look at the window for as long as they like.
      new FunctionAnimation(payOut, Number.POSITIVE_INFINITY),
    ]);
  }

  private _showReward(content: object): Promise<void> {
    const { actionManager } = this._options;
    return untilWindow(WindowComponent.EVENT_HIDDEN, (options) =>
      actionManager.run(ACTIONS.SHOW_BOARD_GAME_TASK_REWARD_WINDOW, { ...content, ...options }),
    );
  }

  private _jump(hop: Hop): Animation {
    const { speedMultiplier: speed = 1, durationMultiplier: timeScale = 1 } = this._options;
    const { node, from, to } = hop;
    // Takes as long as the leap in the skeleton's animation, and is slowest in mid-air.
    const jump = sequence(
      set<Node>({ position: from }),
      delay(0.14),
      ease(moveTo(0.3 * timeScale, between(from, to, 0.4)), 'sineOut'),
      moveTo(0.17 * timeScale, between(from, to, 0.6)),
      ease(moveTo(0.3 * timeScale, to), 'sineIn'),
    );
    return new GroupAnimation([
      AudioEffectsHelper.create('jump'),
      new ActionAnimation(jump, node),
      later(node, 0.75 * timeScale, animate(hop.cellSpine, 'animation', speed)),
      animate(hop.spine, 'building', speed),
      hop.face(),
    ]);
  }
}

const decoratorOf = (entity: Entity, key: string): Node | null => {
  const node = viewNodeOf(entity)?.getComponent(EntityViewComponent)?.getDecorator(key);
  return node?.isValid ? node : null;
};

function construct(building: Entity): Animation {
  const site = decoratorOf(building, 'building-construction');
  const show = (isShown: boolean) =>
    new FunctionAnimation(() => {
      if (site?.isValid) site.active = isShown;
    });
  return new ChainAnimation([
    AudioEffectsHelper.create('building'),
    show(true),
    animate(spineOf(site), 'animation', 1),
    show(false),
  ]);
}

function showLevel(building: Entity, level: number): Animation {
  const node = viewNodeOf(building);
  const show = new FunctionAnimation(() => {
    for (const view of levelViewsOf(building, ['building-level', 'building-stage'])) view.setLevel(level);
  });
  return node ? later(node, BUILD_DURATION, show) : show;
}

/** The new building on its cell, for the window. */
function previewOf(cell: Entity | null, building: Entity): Node | null {
  const ground = cell && viewNodeOf(cell);
  const stage = decoratorOf(building, 'building-stage');
  if (!ground?.isValid || !stage) return null;
  const preview = cloneNode(ground);
  // On the board the building stands beside the cell.
  preview.addChild(Object.assign(cloneNode(stage), { x: 0, y: 0 }));
  return preview;
}
