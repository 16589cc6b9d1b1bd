import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { LockingEntityViewComponent } from '#scripts/merge-game/presentation/marks/waiting';

const LINE = 84;

/** Marks an item that a locked item on the board needs, with the first item of the locked item's line. */
export default definePrefab(() => {
  const _lineSprite = make(Sprite);
  return node({
    name: 'lockingEntity',
    components: [picture('orders/part'), make(LockingEntityViewComponent, { _lineSprite })],
    children: [node({ name: 'line', width: LINE, height: LINE, components: [_lineSprite] })],
  });
});
