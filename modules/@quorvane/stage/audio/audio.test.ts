import { beforeEach, expect, test } from 'vitest';
import { AudioClip } from '../assets';
import { resetWorld } from '../frame';
import { type AudioOutput, audio } from '.';

const pling = new AudioClip('pling');
const rain = new AudioClip('rain');
const waltz = new AudioClip('waltz');

/** Writes down what would be heard: clip and volume of each voice. */
class Ear implements AudioOutput {
  heard = new Map<string, number>();
  end = new Map<string, () => void>();
  play(clip: AudioClip, _loop: boolean, volume: number, ended: () => void) {
    this.heard.set(clip.url, volume);
    this.end.set(clip.url, ended);
    return {
      setVolume: (value: number) => void this.heard.set(clip.url, value),
      stop: () => void this.heard.delete(clip.url),
    };
  }
  resume() {}
  suspend() {}
}

let ear: Ear;
const heard = () => Object.fromEntries(ear.heard);

beforeEach(() => {
  resetWorld();
  audio.suspend();
  ear = new Ear();
  audio.setOutput(ear);
});

test('sound starts with a gesture: music and loops then, what was short is gone', () => {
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

test('effects have ids, music is one track, and volumes act at once', () => {
  audio.resume();
  const first = audio.playEffect(pling);
  const second = audio.playEffect(rain, true, 0.5);
  audio.playMusic(rain);
  audio.playMusic(waltz);
  audio.playEffect(rain, true, 0.5);
  audio.musicVolume = 0.025;
  audio.effectsVolume = 0.5;
  expect(heard()).toEqual({ pling: 0.5, rain: 0.25, waltz: 0.025 });
  expect([audio.musicVolume, audio.music, second > first]).toEqual([0.025, waltz, true]);
  audio.stopEffect(first);
  expect(heard()).toEqual({ rain: 0.25, waltz: 0.025 });
  audio.stopAllEffects();
  audio.stopMusic();
  expect([heard(), audio.music]).toEqual([{}, null]);
});

test('missing clips and ended ids do no harm', () => {
  audio.resume();
  const id = audio.playEffect(pling);
  ear.end.get('pling')!();
  ear.heard.clear();
  audio.effectsVolume = 0.2;
  audio.stopEffect(id);
  audio.stopEffect(audio.playEffect(null));
  audio.playMusic(undefined);
  expect(heard()).toEqual({});
});
