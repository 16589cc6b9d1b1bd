import {
  Component,
  delay,
  type GlobalListener,
  globalEvents,
  globals,
  type Node,
  run,
  Skeleton,
} from '@quorvane/stage';
import { ask } from '#scripts/common/ask';
import { config } from '#scripts/configs/config';
import type { TaskActionRequest } from '#scripts/meta/modules/meta-tasks/startTask';
import { onScreen } from '../meta/items/AnimatedItem';
import { baseItemMetaComponent } from '../meta/items/baseItemMetaComponent';
import { playOnce } from '../meta/items/taskAnimations/playOnce';
import { ACTION_TASKS, RoomEvents } from '../meta/RoomEvents';
import { fountainParts, type House_Artist_Garden_Fountain_Part } from './House_Artist_Garden_Fountain_Part';

type Part = House_Artist_Garden_Fountain_Part;

interface CheckOptions {
  /** The item that is being removed. Nothing happens unless it is a part of the fountain. */
  item?: baseItemMetaComponent;
  /** Whether the water runs. If left out, the room's fountain task decides. */
  state?: boolean;
  /** Checks the water without an `item`. */
  forAll?: boolean;
}

/** Lets the water run once the room's fountain task is done. */
export abstract class FountainController extends Component {
  /** Whether the water is on; not known at first. */
  state: boolean | undefined = undefined;
  /** What the names of the fountain's items begin with. */
  protected abstract readonly prefix: string;
  /** When the water starts, a puff appears at the part whose `partType` begins with this. */
  protected readonly jetType: string = '1';

  override onLoad(): void {
    for (const [event, handler] of this.listeners()) globalEvents.on(event, handler, this);
  }

  /** Carries out the fountain task: a puff appears, and out of it comes the water. */
  activateFountain({ onEnd }: TaskActionRequest = {}): void {
    const jet = fountainParts().find(({ partType }) => partType.startsWith(this.jetType));
    const pos = onScreen(itemOf(jet?.node)?.position ?? { x: 0, y: 0 });
    const effect = { name: 'furnitureSpawn', type: 'play', zIndex: 1, pos };
    void run(this.node, delay(0.2))
      .then(() => ask(RoomEvents.PLAY_PARTICLE, (done) => [{ ...effect, onEnd: done }]))
      .then(() => onEnd?.());
    void run(this.node, delay(0.4)).then(() => this.showWaterInArtistsFountain({ state: true }));
  }

  itemsUpdated(): void {
    this.checkFountain({ forAll: true });
  }

  checkFountain({ item, state, forAll }: CheckOptions = {}): void {
    const name = item && config.meta.items[item.itemConfig];
    if (forAll || (typeof name === 'string' && name.startsWith(this.prefix)))
      this.showWaterInArtistsFountain({ state: state ?? isFountainTaskDone() });
  }

  /** Turns the water on or off; despite its name, in any room's fountain. Nobody sends its event yet. */
  showWaterInArtistsFountain({ state = false }: { state?: boolean } = {}): void {
    const parts = fountainParts();
    const hasChanged = this.hasChanged(parts);
    if (state === this.state && !hasChanged) return;
    this.state = state;
    for (const part of parts)
      for (const water of part.water) {
        water.active = state;
        const skeleton = water.getComponent(Skeleton);
        const [appear, idle] = this.animationsOf(part, water);
        if (state && skeleton) playOnce(skeleton, appear, () => skeleton.setAnimation(0, idle, true));
      }
  }

  /** Whether the parts have changed since the last call, so that the water must be started anew. */
  protected hasChanged(_parts: readonly Part[]): boolean {
    return false;
  }

  protected animationsOf(_part: Part, _water: Node): [appear: string, idle: string] {
    return ['appear', 'idle'];
  }

  private listeners(): [event: string, handler: (...args: never[]) => void][] {
    return [
      [`${ACTION_TASKS}activateFountain`, this.activateFountain],
      ['showWaterInArtistsFountain', this.showWaterInArtistsFountain],
      [RoomEvents.CHECK_COMPOSITE, this.checkFountain],
      [RoomEvents.ITEMS_UPDATED, this.itemsUpdated],
      [RoomEvents.PANEL_CLOSED, this.itemsUpdated],
    ] satisfies GlobalListener[];
  }
}

/** Returns the room's item that a part belongs to. */
function itemOf(part: Node | null | undefined): Node | null {
  let node = part ?? null;
  while (node && !node.getComponent(baseItemMetaComponent)) node = node.parent;
  return node;
}

function isFountainTaskDone(): boolean {
  const room = globals.currentRoom;
  const tasks = Object.entries(config.meta.roomsConfig[room?.configId ?? -1]?.tasks ?? {});
  const [id] = tasks.find(([, { name }]) => name === 'activateFountainMetaTask') ?? [];
  return id !== undefined && room?.tasks?.[Number(id)]?.completed === true;
}
