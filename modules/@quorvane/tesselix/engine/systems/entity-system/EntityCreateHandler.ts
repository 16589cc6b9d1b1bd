import type { Options } from '../../models/records';

/** Sees every entity before it is made and may change its options in place. */
export class EntityCreateHandler {
  handle(_type: string, _options: Options): void {}
}
