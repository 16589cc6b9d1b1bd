import { codeOnDemand, definePrefab, type Modules, make, node, type Prefab } from '@quorvane/stage';
import { config } from '#scripts/configs/config';
import type { FurnishedRoom } from '#scripts/configs/meta/furnishedRooms';
import { rooms } from '#scripts/configs/meta/rooms';
import { characterItemMetaComponent } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { itemMetaComponent } from '#scripts/legacy/components/meta/items/itemMetaComponent';
import { type CharacterItem, characterView } from './characters';
import { drawnView } from './drawnView';
import { thingOf } from './itemNames';
import { type Places, thingView } from './thingView';

/** The content of a room's folder: its prefab, and where its furniture stands. */
export interface RoomContent {
  room: Prefab;
  places: Places;
  /** The size of people, if the room has a scale of its own. */
  figure?: number;
}

const found = import.meta.glob<RoomContent>('../room-*/content.ts');

/** Loads a room's `content.ts`. `furnishedRooms` lists the same rooms for the code in `scripts`. */
export const furnished = Object.fromEntries(
  Object.entries(found).map(([path, load]) => [
    path.replace(/^.*room-(.+)\/content\.ts$/, '$1'),
    codeOnDemand(load),
  ]),
) as Record<FurnishedRoom, () => Promise<RoomContent>>;

/** An item without its pictures, which come from `items/<name>`. */
const ofItem = (type: typeof itemMetaComponent | typeof characterItemMetaComponent): Prefab =>
  definePrefab(() => node({ name: 'item', components: [make(type)] }));

function viewOf(bundle: string, item: string, { places, figure }: RoomContent): Prefab {
  if (item.startsWith('Character_')) return characterView(item as CharacterItem, figure);
  const { thing, variant } = thingOf(item);
  const place = places[thing];
  if (!place) throw new Error(`${bundle} has no place for ${item}`);
  // Only the places of rooms with a `design.ts` have a layer.
  if (typeof place === 'object' && 'layer' in place)
    return drawnView(`${bundle}/things/${thing}-${variant}`, place, Number(variant));
  return thingView(`${bundle}/things/${thing}-${variant}`, place);
}

/** The prefabs of a furnished room as modules of its bundle: `room`, `item-…` and `items/<name>`. */
export function roomModules(bundle: string): Modules {
  const room = bundle.replace(/^room-/, '') as FurnishedRoom;
  const load = bundle.startsWith('room-') && Object.hasOwn(furnished, room) && furnished[room];
  if (!load) return {};
  const items = Object.keys(config.meta.roomsConfig[rooms[room]]?.itemsConfig ?? {});
  const names = items.map((id) => String(config.meta.items[Number(id)]));
  return {
    [`./${bundle}/room.ts`]: async () => (await load()).room,
    [`./${bundle}/item-default.ts`]: async () => ofItem(itemMetaComponent),
    [`./${bundle}/item-character.ts`]: async () => ofItem(characterItemMetaComponent),
    ...Object.fromEntries(
      names.map((name) => [`./${bundle}/items/${name}.ts`, async () => viewOf(bundle, name, await load())]),
    ),
  };
}
