import { bundles } from '@quorvane/stage';
import type { CountProgress } from '../common/services/MetaHelper';
import { unlessMissing } from './LoadingState';

/** A folder of the bundle that the game is built with. */
export function loadFolder(path: string, progress: CountProgress): Promise<void> {
  return unlessMissing(bundles.load('resources').then((resources) => resources.loadFolder(path, progress)));
}
