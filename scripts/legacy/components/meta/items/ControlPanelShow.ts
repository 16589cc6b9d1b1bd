import { globalEvents, globals, reportError } from '@quorvane/stage';
import { blockInput, report } from '#scripts/common/ask';
import { busy } from '#scripts/common/busy';
import { GameFlags } from '#scripts/common/GameFlags';
import { config } from '#scripts/configs/config';
import { panelFeatures } from '#scripts/configs/meta/itemVocabulary';
import { userStorage } from '../../saved-data/userStorage';
import { RoomEvents } from '../RoomEvents';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import { ControlPanelFaces } from './ControlPanelFaces';
import type { PanelFace, PlacementOptions } from './PlacementOptions';
import type { RoomItemRecord } from './RoomItemRecord';

type Done = () => void;
type Item = baseItemMetaComponent;

export interface ShowOptions {
  /** When it is open or closed, or when that was refused. */
  onEnd?: Done;
  /** Also while something on trial waits for a decision. */
  force?: boolean;
  panel?: PanelFace;
  /** The interface of the room stays as it is. */
  skipInterface?: boolean;
  taskConfig?: PlacementOptions['taskConfig'];
  /** The player has chosen the item's place. */
  wasMoved?: boolean;
  markerId?: number;
  /** It makes way for a drag, or comes back after it. */
  itemMoved?: boolean;
  /** It closes because of the decision; otherwise closing takes back what is on trial. */
  applying?: boolean;
  cancel?: boolean;
}

interface Request {
  item: Item | false | null;
  state: boolean;
  options: ShowOptions;
  /** Also of requests that it has taken the place of. */
  waiting: Done[];
}

const RETRY = 0.05;

/** Opens the panel for an item, and closes it. */
export abstract class ControlPanelShow extends ControlPanelFaces {
  state = false;
  showing = false;
  private readonly markShowing = busy.switch(GameFlags.CONTROL_PANEL_SHOWING);
  blocked = false;
  wasMoved = false;
  itemMarkerId: number | false = false;
  showCallbacks: Done[] = [];
  private request: Request | null = null;

  isBusy(): boolean {
    return this.showing || this.showingPanel || this.item !== false;
  }

  isAvailable(item: Item | false | null): item is Item {
    return Boolean(
      item !== false && item?.isValid && panelFeatures.some((feature) => item.hasFeatures([feature])),
    );
  }

  block(isBlocked = false): void {
    this.blocked = isBlocked;
  }

  override show(item: Item | false | null, state: boolean, options: ShowOptions = {}): void {
    const waiting = options.onEnd ? [options.onEnd] : [];
    const request = { item, state, options, waiting };
    if (this.showing || this.showingPanel) this.postpone(request);
    else void this.perform(request);
  }

  releaseAllCallbacks(): void {
    const released = this.showCallbacks;
    this.showCallbacks = [];
    for (const callback of released) callback();
  }

  highlightEditItem(state: boolean): void {
    const item = this.selected;
    if (!item) return;
    item.editModeEnabled = state;
    if (!item.isCharacter()) for (const one of [item, ...item.placedChildren()]) one.animateOpacity(state);
    this.setMoveIconToItem(state);
  }

  /** What was on trial goes, and what it had displaced comes back. */
  override async cancel(
    item: Item | false | null,
    { fitting, onEnd }: { fitting?: boolean; onEnd?: Done } = {},
  ): Promise<void> {
    const data = item !== false && item?.isValid ? item.data : null;
    const manager = this.itemsManager;
    if (item && data && manager && !data.applied && !data.preInstalled) {
      blockInput(true);
      const former = { ...data };
      const [displaced] = Object.values(data.returnItems ?? {});
      const animate = !displaced;
      // In one turn, and so in one save.
      const returning = takeBack(displaced, former);
      if (item.isFromStorage()) await manager.placeInStorage(data, { animate, fitting });
      else await manager.removeItem(item, { animate, fitting, fullRemove: true });
      const back = this.bringBack(returning);
      globalEvents.emit(RoomEvents.ITEM_CANCELED, item);
      this.tell('cancel', former.configId);
      await back;
      blockInput(false);
    }
    onEnd?.();
  }

  protected tell(type: string, itemId: number, more: object = {}): void {
    const itemConfigName = config.meta.items[itemId];
    report('game:room:item', { type, itemConfigId: itemId, itemConfigName, ...more });
  }

  private postpone(request: Request): void {
    const earlier = this.request;
    // Nothing that is merely tapped may take the place of a decision.
    const winner = earlier?.options.force && !request.options.force ? earlier : request;
    this.request = { ...winner, waiting: [...(earlier?.waiting ?? []), ...request.waiting] };
    this.scheduleOnce(this.retry, RETRY);
  }

  private retry(): void {
    const { request } = this;
    this.request = null;
    if (!request) return;
    if (this.showing || this.showingPanel) this.postpone(request);
    else void this.perform(request);
  }

  private async perform({ item, state, options, waiting }: Request): Promise<void> {
    this.showCallbacks.push(...waiting);
    if (this.isRefused(item, options.force)) {
      this.endShow();
      return;
    }
    const { markerId, taskConfig, wasMoved, skipInterface, itemMoved } = options;
    this.itemMarkerId = state && markerId ? markerId : false;
    this.taskConfig = taskConfig;
    this.wasMoved = wasMoved === true;
    this.showing = state;
    this.markShowing(state);
    const isOpening = state && !this.selected && this.isAvailable(item);
    try {
      if (isOpening) {
        this.item = item;
        this.buttonPressing = false;
        const isOwned = item.isApplied() || item.isFromStorage() || item.isInStorage();
        const panel = item.isStationary() && isOwned ? 'miniShop' : options.panel;
        await this.showPanel(true, { panel, skipInterface });
        this.state = true;
        this.highlightEditItem(true);
      } else {
        const isDecided = options.applying || options.cancel;
        const isOnTrial = this.selected?.isApplied() === false;
        await this.showPanel(false, { panel: 'all', skipInterface, cancel: isOnTrial && !isDecided });
        this.highlightEditItem(false);
        this.item = false;
        this.state = false;
        this.buttonPressing = false;
      }
    } catch (error) {
      reportError(error);
    }
    if (!isOpening && !itemMoved) globalEvents.emit(RoomEvents.PANEL_CLOSED);
    if (isOpening && this.selected) globalEvents.emit(RoomEvents.LOOK_TO_ITEM, true, this.item);
    this.endShow();
    globals.controlPanelOpen = this.state;
    globalEvents.emit(RoomEvents.UPDATE_TASKS_LIST);
  }

  private endShow(): void {
    this.showing = false;
    this.markShowing(false);
    this.releaseAllCallbacks();
  }

  private isRefused(item: Item | false | null, force = false): boolean {
    if (this.blocked === true) return true;
    if (item !== false && item?.isValid) {
      const isInvisible = item.node.opacity === 0 && !item.isAppearing;
      if (item.isCharacter() || isInvisible) return true;
    }
    return !force && this.controlsApplyButton?.node.isLive === true;
  }

  private async bringBack(record: RoomItemRecord | null): Promise<void> {
    if (!record) return;
    const options = { skipParticle: true, dontShowControlsPanel: true, fitting: true, applied: true };
    const item = await this.itemsManager?.placeItem(record, { ...options, animate: false });
    if (item && this.miniShop?.active) this.item = item;
  }
}

/** Owned as before, in the place of the one that goes. */
function takeBack(displaced: RoomItemRecord | undefined, former: RoomItemRecord): RoomItemRecord | null {
  const { roomUid = '', uid = '' } = displaced ?? {};
  const stored = userStorage.getRoomItem(roomUid, uid);
  if (!stored) return null;
  const { index, scaleX, scaleY, position } = former;
  const place = { index, scaleX, scaleY, position };
  const record: RoomItemRecord = { ...stored, ...place, inStorage: false, fromStorage: false, applied: true };
  userStorage.setRoomItem(roomUid, uid, record);
  return record;
}
