import type { AssetLoader } from './loaders/AssetLoader';

/** `progress` is in whole percent. */
export type ResourceLoadCallback = (
  progress: number,
  completed: number,
  total: number,
  loader: AssetLoader,
) => void;

/** A request for assets. The strategy reads `options` and knows where the assets are. */
export interface AssetsManagerRequest {
  /** The default strategy if left out. */
  strategy?: string;
  resolver?: string;
  options?: object;
  resourceLoadCallback?: ResourceLoadCallback;
}

/** Its requests load in parallel, while the groups and requests around it wait their turn. */
export type AssetsManagerRequestGroup = readonly AssetsManagerRequest[] & {
  resourceLoadCallback?: ResourceLoadCallback;
};

export type AssetsManagerRequestList = readonly (AssetsManagerRequest | AssetsManagerRequestGroup)[];
