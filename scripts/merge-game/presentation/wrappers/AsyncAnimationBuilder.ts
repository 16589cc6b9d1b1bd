import type { State } from '@quorvane/tesselix/engine';
import { AnimationData, DummyAnimation, GameActionBuilder, GroupAnimation } from '@quorvane/tesselix/view';

/** Lets the board continue while the inner builder's animations play. */
export class AsyncAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _builder: GameActionBuilder) {
    super();
  }

  override build(...states: (State | null)[]): AnimationData[][] {
    return this._builder.build(...states).map((group) =>
      group.map(({ target, animation, tag }) => {
        // The group ends with its first member, which is over at once.
        const released = new GroupAnimation([new DummyAnimation(), animation], true);
        return new AnimationData(target, released, tag);
      }),
    );
  }
}
