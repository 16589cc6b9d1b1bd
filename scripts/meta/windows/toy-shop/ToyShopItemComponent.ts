import { WindowLayoutComponent } from '@quorvane/playrig';
import { type Button, component, type Node } from '@quorvane/stage';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { service } from '#scripts/common/services';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { itemFeatures } from '#scripts/configs/meta/itemVocabulary';
import { cardPicture } from '#scripts/legacy/components/meta/items/cardPicture';
import { setShown } from '../../components/helpers/setShown';
import { toyShopEvents } from './ToyShopContent';

/** A toy with the points that it brings, and its price, the number of stored copies, or that it is in use. */
@component('ToyShopItemComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/ToyShop/ToyShopItemComponent',
})
export class ToyShopItemComponent extends WindowLayoutComponent {
  _itemHolder: Node | null = null;
  _button: Button | null = null;
  _price: Node | null = null;
  _priceLabel: LocalisedLabel | null = null;
  _pointsLabel: LocalisedLabel | null = null;
  _inStorage: Node | null = null;
  _inStorageLabel: LocalisedLabel | null = null;
  _inUse: Node | null = null;
  _crystalIcon: Node | null = null;
  _snowflakeIcon: Node | null = null;
  #name = '';

  override setContent({ configId: name }: { configId: string }): void {
    this.#name = name;
    const configId = Number(config.meta.items[name]);
    const { resource = resourcesEnum.crystal, cost, points, features } = config.meta.itemsConfig[configId]!;
    const { stored, isInUse } = copiesOf(configId);
    const isTaken = features.includes(itemFeatures.singletonInHisGroup) && isInUse;
    setShown(stored === 0 && !isTaken, this._price);
    showRaw(this._priceLabel, cost);
    setShown(resource === resourcesEnum.crystal, this._crystalIcon);
    setShown(resource === resourcesEnum.snowflake, this._snowflakeIcon);
    showRaw(this._pointsLabel, `+${points}`);
    setShown(stored > 0 && !isTaken, this._inStorage);
    showRaw(this._inStorageLabel, stored);
    setShown(isTaken, this._inUse);
    if (this._button) this._button.interactable = !isTaken;
    this.node.opacity = isTaken ? 130 : 255;
    this.#showPicture(configId).catch((error) =>
      console.error('View for item', configId, 'not loaded.', error),
    );
  }

  /** The button calls it by name. */
  onClick(): void {
    this.tellWindow(toyShopEvents.ITEM_CLICK, { itemConfigId: this.#name });
  }

  async #showPicture(configId: number): Promise<void> {
    const roomId = service('userStorage').getCurrentRoom().configId;
    const picture = await cardPicture(roomId, configId);
    if (picture && this._itemHolder?.isValid) this._itemHolder.addChild(picture);
  }
}

function copiesOf(configId: number): { stored: number; isInUse: boolean } {
  const userStorage = service('userStorage');
  const { uid } = userStorage.getCurrentRoom();
  const [stored, all] = [true, false].map(
    (onlyStored) => Object.keys(userStorage.findRoomItems(uid, configId, onlyStored) || {}).length,
  ) as [number, number];
  return { stored, isInUse: all > stored };
}
