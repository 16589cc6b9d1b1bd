import type { World } from '../../entities/World';
import { InactiveTimerSystem } from '../inactive-timer-system/InactiveTimerSystem';
import { type MergeHelp, MergeHelpStrategy } from './MergeHelpStrategy';

export interface InactiveEveryMergeHelpOptions {
  world: World;
  mergeHelpStrategy: MergeHelpStrategy;
  /** 0 never helps. */
  inactiveEverySeconds: number;
}

/** Helps again and again while the player stays idle, and never in a pass that an input caused. */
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
