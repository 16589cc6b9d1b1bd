import { pageGlobal } from './pageGlobal';

export const PlatformName = { Mock: 'connector-mock', Samsung: 'samsung' } as const;

const PARTS = ['payments', 'ads', 'social', 'platform'] as const;

type Connector = Record<(typeof PARTS)[number], { whenConnected(callback: () => void): void }>;

interface Options {
  platformName: string;
  isDebug?: boolean;
}

/** The `connector` that a portal such as Samsung's puts into the page. Its parts connect one by one. */
export class ConnectorPlatformSDK {
  static readonly PlatformName = PlatformName;

  private readonly platformName: string;
  private readonly isDebug: boolean;

  constructor({ platformName, isDebug = false }: Options) {
    this.platformName = platformName;
    this.isDebug = isDebug;
  }

  get connector(): Connector {
    return pageGlobal('connector');
  }

  getPlatformName(): string {
    return this.platformName;
  }

  /** Doesn't wait for the parts to connect. */
  async init(): Promise<void> {
    for (const part of PARTS) {
      try {
        this.connector[part].whenConnected(() => {
          if (this.isDebug) console.log(`[connector-sdk] ${part} connected`);
        });
      } catch (error) {
        console.error(`[connector-sdk] cannot connect ${part}:`, error);
      }
    }
  }
}
