import { Inject } from '@quorvane/corebits';
import { type CursorComponent, SceneComponent } from '@quorvane/playrig';
import {
  bundles,
  component,
  globalEvents,
  type Mask,
  type Node,
  reportError,
  Sprite,
  SpriteFrame,
  system,
} from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { service } from '#scripts/common/services';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { ShopEvents } from '#scripts/legacy/components/shop/ShopEvents';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import type { HoldersSetComponent } from '#scripts/meta/components/HoldersSetComponent';
import type { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import type { ProgressBarValueView } from '#scripts/meta/components/value-views/ProgressBarValueView';
import type { ProgressRewardsStateComponent } from '#scripts/meta/components/value-views/ProgressRewardsStateComponent';
import { ArtGalleryEventGame } from '#scripts/meta/modules/events/event-games/ArtGalleryEventGame';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { ArtGalleryGame } from './ArtGalleryGame';
import { ArtGalleryMolbertAnimation } from './animations/ArtGalleryMolbertAnimation';
import { ArtGalleryProgressBarAnimation } from './animations/ArtGalleryProgressBarAnimation';
import type { EventGameContext } from './EventGameContext';
import { GallerySync } from './GallerySync';

/** The scene in which the player scratches the pictures of a gallery event free. */
@component('ArtGalleryGameScene', { menu: 'ArtGallery/ArtGalleryGameScene' })
export class ArtGalleryGameScene extends SceneComponent {
  /** Shows the picture and receives the strokes. */
  _interactionNode: Node = null!;
  /** The cloth over the picture. */
  _overlay: Node = null!;
  /** Hides the scratched parts of the cloth. */
  _mask: Mask = null!;
  _percentView: ProgressBarValueView = null!;
  /** Shows the full packs of points as a number and the rest as a bar. */
  _resourceView: ProgressBarValueView = null!;
  /** Shows the event's own kind of points. */
  _pointsIcon: ResourceIconComponent | null = null;
  _progressRewardsView: ProgressRewardsStateComponent = null!;
  _eventTimer: CountdownTimerComponent = null!;
  /** Opens the list of rewards. Hidden in galleries that have none. */
  _rewardsButton: Node | null = null;
  _tutorialCursor: CursorComponent = null!;
  _tutorialCursorPath: HoldersSetComponent = null!;
  /** The easel. */
  _molbertNode: Node | null = null;
  _progressBarNode: Node | null = null;
  @Inject('ArtGalleryEventGameContext') private readonly _context!: EventGameContext<ArtGalleryEventGame>;
  @Inject('ArtGalleryGame') private readonly _game!: ArtGalleryGame;
  private _event: ArtGalleryEventGame = null!;
  private _sync: GallerySync | null = null;
  private _started: Promise<void> = Promise.resolve();
  private _tutorialIsRunning = false;
  private _isMovingOn = false;

  override onLoad(): void {
    const event = this._context.getGame();
    if (!event) throw new Error('The gallery was opened without an event');
    this._event = event;
    this._sync = new GallerySync(this._game, event, service('userStorage'));
  }

  override start(): void {
    this._started = this._open();
    this._started.catch(reportError);
    this._moveOnWhenComplete();
  }

  override onDestroy(): void {
    system.events.offOwner(this);
    if (!this._sync) return;
    this._game.removeAll();
    this._event.remove(null, null, this);
    this._sync.sync();
    this._game.stop().catch(reportError);
  }

  handleReturnButtonClick(): void {
    const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;
    const sceneName = SceneName.Merge;
    if (this._event.previousScene === sceneName) void runAction(SCENE_MANAGER_CHANGE_SCENE, { sceneName });
    else void runAction(ACTIONS.BACK_TO_LAST_ROOM);
  }

  handleInfoButtonClick(): void {
    void runAction(this._event.getConfig().showInfoWindowAction);
  }

  handleResourceBarClick(): void {
    void runAction(this._event.getConfig().showResourceInShopWindowAction);
  }

  /** Called by `_rewardsButton`. */
  handleTimerInfoButtonClick(): void {
    const config = this._event.getConfig();
    const [index, state] = [this._event.getPaintingIndex(), this._event.getRewardsState()];
    const list = this._game.buildRewardsListData(config, index, state);
    if (!config.showTimerInfoWindowAction) return;
    void runAction(config.showTimerInfoWindowAction, { window: config.rewardsListWindow, ...list });
  }

  private async _open(): Promise<void> {
    const [event, game, sync] = [this._event, this._game, this._sync!];
    globalEvents.emit(InterfaceEvents.SHOW, { withoutAnimation: true });
    this._showImage().catch(reportError);
    const { pointPackDivider, pointsResourceType, showTimerInfoWindowAction } = event.getConfig();
    if (this._rewardsButton) this._rewardsButton.active = Boolean(showTimerInfoWindowAction);
    this._resourceView.initialize(pointPackDivider);
    if (this._pointsIcon) this._pointsIcon.resource = pointsResourceType;
    this._listen();
    this._startTimer();
    const resourceAmount = sync.begin();
    await game.start({
      mask: this._mask,
      overlay: this._overlay,
      interactionNode: this._interactionNode,
      progress: event.getProgress(),
      ...this._pictureOptions(resourceAmount),
    });
    if (!this.isValid) return;
    // Adds the points that came while the picture was loading.
    sync.sync();
    this._updateProgress();
    // Each stop of the hand is a group of nodes, here of a single one.
    this._tutorialCursor.setMovePath(this._tutorialCursorPath.getHolders().map((holder) => [holder]));
    this._checkTutorial();
    this.schedule(() => sync.syncIfChangedElsewhere(), 1);
  }

  private _listen(): void {
    const [event, game, sync] = [this._event, this._game, this._sync!];
    game.on(ArtGalleryGame.EVENT_PROGRESS_CHANGE, () => {
      this._updatePercent();
      this._checkReward();
      this._checkTutorial();
    });
    game.on(ArtGalleryGame.EVENT_RESOURCE_CHANGE, () => {
      this._updatePoints();
      this._checkTutorial();
    });
    game.on(ArtGalleryGame.EVENT_SYNC_PROGRESS, () => sync.sync());
    game.on(ArtGalleryGame.EVENT_OUT_OF_RESOURCE, () =>
      runAction(event.getConfig().outOfResourceWindowAction),
    );
    const onConsumed = (): void => {
      this._progressRewardsView.setState(event.getRewardsState() ?? []);
      this._moveOnWhenComplete();
    };
    event.on(ArtGalleryEventGame.EVENT_REWARD_CONSUMED, onConsumed, this);
    event.on(
      ArtGalleryEventGame.EVENT_PAINTING_ADVANCED,
      () => void this._restart().catch(reportError),
      this,
    );
    // Phones close games in the background without warning.
    system.events.on('hide', () => sync.sync(), this);
  }

  private _startTimer(): void {
    const left = this._event.timeLeftForEnd;
    if (left === false) return;
    const timer = this._eventTimer;
    timer.events.on(CountdownTimerComponent.EVENT_TIMES_UP, () => {
      // An open shop may still sell points.
      globalEvents.emit(ShopEvents.UPDATE_ALL);
      // The scene's checks end the event.
      return runAction(ACTIONS.UPDATE_SCENE_MANAGER);
    });
    timer.setTargetDate(new Date(Date.now() + left));
  }

  private _pictureOptions(resourceAmount: number) {
    const levelPrice = this._event.getCurrentPaintingConfig().pointsRequiredForWin;
    return { ...this._event.getSize(), resourceAmount, levelPrice };
  }

  private async _showImage(): Promise<void> {
    const { image } = this._event.getCurrentPaintingConfig();
    if (!image) return;
    const frame = await (await bundles.load('resources')).load(image, undefined, SpriteFrame);
    const sprite = this.isValid ? this._interactionNode.getComponent(Sprite) : null;
    // An image that loads late must not replace the next picture's.
    if (!sprite || this._event.getCurrentPaintingConfig().image !== image) return;
    sprite.spriteFrame = frame;
    // The previous picture has been faded out.
    this._interactionNode.opacity = 255;
  }

  private _checkReward(): void {
    if (this._event.getRewardIndexToConsume(this._game.getProgressValue()) == null) return;
    this._sync?.sync();
    // The scene's checks pay the reward.
    void runAction(ACTIONS.UPDATE_SCENE_MANAGER);
  }

  private _updateProgress(): void {
    this._updatePercent();
    this._progressRewardsView.setState(this._event.getRewardsState() ?? []);
  }

  private _updatePercent(): void {
    this._percentView.setValue(this._game.getProgressValue());
  }

  private _updatePoints(): void {
    const { pointPackDivider } = this._event.getConfig();
    const totalPoints = this._game.getResourceAmount();
    const share = (totalPoints % pointPackDivider) / pointPackDivider;
    this._resourceView.setValue(share, { animate: false, totalPoints });
  }

  /** Shows the tutorial hand once there are points for a pixel, until the player starts to scratch. */
  private _checkTutorial(): void {
    const isUntouched = this._game.getProgressValue() === 0;
    const mustRun = isUntouched && (this._tutorialIsRunning || this._game.canPaint());
    if (mustRun === this._tutorialIsRunning) return;
    this._tutorialIsRunning = mustRun;
    const moved = mustRun ? this._tutorialCursor.show() : this._tutorialCursor.hide();
    moved.catch(reportError);
  }

  private _moveOnWhenComplete(): void {
    const event = this._event;
    // Moving on twice would skip a picture.
    if (this._isMovingOn) return;
    if (!event.isCurrentPaintingComplete() || event.isLastPainting()) return;
    this._isMovingOn = true;
    this._transitionToNextPainting()
      .catch(reportError)
      .finally(() => {
        this._isMovingOn = false;
      });
  }

  private async _transitionToNextPainting(): Promise<void> {
    const [molbertNode, targetNode, paintingNode] = [
      this._molbertNode,
      this._progressBarNode,
      this._interactionNode,
    ];
    if (molbertNode && targetNode) {
      await Promise.all([
        new ArtGalleryMolbertAnimation({ molbertNode, paintingNode }).run(),
        new ArtGalleryProgressBarAnimation({ targetNode }).run(),
      ]);
    }
    await this._started;
    // If the player has left meanwhile, `start` moves on at the next visit.
    if (this.isValid) this._event.advanceToNextPainting();
  }

  private async _restart(): Promise<void> {
    const sync = this._sync!;
    const picture = this._pictureOptions(sync.begin());
    this._mask.graphics.clear();
    this._showImage().catch(reportError);
    await this._game.restart(picture);
    if (!this.isValid) return;
    sync.sync();
    this._updateProgress();
  }
}
