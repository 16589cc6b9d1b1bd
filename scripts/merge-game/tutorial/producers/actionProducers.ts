// Tutorial steps that do something in the game, or wait for it.

import {
  type ActionId,
  type ActionManager,
  Scenario,
  ScenarioBuilder,
  ScenarioProducer,
  type ScenarioStep,
  type WindowComponent,
  type WindowManager,
} from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';

/** Lasts until something happens. It also ends with its scene, or if a step beside it fails. */
export class WaitingScenario extends Scenario {
  private _end = (): void => {};

  /** `_listen` is called when the step begins, and returns a function that ends the listening. */
  constructor(private readonly _listen: (done: () => void) => () => void) {
    super();
  }

  override async run(): Promise<void> {
    if (this._isOver) return;
    let stop = (): void => {};
    try {
      await new Promise<void>((resolve) => {
        this._end = resolve;
        stop = this._listen(resolve);
      });
    } finally {
      stop();
    }
  }

  override cancel(): void {
    this._isOver = true;
    this._end();
  }
}

interface GameEventStep extends ScenarioStep {
  event: string;
  /** "wait" or "emit". */
  action: string;
  /** What an emitted event carries. */
  options?: unknown;
}

/** Events that block touches or hot keys until they are emitted again with false. */
const BLOCKING_EVENTS: readonly string[] = [GameEvents.BLOCK_USER_INPUT, InterfaceEvents.HOT_KEYS_DISABLED];

/** Waits for a global event, or emits one. */
export class GameEventScenarioProducer extends ScenarioProducer {
  private readonly _activeBlocks = new Set<string>();

  override produce({ event, action, options }: GameEventStep): Scenario {
    if (action === 'wait') {
      return new WaitingScenario((happened) => {
        globalEvents.once(event, happened);
        return () => globalEvents.off(event, happened);
      });
    }
    const builder = new ScenarioBuilder();
    if (action === 'emit') builder.addAction(() => this._emit(event, options));
    return builder.build();
  }

  /** Releases the player's touches and keys, because the step that should have done it won't play. */
  override undoAll(): void {
    for (const event of [...this._activeBlocks]) this._emit(event, false);
  }

  private _emit(event: string, options: unknown): void {
    if (options && BLOCKING_EVENTS.includes(event)) this._activeBlocks.add(event);
    else this._activeBlocks.delete(event);
    globalEvents.emit(event, options);
  }
}

interface WindowStep extends ScenarioStep {
  /** "waitWindowManagerEvent"; a step with any other action does nothing. */
  action: string;
  /** The window's key. */
  window: string;
  /** An event of the window manager. */
  event: string;
}

/** Waits until something happens to a window. */
export class WindowScenarioProducer extends ScenarioProducer {
  constructor(private readonly _windowManager: Pick<WindowManager, 'on' | 'remove'>) {
    super();
  }

  override produce({ action, window: key, event }: WindowStep): Scenario {
    if (action !== 'waitWindowManagerEvent') return new Scenario();
    return new WaitingScenario((happened) => {
      const listener = (window: WindowComponent): void => {
        if (window.key === key) happened();
      };
      this._windowManager.on(event, listener);
      return () => this._windowManager.remove(event, listener);
    });
  }
}

export interface ActionStep extends ScenarioStep {
  key: ActionId;
  options?: object;
}

/** Runs a game action and waits for its end. */
export class ActionScenarioProducer extends ScenarioProducer {
  constructor(private readonly _actionManager: Pick<ActionManager, 'run'>) {
    super();
  }

  override produce(step: ActionStep): Scenario {
    return new ScenarioBuilder()
      .addAction(() => (this._canRun(step) ? this._actionManager.run(step.key, step.options) : null))
      .build();
  }

  /** Checked when the step plays. */
  protected _canRun(_step: ActionStep): boolean {
    return true;
  }
}

interface WindowActionStep extends ActionStep {
  /** Key of the window that makes the action unnecessary. */
  blockerWindow?: string;
}

/** Opens a window, unless `blockerWindow` is open or loading or, without one, unless any window is open. */
export class WindowActionScenarioProducer extends ActionScenarioProducer {
  constructor(
    actionManager: Pick<ActionManager, 'run'>,
    private readonly _windowsHelper: Pick<WindowsHelper, 'isWindowOpened' | 'isWindowLoading'>,
  ) {
    super(actionManager);
  }

  protected override _canRun({ blockerWindow }: WindowActionStep): boolean {
    const isLoading = blockerWindow !== undefined && this._windowsHelper.isWindowLoading(blockerWindow);
    return !isLoading && !this._windowsHelper.isWindowOpened(blockerWindow);
  }
}
