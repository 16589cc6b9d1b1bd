import {
  Atlas,
  ClickHandler,
  Clip,
  ClipPlayer,
  Component,
  cloneNode,
  component,
  errorHook,
  make,
  type Node,
  node,
  Skeleton,
  SkeletonData,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Entity, RenderComponent } from '../../engine';
import { SpriteAtlasAnimationComponent } from '../animations';
import { AnimationComponent } from '../game-actions';
import {
  AnimationControllerComponent,
  AnimationFactory,
  AnimationFactoryComponent,
  AnimationItem,
  AnimationItemType,
  AnimationResolver,
  ClipAnimationItem,
  ComponentSubAnimationItem,
  IdleAnimator,
  SpineAnimationItem,
  SpriteAnimationItem,
  SpriteAtlasAnimationItem,
} from '.';

/** The component whose methods the animations call. */
@component('TestBell')
class Bell extends Component {
  rings = 0;
  end = (): void => {};

  ring(): Promise<void> {
    this.rings++;
    return new Promise((resolve) => {
      this.end = resolve;
    });
  }
}

let stage: TestStage;
beforeEach(() => {
  stage = createStage();
});
afterEach(() => {
  vi.restoreAllMocks();
  stage.destroy();
});

const show = (...components: Component[]): Node => {
  const made = node({ components });
  stage.canvas.addChild(made);
  return made;
};

const frameOf = (name: string): SpriteFrame => Object.assign(new SpriteFrame(new Texture(10, 10)), { name });
const strip = new Atlas(['a', 'b', 'c'].map((name) => [name, frameOf(name)] as const));
const shownOn = (on: Node): string | undefined => on.getComponent(Sprite)?.spriteFrame?.name;

type Fields = ConstructorParameters<typeof AnimationItem>[0];

/** Creates a node with animations, by key. Each rings the bell unless it sets another `_animationItem`. */
const player = (entries: Record<string, Fields>) => {
  const bell = make(Bell);
  const controller = make(AnimationControllerComponent);
  const idle = make(IdleAnimator);
  const factory = make(AnimationFactoryComponent);
  const target = show(bell, controller, idle, factory);
  factory._items = Object.entries(entries).map(([_key, fields]) => {
    const handler = new ClickHandler({ target, component: 'TestBell', handler: 'ring' });
    const _animationItem = new ComponentSubAnimationItem({ _handlers: [handler] });
    return new AnimationItem({ _key, _targetNode: target, _animationItem, ...fields });
  });
  const run = (key: string) => {
    const state = { isOver: false };
    controller.run(key).then(() => {
      state.isOver = true;
    });
    return state;
  };
  return { target, bell, controller, idle, run };
};

test.each([
  ['that waits for the next one ends with it', true],
  ['that does not wait ends before the next one', false],
])('an animation %s', async (_name, _waitNextAnimation) => {
  const { bell, run } = player({ open: { _nextAnimation: 'shine', _waitNextAnimation }, shine: {} });
  const play = run('open');
  await stage.play(0.1);
  expect([bell.rings, play.isOver]).toEqual([1, false]);
  bell.end();
  await stage.play(0.1);
  expect([bell.rings, play.isOver]).toEqual([2, !_waitNextAnimation]);
  bell.end();
  await stage.play(0.1);
  expect([bell.rings, play.isOver]).toEqual([2, true]);
});

test('an animation that takes no time and leads to itself plays once a frame', async () => {
  const { run, bell } = player({ spin: { _nextAnimation: 'spin' } });
  vi.spyOn(bell, 'ring').mockImplementation(() => {
    bell.rings++;
    return Promise.resolve();
  });
  run('spin');
  await stage.play(1);
  // Once at the start, and in each of the 60 frames.
  expect(bell.rings).toBe(61);
});

test('an animation that can’t be played is over at once, with a warning', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { run, idle } = player({ rest: { _idle: true }, blank: { _animationItem: null } });
  idle.destroy();
  const plays = ['jump', 'blank', 'rest'].map(run);
  // A node without any animations causes no warning.
  const bare = make(AnimationControllerComponent);
  show(bare);
  bare.stop();
  await bare.run('jump');
  expect(plays.every((play) => play.isOver)).toBe(true);
  expect(warn.mock.calls.flat()).toEqual([
    "No animation item by key 'jump'",
    "No animation item by key 'blank'",
    'No IdleAnimator',
  ]);
});

test('an idle animation is repeated after random pauses until another animation plays', async () => {
  const { run, bell } = player({ blink: { _idle: true, _delayFrom: 1.1, _delayTo: 1.9 }, open: {} });
  const play = run('blink');
  await stage.play(0.95);
  // `run` doesn't wait for an idle animation.
  expect([play.isOver, bell.rings]).toEqual([true, 0]);
  // Starting it again doesn't restart the pause.
  run('blink');
  await stage.play(1.1);
  expect(bell.rings).toBe(1);
  await stage.play(8);
  expect(bell.rings).toBeGreaterThan(4);
  const rings = bell.rings;
  run('open');
  await stage.play(5);
  expect(bell.rings).toBe(rings + 1);
});

test('an idle animation without pauses loops, and one started right after a stop goes on', async () => {
  const rest = { _idle: true, _animationItem: new SpriteAtlasAnimationItem({ _atlas: strip, _fps: 10 }) };
  const { target, run, controller } = player({ rest, wave: { ...rest } });
  const pictures = target.addComponent(SpriteAtlasAnimationComponent);
  run('rest');
  // The first picture appears after 0.1 seconds, so the second round has just begun.
  await stage.play(0.41);
  expect(shownOn(target)).toBe('a');
  expect(pictures.isPlayingNow()).toBe(true);
  controller.stop();
  run('wave');
  await stage.play(0.2);
  expect([shownOn(target), pictures.isPlayingNow()]).toEqual(['b', true]);
  controller.stop();
  await stage.play(0.2);
  expect([shownOn(target), pictures.isPlayingNow()]).toEqual(['a', false]);
});

test('a clip entry adds missing components once, and making its animation does not stop the clip', () => {
  const target = show();
  const item = new ClipAnimationItem({ _clip: new Clip('wave', { length: 1 }) });
  item.apply(target);
  item.create(target);
  expect([target.getComponents(ClipPlayer).length, target.getComponents(Sprite).length]).toEqual([1, 1]);
  expect(target.getComponent(ClipPlayer)!.current).toMatchObject({ name: 'wave', isPlaying: true });
});

const skeletonData = new SkeletonData({
  skins: { default: {}, party: {} },
  animations: { nod: { length: 1 }, jump: { length: 1 } },
});

test('a skeleton entry sets up a bare node, and its animation and skin can be chosen by index', async () => {
  const target = show();
  const item = new SpineAnimationItem({ _skeletonData: skeletonData, _track: 1 });
  expect([item.animationIndex, item.skinIndex]).toEqual([-1, -1]);
  item.animationIndex = 1;
  item.skinIndex = 1;
  item.create(target).run();
  const skeleton = target.getComponent(Skeleton)!;
  expect([skeleton.getCurrent(1)?.animationName, skeleton.skin]).toEqual(['jump', 'party']);

  const still = show();
  item.apply(still);
  expect(still.getComponent(Skeleton)).toMatchObject({ defaultSkin: 'party', defaultAnimation: 'jump' });
  expect(still.getComponent(Skeleton)!.getCurrent(1)).toBeNull();
  // An entry without a skeleton takes the one of its node.
  const bare = new SpineAnimationItem();
  bare.targetNode = still;
  expect(bare.skeletonData).toBe(skeletonData);
});

test.each([
  ['can stop a running atlas animation', true, 'cup'],
  ['can leave an atlas animation running', false, 'b'],
])('a sprite entry %s', async (_name, overrideCurrent, shown) => {
  const pictures = make(SpriteAtlasAnimationComponent, { _atlas: strip, _fps: 10, _loop: true });
  const target = show(pictures);
  pictures.run();
  await stage.play(0.15);
  new SpriteAnimationItem({ _spriteFrame: frameOf('cup') }).create(target, { overrideCurrent }).run();
  await stage.play(0.1);
  expect(shownOn(target)).toBe(shown);
});

test('a sprite entry can stop clips, and an atlas entry is set up without playing', async () => {
  const swinging = make(ClipPlayer, { clips: [new Clip('swing', { length: 1, loop: true })] });
  const target = show(swinging, make(SpriteAtlasAnimationComponent));
  swinging.play('swing');
  new SpriteAnimationItem({ _stopClip: true, _clipNodes: [target, node()] }).apply(target);
  expect(swinging.current?.isPlaying).toBe(false);
  new SpriteAtlasAnimationItem({ _atlas: strip, _startFrameIndex: 2 }).apply(target);
  await stage.play(1);
  const pictures = target.getComponent(SpriteAtlasAnimationComponent)!;
  expect([pictures._atlas, pictures.currentFrameIndex, shownOn(target)]).toEqual([strip, 2, undefined]);
});

test.each([
  ['TestChime', 'ring', "Not found component by 'TestChime'"],
  ['TestBell', 'sing', "No handler by key 'sing' in TestBell"],
])('a call to a missing %s.%s is reported, after the calls before it', async (name, handler, message) => {
  const faults: unknown[] = [];
  const stopListening = errorHook.on((error) => faults.push(error));
  const bell = make(Bell);
  const target = show(bell);
  const calls = [
    ['TestBell', 'ring'],
    [name, handler],
  ];
  const _handlers = calls.map(
    ([part, method]) => new ClickHandler({ target, component: part, handler: method }),
  );
  await new ComponentSubAnimationItem({ _handlers }).apply(target);
  stopListening();
  expect([bell.rings, faults]).toEqual([1, [new Error(message)]]);
});

test('changing the type of an entry resets its settings, and a copied prefab plays on its own nodes', () => {
  const { target } = player({ open: {} });
  const [item] = target.getComponent(AnimationFactoryComponent)!.items;
  item.type = AnimationItemType.spriteAtlas;
  expect([item.type, item._animationItem]).toEqual([
    AnimationItemType.spriteAtlas,
    expect.any(SpriteAtlasAnimationItem),
  ]);
  expect(item._animationItem!.targetNode).toBe(target);
  const copy = cloneNode(target);
  const [copied] = copy.getComponent(AnimationFactoryComponent)!.items;
  expect([copied.targetNode, copied._animationItem!.targetNode]).toEqual([copy, copy]);
  expect(copied.type).toBe(AnimationItemType.spriteAtlas);
  item.type = AnimationItemType.none;
  expect([item.hasAnimation(), copied.hasAnimation()]).toEqual([false, true]);
});

test.each([
  ['is the type if there is no template', {}, 'emit', 'emit'],
  ['follows the template of its type', { templates: { emit: '$key_$level' } }, 'emit', 'emit_3'],
  ['ignores an empty template', { templates: { emit: '' }, defaultTemplate: 'all' }, 'emit', 'all'],
  ['replaces only the first `$key`', { defaultTemplate: '$key-$key' }, 'idle', 'idle-$key'],
  ['keeps a value that contains `$&`', { defaultTemplate: '$odd$odd' }, 'idle', '$&$&'],
])('an animation key %s', (_name, options, type, key) => {
  const resolver = new AnimationResolver({ ...options, getters: { level: () => 3, odd: () => '$&' } });
  expect(resolver.getAnimationKey(type, new Entity('cup'))).toBe(key);
});

test("an entity's animations are found on its view, as soon as it has one", async () => {
  const { target, bell } = player({ emit_cup: {}, emit: {} });
  const resolver = new AnimationResolver({
    defaultTemplate: '$key_$type',
    getters: { type: (entity) => entity.type },
  });
  const cup = new Entity('cup');
  const render = new RenderComponent<Node>();
  cup.addComponent('render', render);
  cup.addComponent('animation', new AnimationComponent({ resolver }));
  const factory = new AnimationFactory(cup);
  expect([factory.hasAnimation('emit'), factory.getAnimationItem('emit'), factory.getIdleAnimator()]).toEqual(
    [false, null, null],
  );
  render.node = target;
  expect(factory.getAnimationItems('emit').map((item) => item.key)).toEqual(['emit_cup']);
  expect([factory.hasAnimation('emit'), factory.createAnimation('walk')]).toEqual([true, null]);
  factory.createAnimation('emit')!.run();
  await stage.play(0);
  expect(bell.rings).toBe(1);
  expect(factory.getIdleAnimator()).toBe(target.getComponent(IdleAnimator));
});
