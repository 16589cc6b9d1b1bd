import { Component, component, fadeTo, type Node, reportError, run } from '@quorvane/stage';
import { picturesReady } from '#scripts/common/picturesReady';
import { cardPicture } from '#scripts/legacy/components/meta/items/cardPicture';

/** One version of a piece of furniture. */
export interface RoomThing {
  roomId: number;
  itemId: number;
}

const FADE = 0.15;

/** Shows a piece of furniture as it looks on the cards for choosing one, as soon as it can be drawn. */
@component('RoomThingComponent')
export class RoomThingComponent extends Component {
  /** Shown while there is no item, or when its picture can't be loaded. */
  _sign: Node | null = null;

  /** Resolves when there is something to see. */
  async show(thing: RoomThing | undefined): Promise<void> {
    if (!thing) return;
    if (this._sign) this._sign.active = false;
    const picture = await load(thing);
    if (!this.isValid) return;
    if (picture) {
      picture.opacity = 0;
      this.node.addChild(picture);
      run(picture, fadeTo(FADE, 255)).catch(reportError);
    } else if (this._sign) this._sign.active = true;
  }
}

async function load({ roomId, itemId }: RoomThing): Promise<Node | null> {
  try {
    const picture = await cardPicture(roomId, itemId);
    if (picture) await picturesReady(picture);
    return picture;
  } catch (error) {
    console.error('No picture of item', itemId, error);
    return null;
  }
}
