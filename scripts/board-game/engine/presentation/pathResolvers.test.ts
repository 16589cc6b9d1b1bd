import { Entity } from '@quorvane/tesselix/engine';
import { expect, test } from 'vitest';
import {
  DirectSpritePathResolver,
  EntityTypeMapSpritePathResolver,
  EntityTypeSpritePathResolver,
} from './pathResolvers';

test.each([
  [new DirectSpritePathResolver('cells/start'), 'cells/start'],
  [new EntityTypeMapSpritePathResolver({ basePath: 'cells', paths: { fair: 'market' } }), 'cells/market'],
  [new EntityTypeMapSpritePathResolver({ paths: { fair: 'market' } }), 'market'],
  [new EntityTypeSpritePathResolver({ basePath: 'buildings' }), 'buildings/fair'],
  [new EntityTypeSpritePathResolver(), 'fair'],
])('%o finds the picture of the fair at "%s"', (resolver, path) => {
  expect(resolver.getSpritePath(new Entity('fair'))).toBe(path);
});
