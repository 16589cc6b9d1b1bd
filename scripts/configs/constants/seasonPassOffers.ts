/** Actions that sell the passes of the seasons; only the tables name them. */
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
