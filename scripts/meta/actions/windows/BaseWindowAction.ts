import type { EventKey } from '@quorvane/corebits';
import type { WindowComponent } from '@quorvane/playrig';
import { globals } from '@quorvane/stage';
import { type GameFlag, GameFlags } from '#scripts/common/GameFlags';
import { LazyLoadWindowAction, type LazyLoadWindowActionOptions } from './LazyLoadWindowAction';

/** A callback for an event of the action's window. */
export interface WindowCallback {
  event?: EventKey;
  callback?: (window: WindowComponent) => unknown;
  once?: boolean;
}

export interface BaseWindowActionOptions extends LazyLoadWindowActionOptions {
  /** While one is set, the window doesn't open. By default `BLOCKING_FLAGS`. */
  blockingGameFlags?: readonly GameFlag[];
  ignoreBlockingGameFlags?: readonly GameFlag[];
  callbacks?: readonly WindowCallback[];
  /** Keys of layouts that stay hidden this time. */
  hideLayouts?: readonly string[];
}

const BLOCKING_FLAGS: readonly GameFlag[] = [
  GameFlags.AWAIT_RECEIVED_TASKS_AWARD,
  GameFlags.AWAIT_RECEIVED_LEVEL_UP_REWARD,
  GameFlags.UPDATING_ROOM_STATE,
  GameFlags.PLACING_ITEM,
  GameFlags.CONTROL_PANEL_SHOWING,
  GameFlags.CHECKING_TUTORIAL,
  GameFlags.SCENE_IS_LOADING,
];

/** The blocking flags that were set when the window was made. They don't block what is opened from it. */
const flagsAtOpening = new WeakMap<WindowComponent, readonly GameFlag[]>();

/**
 * Opens a window unless the game is busy; then the action ends at once, and none of the callbacks is called.
 * While the game waits for the player in a window, he can still open others from it.
 */
export class BaseWindowAction<
  Options extends BaseWindowActionOptions = BaseWindowActionOptions,
> extends LazyLoadWindowAction<Options> {
  private readonly blockingFlags: readonly GameFlag[];
  private readonly callbacks: readonly WindowCallback[];
  private readonly hiddenLayouts: readonly string[];

  constructor(options: Options) {
    super(options);
    const { blockingGameFlags = BLOCKING_FLAGS, ignoreBlockingGameFlags = [] } = options;
    this.blockingFlags = blockingGameFlags.filter((flag) => !ignoreBlockingGameFlags.includes(flag));
    this.callbacks = options.callbacks ?? [];
    this.hiddenLayouts = options.hideLayouts ?? [];
  }

  override async run(): Promise<unknown> {
    const flag = this._getBlockingFlag();
    if (flag === undefined) return super.run();
    console.log(`Window '${this._window.key}' blocked by flag '${flag}'`);
    return undefined;
  }

  protected _getBlockingFlag(): GameFlag | undefined {
    const current = this._windowManager.getCurrentWindow();
    const openingFlags = current ? flagsAtOpening.get(current) : undefined;
    return this.blockingFlags.find((flag) => globals[flag] && !openingFlags?.includes(flag));
  }

  protected override _prepareWindow(window: WindowComponent): void {
    super._prepareWindow(window);
    flagsAtOpening.set(
      window,
      BLOCKING_FLAGS.filter((flag) => globals[flag]),
    );
    for (const { event, callback, once } of this.callbacks) {
      if (event === undefined || event === '' || !callback) continue;
      window.events[once ? 'once' : 'on'](event, () => callback(window));
    }
    for (const key of this.hiddenLayouts) {
      const layout = window.getLayout(key);
      if (layout) layout.node.active = false;
    }
  }
}
