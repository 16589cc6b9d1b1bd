import { ScreenLocker } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { GameEvents } from '#scripts/common/GameEvents';

/** Blocks touches and shows that something is going on. */
export class InputBlockerScreenLocker extends ScreenLocker {
  override lock(): Promise<void> {
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, true, true);
    return super.lock();
  }

  override unlock(): Promise<void> {
    globalEvents.emit(GameEvents.BLOCK_USER_INPUT, false, true);
    return super.unlock();
  }
}
