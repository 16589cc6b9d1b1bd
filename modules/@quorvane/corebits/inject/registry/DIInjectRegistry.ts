import type { DI } from '../../di';
import type { InjectRegistry } from '../Inject';

/** Answers injected properties from a container. */
export class DIInjectRegistry implements InjectRegistry {
  constructor(private readonly di: DI) {}

  getInject(key: string): unknown {
    return this.di.create(key);
  }
}
