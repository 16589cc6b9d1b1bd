import type { World } from '../../entities/World';
import { TutorialComponent } from '../tutorial-system/TutorialComponent';
import { type MergeHelp, MergeHelpStrategy } from './MergeHelpStrategy';

export interface TutorialInactiveMergeHelpOptions {
  world: World;
  mergeHelpStrategy: MergeHelpStrategy;
}

/** A tutorial step points to things itself. */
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
