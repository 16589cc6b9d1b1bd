/** Puts a look-up off until the thing is needed. */
export interface Getter<T> {
  get(): T;
}
