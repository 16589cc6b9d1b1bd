import type { World } from '../../entities/World';
import { type StateKey, type SystemKey, SystemKeys } from '../../keys';
import { PipelineProcessSystem } from '../pipeline-system/PipelineProcessSystem';
import type { MergeHelp, MergeHelpStrategy } from './MergeHelpStrategy';

export interface MergeHelpRecord {
  /** Of the strategy that helped. */
  key: string;
  help: MergeHelp;
}

export interface MergeHelpSystemOptions {
  world: World;
  /** The first one that has a help in a pass wins. */
  strategies: Readonly<Record<string, MergeHelpStrategy>>;
}

/** Shows an idle player one thing to do at a time. */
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
