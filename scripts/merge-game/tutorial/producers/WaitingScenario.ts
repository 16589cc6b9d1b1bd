import { Scenario } from '@quorvane/playrig';

/** Lasts until something happens. The end of its scene, or a failure beside it, ends it too. */
export class WaitingScenario extends Scenario {
  private _end = (): void => {};

  /** `listen` is called when the step begins, and gives back what ends the listening. */
  constructor(private readonly _listen: (happened: () => void) => () => void) {
    super();
  }

  override async run(): Promise<void> {
    if (this._isOver) return;
    let stop = (): void => {};
    try {
      await new Promise<void>((resolve) => {
        this._end = resolve;
        stop = this._listen(resolve);
      });
    } finally {
      stop();
    }
  }

  override callOff(): void {
    this._isOver = true;
    this._end();
  }
}
