import type { AssetLoader } from './loaders/AssetLoader';

/** Whole percent, completed count, total count, the loader. */
export type ResourceLoadCallback = (
  progress: number,
  completed: number,
  total: number,
  loader: AssetLoader,
) => void;

/** What somebody wants, in the words of the strategy that knows where it lies. */
export interface AssetsManagerRequest {
  /** Without one, the default strategy. */
  strategy?: string;
  resolver?: string;
  options?: object;
  resourceLoadCallback?: ResourceLoadCallback;
}

/** Loaded at once, while the lists and requests around it wait for their turn. */
export type AssetsManagerRequestGroup = readonly AssetsManagerRequest[] & {
  resourceLoadCallback?: ResourceLoadCallback;
};

export type AssetsManagerRequestList = readonly (AssetsManagerRequest | AssetsManagerRequestGroup)[];
