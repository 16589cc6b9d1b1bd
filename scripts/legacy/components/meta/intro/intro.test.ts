import { Component, component, globalEvents, make, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { expect, test, vi } from 'vitest';
import { openRecord } from '../../saved-data/testRecord';
import { userStorage } from '../../saved-data/userStorage';
import { intro } from './intro';
import { introFrame } from './introFrame';

@component('introSubtitles')
class Subtitles extends Component {
  shown: string[] = [];
  typeText(text: string, onTextEnd?: () => void): void {
    this.shown.push(text.trim());
    onTextEnd?.();
  }
}

test('the opening story goes on at a tap or by itself, and starts the game once', async () => {
  const stage = createStage();
  const { actions } = await openRecord({ id: 'anna' }, userStorage);
  const texts = ['introGoing', 'introDoraviPhone', 'introRobinPhone'] as const;
  const frames = texts.map((text) => make(introFrame, { text }));
  const subtitles = make(Subtitles);
  const tapArea = node({ width: 1000, height: 1000 });
  const show = make(intro, { introFrames: frames, subtitles, tapArea });
  const pictures = frames.map((frame, i) => node({ active: i === 0, components: [frame] }));
  stage.canvas.addChild(node({ components: [subtitles, show], children: [tapArea, ...pictures] }));
  const seen = () => pictures.map(({ active, opacity }) => active && opacity === 255);

  // Taps count from half a second after the curtain has opened.
  stage.tap(tapArea);
  globalEvents.emit('onFadeOutEnd');
  stage.advance(0.3);
  stage.tap(tapArea);
  expect(show.currentFrameIdx).toBe(0);
  stage.advance(0.3);
  // The second tap comes while the next picture fades in, and does nothing.
  stage.tap(tapArea);
  stage.tap(tapArea);
  stage.advance(0.7);
  expect(seen()).toEqual([false, true, false]);
  // Without a tap, a picture stays for ten seconds.
  stage.advance(9);
  expect(show.currentFrameIdx).toBe(1);
  stage.advance(2);
  expect([show.currentFrameIdx, seen()]).toEqual([2, [false, false, true]]);
  expect(subtitles.shown).toEqual(['introGoing', '', 'introDoraviPhone', '', 'introRobinPhone']);

  stage.tap(tapArea);
  stage.tap(tapArea);
  stage.advance(11);
  expect(actions.run).toHaveBeenCalledExactlyOnceWith('sceneManagerChangeScene', { sceneName: 'main' });
  expect(userStorage.getParam('introViewed')).toBe(true);
  stage.destroy();
  vi.restoreAllMocks();
});
