/**
 * A program adds the names it registers with `declare module '@quorvane/corebits' { interface Registrations {
 * .. } }`. Recipes may only refer to these names.
 */
// biome-ignore lint/suspicious/noEmptyInterface: programs add the lines
export interface Registrations {}

export type RegisteredName = keyof Registrations;
