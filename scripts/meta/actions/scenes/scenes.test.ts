import { director, globalEvents, globals, node, Scene } from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { UserSessionStorage } from '#scripts/common/UserSessionStorage';
import { config } from '#scripts/configs/config';
import { getLocation } from '#scripts/legacy/components/services/interfaceItems';
import type { EventGame } from '../../modules/events/EventGame';
import { recordEvents, watchActions } from '../actions.fixture';
import { EmitEventMetaAction, type EmitEventMetaActionOptions } from '../interface/EmitEventMetaAction';
import { MoveNodeToTopLayout, ToggleVisibleAction } from '../interface/screen';
import { ChangeGameSceneAction, LoadSceneAction, TrackSessionScenesOpened } from './sceneChanges';
import { SetBackgroundMusicAction } from './sounds';

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  stage.destroy();
  for (const name of ['currentRoom', 'BGMCounter', 'currentBGM']) delete globals[name];
});

test('a scene is loaded, or the action fails, as the outdated one always does', async () => {
  director.setSceneSource({
    load: async (name) => {
      if (name !== 'main') throw new Error(`${name} is lost`);
      return () => new Scene(name);
    },
  });
  const load = (sceneName: string) => new LoadSceneAction({ sceneName }).run();
  const loading = load('main');
  await stage.play(0.1);
  await loading;
  expect(director.scene?.name).toBe('main');
  await expect(load('nowhere')).rejects.toThrow('nowhere is lost');
  await expect(new ChangeGameSceneAction().run()).rejects.toThrow('DEPRECATED');
});

test('visits to a scene are counted, not repeated checks in the same scene', async () => {
  const userSessionStorage = new UserSessionStorage();
  for (const name of ['main', 'main', 'merge', 'main']) {
    director.scene!.name = name;
    await new TrackSessionScenesOpened({ userSessionStorage, metaHelper: { getLocation } }).run();
  }
  expect(userSessionStorage.getParam('trackSessionScenesCounters')).toEqual({ main: 2, merge: 1 });
});

test('every scene has its music, rooms and events may bring their own', async () => {
  const roomWithMusic = Object.values(config.meta.roomsConfig).find(({ sounds }) => sounds?.['roomMusic'])!;
  const events: { config: { mergeSceneMusic: string[] } }[] = [];
  const eventGameManager = { getActiveEvents: () => events as unknown as EventGame[] };
  const { heard, stop } = recordEvents('playMusic', 'BGM:set');
  const enter = async (scene: string) => {
    heard.length = 0;
    director.scene!.name = scene;
    await new SetBackgroundMusicAction({ eventGameManager }).run();
    return heard[0];
  };
  expect([await enter('main'), heard[1], await enter('main')]).toEqual([
    'playMusic musicRoom2',
    'BGM:set',
    undefined,
  ]);
  expect(await enter('merge')).toBe('playMusic musicGarden');
  expect(await enter('board-game')).toBe('playMusic boardGameMusic');
  events.push({ config: { mergeSceneMusic: ['a', 'b'] } }, { config: { mergeSceneMusic: [] } });
  // The music has changed three times, and the count selects one of the event's two tunes.
  expect([await enter('merge'), globals['BGMCounter']]).toEqual(['playMusic b', 4]);
  globals['currentRoom'] = { uid: 'r', configId: roomWithMusic.configId };
  expect(await enter('main')).toBe(`playMusic ${roomWithMusic.sounds!['roomMusic']}`);
  stop();
});

test('the first callback that a listener calls is the answer, unless nobody waits for it', async () => {
  const answers: string[] = [];
  const tell = (options: Partial<EmitEventMetaActionOptions> = {}) =>
    new EmitEventMetaAction({ event: 'doIt', cb: () => answers.push('done'), ...options }).run();
  // Nobody listens yet, so there is no answer.
  await tell();
  const owner = {};
  globalEvents.on(
    'doIt' as string,
    (options: { n?: number; onEnd?(): void }, done?: () => void) => {
      answers.push(`${options.n} ${typeof done}`);
      options.onEnd?.();
      done?.();
    },
    owner,
  );
  await tell({ options: { n: 1 } });
  await tell({ options: { n: 2 }, async: true });
  globalEvents.offOwner(owner);
  expect(answers).toEqual(['1 function', 'done', '2 undefined']);
});

test('nodes are moved to the front, and components are shown or hidden', async () => {
  const log: unknown[] = [];
  const note =
    (name: string) =>
    async (...args: unknown[]) =>
      void log.push([name, ...args.slice(-1)]);
  const controller = {
    updateNodeParent: note('move'),
    enableBlockInputEvents: note('block'),
    enableBackdrop: note('dim'),
  };
  const lift = (layer: object | null) =>
    new MoveNodeToTopLayout({
      topNodeLayoutManager: { controller: layer as never },
      target: node(),
      showHighlight: true,
    }).run();
  await lift(null);
  await lift(controller);
  // The first entry is the moved node.
  expect(log.slice(1)).toEqual([
    ['block', false],
    ['dim', true],
  ]);
  const { callerOf, ran } = watchActions();
  const componentResolver = { resolve: () => ({ show: note('show'), hide: note('hide') }) };
  await new ToggleVisibleAction({ componentResolver, value: true, caller: callerOf('done') }).run();
  await new ToggleVisibleAction({ componentResolver, animate: true }).run();
  expect([log.slice(3), ran]).toEqual([
    [
      ['show', false],
      ['hide', true],
    ],
    ['done'],
  ]);
});
