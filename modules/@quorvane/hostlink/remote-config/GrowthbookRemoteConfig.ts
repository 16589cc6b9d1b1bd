import type { HttpClient } from '@quorvane/corebits';
import { type Experiment, FeatureFlags, type Features } from './flags/FeatureFlags';
import { definedValue, type IRemoteConfig, type RemoteConfigValue } from './IRemoteConfig';

/** Keeps the last good copy of the flags. */
export interface IRemoteConfigFallback {
  getData(type: string): Promise<unknown>;
  updateData(copy: { type: string; features: unknown }): Promise<unknown>;
}

export interface IUserAttributesResolver {
  getAttributes(): object | Promise<object>;
}

export interface GrowthbookRemoteConfigOptions {
  httpClient: Pick<HttpClient, 'request'>;
  apiUrl?: string;
  /** The client key, which only gives access to the flags. */
  apiKey?: string;
  syncService?: IRemoteConfigFallback | null;
  /** The `type` under which `syncService` keeps the flags. */
  syncTypeKey?: string;
  userAttributesResolver?: IUserAttributesResolver | null;
  analyticsService?: { logEvent(name: string, data: object): Promise<unknown> } | null;
  /** The event that reports a player's participation in an experiment, and the names of its two fields. */
  analyticsEventOptions?: { event?: string; map?: { experimentId?: string; variationId?: string } };
}

/** Feature flags that are fetched once and evaluated on the device for this player. */
export class GrowthbookRemoteConfig implements IRemoteConfig {
  private readonly options: GrowthbookRemoteConfigOptions;
  private readonly flags = new FeatureFlags((experiment) => this.reportExposure(experiment));

  constructor(options: GrowthbookRemoteConfigOptions) {
    this.options = { syncTypeKey: 'growthbook', ...options };
  }

  setApiUrl(url: string): void {
    this.options.apiUrl = url;
  }

  setApiKey(key: string): void {
    this.options.apiKey = key;
  }

  async init(): Promise<void> {
    const { apiUrl, apiKey, userAttributesResolver } = this.options;
    if (!apiUrl || !apiKey) {
      throw new Error('growthbookApiKey or growthbookApiUrl not defined in remoteConfig');
    }
    if (userAttributesResolver) this.flags.setAttributes(await userAttributesResolver.getAttributes());
    try {
      // The game doesn't wait long for an answer, and then starts with these.
      this.flags.setFeatures(await this.cachedFeatures().catch(() => ({})));
      this.flags.setFeatures(await this.fetchFeatures().catch(() => this.cachedFeatures()));
    } catch (cause) {
      throw new Error('GrowthbookRemoteConfig cannot get list of features', { cause });
    }
  }

  async fetch(): Promise<void> {}

  /** The texts "false" and "0" count as true. */
  async getBoolean(key: string): Promise<RemoteConfigValue<boolean>> {
    return { key, value: Boolean(this.valueOf(key)) };
  }

  /** Doesn't round, so `getDouble` uses it, too. */
  async getInteger(key: string): Promise<RemoteConfigValue<number>> {
    return { key, value: Number(this.valueOf(key)) };
  }

  getDouble(key: string): Promise<RemoteConfigValue<number>> {
    return this.getInteger(key);
  }

  async getString(key: string): Promise<RemoteConfigValue<string>> {
    return { key, value: String(this.valueOf(key)) };
  }

  async getJSON(key: string): Promise<RemoteConfigValue> {
    return { key, value: this.valueOf(key) };
  }

  private valueOf(key: string): unknown {
    return definedValue(key, this.flags.evaluate(key)).value;
  }

  private async fetchFeatures(): Promise<Features> {
    const { httpClient, apiUrl, apiKey, syncService, syncTypeKey } = this.options;
    const reply = await httpClient.request<{ features?: unknown } | null>(`${apiUrl}/api/features/${apiKey}`);
    const features = reply?.features;
    // Some hosts send an error page with a success status; it must not replace the good copy.
    if (!isMap(features)) throw new Error('The reply from GrowthBook has no features');
    await syncService?.updateData({ type: syncTypeKey!, features });
    return features;
  }

  private async cachedFeatures(): Promise<Features> {
    const { syncService, syncTypeKey } = this.options;
    const saved = syncTypeKey ? await syncService?.getData(syncTypeKey) : null;
    return isMap(saved) ? saved : {};
  }

  private reportExposure(experiment: Experiment): void {
    const { analyticsService, analyticsEventOptions = {} } = this.options;
    const { event = 'experiments', map = {} } = analyticsEventOptions;
    const { experimentId = 'experimentId', variationId = 'variationId' } = map;
    if (!analyticsService || !event || !experimentId || !variationId) return;
    const data = { [experimentId]: experiment.key, [variationId]: experiment.variationId };
    analyticsService
      .logEvent(event, data)
      .catch((error: unknown) => console.warn('Experiment not reported:', error));
  }
}

const isMap = (value: unknown): value is Features =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
