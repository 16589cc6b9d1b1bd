import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { RoomPreviewComponent } from '#scripts/meta/components/interface/RoomPreviewComponent';
import { NextRoomLayoutComponent } from '#scripts/meta/windows/rooms/NextRoomLayoutComponent';
import { CoverComponent } from '../../../../../kit/CoverComponent';
import { sheet } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';

/** What a new level leads to. */
export default definePrefab(() => {
  const sprite = make(Sprite, { sizeMode: 'custom' });
  const preview = make(RoomPreviewComponent, { _sprite: sprite });
  const room = node({ name: 'room', components: [sprite, make(CoverComponent), preview] });
  const dusk = node({ name: 'dusk', opacity: 191, components: [sheet('backdrop/dusk'), filling()] });
  return node({
    name: 'nextRoom',
    components: [filling(), make(NextRoomLayoutComponent, { _roomPreview: preview })],
    children: [room, dusk],
  });
});
