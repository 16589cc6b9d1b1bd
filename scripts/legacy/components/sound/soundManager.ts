import {
  type AudioClip,
  audio,
  BUTTON_PRESSED,
  Component,
  component,
  type GlobalListener,
  globalEvents,
  globals,
  SystemEvent,
  system,
} from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { service } from '#scripts/common/services';
import type { EffectName, TuneName } from '#scripts/configs/general/sounds';
import { step } from '#scripts/utils/helpers';
import { getClip, pathOfClip } from './clips';
import { Effects } from './Effects';
import { SoundEvents } from './SoundEvents';

export { format } from './clips';

/** Volume of new music, lower than that of effects. */
const MUSIC_VOLUME = 0.75;
/** How much the music's volume changes in one frame. */
const FADE_STEP = 0.025;
/** The volume to which a fanfare lowers the music, and for how long. */
const DUCKING = { volume: 0.3, seconds: 1.6 };
const FANFARES = new Set<EffectName>(['beautyStarNew', 'doraviWinLevel']);
/**
 * For one touch the button, its action and a window may each request the same sound. Repeats within so many
 * seconds are dropped.
 */
const TOUCH_SOUND_INTERVAL = 0.15;
const TOUCH_SOUNDS = new Set<EffectName>(['buttonClick', 'windowAppear', 'windowClose']);
const MUTE_SOUNDS = 'muteSounds';
const MUTE_MUSIC = 'muteMusic';

/** Plays what the game asks for by events. It outlives the scenes, so one is enough for all of them. */
@component('soundManager')
export class soundManager extends Component {
  /** The volume of effects; 0 while they are muted. */
  volume = 1;
  /** The highest volume that the music may have; 0 while it is muted. */
  musicVolume = 1;
  /** The volume towards which the music moves, a little in each frame. */
  _targetMusicVolume = 0;
  readonly #effects = new Effects(this);
  /** The music that begins once the current one has faded out. */
  #next: AudioClip | null = null;
  /** Requests for music are numbered: a later one wins, whatever is loaded first. */
  #lastRequest = 0;
  #acceptedRequest = 0;
  /** Music that could not be loaded, and is played when the connection is back. */
  #missed: TuneName | null = null;
  /** Sounds of the touch that was just made. */
  readonly #ofTouch = new Set<EffectName>();
  /** What waits for a touch (see `userGesture`), one request of each kind. */
  #delayed: { sound?: EffectName; music?: TuneName } = {};
  /** Loops that were requested while muted or before a touch, and not stopped since. */
  readonly #silentLoops = new Set<EffectName>();

  override onLoad(): void {
    for (const [event, handler] of this.listeners()) globalEvents.on(event, handler, this);
    system.events.on(SystemEvent.ONLINE, this.playMissed, this);
    const userStorage = service('userStorage');
    this.toggleSound(Boolean(userStorage.getParam(MUTE_SOUNDS)), true);
    this.toggleMusic(Boolean(userStorage.getParam(MUTE_MUSIC)), true);
  }

  override onDestroy(): void {
    system.events.offOwner(this);
  }

  override update(): void {
    const target = this._targetMusicVolume;
    const volume = step(audio.musicVolume, target, FADE_STEP);
    // Rounding errors of the steps add up.
    const isThere = Math.abs(volume - target) < 1e-6;
    if (audio.musicVolume !== target) audio.musicVolume = isThere ? target : volume;
    if (isThere && this.#next) this.beginNext(this.#next);
  }

  playSound(name: EffectName, loop = false): void {
    if (loop && !(this.volume && globals.isUserGestureReceived)) {
      this.#silentLoops.add(name);
      return;
    }
    if (!this.volume || this.#ofTouch.has(name) || this.mustWait({ sound: name })) return;
    void this.#effects.play(pathOfClip(name), loop);
    if (FANFARES.has(name)) this.duckMusic();
    if (!TOUCH_SOUNDS.has(name)) return;
    this.#ofTouch.add(name);
    this.scheduleOnce(() => this.#ofTouch.delete(name), TOUCH_SOUND_INTERVAL);
  }

  stopSound(name: EffectName): void {
    const path = pathOfClip(name);
    if (this.#delayed.sound === name) delete this.#delayed.sound;
    this.#silentLoops.delete(name);
    if (!this.#effects.stop(path)) console.log('[Sound]: No preloaded sound name:', path);
  }

  stopAllSound(): void {
    this.#silentLoops.clear();
    this.#effects.stopAll();
  }

  async playMusic(name: TuneName): Promise<void> {
    if (this.mustWait({ music: name })) return;
    const request = ++this.#lastRequest;
    this.#missed = null;
    const clip = await getClip(pathOfClip(name));
    if (!clip && request === this.#lastRequest) this.#missed = name;
    if (!clip || request < this.#acceptedRequest) return;
    this.#acceptedRequest = request;
    this.#next = clip;
    this._targetMusicVolume = 0;
  }

  stopMusic(): void {
    this.#acceptedRequest = ++this.#lastRequest;
    this.#next = null;
    this.#missed = null;
    delete this.#delayed.music;
    audio.stopMusic();
  }

  /** Also takes a number that is written as a text, and ignores other texts. */
  softFadeMusic(volume: number | string): void {
    const requested = Number(volume);
    if (Number.isFinite(requested)) this._targetMusicVolume = Math.min(requested, this.musicVolume);
  }

  toggleSound(mute = this.volume !== 0, withoutSaving = false): void {
    this.volume = mute ? 0 : 1;
    // Also mutes effects that are playing already.
    audio.effectsVolume = this.volume;
    this.settle(MUTE_SOUNDS, mute, withoutSaving);
    this.playSilentLoops();
  }

  toggleMusic(mute = this.musicVolume !== 0, withoutSaving = false): void {
    this.musicVolume = mute ? 0 : 1;
    this._targetMusicVolume = this.musicVolume;
    audio.musicVolume = this.musicVolume;
    this.settle(MUTE_MUSIC, mute, withoutSaving);
  }

  /** Lowers the music for a moment, unless it is already fading out for the next piece. */
  private duckMusic(): void {
    const { volume, seconds } = DUCKING;
    if (this.#next || this._targetMusicVolume <= volume) return;
    const before = this._targetMusicVolume;
    this._targetMusicVolume = volume;
    this.scheduleOnce(() => {
      if (this._targetMusicVolume === volume) this._targetMusicVolume = before;
    }, seconds);
  }

  private settle(param: string, mute: boolean, withoutSaving: boolean): void {
    if (!withoutSaving) service('userStorage').setParam(param, mute);
    globalEvents.emit(SoundEvents.SETTINGS_CHANGED);
  }

  private beginNext(clip: AudioClip): void {
    this.#next = null;
    audio.playMusic(clip);
    this._targetMusicVolume = Math.min(MUSIC_VOLUME, this.musicVolume);
  }

  private playMissed(): void {
    if (this.#missed) void this.playMusic(this.#missed);
  }

  /** Returns true while sounds wait for a touch, and keeps the request until then. */
  private mustWait(request: { sound: EffectName } | { music: TuneName }): boolean {
    if (globals.isUserGestureReceived) return false;
    Object.assign(this.#delayed, request);
    return true;
  }

  private playDelayed(): void {
    const { sound, music } = this.#delayed;
    this.#delayed = {};
    audio.resume();
    if (sound !== undefined) this.playSound(sound);
    if (music !== undefined) void this.playMusic(music);
    this.playSilentLoops();
  }

  /** Begins the loops, or keeps them if they still can't be heard. */
  private playSilentLoops(): void {
    const loops = [...this.#silentLoops];
    this.#silentLoops.clear();
    for (const name of loops) this.playSound(name, true);
  }

  private listeners(): [event: string, handler: (...args: never[]) => unknown][] {
    return [
      [BUTTON_PRESSED, () => this.playSound('buttonClick')],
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
