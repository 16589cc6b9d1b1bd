import { instantiate, Layout } from '@quorvane/stage';
import { type Entity, LockComponent, type UnlockResource } from '@quorvane/tesselix/engine';
import type { TextKey } from '#assets/locales/TextKey';
import { showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { RubyPriceComponent } from '#scripts/meta/components/RubyPriceComponent';
import { UserStorageResourceAdapter } from '../../save/UserStorageResourceAdapter';
import { canUnlockForFree } from '../../unlock/freeUnlocks';
import { UnlockByResourcesComponent } from '../../unlock/UnlockByResourcesSystem';
import { toggle } from '../toggle';
import type { EntityInfoParts } from './EntityInfoParts';

const { advertising } = config.general.resources;
/** What the single button says, by type of lock. For all others it is "unlock". */
const CAPTIONS: Readonly<Record<string, TextKey>> = {
  lockByChargeSpend: 'accelerate',
  timer: 'accelerate',
  delayTimer: 'accelerate',
  broken: 'repair',
};

interface ButtonHandlers {
  pay(price: UnlockResource): void;
  watchAd(): unknown;
}

export const hasAd = (): boolean => service('AdService').hasAd();

/** The buttons that unlock the selected item, one for each way to pay. */
export class UnlockOffers {
  /** Price on the single button. */
  price: UnlockResource | null = null;

  constructor(
    private readonly _parts: EntityInfoParts,
    private readonly _handlers: ButtonHandlers,
  ) {}

  show(item: Entity): void {
    const parts = this._parts;
    this.hide();
    const lock = item.getEnabledComponent(LockComponent.KEY);
    const prices = item.getEnabledComponent(UnlockByResourcesComponent.KEY);
    if (!lock || !prices) return;
    const offers = [prices.getUnlockResource(lock.type) ?? []]
      .flat()
      .filter(({ type }) => type !== advertising || this._mayWatchAds());
    parts._unlockText?.setString(CAPTIONS[lock.type] ?? 'unlock');
    this._placeTimer(offers.length > 1);
    if (offers.length > 1) this._showList(offers);
    else for (const offer of offers) this._showSingle(offer, item);
  }

  hide(): void {
    toggle(
      false,
      this._parts._unlockButton,
      this._parts._unlockWithAdButton,
      this._parts._resourcesForUnlock,
    );
  }

  /** Shows 0 while a free unlock is available, but remembers the price for when none is left. */
  setPrice(price: UnlockResource, item: Entity | null): void {
    this.price = price;
    toggle(true, this._parts._unlockResourceHolder);
    const cost = item && isFree(item) ? 0 : Math.ceil(price.amount);
    showRaw(this._parts._unlockCost, cost);
    const face = this._parts._unlockPrice;
    if (!face) return;
    face.price = cost;
    // At once, or the button would come up in its last colour.
    face.update();
  }

  private _mayWatchAds(): boolean {
    return hasAd() && !service('userStorage').getParam('isAdDisabled');
  }

  private _showSingle(offer: UnlockResource, item: Entity): void {
    const { _unlockButton, _unlockWithAdButton } = this._parts;
    if (offer.type === advertising) {
      toggle(true, _unlockWithAdButton);
      return;
    }
    this.setPrice(offer, item);
    toggle(true, _unlockButton);
  }

  private _showList(offers: readonly UnlockResource[]): void {
    const { _resourcesForUnlock, _resourcesForUnlockButtonsNode: row, _unlockButtonsPrefab } = this._parts;
    toggle(true, _resourcesForUnlock);
    if (!row || !_unlockButtonsPrefab) return;
    row.destroyAllChildren();
    for (const offer of offers) {
      const node = instantiate(_unlockButtonsPrefab);
      const button = node.getComponent(ExtendedButtonControlComponent)!;
      const isAd = offer.type === advertising;
      if (isAd) row.insertChild(node, 0);
      else row.addChild(node);
      button.initialize({
        // The button shows the icon of what the player pays.
        reward: offer,
        label: isAd ? '' : ['raw', String(Math.ceil(offer.amount))],
        style: isAd ? 'ads' : 'resource',
      });
      const price = node.getComponent(RubyPriceComponent);
      if (price && !isAd) price.price = Math.ceil(offer.amount);
      button.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () =>
        isAd ? this._handlers.watchAd() : this._handlers.pay(offer),
      );
    }
    // Laid out at once, so that the buttons aren't seen jumping into place.
    row.getComponent(Layout)?.refresh();
  }

  private _placeTimer(isSmall: boolean): void {
    const { _timerLayout, _timerLayoutSmall, _timerLayoutBig } = this._parts;
    toggle(isSmall, _timerLayoutSmall);
    toggle(!isSmall, _timerLayoutBig);
    _timerLayout?.setParent(isSmall ? _timerLayoutSmall : _timerLayoutBig);
  }
}

export const isFree = (item: Entity): boolean => canUnlockForFree(item, new UserStorageResourceAdapter());
