import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { RoomPreviewComponent } from '#scripts/meta/components/interface/RoomPreviewComponent';
import { PlaceBehindLayoutComponent } from '#scripts/meta/windows/rooms/PlaceBehindLayoutComponent';

/** The place that a celebration leads to, seen behind it. */
export default definePrefab(() => {
  const sprite = make(Sprite, { sizeMode: 'custom' });
  const _roomPreview = make(RoomPreviewComponent, { _sprite: sprite });
  const room = node({
    name: 'room',
    active: false,
    components: [sprite, make(CoverComponent), _roomPreview],
  });
  const dusk = node({ name: 'dusk', opacity: 191, components: [sheet('backdrop/dusk'), filling()] });
  return node({
    name: 'placeBehind',
    components: [filling(), make(PlaceBehindLayoutComponent, { _roomPreview })],
    children: [room, dusk],
  });
});
