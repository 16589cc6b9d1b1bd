import { type ActionId, WindowComponent } from '@quorvane/playrig';
import { blockInput } from '#scripts/common/ask';
import { opensDuring } from '#scripts/common/opensDuring';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import type { GalleryConfig, GalleryPainting } from '#scripts/configs/event-games/events/galleries';
import { Rewards } from '#scripts/configs/general/Rewards';
import type { RewardRecord } from '#scripts/configs/general/rewardRecord';
import { getLocation } from '#scripts/legacy/components/services/interfaceItems';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { EventGame } from '../EventGame';
import type { HookAnswer } from '../HookResult';

export interface ComputedValues {
  /** The scratched share of the picture, from 0 to 1. */
  progress: number;
  isComplete: boolean;
}

const INITIAL_VALUES: ComputedValues = { progress: 0, isComplete: false };

/**
 * An event in which the player scratches pictures free. Methods that change something also save it by
 * default.
 */
export class ArtGalleryEventGame extends EventGame<GalleryConfig> {
  static readonly PARAM_SIZE = 'size';
  static readonly PARAM_PROGRESS = 'progress';
  static readonly PARAM_COMPUTED_VALUES = 'computedValues';
  static readonly PARAM_REWARDS_STATE = 'rewardsState';
  static readonly PARAM_FAIL_WINDOW_SHOWED = 'failWindowShowed';
  static readonly PARAM_PAINTING_INDEX = 'paintingIndex';

  static readonly EVENT_REWARD_CONSUMED = 'EVENT_REWARD_CONSUMED';
  static readonly EVENT_PAINTING_ADVANCED = 'EVENT_PAINTING_ADVANCED';

  override resetParams(save = true): void {
    super.resetParams(false);
    const { width, height } = this.config;
    this.setPaintingIndex(0, false);
    this.setParam(ArtGalleryEventGame.PARAM_SIZE, { width, height }, false);
    this.beginPainting(false);
    this.setParam(ArtGalleryEventGame.PARAM_FAIL_WINDOW_SHOWED, false, save);
  }

  getConfig(): GalleryConfig {
    return this.config;
  }
  getSize(): { width: number; height: number } {
    return this.getParam(ArtGalleryEventGame.PARAM_SIZE) ?? this.config;
  }

  /** Returns what has been scratched free, as the painting engine writes it. */
  getProgress(): string | null | undefined {
    return this.getParam(ArtGalleryEventGame.PARAM_PROGRESS);
  }
  setProgress(text: string | null, save = true): void {
    this.setParam(ArtGalleryEventGame.PARAM_PROGRESS, text, save);
  }

  getComputedValues(): ComputedValues | undefined {
    return this.getParam(ArtGalleryEventGame.PARAM_COMPUTED_VALUES);
  }
  setComputedValues(values: ComputedValues, save = true): void {
    this.setParam(ArtGalleryEventGame.PARAM_COMPUTED_VALUES, values, save);
  }

  /** Returns, for each stage of the current picture, whether it was paid. */
  getRewardsState(): readonly boolean[] | undefined {
    return this.getParam(ArtGalleryEventGame.PARAM_REWARDS_STATE);
  }

  getPaintingIndex(): number {
    return this.getParam<number>(ArtGalleryEventGame.PARAM_PAINTING_INDEX) ?? 0;
  }
  setPaintingIndex(index: number, save = true): void {
    this.setParam(ArtGalleryEventGame.PARAM_PAINTING_INDEX, index, save);
  }

  isFailWindowShowed(): boolean {
    return this.getParam(ArtGalleryEventGame.PARAM_FAIL_WINDOW_SHOWED) === true;
  }
  setFailWindowShowed(save = true): void {
    this.setParam(ArtGalleryEventGame.PARAM_FAIL_WINDOW_SHOWED, true, save);
  }

  getPaintingsCount(): number {
    return this.config.paintings?.length ?? 1;
  }

  getCurrentPaintingConfig(): GalleryPainting {
    const { paintings, pointsRequiredForWin = 0, rewards = [], image } = this.config;
    return paintings?.[this.getPaintingIndex()] ?? { pointsRequiredForWin, rewards, image };
  }

  isLastPainting(): boolean {
    return this.getPaintingIndex() >= this.getPaintingsCount() - 1;
  }
  isCurrentPaintingComplete(): boolean {
    return this.getRewardsState()?.every(Boolean) ?? false;
  }

  /** Returns the next unpaid stage, if it has been reached: stages are paid in their order. */
  getRewardIndexToConsume(progress: number): number | undefined {
    const next = this.getRewardsState()?.indexOf(false) ?? -1;
    const stage = this.getCurrentPaintingConfig().rewards[next];
    return stage && progress >= stage.progress ? next : undefined;
  }

  getReward(index: number): readonly RewardRecord[] {
    const { reward } = this.getCurrentPaintingConfig().rewards[index];
    return service('RewardManager').get({ type: Rewards.Raw, reward });
  }

  /** Marks the stage as paid. The caller pays it. */
  consumeReward(index: number): void {
    const state = this.getRewardsState() ?? [];
    this.setParam(ArtGalleryEventGame.PARAM_REWARDS_STATE, state.with(index, true));
    void this.emit(ArtGalleryEventGame.EVENT_REWARD_CONSUMED);
  }

  /** Must only be called while there is a next painting. */
  advanceToNextPainting(save = true): void {
    this.setPaintingIndex(this.getPaintingIndex() + 1, false);
    this.beginPainting(save);
    void this.emit(ArtGalleryEventGame.EVENT_PAINTING_ADVANCED);
  }

  override async onBeforeStart(): Promise<HookAnswer> {
    this.resetParams();
    const { pointsResourceType, shopCategoryKey, tutorialKeys } = this.config;
    const userStorage = service('userStorage');
    if (pointsResourceType) userStorage.setResource(pointsResourceType, 0, false);
    for (const key of tutorialKeys) userStorage.removeMergeCompletedTutorial(key, false);
    userStorage.resetShopCategory(shopCategoryKey, false);
    // A date left from an earlier run would end this one.
    delete this.data.endDate;
    this.syncData();
    for (const taskId of [this.config.introRewardWindowTaskId, this.config.infoWindowTaskId])
      await this.actionManager.run(ACTIONS.RESET_GAME_TASK, { taskId });
  }

  override async onUpdate(): Promise<HookAnswer> {
    const check = rewardChecks[this.eventName];
    if (check) await this.actionManager.run(check, { eventGame: this });
  }

  override onBeforeEnd(): Promise<HookAnswer> {
    return this.resolveBeforeEnd();
  }

  /** Tells a player who hasn't won that it is too late. The event only ends once the player is in a room. */
  async resolveBeforeEnd(): Promise<HookAnswer> {
    if (!this.isFailWindowShowed() && !this.completeCondition?.check()) await this.showFailWindow();
    if (getLocation() === SceneName.Main) return undefined;
    await service('SceneManager').loadScene({ sceneName: SceneName.Main });
    // The next check, in the room, ends the event.
    return { preventEventEnd: true, stopPropagation: true };
  }

  override async onEnded(): Promise<HookAnswer> {
    await this.actionManager.run(ACTIONS.UPDATE_EVENT_GAME_MERGE_ITEMS, { eventName: this.eventName });
  }

  private beginPainting(save: boolean): void {
    this.setProgress(null, false);
    this.setComputedValues(INITIAL_VALUES, false);
    const state = this.getCurrentPaintingConfig().rewards.map(() => false);
    this.setParam(ArtGalleryEventGame.PARAM_REWARDS_STATE, state, save);
  }

  private async showFailWindow(): Promise<void> {
    const { showEventFailWindowAction } = this.config;
    // The check that ends the event has blocked the input, which the window needs.
    blockInput(false);
    // A busy game refuses the window. The player is then told at the next check.
    const callback = (): void => this.setFailWindowShowed();
    const callbacks = [{ event: WindowComponent.EVENT_SHOW, once: true, callback }];
    try {
      if (showEventFailWindowAction)
        await this.actionManager.run(showEventFailWindowAction, { ...opensDuring.checks, callbacks });
      await this.actionManager.run(ACTIONS.WAIT_CLOSE_WINDOWS);
    } finally {
      blockInput(true);
    }
  }
}

const rewardChecks: Readonly<Record<string, ActionId | undefined>> = {
  [EventNames.ART_GALLERY]: ACTIONS.CHECK_ART_GALLERY_EVENT_GAME_REWARD,
  [EventNames.ART_GALLERY_2025]: ACTIONS.CHECK_ART_GALLERY_EVENT_GAME_REWARD,
  [EventNames.PHOTO_GALLERY]: ACTIONS.CHECK_PHOTO_GALLERY_EVENT_GAME_REWARD,
};
