import { AbstractStore } from '../AbstractStore';

export class Uint8Store extends AbstractStore<Uint8Array> {
  protected override _createStore(width: number, height: number): Uint8Array {
    return new Uint8Array(width * height);
  }

  override getPixelByIndex(index: number): number | undefined {
    return this.store[index];
  }

  override setPixelByIndex(value: number, index: number): void {
    this.store[index] = value;
  }
}
