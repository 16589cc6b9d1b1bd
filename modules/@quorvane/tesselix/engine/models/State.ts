import type { StateKey } from '../keys';

/** One entry on the world's blackboard. */
export class State<Data = unknown> {
  constructor(
    readonly type: StateKey<Data> = '',
    public data: Data = null as Data,
  ) {}
}
