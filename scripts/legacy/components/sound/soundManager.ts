import {
  type AudioClip,
  audio,
  Component,
  component,
  type GlobalListener,
  globalEvents,
  globals,
} from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import { step } from '#scripts/utils/helpers';
import { getClip, pathOfClip } from './clips';
import { Effects } from './Effects';
import { SoundEvents } from './SoundEvents';

export { format } from './clips';

/** The loudest that music gets by itself, so that effects stand out. */
const MUSIC_VOLUME = 0.75;
/** In one frame. */
const FADE_STEP = 0.025;
const MUTE_SOUNDS = 'muteSounds';
const MUTE_MUSIC = 'muteMusic';

/** Plays what the game asks for by events. One is enough for all scenes, so it stands on the lasting node. */
@component('soundManager')
export class soundManager extends Component {
  /** Of effects; 0 when the player has muted them. */
  volume = 1;
  musicVolume = 1;
  /** To which the music moves, a little in each frame. */
  _targetMusicVolume = 0;
  readonly #effects = new Effects(this);
  /** The music that begins once the present one has faded out. */
  #next: AudioClip | null = null;
  /** Requests for music are numbered: a later one wins, whatever is loaded first. */
  #asked = 0;
  #obeyed = 0;
  /** What waits for the first touch, one request of each kind. */
  #delayed: { sound?: string; music?: string } = {};

  override onLoad(): void {
    for (const [event, handler] of this.listeners()) globalEvents.on(event, handler, this);
    const userStorage = service('userStorage');
    this.toggleSound(Boolean(userStorage.getParam(MUTE_SOUNDS)), true);
    this.toggleMusic(Boolean(userStorage.getParam(MUTE_MUSIC)), true);
  }

  override onDestroy(): void {
    globalEvents.offOwner(this);
  }

  override update(): void {
    const target = this._targetMusicVolume;
    const volume = step(audio.musicVolume, target, FADE_STEP);
    // Many small steps don't quite add up.
    const isThere = Math.abs(volume - target) < 1e-6;
    if (audio.musicVolume !== target) audio.musicVolume = isThere ? target : volume;
    if (isThere && this.#next) this.beginNext(this.#next);
  }

  playSound(name: string, loop = false): void {
    if (!this.volume || this.mustWait('sound', name)) return;
    void this.#effects.play(pathOfClip(name), loop);
  }

  stopSound(name: string): void {
    const path = pathOfClip(name);
    if (this.#delayed.sound === name) delete this.#delayed.sound;
    if (!this.#effects.stop(path)) console.log('[Sound]: No preloaded sound name:', path);
  }

  stopAllSound(): void {
    this.#effects.stopAll();
  }

  async playMusic(name: string): Promise<void> {
    if (this.mustWait('music', name)) return;
    const request = ++this.#asked;
    const clip = await getClip(pathOfClip(name));
    if (!clip || request < this.#obeyed) return;
    this.#obeyed = request;
    this.#next = clip;
    this._targetMusicVolume = 0;
  }

  stopMusic(): void {
    this.#obeyed = ++this.#asked;
    this.#next = null;
    delete this.#delayed.music;
    audio.stopMusic();
  }

  softFadeMusic(volume: number | string): void {
    const wished = Number(volume);
    if (Number.isFinite(wished)) this._targetMusicVolume = Math.min(wished, this.musicVolume);
  }

  toggleSound(mute = this.volume !== 0, silent = false): void {
    this.volume = mute ? 0 : 1;
    // Also what plays already: nobody waits for a muted sound to end.
    audio.effectsVolume = this.volume;
    this.settle(MUTE_SOUNDS, mute, silent);
  }

  toggleMusic(mute = this.musicVolume !== 0, silent = false): void {
    this.musicVolume = mute ? 0 : 1;
    this._targetMusicVolume = this.musicVolume;
    audio.musicVolume = this.musicVolume;
    this.settle(MUTE_MUSIC, mute, silent);
  }

  private settle(param: string, mute: boolean, silent: boolean): void {
    if (!silent) service('userStorage').setParam(param, mute);
    globalEvents.emit(SoundEvents.SETTINGS_CHANGED);
  }

  private beginNext(clip: AudioClip): void {
    this.#next = null;
    audio.playMusic(clip);
    this._targetMusicVolume = Math.min(MUSIC_VOLUME, this.musicVolume);
  }

  private mustWait(kind: 'sound' | 'music', name: string): boolean {
    if (globals.isUserGestureReceived) return false;
    this.#delayed[kind] = name;
    return true;
  }

  private playDelayed(): void {
    const { sound, music } = this.#delayed;
    this.#delayed = {};
    audio.resume();
    if (sound !== undefined) this.playSound(sound);
    if (music !== undefined) void this.playMusic(music);
  }

  private listeners(): [event: string, handler: (...args: never[]) => unknown][] {
    return [
      [InterfaceEvents.PLAY_SOUND, this.playSound],
      [SoundEvents.STOP_SOUND, this.stopSound],
      [SoundEvents.STOP_ALL_SOUND, this.stopAllSound],
      [SoundEvents.PLAY_MUSIC, this.playMusic],
      [SoundEvents.STOP_MUSIC, this.stopMusic],
      [SoundEvents.SOFT_FADE_MUSIC, this.softFadeMusic],
      [SoundEvents.TOGGLE_SOUND, this.toggleSound],
      [SoundEvents.TOGGLE_MUSIC, this.toggleMusic],
      [SoundEvents.GESTURE_RECEIVED, this.playDelayed],
    ] satisfies GlobalListener[];
  }
}
