/** Actions that sell the season passes. Only the tables use them. */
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
