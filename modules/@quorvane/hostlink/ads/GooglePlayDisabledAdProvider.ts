import type { AdProvider } from './AdProvider';
import { ProxyAdProvider } from './ProxyAdProvider';

interface Options {
  provider: AdProvider;
  userStorage: { getParam(name: string): unknown };
}

/** No ads while the player's record has `isAdDisabled`. Nothing in the game switches it on. */
export class GooglePlayDisabledAdProvider extends ProxyAdProvider {
  private readonly userStorage: Options['userStorage'];

  constructor({ provider, userStorage }: Options) {
    super(provider);
    this.userStorage = userStorage;
  }

  override isAvailable(): boolean {
    return !this.userStorage.getParam('isAdDisabled') && super.isAvailable();
  }
}
