import type { AssetsManagerResource } from './AssetsManagerResource';

/** Knows where one kind of thing lies. */
export abstract class AssetsManagerStrategy<Options = object> {
  abstract getResources(options: Options): AssetsManagerResource[];
}
