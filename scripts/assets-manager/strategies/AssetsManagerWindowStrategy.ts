import { PrefabResourceExtractor, type WindowTable } from '@quorvane/playrig';
import { NotFoundError } from '@quorvane/stage';
import { type AssetsManagerResource, resourceAt } from '../AssetsManagerResource';
import { AssetsManagerStrategy } from '../AssetsManagerStrategy';

export interface WindowRequest {
  windowKey: string;
  description?: string;
}

/** A window's prefabs, and those of the templates that it is built on. */
export class AssetsManagerWindowStrategy extends AssetsManagerStrategy<WindowRequest> {
  static readonly KEY: string = 'window';
  private readonly config: WindowTable;

  constructor({ config }: { config: WindowTable }) {
    super();
    this.config = config;
  }

  override getResources({ windowKey, description }: WindowRequest): AssetsManagerResource[] {
    const resources: AssetsManagerResource[] = [];
    for (let key: string | undefined = windowKey; key; key = this.config[key]?.parent) {
      const window = this.config[key];
      if (!window) throw new NotFoundError(`window "${key}" not found`);
      const prefabs = new PrefabResourceExtractor().extract(window);
      resources.push(...prefabs.map((prefab) => resourceAt(prefab, description)));
    }
    return resources;
  }
}
