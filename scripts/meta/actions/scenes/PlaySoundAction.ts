import { Action, type ActionOptions } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { EffectName } from '#scripts/configs/general/sounds';

export interface PlaySoundActionOptions extends ActionOptions {
  soundName: EffectName;
}

/** Plays a sound. */
export class PlaySoundAction extends Action {
  private readonly options: PlaySoundActionOptions;

  constructor(options: PlaySoundActionOptions) {
    super(options);
    this.options = options;
  }

  override async run(): Promise<void> {
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, this.options.soundName);
  }
}
