type ErrorHandler = (error: unknown) => void;

const handlers = new Set<ErrorHandler>();

/** Where faults of listeners, callbacks and lifecycle methods arrive. */
export const errorHook = {
  /** Returns what takes the handler away again. */
  on(handler: ErrorHandler): () => void {
    handlers.add(handler);
    return () => handlers.delete(handler);
  },
};

/** One faulty callback must not keep the others from running, so faults are handed here. */
export function reportError(error: unknown): void {
  if (handlers.size === 0) surface(error);
  for (const handler of [...handlers]) {
    try {
      handler(error);
    } catch (fault) {
      surface(fault);
    }
  }
}

/** As an uncaught error, so that it doesn't vanish when nobody can take it. */
function surface(error: unknown): void {
  queueMicrotask(() => {
    throw error;
  });
}

/** Nobody waits for an asynchronous callback, but its refusal must not get lost. */
export function reportRejection(result: unknown): void {
  if (result instanceof Promise) result.catch(reportError);
}
