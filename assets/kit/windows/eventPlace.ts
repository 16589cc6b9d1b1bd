import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { color, getAsset, make, type Node, node, Sprite, SpriteFrame } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { Season } from '#scripts/configs/windows/emblems';
import { eventScenes } from '#scripts/configs/windows/eventScenes';
import { bust } from '../bust';
import { picture } from '../pictures';
import { eventWords, PLACE, PLACE_Y } from './eventWindow';

/** The tint of a place when its event is over. */
export const DUSK = color('#8d86cf');

/** The host is taller than the place. His lower edge is hidden by the `curvedPaper`. */
export const HOST = { height: 540, x: 190 - PLACE.width / 2, y: -PLACE.height / 2 - 2 };

const placeFrame = (season: Season): SpriteFrame | null =>
  getAsset(SpriteFrame, `resources/event-place/${eventScenes[season].room}`);

/** Paper that curves over the lower edge of the place and the host who stands there. */
export const curvedPaper = (): Node =>
  node({ name: 'bow', y: -PLACE.height / 2, components: [picture('passes/bow')] });

/** The place of one certain event, with its host, and the event's name on the paper below. */
export function eventPlace(season: Season, title: TextKey): Node {
  const { height, ...at } = HOST;
  // 66 above the middle of the paper, which is `PLACE_Y` below the place.
  const name = eventWords({ name: 'title', key: title, y: 66 - PLACE_Y, height: 80 });
  return node({
    name: 'place',
    ...PLACE,
    components: [make(Sprite, { spriteFrame: placeFrame(season) })],
    children: [bust(eventScenes[season].host, 'happy', height, at), name.node],
  });
}

/** The place of an event that the window names only when it opens. */
export function anyPlace(): { node: Node; icon: IconComponent } {
  const sprite = make(Sprite);
  const icon = make(IconComponent, {
    _iconSprite: sprite,
    _icons: (Object.keys(eventScenes) as Season[]).map((name) => new KeySpriteFrame(name, placeFrame(name))),
  });
  return { node: node({ name: 'place', ...PLACE, components: [sprite, icon] }), icon };
}
