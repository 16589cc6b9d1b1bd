import { globalEvents } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { SoundEvents } from '#scripts/legacy/components/sound/SoundEvents';
import { AdControllerHandler } from './AdControllerHandler';

/** Silences the game's music while an ad plays. */
export class ToggleMusicAdControllerHandler extends AdControllerHandler {
  /** How many ads are being watched. If a second one is refused, the music stays off during the first. */
  private playing = 0;

  constructor(private readonly userStorage: Pick<UserStorage, 'inited' | 'getParam'>) {
    super();
  }

  override async beforeWatch(): Promise<void> {
    this.playing += 1;
    this.mute(true);
  }

  override async afterWatch(): Promise<void> {
    this.playing -= 1;
    if (this.playing === 0) this.mute(false);
  }

  override failWatch(): Promise<void> {
    return this.afterWatch();
  }

  /** Doesn't touch music that the player has switched off himself, and doesn't save the change. */
  private mute(isMuted: boolean): void {
    const isPlayersMusicOn = this.userStorage.inited && !this.userStorage.getParam('muteMusic');
    const withoutSaving = true;
    if (isPlayersMusicOn) globalEvents.emit(SoundEvents.TOGGLE_MUSIC, isMuted, withoutSaving);
  }
}
