import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';
import { windowEvents } from '#scripts/configs/windows/windowEvents';
import { LocalFooterWindowLayoutComponent } from '../common/LocalFooterWindowLayoutComponent';
import type { ResourceIconLayoutComponent } from '../rewards/ResourceIconLayoutComponent';
import { type SelectableItem, SelectItemCardComponent, showItem } from './SelectItemCardComponent';

export interface SelectItemOptions extends LayoutOptions {
  itemCard?: LayoutOptions;
  /** The greatest number of items to choose from. */
  itemsCount?: number;
}

export interface SelectItemContent {
  /** The item that makes the chosen one. */
  initiator: SelectableItem;
  entities: readonly SelectableItem[];
  /** The name of the item that is selected at first; by default the first one. */
  preselect?: string;
  /** Nothing is selected until the player taps a card. */
  disablePreselect?: boolean;
}

/** Several items side by side, of which the player chooses one. */
@component('SelectItemWindowLayoutComponent', { menu: 'Windows/Layouts/SelectItemWindowLayoutComponent' })
export class SelectItemWindowLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_SELECT_CONFIRMED = windowEvents.selectConfirmed;

  _cardsRoot: Node | null = null;
  _initiatorIcon: ResourceIconLayoutComponent | null = null;
  #cards: readonly SelectItemCardComponent[] = [];
  readonly #mark = (name: string): void => this.onClickItemCard(name);

  override initialize(options: LayoutOptions = {}): void {
    super.initialize(options);
    const { itemCard, itemsCount = 0 } = this.getOptions() as SelectItemOptions;
    const root = this._cardsRoot;
    if (root && itemCard)
      this.#cards = Array.from({ length: itemsCount }, () =>
        this._instantiateLayout<SelectItemCardComponent>(root, itemCard),
      );
    this.#listen();
  }

  /** Listens again after another window has covered this one. */
  override onEnable(): void {
    this.#listen();
  }

  override onDisable(): void {
    this.window?.events.remove(SelectItemCardComponent.EVENT_SELECTED, this.#mark);
  }

  override setContent({ initiator, entities, preselect, disablePreselect }: SelectItemContent): void {
    if (this.#cards.length === 0) throw new Error('itemCardList is empty');
    this.#showConfirm(false);
    for (const [index, card] of this.#cards.entries()) {
      const item = entities[index];
      card.node.active = item !== undefined;
      if (item) card.setContent(item);
      if (item && index === 0 && !disablePreselect) this.onClickItemCard(item.mergeItemId, true);
    }
    // Replaces the first card's selection. Listeners hear of both.
    if (preselect && !disablePreselect) this.onClickItemCard(preselect, true);
    showItem(this._initiatorIcon, initiator);
  }

  /** Selects an item. `emit` tells the window of it; a card that was tapped has already done so. */
  onClickItemCard(name: string, emit = false): void {
    for (const card of this.#cards) card.isSelected = card.getContent()?.mergeItemId === name;
    this.#showConfirm(this.getSelectedItem() !== null);
    if (emit) this.tellWindow(SelectItemCardComponent.EVENT_SELECTED, name);
  }

  getSelectedItem(): SelectableItem | null {
    return this.#cards.find(({ isSelected }) => isSelected)?.getContent() ?? null;
  }

  #listen(): void {
    const { EVENT_SELECTED } = SelectItemCardComponent;
    this.window?.events.remove(EVENT_SELECTED, this.#mark);
    this.window?.events.on(EVENT_SELECTED, this.#mark);
  }

  #showConfirm(isSeen: boolean): void {
    this.window?.getLayout('footer', LocalFooterWindowLayoutComponent)?.toggleControl('okay', isSeen);
  }
}
