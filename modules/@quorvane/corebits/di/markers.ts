import type { AnyFunction, PlainRecord } from '../types';

/** Points at a registration, at a context entry or, without a key, at the container itself. */
export class InstanceReferenceDI {
  readonly self: boolean;

  constructor(
    readonly key: string | null = null,
    /** False for a context entry. */
    readonly absolute = true,
  ) {
    this.self = key === null;
  }
}

/** A value that is passed on exactly as it is. */
export class InstanceRawDI<T = unknown> {
  constructor(readonly value: T) {}
}

/** A record whose entries are each resolved. */
export class InstanceObjectDI {
  constructor(readonly value: PlainRecord) {}
}

/** Resolves to the result of calling the function with the resolved arguments. */
export class InstanceFunctionDI {
  constructor(
    readonly func: AnyFunction,
    readonly args: readonly unknown[],
  ) {}
}
