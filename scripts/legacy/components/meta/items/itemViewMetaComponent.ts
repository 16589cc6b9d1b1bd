import { Component, component, type Node, Sprite } from '@quorvane/stage';
import type { baseItemMetaComponent } from './baseItemMetaComponent';
import type { itemTaskAnimationMetaComponent } from './taskAnimations/itemTaskAnimationMetaComponent';

/** The size of pictures in the room, relative to the designers' drawings. */
const DEFAULT_SCALE = 0.416666667;

/** All pictures of an item: for shop cards, and for the room with everything that marks a place on it. */
@component('itemViewMetaComponent', { menu: 'Ruzid/Main/Items/ItemViewComponent' })
export class itemViewMetaComponent extends Component {
  /** Meta item id. */
  item = 1;
  /** The picture for shop cards. */
  shop: Node | null = null;
  /** Everything that is seen of the item in the room. */
  room: Node | null = null;
  /** The main picture. The item's buttons appear below it, unless `roomControlsPosition` is set. */
  roomImage: Node | null = null;
  /** As large as what is drawn on `roomImage`, if that has transparent margins. */
  roomOutline: Node | null = null;
  /** What must fit where the item stands. */
  roomImageRect: Node | null = null;
  roomImageShadow: Node | null = null;
  /** `room` lies where the item stands by design. */
  roomPrePositioned = false;
  roomControlsPosition: Node | null = null;
  /** Its y position decides what is drawn in front of what: what stands lower is nearer. */
  roomSortPoint: Node | null = null;
  /** The item's drawing layer in this room. If null, the `layer` of its config counts. */
  roomLayer: number | null = null;
  taskAnimationComponent: itemTaskAnimationMetaComponent | null = null;
  /** Each child takes touches for the item. */
  hitboxes: Node | null = null;

  itemComponent: baseItemMetaComponent | null = null;
  #scalesImages = false;
  #factor = DEFAULT_SCALE;

  /** The same as `item`, the field that prefabs set. */
  get itemId(): number {
    return this.item;
  }
  set itemId(id: number) {
    this.item = id;
  }

  /** The item may load before or after its view. */
  override onLoad(): void {
    if (this.shop) this.shop.active = false;
    if (this.room) this.room.active = false;
    this.itemComponent?.onLoadView();
  }

  /** A tool for designers: gives picture, shadow and view the size of the drawing times the factor. */
  get scaleImages(): boolean {
    return this.#scalesImages;
  }
  set scaleImages(isOn: boolean) {
    this.#scalesImages = isOn;
    const frame = isOn ? this.roomImage?.getComponent(Sprite)?.spriteFrame : null;
    if (!frame) return;
    const { width, height } = frame.originalSize;
    const size = { width: Math.round(width * this.#factor), height: Math.round(height * this.#factor) };
    const shadow = this.roomImageShadow?.getComponent(Sprite) ? this.roomImageShadow : null;
    for (const node of [this.node, this.roomImage, shadow]) if (node) node.size = size;
    console.log('images scaled');
  }

  get scaleImagesValue(): number {
    return this.#factor;
  }
  set scaleImagesValue(factor: number) {
    this.#factor = factor || DEFAULT_SCALE;
    this.scaleImages = true;
  }
}
