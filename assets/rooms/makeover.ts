import {
  Component,
  component,
  director,
  globalEvents,
  make,
  type Node,
  node,
  type Skeleton,
  Sprite,
  type SpriteFrame,
  vec2,
} from '@quorvane/stage';
import { pauseWith } from '#scripts/common/waits';
import { config } from '#scripts/configs/config';
import type { MetaItemName } from '#scripts/configs/meta/metaItemsEnum';
import { baseItemMetaComponent } from '#scripts/legacy/components/meta/items/baseItemMetaComponent';
import { itemMetaComponent } from '#scripts/legacy/components/meta/items/itemMetaComponent';
import type { itemsManagerMetaComponent } from '#scripts/legacy/components/meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '#scripts/legacy/components/meta/RoomEvents';
import {
  deactivateItemsOnStartMetaComponent,
  ItemInfo,
} from '#scripts/legacy/components/meta/rooms/deactivateItemsOnStartMetaComponent';
import { MakeoverEvents } from '#scripts/legacy/components/room-scene/rooms/MakeoverEvents';
import { makeoverBlinkMetaComponent } from '#scripts/legacy/components/room-scene/rooms/makeoverBlinkMetaComponent';
import { makeoverMakeupMetaComponent } from '#scripts/legacy/components/room-scene/rooms/makeoverMakeupMetaComponent';
import { makeoverPodiumMetaComponent } from '#scripts/legacy/components/room-scene/rooms/makeoverPodiumMetaComponent';
import { makeoverShowerMetaComponent } from '#scripts/legacy/components/room-scene/rooms/makeoverShowerMetaComponent';
import { detailOf, type RoomDesign, spotOf } from './art/design';
import type { Spot } from './art/space';
import type { StoryParts } from './decoratedRoom';
import { thingOf } from './itemNames';
import { frameAt, piece, skeletonAt } from './pieces';

/** In front of everything that somebody can wear. */
const OVER_CLOTHES = 16_900;

/** A layer that the story puts on with one task and takes off with another. */
interface Layer {
  item: MetaItemName;
  fromTask?: number;
  untilTask?: number;
}

/** Hides a towel as soon as the player puts on something below it, on trial or for good. */
@component('makeoverTowel')
class Towel extends Component {
  /** What the towel covers. */
  over = 'Underwear';
  /** The room's items manager, which only some of the events below pass on. */
  private manager: itemsManagerMetaComponent | null = null;

  override onLoad(): void {
    for (const event of [RoomEvents.ITEMS_UPDATED, RoomEvents.BEFORE_UPDATE_ITEMS])
      globalEvents.on(event, this.updateOpacity, this);
    // This event doesn't pass the manager. If the player has chosen nothing, the towel comes back.
    globalEvents.on(RoomEvents.PANEL_CLOSED, () => this.updateOpacity(), this);
  }

  private updateOpacity(manager = this.manager): void {
    this.manager = manager;
    const isChosen = Object.values(manager?.placedItems ?? {}).some(({ itemConfigId }) => {
      const { thing, variant } = thingOf(String(config.meta.items[itemConfigId]));
      // Variant 0 is what the person wears before the player chooses.
      return thing === this.over && Number(variant) > 0;
    });
    this.node.opacity = isChosen ? 0 : 255;
  }
}

/** Returns the component that a towel needs, and nothing for any other layer. */
const towelOver = (item: MetaItemName): Component[] => {
  if (item.includes('HeadTowel')) return [make(Towel, { over: 'Hair' })];
  return item.includes('Towel') ? [make(Towel)] : [];
};

const skeleton = (room: string, name: string, defaultAnimation = ''): Skeleton =>
  skeletonAt(`room-${room}/scene/${name}`, defaultAnimation);

/**
 * These layers belong to the room from the start. Each appears when the task `fromTask` is done, and
 * disappears with `untilTask`. What is built here decides what the person wears when the room loads; during a
 * task, `room-scene/story/makeovers.ts` fades the layers in and out.
 */
export function storyLayers(layers: readonly Layer[]): StoryParts {
  const parts = layers.map(({ item, fromTask = 0, untilTask = 0 }) => {
    const itemConfig = Number(config.meta.items[item]);
    const itemNode = node({
      name: item,
      components: [
        make(itemMetaComponent, { itemUid: item, preInstalled: true, itemConfig }),
        ...towelOver(item),
      ],
    });
    const info = new ItemInfo({
      itemNode,
      isDeactivateBeforeTask: fromTask > 0,
      deactivateBeforeTaskId: fromTask,
      isDeactivateAfterTask: untilTask > 0,
      deactivateAfterTaskId: untilTask,
    });
    return { itemNode, info };
  });
  const itemsToDeactivateOnStart = parts.map(({ info }) => info);
  return {
    nodes: parts.map(({ itemNode }) => itemNode),
    components: [make(deactivateItemsOnStartMetaComponent, { itemsToDeactivateOnStart })],
  };
}

/** Eyes that close now and then. They belong to a face, so that glasses and masks lie over them. */
export const blinking = (room: string) => (): { nodes: Node[] } => {
  const eyes = skeleton(room, 'blink', 'blink');
  // It would flutter until the first interval is over.
  eyes.loop = false;
  const blink = make(makeoverBlinkMetaComponent, { delay: 1, interval: 4, eyes });
  return { nodes: [node({ name: 'lids', components: [eyes, blink] })] };
};

/** The shower, and the tools for masks, perfume and powder. Each is visible only while it works. */
export function treatments(room: string, [x, y]: Spot): Node[] {
  const effect = (
    name: string,
    componentOf: (parts: { spine: Skeleton; spineNode: Node }) => Component,
  ): Node => {
    const spine = skeleton(room, name);
    const spineNode = node({ name, x, y, active: false, opacity: 0, components: [spine] });
    const components = [componentOf({ spine, spineNode })];
    // The component needs a node that stays active, or it would hear no events.
    return node({ name: `${name}-effect`, zIndex: OVER_CLOTHES, components, children: [spineNode] });
  };
  return [
    effect('shower', (parts) => make(makeoverShowerMetaComponent, parts)),
    effect('treatment', (parts) => make(makeoverMakeupMetaComponent, parts)),
  ];
}

/** How far the podium is from the middle of the screen: beside the window with the prize, which opens at once. */
const PODIUM_OFFSET = 770;

/** Adds the podium to the room. When its scene begins, only the dressed person remains visible. */
@component('makeoverPodiumStage')
class PodiumStage extends Component {
  /** Plays the scene. */
  show: makeoverPodiumMetaComponent | null = null;
  /** The picture of the person who gets dressed. It is part of the scenery, but stays visible. */
  figure: SpriteFrame | null = null;

  override onLoad(): void {
    const furniture = this.node.find('furniture');
    const { podiumBackground, podiumEffects } = this.show ?? {};
    if (!furniture || !podiumBackground || !podiumEffects) return;
    this.show!.items = furniture.find('items');
    furniture.insertChild(podiumBackground, 0);
    furniture.addChild(podiumEffects.node);
    globalEvents.on(MakeoverEvents.START_PODIUM, this.begin, this);
  }

  private begin(): Promise<void> {
    this.standAside();
    return this.clear();
  }

  /** Moves the stage aside. `show` moves the person there once everything has faded out. */
  private standAside(): void {
    const { items, podiumBackground } = this.show ?? {};
    const place = director.scene?.canvas.toWorld({ x: PODIUM_OFFSET, y: 0 });
    if (!place || !items?.parent || !podiumBackground) return;
    this.show!.itemsPosition = vec2(items.parent.toLocal(place).x, 0);
    podiumBackground.find('stage')!.x = podiumBackground.toLocal(place).x;
  }

  /** Hides the room's scenery once `show` has faded out everything, so that only the person comes back. */
  private async clear(): Promise<void> {
    await pauseWith(this, 0.2);
    for (const one of this.show?.items?.children ?? []) {
      const isWorn = one.getComponent(baseItemMetaComponent);
      if (!isWorn && one.getComponent(Sprite)?.spriteFrame !== this.figure) one.active = false;
    }
  }
}

/** The person in plain clothes, as before the player has chosen any. */
function plainFigure(room: string, design: RoomDesign): Node {
  const layers = Object.entries(design.things).map(([name, row]) => ({ picture: `things/${name}-0`, row }));
  const all = [{ picture: 'scene/figure', row: design.fixed['figure']! }, ...layers];
  return node({
    name: 'plainFigure',
    children: all.map(({ picture, row }) => {
      const [x, y] = spotOf(design, row);
      return piece({ picture: `room-${room}/${picture}`, x, y, scale: 1 / detailOf(row) });
    }),
  });
}

/** The parts of the scene at the end, in which the finished look is shown on a podium. */
export function podium(room: string, design: RoomDesign): Component[] {
  const podiumBackground = piece({ picture: `room-${room}/scene/podium`, scale: 2, active: false });
  const dirty = plainFigure(room, design);
  // The podium's picture is drawn at half the size of the room.
  dirty.scale = 0.5;
  podiumBackground.addChild(piece({ name: 'stage', picture: `room-${room}/scene/stage` }).addChild(dirty));
  const podiumEffects = skeleton(room, 'spotlights');
  // `PodiumStage` adds this node to the room.
  node({ name: 'spotlights', active: false, components: [podiumEffects] });
  const show = make(makeoverPodiumMetaComponent, { podiumBackground, podiumEffects, dirty });
  return [show, make(PodiumStage, { show, figure: frameAt(`room-${room}/scene/figure`) })];
}
