import { Action, type ActionOptions } from '@quorvane/playrig';
import { director, globalEvents, globals } from '@quorvane/stage';
import { ActionEvents } from '#scripts/common/ActionEvents';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { config } from '#scripts/configs/config';
import type { EffectName, TuneName } from '#scripts/configs/general/sounds';
import { SoundEvents } from '#scripts/legacy/components/sound/SoundEvents';
import { SceneName } from '#scripts/scene-manager/SceneName';
import type { EventGameManager } from '../../modules/events/EventGameManager';

export interface PlaySoundActionOptions extends ActionOptions {
  soundName: EffectName;
}

export class PlaySoundAction extends Action<PlaySoundActionOptions> {
  override async run(): Promise<void> {
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, this.options.soundName);
  }
}

export interface ToggleMusicActionOptions extends ActionOptions {
  /** If omitted, the music is toggled. */
  mute?: boolean;
  /** Leaves the player's stored choice as it is. */
  initial?: boolean;
}

/** Mutes or unmutes the music. */
export class ToggleMusicAction extends Action<ToggleMusicActionOptions> {
  override async run(): Promise<void> {
    globalEvents.emit(SoundEvents.TOGGLE_MUSIC, this.options.mute, this.options.initial);
  }
}

export interface SetBackgroundMusicActionOptions extends ActionOptions {
  eventGameManager: Pick<EventGameManager, 'getActiveEvents'>;
}

const BOARD_GAME = 'boardGameMusic';

/** Starts the scene's music, unless it is playing already. */
export class SetBackgroundMusicAction extends Action<SetBackgroundMusicActionOptions> {
  /** Has no slots. */
  override readonly caller = null;

  override async run(): Promise<void> {
    const changes = globals.BGMCounter ?? 0;
    const music = this.choose(changes);
    if (music === globals.currentBGM) return;
    globalEvents.emit(SoundEvents.PLAY_MUSIC, music);
    globalEvents.emit(ActionEvents.MUSIC_CHANGED);
    globals.BGMCounter = changes + 1;
    globals.currentBGM = music;
  }

  private choose(changes: number): TuneName {
    const { currentRoom } = globals;
    const sounds = currentRoom ? config.meta.roomsConfig[currentRoom.configId]?.sounds : undefined;
    const scene = director.scene?.name;
    if (scene === SceneName.BoardGame) return BOARD_GAME;
    if (scene !== SceneName.Merge) return sounds?.roomMusic || config.meta.defaultMetaMusic;
    const lists = this.options.eventGameManager
      .getActiveEvents()
      .map((event) => event.config.mergeSceneMusic ?? []);
    const ofEvent = lists.findLast((list) => list.length > 0);
    // How often the music has changed so far decides which of the event's tunes is played.
    if (ofEvent) return ofEvent[changes % ofEvent.length]!;
    return sounds?.mergeMusic || config.merge.defaultMergeMusic;
  }
}
