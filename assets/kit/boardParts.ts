import { getAsset, make, type Node, type NodeFields, node, Skeleton, SkeletonData } from '@quorvane/stage';
import { CellViewComponent, EntityViewComponent, NodeHolder } from '@quorvane/tesselix/view';
import { frameOf, picture } from './pictures';

/** Items and their decorations are drawn for a field of this size. The board shows them half as large. */
export const ITEM_FIELD = 256;
const CELL = 128;
/** A cell's rim of light reaches beyond the cell. */
const GROUND = 136;

/** Lies under an item that an order needs. */
const cushion = new NodeHolder({ key: 'cellTask', place: { name: 'cushion', scale: CELL / ITEM_FIELD } });

/** `kind` names two pictures: the light and the dark cells of a chequered board. */
export function cell(kind: 'cell' | 'cell-snow'): Node {
  const ground = picture(`board/${kind}-light`);
  const lit = node({ name: 'ground', width: GROUND, height: GROUND, components: [ground] });
  return node({
    name: 'cell',
    width: CELL,
    height: CELL,
    children: [lit],
    components: [
      make(CellViewComponent, {
        _spriteComponent: ground,
        spriteFrames: ['light', 'dark'].flatMap((shade) => frameOf(`board/${kind}-${shade}`) ?? []),
      }),
      make(EntityViewComponent, { _holders: [cushion] }),
    ],
  });
}

/** A sign for a corner of an item, or a light around it. */
export function decorator(name: string, fields: NodeFields = {}): Node {
  return node({ name, ...fields, components: [picture(`decorators/${name}`)] });
}

/** Shows nothing until one of its animations is played. */
export function effect(name: string): Node {
  const skeletonData = getAsset(SkeletonData, `resources/ui/skeletons/${name}`);
  return node({ name, components: [make(Skeleton, { skeletonData })] });
}
