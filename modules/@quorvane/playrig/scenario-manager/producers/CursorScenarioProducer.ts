import { CursorScenarioBuilder } from '../builders';
import type { Scenario } from '../Scenario';
import type { ScenarioStep } from '../ScenarioStep';
import type { ScenarioTargetResolver } from '../ScenarioTargetResolver';
import { ScreenScenarioProducer } from './ScreenScenarioProducer';

export interface CursorStep extends ScenarioStep {
  /** The target whose `CursorComponent` is the hand. */
  cursor: unknown;
  /** "hide", or anything else to show it. */
  action?: string;
  /** The hand hides while the player drags on one of these targets. */
  input?: readonly unknown[];
  /** Each stop is a list of targets; the hand moves to their middle. */
  path?: readonly (readonly unknown[])[];
  /** What the hand does. If missing, its default. */
  state?: string;
  /** If false, the hand moves along its path only once. True by default. */
  repeatForever?: boolean;
  /**
   * If true, the first touch on an `input` target hides the hand until it is shown again. Later steps with
   * the same hand can't switch this off.
   */
  hideOnTouchStart?: boolean;
  /** Whether the hand fades in or out; true by default. */
  animate?: boolean;
  /** Seconds until it hides by itself. */
  duration?: number;
  /** Seconds until it appears. */
  waitDuration?: number;
  /** If missing, the hand gets its original scale back. */
  scale?: number;
}

/** Uses a hand to show the player what to do. */
export class CursorScenarioProducer extends ScreenScenarioProducer {
  protected readonly _targetResolver: ScenarioTargetResolver | undefined;

  constructor({ targetResolver }: { targetResolver?: ScenarioTargetResolver } = {}) {
    super();
    this._targetResolver = targetResolver;
  }

  override produce(step: CursorStep): Scenario {
    const builder = new CursorScenarioBuilder({
      targetResolver: this._targetResolver,
      changes: this._changes,
    });
    builder.setCursor(step.cursor);
    if (Array.isArray(step.input)) builder.setInputTargets(step.input);
    if (Array.isArray(step.path)) builder.setMovePath(step.path);
    if (step.state) builder.setState(step.state);
    else builder.setDefaultState();
    builder.setRepeatForever(step.repeatForever ?? true);
    if (step.hideOnTouchStart) builder.setHideOnTouchStart(true);
    if (step.action === 'hide') builder.hideCursor(step.animate);
    else builder.showCursor(step.animate, step.duration, step.waitDuration);
    return builder.setScale(step.scale).build();
  }
}
