/** What is built on each season's board, keyed by the season's folder. */
export const diceBuildings = {
  default: ['luna-park', 'cafe', 'tower', 'aqua-park'],
  spring: ['fountain', 'windmill', 'flower-shop', 'balloon'],
  summer: ['ice-cream', 'surfing', 'yacht', 'amusement-park'],
  autumn: ['farm', 'fair', 'camp', 'school'],
  winter: ['fairy-house', 'ice-rink', 'fairground', 'ski-resort'],
} as const;

export type DiceSeason = keyof typeof diceBuildings;
