import type { PlainRecord } from '@quorvane/corebits';
import type { Publication, PublicationResolver } from './PublicationResolver';

/**
 * Puts together what a player shares on a social network. Each resolver returns some of the members; later
 * resolvers override earlier ones.
 */
export class PublicationManager {
  private readonly resolvers: readonly PublicationResolver[];

  constructor({ resolvers = [] }: { resolvers?: readonly PublicationResolver[] } = {}) {
    this.resolvers = resolvers;
  }

  getPublication(key: string, options: PlainRecord = {}): Publication {
    return Object.assign({}, ...this.resolvers.map((resolver) => resolver.resolve(key, options)));
  }
}
