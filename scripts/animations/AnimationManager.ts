import type { ObjectFactory } from '@quorvane/corebits';
import type { AnimationName } from '#scripts/configs/constants/Animations';
import type { NodeAnimation } from './NodeAnimation';

/** Runs animations by name, so that tables and windows needn't know their classes. */
export class AnimationManager {
  constructor(private readonly _factory: Pick<ObjectFactory, 'create'>) {}

  run(key: AnimationName, options: object = {}): Promise<unknown> {
    const animation = this._factory.create<NodeAnimation>(key, [options], { merge: true, rawWrap: true });
    return animation.run();
  }
}
