type AsyncMethod = (...args: never[]) => Promise<unknown>;

/**
 * Runs an asynchronous method once for the whole program: every call on every object gets the first call's
 * result. After a failure the next call tries again.
 */
export function staticResolveOnce() {
  return <M extends AsyncMethod>(
    _prototype: object,
    _name: string,
    descriptor: TypedPropertyDescriptor<M>,
  ): void => {
    const method = descriptor.value!;
    let shared: Promise<unknown> | null = null;
    const once = function (this: unknown, ...args: never[]): Promise<unknown> {
      shared ??= Promise.resolve()
        .then(() => method.apply(this, args))
        .catch((error) => {
          shared = null;
          throw error;
        });
      return shared;
    };
    descriptor.value = once as M;
  };
}
