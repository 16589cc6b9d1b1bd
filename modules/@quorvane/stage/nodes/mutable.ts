/** Lets the layer itself write what everybody else may only read. */
export type Mutable<T> = { -readonly [K in keyof T]: T[K] };
