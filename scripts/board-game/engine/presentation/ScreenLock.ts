import type { BackdropManager } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { type AnimationData, FunctionAnimation, GameActionBuilder } from '@quorvane/tesselix/view';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';

/**
 * Blocks the player's input while the board plays. Locking twice counts once: the whole game shares the
 * backdrop, which has to be disabled as often as it was enabled.
 */
export class ScreenLock {
  private _isLocked = false;

  constructor(private readonly _backdropManager: Pick<BackdropManager, 'enable' | 'disable'>) {}

  get isLocked(): boolean {
    return this._isLocked;
  }
  set isLocked(isLocked: boolean) {
    if (isLocked === this._isLocked) return;
    this._isLocked = isLocked;
    globalEvents.emit(InterfaceEvents.HOT_KEYS_DISABLED, isLocked);
    if (isLocked) this._backdropManager.enable();
    else this._backdropManager.disable();
  }
}

export class BoardGameLockAnimationBuilder extends GameActionBuilder {
  constructor(private readonly _options: { boardGame: { isLocked: boolean }; lock: boolean }) {
    super();
  }

  override build(): AnimationData[][] {
    const { boardGame, lock } = this._options;
    const change = (): void => {
      boardGame.isLocked = lock;
    };
    return [[{ animation: new FunctionAnimation(change) }]];
  }
}
