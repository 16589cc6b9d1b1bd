/** Ids of the actions that offer the season passes for sale. Only tables name them. */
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
