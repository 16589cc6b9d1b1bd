/** Something that has happened to a node and may be worth reporting. */
export interface AnalyticsRecord {
  /** "node" for a tap on the node. There are no other types yet. */
  type: string;
  [field: string]: unknown;
}

export interface IAnalyticsHandler {
  handle(record: AnalyticsRecord): Promise<unknown>;
}

/** Passes each record to all handlers, which decide for themselves whether it concerns them. */
export class AnalyticsHandler implements IAnalyticsHandler {
  private readonly handlers: readonly IAnalyticsHandler[];

  constructor({ handlers }: { handlers: readonly IAnalyticsHandler[] }) {
    this.handlers = handlers;
  }

  async handle(record: AnalyticsRecord): Promise<void> {
    await Promise.all(this.handlers.map((handler) => handler.handle(record)));
  }
}

declare module '#scripts/common/services' {
  interface Services {
    AnalyticsHandler: AnalyticsHandler;
  }
}
