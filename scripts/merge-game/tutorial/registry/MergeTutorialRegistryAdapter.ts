import { service } from '../../../common/services';
import type { TutorialRegistryAdapter } from './TutorialRegistryAdapter';

/** A merge board's tutorials stand in its own record. */
export class MergeTutorialRegistryAdapter implements TutorialRegistryAdapter {
  getCompletedTutorials(): readonly string[] {
    return service('userStorage').getMergeCompletedTutorials();
  }
}
