// Not used yet.

import { Component, component, record, type Sprite, type SpriteFrame } from '@quorvane/stage';
import { eventById } from '#scripts/common/eventById';

@record
export class EventImageConfig {
  /** The event's number; 1 means none. */
  eventId = 1;
  image: SpriteFrame | null = null;
  /** Used instead of `image`: several pictures, from which `setImageByIndex` chooses. */
  images: SpriteFrame[] = [];

  constructor(fields: Partial<EventImageConfig> = {}) {
    Object.assign(this, fields);
  }
}

/** Shows the picture of the event that is active when the component loads. */
@component('EventImageChangeComponent', { menu: 'Ruzid/Common/Components/EventImageChangeComponent' })
export class EventImageChangeComponent extends Component {
  _image: Sprite | null = null;
  _eventImages: EventImageConfig[] = [];
  #activeImages: readonly SpriteFrame[] = [];

  override onLoad(): void {
    const found = this._eventImages.find(({ eventId }) => eventById(eventId)?.isActive);
    if (!found) return;
    const { image, images } = found;
    if (images.length > 0) this.#activeImages = images;
    else if (image) {
      this.#activeImages = [image];
      this.setImageByIndex(0);
    }
  }

  getActiveImages(): readonly SpriteFrame[] {
    return this.#activeImages;
  }

  setImageByIndex(index: number): void {
    const image = this.#activeImages[index];
    if (image && this._image) this._image.spriteFrame = image;
  }
}
