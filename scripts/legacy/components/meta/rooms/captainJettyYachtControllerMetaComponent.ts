import {
  Component,
  component,
  delay,
  ease,
  type GlobalListener,
  globalEvents,
  globals,
  moveTo,
  type Node,
  run,
  sequence,
  stopAction,
} from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { EffectName } from '#scripts/configs/general/sounds';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import { userStorage } from '../../saved-data/userStorage';
import type { itemsManagerMetaComponent } from '../items/itemsManagerMetaComponent';
import { RoomEvents } from '../RoomEvents';
import type { Point } from '../roomGlobals';

type Done = () => void;

interface Trip {
  /** Where the trip ends. */
  stop: Node | null;
  sound: EffectName;
  /** Seconds that the yacht waits before it sets sail. */
  before: number;
  /** Seconds from its arrival until the story goes on. */
  after: number;
}

/** Share of a trip's time that is spent braking. */
const BRAKING_SHARE = 0.33;

/** Sails the yacht to the captain's jetty and away again when the story asks for it. */
@component('captainJettyYachtControllerMetaComponent', {
  menu: 'Ruzid/Main/Rooms/captainJettyYachtControllerMetaComponent',
})
export class captainJettyYachtControllerMetaComponent extends Component {
  /** Something whose node appears when the yacht sets sail. The captain's jetty has nothing of the kind. */
  truck: Component | null = null;
  /** At the jetty. */
  stopPoint: Node | null = null;
  /** Where the yacht sails when it leaves. */
  stopPointGoTrip: Node | null = null;
  /** Where the yacht waits until it arrives; the room puts it there. */
  offScreenPoint: Node | null = null;
  /** Units per second, as a text. */
  moveSpeed = '500';

  itemsManager: itemsManagerMetaComponent | null = null;
  /** This node's place within the yacht. A trip takes as long as if it began here, wherever the yacht is. */
  initialPos: Point = { x: 0, y: 0 };

  override onLoad(): void {
    for (const [event, handler] of this.listeners()) globalEvents.on(event, handler, this);
  }

  animateYacht(callback?: Done): void {
    void this.sail({ stop: this.stopPoint, sound: 'yachtEnter', before: 0, after: 0.3 }, callback);
  }

  animateYachtEnd(callback?: Done): void {
    void this.sail({ stop: this.stopPointGoTrip, sound: 'yachtOut', before: 0.5, after: 0 }, callback);
  }

  /** Moves at an even speed, and brakes smoothly on the last part of the way. */
  async moveToAnim(node: Node, target: Point, duration: number, callback?: Done): Promise<void> {
    stopAction(node, 'truckMove');
    if (duration > 0) {
      const braking = BRAKING_SHARE * duration;
      // While braking, the node is half as fast on average. This is the share of the way on which it brakes.
      const share = braking / 2 / (duration - braking / 2);
      const { x, y } = target;
      const brakingPoint = { x: x + (node.x - x) * share, y: y + (node.y - y) * share };
      const steps = [moveTo(duration - braking, brakingPoint), ease(moveTo(braking, target), 'quadOut')];
      await run(node, sequence(...steps), 'truckMove');
    } else node.setPosition(target.x, target.y);
    callback?.();
  }

  /** Moves the yacht if it is furniture, which is saved with its position. No furniture is a yacht yet. */
  savePos({ x, y }: Point): void {
    const room = globals.currentRoom;
    const yachts = Object.values(userStorage.findRoomItemsByGroup(room?.uid ?? '', itemGroups.yacht));
    const yacht = yachts.find(({ inStorage }) => !inStorage);
    if (!yacht) return;
    for (const item of this.itemsManager?.getItemsInRoomByConfigId(yacht.configId) ?? []) {
      if (item.data) item.data.position = { x, y };
      item.updatePosition();
    }
  }

  private async sail({ stop, sound, before, after }: Trip, callback?: Done): Promise<void> {
    const boat = this.node.parent;
    if (!stop || !boat) {
      callback?.();
      return;
    }
    blockInput(true);
    if (this.truck) this.truck.node.active = true;
    this.initialPos = this.node.position;
    const distance = Math.hypot(stop.x - this.initialPos.x, stop.y - this.initialPos.y);
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, sound);
    if (before) await run(boat, delay(before));
    await this.moveToAnim(boat, stop.position, distance / (Number(this.moveSpeed) || 500));
    if (after) await run(boat, delay(after));
    this.savePos(stop.position);
    blockInput(false);
    callback?.();
  }

  private keepManager(manager: itemsManagerMetaComponent): void {
    this.itemsManager ??= manager;
  }

  private listeners(): [event: string, handler: (...args: never[]) => void][] {
    return [
      ['animateYacht', this.animateYacht],
      ['animateYachtEnd', this.animateYachtEnd],
      [RoomEvents.ITEMS_UPDATED, this.keepManager],
    ] satisfies GlobalListener[];
  }
}
