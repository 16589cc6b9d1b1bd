import type { World } from '../../entities/World';
import { HoldInputComponent } from './HoldInputComponent';
import { Input } from './Input';
import { RawInputHandler } from './RawInputHandler';

export class HoldInputHandler extends RawInputHandler {
  override handle(current: Input, _previous: Input | null, world: World): boolean {
    switch (current.type) {
      case Input.TYPE_HOLD_START:
        world.addComponent(HoldInputComponent.KEY, new HoldInputComponent(current));
        return true;
      case Input.TYPE_HOLD_END:
        world.removeComponent(HoldInputComponent.KEY);
        return true;
      default:
        return false;
    }
  }
}
