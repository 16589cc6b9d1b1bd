import type { LinkOpener } from './OpenLinkActionHandler';

interface SamsungSdk {
  readonly connector: { readonly platform: { openUrl(url: string): unknown } };
}

/** Opens links through Samsung's SDK. Not used yet: there, `OpenLinkAction` shows pages inside the game. */
export class OpenLinkActionHandlerSamsung implements LinkOpener {
  private readonly sdk: SamsungSdk;

  constructor({ sdk }: { sdk: SamsungSdk }) {
    this.sdk = sdk;
  }

  openUrl(url: string): void {
    this.sdk.connector.platform.openUrl(url);
  }
}
