import type { LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, type Tween } from '@quorvane/stage';
import type { CollectionEventGameCard, CollectionEventGameCollection } from '#scripts/card-collection/album';
import type { CollectionEventGame } from '#scripts/card-collection/CollectionEventGame';
import {
  HMWindowLayoutComponent,
  type HMWindowLayoutContent,
  type HMWindowLayoutOptions,
} from '#scripts/window-manager/HMWindowLayoutComponent';
import type {
  CollectionGameCardsWindowAnimationController,
  Motion,
} from './CollectionGameCardsWindowAnimationController';

export interface CardsContent extends HMWindowLayoutContent {
  eventGame: CollectionEventGame;
  collection: CollectionEventGameCollection;
  cards: readonly CollectionEventGameCard[];
  /** `current` counts from 0. */
  dots: { count: number; current: number };
}

type Part = 'collection' | 'progressBar' | 'rewards' | 'dots' | 'card';

interface CardsOptions extends HMWindowLayoutOptions, Partial<Record<Part, LayoutOptions>> {}

interface Shown {
  node: Node;
  /** The animation that lets the node appear. */
  entrance: Tween<Node>;
}

/** The delay of each card, in steps of `STEP` seconds. */
const DELAY_STEPS = [1, 2, 1, 2, 3, 4, 3, 5];
const STEP = 0.05;
const IN_FRONT = 1;
const BEHIND = 0;

/** The open album: a page with its eight cards. */
@component('CollectionGameCardsLayoutComponent')
export class CollectionGameCardsLayoutComponent extends HMWindowLayoutComponent {
  static readonly EVENT_PREV_COLLECTION = Symbol('CollectionGameCardsLayoutComponent.EVENT_PREV_COLLECTION');
  static readonly EVENT_NEXT_COLLECTION = Symbol('CollectionGameCardsLayoutComponent.EVENT_NEXT_COLLECTION');

  _collectionRoot: Node | null = null;
  _progressBarRoot: Node | null = null;
  _rewardsRoot: Node | null = null;
  _completeNode: Node | null = null;
  _dotsRoot: Node | null = null;
  _cardTargetRootList: Node[] = [];
  _arrowButtonList: Node[] = [];
  /** The whole open album. */
  _rootView: Node | null = null;
  _animationController: CollectionGameCardsWindowAnimationController | null = null;
  /** The cards and the page's cover, by the nodes that hold them. */
  readonly #shown = new Map<Node, Shown>();
  #motions: Motion[] = [];

  override setContent(content: CardsContent): void {
    super.setContent(content);
    const { eventGame, collection, cards, dots } = content;
    const progress = collection.getProgress();
    this.#shake();
    if (this._collectionRoot)
      this.#turn(this._collectionRoot, 'collection', { collection, eventGame }, [0.4, 0], [0.3, 0.1, 0.1]);
    this.#refill(this._progressBarRoot, 'progressBar', {
      progress: progress.getProgress(),
      progressNumbers: progress.getProgressNumbers(),
    });
    const isComplete = progress.isComplete();
    if (this._completeNode) this._completeNode.active = isComplete;
    if (this._rewardsRoot) this._rewardsRoot.active = !isComplete;
    this.#refill(this._rewardsRoot, 'rewards', isComplete ? null : { rewards: progress.getReward() });
    this.#refill(this._dotsRoot, 'dots', dots);
    for (const [index, place] of this._cardTargetRootList.entries()) {
      const card = cards[index];
      const delay = (DELAY_STEPS[index] ?? 0) * STEP;
      if (card) this.#turn(place, 'card', { card, eventGame }, [0.3, delay], [0.3, 0.15, 0.1 + delay]);
    }
  }

  /** The buttons call this method and the next one by name. */
  onPrevClick(): Promise<void> {
    return this.emitWindowEvent(null, CollectionGameCardsLayoutComponent.EVENT_PREV_COLLECTION);
  }
  onNextClick(): Promise<void> {
    return this.emitWindowEvent(null, CollectionGameCardsLayoutComponent.EVENT_NEXT_COLLECTION);
  }

  /** Lets the album bounce, and its arrows shake. */
  #shake(): void {
    const controller = this._animationController;
    for (const motion of this.#motions) motion.stop();
    this.#motions = [];
    if (!controller) return;
    for (const arrow of this._arrowButtonList) this.#motions.push(controller.animateJiggle(arrow, 0.3, 3));
    if (this._rootView) this.#motions.push(controller.animateBounce(this._rootView, 0.5, 0.1));
  }

  /**
   * Replaces a part of the page: the new one appears behind the old one. `factor` is the share of its
   * usual growth that it shows.
   */
  #turn(
    place: Node,
    part: Part,
    content: object,
    [hiding, hideDelay]: readonly [seconds: number, delay: number],
    [showing, factor, showDelay]: readonly [seconds: number, factor: number, delay: number],
  ): void {
    const controller = this._animationController;
    const options = this.#options[part];
    if (!controller || !options) return;
    const old = this.#shown.get(place);
    if (old?.node.isValid) {
      old.entrance.stop();
      old.node.zIndex = IN_FRONT;
      controller.animateHide(old.node, hiding, 0.1, hideDelay);
    }
    const { node }: WindowLayoutComponent = this._instantiateLayout(place, options, content);
    node.zIndex = BEHIND;
    this.#shown.set(place, { node, entrance: controller.animateShow(node, showing, factor, showDelay) });
  }

  #refill(root: Node | null, part: Part, content: object | null): void {
    if (!root) return;
    this._clearRoot(root);
    const options = this.#options[part];
    if (options && content) this._instantiateLayout(root, options, content);
  }

  get #options(): CardsOptions {
    return this.getOptions() as CardsOptions;
  }
}
