import { Animation } from './Animation';

/** May be seen longer than anybody has to wait for it. */
export abstract class LastingAnimation extends Animation {
  protected readonly _settle: () => void;
  private readonly _settled: Promise<void>;

  constructor() {
    super();
    let settle = (): void => {};
    this._settled = new Promise((done) => {
      settle = done;
    });
    this._settle = settle;
  }

  override get settled(): Promise<void> {
    return this._settled;
  }

  /** Over for everybody. */
  protected _finish(): Promise<void> {
    this._resolve();
    this._settle();
    return this.wait;
  }
}
