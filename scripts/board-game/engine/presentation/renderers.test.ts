import { make, node } from '@quorvane/stage';
import { Entity } from '@quorvane/tesselix/engine';
import {
  type EntityRenderDecorator,
  EntityViewComponent,
  PrefabFactory,
  SpriteEntityViewComponent,
} from '@quorvane/tesselix/view';
import { expect, test, vi } from 'vitest';
import {
  BoardGamePlayerRenderDecorator,
  SpinePrefabRenderDecorator,
  SpritePrefabRenderDecorator,
} from './renderers';

const factory = new PrefabFactory({ tile: node({ components: [make(SpriteEntityViewComponent)] }) });
const options = { factory, prefab: 'tile', bundle: 'board' };

test.each<[string, EntityRenderDecorator, string]>([
  ['picture', new SpritePrefabRenderDecorator(options), 'SpriteFrame not found: fair'],
  ['skeleton', new SpinePrefabRenderDecorator(options), 'View not found: fair, fair'],
  ['piece', new BoardGamePlayerRenderDecorator({ bundle: 'board' }), 'View not found: fair, fair'],
])('without a resolver, the %s is named after the entity’s type', (_, decorator, warning) => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  decorator.decorate('stage', new Entity('fair'), node({ components: [make(EntityViewComponent)] }));
  expect(warn).toHaveBeenLastCalledWith(warning);
});
