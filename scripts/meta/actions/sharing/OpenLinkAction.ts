import type { EventKey } from '@quorvane/corebits';
import { Action, type ActionOptions } from '@quorvane/playrig';
import { reportError } from '@quorvane/stage';
import { APP_DISTRIBUTION_PLATFORM } from '#scripts/configs/general/platformConfigConstants';
import type { LanguageHelper } from '#scripts/legacy/components/language/languageHelper';
import type { LinkOpener } from './OpenLinkActionHandler';

export interface OpenLinkActionOptions extends ActionOptions {
  /** The window that offers the link. */
  windowKey: string;
  /**
   * Key of the text that holds the link; on FBInstant, key of the link in `config.general.urls`. If the text
   * is a list of links, the first is used.
   */
  localizedLinkKey: string;
  config: {
    readonly currentAppPlatform: string;
    readonly general: { readonly urls: Readonly<Record<string, string | undefined>> };
  };
  languageHelper: Pick<LanguageHelper, 'get'>;
  windowsHelper: { closeCurrentWindow(): Promise<unknown> };
  handler: LinkOpener;
}

/** Opens a web page: outside the game, or in a window of the game on portals that don't let players out. */
export class OpenLinkAction extends Action<OpenLinkActionOptions> {
  static readonly CALLER_PLAY_SOUND = Symbol('OpenLinkAction.CALLER_PLAY_SOUND');
  static readonly CALLER_SHOW_WEB_VIEW = Symbol('OpenLinkAction.CALLER_SHOW_WEB_VIEW');
  static readonly CALLER_SEND_ANALYTICS = Symbol('OpenLinkAction.CALLER_SEND_ANALYTICS');

  override async run(): Promise<void> {
    this.follow(OpenLinkAction.CALLER_PLAY_SOUND, { soundName: 'buttonClick' });
    const { config, languageHelper, localizedLinkKey } = this.options;
    const isInstant = config.currentAppPlatform === APP_DISTRIBUTION_PLATFORM.FBInstant;
    const link = isInstant ? config.general.urls[localizedLinkKey] : languageHelper.get(localizedLinkKey, '');
    const url = typeof link === 'string' ? link : link?.[0];
    if (!url) return;
    if (isInstant || config.currentAppPlatform === APP_DISTRIBUTION_PLATFORM.Samsung) this.showInside(url);
    else this.openOutside(url, link);
  }

  private showInside(url: string): void {
    this.options.windowsHelper
      .closeCurrentWindow()
      .then(() => this.follow(OpenLinkAction.CALLER_SHOW_WEB_VIEW, { url }))
      .catch(reportError);
  }

  /** Statistics receive `link` as it is in the texts, even if it is a list. */
  private openOutside(url: string, link: unknown): void {
    const { handler, windowKey } = this.options;
    handler.openUrl(url);
    const eventData = { type: 'action', action: 'openURL', windowType: windowKey, url: link };
    this.follow(OpenLinkAction.CALLER_SEND_ANALYTICS, { eventName: 'game:window', eventData });
  }

  /** Runs a slot without waiting for it. */
  private follow(slot: EventKey, options: object): void {
    this.caller?.run(slot, options).catch(reportError);
  }
}
