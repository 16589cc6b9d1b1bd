import type { IAnalyticsProvider } from './IAnalyticsProvider';

interface WebAnalytics {
  logEvent(name: string, params: object): unknown;
}

/** The globals that the page's scripts define. */
interface FirebasePage {
  firebase?: { initializeApp(config: object): { analytics(): WebAnalytics } };
  gtag?: (command: string, target: string | undefined, fields: object) => void;
}

export interface FirebaseWebConfig {
  measurementId?: string;
  [field: string]: unknown;
}

const page = (): FirebasePage => globalThis as FirebasePage;

/** For web builds whose page loads the SDK. */
export class FirebaseWebAnalyticsProvider implements IAnalyticsProvider {
  static readonly PROVIDER_TYPE = 'firebaseWeb';

  private analytics: WebAnalytics | null = null;

  constructor(
    private readonly config: FirebaseWebConfig = {},
    /** For subclasses and callers; this class doesn't read it. */
    readonly options: object = {},
  ) {}

  getType(): string {
    return FirebaseWebAnalyticsProvider.PROVIDER_TYPE;
  }

  isAvailable(): boolean {
    return this.analytics !== null;
  }

  async init(): Promise<void> {
    const { firebase, gtag } = page();
    if (!firebase) throw new Error('Firebase sdk not imported');
    const analytics = firebase.initializeApp(this.config).analytics();
    gtag?.('config', this.config.measurementId, { cookie_flags: 'secure;samesite=none' });
    this.analytics = analytics;
  }

  async setUserId(id: string): Promise<void> {
    const { firebase, gtag } = page();
    if (!firebase) throw new Error('Firebase sdk not imported');
    if (!gtag) throw new Error('gtag not found');
    gtag('config', this.config.measurementId, { user_id: String(id) });
  }

  async logEvent(name: string, params: object = {}): Promise<void> {
    if (!this.analytics) throw new Error('Firebase analytics not available');
    this.analytics.logEvent(name, params);
  }
}
