import { Inject } from '@quorvane/corebits';
import type { UserStorage } from '../legacy/components/saved-data/userStorage';
import type { MergeHelper } from '../legacy/components/services/mergeHelper';
import type { MetaHelper } from '../legacy/components/services/metaHelper';

function find<T>(name: string): T {
  const registry = Inject.getRegistry();
  if (!registry) throw new Error(`The merge board needs "${name}" before the game has set up its services`);
  return registry.getInject(name) as T;
}

/** Objects that live as long as the game. They are looked up at every use, so that none is needed to load a module. */
export const services = {
  get userStorage(): UserStorage {
    return find('userStorage');
  },
  get mergeHelper(): MergeHelper {
    return find('mergeHelper');
  },
  get metaHelper(): MetaHelper {
    return find('metaHelper');
  },
};
