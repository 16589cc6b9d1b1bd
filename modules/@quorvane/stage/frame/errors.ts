type ErrorHandler = (error: unknown) => void;

const handlers = new Set<ErrorHandler>();

/** Receives the errors of listeners, callbacks and lifecycle methods. */
export const errorHook = {
  /** Returns a function that removes the handler. */
  on(handler: ErrorHandler): () => void {
    handlers.add(handler);
    return () => handlers.delete(handler);
  },
};

/**
 * Reports an error instead of throwing it, so that one faulty callback doesn't keep the others from running.
 */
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

/** Throws it as an uncaught error, so that it doesn't vanish when nothing can handle it. */
function surface(error: unknown): void {
  queueMicrotask(() => {
    throw error;
  });
}

/** Reports the rejection of an asynchronous callback that nobody awaits. */
export function reportRejection(result: unknown): void {
  if (result instanceof Promise) result.catch(reportError);
}
