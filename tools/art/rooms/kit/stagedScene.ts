import {
  bundles,
  type Component,
  instantiate,
  memorySource,
  type Node,
  Sprite,
  SpriteFrame,
  Texture,
} from '@quorvane/stage';
import { firstOf } from '#assets/rooms/decoratedRoom';
import type { RoomContent } from '#assets/rooms/roomModules';
import { thingView } from '#assets/rooms/thingView';
import { itemFeatures, itemLayers } from '#scripts/configs/meta/itemVocabulary';
import { rooms } from '#scripts/configs/meta/rooms';
import { characterItemMetaComponent } from '#scripts/legacy/components/meta/items/characterItemMetaComponent';
import { itemHideOnEventMetaComponent } from '#scripts/legacy/components/meta/items/itemHideOnEventMetaComponent';
import { itemPositionPlaceMetaComponent } from '#scripts/legacy/components/meta/items/itemPositionPlaceMetaComponent';
import { itemViewMetaComponent } from '#scripts/legacy/components/meta/items/itemViewMetaComponent';
import { perspectiveOf } from '#scripts/legacy/components/meta/items/roomPerspective';
import { cleanerRoomMetaComponent } from '#scripts/legacy/components/meta/rooms/cleanerRoomMetaComponent';
import { RoomDisplayByTasksComponent } from '#scripts/legacy/components/meta/rooms/RoomDisplayByTasksComponent';
import { richLadyBathSceneItemMetaComponent } from '#scripts/legacy/components/room-scene/rooms/richLadyBathSceneItemMetaComponent';
import { peopleSets } from '../../people';
import type { PictureRecipe } from '../../recipe';
import { withOwnIds } from '../../ui/draw';

type Pictures = Readonly<Record<string, PictureRecipe>>;

/** Fills the bundles with empty pictures, as a prefab needs only their sizes. */
async function fillBundles(sets: Readonly<Record<string, Pictures>>): Promise<void> {
  const frames = Object.entries(sets).map(([bundle, pictures]) => [
    bundle,
    Object.fromEntries(
      Object.entries(pictures).map(([path, { width, height }]) => [
        path,
        new SpriteFrame(new Texture(width, height, null, `${bundle}/${path}`)),
      ]),
    ),
  ]);
  bundles.setSource(memorySource(Object.fromEntries(frames)));
  for (const bundle of Object.keys(sets)) await (await bundles.load(bundle)).loadFolder('');
}

/** Returns the nodes that are gone when all work is done and all furniture is chosen. */
function goneOf(room: Node): Set<Node> {
  const cleaner = room.getComponent(cleanerRoomMetaComponent)!;
  const { firstDirty, firstCleanSteps, oldFurniture, oldFurnitureItems, taskFurnitureItems } = cleaner;
  const replaced = taskFurnitureItems.flatMap((item) => (item.reversed ? [] : item.taskItemNodes));
  // In rooms without a design, the first two only hide old things. The third is for the bath's candles and dusk.
  const former = [
    itemHideOnEventMetaComponent,
    RoomDisplayByTasksComponent,
    richLadyBathSceneItemMetaComponent,
  ].flatMap((type) => room.getComponentsInChildren<Component>(type));
  return new Set(
    [
      firstDirty,
      oldFurniture,
      ...firstCleanSteps,
      ...oldFurnitureItems,
      ...replaced,
      ...former.map(({ node }) => node),
    ].filter((node) => node !== null),
  );
}

/** Adds each thing in one look, at the size that it has in the room. */
function furnish(key: keyof typeof rooms, room: Node, places: RoomContent['places'], look: number): void {
  const items = room.find('furniture/items')!;
  const depth = room.getComponentInChildren(itemPositionPlaceMetaComponent)!.node.height;
  const { factor } = perspectiveOf(rooms[key]);
  for (const [thing, place] of Object.entries(places)) {
    // Only designed rooms have such places.
    if (typeof place === 'object' && 'layer' in place) continue;
    const { layer, features } = firstOf(key, thing);
    const view = instantiate(thingView(`room-${key}/things/${thing}-${look}`, place));
    const shown = view.getComponent(itemViewMetaComponent)!.room!;
    if (typeof place === 'object' && features.includes(itemFeatures.movable))
      shown.scale = (factor * (depth - place.y)) / depth;
    const foot = layer === itemLayers.movingLayer ? shown.y : 0;
    items.addChild(shown, 1000 * layer - foot);
  }
}

/** Draws a room without a design, and without people. Its pictures lie where the nodes of its prefab are. */
export async function stagedScene(
  key: keyof typeof rooms,
  { room: prefab, places }: RoomContent,
  pictures: Pictures,
  look: number,
): Promise<string> {
  // Things borrow Doravi's shadow. The prefab also contains people, who aren't drawn but need their pictures.
  const [{ pictures: people = {} }] = peopleSets();
  const sets: Record<string, Pictures> = { [`room-${key}`]: pictures, people };
  await fillBundles(sets);
  const room = instantiate(prefab);
  const gone = goneOf(room);
  furnish(key, room, places, look);
  let count = 0;

  function draw(node: Node): string {
    if (!node.active || gone.has(node) || node.getComponent(characterItemMetaComponent)) return '';
    const { x, y, scaleX, scaleY, width, height, anchorX, anchorY } = node;
    const parts: string[] = [];
    const address = node.getComponent(Sprite)?.spriteFrame?.texture.url;
    const [bundle = '', ...path] = address?.split('/') ?? [];
    const picture = sets[bundle]?.[path.join('/')];
    if (picture && 'svg' in picture) {
      const size = `scale(${width / picture.width} ${height / picture.height})`;
      parts.push(
        `<g transform="translate(${-anchorX * width} ${(anchorY - 1) * height}) ${size}">${withOwnIds(picture.svg, `s${count++}-`)}</g>`,
      );
    }
    const children = [...node.children].sort((a, b) => a.zIndex - b.zIndex);
    parts.push(...children.map(draw));
    const body = parts.join('');
    return body && `<g transform="translate(${x} ${-y}) scale(${scaleX} ${scaleY})">${body}</g>`;
  }
  const body = draw(room);
  bundles.setSource(null);
  // These rooms have twice as many units as designed ones.
  return `<g transform="scale(0.5)">${body}</g>`;
}
