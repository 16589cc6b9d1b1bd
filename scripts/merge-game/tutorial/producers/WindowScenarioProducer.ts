import {
  Scenario,
  ScenarioProducer,
  type ScenarioStep,
  type WindowComponent,
  type WindowManager,
} from '@quorvane/playrig';
import { WaitingScenario } from './WaitingScenario';

interface WindowStep extends ScenarioStep {
  action: string;
  /** Its key. */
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
