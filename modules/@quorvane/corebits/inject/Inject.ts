/** Answers injected properties by their key. */
export interface InjectRegistry {
  getInject(key: string): unknown;
}

let installed: InjectRegistry | null = null;

/**
 * Fills a property on its first read: `@Inject('ActionManager') readonly actions!: ActionManager`. Without
 * a key, the property's name less one leading "_" is the key. With `cache` off every read asks again.
 */
export function Inject(key: string | null = null, cache = true) {
  return (prototype: object, property: string): void => {
    const name = key ?? property.replace(/^_/, '');
    const values = new WeakMap<object, unknown>();
    Object.defineProperty(prototype, property, {
      configurable: true,
      enumerable: true,
      get(this: object): unknown {
        const known = values.get(this);
        if (known !== undefined) return known;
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
