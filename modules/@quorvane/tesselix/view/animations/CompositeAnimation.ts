import { Animation } from './Animation';

/** Several animations as one. */
export abstract class CompositeAnimation extends Animation {
  constructor(protected readonly _animations: Animation[] = []) {
    super();
  }

  /** Comes too late once it runs. */
  add(animation: Animation): void {
    this._animations.push(animation);
  }

  /** When all members have settled; its own end doesn't count. */
  override get settled(): Promise<void> {
    return Promise.all(this._animations.map((animation) => animation.settled)).then(() => {});
  }

  override get patience(): number {
    return Math.max(super.patience, ...this._animations.map((animation) => animation.patience));
  }

  override stop(withMembers = false): Promise<void> {
    if (withMembers) for (const animation of this._animations) animation.stop();
    return super.stop();
  }
}
