/** What a hook of an event or a scripted scene asks of its manager, which otherwise just goes on. */
export interface HookResult {
  /** The event, or its restart with better rewards, does not begin now. */
  preventEventStart?: boolean;
  preventEventEnd?: boolean;
  /** The event doesn't begin to wait for an extension. */
  preventExtensionStart?: boolean;
  preventExtensionEnd?: boolean;
  /** The scripted scene isn't played now. */
  preventTaskExecute?: boolean;
  /** All later events or scripted scenes wait for the next check. */
  stopPropagation?: boolean;
}

export type HookAnswer = HookResult | void | undefined;
