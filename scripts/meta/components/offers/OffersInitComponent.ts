import { Component, component, instantiate, type Node, type Prefab } from '@quorvane/stage';
import { OffersComponent } from './OffersComponent';

/** Seconds until the icons know whether they should be visible. */
const SETTLE_DELAY = 0.1;

/** The place in a scene where the offers are shown. */
@component('OffersInitComponent')
export class OffersInitComponent extends Component {
  _offersPrefab: Prefab | null = null;
  /** How many offers are shown, chosen at random; 0 shows all. */
  _limitShownOffers = 0;
  /** With a limit: whether the offers stand in a row instead of a column. */
  _horizontalLayout = false;
  /** If false, the scene itself calls `init` when it is ready. */
  _initOnStart = true;
  #offers: Node | null = null;

  /** Adds the offers a frame later: loaded together with the scene, they would delay the first touch. */
  override start(): void {
    if (this._initOnStart) this.scheduleOnce(this.init, 0);
  }

  /** Offers that were never added to the scene aren't destroyed with it. */
  override onDestroy(): void {
    this.#offers?.destroy();
  }

  /** Makes the offers, once. The scene calls it first; until then `init` does nothing. */
  initPrefab(): void {
    if (this.#offers || !this._offersPrefab) return;
    this.#offers = instantiate(this._offersPrefab);
    this.scheduleOnce(this.updateOffers, SETTLE_DELAY);
  }

  /** Adds the offers to the scene. */
  init(): void {
    if (this.#offers && !this.#offers.parent) this.node.addChild(this.#offers);
  }

  updateOffers(): void {
    if (this._limitShownOffers === 0) return;
    this.#component?.prepareLimitedOfferFrame(this._limitShownOffers, this._horizontalLayout);
  }

  /** What `interfaceComponent` shows and hides with the other controls. */
  getInterfaceItemsNodes(): Node[] {
    return this.#component?.getInterfaceItemsNodes() ?? [];
  }

  get #component(): OffersComponent | null {
    return this.#offers?.getComponent(OffersComponent) ?? null;
  }
}
