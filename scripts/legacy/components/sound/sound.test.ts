import { Inject } from '@quorvane/corebits';
import {
  AudioClip,
  type AudioOutput,
  audio,
  BUTTON_PRESSED,
  Button,
  bundles,
  globalEvents,
  globals,
  type HowToPlay,
  memorySource,
  node,
  SystemEvent,
  system,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { format, soundManager } from './soundManager';
import { userGesture } from './userGesture';

const FRAME = 1 / 60;
const clips = ['click', 'camel', 'waltz', 'tango', 'buttonClick', 'windowAppear', 'beautyStarNew'];

/** What is heard: each voice with its volume. */
class Ear implements AudioOutput {
  voices: { name: string; loop: boolean; volume: number }[] = [];
  started: string[] = [];
  speeds: number[] = [];
  play(clip: AudioClip, { loop, volume, speed = 1 }: HowToPlay) {
    this.speeds.push(speed);
    const voice = { name: clip.url, loop, volume };
    this.voices.push(voice);
    this.started.push(clip.url);
    return {
      position: 0,
      setVolume: (value: number) => {
        voice.volume = value;
      },
      stop: () => {
        this.voices = this.voices.filter((other) => other !== voice);
      },
    };
  }
  prepare() {}
  resume() {}
  suspend() {}
}

let stage: TestStage;
let ear: Ear;
let params: Record<string, unknown>;
let saved: [string, unknown][];
const emit = (event: string, ...args: unknown[]) => globalEvents.emit(event, ...args);
const heard = () => ear.voices.map(({ name, volume }) => `${name} ${Number(volume.toFixed(3))}`);
const music = () => Number(audio.musicVolume.toFixed(3));

function open(stored: Record<string, unknown> = {}) {
  params = stored;
  saved = [];
  const userStorage = {
    getParam: (key: string) => params[key],
    setParam: (key: string, value: unknown) => {
      params[key] = value;
      saved.push([key, value]);
    },
  };
  Inject.setRegistry({ getInject: () => userStorage });
  stage.scene.addChild(node({ name: 'lasting', components: [new soundManager()] }));
}

beforeEach(() => {
  stage = createStage();
  ear = new Ear();
  audio.setOutput(ear);
  audio.resume();
  bundles.setSource(
    memorySource({
      resources: Object.fromEntries(clips.map((name) => [`sounds/${format}/${name}`, new AudioClip(name)])),
    }),
  );
  globals.isUserGestureReceived = true;
});
afterEach(() => {
  vi.restoreAllMocks();
  Inject.setRegistry(null);
  bundles.setSource(null);
  globals.isUserGestureReceived = false;
  stage.destroy();
});

test('a burst of one sound plays twice: at once and after its minimum pause', async () => {
  open();
  emit('playSound', 'click');
  await stage.play(0.1);
  // From here on, the clip is loaded.
  ear.started = [];
  for (let i = 0; i < 3; i++) emit('playSound', 'click');
  emit('playSound', 'camel');
  await stage.play(FRAME);
  expect(ear.started).toEqual(['click', 'camel']);
  await stage.play(0.3);
  expect(ear.started).toEqual(['click', 'camel', 'click']);
});

test('a touch clicks once, however many events report it, and the next click sounds a little different', async () => {
  open();
  for (let touch = 0; touch < 2; touch++) {
    globalEvents.emit(BUTTON_PRESSED, new Button());
    emit('playSound', 'buttonClick');
    emit('playSound', 'windowAppear');
    await stage.play(0.1);
    emit('playSound', 'buttonClick');
    await stage.play(0.3);
  }
  expect(ear.started).toEqual(['buttonClick', 'windowAppear', 'buttonClick', 'windowAppear']);
  const [first, , second] = ear.speeds as [number, number, number];
  expect(second).not.toBe(first);
  expect(Math.abs(second - first)).toBeLessThanOrEqual(0.03);
});

test('music is lowered for a fanfare and raised again, unless its volume was changed meanwhile', async () => {
  open();
  emit('playMusic', 'waltz');
  await stage.play(3);
  emit('playSound', 'beautyStarNew');
  await stage.play(1);
  expect(music()).toBe(0.3);
  await stage.play(2);
  expect(music()).toBe(0.75);
  emit('playSound', 'beautyStarNew');
  await stage.play(1);
  emit('softFadeMusic', 0.1);
  await stage.play(3);
  expect(music()).toBe(0.1);
});

test('a looped effect can be stopped, even before its clip is loaded', async () => {
  open();
  const log = vi.spyOn(console, 'log').mockImplementation(() => {});
  emit('playSound', 'camel', true);
  emit('stopSound', 'camel');
  expect(log).toHaveBeenCalledWith('[Sound]: No preloaded sound name:', `sounds/${format}/camel`);
  await stage.play(0.2);
  expect(heard()).toEqual([]);
  emit('playSound', 'camel', true);
  emit('playSound', 'click');
  await stage.play(0.2);
  emit('stopSound', 'camel');
  expect(heard()).toEqual(['click 1']);
  emit('stopAllSound');
  expect(heard()).toEqual([]);
});

test('music fades out before the next piece begins, and fades to the volume that is requested', async () => {
  open();
  emit('playMusic', 'waltz');
  // The volume first falls from 1 to 0, by 0.025 a frame, though nothing plays yet. The first frame passes
  // while the clip loads.
  await stage.play(41 * FRAME);
  expect([heard(), audio.music?.url]).toEqual([['waltz 0'], 'waltz']);
  await stage.play(31 * FRAME);
  expect(heard()).toEqual(['waltz 0.75']);
  emit('playMusic', 'tango');
  await stage.play(16 * FRAME);
  expect(heard()).toEqual(['waltz 0.375']);
  await stage.play(1);
  expect(heard()).toEqual(['tango 0.75']);
  emit('softFadeMusic', '0.3');
  await stage.play(17 * FRAME);
  expect(music()).toBe(0.325);
  await stage.play(FRAME);
  expect(music()).toBe(0.3);
  emit('softFadeMusic', 'quietly');
  await stage.play(FRAME);
  expect(music()).toBe(0.3);
});

test('of the music that loads, the piece requested last plays, whichever is loaded first', async () => {
  open();
  const arrive: Record<string, () => void> = {};
  const entry = (name: string) => ({
    type: AudioClip,
    load: () => new Promise<AudioClip>((resolve) => (arrive[name] = () => resolve(new AudioClip(name)))),
  });
  const names = ['slow', 'quick'];
  const index = new Map(names.map((name) => [`sounds/${format}/${name}`, entry(name)]));
  bundles.setSource({ index: async () => index });
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});

  for (const name of [...names, 'missing']) emit('playMusic', name);
  await stage.play(0.1);
  arrive['quick']!();
  await stage.play(2);
  arrive['slow']!();
  await stage.play(2);
  expect(heard()).toEqual(['quick 0.75']);
  expect(warn).toHaveBeenCalledExactlyOnceWith(`Invalid sound sounds/${format}/missing`);

  // A stop also cancels music that was only just requested.
  emit('playMusic', 'slow');
  emit('stopMusic');
  await stage.play(2);
  expect(heard()).toEqual([]);
});

test('after a lost connection the music starts by itself, and missed effects are not played', async () => {
  open();
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  let isOnline = false;
  let arrive = () => {};
  const load = async () => {
    if (!isOnline) throw new Error('The line is lost');
    return new AudioClip('waltz');
  };
  const loadLate = () =>
    new Promise<AudioClip>((resolve) => {
      arrive = () => resolve(new AudioClip('click'));
    });
  const index = new Map([
    [`sounds/${format}/waltz`, { type: AudioClip, load }],
    [`sounds/${format}/click`, { type: AudioClip, load: loadLate }],
  ]);
  bundles.setSource({ index: async () => index });
  emit('playMusic', 'waltz');
  emit('playSound', 'click');
  await stage.play(0.1);
  isOnline = true;
  const now = Date.now();
  vi.spyOn(Date, 'now').mockReturnValue(now + 5000);
  arrive();
  system.events.emit(SystemEvent.ONLINE);
  await stage.play(2);
  expect(heard()).toEqual(['waltz 0.75']);
  emit('playSound', 'click');
  await stage.play(0.1);
  expect(heard()).toEqual(['waltz 0.75', 'click 1']);
});

test('muting takes effect at once, and is saved unless an ad does it', async () => {
  open({ muteSounds: true });
  const onChange = vi.fn();
  globalEvents.on('soundsSettingsChange', onChange);
  emit('playSound', 'click');
  await stage.play(0.1);
  expect(heard()).toEqual([]);
  emit('toggleSound');
  emit('playSound', 'camel', true);
  await stage.play(0.1);
  expect(heard()).toEqual(['camel 1']);
  emit('toggleSound');
  expect(heard()).toEqual(['camel 0']);
  // The second `true` means without saving, as for an ad.
  emit('toggleMusic', true, true);
  emit('softFadeMusic', 0.5);
  await stage.play(0.5);
  expect(music()).toBe(0);
  // Unmuted music plays at full volume, whatever it had before.
  emit('toggleMusic', false, true);
  expect(music()).toBe(1);
  expect(saved).toEqual([
    ['muteSounds', false],
    ['muteSounds', true],
  ]);
  expect(onChange).toHaveBeenCalledTimes(4);
});

test.each([
  ['the first touch', () => emit('userGestureReceived')],
  ['effects are unmuted', () => emit('toggleSound', false)],
])('loops that are requested before %s begin then, unless they were stopped', async (moment, begin) => {
  const isMuted = moment !== 'the first touch';
  globals.isUserGestureReceived = isMuted;
  open({ muteSounds: isMuted });
  for (const name of ['click', 'camel', 'windowAppear']) emit('playSound', name, true);
  emit('stopSound', 'camel');
  await stage.play(1);
  expect(ear.started).toEqual([]);
  globals.isUserGestureReceived = true;
  begin();
  await stage.play(1);
  expect(ear.voices.map(({ name, loop }) => [name, loop])).toEqual([
    ['click', true],
    ['windowAppear', true],
  ]);
});

test('the latest effect and music wait for the first touch, which still reaches its button', async () => {
  globals.isUserGestureReceived = false;
  open();
  const catcher = node({ name: 'gesture', components: [new userGesture()] });
  const button = node({ width: 100, height: 100 });
  const onTap = vi.fn();
  button.on('touch-end', onTap);
  stage.canvas.addChild(catcher).addChild(button);
  for (const name of ['click', 'buttonClick']) emit('playSound', name);
  emit('playMusic', 'waltz');
  await stage.play(1);
  expect(heard()).toEqual([]);
  stage.tap(button);
  await stage.play(2);
  expect(onTap).toHaveBeenCalledOnce();
  expect(ear.started).toEqual(['buttonClick', 'waltz']);
  expect(catcher.active).toBe(false);

  // After the game was in the background, sounds need a touch again.
  system.events.emit(SystemEvent.HIDE);
  emit('playSound', 'click');
  await stage.play(0.1);
  expect(ear.started).not.toContain('click');
  stage.tap(button);
  await stage.play(0.1);
  expect(ear.started).toContain('click');
});
