import { Component, component, globals, NodeEvent } from '@quorvane/stage';
import { localisedLabelOn, showRaw } from '#scripts/common/LocalisedLabel';
import { config } from '#scripts/configs/config';
import { userStorage } from '../../saved-data/userStorage';

declare module '@quorvane/stage' {
  interface Globals {
    isDebugConsoleStarted?: boolean;
  }
}

/** What the page may offer for debugging the game. */
interface DebugPage {
  debugConsole?: { start(): unknown };
}

/** Seconds. A new player gets an id while the game is running. */
const REFRESH_INTERVAL = 1;
/** Milliseconds between two taps that belong together. */
const MAX_TAP_INTERVAL = 200;
const TAP_COUNT = 10;

/** Shows the player's id and the version. Ten quick taps open the page's console. */
@component('versionComponent', { menu: 'Ruzid/Common/VersionComponent' })
export class versionComponent extends Component {
  #taps = 0;
  #lastTap = 0;
  readonly #refresh = (): void => this.updateText();

  override onLoad(): void {
    this.node.on(NodeEvent.TOUCH_END, this.onTap, this);
    this.updateText();
  }
  override onEnable(): void {
    this.schedule(this.#refresh, REFRESH_INTERVAL);
  }
  override onDisable(): void {
    this.unschedule(this.#refresh);
  }

  private updateText(): void {
    const id = userStorage.getId();
    // "0" stands for a build without a version. TypeScript needs the cast, as it knows this build's version.
    const version = config.appVersion === ('0' as string) ? '' : config.appVersion;
    const text = id && version ? `ID: ${id} (${version})` : id ? `ID: ${id}` : version;
    if (text) showRaw(localisedLabelOn(this.node), text);
  }

  private onTap(): void {
    if (globals.isDebugConsoleStarted) return;
    const now = Date.now();
    this.#taps = now - this.#lastTap <= MAX_TAP_INTERVAL ? this.#taps + 1 : 1;
    this.#lastTap = now;
    if (this.#taps < TAP_COUNT) return;
    try {
      (globalThis as DebugPage).debugConsole?.start();
      globals.isDebugConsoleStarted = true;
    } catch (error) {
      console.error('The debug console could not be started:', error);
    }
  }
}
