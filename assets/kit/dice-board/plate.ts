import { make, type Node, node, Sprite } from '@quorvane/stage';
import { SpriteEntityViewComponent } from '@quorvane/tesselix/view';

/** A part of a cell, whose picture the board sets. `y` is how far that lies above the middle of the cell. */
export function plate(name: string, y: number): Node {
  const _sprite = make(Sprite, { sizeMode: 'raw' });
  return node({
    name,
    components: [make(SpriteEntityViewComponent, { _sprite })],
    children: [node({ name: 'picture', y, components: [_sprite] })],
  });
}
