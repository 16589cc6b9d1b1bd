import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { Button, type Component, color, component, LabelOutline, type Node } from '@quorvane/stage';
import type { CollectionEventGameCard } from '#scripts/card-collection/album';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { NodeAnalyticsComponent } from '../../components/NodeAnalyticsComponent';
import { StarsWindowLayoutComponent } from '../common/StarsWindowLayoutComponent';

export interface CardContent {
  card: CollectionEventGameCard;
  eventGame: CollectionEventGame;
  /** Overrides what the album says. */
  isNew?: boolean;
}

export interface CardOptions extends LayoutOptions {
  /** Whether a card that the player has can be tapped. On by default. */
  interactable?: boolean;
  /** Whether the number of spare copies is shown. On by default. */
  showCounter?: boolean;
  image?: LayoutOptions;
  stars?: LayoutOptions;
  /** Key of the text settings for the card's name. */
  localeSettings?: string;
}

export function paintOutline(label: LocalisedLabel, paint: string): void {
  const outline = label.getComponent(LabelOutline);
  if (outline) outline.color = color(paint);
}

/** Turns taps on or off, along with the hand cursor. */
export function allowTaps(node: Node, isAllowed: boolean): void {
  const parts: (Component | null)[] = [node.getComponent(Button), node.getComponent('cursorPointer')];
  for (const part of parts) if (part) part.enabled = isAllowed;
}

/** One card. If the player lacks it, he sees only its stars. */
@component('CollectionGameCardLayoutComponent')
export class CollectionGameCardLayoutComponent extends WindowLayoutComponent {
  static readonly EVENT_CLICK = Symbol('CollectionGameCardLayoutComponent.EVENT_CLICK');

  _accentLabelBackground: Node | null = null;
  _imageRoot: Node | null = null;
  _starsRoot: Node | null = null;
  _nameLabel: LocalisedLabel | null = null;
  _positionLabel: LocalisedLabel | null = null;
  _counterNode: Node | null = null;
  _counterLabel: LocalisedLabel | null = null;
  _isNewNode: Node | null = null;
  _isEmptyNode: Node | null = null;
  #content: CardContent | null = null;

  getContent(): CardContent | null {
    return this.#content;
  }

  override setContent(content: CardContent): void {
    this.#content = content;
    const { card, eventGame } = content;
    const { interactable = true, showCounter = true, image, stars } = this.getOptions() as CardOptions;
    const isCollected = card.isCollected();
    if (isCollected && this._imageRoot && image) {
      const request = { bundle: eventGame.getConfig().bundle, id: card.getId() };
      this._instantiateLayout(this._imageRoot, image, { request });
    }
    if (this._starsRoot && stars) {
      const { TYPE_FULL, TYPE_EMPTY } = StarsWindowLayoutComponent;
      const type = isCollected ? TYPE_FULL : TYPE_EMPTY;
      this._instantiateLayout(this._starsRoot, stars, { type, count: card.getStars() });
    }
    this.#showNames(card);
    const spare = card.getDuplicatesCount();
    if (this._counterNode) this._counterNode.active = showCounter && spare > 0;
    this._counterLabel?.setFormatData([spare]);
    if (this._isEmptyNode) this._isEmptyNode.active = !isCollected;
    allowTaps(this.node, isCollected && interactable);
    this.getComponent(NodeAnalyticsComponent)?.setInfo(card.getId());
    this.updateNewNode();
  }

  updateNewNode(): void {
    const { card, isNew = card?.isNew() } = this.#content ?? {};
    if (this._isNewNode) this._isNewNode.active = isNew === true;
  }

  /** The button calls it by name. */
  onClick(): Promise<void> {
    return this.emitWindowEvent(this, CollectionGameCardLayoutComponent.EVENT_CLICK);
  }

  #showNames(card: CollectionEventGameCard): void {
    const isCollected = card.isCollected();
    const collection = card.getCollection();
    const { localeSettings } = this.getOptions() as CardOptions;
    const [plate, name, position] = [this._accentLabelBackground, this._nameLabel, this._positionLabel];
    if (plate) {
      plate.active = isCollected;
      plate.color = color(collection.getAccentColor());
    }
    for (const label of [name, position]) {
      if (!label) continue;
      label.node.active = isCollected;
      paintOutline(label, collection.getLabelOutlineColor());
    }
    if (!isCollected) return;
    name?.setString(card.getName(), [], localeSettings);
    position?.setFormatData([card.getPositionInCollection() + 1]);
  }
}
