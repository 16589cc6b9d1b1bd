import { Component, component, type Size } from '@quorvane/stage';
import { itemPlaces } from '#scripts/configs/meta/itemVocabulary';
import type { Point } from '../roomGlobals';

/** Points to choose from. The only caller takes one of them at random. */
const CANDIDATE_COUNT = 30;

/** From `min` to `max`, both included. */
const between = (min: number, max: number): number => min + Math.floor(Math.random() * (max - min + 1));

/** A part of the floor, of a wall or of the ceiling, as large as its node; or a part that must stay free. */
@component('itemPlaceMetaComponent', { menu: 'Ruzid/Main/Items/ItemPlaceComponent' })
export class itemPlaceMetaComponent extends Component {
  itemPlaceId: number = itemPlaces.top;
  /** Whether the game may choose this place for a new item. */
  suitableForPlaceItem = false;

  /** Returns random points at which the middle of something of this size can be. */
  getSuitablePlacePoint({ width, height }: Size): Point[] {
    if (!this.suitableForPlaceItem) return [];
    const box = this.node.boundingBox();
    return Array.from({ length: CANDIDATE_COUNT }, () => ({
      x: box.x + between(width / 2, box.width - width / 2),
      y: box.y + between(height / 2, box.height - height / 2),
    }));
  }
}
