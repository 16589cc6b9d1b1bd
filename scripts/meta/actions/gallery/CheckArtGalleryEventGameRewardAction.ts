import type { EventKey } from '@quorvane/corebits';
import { Action, type ActionManager, type ActionOptions } from '@quorvane/playrig';
import { director, reportError } from '@quorvane/stage';
import { busy, isAnythingUnderWay } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { opensDuring } from '#scripts/common/opensDuring';
import { pause, untilPaid } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { oncePerEvent } from '../../modules/events/EventLevel';
import type { ArtGalleryEventGame } from '../../modules/events/event-games/ArtGalleryEventGame';
import { payRewards } from '../windows/events/takingRewards';
import { layOutRewards } from './layOutRewards';
import { findPlayButton, PlayButtonFlyAnimation } from './PlayButtonFlyAnimation';

export interface CheckArtGalleryEventGameRewardActionOptions extends ActionOptions {
  eventGame: ArtGalleryEventGame;
  /** Leaves the gallery after the last picture, plays the goodbye, and has the scene check again. */
  actionManager?: Pick<ActionManager, 'run'> | null;
  /** Shows a window for every stage, not only for a whole picture. */
  showsStagesInWindow?: boolean;
}

/** How long the rewards are shown before they fly, in milliseconds. */
const VIEWING_TIME = 500;
/** How long the last picture is shown when it is complete, in milliseconds. */
const LAST_VIEWING_TIME = 2000;
/** How often the game looks whether the room has finished its own checks, in milliseconds. */
const ROOM_CHECK_INTERVAL = 200;
/** Despite its name, it ends every gallery. */
const FINAL_DIALOG = 'valentine25_complete';

/** Pays the stages that the player has reached in a gallery. */
export class CheckArtGalleryEventGameRewardAction extends Action {
  static readonly CALLER_GIVE_STAGE_REWARD = Symbol('CheckArtGalleryEventGameRewardAction.GIVE_STAGE_REWARD');
  static readonly CALLER_SHOW_PAINTING_COMPLETE_WINDOW = Symbol(
    'CheckArtGalleryEventGameRewardAction.SHOW_PAINTING_COMPLETE_WINDOW',
  );
  static readonly CALLER_SHOW_FINAL_REWARD_WINDOW = Symbol(
    'CheckArtGalleryEventGameRewardAction.SHOW_FINAL_REWARD_WINDOW',
  );

  private readonly eventGame: ArtGalleryEventGame;
  private readonly actionManager: Pick<ActionManager, 'run'> | null;
  private readonly showsStagesInWindow: boolean;

  constructor(options: CheckArtGalleryEventGameRewardActionOptions) {
    super(options);
    this.eventGame = options.eventGame;
    this.actionManager = options.actionManager ?? null;
    this.showsStagesInWindow = options.showsStagesInWindow ?? false;
  }

  override async run(): Promise<void> {
    const { eventGame } = this;
    const stage = this.findDueStage();
    if (stage === null) return;
    if (!this.isLast(stage)) {
      // Not awaited: the scene blocks input during its checks, but the player may paint while this pays.
      this.payBeforeLast(stage).catch(reportError);
      return;
    }
    const pay = eventGame.isLastPainting() ? () => this.finish(stage) : () => this.completePainting(stage);
    await oncePerEvent(eventGame, pay);
  }

  private findDueStage(): number | null {
    const { eventGame } = this;
    const computed = eventGame.getComputedValues();
    if (!eventGame.isActive || !computed || !eventGame.getRewardsState()) return null;
    return eventGame.getRewardIndexToConsume(computed.progress) ?? null;
  }

  private isLast(stage: number): boolean {
    return stage >= Object.keys(this.eventGame.getRewardsState() ?? {}).length - 1;
  }

  private async payBeforeLast(stage: number): Promise<void> {
    const hasPaid = await oncePerEvent(this.eventGame, () => this.payStages(stage));
    const next = this.findDueStage();
    // The picture may be complete by now. Then no more painting leads to a check.
    if (hasPaid && next !== null && this.isLast(next))
      await this.actionManager?.run(ACTIONS.UPDATE_SCENE_MANAGER);
  }

  /** The player may have passed several stages since the last check. */
  private async payStages(first: number): Promise<void> {
    let stage: number | null = first;
    let previous: number | null = null;
    // A stage that is still due after its turn waits for the next check: its window was refused.
    while (stage !== null && stage !== previous && !this.isLast(stage)) {
      await this.payStage(stage);
      previous = stage;
      stage = this.findDueStage();
    }
  }

  private completePainting(stage: number): Promise<void> {
    return this.showWindow(CheckArtGalleryEventGameRewardAction.CALLER_SHOW_PAINTING_COMPLETE_WINDOW, stage);
  }

  private async finish(stage: number): Promise<void> {
    await this.leaveGallery();
    // Until this is over, the room opens no further offers.
    await busy.during(GameFlags.UPDATING_ROOM_STATE, async () => {
      await this.actionManager?.run(ACTIONS.EXECUTE_DIALOG, { dialogName: FINAL_DIALOG });
      await this.showWindow(CheckArtGalleryEventGameRewardAction.CALLER_SHOW_FINAL_REWARD_WINDOW, stage);
    });
  }

  private async leaveGallery(): Promise<void> {
    const isThere = (): boolean => director.scene?.name === SceneName.ArtGallery;
    if (!this.actionManager || !isThere()) return;
    await pause(LAST_VIEWING_TIME);
    if (isThere()) await this.actionManager.run(ACTIONS.BACK_TO_LAST_ROOM);
    // The room may greet the player with offers, one after another.
    while (isAnythingUnderWay()) await pause(ROOM_CHECK_INTERVAL);
  }

  /** The stage stays due until the player has taken its reward. */
  private async showWindow(slot: EventKey, stage: number): Promise<void> {
    const { caller, eventGame } = this;
    if (!caller?.has(slot)) return;
    const options = {
      reward: eventGame.getReward(stage),
      rewardSource: eventGame.eventName,
      paintingImage: eventGame.getCurrentPaintingConfig()?.image,
      save: true,
      ...opensDuring.checks,
    };
    await untilPaid(
      (callbackOptions) => caller.run(slot, { ...options, ...callbackOptions }),
      () => eventGame.consumeReward(stage),
    );
  }

  private async payStage(stage: number): Promise<void> {
    const { eventGame } = this;
    const slot = CheckArtGalleryEventGameRewardAction.CALLER_GIVE_STAGE_REWARD;
    if (this.showsStagesInWindow) {
      await this.showWindow(slot, stage);
      return;
    }
    const reward = await layOutRewards(eventGame.getReward(stage));
    await pause(VIEWING_TIME);
    try {
      await payRewards(this.caller, slot, {
        reward,
        rewardSource: eventGame.eventName,
        onPaid: () => eventGame.consumeReward(stage),
        save: true,
        rewardNodesToCanvas: true,
        hideInterface: false,
        speedFactor: 0.5,
        customFlyAnimation: PlayButtonFlyAnimation,
      });
    } finally {
      const button = findPlayButton();
      if (button) button.active = false;
    }
  }
}
