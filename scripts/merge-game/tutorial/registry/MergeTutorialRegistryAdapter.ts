import { services } from '../../services';
import type { TutorialRegistryAdapter } from './TutorialRegistryAdapter';

/** A merge board's tutorials stand in its own record. */
export class MergeTutorialRegistryAdapter implements TutorialRegistryAdapter {
  getCompletedTutorials(): readonly string[] {
    return services.userStorage.getMergeCompletedTutorials();
  }
}
