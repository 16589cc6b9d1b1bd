import { Inject } from '@quorvane/corebits';
import { component, globalEvents, instantiateFrom, reportError } from '@quorvane/stage';
import type { LogoConfig } from '#scripts/assets-manager/strategies/AssetsManagerPreloadLogosStrategy';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import { pause } from '#scripts/common/waits';
import { VisibleComponent } from './VisibleComponent';

/** Milliseconds after which it checks again whether the language is known. */
const CHECK_INTERVAL = 100;

/** The game's name in the player's language. Not used yet. */
@component('LogoComponent', { menu: 'Ruzid/Interface/LogoComponent' })
export class LogoComponent extends VisibleComponent {
  _initOnLoad = true;
  @Inject('LogoConfig') private readonly _logoConfig!: LogoConfig;
  #inProgressRedraw = false;
  #pendingRedraw = false;

  override onLoad(): void {
    globalEvents.on(GameEvents.CHANGE_LANGUAGE, this.#redraw, this);
    globalEvents.on(InterfaceEvents.LANGUAGES_READY, this.#redraw, this);
    if (this._initOnLoad) this.init().catch(reportError);
    // Hides the logo until `init` shows it, a moment later. If the logo was visible before, `init` has
    // nothing to show, and the logo stays hidden until `show` is called.
    super.onLoad();
  }

  async init(): Promise<void> {
    void this.#redraw();
    await this.show();
  }

  /** Requests that come during a redraw lead to one more redraw. */
  async #redraw(): Promise<void> {
    this.#pendingRedraw = true;
    if (this.#inProgressRedraw) return;
    this.#inProgressRedraw = true;
    while (this.#pendingRedraw && this.isValid) {
      this.#pendingRedraw = false;
      await this.#whenLanguageIsKnown();
      if (this.isValid) this.#draw();
    }
    this.#inProgressRedraw = false;
  }

  async #whenLanguageIsKnown(): Promise<void> {
    while (this.isValid && !service('languageHelper').inited) await pause(CHECK_INTERVAL);
  }

  #draw(): void {
    const { bundle, prefabs, defaultPrefab } = this._logoConfig;
    const path = prefabs[service('languageHelper').getCurrentLocale() ?? ''] || prefabs[defaultPrefab];
    try {
      const logo = instantiateFrom(`${bundle}/${path}`);
      this.node.destroyAllChildren();
      this.node.addChild(logo);
    } catch {
      // The old logo is better than none.
    }
  }
}
