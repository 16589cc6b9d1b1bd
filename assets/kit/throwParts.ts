import { make, type Node, node } from '@quorvane/stage';
import { EntityViewComponent } from '@quorvane/tesselix/view';
import type { ToyKind } from '#scripts/precise-throw/engine/PreciseThrowEntitiesConfig';
import { TOYS } from '#scripts/precise-throw/engine/PreciseThrowEntitiesConfig';
import { picture } from './pictures';

export const THROW_CELL = 128;
const SIGN = 96;

/**
 * A toy on the board, as large as the cells that it covers. `angle` may lay it on its side; it turns upright
 * when it flies to the list.
 */
export function toy(kind: ToyKind, angle = 0): Node {
  const [rows, cols] = TOYS[kind];
  const size = { width: cols * THROW_CELL, height: rows * THROW_CELL };
  const look = node({ name: 'picture', ...size, components: [picture(`precise-throw/toy-${kind}`)] });
  return node({ name: kind, ...size, angle, components: [make(EntityViewComponent)], children: [look] });
}

/** A toy in the list of what is to be found. Its picture sets the size that a found toy has on arrival. */
export function toySign(kind: ToyKind): Node {
  const size = { width: SIGN, height: SIGN };
  const look = node({ name: 'picture', ...size, components: [picture(`precise-throw/sign-${kind}`)] });
  return node({ name: `task-${kind}`, ...size, children: [look] });
}
