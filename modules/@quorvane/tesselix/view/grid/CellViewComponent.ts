import { component, type Sprite, type SpriteFrame, type Vec2, vec2 } from '@quorvane/stage';
import { type Entity, SizeComponent } from '../../engine';
import { ViewComponent } from './ViewComponent';
import { viewNodeOf } from './viewNode';

/** One cell's ground, and the place of what stands on it. */
@component('CellViewComponent')
export class CellViewComponent extends ViewComponent {
  _spriteComponent: Sprite | null = null;
  spriteFrames: SpriteFrame[] = [];

  /** In the space that the cells and the entities share. */
  getEntityPosition(entity: Entity): Vec2 {
    const size = entity.getEnabledComponent(SizeComponent.KEY);
    if (!size || !viewNodeOf(entity)) return this.node.position;
    const sum = vec2();
    for (const cell of size.area) {
      const node = viewNodeOf(cell);
      sum.x += node?.x ?? 0;
      sum.y += node?.y ?? 0;
    }
    const count = size.area.length || 1;
    return vec2(sum.x / count, sum.y / count);
  }

  setEntityPosition(entity: Entity): void {
    const node = viewNodeOf(entity);
    if (node) node.position = this.getEntityPosition(entity);
  }

  setSpriteFrame(index: number): void {
    const frame = this.spriteFrames[index];
    if (frame && this._spriteComponent) this._spriteComponent.spriteFrame = frame;
  }
}
