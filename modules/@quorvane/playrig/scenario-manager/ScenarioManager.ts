import { reportError } from '@quorvane/stage';
import type { Action } from '../action-manager';
import { Scenario } from './Scenario';
import { ScenarioBuilder } from './ScenarioBuilder';
import type { ScenarioPreparer } from './ScenarioPreparer';
import type { ScenarioProducer } from './ScenarioProducer';
import type { ScenarioDescription, ScenarioStep } from './ScenarioStep';
import { SteppedScenario } from './SteppedScenario';

type Table<T> = Readonly<Record<string, T>>;

export interface ScenarioManagerOptions {
  /** Keyed by step type. */
  producers?: Table<ScenarioProducer>;
  /** Keyed by the type that a step's `prepare` names. */
  preparers?: Table<ScenarioPreparer>;
  /** Scenarios that steps can insert, keyed by step type and name. */
  scenarios?: Table<Table<ScenarioDescription>>;
}

/** Turns tutorials that are written as data into playable scenarios. */
export class ScenarioManager {
  private readonly _producers: Table<ScenarioProducer>;
  private readonly _preparers: Table<ScenarioPreparer>;
  private readonly _scenarios: Table<Table<ScenarioDescription>>;

  constructor({ producers = {}, preparers = {}, scenarios = {} }: ScenarioManagerOptions = {}) {
    this._producers = producers;
    this._preparers = preparers;
    this._scenarios = scenarios;
  }

  /** Produces all steps up front, so that a faulty description plays nothing. Preparers get the `context`. */
  createScenario(description: unknown, context?: unknown): Scenario {
    try {
      return this.assemble(description, context, []);
    } catch (error) {
      // This scenario may have been meant to undo an earlier tutorial step.
      this.undoAll();
      throw error;
    }
  }

  getProducer(type: string): ScenarioProducer | null {
    return entry(this._producers, type);
  }

  getPreparer(type: string): ScenarioPreparer | null {
    return entry(this._preparers, type);
  }

  /** `path` names the library scenarios that led here. */
  private assemble(description: unknown, context: unknown, path: readonly string[]): Scenario {
    const steps: Action[] = [];
    const groups = new ScenarioBuilder();
    for (const group of listOf<unknown>(description, 'Scenario config')) {
      const actions = listOf<ScenarioStep>(group, 'Scenario group').map((step) =>
        this.produce(this.prepare(step, context), context, path),
      );
      steps.push(...actions);
      groups.addGroup(actions);
    }
    return new SteppedScenario([groups.build()], steps, () => this.undoAll());
  }

  private prepare(step: ScenarioStep, context: unknown): ScenarioStep {
    const preparer = step.prepare ? this.getPreparer(step.prepare.type) : null;
    return preparer ? preparer.prepare(step, context) : step;
  }

  private produce(step: ScenarioStep, context: unknown, path: readonly string[]): Action {
    const library = entry(this._scenarios, step.type);
    if (library) return this.insert(library, step, context, path);
    const producer = this.getProducer(step.type);
    if (!producer) throw new Error(`Not found ScenarioProducer: ${step.type}`);
    return producer.produce(step);
  }

  private insert(
    library: Table<ScenarioDescription>,
    { type, scenario: name }: ScenarioStep,
    context: unknown,
    path: readonly string[],
  ): Scenario {
    if (!name) return new Scenario();
    const description = entry(library, name);
    if (!description) {
      console.warn(`Not found scenario: ${name}`);
      return new Scenario();
    }
    const fullName = `${type}.${name}`;
    const newPath = [...path, fullName];
    if (path.includes(fullName)) throw new Error(`Circular scenario: ${newPath.join(' > ')}`);
    return this.assemble(description, context, newPath);
  }

  /** Undoes what steps have changed on the screen, since the later steps that should do so won't run. */
  undoAll(): void {
    for (const producer of Object.values(this._producers)) {
      try {
        producer.undoAll();
      } catch (error) {
        reportError(error);
      }
    }
  }
}

function entry<T>(table: Table<T>, key: string): T | null {
  return Object.hasOwn(table, key) ? table[key] : null;
}

function listOf<T>(value: unknown, what: string): readonly T[] {
  if (!Array.isArray(value)) throw new Error(`${what} must be an array: ${typeof value}`);
  return value;
}
