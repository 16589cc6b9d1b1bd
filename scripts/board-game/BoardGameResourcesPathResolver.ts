import type { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import type { BundleFolder } from '#scripts/prefab-factory/BundlePrefabFactory';
import type { DiceBoardEvent } from './DiceBoardEvent';

interface Options {
  bundle: BundleFolder;
  eventGameContext: Pick<EventGameContext<DiceBoardEvent>, 'getGame'>;
}

/** Returns the current season's own folder. */
export class BoardGameResourcesPathResolver {
  constructor(private readonly _options: Options) {}

  resolve(): BundleFolder {
    const { bundle, eventGameContext } = this._options;
    const season = eventGameContext.getGame()?.getConfig().resourcesBundle ?? 'default';
    return { ...bundle, path: `${bundle.path}/${season}` };
  }
}
