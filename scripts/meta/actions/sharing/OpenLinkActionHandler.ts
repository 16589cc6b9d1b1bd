import { system } from '@quorvane/stage';
import { APP_BUILD_PLATFORM } from '#scripts/configs/general/platformConfigConstants';

export interface LinkOpener {
  openUrl(url: string): unknown;
}

/** Platforms where only a click on a link element may open another page. */
const LINK_ONLY_PLATFORMS: readonly string[] = [APP_BUILD_PLATFORM.iOS, APP_BUILD_PLATFORM.Vkontakte];

/** Opens links outside the game. */
export class OpenLinkActionHandler implements LinkOpener {
  private readonly config: { readonly currentPlatform: string };

  constructor({ config }: { config: { readonly currentPlatform: string } }) {
    this.config = config;
  }

  openUrl(url: string): void {
    if (!LINK_ONLY_PLATFORMS.includes(this.config.currentPlatform)) {
      system.openUrl(url);
      return;
    }
    const link = Object.assign(document.createElement('a'), { href: url, target: '_blank', rel: 'noopener' });
    document.body.append(link);
    link.click();
    link.remove();
  }
}
