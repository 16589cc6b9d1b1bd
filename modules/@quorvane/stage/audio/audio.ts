import type { AudioClip } from '../assets';
import { onReset } from '../frame';
import type { AudioOutput, Voice } from './AudioOutput';
import { WebAudioOutput } from './WebAudioOutput';

interface Sound {
  readonly clip: AudioClip;
  readonly loop: boolean;
  readonly volume: number;
  readonly speed?: number;
  /** Null while no sound may be made yet. */
  voice: Voice | null;
}

/** Effects and one piece of music. Both go on when the scene changes. */
class AudioPlayer {
  private output: AudioOutput | null = null;
  private isAllowed = false;
  private readonly effects = new Map<number, Sound>();
  /** Clips to prepare as soon as there is an output. */
  private readonly expected = new Set<AudioClip>();
  private lastId = 0;
  private song: Sound | null = null;
  /** Where each piece of music stopped, in seconds, so that it doesn't always start from the beginning. */
  private places = new WeakMap<AudioClip, number>();
  private songVolume = 1;
  private allEffectsVolume = 1;

  /** Returns an id to stop the effect with, or 0 if there is no clip. */
  playEffect(clip: AudioClip | null | undefined, loop = false, volume = 1, speed = 1): number {
    if (!clip) return 0;
    const id = ++this.lastId;
    // A short effect that can't play now is skipped, not played later.
    if (!this.canPlay && !loop) return id;
    const effect: Sound = { clip, loop, volume, speed, voice: null };
    this.effects.set(id, effect);
    this.startEffect(id, effect);
    return id;
  }

  stopEffect(id: number): void {
    const effect = this.effects.get(id);
    this.effects.delete(id);
    effect?.voice?.stop();
  }

  stopAllEffects(): void {
    for (const id of [...this.effects.keys()]) this.stopEffect(id);
  }

  /** Replaces the current music. A piece that was played before continues where it stopped. */
  playMusic(clip: AudioClip | null | undefined, loop = true): void {
    this.stopMusic();
    if (!clip) return;
    this.song = { clip, loop, volume: 1, voice: null };
    this.startMusic();
  }

  stopMusic(): void {
    const { song } = this;
    this.song = null;
    if (!song?.voice) return;
    this.places.set(song.clip, song.voice.position);
    song.voice.stop();
  }

  /** The current music, audible or not. */
  get music(): AudioClip | null {
    return this.song?.clip ?? null;
  }

  /** 0 to 1 */
  get musicVolume(): number {
    return this.songVolume;
  }
  set musicVolume(volume: number) {
    this.songVolume = clamp(volume);
    this.song?.voice?.setVolume(this.songVolume);
  }

  /** 0 to 1, for all effects. */
  get effectsVolume(): number {
    return this.allEffectsVolume;
  }
  set effectsVolume(volume: number) {
    this.allEffectsVolume = clamp(volume);
    for (const effect of this.effects.values()) effect.voice?.setVolume(this.loudness(effect));
  }

  /**
   * Creates the output early, as this would cause a noticeable delay at the first touch. It stays silent
   * until then.
   */
  prepare(): void {
    if (!this.output && typeof AudioContext !== 'undefined') this.output = new WebAudioOutput();
    for (const clip of this.expected) this.output?.prepare(clip);
    this.expected.clear();
  }

  /** Prepares an effect that is needed soon, so that it plays immediately. */
  prepareEffect(clip: AudioClip): void {
    if (this.output) this.output.prepare(clip);
    else this.expected.add(clip);
  }

  /** Starts music and loops requested earlier. The first call must come from a gesture of the player. */
  resume(): void {
    this.prepare();
    if (this.output?.revive?.()) this.setOutput(this.output);
    this.output?.resume();
    this.isAllowed = true;
    this.startWaitingSounds();
  }

  /** Silence while the game is hidden, until `resume`. */
  suspend(): void {
    this.isAllowed = false;
    this.output?.suspend();
  }

  /** Moves what is playing to the new output: the music continues, and effects start again. */
  setOutput(output: AudioOutput | null): void {
    const { song } = this;
    if (song?.voice) this.places.set(song.clip, song.voice.position);
    for (const sound of [...this.effects.values(), song]) {
      const voice = sound?.voice;
      // Cleared first, so that the end of the voice doesn't end the sound.
      if (sound) sound.voice = null;
      voice?.stop();
    }
    this.output = output;
    this.startWaitingSounds();
  }

  reset(): void {
    this.stopAllEffects();
    this.stopMusic();
    this.places = new WeakMap();
    this.musicVolume = 1;
    this.effectsVolume = 1;
  }

  private get canPlay(): boolean {
    return this.isAllowed && this.output !== null;
  }

  private startWaitingSounds(): void {
    for (const [id, effect] of this.effects) if (!effect.voice) this.startEffect(id, effect);
    this.startMusic();
  }

  private startEffect(id: number, effect: Sound): void {
    if (!this.canPlay) return;
    const ended = (): void => void (effect.voice && this.effects.delete(id));
    const { clip, loop, speed } = effect;
    effect.voice = this.output!.play(clip, { loop, speed, volume: this.loudness(effect) }, ended);
  }

  private startMusic(): void {
    const { song } = this;
    if (!song || song.voice || !this.canPlay) return;
    const { clip, loop } = song;
    const options = { loop, volume: this.songVolume, from: this.places.get(clip) };
    song.voice = this.output!.play(clip, options, () => {
      if (this.song === song && song.voice) this.song = null;
    });
  }

  private loudness(effect: Sound): number {
    return clamp(effect.volume) * this.allEffectsVolume;
  }
}

function clamp(volume: number): number {
  return Math.max(0, Math.min(1, volume));
}

export const audio = new AudioPlayer();

onReset(() => audio.reset());
