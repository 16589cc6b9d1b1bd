import type { Options } from '../../models/records';

export interface TutorialStepOptions {
  key?: string;
  /** Names the strategy that plays the step. */
  type?: string;
  /** The animations that follow do not wait for the step's own. */
  async?: boolean;
  /** Over as soon as it has started. */
  completeImmediately?: boolean;
  /** For the strategy. */
  data?: Options;
}

export class TutorialStep {
  readonly key: string;
  readonly type: string;
  readonly async: boolean;
  readonly completeImmediately: boolean;
  readonly data: Options;
  /** Not saved: after a reload the step starts again. */
  isStarted = false;

  constructor({
    key = '',
    type = '',
    async = false,
    completeImmediately = false,
    data = {},
  }: TutorialStepOptions = {}) {
    this.key = key;
    this.type = type;
    this.async = async;
    this.completeImmediately = completeImmediately;
    this.data = data;
  }
}

/** A tutorial as the configuration has it. */
export interface TutorialData {
  key?: string;
  steps?: readonly TutorialStepOptions[];
}

export class Tutorial {
  constructor(
    readonly key = '',
    readonly steps: readonly TutorialStep[] = [],
  ) {}

  /** Null for a record that lacks its key or its steps. */
  static from(data: TutorialData | null | undefined): Tutorial | null {
    if (!data?.key || !data.steps) return null;
    return new Tutorial(
      data.key,
      data.steps.map((step) => new TutorialStep(step)),
    );
  }
}
