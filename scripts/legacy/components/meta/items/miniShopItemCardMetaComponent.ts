import { Button, Component, component, globalEvents, globals, type Node } from '@quorvane/stage';
import { picturesReady } from '#scripts/common/picturesReady';
import { userStorage } from '../../saved-data/userStorage';
import { RoomEvents } from '../RoomEvents';
import { cardPicture } from './cardPicture';
import type { itemsManagerMetaComponent } from './itemsManagerMetaComponent';
import type { RoomItemConfig } from './RoomItemRecord';

/** A card of the mini shop: one of the items that can stand in the same place. */
@component('miniShopItemCardMetaComponent', { menu: 'Ruzid/Main/Items/MiniShopItemCardComponent' })
export class miniShopItemCardMetaComponent extends Component {
  /** Holds the picture of the variant. */
  itemParent: Node | null = null;
  selected: Node | null = null;
  lockedBg: Node | null = null;
  /** Marks the variant that the player has bought, even while another one is on trial. */
  inUse: Node | null = null;
  locked: Node | null = null;
  /** Holds everything visible on the card. It rises when the card is chosen. */
  rising: Node | null = null;
  /** How far `rising` rises. */
  rise = 0;

  config: RoomItemConfig | null = null;
  itemsManager: itemsManagerMetaComponent | null = null;
  isSelected = false;

  override onLoad(): void {
    globalEvents.on(RoomEvents.UNSELECT_ALL, this.onUnselect, this);
  }

  init(config: RoomItemConfig | null, itemsManager: itemsManagerMetaComponent | null, isInUse = false): void {
    if (!config || !this.itemParent) {
      console.error('Invalid itemConfigId or itemParent');
      return;
    }
    if (!itemsManager) {
      console.error('itemsManager is empty');
      return;
    }
    this.config = config;
    this.itemsManager = itemsManager;
    void this.showPicture(config.configId, this.itemParent);
    const isClosed = !isInUse && this.isLocked() && !this.isStored();
    if (this.inUse) this.inUse.active = isInUse;
    if (this.locked) this.locked.active = isClosed;
    if (this.lockedBg) this.lockedBg.active = isClosed;
    if (isInUse) this.itemParent.opacity = 100;
    const button = this.getComponent(Button);
    if (button) button.interactable = this.isAvailable();
  }

  /** Some items can only be chosen once all tasks are done. Until then, the mini shop omits them. */
  isAvailable(): boolean {
    return Boolean(globals.currentRoom?.tasksComplete) || !this.config?.availableInFreeMode;
  }

  isLocked(): boolean {
    if (!this.config?.isLocked) return false;
    return !userStorage.getRoomUnlockedItem(globals.currentRoom?.uid ?? '', this.config.configId);
  }

  select(flag = false): void {
    this.isSelected = flag;
    if (this.selected) this.selected.active = flag;
    if (this.rising) this.rising.y = flag ? this.rise : 0;
    if (flag) globalEvents.emit(RoomEvents.SELECT_ITEM, this.config);
  }

  onUnselect(): void {
    this.select(false);
  }

  onClick(): void {
    globalEvents.emit(RoomEvents.UNSELECT_ALL);
    this.select(true);
  }

  private isStored(): boolean {
    const room = globals.currentRoom?.uid ?? '';
    const stored = userStorage.findRoomItems(room, this.config?.configId ?? -1, true);
    return Object.keys(stored || {}).length > 0;
  }

  /** The card stays invisible until its picture is there. */
  private async showPicture(itemId: number, holder: Node): Promise<void> {
    this.node.opacity = 0;
    try {
      const picture = await cardPicture(globals.currentRoom?.configId ?? 0, itemId);
      picture?.setParent(holder);
      await picturesReady(holder);
    } catch (error) {
      // The player can choose the card without its picture, too.
      console.error('No picture for the card of item', itemId, error);
    }
    if (this.isValid) this.node.opacity = 255;
  }
}
