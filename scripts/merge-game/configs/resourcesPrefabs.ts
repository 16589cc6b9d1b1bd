const names = [
  'cell',
  'autogeneratorIcon',
  'bubble',
  'closedChest',
  'lightning',
  'mergeHintGlowAnim',
  'mergeGlowAnim',
  'landingAnim',
  'findEntityGlowAnim',
  'timerSkipAnim',
  'task',
  'timer',
  'timerBar',
  'web',
  'entity',
  'lockByEntity',
  'lockingEntity',
  'broken',
  'generatorAnim',
  'autogeneratorAnim',
  'bubbleAd',
  'lockByFuel',
  'chargeable',
  'accumulator',
  'maxLevel',
  'eventInfoDecorator',
  'resourceAnim',
  'cellTask',
] as const;

type PrefabName = (typeof names)[number];

/**
 * Names of the things drawn on a board, each mapped to the prefab that draws it. Here both names are
 * equal, but the new year board has cells of its own.
 */
export const resourcesPrefabs = Object.fromEntries(names.map((name) => [name, name])) as Readonly<
  Record<PrefabName, string>
>;
