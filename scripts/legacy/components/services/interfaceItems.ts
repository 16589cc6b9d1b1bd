import { type Component, director, type Node } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import { type ResourceName, resourcesEnum } from '#scripts/configs/general/resourcesEnum';

/** The interface item, a button or counter, to which a resource flies, by scene. `else`: in all others. */
interface Places {
  merge?: string;
  'board-game'?: string;
  else: string;
  /** For rewards that go to another board than the one that is played. */
  forOtherBoard?: Places;
}

/** In all other scenes, the resource flies to the button that opens the merge board. */
const orPlayButton = (places: Omit<Places, 'else'>): Places => ({ ...places, else: 'playMerge' });
const everywhere = (name: string, forOtherBoard?: string): Places => ({
  else: name,
  ...(forOtherBoard && { forOtherBoard: { else: forOtherBoard } }),
});

/** Points and levels of an event fly to its own button. */
const eventButtons: Partial<Record<ResourceName, string>> = {};
for (const [event, button] of [
  ['officeParty', 'officePartyInfo'],
  ['officePartyNew', 'officePartyNewInfo'],
  ['halloween', 'halloweenInfo'],
  ['xmas', 'xmasInfo'],
  ['christmas', 'christmasLevel'],
  ['swimDay', 'swimDayInfo'],
  ['cashDash', 'cashDashEventTask'],
  ['gardenParty', 'gardenPartyInfo'],
  ['makeover1', 'makeover1Info'],
  ['makeover2', 'makeover2Info'],
  ['makeover3', 'makeover3Info'],
  ['makeoverRudur1', 'makeoverRudur1Info'],
  ['makeoverRudur2', 'makeoverRudur2Info'],
  ['makeoverRudur3', 'makeoverRudur3Info'],
  ['autumnPass', 'autumnBattlePassEventInfo'],
  ['winterPass', 'winterBattlePassEventInfo'],
  ['midSeasonPass', 'midSeasonBattlePassEventInfo'],
  ['springPass', 'springBattlePassEventInfo'],
  ['summerPass', 'summerBattlePassEventInfo'],
  ['newYear', 'newYearInfo'],
] as const) {
  eventButtons[`${event}Point`] = button;
  eventButtons[`${event}Level`] = button;
}

const places: Partial<Record<ResourceName, Places>> = {
  crystal: everywhere('crystals'),
  money: everywhere('money'),
  cup: everywhere('cup'),
  energy: everywhere('energy', 'homeButton'),
  eventEnergy: everywhere('eventEnergy', 'homeButton'),
  experienceLevel: everywhere('experience', 'homeButton'),
  experiencePoint: everywhere('experience', 'homeButton'),
  furnitureItem: everywhere('openItemsShop'),
  snowflake: everywhere('snowflake'),
  mergeItem: orPlayButton({
    merge: 'storageButton',
    forOtherBoard: { merge: 'backButton', else: 'homeButton' },
  }),
  inventorySlot: orPlayButton({ merge: 'inventoryButton' }),
  artGalleryPoint: orPlayButton({ merge: 'artGalleryInfo' }),
  artGallery2025Point: orPlayButton({ merge: 'artGallery2025Info' }),
  photoGalleryPoint: orPlayButton({ merge: 'photoGalleryInfo' }),
  // The button's id is misspelt.
  preciseThrowDarts: orPlayButton({ merge: 'presiceThrowInfo' }),
  boardGamePassPoint: orPlayButton({ 'board-game': 'openBoardGameBattlePass' }),
  springBoardGamePassPoint: orPlayButton({ 'board-game': 'openSpringBoardGameBattlePass' }),
  summerBoardGamePassPoint: orPlayButton({ 'board-game': 'openSummerBoardGameBattlePass' }),
  autumnBoardGamePassPoint: orPlayButton({ 'board-game': 'openAutumnBoardGameBattlePass' }),
  winterBoardGamePassPoint: orPlayButton({ 'board-game': 'openWinterBoardGameBattlePass' }),
  boardGameDiceRoll: orPlayButton({ merge: 'dices', 'board-game': 'dices' }),
  springBoardGameDiceRoll: orPlayButton({ merge: 'springdices', 'board-game': 'dices' }),
  summerBoardGameDiceRoll: orPlayButton({ merge: 'summerdices', 'board-game': 'dices' }),
  autumnBoardGameDiceRoll: orPlayButton({ merge: 'autumndices', 'board-game': 'dices' }),
  winterBoardGameDiceRoll: orPlayButton({ merge: 'winterdices', 'board-game': 'dices' }),
};

const defaultPlaces = orPlayButton({ merge: 'backButton' });

const galleryPoints: number[] = [
  resourcesEnum.artGalleryPoint,
  resourcesEnum.artGallery2025Point,
  resourcesEnum.photoGalleryPoint,
];

/** The scene's name, such as "main" or "merge". */
export const getLocation = (): string => director.scene?.name ?? '';

function galleryItem(resource: number): string {
  if (resource === resourcesEnum.crystal) return 'crystals';
  return galleryPoints.includes(resource) ? 'artGalleryIcon' : 'backButton';
}

/** Returns the name of the interface item to which the resource flies. */
export function getInterfaceItemName(resource: number, isForOtherBoard = false): string {
  const scene = getLocation();
  if (scene === 'art-gallery') return galleryItem(resource);
  const name = config.general.resources[resource] as ResourceName | undefined;
  const button = name && eventButtons[name];
  if (button) return button;
  const itemPlaces = (name && places[name]) || defaultPlaces;
  const chosen = (isForOtherBoard && itemPlaces.forOtherBoard) || itemPlaces;
  return chosen[scene as 'merge' | 'board-game'] ?? chosen.else;
}

/** Looks through the whole scene. */
export function getVisibleInterfaceItems(): Component[] {
  const items = director.scene?.getComponentsInChildren('interfaceItemComponent') ?? [];
  return items.filter(({ node }) => node.activeInHierarchy);
}

/** Returns the last visible item with that name, or false. */
export function getInterfaceItemNodeByName(id: string, among = getVisibleInterfaceItems()): Node | false {
  return among.findLast((item) => 'id' in item && item.id === id)?.node ?? false;
}
