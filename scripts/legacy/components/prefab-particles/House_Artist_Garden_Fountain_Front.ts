// Not used yet.

import { Component, component, globalEvents, type Node, record } from '@quorvane/stage';
import type { itemsManagerMetaComponent } from '../meta/items/itemsManagerMetaComponent';
import { RoomEvents } from '../meta/RoomEvents';
import { fountainParts, House_Artist_Garden_Fountain_Part } from './House_Artist_Garden_Fountain_Part';

@record
export class House_Artist_Garden_Fountain_Front_Data {
  /** `partType` of the part in front of which the image is shown. */
  partName = '';
  image: Node | null = null;

  constructor(fields: Partial<House_Artist_Garden_Fountain_Front_Data> = {}) {
    Object.assign(this, fields);
  }
}

const showing = [RoomEvents.ITEMS_UPDATED, RoomEvents.PANEL_CLOSED, RoomEvents.CANCEL_PANEL];
const hiding = [RoomEvents.SELECT_ITEM, RoomEvents.SHOW_PANEL];

/** The front of the fountain, drawn over everything else. Hidden while the player chooses furniture. */
@component('House_Artist_Garden_Fountain_Front')
export class House_Artist_Garden_Fountain_Front extends Component {
  parts: House_Artist_Garden_Fountain_Front_Data[] = [];
  /** Index of the image that belongs to the latest part; -1 for none. */
  private current = -1;

  override onLoad(): void {
    for (const event of showing) globalEvents.on(event, this.itemsUpdated, this);
    for (const event of hiding) globalEvents.on(event, this.hide, this);
  }

  override start(): void {
    for (const { partType } of fountainParts()) this.choose(partType);
    this.showImage(this.current);
  }

  itemsUpdated(manager?: itemsManagerMetaComponent): void {
    const item = manager?.lastPlacedItem;
    if (item !== false && item?.isValid) {
      const part = item.getComponentInChildren(House_Artist_Garden_Fountain_Part);
      if (part) this.choose(part.partType);
    }
    this.showImage(this.current);
  }

  hide(): void {
    this.showImage(-1);
  }

  private choose(partType: string): void {
    const found = partType ? this.parts.findIndex(({ partName }) => partName === partType) : -1;
    if (found >= 0) this.current = found;
  }

  private showImage(shown: number): void {
    for (const [index, { image }] of this.parts.entries()) if (image) image.active = index === shown;
  }
}
