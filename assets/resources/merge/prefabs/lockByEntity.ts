import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { UnlockByEntityViewComponent } from '#scripts/merge-game/presentation/marks/waiting';
import { picture } from '../../../kit/pictures';

const WANTED = 120;

/** A thought bubble with the item that opens this one. */
export default definePrefab(() => {
  const _unlockEntitySprite = make(Sprite);
  const wanted = node({
    name: 'wanted',
    y: 10,
    width: WANTED,
    height: WANTED,
    components: [_unlockEntitySprite],
  });
  return node({
    name: 'lockByEntity',
    active: false,
    opacity: 0,
    components: [
      picture('decorators/lockByEntity'),
      make(UnlockByEntityViewComponent, { _unlockEntitySprite }),
    ],
    children: [wanted],
  });
});
