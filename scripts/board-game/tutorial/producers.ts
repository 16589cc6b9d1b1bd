import {
  Scenario,
  ScenarioBuilder,
  ScenarioProducer,
  type ScenarioStep,
  type ScenarioTargetResolver,
  type WindowComponent,
  WindowManager,
} from '@quorvane/playrig';
import { director, type Node, NodeEvent, type TouchEvent, type Tween, tween } from '@quorvane/stage';
import type { World } from '@quorvane/tesselix/engine';
import { WaitingScenario } from '#scripts/merge-game/tutorial/producers/actionProducers';
import { BoardGameCellEffectsComponent } from '../engine/cell-effects/effects';

interface CellEffectsStep extends ScenarioStep {
  setEnable: boolean;
  /** Takes effect while the scenario is created, before anything of the same run is shown. */
  immediately?: boolean;
}

/** Holds back the effects of the reached cell, or releases them. */
export class CellEffectsScenarioProducer extends ScenarioProducer {
  constructor(private readonly _world: World) {
    super();
  }

  override produce({ setEnable, immediately }: CellEffectsStep): Scenario {
    if (!immediately) return new ScenarioBuilder().addAction(() => this._set(setEnable)).build();
    this._set(setEnable);
    return new Scenario();
  }

  /** Releases the effects, because the step that should have done it won't play. */
  override undoAll(): void {
    this._set(true);
  }

  private _set(isEnabled: boolean): void {
    const component = this._world.getComponentByClass(BoardGameCellEffectsComponent);
    if (component) component.enable = isEnabled;
  }
}

/** Listens in the capture phase, as a button keeps the touch from the nodes around it. */
const CAPTURE = true;

/**
 * Seconds within which a window must open after the tap, not counting those in which the phone is locked. On a
 * slow line it waits 10 s for its pictures.
 */
const OPEN_TIMEOUT = 15;

interface OpeningStep extends ScenarioStep {
  /** The window's key. */
  window: string;
  /** What the player taps to open it. */
  targets: readonly unknown[];
}

/** Waits until a window is open. If it doesn't open after the tap, the lesson breaks off. */
export class WindowOpeningScenarioProducer extends ScenarioProducer {
  constructor(
    private readonly _windowManager: Pick<WindowManager, 'on' | 'remove' | 'getCurrentWindow'>,
    private readonly _targetResolver: ScenarioTargetResolver,
  ) {
    super();
  }

  override produce({ window: key, targets }: OpeningStep): Scenario {
    let isOpen = false;
    const wait = new WaitingScenario((done) => {
      let timeout: Tween<Node> | undefined;
      const onShown = (window: WindowComponent | null): void => {
        if (window?.key !== key || !window.isShowed) return;
        isOpen = true;
        done();
      };
      const onTap = (): void => {
        timeout ??= tween(director.scene!.canvas!).delay(OPEN_TIMEOUT).call(done).start();
      };
      const nodes = this._targetResolver.resolveTargets(targets);
      this._windowManager.on(WindowManager.EVENT_SHOWN, onShown);
      onShown(this._windowManager.getCurrentWindow());
      for (const node of nodes) node.on(NodeEvent.TOUCH_END, onTap, this, CAPTURE);
      return () => {
        timeout?.stop();
        this._windowManager.remove(WindowManager.EVENT_SHOWN, onShown);
        for (const node of nodes) if (node.isValid) node.off(NodeEvent.TOUCH_END, onTap, this, CAPTURE);
      };
    });
    return new ScenarioBuilder()
      .addAction(wait)
      .addAction(() => {
        if (!isOpen) throw new Error(`The window "${key}" of this lesson did not open`);
      })
      .build();
  }
}

interface TouchStep extends ScenarioStep {
  window: string;
  targets: readonly unknown[];
}

/** Waits until the player touches one of the targets, or closes the window. */
export class WindowTouchScenarioProducer extends ScenarioProducer {
  constructor(
    private readonly _windowManager: Pick<WindowManager, 'on' | 'remove' | 'getCurrentWindow'>,
    private readonly _targetResolver: ScenarioTargetResolver,
  ) {
    super();
  }

  override produce({ window: key, targets }: TouchStep): Scenario {
    const find = (): Node[] => this._targetResolver.resolveTargets(targets);
    return new WaitingScenario((happened) => {
      const onClose = (window: WindowComponent): void => {
        if (window.key === key) happened();
      };
      // Looked up at each touch, as the window may have replaced its contents in the meantime.
      const onTouch = ({ target }: TouchEvent): void => {
        if (find().some((node) => target.isChildOf(node))) happened();
      };
      const canvas = director.scene!.canvas!;
      // With nothing to touch, the lesson goes on at once.
      if (this._windowManager.getCurrentWindow()?.key !== key || find().length === 0) happened();
      this._windowManager.on(WindowManager.EVENT_HIDE, onClose);
      canvas.on(NodeEvent.TOUCH_END, onTouch, this, CAPTURE);
      return () => {
        this._windowManager.remove(WindowManager.EVENT_HIDE, onClose);
        if (canvas.isValid) canvas.off(NodeEvent.TOUCH_END, onTouch, this, CAPTURE);
      };
    });
  }
}
