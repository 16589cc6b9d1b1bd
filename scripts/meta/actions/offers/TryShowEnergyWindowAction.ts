import { Action, type ActionOptions, WindowComponent } from '@quorvane/playrig';
import { findShop } from '#scripts/common/findShop';
import type { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import type { config } from '#scripts/configs/config';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { WindowsHelper } from '#scripts/window-manager/WindowsHelper';

export interface TryShowEnergyWindowActionOptions extends ActionOptions {
  userStorage: Pick<UserStorage, 'getResource'>;
  config: Pick<typeof config, 'general'>;
  userSessionStorage: Pick<UserSessionStorage, 'getParam' | 'setParam'>;
  windowsHelper: Pick<WindowsHelper, 'isWindowOpened'>;
  /** With 3, the special offer is shown every third time that the player runs out of energy. */
  showSpecialOfferOnCount: number;
  /** The player's level from which on there are special offers. */
  showSpecialOfferOnLevel: number;
}

const COUNTER = 'showEnergyWindowCounter';

/** Offers energy to a player who has run out of it. */
export class TryShowEnergyWindowAction extends Action<TryShowEnergyWindowActionOptions> {
  static readonly OPEN_SPECIAL_ENERGY_OFFER = Symbol('TryShowEnergyWindowAction.OPEN_SPECIAL_ENERGY_OFFER');
  static readonly OPEN_BUY_ENERGY_WINDOW = Symbol('TryShowEnergyWindowAction.OPEN_BUY_ENERGY_WINDOW');

  override async run(): Promise<void> {
    const { userSessionStorage, windowsHelper } = this.options;
    const attempt = userSessionStorage.getParam<number>(COUNTER) ?? 1;
    userSessionStorage.setParam(COUNTER, attempt + 1);
    if (windowsHelper.isWindowOpened()) return;
    const sell = (): Promise<void> | undefined =>
      this.caller?.run(TryShowEnergyWindowAction.OPEN_BUY_ENERGY_WINDOW);
    if (!this.isSpecial(attempt)) {
      await sell();
      return;
    }
    // A player who closes the special offer is shown the usual one.
    const callbacks = [{ event: WindowComponent.EVENT_CLOSE, once: true, callback: sell }];
    await this.caller?.run(TryShowEnergyWindowAction.OPEN_SPECIAL_ENERGY_OFFER, { callbacks });
  }

  private isSpecial(attempt: number): boolean {
    const { config, userStorage, showSpecialOfferOnCount, showSpecialOfferOnLevel } = this.options;
    const level = userStorage.getResource(Number(config.general.resources['experienceLevel']));
    return Boolean(
      attempt % showSpecialOfferOnCount === 0 &&
        level >= showSpecialOfferOnLevel &&
        findShop()?.isSpecialEnergySaleAllowed(),
    );
  }
}
