import { resourcesEnum } from '../../general/resourcesEnum';
import { type DecoratedRoom, roomTaskLists } from '../../roomTasksMetaConfigs/roomTaskLists';
import { eventRooms } from '../eventRooms';
import { itemGroups } from '../itemGroups';
import { itemFeatures } from '../itemVocabulary';
import type { MetaTask, RoomItemDefinition } from '../roomRecord';
import { rooms } from '../rooms';
import { type Kind, kinds, singleWithPanelBelow } from './kinds';
import { isSharedGroup, thingOf } from './things';

export interface NamedItem {
  name: string;
  item: RoomItemDefinition;
}

interface Placing {
  features: number[];
  places: number[];
}

/** Prefixes of item names that can't be made from the key of the room. */
const prefixes: Partial<Record<DecoratedRoom, string>> = {
  officeStudio: 'House_Studio_Office',
  desertHouse: 'House_Desert',
};
/** The three rooms of a makeover share their clothes, which are named after the series. */
const wardrobes: Record<string, DecoratedRoom[]> = {
  Makeover: ['makeoverRoom1', 'makeoverRoom2', 'makeoverRoom3'],
  Makeover2: ['makeoverRudurRoom1', 'makeoverRudurRoom2', 'makeoverRudurRoom3'],
};

/** For example "House_Cat_Cafe" for `catCafe`. */
function prefixOf(room: DecoratedRoom): string {
  const wardrobe = Object.keys(wardrobes).find((name) => wardrobes[name].includes(room));
  return wardrobe ?? prefixes[room] ?? `House${room.replace(/^[a-z]|[A-Z]/g, (c) => `_${c.toUpperCase()}`)}`;
}

function roomsOf(room: DecoratedRoom): number[] {
  const wardrobe = Object.values(wardrobes).find((list) => list.includes(room));
  const lookalikes = Object.entries(eventRooms).filter(([, options]) => options.looksLike === room);
  const all = [...(wardrobe ?? [room]), ...lookalikes.map(([key]) => key as DecoratedRoom)];
  return all.map((key) => rooms[key]);
}

const { forceBottomMinishop, singletonInHisGroup, mirrorable, movable } = itemFeatures;
const none: never[] = [];

type Price = Pick<RoomItemDefinition, 'cost' | 'freeModeCost' | 'resource' | 'notSpending'>;

const roundToTen = (amount: number) => Math.round(amount / 10) * 10;
const reward = (task: MetaTask, type: number) =>
  task.rewards.find((entry) => entry.type === type)?.amount ?? 0;

function priceOf(task: MetaTask, kind: Kind): Price {
  // `cost` is the event level that the player must have. Its resource is that of the task, since rooms of two
  // events may share the item.
  if (task.notSpending) return { cost: task.price ?? 0, freeModeCost: 0, notSpending: true };
  // The winter fair has a currency of its own, and asks for five of it for each point that the task pays.
  const points = reward(task, resourcesEnum.newYearPoint);
  if (points) return { cost: 5 * points, freeModeCost: 0, resource: resourcesEnum.snowflake };
  const { cost } = kinds[kind];
  return { cost, freeModeCost: roundToTen(cost / 2), resource: resourcesEnum.money };
}

/**
 * Saved games contain this id. It is made of the room id plus 1, the item group and the variant: 20091 is the
 * first armchair (group 9) of room 1. Ids below 10000 belong to items that are numbered by hand.
 */
const configIdOf = (room: DecoratedRoom, group: number, variant: number) =>
  (rooms[room] + 1) * 10_000 + group * 10 + variant;

/**
 * Furniture whose group belongs to this room alone stays where it was drawn. In the first room, the strip of
 * variants is always at the lower edge.
 */
function placingOf(room: DecoratedRoom, task: MetaTask, kind: Kind): Placing {
  const { features, places = [] }: Partial<Placing> & { features: number[] } = kinds[kind];
  const drawnInPlace = !isSharedGroup(task.itemsGroups[0]);
  if (drawnInPlace && features.includes(movable)) return { features: singleWithPanelBelow, places: [] };
  if (room !== 'officeFrontYard' || features.includes(forceBottomMinishop)) return { features, places };
  return { features: [...features, forceBottomMinishop], places };
}

interface Family {
  name: string;
  room: DecoratedRoom;
  /** `room`, and others that have the same furniture. */
  inRooms: number[];
  task: MetaTask;
  /** Two tasks ask for the group, so one item must not replace the other. */
  paired: boolean;
}

/**
 * Returns the initial item and those to choose from. Written out field by field for speed: there are
 * thousands of items, and the game's start waits for them.
 */
function variantsOf({ name, room, inRooms, task, paired }: Family): NamedItem[] {
  const { kind, thing } = thingOf(task);
  const { layer, shop } = kinds[kind];
  const { features, places } = placingOf(room, task, kind);
  const price = priceOf(task, kind);
  const group = task.itemsGroups[0];
  const isUnderwear = thing === 'Underwear';
  const lastVariant = isUnderwear ? 6 : 3;
  // `mirrorable` replaces `singletonInHisGroup` because the panel in which the player accepts or rejects an
  // item only opens for items with one of the `panelFeatures`.
  const variantFeatures = paired
    ? features.map((feature) => (feature === singletonInHisGroup ? mirrorable : feature))
    : features;
  const shopList = [shop];

  const items: NamedItem[] = [];
  for (let variant = 0; variant <= lastVariant; variant++) {
    // The item that is there before the player chooses belongs to no task's group, so that no task counts it.
    const isInitial = variant === 0;
    // One armchair of each group has to be unlocked with crystals or an ad.
    const isLocked = thing === 'Armchair' && variant === 3 && !price.notSpending;
    const item: RoomItemDefinition = {
      configId: configIdOf(room, group, variant),
      component: 'default',
      group: isInitial ? (isUnderwear ? itemGroups.defaultUnderwear : itemGroups.default) : group,
      rooms: inRooms,
      features: isInitial ? none : variantFeatures,
      layer,
      places: isInitial ? none : places,
      shopGroups: isInitial ? none : shopList,
      isLocked: isLocked ? 1 : 0,
      unlockCost: isLocked ? 5 : 0,
      canUnlockByAds: isLocked ? 1 : 0,
      unlockResource: resourcesEnum.crystal,
      points: 0,
      cost: isInitial ? 0 : price.cost,
      freeModeCost: isInitial ? 0 : price.freeModeCost,
      availableInFreeMode: 0,
      resource: price.resource,
    };
    if (price.notSpending) item.notSpending = true;
    items.push({ name: `${name}_${variant}`, item });
  }
  return items;
}

function furnitureOf(room: DecoratedRoom): NamedItem[] {
  const prefix = prefixOf(room);
  const inRooms = roomsOf(room);
  const families = new Map<number, Family>();
  const familyCounts = new Map<string, number>();
  for (const task of Object.values(roomTaskLists[room].tasks)) {
    const [group] = task.itemsGroups;
    if (group === undefined) continue;
    const existing = families.get(group);
    if (existing) {
      existing.paired = true;
      continue;
    }
    const { thing } = thingOf(task);
    const count = (familyCounts.get(thing) ?? 0) + 1;
    familyCounts.set(thing, count);
    const name = `${prefix}_${thing}${count > 1 ? count : ''}`;
    families.set(group, { name, room, inRooms, task, paired: false });
  }
  return [...families.values()].flatMap(variantsOf);
}

/** For everything that the rooms' tasks ask for: the initial item and at least three to choose from. */
export const roomFurniture: NamedItem[] = (Object.keys(roomTaskLists) as DecoratedRoom[])
  .filter((room) => !eventRooms[room]?.looksLike)
  .flatMap(furnitureOf);
