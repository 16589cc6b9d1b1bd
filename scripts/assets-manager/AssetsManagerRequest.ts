import type { AssetLoader } from './loaders/AssetLoader';

/** `progress` is in whole percent; `completed` and `total` count files. */
export type ResourceLoadCallback = (
  progress: number,
  completed: number,
  total: number,
  loader: AssetLoader,
) => void;

/** A request for assets. The strategy reads `options` and knows where the assets are. */
export interface AssetsManagerRequest {
  /** Key of the strategy; the default one if left out. */
  strategy?: string;
  /** Key of the resolver, which creates the loader; the default one if left out. */
  resolver?: string;
  options?: object;
  resourceLoadCallback?: ResourceLoadCallback;
}

/** Requests that load in parallel, while the groups and requests around them wait their turn. */
export type AssetsManagerRequestGroup = readonly AssetsManagerRequest[] & {
  resourceLoadCallback?: ResourceLoadCallback;
};

export type AssetsManagerRequestList = readonly (AssetsManagerRequest | AssetsManagerRequestGroup)[];
