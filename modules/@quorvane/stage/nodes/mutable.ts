/** Lets this layer write fields that are read-only everywhere else. */
export type Mutable<T> = { -readonly [K in keyof T]: T[K] };
