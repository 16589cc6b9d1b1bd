import { Component, type Node } from '@quorvane/stage';
import { itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import type { RotatedBox } from '../../services/collisionDetector';
import { metaHelper } from '../../services/metaHelper';
import type { Point } from '../roomGlobals';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import { itemPlaceMetaComponent } from './itemPlaceMetaComponent';
import { itemPositionPlaceMetaComponent, type PositionRatio } from './itemPositionPlaceMetaComponent';

function randomOf<T>(list: readonly T[]): T | undefined {
  return list[Math.floor(Math.random() * list.length)];
}

/** Knows the surfaces of the room and answers where things can stand. */
export abstract class RoomSurfaces extends Component {
  itemsPlacesParent: Node | null = null;
  /** The surfaces where items can stand, and blocked areas, by kind of place. */
  itemsPlaces: Record<number, itemPlaceMetaComponent[]> = {};
  /** What tells the size of things on a surface, by kind of place. */
  itemsPositionPlace: Record<number, itemPositionPlaceMetaComponent> = {};

  prepareItemsPlaces(): void {
    this.itemsPlaces = {};
    this.itemsPositionPlace = {};
    for (const node of this.itemsPlacesParent?.children ?? []) {
      const place = node.getComponent(itemPlaceMetaComponent);
      const position = node.getComponent(itemPositionPlaceMetaComponent);
      if (place) {
        this.itemsPlaces[place.itemPlaceId] ??= [];
        this.itemsPlaces[place.itemPlaceId].push(place);
      } else if (position) this.itemsPositionPlace[position.itemPlaceId] = position;
    }
  }

  /** The one kind of place that the box touches; false if it touches none, two kinds or a blocked area. */
  findItemPlace(box: RotatedBox): number | false {
    const touched = Object.entries(this.itemsPlaces).filter(([, places]) =>
      places.some(({ node }) => node.active && metaHelper.checkCollision(box, node)),
    );
    const [kind] = touched.map(([id]) => Number(id));
    return touched.length === 1 && kind !== itemPlaces.blocked ? kind : false;
  }

  /** Returns a random surface of this kind, among those on which the game may put new items. */
  findSuitablePlace(placeId?: number | false): itemPlaceMetaComponent | false {
    if (placeId === undefined || placeId === false) return false;
    return randomOf((this.itemsPlaces[placeId] ?? []).filter((place) => place.suitableForPlaceItem)) ?? false;
  }

  /** Returns where the item's node has to be for the item to stand in a suitable place. */
  findItemPlacePoint(item: baseItemMetaComponent): Point | false {
    const placeId = randomOf((item.config?.places ?? []).filter((id) => this.findSuitablePlace(id)));
    const place = this.findSuitablePlace(placeId);
    if (!place) return false;
    const box = item.ownBoundaries;
    const surface = this.itemsPositionPlace[place.itemPlaceId];
    const point = randomOf(place.getSuitablePlacePoint(surface?.getMaxRestrictAreaSize(box) ?? box));
    if (!point) return false;
    const size = surface?.findPositionRatio(point).scale ?? 1;
    return {
      x: point.x - (box.x + box.width / 2) * size,
      y: point.y - (box.y + box.height / 2) * size,
    };
  }

  /** Returns how large things look in the middle of the box, and how they lean there. */
  findItemPositionRatio(box?: RotatedBox | false, placeId?: number | false): PositionRatio | false {
    if (!box || placeId === undefined || placeId === false) return false;
    const middle = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
    return this.itemsPositionPlace[placeId]?.findPositionRatio(middle) ?? false;
  }
}
