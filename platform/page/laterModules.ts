/** Windows and scenes that nobody sees in his first minute, together with what they are made of. */
export const laterModules: Readonly<Record<string, unknown>> = import.meta.glob(
  ['./resources/**/*.ts', './event-collection-game/*.ts'],
  { base: '../../assets', eager: true },
);
