/**
 * What a program registers, by its names: `declare module '@quorvane/corebits' { interface Registrations { .. } }`.
 * Recipes may only ask for these.
 */
// biome-ignore lint/suspicious/noEmptyInterface: programs add the lines
export interface Registrations {}

export type RegisteredName = keyof Registrations;
