import { Inject } from '@quorvane/corebits';
import {
  director,
  globalEvents,
  globals,
  make,
  type Node,
  node,
  Scene,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { EventBackgrounds, LoaderSprite } from './curtainPictures';
import { faderScript } from './faderScript';

const [yard, studio, party, partyStudio] = Array.from(
  { length: 4 },
  () => new SpriteFrame(new Texture(8, 8)),
);
const usedGlobals = [
  '_isLoaded',
  '_isMainOnceLoaded',
  'prevScene',
  'nextScene',
  '_loaderBackgroundId',
  '_loadingScene',
];

let stage: TestStage;
let events: string[];
/** Name and type of each report for the statistics. */
let reports: string[];
const finishSceneChange = vi.fn();

beforeEach(() => {
  stage = createStage();
  events = [];
  reports = [];
  const services: Record<string, unknown> = {
    EventGameManager: { inited: true, getActiveEvents: () => events.map((eventName) => ({ eventName })) },
    // The number of the player's room.
    userStorage: { getParam: () => 1 },
    sdks: {
      analytics: { event: (name: string, data: { type: string }) => reports.push(`${name} ${data.type}`) },
    },
    SceneFaderContext: { finishSceneChange },
    ActionManager: { run: async () => {} },
  };
  Inject.setRegistry({ getInject: (key) => services[key] });
});
afterEach(() => {
  Inject.setRegistry(null);
  for (const name of usedGlobals) delete globals[name];
  stage.destroy();
});

function curtain(sceneName = 'main'): { fader: faderScript; shadow: Node; picture: Node } {
  stage.scene.name = sceneName;
  const background = make(Sprite);
  const shadow = node({ name: 'shadow' });
  const picture = node({ name: 'picture', components: [background] });
  const fader = make(faderScript, {
    shadow,
    background,
    roomBackgrounds: [new LoaderSprite(0, yard), new LoaderSprite(1, studio)],
    eventBackgrounds: [new EventBackgrounds('officeParty', [party!, partyStudio!])],
  });
  stage.canvas.addChild(node({ name: 'fader', components: [fader], children: [shadow, picture] }));
  return { fader, shadow, picture };
}

test('the first scene begins uncovered, and the one after the intro behind the picture', () => {
  const heard: string[] = [];
  for (const event of ['onFirstLoad', 'faderOut', 'onFadeOutEnd'])
    globalEvents.on(event, () => heard.push(event));
  const first = curtain('loader');
  stage.advance(0);
  expect([first.shadow.opacity, first.picture.opacity, heard]).toEqual([0, 0, ['onFirstLoad', 'faderOut']]);
  globals.prevScene = 'intro';
  const second = curtain('main');
  stage.advance(0);
  expect([second.shadow.opacity, second.picture.opacity]).toEqual([0, 255]);
});

test('callers that wait for a fade go on, even if another fade replaces it', async () => {
  const { fader, shadow } = curtain();
  await stage.play(1);
  expect(fader.node.active).toBe(false);
  const [covered, uncovered] = [vi.fn(), vi.fn()];
  globalEvents.emit('fadeIn', covered);
  await stage.play(0.1);
  globalEvents.emit('fadeOut', uncovered);
  await stage.play(1);
  expect([covered.mock.calls.length, uncovered.mock.calls.length, shadow.opacity]).toEqual([1, 1, 0]);
});

test('the curtain shows the picture of the room, or of the event on the way to the board', () => {
  const shown = (change: object) => {
    Object.assign(globals, { _loaderBackgroundId: 1, nextScene: 'main', prevScene: 'main' }, change);
    return curtain().picture.getComponent(Sprite)!.spriteFrame;
  };
  expect(shown({})).toBe(studio);
  // Room 7 has no picture, so the first one stands in.
  expect(shown({ _loaderBackgroundId: 7 })).toBe(yard);
  events = ['officeParty'];
  expect(shown({})).toBe(studio);
  expect(shown({ nextScene: 'merge' })).toBe(partyStudio);
  expect(shown({ nextScene: 'merge', _loaderBackgroundId: 7 })).toBe(party);
});

test('a change of scene while the game is paused leaves the old scene playable', async () => {
  const { fader } = curtain('merge');
  await stage.play(0.5);
  const onTap = vi.fn();
  const button = node({ width: 50, height: 50 });
  button.on('touch-end', onTap);
  stage.canvas.addChild(button);
  director.pause();
  fader.onLoadScene({ scene: 'main' });
  stage.tap(button);
  expect([onTap.mock.calls.length, globals['_loadingScene'], Boolean(globals['sceneIsLoading'])]).toEqual([
    1,
    false,
    false,
  ]);
});

test('a change of scene goes through the loader scene, and calls back at the end', async () => {
  const { fader } = curtain();
  await stage.play(0.5);
  const loaded: string[] = [];
  const load = async (name: string) => {
    loaded.push(name);
    return () => new Scene(name);
  };
  director.setSceneSource({ load });
  const onEnd = vi.fn();
  fader.onLoadScene({ scene: 'merge', onEnd });
  await stage.play(1.2);
  expect([loaded, globals.nextScene, globals._loaderBackgroundId]).toEqual([['loader'], 'merge', 1]);
  const next = make(faderScript);
  director.scene!.addChild(node({ components: [next] }));
  await stage.play(0.1);
  next.onLoadScene({ scene: 'merge', onEnd, isFirstLoad: true });
  await stage.play(0.2);
  expect([loaded, onEnd.mock.calls.length, finishSceneChange.mock.calls.length]).toEqual([
    ['loader', 'merge'],
    1,
    1,
  ]);
  expect(reports).toEqual(['game:scene load', 'game:scene loaded', 'game loaded']);
});
