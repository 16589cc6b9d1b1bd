import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { PlaceBehindLayoutComponent } from '#scripts/meta/windows/rooms/PlaceBehindLayoutComponent';
import { CoverComponent } from '../../../../../kit/CoverComponent';
import { sheet } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';

/** What a celebration leads to. */
export default definePrefab(() => {
  const sprite = make(Sprite, { sizeMode: 'custom' });
  // It gets its size from its picture.
  const room = node({ name: 'room', active: false, components: [sprite, make(CoverComponent)] });
  const dusk = node({ name: 'dusk', opacity: 191, components: [sheet('backdrop/dusk'), filling()] });
  return node({
    name: 'placeBehind',
    components: [filling(), make(PlaceBehindLayoutComponent, { _sprite: sprite })],
    children: [room, dusk],
  });
});
