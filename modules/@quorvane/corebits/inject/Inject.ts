/** Looks up the values of injected properties by key. */
export interface InjectRegistry {
  getInject(key: string): unknown;
}

let installed: InjectRegistry | null = null;

/**
 * Fills a property on its first read: `@Inject('ActionManager') readonly actions!: ActionManager`. The
 * default key is the property's name without one leading "_". With `cache` off, every read looks the value up
 * again.
 */
export function Inject(key: string | null = null, cache = true) {
  return (prototype: object, property: string): void => {
    const name = key ?? property.replace(/^_/, '');
    const values = new WeakMap<object, unknown>();
    Object.defineProperty(prototype, property, {
      configurable: true,
      enumerable: true,
      get(this: object): unknown {
        const cached = values.get(this);
        if (cached !== undefined) return cached;
        if (!installed) throw new Error('Not found inject registry, need call Inject.setRegistry()');
        const value = installed.getInject(name);
        if (cache && value !== undefined && value !== null) values.set(this, value);
        return value;
      },
    });
  };
}

Inject.setRegistry = (registry: InjectRegistry | null): void => {
  installed = registry;
};

Inject.getRegistry = (): InjectRegistry | null => installed;
