/** Drawing layers of a room, back to front. */
export const itemLayers = {
  backLayer1: 1,
  backLayer2: 2,
  backLayer3: 3,
  backLayer4: 4,
  backLayer5: 5,
  backLayer6: 6,
  backLayer7: 7,
  backLayer8: 8,
  backLayer9: 9,
  backLayer10: 10,
  backLayer11: 11,
  backLayer12: 12,
  backLayer13: 13,
  backLayer14: 14,
  backLayer15: 15,
  movingLayer: 16,
  frontLayer1: 17,
  frontLayer2: 18,
  frontLayer3: 19,
  frontLayer4: 20,
  frontLayer5: 21,
  frontLayer6: 22,
  frontLayer7: 23,
  frontLayer8: 24,
  frontLayer9: 25,
  frontLayer10: 26,
} as const;

const { backLayer3, backLayer5, backLayer12, backLayer14, movingLayer, frontLayer2 } = itemLayers;
/** Layers whose items count as lying at the bottom when panels and rewards look for a place. */
export const bottomItemLayers: readonly number[] = [
  backLayer3,
  backLayer5,
  backLayer12,
  backLayer14,
  movingLayer,
  frontLayer2,
];

/** Parts of a room where items can stand or hang. */
export const itemPlaces = {
  /** Nothing can stand here. */
  blocked: 0,
  top: 1,
  bottom: 2,
  front: 3,
  leftSide: 4,
  rightSide: 5,
  /** For items that can stand anywhere. */
  all: 10,
} as const;

/**
 * What the player may do with an item, and where the strip of its variants, the mini shop, appears. No code
 * asks for the features that turn, transform, improve, sell or delete an item.
 */
export const itemFeatures = {
  /** A new copy replaces the one in the room. */
  singleton: 1,
  /** A new item replaces those of its group. */
  singletonInHisGroup: 2,
  scalable: 3,
  movable: 4,
  rotatable: 5,
  mirrorable: 6,
  transformedHorizontally: 7,
  transformedVertically: 8,
  improvable: 9,
  canBeSold: 10,
  /** Only Christmas decorations show the button for it. */
  canBePutInStorage: 11,
  canBeDeleted: 12,
  /** Leans with the perspective of the room. */
  distortion: 13,
  /** Plays its sound and its animation when the player touches it. */
  interactable: 14,
  /** Keeps its size wherever it is moved. */
  notScalableOnMove: 15,
  disableMiniShop: 16,
  /** The mini shop offers no other variants. */
  singletonInMiniShop: 17,
  /** The mini shop appears at the lower edge, if the item is also in one of the `bottomItemLayers`. */
  bottomItem: 18,
  forceTopMinishop: 19,
  forceBottomMinishop: 20,
} as const;

const { singletonInHisGroup, canBePutInStorage, movable, scalable, mirrorable, interactable } = itemFeatures;
/** The control panel opens for items that have at least one of these. */
export const panelFeatures: readonly number[] = [
  singletonInHisGroup,
  canBePutInStorage,
  movable,
  scalable,
  mirrorable,
  interactable,
];

export const itemComponents = { default: 'default', character: 'character' } as const;

/** Tabs of a furniture shop that doesn't exist yet. The mini shop omits items that have no tab. */
export const shopGroups = {
  all: 1,
  walls: 2,
  floor: 3,
  windowsAndDoors: 4,
  lighting: 5,
  chairs: 6,
  tables: 7,
  storage: 8,
  plants: 9,
  bathroom: 10,
  decorations: 11,
  ceiling: 12,
  technics: 13,
  fireplace: 14,
  carpets: 15,
  fencing: 16,
  pavilions: 17,
  fountains: 18,
  paths: 19,
  beds: 20,
  toys: 21,
  petSupplies: 22,
  mailboxes: 23,
  kitchen: 24,
  forPet: 25,
  pillar: 26,
  christmas: 27,
  christmasStar: 28,
  christmasLighting: 29,
  christmasToys: 30,
} as const;

/** Markers that could point out tasks in a room. No room has any, and no code reads these ids. */
export const itemsMarkersIds = {
  floor: 1,
  walls: 2,
  ceiling: 3,
  sofas: 4,
  tables: 5,
  chairs: 6,
  armchairs: 7,
  blinds: 8,
  plantsWall: 9,
  carpets: 10,
  coffeeTables: 11,
  lighting: 12,
  plantsFloor: 13,
  shelves: 14,
  facade: 15,
  windows: 16,
  doors: 17,
  trees: 18,
  umbrella: 19,
  fountains: 20,
  outdoorLighting: 21,
  bushes: 22,
  flowers: 23,
  gardenFigures: 24,
  fireplace: 25,
  cupboard: 26,
  poufs: 27,
  tv: 28,
  gardenPath: 29,
  chairsExtra: 30,
  gardenFiguresExtra: 31,
  outdoorLightingExtra: 32,
  bushesExtra: 33,
  floorLamp: 34,
  standTV: 35,
  wallDecoration: 36,
} as const;
