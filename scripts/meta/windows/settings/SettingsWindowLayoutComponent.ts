import { ButtonControlComponent, type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import type { ExtendedButtonOptions } from '../../components/ExtendedButtonControlComponent';
import type { GridLayout } from '../../components/GridLayout';
import type {
  LocalFooterOptions,
  LocalFooterWindowLayoutComponent,
} from '../common/LocalFooterWindowLayoutComponent';
import { HiddenConsole } from './HiddenConsole';
import type {
  ActiveElementsTable,
  LogoutButtonStyles,
  SettingsContent,
  SocialButtonStyles,
} from './SettingsContent';

const TOP = ['changeStudioName', 'socialButton', 'rateButton', 'languagesButton', 'logoutButton'] as const;
const SMALL = ['music', 'sound', 'notifications', 'fullscreen', 'exit'] as const;
const PROGRESS = ['account', 'connect'] as const;
const LINKS = ['policy', 'terms'] as const;
type ControlKey =
  (typeof TOP)[number] | (typeof SMALL)[number] | (typeof PROGRESS)[number] | (typeof LINKS)[number];

export interface SettingsOptions extends LayoutOptions {
  activeElements?: ActiveElementsTable;
  socialButtonStyles?: SocialButtonStyles;
  logoutButtonStyles?: LogoutButtonStyles;
  topControlsButtons: {
    spacingX: number;
    spacingY: number;
    controls: Readonly<Record<(typeof TOP)[number], ExtendedButtonOptions>>;
  };
  smallButtons: LocalFooterOptions;
  /** Buttons for accounts. The `indicator` of "connect" is a layout that lies on that button. */
  progress: LocalFooterOptions;
  privacyAndTerms: LocalFooterOptions;
}

/** The settings as buttons. The action that opens the window decides what they show and do. */
@component('SettingsWindowLayoutComponent')
export class SettingsWindowLayoutComponent extends WindowLayoutComponent {
  /** The settings are gone from the screen, so nobody has to update them any more. */
  static readonly EVENT_DESTROY = Symbol('SettingsWindowLayoutComponent.EVENT_DESTROY');

  _version: LocalisedLabel | null = null;
  _sdkId: LocalisedLabel | null = null;
  _topControlsGrid: GridLayout | null = null;
  _smallButtons: Node | null = null;
  _progressFooter: Node | null = null;
  _privacyAndTermsBlock: Node | null = null;
  readonly #controls = new Map<ControlKey, ButtonControlComponent>();
  readonly #console = new HiddenConsole();
  #studioNameLabel: LocalisedLabel | null = null;

  override onEnable(): void {
    if (this._version) this.#console.listen(this._version.node);
  }
  override onDisable(): void {
    this.#console.stop();
  }
  override onDestroy(): void {
    this.tellWindow(SettingsWindowLayoutComponent.EVENT_DESTROY);
  }

  getActiveElemets(): ActiveElementsTable {
    return this.#options.activeElements ?? {};
  }
  getSocialButtonStyles(): SocialButtonStyles {
    return this.#options.socialButtonStyles ?? {};
  }
  getLogoutButtonStyles(): LogoutButtonStyles {
    return this.#options.logoutButtonStyles ?? {};
  }

  /** Makes the buttons; `updateContent` says what they show. */
  override setContent(): void {
    const { topControlsButtons, smallButtons, progress, privacyAndTerms } = this.#options;
    const grid = this._topControlsGrid;
    if (grid) {
      grid.updateSpacing({ x: topControlsButtons.spacingX, y: topControlsButtons.spacingY });
      for (const key of TOP)
        this.#keep(key, this._instantiateControl(grid.node, topControlsButtons.controls[key]));
    }
    this.#studioNameLabel =
      this.#controls
        .get('changeStudioName')
        ?.node.getComponentInChildren<LocalisedLabel>('languageTranslator') ?? null;
    this.#addRow(this._smallButtons, smallButtons, SMALL);
    this.#addRow(this._progressFooter, progress, PROGRESS);
    const indicator = progress.controls?.['connect']?.['indicator'] as LayoutOptions | undefined;
    const connect = this.#controls.get('connect');
    if (indicator && connect) this._instantiateLayout(connect.node, indicator);
    this.#addRow(this._privacyAndTermsBlock, privacyAndTerms, LINKS);
  }

  updateContent(content: SettingsContent): void {
    const styles: Partial<Record<ControlKey, string>> = {
      socialButton: content.socialButtonStyle,
      logoutButton: content.logoutButtonStyle,
      music: content.musicButtonStyle,
      sound: content.soundButtonStyle,
      notifications: content.notificationButtonStyle,
      fullscreen: content.fullScreenButtonStyle,
    };
    const shown: Partial<Record<ControlKey, boolean | undefined>> = {
      logoutButton: content.logoutServiceActive,
      rateButton: content.rateButtonActive,
      notifications: content.notificationButtonActive,
      fullscreen: content.fullScreenButtonActive && !content.forceDisableFullScreen,
      exit: content.exitButtonActive,
      account: content.accountButtonActive,
      socialButton: content.socialButtonActive,
      languagesButton: content.languagesButtonActive,
      connect: content.connectButtonActive,
      policy: content.policyLinkActive,
      terms: content.termsLinkActive,
    };
    for (const [key, control] of this.#controls) {
      if (key in styles) control.style = styles[key] ?? '';
      if (key in shown) control.node.active = Boolean(shown[key]);
    }
    const block = this._privacyAndTermsBlock;
    if (block) block.active = Boolean(content.privacyAndTermsBlockActive);
    showRaw(this.#studioNameLabel, content.studioName);
    showRaw(this._version, content.version);
    showRaw(this._sdkId, content.sdkId);
  }

  get #options(): SettingsOptions {
    return this.getOptions() as SettingsOptions;
  }

  #addRow(parent: Node | null, options: LocalFooterOptions, keys: readonly ControlKey[]): void {
    if (!parent) return;
    const row = this._instantiateLayout<LocalFooterWindowLayoutComponent>(parent, options);
    for (const key of keys) this.#keep(key, row.getControl(key));
  }

  #keep(key: ControlKey, control: unknown): void {
    if (control instanceof ButtonControlComponent) this.#controls.set(key, control);
  }
}
