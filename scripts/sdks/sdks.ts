import { platform } from './platform';
import { push } from './push';
import { remoteConfig } from './remoteConfig';
import { getDI, service, setDI } from './services';
import { social } from './social';

interface AnalyticsManager {
  logEvent(name: string, data: object, extraData: object): Promise<unknown>;
}

/** The older way to the platform's services. The composition root hands it the container before anything else. */
export const sdks = {
  setDI,
  getDI,
  platform,
  remoteConfig,
  social,
  push,
  analytics: {
    /** Never fails: few wait for it, and nothing may depend on it. */
    async event(name: string, params: object = {}, options: object = {}): Promise<unknown> {
      try {
        return await service<AnalyticsManager>('AnalyticsManager').logEvent(name, params, options);
      } catch (error) {
        console.warn(`"${name}" was not reported:`, error);
        return undefined;
      }
    },
  },
};
