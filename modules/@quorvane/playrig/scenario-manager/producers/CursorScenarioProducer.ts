import { CursorScenarioBuilder } from '../builders';
import type { Scenario } from '../Scenario';
import type { ScenarioStep } from '../ScenarioStep';
import type { ScenarioTargetResolver } from '../ScenarioTargetResolver';
import { ScreenScenarioProducer } from './ScreenScenarioProducer';

export interface CursorStep extends ScenarioStep {
  /** Whose hand it is. */
  cursor: unknown;
  /** "hide", or anything else to show it. */
  action?: string;
  /** The hand hides while the player touches them. */
  input?: readonly unknown[];
  /** Each stop is the middle of some targets. */
  path?: readonly (readonly unknown[])[];
  /** What the hand does; none is its default. */
  state?: string;
  repeatForever?: boolean;
  /** Stays in force for later steps of the same hand. */
  hideOnTouchStart?: boolean;
  animate?: boolean;
  /** Seconds until it hides by itself. */
  duration?: number;
  /** Seconds until it appears. */
  waitDuration?: number;
  scale?: number;
}

/** Shows the player with a hand what to do. */
export class CursorScenarioProducer extends ScreenScenarioProducer {
  protected readonly _targetResolver: ScenarioTargetResolver | undefined;

  constructor({ targetResolver }: { targetResolver?: ScenarioTargetResolver } = {}) {
    super();
    this._targetResolver = targetResolver;
  }

  override produce(step: CursorStep): Scenario {
    const builder = new CursorScenarioBuilder({
      targetResolver: this._targetResolver,
      holdings: this._holdings,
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
