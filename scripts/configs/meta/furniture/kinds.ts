import { itemFeatures, itemLayers, itemPlaces, shopGroups } from '../itemVocabulary';

interface KindOfFurniture {
  layer: number;
  /** The parts of the room where it can stand or hang. Left out for things that are drawn in their place. */
  places?: number[];
  features: number[];
  shop: number;
  /** Price in money, the same in every room except those of events. */
  cost: number;
}

const { backLayer1, backLayer2, backLayer3, backLayer4, backLayer5, backLayer6, backLayer7 } = itemLayers;
const { backLayer9, backLayer10, backLayer12, movingLayer, frontLayer1, frontLayer2 } = itemLayers;
const { top, bottom, front, leftSide, rightSide } = itemPlaces;
const { singletonInHisGroup, canBeSold, canBePutInStorage, forceBottomMinishop } = itemFeatures;
const { forceTopMinishop, movable, scalable, mirrorable } = itemFeatures;

/** Only one item of the group at a time: a new one replaces the old one. */
const single = [singletonInHisGroup, canBeSold];
export const singleWithPanelBelow = [...single, forceBottomMinishop];
const loose = [movable, scalable, mirrorable, canBePutInStorage, canBeSold];
const allWalls = [front, leftSide, rightSide];

const standing = (shop: number, cost: number): KindOfFurniture => ({
  layer: movingLayer,
  places: [bottom],
  features: loose,
  shop,
  cost,
});

/** Furniture that can't be moved. Its strip of variants stays at the lower edge, near the thumbs. */
const builtIn = (layer: number, shop: number, cost: number): KindOfFurniture => ({
  layer,
  features: singleWithPanelBelow,
  shop,
  cost,
});

export const kinds = {
  walls: {
    layer: backLayer2,
    places: allWalls,
    features: singleWithPanelBelow,
    shop: shopGroups.walls,
    cost: 120,
  },
  // Its places are those of the walls. They have no effect, as floors are drawn where they lie.
  floor: { layer: backLayer5, places: allWalls, features: single, shop: shopGroups.floor, cost: 70 },
  ceiling: {
    layer: backLayer1,
    places: [top],
    features: singleWithPanelBelow,
    shop: shopGroups.ceiling,
    cost: 90,
  },
  window: builtIn(backLayer6, shopGroups.windowsAndDoors, 110),
  door: builtIn(backLayer7, shopGroups.windowsAndDoors, 130),
  curtains: {
    layer: backLayer9,
    features: singleWithPanelBelow,
    shop: shopGroups.windowsAndDoors,
    cost: 70,
  },
  carpet: { layer: backLayer12, places: [bottom], features: loose, shop: shopGroups.carpets, cost: 140 },
  seat: standing(shopGroups.chairs, 220),
  table: standing(shopGroups.tables, 160),
  storage: standing(shopGroups.storage, 180),
  bed: standing(shopGroups.beds, 240),
  kitchen: builtIn(backLayer10, shopGroups.kitchen, 200),
  bath: builtIn(backLayer10, shopGroups.bathroom, 200),
  fireplace: builtIn(backLayer10, shopGroups.fireplace, 250),
  technics: standing(shopGroups.technics, 210),
  lamp: standing(shopGroups.lighting, 130),
  chandelier: {
    layer: frontLayer1,
    places: [top],
    features: singleWithPanelBelow,
    shop: shopGroups.lighting,
    cost: 150,
  },
  wallDecor: builtIn(backLayer4, shopGroups.decorations, 110),
  smallDecor: builtIn(frontLayer2, shopGroups.decorations, 100),
  figure: standing(shopGroups.decorations, 170),
  toy: standing(shopGroups.toys, 100),
  pet: standing(shopGroups.forPet, 150),
  clothes: builtIn(movingLayer, shopGroups.all, 0),
  /** Worn from the waist down, where a strip of variants at the bottom would hide it. */
  lowClothes: { ...builtIn(movingLayer, shopGroups.all, 0), features: [...single, forceTopMinishop] },
  plant: standing(shopGroups.plants, 90),
  fence: builtIn(backLayer6, shopGroups.fencing, 120),
  mailbox: builtIn(movingLayer, shopGroups.mailboxes, 90),
  // Lies at the lower edge itself, so the strip of variants isn't forced to be there.
  path: { layer: backLayer3, features: single, shop: shopGroups.paths, cost: 110 },
  fountain: builtIn(movingLayer, shopGroups.fountains, 230),
  building: builtIn(backLayer4, shopGroups.pavilions, 200),
} satisfies Record<string, KindOfFurniture>;

export type Kind = keyof typeof kinds;

/** Maps kinds to things, and things to the names of the tasks that ask for them. */
export type Things = Partial<Record<Kind, Record<string, string[]>>>;
