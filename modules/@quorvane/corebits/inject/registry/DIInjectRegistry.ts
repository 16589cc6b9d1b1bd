import type { DI } from '../../di';
import type { InjectRegistry } from '../Inject';

/** Looks up injected properties in a container. */
export class DIInjectRegistry implements InjectRegistry {
  constructor(private readonly di: DI) {}

  getInject(key: string): unknown {
    return this.di.create(key);
  }
}
