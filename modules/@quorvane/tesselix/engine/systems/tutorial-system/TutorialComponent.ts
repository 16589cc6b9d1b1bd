import { Component } from '../../components/Component';
import { type ComponentKey, ComponentKeys } from '../../keys';
import type { Tutorial, TutorialStep } from './Tutorial';

export interface SavedTutorial {
  key: string;
  currentStepIndex: number;
  isComplete: boolean;
}

/** The progress of the board's tutorial. */
export class TutorialComponent extends Component {
  static override readonly KEY: ComponentKey<TutorialComponent> = ComponentKeys.tutorial;

  key: string;
  isComplete: boolean;
  private _currentStepIndex: number;
  private _tutorial: Tutorial | null = null;

  /** The option `currenStepIndex` keeps its old misspelling; the saved field is `currentStepIndex`. */
  constructor({
    key = '',
    currenStepIndex = 0,
    isComplete = false,
  }: { key?: string; currenStepIndex?: number; isComplete?: boolean } = {}) {
    super();
    this.key = key;
    this.isComplete = isComplete;
    this._currentStepIndex = currenStepIndex;
  }

  get currentStepIndex(): number {
    return this._currentStepIndex;
  }

  set currentStepIndex(index: number) {
    this._currentStepIndex = index;
    if (this.isPastLastStep) this.isComplete = true;
  }

  get currentStep(): TutorialStep | null {
    return this._tutorial?.steps[this._currentStepIndex] ?? null;
  }

  get isPastLastStep(): boolean {
    return this._tutorial !== null && this._currentStepIndex >= this._tutorial.steps.length;
  }

  /** Whether the current step has started. Also true after the last step. */
  get isStarted(): boolean {
    return this.currentStep?.isStarted ?? this._tutorial !== null;
  }

  /** Whether the current step gives way to other tutorials because it hasn't started yet. */
  get isWaiting(): boolean {
    const step = this.currentStep;
    return !this.isComplete && step !== null && step.givesWay && !step.isStarted;
  }

  /** Whether the board is subject to the tutorial. Also true before the first one has been chosen. */
  get isTeaching(): boolean {
    return !this.isComplete && !this.isWaiting;
  }

  get hasTutorial(): boolean {
    return this._tutorial !== null && this._tutorial.steps.length > 0;
  }

  /** A tutorial with another key starts from its first step. */
  setTutorial(tutorial: Tutorial | null): void {
    if (tutorial && tutorial.key !== this.key) {
      this.key = tutorial.key;
      this._currentStepIndex = 0;
      this.isComplete = false;
    }
    this._tutorial = tutorial;
  }

  override serialize(): SavedTutorial {
    const { key, currentStepIndex, isComplete } = this;
    return { key, currentStepIndex, isComplete };
  }
}
