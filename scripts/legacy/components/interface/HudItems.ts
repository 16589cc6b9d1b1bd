import { type Node, stopAllActions } from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';
import { service } from '#scripts/common/services';
import type { HideRequest, ShowRequest } from './HudRequest';
import { type Done, inParallel, type Work } from './inParallel';
import { isSet } from './isGameBusy';
import { interfaceItemComponent } from './items/interfaceItemComponent';
import { interfaceItemWindowComponent } from './items/interfaceItemWindowComponent';

const MINI_SHOP = 'miniShop';

export interface HudItem {
  readonly name: string;
  readonly node: Node;
  readonly item: interfaceItemComponent;
  /** Whether it counts as off screen. */
  _isHidden: boolean;
  /** It should have been hidden, but was locked. */
  isLeftBehind: boolean;
}

interface Lock {
  /** Always true: an item that isn't locked has no record. */
  locked: true;
  /** Its highlight should have ended during the lock. */
  turnOffHighlight?: boolean;
}

/** The item stays only for what flies to it. Touches belong to what has taken its place. */
function leaveBehind(hudItem: HudItem): void {
  hudItem._isHidden = true;
  hudItem.isLeftBehind = true;
  hudItem.node.pauseInput(true);
}

const isActive = ({ node }: HudItem): boolean => node.isValid && node.active;

/** The items of one interface, and which of them are in sight. */
export class HudItems {
  readonly allItems = new Map<string, HudItem>();
  readonly windowDependantItems: interfaceItemWindowComponent[] = [];
  readonly lockedItems = new Map<string, Lock>();
  /**
   * Names of the items that `showPreviousItems` brings back: usually what was in sight after the last request
   * that was not silent.
   */
  lastShowedItems: string[] = [];
  /** The window that was open when items were last hidden. */
  private lastWindowId: string | null | undefined;

  /** Nothing is in sight before the scene's first request. */
  add(node: Node, _isHidden = true): void {
    const item = node.getComponent(interfaceItemComponent);
    if (!item || this.allItems.get(node.name)?.node === node) return;
    this.allItems.set(node.name, { name: node.name, node, item, _isHidden, isLeftBehind: false });
    if (item instanceof interfaceItemWindowComponent) this.windowDependantItems.push(item);
  }

  show(request: ShowRequest, done: Done): void {
    const { except = [], hideOther, withoutAnimation, silent } = request;
    const candidates = [...this.allItems.values()].filter(
      (hudItem) => isActive(hudItem) && (hudItem._isHidden || hideOther) && !except.includes(hudItem.name),
    );
    const shown = this.namesToShow(request);
    if (candidates.length === 0) {
      done();
      return;
    }
    const showsAll = !request.items?.length && !request.showPreviousItems;
    // Without `hideOther` all candidates are hidden already, and `hideItem` leaves them alone.
    const move = (hudItem: HudItem): Work =>
      showsAll || shown.includes(hudItem.name)
        ? (next) => this.showItem(hudItem, withoutAnimation, next)
        : (next) => this.hideItem(hudItem, withoutAnimation, next);
    inParallel(this.hideWindowItems(except, withoutAnimation), () =>
      inParallel(candidates.map(move), () => {
        if (!silent) this.remember();
        done();
      }),
    );
  }

  hide(request: HideRequest, done: Done): void {
    const { items = [], except = [], withoutAnimation, silent } = request;
    const candidates = [...this.allItems.values()].filter(
      (hudItem) =>
        isActive(hudItem) &&
        !hudItem._isHidden &&
        (items.length === 0 || items.includes(hudItem.name)) &&
        !except.includes(hudItem.name),
    );
    if (candidates.length > 0) this.lastWindowId = service('WindowsHelper').getCurrentWindowKey();
    const staysForWindow = ({ item }: HudItem): boolean =>
      item instanceof interfaceItemWindowComponent && !item.needsChange(this.lastWindowId);
    const leaving = candidates.filter((hudItem) => !staysForWindow(hudItem));
    inParallel(
      leaving.map((hudItem) => (next: Done) => this.hideItem(hudItem, withoutAnimation, next)),
      () =>
        inParallel(this.showWindowItems(request), () => {
          if (!silent) this.remember();
          done();
        }),
    );
  }

  remember(): void {
    const visibleItems = [...this.allItems.values()].filter(
      (hudItem) => !hudItem._isHidden && isActive(hudItem),
    );
    this.lastShowedItems = visibleItems.map(({ name }) => name);
  }

  /** Makes all items come back when the previous ones are requested. */
  rememberAll(except: readonly string[] = []): void {
    this.lastShowedItems = [...this.allItems.keys()].filter((name) => !except.includes(name));
  }

  showItem(hudItem: HudItem, withoutAnimation: boolean | undefined, done: Done): void {
    if (!hudItem._isHidden || !isActive(hudItem) || hudItem.item.highlightOnly) {
      done();
      return;
    }
    this.slide(hudItem, true, withoutAnimation, done);
  }

  hideItem(hudItem: HudItem, withoutAnimation: boolean | undefined, done: Done): void {
    if (hudItem._isHidden || !isActive(hudItem) || hudItem.item.highlightOnly) {
      done();
      return;
    }
    if (this.lockedItems.has(hudItem.item.id)) {
      leaveBehind(hudItem);
      done();
      return;
    }
    this.slide(hudItem, false, withoutAnimation, done);
  }

  /** Returns the items that should have been hidden while they were locked. */
  leftBehind(ids: readonly string[]): HudItem[] {
    return [...this.allItems.values()].filter(
      (hudItem) =>
        ids.includes(hudItem.item.id) &&
        hudItem._isHidden &&
        hudItem.isLeftBehind &&
        !this.lockedItems.has(hudItem.item.id),
    );
  }

  private slide(hudItem: HudItem, isShown: boolean, withoutAnimation: boolean | undefined, done: Done): void {
    if (hudItem.isLeftBehind) hudItem.node.resumeInput(true);
    hudItem.isLeftBehind = false;
    stopAllActions(hudItem.node);
    hudItem.item.showItem(isShown, withoutAnimation, () => {
      hudItem._isHidden = !isShown;
      done();
    });
  }

  /** With `showPreviousItems`, also remembers what the request adds or leaves out, even if it is silent. */
  private namesToShow({
    items = [],
    showPreviousItems,
    removePreviousItems = [],
  }: ShowRequest): readonly string[] {
    if (!showPreviousItems) return items;
    const names = [...this.lastShowedItems, ...items];
    for (const name of removePreviousItems) {
      const place = names.indexOf(name);
      if (place >= 0) names.splice(place, 1);
    }
    this.lastShowedItems = names;
    return names;
  }

  /**
   * Items that stand above a window slide out first. Those that have never stood there do so once, too, as
   * their `_isHidden` is still undefined.
   */
  private hideWindowItems(except: readonly string[], withoutAnimation: boolean | undefined): Work[] {
    const leaving = this.windowDependantItems.filter(
      (item) =>
        item.isValid && !item._isHidden && item.needsChange(this.lastWindowId) && !except.includes(item.id),
    );
    return leaving.map((item) => (next) => item.showWindowItem(false, withoutAnimation, next));
  }

  private showWindowItems({ except = [], withoutAnimation, checkWindows }: HideRequest): Work[] {
    const { windowDependantItems: items } = this;
    if (items.length === 0) return [];
    const windowsHelper = service('WindowsHelper');
    const current = windowsHelper.getCurrentWindowKey();
    const isWindowOpen = checkWindows && windowsHelper.isWindowOpened();
    return items
      .filter((item) => item.isValid)
      .map((item) => (next) => {
        const windowName = findWindowFor(item, current);
        // A window lies over the little shop and its counter.
        if (windowName === MINI_SHOP && current) next();
        else if (windowName !== undefined && !except.includes(item.id))
          item.showWindowItem(true, withoutAnimation, next, { windowName });
        else if (!isWindowOpen) next();
        else if (this.lockedItems.has(item.id)) {
          const hudItem = this.allItems.get(item.node.name);
          if (hudItem) leaveBehind(hudItem);
          next();
        } else item.showWindowItem(false, true, next);
      });
  }
}

/** The window, or the little shop in the room, above which the item is to stand. */
function findWindowFor(
  item: interfaceItemWindowComponent,
  current: string | null | undefined,
): string | undefined {
  if (item.id === 'money' && isSet(GameFlags.MINI_SHOP_SHOWING)) return MINI_SHOP;
  return item.showWithWindows.find(({ windowName }) => windowName === current)?.windowName;
}
