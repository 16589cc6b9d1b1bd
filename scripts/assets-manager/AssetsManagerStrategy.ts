import type { AssetsManagerResource } from './AssetsManagerResource';

/** Knows where one kind of asset is. */
export abstract class AssetsManagerStrategy<Options = object> {
  abstract getResources(options: Options): AssetsManagerResource[];
}
