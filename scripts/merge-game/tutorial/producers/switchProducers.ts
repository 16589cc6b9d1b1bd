// Tutorial steps that change what is on the screen, and restore it.

import {
  type Scenario,
  ScenarioBuilder,
  ScenarioProducer,
  type ScenarioStep,
  type ScenarioTargetResolver,
} from '@quorvane/playrig';
import type { AbstractComponentClass, Component, RenderGroup } from '@quorvane/stage';

interface Original {
  value: unknown;
  restore(): void;
}

/** Remembers what steps have changed on the screen and no later step has restored yet. */
export class Changes {
  private readonly _originals = new Map<object, Map<string, Original>>();

  set<Target extends object, Field extends keyof Target & string>(
    target: Target,
    field: Field,
    value: Target[Field],
  ): void {
    const originals = this._originals.get(target) ?? new Map<string, Original>();
    this._originals.set(target, originals);
    const before = target[field];
    const restore = (): void => {
      target[field] = before;
    };
    if (!originals.has(field)) originals.set(field, { value: before, restore });
    target[field] = value;
    // This step has restored the field, so nothing is left to undo.
    if (originals.get(field)?.value === value) originals.delete(field);
  }

  /** Restores everything, because the steps that should have done it won't play. */
  undoAll(): void {
    const originals = [...this._originals.values()].flatMap((fields) => [...fields.values()]);
    this._originals.clear();
    for (const { restore } of originals) restore();
  }
}

interface ToggleNodeStep extends ScenarioStep {
  status: boolean;
  targets: readonly unknown[];
}

/** Shows or hides nodes. */
export class ToggleNodeScenarioProducer extends ScenarioProducer {
  private readonly _changes = new Changes();

  constructor(private readonly _targetResolver: ScenarioTargetResolver) {
    super();
  }

  override produce({ status, targets }: ToggleNodeStep): Scenario {
    return new ScenarioBuilder()
      .addAction(() => {
        for (const node of this._targetResolver.resolveTargets(targets)) {
          this._changes.set(node, 'active', status);
        }
      })
      .build();
  }

  override undoAll(): void {
    this._changes.undoAll();
  }
}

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

  override undoAll(): void {
    this._changes.undoAll();
  }

  /** Subclasses may skip the step. None does yet. */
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

interface GroupStep extends ScenarioStep {
  group: RenderGroup;
  targets: readonly unknown[];
}

/** Moves nodes to another render group, to draw them above the rest, and back. */
export class NodeGroupSwitchScenarioProducer extends ScenarioProducer {
  private readonly _changes = new Changes();

  constructor(private readonly _targetResolver: ScenarioTargetResolver) {
    super();
  }

  override produce({ group, targets }: GroupStep): Scenario {
    return new ScenarioBuilder()
      .addAction(() => {
        for (const node of this._targetResolver.resolveTargets(targets)) {
          this._changes.set(node, 'group', group);
        }
      })
      .build();
  }

  override undoAll(): void {
    this._changes.undoAll();
  }
}
