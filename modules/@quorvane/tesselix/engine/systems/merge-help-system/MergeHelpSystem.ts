// Decides when an idle player gets help.

import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { InactiveTimerSystem } from '../inactive-timer-system/InactiveTimerSystem';
import { PipelineProcessSystem } from '../pipeline-system/PipelineSystem';
import { TutorialComponent } from '../tutorial-system/TutorialComponent';

/** Any record, even an empty one. Only the views for the strategy's key know its contents. */
export type MergeHelp = object;

/** Base of the classes that look for something to point out to an idle player. They can wrap each other. */
export class MergeHelpStrategy {
  getHelp(): MergeHelp | null {
    return null;
  }
}

export interface MergeHelpRecord {
  /** The key of the strategy that helped. */
  key: string;
  help: MergeHelp;
}

export interface MergeHelpSystemOptions {
  world: World;
  /** The first one that offers help in a pass is used. */
  strategies: Readonly<Record<string, MergeHelpStrategy>>;
}

/** Stores one thing to point out, for the views. Only the strategies know whether the player is idle. */
export class MergeHelpSystem extends PipelineProcessSystem {
  static readonly KEY: SystemKey<MergeHelpSystem> = SystemKeys.MergeHelpSystem.KEY;
  static readonly STATE_HELP: StateKey<MergeHelpRecord> = SystemKeys.MergeHelpSystem.STATE_HELP;

  private readonly _world: World;
  private readonly _strategies: Readonly<Record<string, MergeHelpStrategy>>;

  constructor({ world, strategies }: MergeHelpSystemOptions) {
    super();
    this._world = world;
    this._strategies = strategies;
  }

  override process(): boolean {
    for (const [key, strategy] of Object.entries(this._strategies)) {
      const help = strategy.getHelp();
      if (!help) continue;
      this._world.setState(MergeHelpSystem.STATE_HELP, { key, help });
      break;
    }
    return false;
  }
}

export interface ConditionalMergeHelpOptions {
  mergeHelpStrategy: MergeHelpStrategy;
  /** Asked in order until one of them fails. */
  conditions: readonly { check(): boolean }[];
}

export class ConditionalMergeHelpStrategy extends MergeHelpStrategy {
  private readonly _mergeHelpStrategy: MergeHelpStrategy;
  private readonly _conditions: readonly { check(): boolean }[];

  constructor({ mergeHelpStrategy, conditions }: ConditionalMergeHelpOptions) {
    super();
    this._mergeHelpStrategy = mergeHelpStrategy;
    this._conditions = conditions;
  }

  override getHelp(): MergeHelp | null {
    const isAllowed = this._conditions.every((condition) => condition.check());
    return isAllowed ? this._mergeHelpStrategy.getHelp() : null;
  }
}

export interface InactiveEveryMergeHelpOptions {
  world: World;
  mergeHelpStrategy: MergeHelpStrategy;
  /** 0 means no help. */
  inactiveEverySeconds: number;
}

/** Helps at regular intervals while the player stays idle, but never in a pass that an input caused. */
export class InactiveEveryMergeHelpStrategy extends MergeHelpStrategy {
  static readonly KEY = 'InactiveEveryMergeHelpStrategy.KEY';

  private readonly _world: World;
  private readonly _mergeHelpStrategy: MergeHelpStrategy;
  private readonly _inactiveEverySeconds: number;

  constructor({ world, mergeHelpStrategy, inactiveEverySeconds }: InactiveEveryMergeHelpOptions) {
    super();
    this._world = world;
    this._mergeHelpStrategy = mergeHelpStrategy;
    this._inactiveEverySeconds = inactiveEverySeconds;
  }

  override getHelp(): MergeHelp | null {
    const isTime = this._world
      .getRecords(InactiveTimerSystem.STATE_INACTIVE)
      .some(({ inactiveSeconds }) => inactiveSeconds % this._inactiveEverySeconds === 0);
    return isTime ? this._mergeHelpStrategy.getHelp() : null;
  }
}

export interface TutorialInactiveMergeHelpOptions {
  world: World;
  mergeHelpStrategy: MergeHelpStrategy;
}

/** Gives no help while a tutorial step runs, which points to things itself. */
export class TutorialInactiveMergeHelpStrategy extends MergeHelpStrategy {
  static readonly KEY: string = 'TutorialInactiveMergeHelpStrategy.KEY';

  private readonly _world: World;
  private readonly _mergeHelpStrategy: MergeHelpStrategy;

  constructor({ world, mergeHelpStrategy }: TutorialInactiveMergeHelpOptions) {
    super();
    this._world = world;
    this._mergeHelpStrategy = mergeHelpStrategy;
  }

  override getHelp(): MergeHelp | null {
    const tutorial = this._world.getEnabledComponent(TutorialComponent.KEY);
    const isBusy = tutorial?.isStarted && !tutorial.isComplete;
    return isBusy ? null : this._mergeHelpStrategy.getHelp();
  }
}
