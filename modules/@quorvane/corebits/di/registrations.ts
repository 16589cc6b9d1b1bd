/**
 * The keys that recipes may refer to, with their types. A program adds its own:
 * `declare module '@quorvane/corebits' { interface Registrations { … } }`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: programs add the lines
export interface Registrations {}

export type RegisteredName = keyof Registrations;
