import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { color, component, type Node, type ProgressBar } from '@quorvane/stage';
import type { CollectionEventGameCollection } from '#scripts/card-collection/album';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import type { LocalisedLabel } from '#scripts/common/LocalisedLabel';
import { NodeAnalyticsComponent } from '../../components/NodeAnalyticsComponent';
import { allowTaps, paintOutline } from './CollectionGameCardLayoutComponent';

export interface CollectionContent {
  collection: CollectionEventGameCollection;
  eventGame: CollectionEventGame;
}

export interface CollectionOptions extends LayoutOptions {
  image?: LayoutOptions;
  /** All of these are off by default. */
  showProgressBar?: boolean;
  showCompleteNode?: boolean;
  interactable?: boolean;
  showAccentNode?: boolean;
}

/** The cover of an album page. */
@component('CollectionGameCollectionLayoutComponent')
export class CollectionGameCollectionLayoutComponent extends WindowLayoutComponent {
  /** Emitted with the event and the page's id. */
  static readonly EVENT_CLICK = Symbol('CollectionGameCollectionLayoutComponent.EVENT_CLICK');

  _imageRoot: Node | null = null;
  _nameBackground: Node | null = null;
  _nameLabel: LocalisedLabel | null = null;
  _progressBar: ProgressBar | null = null;
  _progressLabel: LocalisedLabel | null = null;
  _completeNode: Node | null = null;
  _accentNode: Node | null = null;
  #content: CollectionContent | null = null;

  /** The player may have looked at the page's new cards meanwhile. */
  override onEnable(): void {
    this.#updateAccent();
  }

  override setContent(content: CollectionContent): void {
    this.#content = content;
    const { collection, eventGame } = content;
    const { image, showProgressBar, showCompleteNode, interactable } = this.#options;
    if (this._imageRoot?.children.length === 0 && image) {
      const request = { bundle: eventGame.getConfig().bundle, id: collection.getId() };
      this._instantiateLayout(this._imageRoot, image, { request });
    }
    if (this._nameBackground) this._nameBackground.color = color(collection.getAccentColor());
    if (this._nameLabel) {
      this._nameLabel.setString(collection.getName(), [], 'collection');
      paintOutline(this._nameLabel, collection.getLabelOutlineColor());
    }
    const progress = collection.getProgress();
    if (this._progressBar) {
      this._progressBar.node.active = showProgressBar === true;
      this._progressBar.progress = progress.getProgress();
    }
    this._progressLabel?.setFormatData(progress.getProgressNumbers());
    if (this._completeNode) this._completeNode.active = showCompleteNode === true && progress.isComplete();
    allowTaps(this.node, interactable === true);
    this.getComponent(NodeAnalyticsComponent)?.setInfo(collection.getId());
    this.#updateAccent();
  }

  /** The button calls it by name. */
  async onClick(): Promise<void> {
    if (!this.#content) return;
    const { eventGame, collection } = this.#content;
    const chosen = { eventGame, collectionId: collection.getId() };
    await this.emitWindowEvent(chosen, CollectionGameCollectionLayoutComponent.EVENT_CLICK);
  }

  get #options(): CollectionOptions {
    return this.getOptions() as CollectionOptions;
  }

  #updateAccent(): void {
    const hasNews = this.#options.showAccentNode === true && this.#content?.collection.hasNewCards() === true;
    if (this._accentNode) this._accentNode.active = hasNews;
  }
}
