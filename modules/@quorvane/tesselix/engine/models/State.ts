import type { StateKey } from '../keys';

/** One of the world's states, which all rules can read. */
export class State<Data = unknown> {
  constructor(
    readonly type: StateKey<Data> = '',
    public data: Data = null as Data,
  ) {}
}
