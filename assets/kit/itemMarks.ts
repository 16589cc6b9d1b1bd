import { getAsset, make, type Node, type NodeFields, node, Skeleton, SkeletonData } from '@quorvane/stage';
import {
  SimpleEntityViewComponent,
  SpineEntityViewComponent,
} from '#scripts/merge-game/presentation/items/effects';
import { OnGoldComponent } from '#scripts/merge-game/presentation/marks/OnGoldComponent';
import { ITEM_FIELD } from './boardParts';
import { picture } from './pictures';

function moving(name: string, defaultAnimation: string, fields: NodeFields): Node {
  const skeletonData = getAsset(SkeletonData, `resources/ui/skeletons/${name}`);
  const _spine = make(Skeleton, { skeletonData, defaultAnimation });
  return node({ name, ...fields, components: [_spine, make(SpineEntityViewComponent, { _spine })] });
}

/** A mark on an item that keeps moving while it is shown. `name` is that of its skeleton. */
export const animatedMark = (name: string, fields: NodeFields = {}): Node => moving(name, 'idle', fields);

/**
 * From the lower right corner, where an item's view hangs the sign, back to the middle: its skeleton is drawn
 * for the whole item.
 */
const BACK_TO_MIDDLE = { x: -76, y: 76 };

/** An animated mark that hangs at the lower right corner of an item. */
export const animatedSign = (name: string): Node => animatedMark(name, BACK_TO_MIDDLE);

/** Puts gold behind an item while its mark is shown. */
export const onGold = (mark: Node): Node =>
  mark.attach(
    make(OnGoldComponent, {
      gold: node({
        name: 'gold',
        width: ITEM_FIELD,
        height: ITEM_FIELD,
        components: [picture('board/gold')],
      }),
    }),
  );

/** An effect on an item. It is hidden until the code that plays its animation shows it. */
export const burst = (name: string): Node => moving(name, '', { active: false });

/** A sign for a corner of an item, which the board shows and hides. */
export const sign = (name: string): Node =>
  node({ name, components: [picture(`decorators/${name}`), make(SimpleEntityViewComponent)] });
