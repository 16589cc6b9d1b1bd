/** Defers a look-up until its result is needed. */
export interface Getter<T> {
  get(): T;
}
