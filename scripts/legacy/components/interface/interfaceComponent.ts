import {
  Component,
  component,
  ease,
  fadeTo,
  globalEvents,
  type Node,
  reportError,
  run,
  stopAction,
} from '@quorvane/stage';
import { GameFlags } from '#scripts/common/GameFlags';
import { HudEvents } from '#scripts/common/HudEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { OffersInitComponent } from '#scripts/meta/components/offers/OffersInitComponent';
import { getInterfaceItemNodeByName, getVisibleInterfaceItems } from '../services/interfaceItems';
import { HudItems } from './HudItems';
import type { HideRequest, ShowRequest } from './HudRequest';
import { type Done, inParallel } from './inParallel';
import { isSet } from './isGameBusy';
import { interfaceItemComponent } from './items/interfaceItemComponent';
import { interfaceItemWindowComponent } from './items/interfaceItemWindowComponent';

const BLUR_TAG = 'blurring';
const BLURRED_OPACITY = 100;

interface HighlightOptions {
  /** Leaves out items that have a place of their own above some windows. Not used yet. */
  ignoreWindowDependantItems?: boolean;
  /** Locked items go back at once, too. */
  evenLocked?: boolean;
}

/**
 * The buttons and counters around a scene. Events ask it to clear the screen or to keep a counter in sight;
 * requests are served one after the other.
 */
@component('interfaceComponent', { menu: 'Ruzid/Common/Interface/InterfaceComponent' })
export class interfaceComponent extends Component {
  /** Each carries an `interfaceItemComponent`. */
  items: Node[] = [];
  /** Panels whose offers are items, too. */
  _offersInitComponent: OffersInitComponent[] = [];
  /** False when `init` is called later, after more items have been added. */
  _initOnLoad = true;
  readonly #items = new HudItems();
  /** Callbacks of the running request, and the requests behind it. */
  #queue: Done[] = [];
  #isShowing = false;
  #isHiding = false;
  #isBlocked = false;
  #isBlurred = false;

  override onLoad(): void {
    if (this._initOnLoad) this.init();
  }

  override onDestroy(): void {
    this.releaseAllCallbacks();
  }

  /** May be called again when more items have been added. */
  init(): void {
    globalEvents.offOwner(this);
    globalEvents
      .on(InterfaceEvents.SHOW, this.showInterface, this)
      .on(InterfaceEvents.HIDE, this.hideInterface, this)
      .on(InterfaceEvents.HIGHLIGHT, this.toggleHighlight, this)
      .on(HudEvents.BLUR, this.blurInterface, this)
      .on(HudEvents.BLOCK, this.#block, this)
      .on(HudEvents.LOCK, this.lockItems, this)
      .on(HudEvents.UNLOCK, this.unlockItems, this);
    for (const offers of this._offersInitComponent) {
      offers.initPrefab();
      for (const node of offers.getInterfaceItemsNodes()) this.addItem(node);
    }
    for (const node of this.items) {
      const item = node.getComponent(interfaceItemComponent);
      if (!item?.controlsAvailabilityOnLoad) continue;
      node.active = item.isItemAvailable();
      if (node.active) this.#items.add(node);
    }
  }

  addItem(node: Node): void {
    if (!this.items.includes(node)) this.items.push(node);
  }

  /** Brings the item back with the others, though it wasn't there when they were hidden. */
  addLastShowedItem(name: string): void {
    const { lastShowedItems } = this.#items;
    if (!lastShowedItems.includes(name)) lastShowedItems.push(name);
  }

  showInterface(request: ShowRequest = {}): void {
    const namesNone = !request.items?.length;
    const isForAll = namesNone && !request.showPreviousItems;
    if (namesNone && isSet('controlPanelOpen')) {
      // Beside the little shop for furniture, only the money is shown: the rest would cover its close button.
      // Nor does the end of a window or talk bring anything back over the buttons for a piece.
      this.hideInterface({ ...request, silent: true });
      // The others return later, even if none was shown before, as when the game begins with this shop open.
      if (isForAll) this.#items.rememberAll(request.except);
      return;
    }
    this.#serve(request, () => {
      this.#addLateItems(true);
      this.#isShowing = true;
      const end = (): void => {
        this.#isShowing = false;
        this.releaseAllCallbacks();
      };
      // `inParallel` ends the request even if it fails.
      if (isSet(GameFlags.DIALOG_IS_ACTIVE) && !request.force) end();
      else inParallel([(next) => this.#items.show(request, next)], end);
    });
  }

  hideInterface(request: HideRequest = {}): void {
    this.#serve(request, () => {
      this.#addLateItems(false);
      this.#isHiding = true;
      const end = (): void => {
        this.#isHiding = false;
        this.releaseAllCallbacks();
      };
      if (!isSet(GameFlags.DIALOG_IS_ACTIVE) || request.force) {
        inParallel([(next) => this.#items.hide(request, next)], end);
        return;
      }
      if (!request.silent) this.#items.remember();
      end();
    });
  }

  blurInterface(on = false): void {
    if (on === this.#isBlurred) return;
    this.#isBlurred = on;
    stopAction(this.node, BLUR_TAG);
    void run(this.node, ease(fadeTo(0.1, on ? BLURRED_OPACITY : 255), 'sineIn'), BLUR_TAG);
  }

  /** Lifts items above windows, or puts them back; without ids all of them. */
  toggleHighlight(on = false, ids: readonly string[] = [], options: HighlightOptions = {}): void {
    const group = on ? 'topCamera' : 'default';
    const visible = on ? getVisibleInterfaceItems() : [];
    for (const node of this.items) {
      const item = node.isValid && node.getComponent(interfaceItemComponent);
      if (!item || (node.group ?? 'default') === group) continue;
      if (ids.length > 0 && !ids.includes(item.id)) continue;
      if (on && this.#isInWindow(item.id, visible)) continue;
      if (options.ignoreWindowDependantItems && item instanceof interfaceItemWindowComponent) continue;
      const lock = this.#items.lockedItems.get(item.id);
      if (lock && !on && !options.evenLocked) lock.turnOffHighlight = true;
      else node.group = group;
    }
  }

  /** Keeps items in sight, even when the others are hidden, until they are unlocked. */
  lockItems(ids: readonly string[] = []): void {
    for (const id of ids) this.#items.lockedItems.set(id, { locked: true });
  }

  /** Items that should have been hidden meanwhile are hidden now. */
  unlockItems(ids: readonly string[] = []): void {
    const { lockedItems } = this.#items;
    const stillLit = ids.filter((id) => lockedItems.get(id)?.turnOffHighlight);
    for (const id of ids) lockedItems.delete(id);
    this.#dropLeftBehind(ids, stillLit);
  }

  releaseAllCallbacks(): void {
    const queue = this.#queue;
    this.#queue = [];
    for (const callback of queue) {
      try {
        callback();
      } catch (error) {
        // The other callers must still be called back.
        reportError(error);
      }
    }
  }

  /** Rewards then fly to the window's own counter, and a second one would cover its title. */
  #isInWindow(id: string, visible: Component[]): boolean {
    const shown = getInterfaceItemNodeByName(id, visible);
    return shown !== false && !this.items.includes(shown);
  }

  get #isMoving(): boolean {
    return this.#isShowing || this.#isHiding;
  }

  /** Runs the request, or lets it wait behind the running one. */
  #serve(request: HideRequest | ShowRequest, begin: Done): void {
    if (!this.isValid) {
      request.onEnd?.();
      return;
    }
    if (this.#isMoving || this.#isBlocked) {
      this.#queue.push(() => this.#serve(request, begin));
      return;
    }
    if (request.onEnd) this.#queue.push(() => request.onEnd?.());
    begin();
  }

  /** Adds items that have appeared with an event. They get the state that the request is about to change. */
  #addLateItems(areHidden: boolean): void {
    for (const node of this.items) {
      if (!node.isValid || !node.active || this.#items.allItems.get(node.name)?.node === node) continue;
      const item = node.getComponent(interfaceItemComponent);
      if (item?.controlsAvailabilityOnLoad && item.isItemAvailable()) this.#items.add(node, areHidden);
    }
  }

  #dropLeftBehind(ids: readonly string[], stillLit: readonly string[]): void {
    const end = (): void => {
      if (stillLit.length > 0) this.toggleHighlight(false, stillLit);
    };
    const leaving = this.isValid ? this.#items.leftBehind(ids) : [];
    if (leaving.length === 0) {
      end();
      return;
    }
    if (this.#isMoving) {
      this.#queue.push(() => this.#dropLeftBehind(ids, stillLit));
      return;
    }
    this.#isHiding = true;
    // Otherwise `hideItem` would take them for hidden already.
    for (const hudItem of leaving) hudItem._isHidden = false;
    inParallel(
      leaving.map((hudItem) => (next: Done) => this.#items.hideItem(hudItem, false, next)),
      () => {
        this.#isHiding = false;
        end();
        this.releaseAllCallbacks();
      },
    );
  }

  #block({ state = false }: { state?: boolean } = {}): void {
    this.#isBlocked = state;
    if (!state && !this.#isMoving) this.releaseAllCallbacks();
  }
}
