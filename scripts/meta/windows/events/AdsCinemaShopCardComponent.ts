import { Button, component, type Node, reportError, type ScrollView } from '@quorvane/stage';
import { DelayAnimation } from '#scripts/animations/sequences';
import { FadeToAnimation, ScaleAnimation } from '#scripts/animations/simpleMotions';
import { type LocalisedLabel, showRaw } from '#scripts/common/LocalisedLabel';
import { setShown } from '../../components/helpers/setShown';
import { ShopOfferCardComponent } from '../shop/components/ShopOfferCardComponent';
import type { ShopOfferCardContent } from '../shop/content/ShopWindowContent';

interface CinemaCardContent extends ShopOfferCardContent {
  /** Where the current level's button goes. The window adds this field and the next one. */
  buttonContainer?: Node | null;
  scrollView?: ScrollView | null;
}

/** Seconds. */
const CHANGE_TIME = 0.25;
const ACTIVE_SCALE = 1.06;

/** One level of the ads cinema, a series of offers that are mostly paid for by watching an ad. */
@component('AdsCinemaShopCardComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/Shop/OfferCards/AdsCinemaShopCardComponent',
})
export class AdsCinemaShopCardComponent extends ShopOfferCardComponent {
  _number: LocalisedLabel | null = null;
  /** The line from this level to the next one. */
  _progressBar: Node | null = null;
  /** Marks of a level that has been bought. */
  _boughtElements: Node[] = [];
  /** Shown on a level that hasn't been bought yet. */
  _topLayout: Node | null = null;
  /** Marks the level that can be bought now. */
  _currentLayout: Node | null = null;
  /** Enlarged while this is the current level. */
  _cardsNode: Node | null = null;
  /** The latest update. `getContent` returns it only once the highlight has moved. */
  private _content: CinemaCardContent | null = null;

  override setContent(content: CinemaCardContent): void {
    showRaw(this._number, content.levelNumber ?? '');
    setShown(content.showProgressBar === true, this._progressBar);
    super.setContent(content);
    this.#highlight(content, 0).catch(reportError);
  }

  override updateContent(content: CinemaCardContent, force = false): void {
    // The first content is shown at once; later ones wait until the highlight has moved.
    if (!this.getContent()) {
      super.updateContent(content, force);
      return;
    }
    this._content = content;
    if (content.skipAnimation) this.#showLabel(content);
    else {
      this.#highlight(content, CHANGE_TIME).catch(reportError);
      this.#scroll(content).catch(reportError);
    }
    this.#placeButton(content);
  }

  override async animatePurchase(shownItems: readonly string[] = []): Promise<void> {
    // Today's buttons schedule nothing, but those of other prefabs may.
    this.getBuyButton()?.unscheduleAll();
    if (this._content) await this.#scroll(this._content);
    await super.animatePurchase(shownItems);
  }

  async #highlight(content: CinemaCardContent, duration: number): Promise<void> {
    const { positionIndex = 0, activeCard } = content;
    const fade = (targetNode: Node | null, isShown: boolean): void => {
      const fadeTo = isShown ? 255 : 0;
      if (targetNode && duration === 0) targetNode.opacity = fadeTo;
      else new FadeToAnimation({ targetNode, duration, fadeTo }).run().catch(reportError);
    };
    for (const mark of this._boughtElements) fade(mark, positionIndex < 0);
    fade(this._topLayout, positionIndex >= 0);
    fade(this._currentLayout, activeCard === true);
    const scaleTo = activeCard ? ACTIVE_SCALE : 1;
    if (duration === 0 && this._cardsNode) this._cardsNode.scale = scaleTo;
    else await new ScaleAnimation({ targetNode: this._cardsNode, duration, scaleTo }).run();
    if (!this.isValid) return;
    super.updateContent(content);
    // These come last, as the update changes the button, and the player may have scrolled meanwhile.
    this.#showLabel(content);
    this.#placeButton(content);
    await this.#scroll(content);
  }

  /** Scrolls to the level that can be bought. */
  async #scroll({ activeCard, scrollView, scrollIndex = 0 }: CinemaCardContent): Promise<void> {
    if (!activeCard || !scrollView?.isValid) return;
    const scale = scrollView.content?.scaleX ?? 1;
    scrollView.scrollToOffset({ x: this.node.width * scrollIndex * scale, y: 0 }, CHANGE_TIME);
    await new DelayAnimation({ targetNode: this.node, duration: CHANGE_TIME }).run();
  }

  #showLabel({ activeCard, buyButton }: CinemaCardContent): void {
    if (activeCard && buyButton?.label !== undefined) this.getBuyButton()?.setLabel(buyButton.label);
  }

  #placeButton({ activeCard, buttonContainer, buttonEnabled, buttonGrayscale }: CinemaCardContent): void {
    const button = this.getBuyButton();
    if (!button?.isValid) return;
    button.node.active = activeCard === true;
    if (!activeCard) return;
    button.setInteractable(buttonEnabled === true, buttonGrayscale === true);
    if (buttonContainer && button.node.parent !== buttonContainer) button.node.setParent(buttonContainer);
    // A prefab may have switched it off.
    const engineButton = button.getComponent(Button);
    if (engineButton) engineButton.enabled = true;
  }
}
