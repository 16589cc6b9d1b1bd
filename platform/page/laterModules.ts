/**
 * All windows and scenes, together with what they are made of. `gameModules` has already loaded those that
 * are needed first, so this only fetches what nobody sees in his first minute.
 */
export const laterModules: Readonly<Record<string, unknown>> = import.meta.glob(
  ['./resources/**/*.ts', './event-collection-game/*.ts'],
  { base: '../../assets', eager: true },
);
