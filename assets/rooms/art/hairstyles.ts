/** By the names that the wardrobes know: a portrait's hair and its colour. */
export const doraviHair = {
  plainHair: { top: 'straightAndStrand', colour: 'b4512a' },
  longHair: { top: 'curvy', colour: 'c8582c' },
  bobHair: { top: 'bob', colour: '8f2f3a' },
  bunHair: { top: 'bun', colour: 'e08a3c' },
} as const;

export const rudurHair = {
  plainHair: { top: 'dreads02', colour: '2a1a16' },
  curls: { top: 'fro', colour: '3a2420' },
  bandHair: { top: 'froBand', colour: '4a2030' },
  greatHair: { top: 'curly', colour: '5a3020' },
} as const;
