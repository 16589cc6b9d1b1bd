import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import { at, type Entry, heap, mark, own, plated, type Thing, tint, toLook, treasure } from './brush';
import type { Look } from './look';

const ruby = own('gem', '#f0365c');

/** The points of an event, and the badge that counts its levels. */
function event<Name extends string>(name: Name, paint: string, sign: Thing) {
  const looks: Record<string, Entry> = {
    [`${name}Point`]: plated(sign, paint, '#fff6e0'),
    [`${name}Level`]: [own('star', paint), at(sign, 0.5, 0.54, 0.46)],
  };
  return looks as Record<`${Name}${'Point' | 'Level'}`, Entry>;
}

/** Points and levels of a season's pass. */
function pass<Name extends string>(name: Name, paint: string, sign: Thing) {
  const looks: Record<string, Entry> = {
    [`${name}Point`]: own('medal', paint, at(sign, 0.5, 0.63, 0.4)),
    [`${name}Level`]: [
      at('crown', 0.5, 0.17, 0.44),
      at(own('stamp', paint, at(sign, 0.5, 0.5, 0.5)), 0.5, 0.57, 1.12),
    ],
  };
  return looks as Record<`${Name}${'Point' | 'Level'}`, Entry>;
}

/** Dice, ticket and pass of a season's board game. */
function boardGame<Name extends string>(name: Name, paint: string, sign: Thing) {
  const looks: Record<string, Entry> = {
    [`${name}DiceRoll`]: [
      at(tint('game-die', paint), 0.38, 0.4, 0.72, -12),
      at(tint('game-die', paint), 0.68, 0.7, 0.56, 14),
    ],
    [`${name}PremiumPlayer`]: ['ticket', at(sign, 0.74, 0.72, 0.44)],
  };
  return {
    ...(looks as Record<`${Name}${'DiceRoll' | 'PremiumPlayer'}`, Entry>),
    ...pass(`${name}Pass`, paint, 'game-die'),
  };
}

const announcement = (paint: string, sign: Thing): Entry => [
  at('megaphone', 0.46, 0.5, 0.9),
  at(own('star', paint), 0.76, 0.74, 0.46),
  at(sign, 0.76, 0.76, 0.22),
];

const entries: Readonly<Record<ResourceName, Entry>> = {
  money: 'coin',
  crystal: ruby,
  energy: own('bolt', '#ffc21f'),
  experienceLevel: plated('star', '#4fa5f2', '#ffe27a'),
  experiencePoint: { name: 'star', light: 1.14 },
  mergeItem: mark(own('carton', '#d6a066'), 'puzzle-piece', 0.68, 0.46),
  furnitureItem: own('armchair', '#2fb5aa'),
  realMoney: 'credit-card',
  advertising: ['television', at('play-button', 0.46, 0.54, 0.36)],
  inventorySlot: 'backpack',
  // Players own `money`, which they know as coins. This resource is only ever a picture.
  coin: heap('coin', 'coin', 'coin'),
  ...event('halloween', '#7a4fc9', 'jack-o-lantern'),
  snowflake: 'snowflake',
  ...event('christmas', '#3fa55a', 'bell'),
  eventEnergy: own('bolt', '#2f9bff'),
  ...event('valentine', '#ff86ac', 'red-heart'),
  ...event('officeParty', '#ff9f45', 'party-popper'),
  eventTimeDay: 'hourglass-not-done',
  ...event('cashDash', '#3f9d6c', 'dollar-banknote'),
  ...event('swimDay', '#4fb6e8', 'ring-buoy'),
  cup: 'trophy',
  trophy: treasure([at('trophy', 0.5, 0.58, 0.86), at('crown', 0.5, 0.16, 0.42)]),
  ...event('gardenParty', '#7fc96a', 'tropical-drink'),
  ...event('xmas', '#d9404f', 'christmas-tree'),
  ...event('newYear', '#5b6fe0', own('sparkler', '#ffc533')),
  artGalleryPoint: plated('artist-palette', '#4fa5f2', '#fff6e0'),
  freeUnlock: 'key',
  photoGalleryPoint: plated('camera', '#ffd06b', '#fff6e0'),
  ...pass('springPass', '#7fc96a', 'cherry-blossom'),
  ...pass('summerPass', '#2fb5c9', 'sun'),
  ...event('makeover1', '#ff9fc0', 'lipstick'),
  ...event('makeover2', '#9a78f2', 'dress'),
  ...event('makeover3', '#2fb5aa', 'high-heeled-shoe'),
  makeover2AnnouncementLevel: announcement('#9a78f2', 'dress'),
  makeover3AnnouncementLevel: announcement('#2fb5aa', 'high-heeled-shoe'),
  ...pass('autumnPass', '#e0803a', 'maple-leaf'),
  boardGameCrystal: tint(ruby, '#58b4f2'),
  ...boardGame('boardGame', '#ee5a5f', 'crown'),
  ...pass('winterPass', '#5fa8f0', 'snowflake'),
  ...event('makeoverRudur1', '#ff9f45', 'glasses'),
  ...event('makeoverRudur2', '#4fa5f2', 'womans-clothes'),
  ...event('makeoverRudur3', '#ee5a5f', 'wrapped-gift'),
  makeoverRudur2AnnouncementLevel: announcement('#4fa5f2', 'womans-clothes'),
  makeoverRudur3AnnouncementLevel: announcement('#ee5a5f', 'wrapped-gift'),
  ...boardGame('springBoardGame', '#7fc96a', 'cherry-blossom'),
  ...boardGame('summerBoardGame', '#ffc23d', 'sun'),
  ...boardGame('autumnBoardGame', '#e0803a', 'maple-leaf'),
  preciseThrowDarts: 'bullseye',
  ...event('officePartyNew', '#e05ad0', 'mirror-ball'),
  preciseThrowLevel: [own('star', '#ee5a5f'), at('bullseye', 0.5, 0.54, 0.46)],
  ...boardGame('winterBoardGame', '#6fb4f5', 'snowflake'),
  ...pass('midSeasonPass', '#b06bff', 'four-leaf-clover'),
  artGallery2025Point: plated('framed-picture', '#a98af5', '#fff6e0'),
};

export const resourceLooks = Object.fromEntries(
  Object.entries(entries).map(([name, entry]) => [name, toLook(entry)]),
) as Record<ResourceName, Look>;
