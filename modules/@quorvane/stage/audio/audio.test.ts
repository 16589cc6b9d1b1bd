import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AudioClip } from '../assets';
import { resetWorld } from '../frame';
import { type AudioOutput, audio, type HowToPlay } from '.';

const pling = new AudioClip('pling');
const rain = new AudioClip('rain');
const waltz = new AudioClip('waltz');
const polka = new AudioClip('polka');

/** Records what would be heard: the clip and volume of each voice. */
class Ear implements AudioOutput {
  heard = new Map<string, number>();
  /** By clip: ends it as if it had been played to its end. */
  end = new Map<string, () => void>();
  /** By clip: the position at which it was last started, in seconds. */
  from = new Map<string, number | undefined>();
  /** The position that each voice started from now on will report, in seconds. */
  position = 0;
  play(clip: AudioClip, { volume, from }: HowToPlay, ended: () => void) {
    this.heard.set(clip.url, volume);
    this.from.set(clip.url, from);
    this.end.set(clip.url, ended);
    return {
      position: this.position,
      setVolume: (value: number) => void this.heard.set(clip.url, value),
      stop: () => void this.heard.delete(clip.url),
    };
  }
  ready: string[] = [];
  prepare({ url }: AudioClip) {
    this.ready.push(url);
  }
  resume() {}
  suspend() {}
}

/** An audio context whose clock stands still, though it says that it is running. */
class DeadContext {
  static all: DeadContext[] = [];
  state = 'running';
  currentTime = 0;
  /** Where in its clip each sound began, in seconds. */
  started: number[] = [];
  constructor() {
    DeadContext.all.push(this);
  }
  createGain = () => ({ context: this, gain: {}, connect() {}, disconnect() {} });
  createBufferSource = () => ({
    context: this,
    playbackRate: {},
    connect() {},
    start: (_: number, from: number) => this.started.push(from),
    stop() {},
  });
  decodeAudioData = async () => ({ duration: 60, sampleRate: 1, getChannelData: () => new Float32Array(9) });
  resume = async () => {};
  suspend = async () => {};
  close = async () => {};
}

let ear: Ear;
const heard = () => Object.fromEntries(ear.heard);

beforeEach(() => {
  resetWorld();
  // As before the player's first gesture.
  audio.suspend();
  ear = new Ear();
  audio.setOutput(ear);
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('music and loops start with the first gesture, and earlier short sounds are dropped', () => {
  audio.playEffect(pling);
  audio.playEffect(rain, true, 0.5);
  audio.playMusic(waltz);
  expect(heard()).toEqual({});
  audio.resume();
  expect(heard()).toEqual({ rain: 0.5, waltz: 1 });
  audio.suspend();
  audio.playEffect(pling);
  audio.resume();
  expect(heard()).toEqual({ rain: 0.5, waltz: 1 });
});

test('each effect that is needed soon is prepared once, even if there was no output yet', () => {
  audio.setOutput(null);
  audio.prepareEffect(pling);
  audio.setOutput(ear);
  audio.prepareEffect(rain);
  audio.resume();
  audio.resume();
  expect(ear.ready.toSorted()).toEqual(['pling', 'rain']);
});

test('effects are stopped by id, new music replaces the old, and volumes change immediately', () => {
  audio.resume();
  const first = audio.playEffect(pling);
  const second = audio.playEffect(rain, true, 0.5);
  audio.playMusic(polka);
  audio.playMusic(waltz);
  audio.musicVolume = 0.8;
  audio.effectsVolume = 0.5;
  expect(heard()).toEqual({ pling: 0.5, rain: 0.25, waltz: 0.8 });
  expect([audio.musicVolume, audio.music, second !== first]).toEqual([0.8, waltz, true]);
  audio.stopEffect(first);
  expect(heard()).toEqual({ rain: 0.25, waltz: 0.8 });
  audio.stopAllEffects();
  audio.stopMusic();
  expect([heard(), audio.music]).toEqual([{}, null]);
});

test('music goes on where it was, also after another piece or a new output', () => {
  audio.resume();
  ear.position = 31;
  audio.playMusic(waltz);
  audio.playMusic(polka);
  audio.playMusic(waltz);
  expect([ear.from.get('polka'), ear.from.get('waltz')]).toEqual([undefined, 31]);
  ear.position = 47;
  audio.playMusic(polka);
  ear.from.clear();
  audio.setOutput(null);
  audio.setOutput(ear);
  expect(Object.fromEntries(ear.from)).toEqual({ polka: 47 });
});

test('missing clips and ids of ended effects are ignored', () => {
  audio.resume();
  const id = audio.playEffect(pling);
  ear.end.get('pling')!();
  ear.heard.clear();
  // Would set the volume of the ended effect, too, if `audio` still had it in its list.
  audio.effectsVolume = 0.2;
  audio.stopEffect(id);
  audio.stopEffect(audio.playEffect(null));
  audio.playMusic(undefined);
  expect(heard()).toEqual({});
});

test('a touch brings the music back after a phone call has stopped the clock, but no missed effects', async () => {
  vi.useFakeTimers();
  vi.stubGlobal('AudioContext', DeadContext);
  audio.setOutput(null);
  audio.resume();
  audio.playMusic(new AudioClip('waltz', 0, new ArrayBuffer(1)));
  await vi.advanceTimersByTimeAsync(1);
  DeadContext.all[0]!.currentTime = 12;
  audio.resume();
  // While the page is hidden, the clock may stand still.
  audio.suspend();
  await vi.advanceTimersByTimeAsync(9000);
  audio.resume();
  audio.playEffect(new AudioClip('pling', 0, new ArrayBuffer(1)));
  await vi.advanceTimersByTimeAsync(4000);
  expect(DeadContext.all.length).toBe(1);
  audio.resume();
  await vi.advanceTimersByTimeAsync(1);
  expect(DeadContext.all.map(({ started }) => started)).toEqual([[0, 0], [12]]);
  // A computer may have no loudspeaker at all. Each new context would decode the music again.
  for (let second = 0; second < 60; second++) {
    await vi.advanceTimersByTimeAsync(1000);
    audio.resume();
  }
  expect(DeadContext.all.length).toBeLessThan(8);
});
