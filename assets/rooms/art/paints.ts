/** From the lit side to the one in shade. */
export type Paint = readonly [light: string, base: string, deep: string];

/** Materials: woods, metals, cloth or lacquer in the colours of the game, and grounds such as grass. */
export const paints = {
  oak: ['#f0c088', '#d99a5b', '#a9683a'],
  honey: ['#ffd596', '#eeb05c', '#bd7a34'],
  walnut: ['#b57a50', '#8c5535', '#5f3623'],
  birch: ['#fbe9c8', '#eccf9f', '#c49e6c'],
  white: ['#ffffff', '#f8eedf', '#d8c5ae'],
  cream: ['#fff8e4', '#f9e4bd', '#d9b98a'],
  gold: ['#fff0a8', '#f5c44e', '#bd8320'],
  copper: ['#ffc7a0', '#e08a5c', '#a3522f'],
  steel: ['#eef4f5', '#c3d0d6', '#8a9aa6'],
  dark: ['#7b6a7c', '#52445a', '#352b3f'],
  coral: ['#ff9f8a', '#f2705f', '#c2474a'],
  blush: ['#ffd9dc', '#f8aebb', '#d37c92'],
  rose: ['#ff9dba', '#ea6690', '#b43e6c'],
  mustard: ['#ffdc7a', '#f2b53c', '#c07f22'],
  peach: ['#ffdcb8', '#fbb98a', '#d98a5e'],
  sage: ['#cfe3b4', '#9fc48a', '#6c9668'],
  green: ['#9fd688', '#62ae62', '#3c7d50'],
  mint: ['#d3f5e2', '#9bdcc2', '#62ab98'],
  teal: ['#86dccb', '#3fa99b', '#287a78'],
  sky: ['#cfeefb', '#8fcdea', '#5a98c4'],
  blue: ['#8cc3f2', '#4d8fd6', '#3163a6'],
  navy: ['#7088b8', '#445b92', '#2c3c69'],
  lilac: ['#e8dafb', '#c2a6ec', '#9175c4'],
  plum: ['#b886c4', '#87539b', '#5b3474'],
  brick: ['#e8a184', '#c9705a', '#994a42'],
  grass: ['#c4e67c', '#93cd5e', '#5fa24a'],
  sand: ['#fff0c8', '#f6dca2', '#d9b273'],
  snow: ['#ffffff', '#edf5fb', '#b9d0e4'],
  stone: ['#ece5dc', '#cfc5bb', '#9c9093'],
  water: ['#b8f0f2', '#6fd0de', '#3d9cc0'],
  wine: ['#c9627a', '#963a56', '#62233f'],
  // For old things, after years of dust and sun.
  drab: ['#cdbda3', '#a8957a', '#7b6a55'],
  shabby: ['#b5a084', '#8f7860', '#655242'],
  faded: ['#c9b9b0', '#a3928d', '#776869'],
} satisfies Record<string, Paint>;

export type PaintName = keyof typeof paints;
