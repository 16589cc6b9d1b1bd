import { DI, InstanceBuilderDI, ObjectFactory } from '@quorvane/corebits';
import {
  Action,
  ActionManager,
  type ActionOptions,
  SceneComponent,
  WindowComponent,
  WindowLayoutComponent,
  WindowLayoutHolder,
} from '@quorvane/playrig';
import { bundles, definePrefab, make, memorySource, type Node, node, storage } from '@quorvane/stage';
import {
  Component as BoardComponent,
  GridComponent,
  RenderComponent,
  World,
} from '@quorvane/tesselix/engine';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { ClipboardUtil } from '#scripts/clipboard/ClipboardUtil';
import { ConfirmationUtil } from '#scripts/confirmation/ConfirmationUtil';
import { I18nAdapter } from '#scripts/i18n/I18nAdapter';
import type { ShowRequest } from '#scripts/legacy/components/interface/HudRequest';
import type { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';
import { createTestScene } from '#scripts/meta/components/helpers/kit.fixture';
import { SequenceActionWithArguments } from '#scripts/meta/components/helpers/SequenceActionWithArguments';
import { BundlePrefabFactory } from '#scripts/prefab-factory/BundlePrefabFactory';
import { BundleResolverPrefabFactory } from '#scripts/prefab-factory/BundleResolverPrefabFactory';
import { InterfacePresenter } from '#scripts/presenter/InterfacePresenter';
import { GridNodeGetter, WorldViewGetter } from './boardGetters';
import { EventGameGetter } from './EventGameGetter';
import { CurrentWindowNodeGetter, SceneComponentResolver } from './sceneGetters';
import { MethodGetter, ObjectEntryPromiseGetter, RemoteConfigStorageGetter } from './valueGetters';

let kit: ReturnType<typeof createTestScene>;
const record = { inited: false, params: {} as Record<string, unknown> };
beforeEach(() => {
  kit = createTestScene({
    languageHelper: { get: (key: string) => (key === 'hello' ? 'Hello!' : '') },
    userStorage: {
      get inited() {
        return record.inited;
      },
      getParam: (name: string) => record.params[name],
      setParam: (name: string, value: unknown) => (record.params[name] = value),
    },
  });
});
afterEach(() => kit.close());

describe('getters', () => {
  it('find a node of the window in front, and throw without it or its layout', () => {
    const window = make(WindowComponent, { _layoutHolders: [new WindowLayoutHolder('content', node())] });
    const layout = make(WindowLayoutComponent);
    const wanted = node({ name: 'buy' });
    node({ components: [layout], children: [node({ name: 'card', children: [wanted] })] });
    kit.add(window);
    window.setLayout('content', layout);
    const at = (path: string, key = 'content') =>
      new CurrentWindowNodeGetter({ path, layout: key, windowsHelper: { getCurrentWindow: () => window } });
    expect(at('card/buy').get()).toBe(wanted);
    expect(() => at('card/sell').get()).toThrow("Not found Node by path 'card/sell'");
    expect(() => at('card', 'footer').get()).toThrow('There is no layout "footer"');
  });

  it('find events by name, otherwise by group; `isActive` picks those that run or those that do not', () => {
    const [a, b] = [
      { eventName: 'a', isActive: true },
      { eventName: 'b', isActive: false },
    ];
    const manager = { getEventByName: () => a, getEventsByGroup: () => [a, b] };
    const di = { create: <T>() => manager as T };
    const find = (request?: object) =>
      new EventGameGetter({ di, request }).get().map(({ eventName }) => eventName);
    expect([
      find({ eventName: 'a', group: 'all' }),
      find({ group: 'all' }),
      find({ group: 'all', isActive: false }),
      find(),
    ]).toEqual([['a'], ['a', 'b'], ['b'], []]);
  });

  it('await values, choose by the remote config, and return null for missing components', async () => {
    const device = { getId: async () => 'x1' };
    const both = new ObjectEntryPromiseGetter({
      id: new MethodGetter(device, 'getId'),
      plain: { get: () => 2 },
    });
    expect(await both.get()).toEqual({ id: 'x1', plain: 2 });
    const remote = { getConfig: () => ({ look: 'b' }) };
    const look = { remoteConfigStorage: remote, remoteConfigKey: 'look', valuesMap: { a: 1, b: 2 } };
    expect(new RemoteConfigStorageGetter(look).get()).toBe(2);
    // An unknown value, though every object has a method of that name.
    const unknown = { getConfig: () => ({ look: 'toString' }) };
    expect(new RemoteConfigStorageGetter({ ...look, remoteConfigStorage: unknown }).get()).toBeUndefined();
    expect(new SceneComponentResolver(SceneComponent).resolve()).toBeNull();
  });
});

it('getters find the nodes and views of a board', () => {
  class Goal extends BoardComponent {}
  const goal = new Goal();
  const world = new World();
  const tiles = new GridComponent();
  const board = node();
  tiles.grid.addComponent(RenderComponent.KEY, Object.assign(new RenderComponent<Node>(), { node: board }));
  world.addComponent('tiles', tiles);
  expect(new WorldViewGetter(world, Goal).get()).toBeNull();
  const views = Object.assign(new BoardComponent(), { getView: () => goal });
  world.addComponent('viewCollection', views);
  const found = ['tiles', 'lost'].map((gridKey) => new GridNodeGetter(world, gridKey).get());
  expect([found, new WorldViewGetter(world, Goal).get()]).toEqual([[board, null], goal]);
});

describe('prefabs of a bundle', () => {
  const prefab = (name: string) => definePrefab(() => node({ name }));
  beforeEach(async () => {
    bundles.setSource(
      memorySource({
        game: { 'base/coin': prefab('old'), 'base/any': prefab('any'), 'own/deep/coin': prefab('new') },
      }),
    );
    await (await bundles.load('game')).loadFolder('');
  });

  it('are found by name, in later folders first, with a substitute for missing prefabs but not bundles', () => {
    const folders = [{ bundle: 'game', path: 'base' }];
    const plain = new BundlePrefabFactory({ bundles: folders });
    const own = new BundleResolverPrefabFactory({
      bundles: folders,
      resolvers: [{ resolve: () => ({ bundle: 'game', path: 'own' }) }],
      defaultPrefab: 'any',
    });
    const names = [plain.create('coin'), plain.create('star'), own.create('coin'), own.create('star')];
    // Without a default prefab, the substitute is an empty node.
    expect(names.map(({ name }) => name)).toEqual(['old', 'Node', 'new', 'any']);
    expect(() => new BundlePrefabFactory({ bundles: [{ bundle: 'lost', path: '' }] })).toThrow('"lost"');
  });

  it('are added to the scene and its interface, which then shows the initial items', async () => {
    const scene = kit.add(new SceneComponent());
    const added: string[] = [];
    const sceneInterface = {
      addItem: ({ name }: { name: string }) => added.push(name),
      init: () => added.push('init'),
      showInterface: ({ items = [] }: ShowRequest) => added.push(`shows ${items}`),
    };
    const options = {
      factory: new BundlePrefabFactory({ bundles: [{ bundle: 'game', path: 'base' }] }),
      parentNodeGetter: { get: () => kit.stage.canvas },
      interfaceComponentGetter: { get: () => sceneInterface as unknown as interfaceComponent },
      items: [{ prefab: 'coin', sceneHolder: 'money' }, { prefab: 'any' }],
      initialItems: ['money'],
    };
    await new InterfacePresenter({ ...options, sceneComponentGetter: { get: () => scene } }).init();
    expect([added, scene.getHolder('money')?.name]).toEqual([['old', 'any', 'init', 'shows money'], 'old']);
    // Without a scene component, no holder can be added.
    await expect(new InterfacePresenter(options).init()).rejects.toThrow('Cannot add the holder "money"');
  });
});

describe('small services', () => {
  afterEach(() => vi.unstubAllGlobals());

  it('know whether the clipboard has really taken the text', async () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const error = vi.spyOn(console, 'error').mockImplementation(() => {});
    let copied = '';
    const clipboard = {
      async writeText(text: string) {
        copied = text;
      },
      readText: async () => copied,
    };
    vi.stubGlobal('navigator', { clipboard });
    expect(await ClipboardUtil.copyText('id 7')).toBe(true);
    clipboard.readText = async () => 'something else';
    expect(await ClipboardUtil.copyText('id 7')).toBe(false);
    clipboard.readText = () => Promise.reject(new Error('refused'));
    expect(await ClipboardUtil.copyText('id 7')).toBe(false);
    vi.stubGlobal('navigator', {});
    expect([await ClipboardUtil.copyText('id 7'), await ClipboardUtil.readText()]).toEqual([false, null]);
    warn.mockRestore();
    error.mockRestore();
  });

  it('keep a consent on the device, and also in the record if that is loaded by then', () => {
    expect(ConfirmationUtil.checkConfirm('cookies')).toBe(false);
    ConfirmationUtil.fixateConfirm('cookies');
    expect([ConfirmationUtil.checkConfirm('cookies'), record.params]).toEqual([true, {}]);
    record.inited = true;
    ConfirmationUtil.fixateConfirm('terms');
    storage.clear();
    expect([ConfirmationUtil.checkConfirm('terms'), ConfirmationUtil.checkConfirm('cookies')]).toEqual([
      true,
      false,
    ]);
  });

  it('keep a consent until the game is closed if the device is full', () => {
    const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
    const set = vi.spyOn(storage, 'set').mockImplementation(() => {
      throw new Error('full');
    });
    record.inited = false;
    ConfirmationUtil.fixateConfirm('ads');
    expect(ConfirmationUtil.checkConfirm('ads')).toBe(true);
    set.mockRestore();
    warn.mockRestore();
  });

  it('give the toolkit the game’s texts', () => {
    expect([new I18nAdapter().t('hello'), new I18nAdapter().t('lost')]).toEqual(['Hello!', '']);
  });

  it('run actions in turn until one fails, with arguments that override their own', async () => {
    const seen: unknown[] = [];
    class Note extends Action<ActionOptions & { name?: string; who?: string }> {
      override async run(): Promise<void> {
        seen.push([this.options.name, this.options.who]);
        if (this.options.name === 'second') throw new Error('no');
      }
    }
    const di = new DI();
    const actionManager = new ActionManager(new ObjectFactory(di));
    const builders = ['first', 'second', 'third'].map((name) =>
      new InstanceBuilderDI().ctor(Note).args({ name, who: 'own' }),
    );
    const run = new SequenceActionWithArguments({
      actionManager,
      di,
      builders,
      overrideParams: { who: 'all' },
    }).run();
    await expect(run).rejects.toThrow('no');
    expect(seen).toEqual([
      ['first', 'all'],
      ['second', 'all'],
    ]);
  });
});
