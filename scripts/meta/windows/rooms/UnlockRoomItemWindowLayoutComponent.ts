import type { EventKey } from '@quorvane/corebits';
import { type ControlOptions, type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, reportError } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import { refuse } from '#scripts/common/refuse';
import { service } from '#scripts/common/services';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { RoomItemDefinition } from '#scripts/configs/meta/roomRecord';
import { cardPicture } from '#scripts/legacy/components/meta/items/cardPicture';
import { ExtendedButtonControlComponent } from '../../components/ExtendedButtonControlComponent';
import type { ShopButtonControlComponent } from '../shop/components/ShopButtonControlComponent';

export interface UnlockRoomItemOptions extends LayoutOptions {
  /** Options of both buttons. */
  buyButton?: ControlOptions;
  buyButtonStyles?: { ads: string; crystal: string };
  adsButtonLabel?: TextKey;
}

export interface UnlockRoomItemContent {
  itemConfig: Pick<RoomItemDefinition, 'configId' | 'unlockCost' | 'unlockResource' | 'canUnlockByAds'>;
  hasAd: boolean;
}

/** A locked piece of furniture, and what it costs to unlock it. */
@component('UnlockRoomItemWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/UnlockRoomItemWindowLayoutComponent',
})
export class UnlockRoomItemWindowLayoutComponent extends WindowLayoutComponent {
  /** Also emitted if the item costs another resource than crystals. */
  static readonly EVENT_UNLOCK_WITH_CRYSTALS = 'unlockWithCrystals';
  static readonly EVENT_UNLOCK_WITH_ADS = 'unlockWithAds';

  _itemParent: Node | null = null;
  _buyButtonRoot: Node | null = null;
  #crystals: ShopButtonControlComponent | null = null;
  #ads: ShopButtonControlComponent | null = null;

  override initialize(options: LayoutOptions = {}): void {
    super.initialize(options);
    const { adsButtonLabel } = this.#options;
    const { EVENT_UNLOCK_WITH_CRYSTALS, EVENT_UNLOCK_WITH_ADS } = UnlockRoomItemWindowLayoutComponent;
    this.#crystals = this.#addButton(EVENT_UNLOCK_WITH_CRYSTALS);
    this.#ads = this.#addButton(EVENT_UNLOCK_WITH_ADS);
    if (adsButtonLabel) this.#ads?.setLabel(adsButtonLabel);
    this.#ads?.events.on(
      ExtendedButtonControlComponent.EVENT_CLICK_DISABLED,
      () => this.#ads && refuse(this.#ads.node, 'noFilmNow'),
    );
  }

  override setContent(content: UnlockRoomItemContent): void {
    this.updateContent(content);
  }

  updateContent({ itemConfig, hasAd }: UnlockRoomItemContent): void {
    const { canUnlockByAds, unlockCost, unlockResource = resourcesEnum.crystal } = itemConfig;
    const { ads, crystal } = this.#options.buyButtonStyles ?? {};
    showPrice(this.#ads, Boolean(canUnlockByAds), ads, resourcesEnum.advertising);
    this.#ads?.setInteractable(hasAd);
    // An item without a price can only be unlocked by an ad.
    showPrice(this.#crystals, unlockCost !== 0, crystal, unlockResource);
    this.#crystals?.setLabel(['raw', unlockCost]);
  }

  setIcon(itemConfigId: number): void {
    this.#showItem(itemConfigId).catch(reportError);
  }

  get #options(): UnlockRoomItemOptions {
    return this.getOptions() as UnlockRoomItemOptions;
  }

  #addButton(event: EventKey): ShopButtonControlComponent | null {
    const { buyButton } = this.#options;
    if (!this._buyButtonRoot || !buyButton) return null;
    const button = this._instantiateControl(this._buyButtonRoot, buyButton) as ShopButtonControlComponent;
    button.events.on(ExtendedButtonControlComponent.EVENT_CLICK, () => this.emitWindowEvent(this, event));
    return button;
  }

  async #showItem(itemConfigId: number): Promise<void> {
    const roomId = service('userStorage').getCurrentRoom().configId;
    const picture = await cardPicture(roomId, itemConfigId);
    if (picture && this._itemParent?.isValid) this._itemParent.addChild(picture);
  }
}

function showPrice(
  button: ShopButtonControlComponent | null,
  isOffered: boolean,
  style: string | undefined,
  resource: number,
): void {
  if (!button) return;
  button.node.active = isOffered;
  if (!isOffered) return;
  if (style) button.style = style;
  button.setIcon(false, resource);
}
