import { Inject } from '@quorvane/corebits';
import {
  type ActionManager,
  type BackdropController,
  type BackdropManager,
  IconComponent,
  WindowComponent,
  type WindowController,
  WindowManager,
} from '@quorvane/playrig';
import {
  BlurBehind,
  BUTTON_PRESSED,
  Component,
  component,
  globalEvents,
  type RenderGroup,
  reportError,
} from '@quorvane/stage';
import { busy } from '#scripts/common/busy';
import type { DevConsoleState } from '#scripts/common/DevConsoleState';
import { GameFlags } from '#scripts/common/GameFlags';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { hideRefusalIn } from '#scripts/common/refuse';
import { pauseWith } from '#scripts/common/waits';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { AdPlacements } from '#scripts/configs/constants/AdPlacements';
import type { BackdropLoaderComponent } from '#scripts/meta/components/loaders/BackdropLoaderComponent';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { Sdks } from '#scripts/sdks/sdks';
import { answerRefusedTouches } from './answerRefusedTouches';
import { hideUntilLoaded } from './hideUntilLoaded';
import { MetaFullscreenWindowComponent } from './MetaFullscreenWindowComponent';
import type { WindowsHelper } from './WindowsHelper';

/** Seconds during which taps are ignored after the last window has closed: they were still meant for it. */
const LATE_TAP_TIME = 0.3;
/** The same for counters after a window that has closed by itself, which the player hasn't expected. */
const SURPRISE_TIME = 0.8;

interface LoaderResolver {
  resolve(): BackdropLoaderComponent | null;
}

interface CloseWindowsAdCondition {
  /** Returns the key of the closed window that is the reason for an ad, if there is one. */
  getTargetWindow(): string | null | undefined;
}

/** What a scene does around its windows: dims, hides its interface and brings it back. */
@component('WindowsSceneComponent')
export class WindowsSceneComponent extends Component {
  _backdropController: BackdropController | null = null;
  _windowController: WindowController | null = null;
  /** Render group in which windows are drawn. If empty, they stay in their own. */
  _windowsGroup: RenderGroup | '' = '';
  @Inject('sdks') private readonly _sdks!: Pick<Sdks, 'analytics'>;
  @Inject('BackdropManager') private readonly _backdropManager!: BackdropManager;
  @Inject('WindowManager') private readonly _windowManager!: WindowManager;
  @Inject('WindowsHelper') private readonly _windowsHelper!: WindowsHelper;
  @Inject('ActionManager') private readonly _actionManager!: ActionManager;
  @Inject('BackdropLoaderComponentResolver') private readonly _loaderResolver!: LoaderResolver;
  @Inject('DevConsoleState') private readonly _devConsoleState!: DevConsoleState;
  @Inject('InterstitialAdControllerCloseWindowsCondition')
  private readonly _adCondition!: CloseWindowsAdCondition;

  readonly #markOpen = busy.switch(GameFlags.WINDOW_IS_OPEN);
  /** Windows whose sound has been played. It isn't repeated when they come back from behind another one. */
  readonly #heard = new WeakSet<WindowComponent>();
  /** Whether the player has asked the window in front to close. */
  #isDismissed = false;
  /** Whether the player has just pressed a button, which may be what closes the window. */
  #hasPressed = false;

  override onLoad(): void {
    const windows = this._windowManager;
    // Removes the windows of the previous scene.
    windows.removeAllWindows();
    if (this._backdropController) {
      this._backdropManager.setController(this._backdropController);
      answerRefusedTouches(this._backdropController);
    }
    if (this._windowController) {
      this._windowController.prepare = (window) => hideUntilLoaded(window, this._loaderResolver.resolve());
      windows.setController(this._windowController);
    }
    for (const [event, handler] of this.#handlers) windows.on(event, handler, this);
    globalEvents.on(BUTTON_PRESSED, this.#notePress, this);
  }

  override onDestroy(): void {
    for (const [event, handler] of this.#handlers) this._windowManager.remove(event, handler, this);
  }

  readonly #handlers: readonly [event: string, handler: (window: WindowComponent) => unknown][] = [
    [WindowManager.EVENT_OPEN_WINDOWS, this._handleOpenWindows],
    [WindowManager.EVENT_SHOW, this._handleShow],
    [WindowManager.EVENT_SHOW, this.#noteDismissal],
    [WindowManager.EVENT_HIDE, this._handleHide],
    [WindowManager.EVENT_HIDDEN, this._handleHidden],
    [WindowManager.EVENT_CLOSE_WINDOWS, this._handleCloseWindows],
  ];

  protected _handleOpenWindows(): void {
    // Rewards of an earlier window may still be flying, and their counters would cover this one.
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, false, [], { evenLocked: true });
    globalEvents.emit(InterfaceEvents.HIDE, { force: true, silent: true, checkWindows: true });
    this._devConsoleState?.component?.hide();
    this.#markOpen(true);
    this._backdropManager.enable();
  }

  protected async _handleShow(window: WindowComponent): Promise<void> {
    if (!this.#heard.has(window)) globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'windowAppear');
    this.#heard.add(window);
    // The window before may have lifted counters above itself.
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, false);
    this.#shade(this.#shadeBehind(window));
    await this.#dimBehind(window);
    this.#log('highlight');
    this._backdropManager.highlight(window);
    this.#log('_setWindowGroup');
    if (this._windowsGroup && window.isValid) window.node.group = this._windowsGroup;
    this.#report('open', window);
  }

  protected _handleHide(window: WindowComponent): void {
    // Its buttons must not act while it fades out.
    this._backdropManager.detachInput(window);
    hideRefusalIn(window.node);
    const isCovered = this._windowManager.getWindows().includes(window);
    if (!isCovered) globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'windowClose');
  }

  protected _handleHidden(window: WindowComponent): void {
    this.#report('close', window);
    this._backdropManager.unhighlight(window);
  }

  protected async _handleCloseWindows(): Promise<void> {
    this.#markOpen(false);
    void busy.during(GameFlags.WINDOW_HAS_JUST_GONE, () => pauseWith(this, LATE_TAP_TIME));
    if (!this.#isDismissed && !this.#hasPressed) void this.#guardCounters();
    globalEvents.emit(InterfaceEvents.HIGHLIGHT, false);
    if (this._windowsHelper.isInterfaceShowingLocked()) this._windowsHelper.unlockInterfaceShowing();
    else globalEvents.emit(InterfaceEvents.SHOW, { force: true, silent: true });
    void this.#askForAd();
    await this._backdropManager.hide(0);
  }

  #noteDismissal({ events }: WindowComponent): void {
    this.#isDismissed = false;
    events.once(WindowComponent.EVENT_CLOSE, () => {
      this.#isDismissed = true;
    });
  }

  #notePress(): void {
    this.#hasPressed = true;
    this.unschedule(this.#forgetPress);
    this.scheduleOnce(this.#forgetPress, SURPRISE_TIME);
  }

  readonly #forgetPress = (): void => {
    this.#hasPressed = false;
  };

  /** Where the player still reaches for the close button, a counter that opens the shop comes back. */
  async #guardCounters(): Promise<void> {
    const block = (isBlocked: boolean) =>
      globalEvents.emit(HudEvents.COUNTERS_CONTEXT, (counter) => {
        counter._blocked = isBlocked;
      });
    block(true);
    await pauseWith(this, SURPRISE_TIME);
    block(false);
  }

  /** The scene behind "dusk" should still be visible, so it isn't blurred. */
  #shade(name: 'shade' | 'dusk'): void {
    const backdrop = this._backdropController;
    backdrop?.getComponent(IconComponent)?.setIcon(name, true);
    const blur = backdrop?.getComponent(BlurBehind);
    if (blur) blur.enabled = name !== 'dusk';
  }

  /** Only a room is worth seeing behind a celebration; a board would get in its way. */
  #shadeBehind(window: WindowComponent): 'shade' | 'dusk' {
    const isInRoom = this.node.scene?.name === SceneName.Main;
    return isInRoom && window instanceof MetaFullscreenWindowComponent ? window._shade : 'shade';
  }

  /** Some windows show the scene undimmed. */
  async #dimBehind(window: WindowComponent): Promise<void> {
    const isTransparent = this._windowsHelper.isWindowWithTransparentBackdrop(window.key ?? '');
    const isDimmed = this._backdropManager.isShown();
    if (isDimmed !== isTransparent) return;
    this.#log(isDimmed ? 'backdrop FadeOut' : 'backdrop FadeIn');
    if (isDimmed) await this._backdropManager.fadeOut(0);
    else await this._backdropManager.fadeIn(0);
  }

  #report(type: 'open' | 'close', { key }: WindowComponent): void {
    this._sdks.analytics.event('game:window', { type, windowType: key });
  }

  /** Whether an ad is shown is decided elsewhere. The game goes on in the meantime. */
  async #askForAd(): Promise<void> {
    try {
      const addition = this._adCondition.getTargetWindow() ?? undefined;
      const placement = { main: AdPlacements.Interstitial.CloseWindows, addition };
      await this._actionManager.run(ACTIONS.SHOW_INTERSTITIAL_AD, { placement });
    } catch (error) {
      reportError(error);
    }
  }

  #log(step: string): void {
    console.debug('[Debug][WindowsSceneComponent]', '_handleShow >', step);
  }
}
