import { Component, component, instantiate, type Node, type Prefab } from '@quorvane/stage';
import { OffersComponent } from './OffersComponent';

/** Seconds until the icons know whether they are to be seen. */
const SETTLING = 0.1;

/** The place of a scene where the offers stand. */
@component('OffersInitComponent')
export class OffersInitComponent extends Component {
  _offersPrefab: Prefab | null = null;
  /** How many are seen; 0 shows all. */
  _limitShownOffers = 0;
  _horizontalLayout = false;
  _initOnStart = true;
  #offers: Node | null = null;

  /** In a frame of their own: with the rest of a scene they would hold up the first touch. */
  override start(): void {
    if (this._initOnStart) this.scheduleOnce(this.init, 0);
  }

  /** A column that never came into the scene doesn't go with it. */
  override onDestroy(): void {
    this.#offers?.destroy();
  }

  /** Makes the offers, once. */
  initPrefab(): void {
    if (this.#offers || !this._offersPrefab) return;
    this.#offers = instantiate(this._offersPrefab);
    this.scheduleOnce(this.updateOffers, SETTLING);
  }

  /** Brings them into the scene. */
  init(): void {
    if (this.#offers && !this.#offers.parent) this.node.addChild(this.#offers);
  }

  updateOffers(): void {
    if (this._limitShownOffers === 0) return;
    this.#component?.prepareLimitedOfferFrame(this._limitShownOffers, this._horizontalLayout);
  }

  getInterfaceItemsNodes(): Node[] {
    return this.#component?.getInterfaceItemsNodes() ?? [];
  }

  get #component(): OffersComponent | null {
    return this.#offers?.getComponent(OffersComponent) ?? null;
  }
}
