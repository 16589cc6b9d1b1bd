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

/** What is drawn on a board, and the prefab of the scene that it is drawn with. */
export const resourcesPrefabs = Object.fromEntries(names.map((name) => [name, name])) as Readonly<
  Record<PrefabName, string>
>;
