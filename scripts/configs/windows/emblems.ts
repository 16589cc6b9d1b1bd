/** The colours of events' windows. `tools/art/ui` paints frames, wallpapers and bars in them. */
export const seasonTones = ['pink', 'yellow', 'orange', 'blue', 'purple', 'green', 'red'] as const;
export type SeasonTone = (typeof seasonTones)[number];

/** The events that have an emblem, each with the colour of its windows. */
export const seasons = {
  officeParty: 'purple',
  officePartyNew: 'purple',
  gardenParty: 'green',
  halloween: 'purple',
  xmas: 'red',
  newYear: 'blue',
  easter: 'yellow',
  swimDay: 'blue',
  artGallery: 'pink',
  photoGallery: 'orange',
  makeover: 'pink',
  makeoverRudur: 'blue',
  longOrder: 'orange',
  rudurLongOrder: 'pink',
  evaLongOrder: 'purple',
  boardGame: 'red',
  cashDash: 'green',
  preciseThrow: 'orange',
  championship: 'blue',
  springBattlePass: 'pink',
  summerBattlePass: 'yellow',
  autumnBattlePass: 'orange',
  winterBattlePass: 'blue',
  midSeasonBattlePass: 'purple',
} as const satisfies Record<string, SeasonTone>;

/** Any event with an emblem, not only those of a season of the year. */
export type Season = keyof typeof seasons;

/** Large pictures of what a window is about. `tools/art/emblems.ts` draws them. */
export const emblems = [
  ...(Object.keys(seasons) as Season[]),
  'captainJettyChapter',
  'surferWeddingChapter',
  'rudurGalleryChapter',
  'oldTheatreChapter',
  'musicBarChapter',
  'hourglass',
  'letter',
  'present',
  'chapter',
] as const;

export type Emblem = (typeof emblems)[number];
