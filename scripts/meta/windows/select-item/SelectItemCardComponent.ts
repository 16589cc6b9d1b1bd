import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { ResourceIconLayoutComponent } from '../rewards/ResourceIconLayoutComponent';

/** A merge item by its name. */
export interface SelectableItem {
  type: number;
  amount: number;
  mergeItemId: string;
}

/** One of the things that the player can choose from. */
@component('SelectItemCardComponent', { menu: 'Windows/Layouts/SelectItem/CardComponent' })
export class SelectItemCardComponent extends WindowLayoutComponent {
  static readonly EVENT_SELECTED = 'SelectItemCardComponent.EVENT_SELECTED';

  _icon: ResourceIconLayoutComponent | null = null;
  _defaultBackground: Node | null = null;
  _accentBackground: Node | null = null;
  _checkIcon: Node | null = null;
  #isSelected = false;
  #item: SelectableItem | null = null;

  override onEnable(): void {
    // Shows the right background, whichever the prefab shows.
    this.isSelected = this.#isSelected;
  }

  get isSelected(): boolean {
    return this.#isSelected;
  }
  set isSelected(on: boolean) {
    this.#isSelected = on;
    if (this._accentBackground) this._accentBackground.active = on;
    if (this._checkIcon) this._checkIcon.active = on;
    if (this._defaultBackground) this._defaultBackground.active = !on;
  }

  override setContent(item: SelectableItem): void {
    this.#item = item;
    showItem(this._icon, item);
  }

  getContent(): SelectableItem | null {
    return this.#item;
  }

  /** The button calls it by name. The window marks the card. */
  doClick(): void {
    if (!this.#item) return;
    this.tellWindow(SelectItemCardComponent.EVENT_SELECTED, this.#item.mergeItemId);
  }
}

/** Icons know items by number, boards by name. */
export function showItem(icon: ResourceIconLayoutComponent | null, item: SelectableItem): void {
  icon?.setContent({ reward: { ...item, mergeItemId: Number(config.merge.items[item.mergeItemId]) } });
}
