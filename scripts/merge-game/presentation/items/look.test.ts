import { Inject } from '@quorvane/corebits';
import {
  bundles,
  Label,
  make,
  memorySource,
  node,
  Skeleton,
  SkeletonData,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { createStage, type TestStage } from '@quorvane/stage/testing';
import { Entity } from '@quorvane/tesselix/engine';
import { EntityViewComponent, SpriteEntityViewComponent } from '@quorvane/tesselix/view';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { SpineEntityViewComponent } from './effects';
import {
  CompositeRenderDecorator,
  EmptySpriteEntityViewComponent,
  MergeSpriteGroupPathResolver,
} from './look';

let stage: TestStage;
const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
const cup = new SpriteFrame(new Texture());
const dragon = new SkeletonData({ bones: [], slots: [], skins: {}, animations: {} } as never, () => null);
/** Items that share the picture of another one. */
const links: Record<string, string> = { 'tea-9': 'cup-2' };

beforeEach(async () => {
  stage = createStage();
  warn.mockClear();
  const metaHelper = { getMergeItemSpriteLink: (type: string) => links[type] ?? type };
  Inject.setRegistry({ getInject: () => metaHelper });
  const frames = ['cup/cup-2', 'dragon/dragon-1', 'web-box/web-box'];
  bundles.setSource(
    memorySource({
      resources: {
        ...Object.fromEntries(frames.map((path) => [`merge/sprites/${path}`, cup])),
        'merge/spines/dragon/dragon-1': dragon,
      },
    }),
  );
  await (await bundles.load('resources')).loadFolder('merge');
});
afterEach(() => stage.destroy());

const draw = (type: string, bundle = 'resources') => {
  const sprite = make(Sprite);
  const skeleton = make(Skeleton);
  const item = node({
    width: 200,
    height: 100,
    components: [
      make(EntityViewComponent),
      make(SpriteEntityViewComponent, { _sprite: sprite }),
      make(SpineEntityViewComponent, { _spine: type.startsWith('dragon') ? skeleton : null }),
      make(EmptySpriteEntityViewComponent, { _spriteFrame: cup }),
    ],
    children: [node({ components: [sprite] }), node({ components: [skeleton] })],
  });
  const entity = new Entity(type);
  item.getComponent(EntityViewComponent)!.entity = entity;
  new CompositeRenderDecorator({
    bundle,
    spritePathResolver: new MergeSpriteGroupPathResolver({ basePath: 'merge/sprites' }),
    spinePathResolver: new MergeSpriteGroupPathResolver({ basePath: 'merge/spines' }),
  }).decorate('sprite', entity, item);
  const look = { picture: sprite.spriteFrame, skeleton: skeleton.skeletonData };
  stage.canvas.addChild(item);
  return { ...look, name: item.getComponentInChildren(Label)?.string };
};

test.each([
  ['cup-2', cup, null],
  ['tea-9', cup, null],
  ['web-box', cup, null],
  ['dragon-1', null, dragon],
])('the picture or skeleton of %s is found', (type, picture, skeleton) => {
  expect(draw(type)).toEqual({ picture, skeleton, name: undefined });
  expect(warn).not.toHaveBeenCalled();
});

test('an item without a picture shows its type', () => {
  expect(draw('ghost-3').name).toBe('ghost-3');
  expect(draw('cup-2', 'nowhere').name).toBe('cup-2');
  expect(warn.mock.calls).toEqual([
    ['view not found: merge/sprites/ghost/ghost-3, merge/spines/ghost/ghost-3'],
    ['Bundle not found: nowhere'],
  ]);
});
