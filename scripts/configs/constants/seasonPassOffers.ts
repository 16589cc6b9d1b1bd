/** Ids of the actions that sell the season passes, named only by event pages and tables of actions. */
export const seasonPassOffers = {
  Spring: 'battlePass:offerSpring',
  Summer: 'battlePass:offerSummer',
  Autumn: 'battlePass:offerAutumn',
  Winter: 'battlePass:offerWinter',
} as const;

declare module '@quorvane/playrig' {
  interface ActionIds {
    seasonPassOffers: (typeof seasonPassOffers)[keyof typeof seasonPassOffers];
  }
}
