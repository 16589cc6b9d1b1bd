import { Inject } from '@quorvane/corebits';
import { type PresenterManager, SceneComponent, WindowManager } from '@quorvane/playrig';
import { component, globalEvents, globals, type Node, reportError } from '@quorvane/stage';
import type { PrefabFactory } from '@quorvane/tesselix/view';
import type { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import { findShop } from '#scripts/common/findShop';
import { GameEvents } from '#scripts/common/GameEvents';
import { GameFlags } from '#scripts/common/GameFlags';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { runAction } from '#scripts/common/runAction';
import { SceneEvents } from '#scripts/common/SceneEvents';
import { pauseWith } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import type { resourceInterfaceMetaComponent } from '#scripts/legacy/components/interface/counters/resourceInterfaceMetaComponent';
import { SpineEntityViewComponent } from '#scripts/merge-game/presentation/items/effects';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { SceneManagerActionsConstants } from '#scripts/scene-manager/SceneManagerActionsConstants';
import { SceneName } from '#scripts/scene-manager/SceneName';
import { BoardGame } from './BoardGame';
import type { DiceBoardEvent } from './DiceBoardEvent';
import { BoardGameMultiplierViewComponent } from './engine/presentation/views/BoardGameMultiplierViewComponent';
import { BoardGameSkipPlayerAnimationViewComponent } from './engine/presentation/views/BoardGameSkipPlayerAnimationViewComponent';
import { GraphViewComponent } from './engine/presentation/views/GraphViewComponent';

/** Seconds after which it checks again whether the board has come to rest. */
const CHECK_INTERVAL = 0.5;

/** The scene in which the player throws dice to move a piece round a ring of cells. */
@component('BoardGameScene', { menu: 'BoardGame/BoardGameScene' })
export class BoardGameScene extends SceneComponent {
  _eventTimer: CountdownTimerComponent | null = null;
  _diceRollsResource: resourceInterfaceMetaComponent | null = null;
  /** Parent of the dice. */
  _dices: Node | null = null;
  @Inject('BoardEventGameContext') private readonly _context!: EventGameContext<DiceBoardEvent>;
  @Inject('BoardGameScenePresenterManager') private readonly _presenters!: PresenterManager;
  @Inject('BoardGamePrefabFactory') private readonly _prefabFactory!: PrefabFactory;
  @Inject('WindowManager') private readonly _windowManager!: WindowManager;
  private _event: DiceBoardEvent | null = null;
  /** Null until everything that the board needs is in the scene. */
  private _game: BoardGame | null = null;
  /** Returns to the player's current room, once a move and its rewards are finished and no window is open. */
  private readonly _leave = (): void => {
    if ((this._game && !this._game.isAtRest) || globals[GameFlags.WINDOW_IS_OPEN]) {
      this.scheduleOnce(this._leave, CHECK_INTERVAL);
      return;
    }
    const { SCENE_MANAGER_CHANGE_SCENE } = SceneManagerActionsConstants;
    void runAction(SCENE_MANAGER_CHANGE_SCENE, { sceneName: SceneName.Main });
  };
  /** Waits until the board is at rest, because it takes no input before that. */
  private readonly _updateMultiplier = (): void => {
    this.unschedule(this._updateMultiplier);
    if (this._game && !this._game.isAtRest) this.scheduleOnce(this._updateMultiplier, CHECK_INTERVAL);
    else this._game?.updateMultiplier();
  };
  /** Waits for the same reason. When windows close, the piece is updated anyway. */
  private readonly _updatePiece = (): void => {
    this.unschedule(this._updatePiece);
    if (this._game && !this._game.isAtRest) this.scheduleOnce(this._updatePiece, CHECK_INTERVAL);
    else if (!globals[GameFlags.WINDOW_IS_OPEN]) this._game?.syncSkins();
  };

  override onLoad(): void {
    const event = this._context.getGame();
    if (!event) return;
    this._event = event;
    if (this._diceRollsResource) this._diceRollsResource.resourceId = event.getConfig().movesResource;
    globalEvents.on(GameEvents.RESOURCE, this._onResource, this);
    globalEvents.on(GameEvents.BOARD_GAME_MULTIPLIER_UNLOCK, this._updateMultiplier, this);
    // Called last, as it makes the board run its rules. These may begin a lesson, and by then all other
    // listeners must know that the windows are gone.
    this._windowManager.on(WindowManager.EVENT_CLOSE_WINDOWS, () => this._game?.syncSkins(), this, -1);
  }

  override start(): void {
    const event = this._event;
    if (!event) {
      void runAction(ACTIONS.BACK_TO_LAST_ROOM);
      return;
    }
    globalEvents.emit(InterfaceEvents.SHOW, { withoutAnimation: true });
    void runAction(ACTIONS.SET_GAME_BGM);
    this._startTimer(event);
    this._open(event).catch((error) => {
      reportError(error);
      // Leaves a board that can't be played.
      if (this.isValid && !this._game) void runAction(ACTIONS.BACK_TO_LAST_ROOM);
    });
  }

  override onDestroy(): void {
    this._windowManager.remove(null, null, this);
    this._game?.release();
    if (this._event?.getBoardGame() === this._game) this._event?.setBoardGame(null);
  }

  handleReturnButtonClick(): void {
    void runAction(ACTIONS.BACK_TO_LAST_ROOM);
  }

  handleDiceClick(): void {
    this._game?.doMove();
  }

  handleMultiplierClick(): void {
    this._game?.changeMultiplier();
  }

  handleSkipPlayerAnimationClick(): void {
    this._game?.toggleSkipPlayerAnimation();
  }

  handleInfoButtonClick(): void {
    if (this._event) void runAction(this._event.getConfig().showInfoWindowAction);
  }

  private async _open(eventGame: DiceBoardEvent): Promise<void> {
    await this._presenters.init();
    if (!this.isValid) return;
    const scene = this.node;
    const graphView = scene.getComponentInChildren(GraphViewComponent);
    if (!graphView) throw new Error('GraphViewComponent not found in the scene of the dice board');
    const game = new BoardGame({
      eventGame,
      graphView,
      prefabFactory: this._prefabFactory,
      diceViews: this._dices?.getComponentsInChildren(SpineEntityViewComponent) ?? [],
      multiplierView: scene.getComponentInChildren(BoardGameMultiplierViewComponent),
      skipPlayerAnimationView: scene.getComponentInChildren(BoardGameSkipPlayerAnimationViewComponent),
    });
    this._game = game;
    const isBehindCurtain = globals[GameFlags.SCENE_IS_LOADING] === true;
    game.load({ isWaiting: isBehindCurtain });
    eventGame.setBoardGame(game);
    if (isBehindCurtain) {
      await new Promise<void>((resolve) =>
        globalEvents.once(SceneEvents.FADE_OUT_END, () => resolve(), this),
      );
      if (!this.isValid) return;
      game.resume();
    }
    // The player may have left the board during a move, which now goes on.
    while (this.isValid && !game.isAtRest) await pauseWith(this, CHECK_INTERVAL);
    if (this.isValid) await this._offerThrows(eventGame);
  }

  /**
   * Offers throws to a player who has none left, but only when the board is opened for the first time since
   * the game was started.
   */
  private async _offerThrows(event: DiceBoardEvent): Promise<void> {
    if (event.sceneOpened) return;
    const { eventToShowOffer, firstTutorial, showEventOfferWindowAction } = event.getConfig();
    const isOffered =
      event.getMovesAmount() <= 0 &&
      event.getCompletedTutorials().includes(firstTutorial) &&
      findShop()?.isEventPackSaleAllowed(eventToShowOffer) === true;
    event.sceneOpened = true;
    if (isOffered) await runAction(showEventOfferWindowAction);
  }

  private _startTimer({ timeLeftForEnd: left }: DiceBoardEvent): void {
    if (left === false || !this._eventTimer) return;
    this._eventTimer.events.on(CountdownTimerComponent.EVENT_TIMES_UP, this._leave);
    this._eventTimer.setTargetDate(new Date(Date.now() + left));
  }

  private _onResource({ resourceId }: { resourceId?: number } = {}): void {
    const { battlePassResource, premiumPlayerResource } = this._event?.getConfig() ?? {};
    if (resourceId === battlePassResource) {
      // Starts the scene's checks: the points may be enough for the next level of the pass.
      globalEvents.emit(GameEvents.MERGE_MANAGER_UPDATE_STATE);
    }
    // A payment that is confirmed late comes when the last window has closed already.
    if (resourceId === premiumPlayerResource) this._updatePiece();
    this._updateMultiplier();
  }
}
