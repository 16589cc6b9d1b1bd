import type { HttpClient } from '@quorvane/corebits';
import type { IAnalyticsProvider } from './IAnalyticsProvider';

export interface ClickhouseAnalyticsProviderOptions {
  httpClient: Pick<HttpClient, 'request'>;
  /** Prepended to every event's name. */
  eventPrefix?: string;
  /** Without a slash at its end. */
  apiUrl: string;
}

/** Sends each event to the statistics endpoint as it comes. */
export class ClickhouseAnalyticsProvider implements IAnalyticsProvider {
  protected readonly _httpClient: Pick<HttpClient, 'request'>;
  protected _eventPrefix: string;
  protected _apiUrl: string;
  protected _userId?: string;

  constructor({ httpClient, eventPrefix = '', apiUrl }: ClickhouseAnalyticsProviderOptions) {
    this._httpClient = httpClient;
    this._eventPrefix = eventPrefix;
    this._apiUrl = apiUrl;
  }

  setApiUrl(url: string): void {
    this._apiUrl = url;
  }

  setEventPrefix(prefix: string): void {
    this._eventPrefix = prefix;
  }

  async init(): Promise<void> {}

  async setUserId(id: string): Promise<void> {
    this._userId = id;
  }

  /** A list of params becomes one event per entry, all in one request. */
  async logEvent(name: string, params: object = {}): Promise<unknown> {
    if (!Array.isArray(params)) return this.post('log', this.eventOf(name, params));
    const events = params.map((item: object) => ({ service: 'log', params: this.eventOf(name, item) }));
    return this.post('bundle', events);
  }

  protected _prefixedName(name: string): string {
    return `${this._eventPrefix}${name}`;
  }

  private eventOf(name: string, params: object): object {
    return { event: this._prefixedName(name), data: { user_id: this._userId, ...params } };
  }

  private post(route: string, body: object): Promise<unknown> {
    return this._httpClient.request(`${this._apiUrl}/${route}`, { method: 'post', body });
  }
}
