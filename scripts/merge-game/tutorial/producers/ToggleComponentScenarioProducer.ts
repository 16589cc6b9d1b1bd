import {
  type Scenario,
  ScenarioBuilder,
  ScenarioProducer,
  type ScenarioStep,
  type ScenarioTargetResolver,
} from '@quorvane/playrig';
import type { AbstractComponentClass, Component } from '@quorvane/stage';
import { Changes } from './Changes';

interface ToggleComponentStep extends ScenarioStep {
  /** The component's class or registered name, such as a scroll view's. */
  name: AbstractComponentClass<Component> | string;
  status: boolean;
  targets: readonly unknown[];
}

/** Switches a component of the targets on or off. Targets without one stay as they are. */
export class ToggleComponentScenarioProducer extends ScenarioProducer {
  private readonly _changes = new Changes();

  constructor(private readonly _targetResolver: ScenarioTargetResolver) {
    super();
  }

  override produce(step: ToggleComponentStep): Scenario {
    return new ScenarioBuilder().addAction(() => this._canRun() && this._toggle(step)).build();
  }

  override giveBack(): void {
    this._changes.undoAll();
  }

  protected _canRun(): boolean {
    return true;
  }

  private _toggle({ name, status, targets }: ToggleComponentStep): void {
    for (const node of this._targetResolver.resolveTargets(targets)) {
      const component = node.getComponent(name);
      if (component) this._changes.set(component, 'enabled', status);
    }
  }
}
