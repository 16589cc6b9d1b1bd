import type { AssetsManagerResource } from '../AssetsManagerResource';
import { AssetsManagerStrategy } from '../AssetsManagerStrategy';

export interface LogoConfig {
  bundle: string;
  /** By language. */
  prefabs: Readonly<Record<string, string>>;
  /** The language whose logo is used for all others. */
  defaultPrefab: string;
}

/** The game's logos in all languages. */
export class AssetsManagerPreloadLogosStrategy extends AssetsManagerStrategy {
  static readonly KEY = 'preload-logos';
  private readonly logoConfig: LogoConfig;

  constructor({ logoConfig }: { logoConfig: LogoConfig }) {
    super();
    this.logoConfig = logoConfig;
  }

  override getResources(): AssetsManagerResource[] {
    const { bundle, prefabs } = this.logoConfig;
    return Object.values(prefabs).map((path) => ({ bundle, path }));
  }
}
