import type { IAnalyticsProvider } from './IAnalyticsProvider';

export interface MappedEvent {
  /** Without a name nothing is sent. */
  event?: string;
  data?: unknown;
}

type Mapped = MappedEvent | readonly (MappedEvent | null | undefined)[] | null | undefined;

/** By event name: a new name, what to send instead, or a function that makes it from the event's params. */
export type EventMap = Readonly<Record<string, string | Mapped | ((params: never) => Mapped)>>;

/** Translates the game's events for one provider. Events without an entry aren't sent. */
export class EventMapperAnalyticsProvider implements IAnalyticsProvider {
  private readonly provider: IAnalyticsProvider;
  private readonly events: EventMap;

  constructor({ provider, events = {} }: { provider: IAnalyticsProvider; events?: EventMap }) {
    this.provider = provider;
    this.events = events;
  }

  init(): Promise<unknown> {
    return this.provider.init();
  }

  setUserId(id: string): Promise<unknown> {
    return this.provider.setUserId(id);
  }

  async logEvent(name: string, params?: unknown): Promise<void> {
    const sends = this.translate(name, params).map(async (mapped) => {
      if (mapped?.event) await this.provider.logEvent(mapped.event, mapped.data ?? {});
    });
    await Promise.all(sends);
  }

  private translate(name: string, params: unknown): readonly (MappedEvent | null | undefined)[] {
    const entry = Object.hasOwn(this.events, name) ? this.events[name] : null;
    if (typeof entry === 'string') return [{ event: entry, data: params }];
    const mapped = typeof entry === 'function' ? entry(params as never) : entry;
    return isList(mapped) ? mapped : [mapped];
  }
}

const isList = (mapped: Mapped): mapped is Extract<Mapped, readonly unknown[]> => Array.isArray(mapped);
