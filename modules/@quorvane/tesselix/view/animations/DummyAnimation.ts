import { Animation } from './Animation';

/** Over as soon as it runs. */
export class DummyAnimation extends Animation {
  override run(): Promise<void> {
    this._resolve();
    return this.wait;
  }
}
