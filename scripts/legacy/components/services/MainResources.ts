import {
  type Asset,
  type AssetType,
  bundles,
  type Component,
  getAsset,
  instantiate,
  Prefab,
  SpriteFrame,
} from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import * as assetNames from './assetNames';
import { gameHelper } from './gameHelper';

/** The error, or false and the assets in the order of their paths. */
export type AssetsDone = (error: unknown, assets?: Asset[]) => void;
/** `item` is the asset that has just arrived. While a whole folder is loaded, it is missing. */
export type PercentProgress = (percent: number, completed: number, total: number, item?: Asset) => void;

/** The component of a resource's icon; options are written onto it as fields. */
export interface ResourceIcon extends Component {
  setMergeItemView?(picture: SpriteFrame): void;
}

interface IconOptions {
  mergeItemId?: number | false;
  [field: string]: unknown;
}

const MAIN_BUNDLE = 'resources';

const percentOf = (progress?: PercentProgress) => (completed: number, total: number, item?: Asset) =>
  progress?.(total === 0 ? 100 : (completed / total) * 100, completed, total, item);

/** Pictures and prefabs that every scene may need. */
export class MainResources {
  readonly getResourceViewPath = assetNames.getResourceViewPath;
  readonly getMergeItemViewPath = assetNames.getMergeItemViewPath;
  readonly getMergeItemsSpriteLinks = assetNames.getMergeItemsSpriteLinks;
  readonly getMergeItemSpriteLink = assetNames.getMergeItemSpriteLink;
  readonly getMetaTaskIconPath = assetNames.getMetaTaskIconPath;

  loadResources(
    paths: readonly string[],
    type?: AssetType | null,
    done?: AssetsDone,
    progress?: PercentProgress,
  ): void {
    const report = percentOf(progress);
    let completed = 0;
    if (paths.length === 0) report(0, 0);
    const loadOne = async (path: string): Promise<Asset> => {
      const bundle = await bundles.load(MAIN_BUNDLE);
      const asset = await bundle.load(path, undefined, type ?? undefined);
      report(++completed, paths.length, asset);
      return asset;
    };
    answer(Promise.all(paths.map(loadOne)), paths.join(', '), done);
  }

  loadResource(
    path: string,
    type?: AssetType | null,
    done?: (error: unknown, asset?: Asset) => void,
    progress?: PercentProgress,
  ): void {
    const first: AssetsDone = (error, assets) => (assets ? done?.(error, assets[0]) : done?.(error));
    this.loadResources([path], type, first, progress);
  }

  /** `done` gets the icons' prefabs by resource, or the failure in place of them. */
  loadResourcesViews(
    resources: readonly number[],
    done?: (prefabs: unknown) => void,
    progress?: PercentProgress,
  ): void {
    const paths = resources.map(assetNames.getResourceViewPath);
    const collect: AssetsDone = (error, assets) =>
      done?.(assets ? Object.fromEntries(assets.map((prefab, index) => [resources[index], prefab])) : error);
    this.loadResources(paths, Prefab, collect, progress);
  }

  loadMergeItemsViews(done?: AssetsDone, progress?: PercentProgress): void {
    loadFolder(config.merge.itemsViewsPath, done, progress);
  }

  loadMetaTaskIconViews(done?: AssetsDone, progress?: PercentProgress): void {
    loadFolder(config.meta.taskIconPath, done, progress);
  }

  /** Returns null while the picture isn't loaded. */
  getMergeItemView(item: number | string, variant?: string): SpriteFrame | null {
    return getAsset(SpriteFrame, MAIN_BUNDLE, assetNames.getMergeItemViewPath(item, variant));
  }

  getMetaTaskIconView(icon: string): SpriteFrame | null {
    return getAsset(SpriteFrame, MAIN_BUNDLE, assetNames.getMetaTaskIconPath(icon));
  }

  /** `done` gets a new icon of the resource, or false. */
  getResource(
    resource: number,
    options: IconOptions = { mergeItemId: false },
    done?: (icon: ResourceIcon | false) => void,
    progress?: PercentProgress,
  ): void {
    const build = (error: unknown, prefab?: Asset): void => {
      const icon = !error && prefab instanceof Prefab && this.makeIcon(prefab, resource, options);
      gameHelper.call(done, icon || false);
    };
    this.loadResource(assetNames.getResourceViewPath(resource), Prefab, build, progress);
  }

  getResourceAsync(resource: number, options?: IconOptions): Promise<ResourceIcon | false> {
    return new Promise((resolve) => this.getResource(resource, options, resolve));
  }

  private makeIcon(prefab: Prefab, resource: number, options: IconOptions): ResourceIcon | null {
    const icon = instantiate(prefab).getComponent('resourceMetaComponent') as ResourceIcon | null;
    if (!icon) return null;
    Object.assign(icon, options);
    if (resource !== resourcesEnum.mergeItem || !options.mergeItemId) return icon;
    const picture = this.getMergeItemView(options.mergeItemId);
    if (picture) icon.setMergeItemView?.(picture);
    else console.warn(`Not found picture of merge item: ${options.mergeItemId}`);
    return icon;
  }
}

function loadFolder(path: string, done?: AssetsDone, progress?: PercentProgress): void {
  const loading = bundles.load(MAIN_BUNDLE).then((bundle) => bundle.loadFolder(path, percentOf(progress)));
  answer(loading, path, done);
}

function answer(loading: Promise<Asset[]>, what: string, done?: AssetsDone): void {
  loading.then(
    (assets) => gameHelper.call(done, false, assets),
    (error: unknown) => {
      console.error('Error load resources:', what, error instanceof Error ? error.message : error);
      gameHelper.call(done, error);
    },
  );
}
