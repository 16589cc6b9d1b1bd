import { deepMerge } from '@quorvane/corebits';
import { instantiateFrom } from '@quorvane/stage';
import { WindowComponent } from './WindowComponent';
import { type AudioEffectsPlayer, nameOf, type WindowOptions, type WindowTable } from './WindowOptions';

/** Makes windows from the game's table. */
export class WindowFactory {
  constructor(
    private config: WindowTable = {},
    private readonly audioEffectsPlayer: AudioEffectsPlayer | null = null,
    private readonly defaultOptions: WindowOptions = {},
  ) {}

  getConfig(): WindowTable {
    return this.config;
  }
  setConfig(config: WindowTable): void {
    this.config = config;
  }

  /** Merges, from weakest to strongest: the defaults, the parent's entry, the window's entry, the options. */
  getWindowConfig(key: string, options: WindowOptions = {}): WindowOptions {
    const entry = this.find(key);
    if (!entry) throw new Error(`Not found window path by key: ${key}`);
    // The parent's own parent is not followed.
    const parent = entry.parent ? this.find(entry.parent) : {};
    if (!parent) throw new Error(`Not found parent window path by key: ${entry.parent}`);
    const { audioEffectsPlayer } = this;
    return deepMerge({ audioEffectsPlayer }, this.defaultOptions, parent, entry, options);
  }

  create(key: string, options?: WindowOptions): WindowComponent {
    const config = this.getWindowConfig(key, options);
    const node = instantiateFrom(config.prefab ?? '');
    try {
      const window = node.getComponent(WindowComponent);
      if (!window) throw new Error(`Not found WindowComponent in prefab: ${nameOf(config.prefab)}`);
      window.initialize(key, config);
      return window;
    } catch (error) {
      node.destroy();
      throw error;
    }
  }

  private find(key: string): WindowOptions | null {
    return Object.hasOwn(this.config, key) ? this.config[key] : null;
  }
}
