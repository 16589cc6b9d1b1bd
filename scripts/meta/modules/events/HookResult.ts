/**
 * What a hook of an event or a task game may ask of the manager that has called it. An empty result means: go
 * on.
 */
export interface HookResult {
  /** The event, or its restart at a higher grade, does not begin now. */
  preventEventStart?: boolean;
  preventEventEnd?: boolean;
  /** The event doesn't begin to wait for an extension. */
  preventExtensionStart?: boolean;
  preventExtensionEnd?: boolean;
  preventTaskExecute?: boolean;
  /** What comes after this one waits for another check. */
  stopPropagation?: boolean;
}

export type HookAnswer = HookResult | void | undefined;
