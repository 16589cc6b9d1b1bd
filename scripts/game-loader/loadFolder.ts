import { bundles, type LoadProgress } from '@quorvane/stage';
import { ignoreMissing } from './LoadingState';

/** Loads a folder of the bundle `resources`. A folder that doesn't exist is ignored. */
export function loadFolder(path: string, progress: LoadProgress): Promise<void> {
  return ignoreMissing(bundles.load('resources').then((resources) => resources.loadFolder(path, progress)));
}
