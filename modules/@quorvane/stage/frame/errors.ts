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
  if (handlers.size === 0) {
    // Nobody listens: let it surface as an uncaught error instead of vanishing.
    queueMicrotask(() => {
      throw error;
    });
    return;
  }
  for (const handler of [...handlers]) handler(error);
}

/** Nobody waits for an asynchronous callback, but its refusal must not get lost. */
export function reportRejection(result: unknown): void {
  if (result instanceof Promise) result.catch(reportError);
}
