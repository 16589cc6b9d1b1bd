import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import type { TutorialRegistry, TutorialStep } from './Tutorial';
import { TutorialComponent } from './TutorialComponent';
import type { TutorialStepStrategy } from './TutorialStepStrategy';

const KEYS = SystemKeys.TutorialSystem;

export interface TutorialStepRecord {
  type: string;
  async: boolean;
  /** What the step's strategy answered: for scenario steps, the scenario to play. */
  data: unknown;
}

/** Starts a step after a run and completes it in the pass in which the player did what it asks for. */
export class TutorialSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<TutorialSystem> = KEYS.KEY;
  static readonly STATE_START_TUTORIAL_STEP: StateKey<TutorialStepRecord> = KEYS.STATE_START_TUTORIAL_STEP;
  static readonly STATE_COMPLETE_TUTORIAL_STEP: StateKey<TutorialStepRecord> =
    KEYS.STATE_COMPLETE_TUTORIAL_STEP;
  static readonly STATE_COMPLETE_TUTORIAL: StateKey<true> = KEYS.STATE_COMPLETE_TUTORIAL;

  constructor(
    private readonly _world: World,
    private readonly _strategies: Readonly<Record<string, TutorialStepStrategy>> = {},
    private readonly _registry: TutorialRegistry | null = null,
  ) {
    super();
  }

  override process(): boolean {
    this.completeTutorial();
    return false;
  }

  override postProcess(_changed: boolean): void {
    this.startTutorial();
  }

  setTutorialEnable(enable: boolean): void {
    const component = this._world.getComponent(TutorialComponent.KEY);
    if (component) component.enable = enable;
  }

  /** Starts the current step, unless its strategy finds that it is too early. */
  startTutorial(): void {
    const component = this._world.getEnabledComponent(TutorialComponent.KEY);
    if (!component) return;
    this._pickTutorial(component);
    const step = component.currentStep;
    if (component.isComplete || !step || step.isStarted) return;
    const data = this._getStrategy(step)?.start(step, this._world) ?? null;
    if (data === null) return;
    step.isStarted = true;
    const { type, async } = step;
    this._world.setState(TutorialSystem.STATE_START_TUTORIAL_STEP, { type, async, data });
    if (step.completeImmediately) this.completeTutorial();
  }

  /** Completes the current step if it has started and its strategy agrees. */
  completeTutorial(): void {
    const component = this._world.getEnabledComponent(TutorialComponent.KEY);
    const step = component?.currentStep;
    if (!component || component.isComplete || !step?.isStarted) return;
    const data = this._getStrategy(step)?.complete(step, this._world) ?? null;
    if (data === null) return;
    component.currentStepIndex++;
    const { type, async } = step;
    this._world.setState(TutorialSystem.STATE_COMPLETE_TUTORIAL_STEP, { type, async, data });
    if (component.isComplete) this._world.setState(TutorialSystem.STATE_COMPLETE_TUTORIAL, true);
  }

  /**
   * Takes the next tutorial if the current one is complete or gives way. Otherwise fetches its steps if they
   * are missing, as after a reload.
   */
  private _pickTutorial(component: TutorialComponent): void {
    if (!component.isTeaching) {
      const next = this._registry?.getNextTutorial(component.key);
      if (next) component.setTutorial(next);
      return;
    }
    let isUnknown = false;
    if (this._registry && !component.hasTutorial) {
      const tutorial = this._registry.getTutorial(component.key);
      if (tutorial) component.setTutorial(tutorial);
      isUnknown = !tutorial;
    }
    // The tutorial, or all steps that the player had yet to complete, may be gone from the registry.
    if (!isUnknown && !component.isPastLastStep) return;
    component.isComplete = true;
    this._world.setState(TutorialSystem.STATE_COMPLETE_TUTORIAL, true);
  }

  private _getStrategy({ type }: TutorialStep): TutorialStepStrategy | null {
    return Object.hasOwn(this._strategies, type) ? this._strategies[type] : null;
  }
}
