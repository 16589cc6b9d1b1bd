import { ScriptLoader } from '@quorvane/corebits';
import type { IAnalyticsProvider } from './IAnalyticsProvider';

/** Queues calls until the platform's script has loaded and takes over. The script expects all fields. */
interface Pixel {
  (...args: unknown[]): void;
  callMethod?: (...args: unknown[]) => void;
  queue: unknown[][];
  push: Pixel;
  /** Always true, even before the script has loaded. */
  loaded: boolean;
  version: string;
}

/** The script looks for the queued calls under either name. */
interface PixelPage {
  fbq?: Pixel;
  _fbq?: Pixel;
}

export interface FacebookPixelAnalyticsProviderOptions {
  pixelId: string;
  /** The address of the platform's scripts, without a trailing slash. */
  scriptHost: string;
}

/** For web builds: tracks what visitors from the platform's ads do. */
export class FacebookPixelAnalyticsProvider implements IAnalyticsProvider {
  private readonly options: FacebookPixelAnalyticsProviderOptions;

  constructor(options: FacebookPixelAnalyticsProviderOptions) {
    this.options = options;
  }

  async init(): Promise<void> {
    const page = globalThis as PixelPage;
    if (page.fbq) return;
    const pixel = pixelStub();
    page.fbq = pixel;
    page._fbq ??= pixel;
    await ScriptLoader.loadScript(`${this.options.scriptHost}/en_US/fbevents.js`);
    pixel('init', this.options.pixelId);
    pixel('track', 'PageView');
  }

  async setUserId(): Promise<void> {}

  /** `_method` is "trackCustom" for events that the platform doesn't know; the default is "track". */
  async logEvent(name: string, params: Record<string, unknown> = {}): Promise<void> {
    const { _method: method = 'track', ...others } = params;
    (globalThis as PixelPage).fbq?.(method, name, others);
  }
}

function pixelStub(): Pixel {
  const take = (...args: unknown[]): void => {
    if (pixel.callMethod) pixel.callMethod(...args);
    else pixel.queue.push(args);
  };
  const pixel: Pixel = Object.assign(take, { queue: [], loaded: true, version: '2.0' }) as never;
  pixel.push = pixel;
  return pixel;
}
