import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { SoundEvents } from '#scripts/legacy/components/sound/SoundEvents';

export interface ToggleMusicActionOptions extends ActionOptions {
  /** Without a value it changes over. */
  mute?: boolean;
  /** The player's own choice stays as it is stored. */
  initial?: boolean;
}

/** Mutes the music or lets it through. */
export class ToggleMusicAction extends Action {
  private readonly options: ToggleMusicActionOptions;

  constructor(options: ToggleMusicActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    globalEvents.emit(SoundEvents.TOGGLE_MUSIC, this.options.mute, this.options.initial);
  }
}
