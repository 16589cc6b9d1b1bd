import type { OfferPicture } from '#assets/kit/hud/offerPictures';
import { at, type Entry, own, type Thing, toLook } from '#assets/merge/art/brush';
import type { Emblem } from '#scripts/configs/windows/emblems';
import type { BundleRecipes } from './recipe';

const sparkler = own('sparkler', '#ffc533');

/** A main thing with something smaller in front of it. */
const pair = (main: Thing, small: Thing): Entry => [at(main, 0.44, 0.45, 0.84), at(small, 0.75, 0.73, 0.48)];

const looks: Readonly<Record<Emblem, Entry>> = {
  officeParty: pair('party-popper', 'cupcake'),
  officePartyNew: pair('mirror-ball', 'party-popper'),
  gardenParty: pair('tropical-drink', 'musical-notes'),
  halloween: pair('jack-o-lantern', 'ghost'),
  xmas: pair('christmas-tree', 'wrapped-gift'),
  newYear: pair('snowman', sparkler),
  easter: pair('basket', 'hatching-chick'),
  swimDay: pair('ring-buoy', 'beach-with-umbrella'),
  artGallery: pair('framed-picture', 'artist-palette'),
  photoGallery: pair('framed-picture', 'camera-with-flash'),
  makeover: pair('dress', 'lipstick'),
  makeoverRudur: pair('womans-clothes', 'glasses'),
  longOrder: pair('cat', 'yarn'),
  rudurLongOrder: pair('birthday-cake', 'strawberry'),
  evaLongOrder: pair('teddy-bear', 'yo-yo'),
  boardGame: pair('game-die', 'crown'),
  cashDash: pair('money-with-wings', 'coin'),
  preciseThrow: pair('balloon', 'bullseye'),
  springBattlePass: pair('tulip', 'sports-medal'),
  summerBattlePass: pair('sunflower', 'sports-medal'),
  autumnBattlePass: pair('maple-leaf', 'sports-medal'),
  winterBattlePass: pair('gloves', 'sports-medal'),
  midSeasonBattlePass: pair('four-leaf-clover', 'sports-medal'),
  championship: pair('trophy', 'sports-medal'),
  captainJettyChapter: pair('sailboat', 'anchor'),
  surferWeddingChapter: pair('bouquet', 'ring'),
  rudurGalleryChapter: pair('framed-picture', 'ribbon'),
  oldTheatreChapter: pair('performing-arts', 'admission-tickets'),
  musicBarChapter: pair('saxophone', 'microphone'),
  hourglass: 'hourglass-not-done',
  chapter: 'open-book',
  letter: 'love-letter',
  present: 'wrapped-gift',
};

/** Things in the pictures of the opening story (`assets/resources/scenes/intro.ts`). */
const opening: Readonly<Record<string, Entry>> = {
  phone: 'mobile-phone',
  ringing: 'telephone',
  napkin: 'memo',
  ball: 'mirror-ball',
  notes: 'musical-notes',
  cap: 'graduation-cap',
  plan: 'triangular-ruler',
};

/** Pictures on the buttons of offers. */
const offers: Readonly<Record<OfferPicture, Entry>> = {
  starter: 'wrapped-gift',
  limited: pair('shopping-bags', 'alarm-clock'),
  gardenParty: 'tropical-drink',
  halloween: 'jack-o-lantern',
  xmas: 'christmas-tree',
  newYear: sparkler,
  swimDay: 'ring-buoy',
  gallery: 'artist-palette',
  photos: 'camera-with-flash',
  makeover: 'lipstick',
  makeoverRudur: 'glasses',
  longOrder: 'yarn',
  summersEnd: 'beach-with-umbrella',
  adventure: 'compass',
  ads: 'clapper-board',
  cinema: 'popcorn',
  thanksgiving: 'maple-leaf',
  blackFriday: 'label',
  chineseNewYear: 'red-envelope',
  patrickDay: 'four-leaf-clover',
  daily: 'package',
  championship: 'sports-medal',
  officeParty: 'mirror-ball',
  easter: 'hatching-chick',
  cards: own('playcard', '#4fa5f2', at('star', 0.5, 0.5, 0.6)),
};

const drawn = (folder: string, things: Readonly<Record<string, Entry>>, size: number) =>
  Object.entries(things).map(([name, entry]) => [
    `ui/${folder}/${name}`,
    { width: size, height: size, look: toLook(entry) },
  ]);

/** Emblems of events and chapters, and the pictures of the opening story and of offers. */
export const emblemSets = (): BundleRecipes[] => [
  {
    bundle: 'resources',
    pictures: Object.fromEntries([
      ...drawn('emblems', looks, 320),
      ...drawn('opening', opening, 256),
      ...drawn('offers', offers, 128),
    ]),
  },
];
