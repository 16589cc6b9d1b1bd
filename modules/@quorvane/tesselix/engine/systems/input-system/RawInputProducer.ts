import type { World } from '../../entities/World';
import type { StateKey } from '../../keys';
import { Input, type InputData } from './Input';
import { InputProducer } from './InputProducer';

/** Selects again what an action has just changed, as if the player had touched it. */
export class RawInputProducer extends InputProducer {
  constructor(private readonly _states: readonly StateKey[] = []) {
    super();
  }

  /** The first state that is there decides, also when nothing can be made of it. */
  override produce(world: World): Input | null {
    const key = this._states.find((each) => world.hasState(each));
    if (key === undefined) return null;
    const found = world.getState(key)?.data;
    const data = (Array.isArray(found) ? found[0] : found) as InputData | null | undefined;
    if (!data?.grid || !data.cell || !data.entity) return null;
    return new Input({ type: Input.TYPE_RAW, data });
  }
}
