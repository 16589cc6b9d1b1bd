import { deepMerge } from '@quorvane/corebits';
import type { LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { Button, component, Layout, type Node, NodeEvent, type ScrollView, Widget } from '@quorvane/stage';
import {
  HMWindowLayoutComponent,
  type HMWindowLayoutContent,
  type HMWindowLayoutOptions,
} from '#scripts/window-manager/HMWindowLayoutComponent';
import type { ShopOfferGroupContent, ShopWindowContent } from '../content/ShopWindowContent';
import type { ShopOfferCardComponent } from './ShopOfferCardComponent';
import type { ShopOfferGroupComponent } from './ShopOfferGroupComponent';

export interface ShopWindowLayoutOptions extends HMWindowLayoutOptions {
  defaultGroup?: LayoutOptions;
  /** By group, laid over the default. */
  groups?: Readonly<Record<string, LayoutOptions>>;
  moreButton?: LayoutOptions;
  extraContent?: Readonly<Record<string, LayoutOptions>>;
}

/** Seconds before the scrolling starts, so that players see where they are, and seconds that it takes. */
const SCROLL_DELAY = 0.8;
const SCROLL_TIME = 1;
/** The space left free before the first card of a group after scrolling to it. */
const MARGIN = 28;

/** All offers of a window, group after group. */
@component('ShopWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/ShopWindowLayoutComponent',
})
export class ShopWindowLayoutComponent extends HMWindowLayoutComponent {
  /** The offers are gone from the screen. Nothing listens yet. */
  static readonly EVENT_DESTROY = Symbol('ShopWindowLayoutComponent.EVENT_DESTROY');

  _groupsRoot: Node | null = null;
  _groupsScrollView: ScrollView | null = null;
  _extraContentLeft: Node | null = null;
  _extraContentRight: Node | null = null;
  #groupOptions: Readonly<Record<string, LayoutOptions>> = {};
  readonly #groups = new Map<string, ShopOfferGroupComponent>();
  readonly #buttons = new WeakSet<Button>();
  #moreButton: WindowLayoutComponent | null = null;
  #areAllShown = false;
  #shop: ShopWindowContent = { offerGroups: {}, extraContent: {} };

  override initialize(options: ShopWindowLayoutOptions = {}): void {
    super.initialize(options);
    const { groups = {}, defaultGroup = {} } = this.#options;
    const entries = Object.entries(groups).map(([id, group]) => [id, deepMerge(defaultGroup, group)]);
    this.#groupOptions = Object.fromEntries(entries);
  }

  override setContent(content: HMWindowLayoutContent & ShopWindowContent): void {
    super.setContent(content);
    this.#shop = content;
    const { shownGroups = [], hiddenGroups = [], scrollToGroup } = content;
    this.#addExtraContent(content);
    for (const id of shownGroups) this.#addGroup(id);
    const { moreButton } = this.#options;
    if (hiddenGroups.length > 0 && moreButton && this._groupsRoot) {
      this.#moreButton = this._instantiateLayout(this._groupsRoot, moreButton);
    }
    const target = scrollToGroup ?? shownGroups[0] ?? hiddenGroups[0];
    if (target !== undefined) this.scrollToGroup(target);
    this.#keepButtonsFromScrolling();
  }

  override onDestroy(): void {
    this.tellWindow(ShopWindowLayoutComponent.EVENT_DESTROY);
  }

  /**
   * Updates a group, or removes it if there is no content. A group that isn't shown isn't added. `force` also
   * updates the header and draws the goods again, not only prices and buttons.
   */
  updateGroup(groupId: string, content?: ShopOfferGroupContent | null, force = false): void {
    const group = this.#groups.get(groupId);
    if (!group) {
      // The group may still be behind the button for more.
      if (content) this.#shop.offerGroups[groupId] = content;
      else delete this.#shop.offerGroups[groupId];
      return;
    }
    if (content) {
      group.updateContent(content, force);
      this.#keepButtonsFromScrolling();
    } else {
      this.#groups.delete(groupId);
      group.node.destroy();
    }
  }

  scrollToGroup(groupId: string): void {
    if (!this._groupsScrollView) return;
    if (!this.#groups.has(groupId)) this.#showHiddenGroups();
    if (!this.#groups.has(groupId)) return;
    const scroll = (): void => {
      const [view, group] = [this._groupsScrollView, this.#groups.get(groupId)];
      if (!view?.isValid || !group?.isValid) return;
      view.stopScroll();
      // Scrolls to the middle of the group, or to its first card if the group is wider than the window. For
      // the first group, scrolls to the very beginning, where the seller or extra content may stand.
      const scale = view.content?.scaleX ?? 1;
      const middle = group.node.x * scale - view.node.width / 2;
      const isFirst = group === this.#groups.values().next().value;
      const begin = isFirst ? 0 : (group.node.x - group.node.width / 2 - MARGIN) * scale;
      view.scrollToOffset({ x: Math.min(middle, begin), y: 0 }, SCROLL_TIME);
    };
    this.scheduleOnce(scroll, SCROLL_DELAY);
  }

  showMore(): void {
    const [first] = this.#shop.hiddenGroups ?? [];
    if (first !== undefined) this.scrollToGroup(first);
  }

  getGroup(groupId: string): ShopOfferGroupComponent | undefined {
    return this.#groups.get(groupId);
  }

  getGroupIds(): string[] {
    return [...this.#groups.keys()];
  }

  getGroups(): ShopOfferGroupComponent[] {
    return [...this.#groups.values()];
  }

  getOffers(): ShopOfferCardComponent[] {
    return this.getGroups().flatMap((group) => group.getOffers());
  }

  get #options(): ShopWindowLayoutOptions {
    return this.getOptions() as ShopWindowLayoutOptions;
  }

  #addGroup(id: string): void {
    const content = this.#shop.offerGroups[id];
    if (!this._groupsRoot || !content) return;
    const options = this.#groupOptions[id] ?? this.#options.defaultGroup;
    if (!options) throw new Error(`The shop window has no layout for the group "${id}"`);
    this.#groups.set(id, this._instantiateLayout(this._groupsRoot, options, content));
    // If the group's time ran out behind the button for more, its countdown has just brought new offers.
    const current = this.#shop.offerGroups[id];
    if (current !== content) this.updateGroup(id, current, true);
  }

  #showHiddenGroups(): void {
    if (this.#areAllShown) return;
    this.#areAllShown = true;
    const row = this._groupsRoot?.getComponent(Layout);
    // Arranges the row once, not after each group.
    if (row) row.enabled = false;
    this.#moreButton?.node.destroy();
    this.#moreButton = null;
    for (const id of this.#shop.hiddenGroups ?? []) this.#addGroup(id);
    if (row) row.enabled = true;
    this.#keepButtonsFromScrolling();
  }

  #addExtraContent({ extraContent }: ShopWindowContent): void {
    const [left, right] = [this._extraContentLeft, this._extraContentRight];
    for (const [id, { side, scrollable }] of Object.entries(extraContent)) {
      const options = this.#options.extraContent?.[id];
      if (!options) throw new Error(`The shop window has no layout for the extra content "${id}"`);
      if (scrollable) {
        if (this._groupsRoot) this._instantiateLayout(this._groupsRoot, options);
      } else if (left && right) {
        const isLeft = side === 'left';
        const { width } = this._instantiateLayout(isLeft ? left : right, options).node;
        // The offers make room for it.
        const margins = this._groupsScrollView?.getComponent(Widget);
        const edge = isLeft ? 'left' : 'right';
        if (margins) margins[edge] = (margins[edge] ?? 0) + width;
      }
    }
  }

  /** A touch that begins on a button presses it and doesn't scroll the offers. */
  #keepButtonsFromScrolling(): void {
    const view = this._groupsScrollView;
    const toggle = (isOn: boolean) => () => {
      if (view?.isValid) view.enabled = isOn;
    };
    for (const button of view?.content?.getComponentsInChildren(Button) ?? []) {
      if (this.#buttons.has(button)) continue;
      this.#buttons.add(button);
      button.node.on(NodeEvent.TOUCH_START, toggle(false), this);
      // In the capture phase, as a button that ignores an accidental tap keeps it from all that come later.
      button.node.on(NodeEvent.TOUCH_END, toggle(true), this, true);
      button.node.on(NodeEvent.TOUCH_CANCEL, toggle(true), this);
      // A card may be removed while it is pressed.
      button.node.whenDestroyed(toggle(true));
    }
  }
}
