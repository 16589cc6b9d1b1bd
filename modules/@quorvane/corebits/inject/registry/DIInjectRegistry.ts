import type { DI } from '../../di';
import type { InjectRegistry } from '../Inject';

export class DIInjectRegistry implements InjectRegistry {
  constructor(private readonly di: DI) {}

  getInject(key: string): unknown {
    return this.di.create(key);
  }
}
