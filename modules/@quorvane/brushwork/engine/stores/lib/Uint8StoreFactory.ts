import { AbstractStoreFactory } from '../AbstractStoreFactory';
import { Uint8Store } from './Uint8Store';

export class Uint8StoreFactory extends AbstractStoreFactory {
  override create(width: number, height: number, values: Iterable<number> | null = null): Uint8Store {
    return new Uint8Store(width, height, values);
  }
}
