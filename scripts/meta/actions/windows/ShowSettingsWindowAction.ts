import type { EventKey } from '@quorvane/corebits';
import type { WindowComponent } from '@quorvane/playrig';
import { globalEvents, reportError } from '@quorvane/stage';
import { SoundEvents } from '#scripts/legacy/components/sound/SoundEvents';
import { SettingsWindowLayoutComponent } from '../../windows/settings/SettingsWindowLayoutComponent';
import { BaseWindowAction, type BaseWindowActionOptions } from './BaseWindowAction';
import { type SettingsServices, SettingsState } from './SettingsState';

export interface ShowSettingsWindowActionOptions extends BaseWindowActionOptions, SettingsServices {
  /** Unless it is active, a player who wants to rate the game goes straight to the store. */
  rateConfig?: { isActive?: boolean } | null;
  appReviewManager: { runAppReview(): unknown };
  /** The sign-in service's name for the platform's accounts, if it isn't the platform's name. */
  connectAccountAuthProviderType?: string;
  /** Asks first, with a reward, whether to connect the account. */
  useAuthPrompt?: boolean;
}

/** Seconds until the page has finished changing to or from full screen. */
const FULL_SCREEN_DELAY = 0.3;

/** The settings: what they show, and what each of their buttons does. */
export class ShowSettingsWindowAction extends BaseWindowAction<ShowSettingsWindowActionOptions> {
  static readonly CALLER_RATING_WINDOW = Symbol('ShowSettingsWindowAction.CALLER_RATING_WINDOW');
  static readonly CALLER_CHANGE_NAME = Symbol('ShowSettingsWindowAction.CALLER_CHANGE_NAME');
  static readonly CALLER_EXIT_GAME = Symbol('ShowSettingsWindowAction.CALLER_EXIT_GAME');
  /** Opens the window in which the player links accounts to the game, or unlinks them. */
  static readonly CALLER_ACCOUNT_LINK = Symbol('ShowSettingsWindowAction.CALLER_ACCOUNT_LINK');
  static readonly CALLER_RESET_PROGRESS = Symbol('ShowSettingsWindowAction.CALLER_RESET_PROGRESS');
  static readonly CALLER_SELECT_LANGUAGE = Symbol('ShowSettingsWindowAction.CALLER_SELECT_LANGUAGE');
  static readonly CALLER_SEND_ANALYTICS = Symbol('ShowSettingsWindowAction.CALLER_SEND_ANALYTICS');
  /** Links an account of the current platform, without that window. */
  static readonly CALLER_CONNECT_ACCOUNT = Symbol('ShowSettingsWindowAction.CALLER_CONNECT_ACCOUNT');
  static readonly CALLER_OPEN_AUTH_PROMPT = Symbol('ShowSettingsWindowAction.CALLER_OPEN_AUTH_PROMPT');
  static readonly CALLER_OPEN_LINK = Symbol('ShowSettingsWindowAction.CALLER_OPEN_LINK');

  private readonly state: SettingsState;
  private layout: SettingsWindowLayoutComponent | null = null;

  constructor(options: ShowSettingsWindowActionOptions) {
    super(options);
    this.state = new SettingsState(options);
  }

  accountLinkAvailable(): boolean {
    return this.state.canLinkAccount();
  }
  accountConnectAvailable(): boolean {
    return this.state.canConnectAccount();
  }

  protected override _configureWindow(window: WindowComponent): void {
    const layout = window.getLayout('content', SettingsWindowLayoutComponent);
    if (!layout) return;
    this.layout = layout;
    globalEvents.on(SoundEvents.SETTINGS_CHANGED, this.update, this);
    window.events.once(SettingsWindowLayoutComponent.EVENT_DESTROY, () => globalEvents.offOwner(this));
    for (const [event, handle] of Object.entries(this.buttonHandlers(window)))
      window.events.on(event, handle);
    layout.setContent();
    this.update();
  }

  private update(): void {
    this.refresh().catch(reportError);
  }

  private async refresh(): Promise<void> {
    const { layout } = this;
    if (!layout?.isValid) return;
    const content = await this.state.read(layout);
    if (layout.isValid) layout.updateContent(content);
  }

  /** Returns the buttons' handlers, by the events that the table of windows gives to the buttons. */
  private buttonHandlers(window: WindowComponent): Record<string, () => unknown> {
    const slots = ShowSettingsWindowAction;
    const run = async (slot: EventKey, options?: object): Promise<void> => this.caller?.run(slot, options);
    const runAndClose = async (slot: EventKey, options?: object): Promise<void> => {
      await run(slot, options);
      await this.closeWindow(window);
    };
    const link = (localizedLinkKey: string) =>
      run(slots.CALLER_OPEN_LINK, { localizedLinkKey, windowKey: this._window.key });
    return {
      socialButton: () => link(`${this.state.socialStyle}GroupLink`),
      policy: () => link('privacyPolicyURL'),
      terms: () => link('termsOfServiceURL'),
      music: () => globalEvents.emit(SoundEvents.TOGGLE_MUSIC),
      sound: () => globalEvents.emit(SoundEvents.TOGGLE_SOUND),
      notifications: () => this.toggleNotifications(),
      rateWindow: () =>
        this.options.rateConfig?.isActive ? runAndClose(slots.CALLER_RATING_WINDOW) : this.openStore(),
      changeNameWindow: () =>
        runAndClose(slots.CALLER_CHANGE_NAME, { studioNameKey: 'studioName', placeHolderKey: 'officeHouse' }),
      accountButton: () => runAndClose(slots.CALLER_ACCOUNT_LINK),
      exit: () => run(slots.CALLER_EXIT_GAME),
      selectLanguageWindow: () => run(slots.CALLER_SELECT_LANGUAGE),
      logout: () => this.options.sdks.social.getAuthService().signOut(),
      deleteProgress: () => run(slots.CALLER_RESET_PROGRESS),
      fullscreen: () => this.toggleFullScreen(),
      connect: () =>
        runAndClose(
          this.options.useAuthPrompt ? slots.CALLER_OPEN_AUTH_PROMPT : slots.CALLER_CONNECT_ACCOUNT,
          {
            authType: this.options.config.currentPlatform,
            authProviderType: this.options.connectAccountAuthProviderType,
          },
        ),
    };
  }

  private async toggleNotifications(): Promise<void> {
    const { sdks, userStorage } = this.options;
    await sdks.push.mute(!userStorage.getParam('LocalNotificationMuted'));
    await this.refresh();
  }

  private async openStore(): Promise<void> {
    await this.options.appReviewManager.runAppReview();
    await this.caller?.run(ShowSettingsWindowAction.CALLER_SEND_ANALYTICS, {
      eventName: 'game:window',
      eventData: { type: 'action', action: 'clickRate', windowType: this._window.key },
    });
  }

  private async toggleFullScreen(): Promise<void> {
    const { screenManager } = this.options;
    if (!(await screenManager.isFullScreenWindowModeAvailable())) return;
    await screenManager.toggleFullScreenWindowMode();
    this.layout?.scheduleOnce(() => this.update(), FULL_SCREEN_DELAY);
  }
}
