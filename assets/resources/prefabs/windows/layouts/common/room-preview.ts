import { definePrefab, Mask, make, node } from '@quorvane/stage';
import { CoverComponent } from '#assets/kit/CoverComponent';
import { picture, sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { RoomPreviewComponent } from '#scripts/meta/components/interface/RoomPreviewComponent';
import { RoomPreviewLayoutComponent } from '#scripts/meta/windows/rooms/RoomPreviewLayoutComponent';

const BORDER = 16;

/** A room in a frame. If the room's own picture isn't available, a general one is shown. */
export default definePrefab(() => {
  const sprite = picture('scenery/room');
  const preview = make(RoomPreviewComponent, { _sprite: sprite });
  const room = node({ name: 'room', components: [sprite, make(CoverComponent), preview] });
  const glass = node({ name: 'glass', components: [make(Mask), filling(BORDER)], children: [room] });
  return node({
    name: 'roomPreview',
    width: 680,
    height: 400,
    components: [sheet('panels/wood'), make(RoomPreviewLayoutComponent, { _roomPreview: preview })],
    children: [glass],
  });
});
