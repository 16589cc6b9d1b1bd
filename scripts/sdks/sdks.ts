import type { DI } from '@quorvane/corebits';
import { service } from '#scripts/common/services';
import { platform } from './platform';
import { privacy } from './privacy';
import { push } from './push';
import { remoteConfig } from './remoteConfig';
import { social } from './social';

let container: DI | null = null;

/** The older access to the platform's services. `AppDI` registers itself here with `setDI`. */
export const sdks = {
  setDI(di: DI): void {
    container = di;
  },
  getDI: (): DI | null => container,
  platform,
  privacy,
  remoteConfig,
  social,
  push,
  analytics: {
    /** Never fails, because few callers wait for it and nothing may depend on it. */
    async event(name: string, params: object = {}, options: object = {}): Promise<unknown> {
      try {
        return await service('AnalyticsManager').logEvent(name, params, options);
      } catch (error) {
        console.warn(`"${name}" was not reported:`, error);
        return undefined;
      }
    },
  },
};

export type Sdks = typeof sdks;

declare module '#scripts/common/services' {
  interface Services {
    sdks: Sdks;
  }
}
