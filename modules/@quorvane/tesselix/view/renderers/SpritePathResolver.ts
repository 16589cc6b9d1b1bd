import type { Entity } from '../../engine';

/** Knows where the picture of an entity lies. */
export class SpritePathResolver {
  getSpritePath(entity: Entity): string {
    return String(entity.type);
  }
}
