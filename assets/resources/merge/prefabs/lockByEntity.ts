import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { UnlockByEntityViewComponent } from '#scripts/merge-game/presentation/marks/waiting';

const WANTED = 120;

/** The thought bubble of a locked item. It shows the item that unlocks it. */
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
