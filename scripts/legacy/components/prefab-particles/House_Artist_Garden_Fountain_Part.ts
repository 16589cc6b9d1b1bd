import { Component, component, globalEvents, type Node } from '@quorvane/stage';

/** Event that asks for the fountain parts in the room. Its argument is a callback, called with each part. */
export const GET_PARTS = 'getArtistsFountainParts';

/** A part of a fountain; despite its name, in any room. */
@component('House_Artist_Garden_Fountain_Part')
export class House_Artist_Garden_Fountain_Part extends Component {
  /** The number of the part in the fountain, and the letter of its kind if there are several: "1", "2C". */
  partType = '';
  /** Jets and pools of water, each with an animation of its own. */
  water: Node[] = [];

  override onLoad(): void {
    globalEvents.on(GET_PARTS, this.answer, this);
  }

  private answer(callback: (part: House_Artist_Garden_Fountain_Part) => void): void {
    callback(this);
  }
}

/** Returns all fountain parts in the room, the newest last. */
export function fountainParts(): House_Artist_Garden_Fountain_Part[] {
  const parts: House_Artist_Garden_Fountain_Part[] = [];
  globalEvents.emit(GET_PARTS, (part: House_Artist_Garden_Fountain_Part) => void parts.push(part));
  return parts;
}
