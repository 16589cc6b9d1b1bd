import { Random } from '@quorvane/corebits';
import type { ActionManager } from '@quorvane/playrig';
import { director, type Node, run, scaleTo } from '@quorvane/stage';
import type { World } from '@quorvane/tesselix/engine';
import {
  type Animation,
  ChainAnimation,
  DummyAnimation,
  EntityViewComponent,
  FunctionAnimation,
  GroupAnimation,
  viewNodeOf,
} from '@quorvane/tesselix/view';
import { service } from '#scripts/common/services';
import type { RewardTable } from '#scripts/configs/board-game/SeasonBoard';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import type { resourceMetaComponent } from '#scripts/legacy/components/room-scene/widgets/resourceMetaComponent';
import { AudioEffectsHelper } from '#scripts/merge-game/presentation/toolkit/sounds';
import type { GivenReward } from '#scripts/meta/actions/rewards/AddRewardToStorageAction';
import type { RewardManager } from '#scripts/reward-manager/RewardManager';
import { LevelComponent } from '../../buildings';
import { type BoardGameCellEffect, buildingOf, effectOf } from '../../cell-effects/effects';
import { multiplierOf } from '../../dice/BoardGameDiceMultiplierComponent';
import { BoardGameDiceRollSystem } from '../../dice/BoardGameDiceRollSystem';
import { cellUnder } from '../../graph/links';
import { HintMessageComponent } from '../views/HintMessageComponent';
import type { CellEffectAnimationCreator, EffectOutcome } from './BoardGameCellEffectAnimationBuilder';
import { currentMove } from './readHop';

/** For statistics. */
export const REWARD_SOURCE = 'boardGame';

export interface PayOptions {
  world: World;
  actionManager: Pick<ActionManager, 'run'>;
  rewardManager: Pick<RewardManager, 'get'>;
}

/** Returns the rewards from a table at the current multiplier. `hasTicket`: for the premium piece. */
export const rewardsFor = (
  { rewardManager, world }: PayOptions,
  rewards: Partial<RewardTable>,
  hasTicket?: boolean,
): readonly RewardRecord[] =>
  rewardManager.get({ type: Rewards.BoardGameCell, rewards, multiplier: multiplierOf(world), hasTicket });

/** Above the player's piece, in units of the screen. */
const RISE = 160;
const ICON = { scale: 0.8, seconds: 0.15 };

/** Makes the reward's icon pop out of the piece; it flies on from there. */
async function popOut(reward: RewardRecord, from: Node | null): Promise<GivenReward> {
  const { type, mergeItemId = false } = reward;
  const icon = await service('metaHelper').getResourceAsync(type, { mergeItemId });
  const canvas = director.scene?.canvas;
  if (!icon || !canvas || !from?.isValid) return reward;
  const { node } = icon;
  (icon as resourceMetaComponent).setAmount(reward.amount);
  canvas.addChild(node);
  const { x, y } = canvas.toLocal(from.toWorld({ x: 0, y: 0 }));
  Object.assign(node, { x, y: y + RISE, scale: 0 });
  await run(node, scaleTo(ICON.seconds, ICON.scale));
  return { ...reward, animatedNode: node };
}

/** Pays and marks the effect as done, in one save. The flight afterwards is only for show. */
function pay(
  { actionManager, world }: PayOptions,
  rewards: readonly RewardRecord[],
  outcome: EffectOutcome,
  options: object = {},
): Animation {
  const player = currentMove(world)?.entity;
  const node = player ? viewNodeOf(player) : null;
  const give = async (): Promise<void> => {
    outcome.awaitPayment();
    const reward = await Promise.all(rewards.map((one) => popOut(one, node)));
    await actionManager.run(ACTIONS.GIVE_REWARD, {
      reward,
      rewardSource: REWARD_SOURCE,
      onPaid: outcome.settle,
      // The icons are on the canvas already. With this, they disappear if the payment fails.
      rewardNodesToCanvas: true,
      ...options,
    });
  };
  return new GroupAnimation([AudioEffectsHelper.create('rewardCell'), new FunctionAnimation(give)]);
}

interface RewardOptions extends PayOptions {
  eventGame: { hasPremium(): boolean };
}

/** Pays a cell's own reward. On a cell with a building, only when there is nothing left to build. */
export class GiveRewardCellEffectAnimationCreator implements CellEffectAnimationCreator {
  constructor(private readonly _options: RewardOptions) {}

  create(_effect: BoardGameCellEffect, outcome: EffectOutcome): Animation {
    const { world, eventGame } = this._options;
    const cell = cellUnder(currentMove(world)?.entity);
    const effect = effectOf(cell, 'giveReward');
    const building = buildingOf(world, cell)?.getEnabledComponentByClass(LevelComponent);
    if (!effect || building?.canLevelUp) return new DummyAnimation();
    const rewards = rewardsFor(this._options, effect.options.reward, eventGame.hasPremium());
    return rewards.length > 0 ? pay(this._options, rewards, outcome) : new DummyAnimation();
  }
}

/** Gives one present out of several. */
export class GiveRandomRewardCellEffectAnimationCreator implements CellEffectAnimationCreator {
  constructor(
    private readonly _options: PayOptions,
    private readonly _random = new Random(),
  ) {}

  create(_effect: BoardGameCellEffect, outcome: EffectOutcome): Animation {
    const effect = effectOf(cellUnder(currentMove(this._options.world)?.entity), 'giveRandomReward');
    const present = effect && this._random.sample(rewardsFor(this._options, effect.options.rewards));
    if (!present) return new DummyAnimation();
    // The present flies to the button of the merge board, which must not be hidden afterwards.
    return pay(this._options, [present], outcome, { hideInterface: false });
  }
}

/** Gives another throw for free. */
export class DiceRollAgainCellEffectAnimationCreator implements CellEffectAnimationCreator {
  constructor(private readonly _world: World) {}

  create(): Animation {
    const player = currentMove(this._world)?.entity;
    const view = player && viewNodeOf(player)?.getComponent(EntityViewComponent);
    const hint = view?.getDecorator('hint-message')?.getComponent(HintMessageComponent);
    const askForThrow = (): void =>
      this._world.setState(BoardGameDiceRollSystem.STATE_DO_DICE_ROLL, {
        multiplier: multiplierOf(this._world),
        validate: false,
        disableSubstractResource: true,
      });
    return new ChainAnimation([
      new FunctionAnimation(() => hint?.show('hintDoubleChance')),
      new FunctionAnimation(askForThrow),
    ]);
  }
}
