import { resourcesEnum } from '../general/resourcesEnum';
import type { DecoratedRoom } from '../roomTasksMetaConfigs/roomTaskLists';
import { characters } from './characters';
import type { NamedItem } from './furniture/roomFurniture';
import { itemGroups } from './itemGroups';
import { itemFeatures, itemLayers, itemPlaces, shopGroups } from './itemVocabulary';
import type { RoomItemDefinition } from './roomRecord';
import { rooms } from './rooms';

type Group = keyof typeof itemGroups;

interface SpecialItem {
  /** Numbered by hand, below 10000. Saved games contain it. */
  id: number;
  group: Group;
  rooms: DecoratedRoom[];
}

/** Things that the stories and the events place by their names. */
const props = {
  House_Studio_Office_Cat: {
    id: 201,
    group: 'pet',
    rooms: ['officeStudio', 'officeParty', 'officePartyNew'],
  },
  // The scene in which the ribbon is cut looks for it, but nothing places it yet. The ribbon that players see
  // is a fixed part of the room.
  House_Captain_Jetty_RedRibbon: { id: 202, group: 'default', rooms: ['captainJetty'] },
  House_Sheikh_Room_ClosedPortrait_1: { id: 203, group: 'default', rooms: ['sheikhRoom'] },
  House_Sheikh_Room_OpenPortrait_1: { id: 204, group: 'default', rooms: ['sheikhRoom'] },
  ...makeoverLayers(301, 'Makeover', 'makeoverRoom1', {
    Dirty_1: 'group12',
    Acne_1: 'group13',
    HeadTowel_1: 'group14',
    Towel_1: 'group15',
    Mask_1: 'group16',
    Body_1: 'default',
  }),
  ...makeoverLayers(321, 'Makeover2', 'makeoverRudurRoom1', {
    Acne: 'group1',
    Underwear_Dirty: 'group2',
    HeadTowel: 'group7',
    Towel: 'group8',
    Mask: 'group11',
    Hair_Curlers: 'group12',
    Hair_Dirty: 'group13',
    Makeup_Dirty: 'group14',
    Body: 'group15',
  }),
} satisfies Record<string, SpecialItem>;

/**
 * Defines what a makeover's story puts on the client and takes off again. The event of
 * the next episode lists all these groups in `groupItemsDontСopy`, so that nothing is carried over.
 */
function makeoverLayers<Series extends string, Layer extends string>(
  firstId: number,
  series: Series,
  room: DecoratedRoom,
  layers: Record<Layer, Group>,
): Record<`${Series}_${Layer}`, SpecialItem> {
  const items = Object.entries<Group>(layers).map(([layer, group], index) => [
    `${series}_${layer}`,
    { id: firstId + index, group, rooms: [room] },
  ]);
  return Object.fromEntries(items);
}

interface ToySet {
  firstId: number;
  count: number;
  group: Group;
  crystals: number;
  newYearPoints: number;
  shop: number;
}

/** Sold in the toy shop of the new year. The number of each toy follows the name. */
const toys: Record<string, ToySet> = {
  House_Christmas_Courtyard_Toy: {
    firstId: 401,
    count: 20,
    group: 'christmasDecoration',
    crystals: 15,
    newYearPoints: 30,
    shop: shopGroups.christmasToys,
  },
  House_Christmas_Courtyard_Star: {
    firstId: 431,
    count: 3,
    group: 'christmasStar',
    crystals: 60,
    newYearPoints: 120,
    shop: shopGroups.christmasStar,
  },
  House_Christmas_Courtyard_Garland: {
    firstId: 441,
    count: 3,
    group: 'christmasGarland',
    crystals: 40,
    newYearPoints: 80,
    shop: shopGroups.christmasLighting,
  },
};

const define = ({ id, group, rooms: keys }: SpecialItem): RoomItemDefinition => ({
  configId: id,
  component: 'default',
  group: itemGroups[group],
  rooms: keys.map((key) => rooms[key]),
  features: [],
  layer: itemLayers.movingLayer,
  places: [],
  shopGroups: [],
  isLocked: 0,
  unlockCost: 0,
  canUnlockByAds: 0,
  unlockResource: resourcesEnum.crystal,
  points: 0,
  cost: 0,
  freeModeCost: 0,
  availableInFreeMode: 0,
  resource: resourcesEnum.money,
});

function toyItems([name, set]: [string, ToySet]): NamedItem[] {
  const { movable, scalable, canBePutInStorage, singletonInHisGroup } = itemFeatures;
  const loose = set.group === 'christmasDecoration';
  return Array.from({ length: set.count }, (_, index) => ({
    name: `${name}_${index + 1}`,
    item: {
      ...define({ id: set.firstId + index, group: set.group, rooms: ['christmasCourtyard'] }),
      features: loose ? [movable, scalable, canBePutInStorage] : [singletonInHisGroup, canBePutInStorage],
      layer: itemLayers.frontLayer3,
      places: loose ? [itemPlaces.front] : [],
      shopGroups: [shopGroups.christmas, set.shop],
      points: set.newYearPoints,
      cost: set.crystals,
      freeModeCost: set.crystals,
      resource: resourcesEnum.crystal,
    },
  }));
}

const characterItems: NamedItem[] = Object.entries(characters).map(([name, character]) => ({
  name,
  item: {
    ...define({ ...character, group: 'character' }),
    component: 'character',
    // The player may move any character. Each room has its own size for people, which they keep.
    features: [itemFeatures.movable, itemFeatures.notScalableOnMove],
    places: [itemPlaces.bottom],
  },
}));

const propItems: NamedItem[] = Object.entries(props).map(([name, prop]) => ({ name, item: define(prop) }));

export type SpecialItemName = keyof typeof characters | keyof typeof props;

export const specialItems: NamedItem[] = [
  ...characterItems,
  ...propItems,
  ...Object.entries(toys).flatMap(toyItems),
];
