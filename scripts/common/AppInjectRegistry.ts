import type { InjectRegistry } from '@quorvane/corebits';

interface Sources {
  /** Services that are created without the container, such as `userStorage`, by name. */
  legacyGlobals: Readonly<Record<string, unknown>>;
  registry: InjectRegistry;
}

/** Resolves injected properties for the whole game. */
export class AppInjectRegistry implements InjectRegistry {
  constructor(private readonly sources: Sources) {}

  getInject(key: string): unknown {
    const { legacyGlobals, registry } = this.sources;
    return (Object.hasOwn(legacyGlobals, key) && legacyGlobals[key]) || registry.getInject(key);
  }
}
