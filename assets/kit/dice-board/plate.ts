import { make, type Node, node, Sprite } from '@quorvane/stage';
import { SpriteEntityViewComponent } from '@quorvane/tesselix/view';

/** Waits for a picture; `y` is how far the picture's middle lies above that of the cell. */
export function plate(name: string, y: number): Node {
  const _sprite = make(Sprite, { sizeMode: 'raw' });
  return node({
    name,
    components: [make(SpriteEntityViewComponent, { _sprite })],
    children: [node({ name: 'picture', y, components: [_sprite] })],
  });
}
