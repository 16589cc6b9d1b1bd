import { definePrefab, make, node } from '@quorvane/stage';
import { animatedBust } from '#assets/kit/bust';
import { RoomHostLayoutComponent } from '#scripts/meta/windows/rooms/RoomHostLayoutComponent';

/** The host of a celebration: the owner of the player's room, unless the window names another character. */
export default definePrefab(() => {
  const { view, motion, layers } = animatedBust(850);
  const picture = node({ name: 'bust', components: [view, motion], children: layers });
  return node({
    name: 'host',
    components: [make(RoomHostLayoutComponent, { _characterView: view })],
    children: [picture],
  });
});
