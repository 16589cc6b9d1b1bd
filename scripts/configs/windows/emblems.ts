/** Large pictures of what a window celebrates. `tools/art/emblems.ts` draws them. */
export const emblems = [
  ...(['officeParty', 'officePartyNew', 'gardenParty', 'halloween', 'xmas', 'newYear'] as const),
  ...(['easter', 'swimDay', 'artGallery', 'photoGallery', 'makeover', 'makeoverRudur'] as const),
  ...(['longOrder', 'rudurLongOrder', 'evaLongOrder', 'boardGame', 'cashDash', 'preciseThrow'] as const),
  ...(['captainJettyChapter', 'surferWeddingChapter', 'rudurGalleryChapter'] as const),
  ...(['oldTheatreChapter', 'musicBarChapter', 'hourglass', 'letter', 'present', 'chapter'] as const),
] as const;

export type Emblem = (typeof emblems)[number];
