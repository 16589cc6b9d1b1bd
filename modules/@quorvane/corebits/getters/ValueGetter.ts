import type { Getter } from './Getter';

export class ValueGetter<T> implements Getter<T> {
  constructor(private readonly value: T) {}

  get(): T {
    return this.value;
  }
}
