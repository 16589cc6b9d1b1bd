import type { PlainRecord } from '@quorvane/corebits';
import type { Publication, PublicationResolver } from './PublicationResolver';

/** Puts a publication together from what its resolvers know; the later one wins. */
export class PublicationManager {
  private readonly resolvers: readonly PublicationResolver[];

  constructor({ resolvers = [] }: { resolvers?: readonly PublicationResolver[] } = {}) {
    this.resolvers = resolvers;
  }

  getPublication(key: string, options: PlainRecord = {}): Publication {
    return Object.assign({}, ...this.resolvers.map((resolver) => resolver.resolve(key, options)));
  }
}
