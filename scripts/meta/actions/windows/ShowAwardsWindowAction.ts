import { WindowComponent } from '@quorvane/playrig';
import { type Node, reportError } from '@quorvane/stage';
import { MergeGameKey } from '#scripts/common/MergeGameKey';
import { opensDuring } from '#scripts/common/opensDuring';
import type { ShownReward } from '#scripts/common/rewards/AnimatedReward';
import type { config } from '#scripts/configs/config';
import type { EffectName } from '#scripts/configs/general/sounds';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { ALL_TASKS } from '../../windows/awards/AwardsContent';
import { AwardsWindowLayoutComponent } from '../../windows/awards/AwardsWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';
import { payRewards } from './events/takingRewards';

export interface ShowAwardsWindowActionOptions extends BaseWindowActionOptions {
  config: Pick<typeof config, 'general'>;
  userStorage: Pick<UserStorage, 'getParam' | 'getResource'>;
  /** If omitted, the current level: that of `eventGame`, or else the player's own. */
  rewardLevel?: number;
  /** Replaces the level's own rewards. */
  reward?: readonly ShownReward[];
  /** For statistics. */
  rewardSource?: string;
  /** If given, the window shows this event's level. */
  eventGame?: { config: { levelResourceType: number } } | null;
  /** The room's prize: 1 for half of its tasks, 2 for all. */
  prizeNumber?: number;
  /** Lets the player share a photo of the room. */
  module?: { isAvailable(): boolean; getRewardAmount(): number } | null;
  /** If false, the caller saves the reward, together with what it is for. */
  save?: boolean;
  /** Marks the reward as paid; the mark is saved together with it. */
  onPaid?: () => unknown;
  /** Called when the reward is paid and the window has closed; if the player shares, after the photo. */
  cb?: () => unknown;
  /** How much larger the rewards' icons fly than the window shows them. */
  scaleFactor?: number;
  /** Stretches their flight: with 2 it takes twice as long. */
  speedFactor?: number;
}

const { EVENT_GIVE_REWARD, EVENT_SHARE } = AwardsWindowLayoutComponent;

/** Celebrates what the player has reached. Pays the reward, only once, when he taps a button. */
export class ShowAwardsWindowAction<
  Options extends ShowAwardsWindowActionOptions = ShowAwardsWindowActionOptions,
> extends BaseWindowAction<Options> {
  static readonly CALLER_GIVE_REWARD = Symbol('ShowAwardsWindowAction.CALLER_GIVE_REWARD');
  static readonly CALLER_TOGGLE_MUSIC = Symbol('ShowAwardsWindowAction.CALLER_TOGGLE_MUSIC');
  static readonly CALLER_PLAY_SOUND = Symbol('ShowAwardsWindowAction.CALLER_PLAY_SOUND');
  static readonly CALLER_SHOW_PHOTO_CAPTURE = Symbol('ShowAwardsWindowAction.CALLER_SHOW_PHOTO_CAPTURE');
  static readonly CALLER_WAIT_WINDOW = Symbol('ShowAwardsWindowAction.CALLER_WAIT_WINDOW');

  protected _layout: AwardsWindowLayoutComponent | null = null;
  private rewards: readonly ShownReward[] = [];
  private isMuted = false;

  protected override _configureWindow(window: WindowComponent): void {
    const { events } = window;
    events.once(EVENT_GIVE_REWARD, () => this.finish(window));
    events.once(EVENT_SHARE, () => this.share(window));
    events.once(WindowComponent.EVENT_SHOWN, () => this.celebrate());
    // Also when the window is closed without an answer.
    events.once(WindowComponent.EVENT_DESTROY, () => this.restoreMusic());
    this._layout = window.getLayout('content', AwardsWindowLayoutComponent);
    const { module, prizeNumber, userStorage } = this.options;
    const level = this.chooseRewards();
    const isAvailable = module?.isAvailable() ?? false;
    this._layout?.setContent({
      level,
      rewardConfig: this.rewards,
      roomId: userStorage.getParam<number>('currentRoomConfigId'),
      prizeNumber,
      isAvailable,
      rewardAmount: (isAvailable && module?.getRewardAmount()) || 0,
    });
  }

  protected async _collectReward(window: WindowComponent): Promise<void> {
    // Either button takes the reward, so the other one mustn't do it again.
    for (const event of [EVENT_GIVE_REWARD, EVENT_SHARE]) window.events.remove(event);
    try {
      await this._giveReward(this.rewards, this._layout?.getRewardNodes() ?? []);
    } finally {
      // A reward that can't be paid stays due, but the player can leave the window.
      await this.closeWindow(window);
    }
    await this.restoreMusic();
  }

  protected async _giveReward(rewards: readonly ShownReward[], nodes: readonly Node[]): Promise<void> {
    const { rewardSource, onPaid, save, scaleFactor, speedFactor } = this.options;
    const reward = rewards.map((item, index) => ({
      ...item,
      animatedNode: nodes[index],
      isPrioritized: true,
      // Even if the player was last on an event's board.
      mergeGameKey: MergeGameKey.Main,
    }));
    await payRewards(this.caller, ShowAwardsWindowAction.CALLER_GIVE_REWARD, {
      reward,
      rewardSource,
      onPaid,
      scaleFactor: scaleFactor || 1.3,
      speedFactor: speedFactor || 1,
      ...(save !== undefined && { save }),
      hideInterface: false,
      jump: true,
      rewardNodesToCanvas: true,
      waitAnimation: false,
    });
  }

  private async finish(window: WindowComponent): Promise<void> {
    await this._collectReward(window);
    this.options.cb?.();
  }

  private async share(window: WindowComponent): Promise<void> {
    await this._collectReward(window);
    try {
      await this.caller?.run(ShowAwardsWindowAction.CALLER_SHOW_PHOTO_CAPTURE, opensDuring.roomReward);
      await this.caller?.run(ShowAwardsWindowAction.CALLER_WAIT_WINDOW);
    } finally {
      this.options.cb?.();
    }
  }

  /** Sets the rewards and returns the level that is shown. */
  private chooseRewards(): number {
    const { userStorage, rewardLevel, reward, eventGame } = this.options;
    const { experienceLevels, resources } = this.options.config.general;
    const level = rewardLevel || userStorage.getResource(Number(resources['experienceLevel']));
    this.rewards = reward ?? experienceLevels[level - 1]?.reward ?? [];
    if (!eventGame) return level;
    // An event's level resource is one ahead of the level that is shown.
    return (rewardLevel || userStorage.getResource(eventGame.config.levelResourceType)) - 1;
  }

  private celebrate(): void {
    this.isMuted = true;
    const { CALLER_PLAY_SOUND } = ShowAwardsWindowAction;
    this.toggleMusic(true).catch(reportError);
    // A finished room is celebrated more than a new level.
    const fanfare: EffectName[] = ['beautyStarNew'];
    if (this.options.prizeNumber === ALL_TASKS) fanfare.push('levelWinFireworks1');
    for (const soundName of fanfare) this.caller?.run(CALLER_PLAY_SOUND, { soundName }).catch(reportError);
  }

  private async restoreMusic(): Promise<void> {
    if (!this.isMuted) return;
    this.isMuted = false;
    await this.toggleMusic(this.options.userStorage.getParam<boolean>('muteMusic') ?? false);
  }

  private async toggleMusic(mute: boolean): Promise<void> {
    // `initial` leaves the player's stored choice as it is.
    await this.caller?.run(ShowAwardsWindowAction.CALLER_TOGGLE_MUSIC, { mute, initial: true });
  }
}
