import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node, NodeEvent, type ScrollView, type Widget } from '@quorvane/stage';
import type { BattlePassDelimiterContent, BattlePassPointersContent } from './BattlePassDelimiterComponent';
import type { BattlePassRewardsComponent, BattlePassRewardsContent } from './BattlePassRewardsComponent';
import type { BattlePassSafeContent } from './BattlePassSafeComponent';
import type { BattlePassTicketComponent, BattlePassTicketContent } from './BattlePassTicketComponent';

export interface BattlePassRewardsWindowContent {
  /** At least one level. */
  rewards: readonly BattlePassRewardsContent[];
  delimiter: BattlePassDelimiterContent;
  /** Index of the last level that the player has reached. Missing when no further progress is shown. */
  delimiterPosition?: number;
  safe?: BattlePassSafeContent;
  /** Whether to show which rewards are for everybody and which for owners of the pass. */
  pointers: boolean;
  hasBattlePass: boolean;
  ticket: BattlePassTicketContent;
  pointersComponent: BattlePassPointersContent;
}

interface Options extends LayoutOptions {
  pointers?: LayoutOptions;
  rewards?: LayoutOptions;
  safe?: LayoutOptions;
  ticket?: LayoutOptions;
  delimiter?: LayoutOptions;
}

/** Seconds. */
const SCROLL_TIME = 1;
/** Added to the background's width, as it also shows while the strip is pulled beyond its ends. */
const OVERSCROLL_WIDTH = 2800;

/** All levels of a pass in a horizontal strip. */
@component('BattlePassRewardsWindowLayoutComponent', {
  menu: 'Ruzid/Common/Windows/Layouts/BattlePass/BattlePassRewardsWindowLayoutComponent',
})
export class BattlePassRewardsWindowLayoutComponent extends WindowLayoutComponent {
  /** Holds the levels, and those of the pointers, the safe and the ticket that have no node of their own. */
  _scrollLayout: Node | null = null;
  _scrollView: ScrollView | null = null;
  _specialSafeNode: Node | null = null;
  _specialTicketNode: Node | null = null;
  _pointersNode: Node | null = null;
  /** Doesn't move with the strip. */
  _staticPointersNode: Node | null = null;
  /** Parent of the delimiter: the mark between the levels that the player has reached and the others. */
  _delimiterNode: Node | null = null;
  /** If its size still changes, the strip is scrolled once more. */
  _mainLayout: Node | null = null;
  _progressBarWidget: Widget | null = null;
  /** Once the player has the pass, these leave room only for the static pointers, if there are any. */
  _battlePassDependWidgets: Widget[] = [];
  _scrollBackgroundNode: Node | null = null;
  _expBar: Node | null = null;
  /** Tutorials point at them. */
  _rewards: BattlePassRewardsComponent[] = [];
  #content: BattlePassRewardsWindowContent | null = null;
  #ticket: BattlePassTicketComponent | null = null;

  override setContent(content: BattlePassRewardsWindowContent): void {
    const strip = this._scrollLayout;
    const { rewards, safe, ticket, delimiter } = this.getOptions() as Options;
    if (!strip || !rewards) return;
    this.#content = content;
    this.#clear(strip);
    this.#addPointers(strip, content);
    this._rewards = content.rewards.map((level) => this._instantiateLayout(strip, rewards, level));
    if (content.safe && safe) this._instantiateLayout(this._specialSafeNode ?? strip, safe, content.safe);
    if (!content.hasBattlePass && ticket) {
      this.#ticket = this._instantiateLayout(this._specialTicketNode ?? strip, ticket, content.ticket);
    }
    if (this._delimiterNode && delimiter) {
      const mark = this._instantiateLayout(this._delimiterNode, delimiter, content.delimiter);
      // Some passes follow another event, which shows its points itself.
      mark.node.active = content.delimiterPosition !== undefined && content.delimiter.progress.goal > 0;
    }
    this.#fitWhenSettled(strip);
  }

  scrollToReward(index: number): void {
    const [strip, view] = [this._scrollLayout, this._scrollView];
    const { delimiterPosition, pointers } = this.#content ?? {};
    if (!strip || !view) return;
    // Pointers that scroll along are a column before the first level. The mark counts as a column, too,
    // though it isn't in the strip. So far, nothing asks for a level behind the mark.
    const isBehindMark = delimiterPosition !== undefined && index > delimiterPosition;
    const isBehindPointers = pointers === true && !this._staticPointersNode;
    const place = index + Number(isBehindMark) + Number(isBehindPointers);
    const target = strip.children[Math.min(place, strip.children.length - 1)];
    if (!target) return;
    const scroll = (): void => {
      if (!target.isValid) return;
      const scale = view.content?.scaleX ?? 1;
      view.scrollToOffset({ x: (target.x - target.width / 2) * scale, y: 0 }, SCROLL_TIME);
    };
    scroll();
    this._mainLayout?.once(NodeEvent.SIZE_CHANGED, scroll, this);
  }

  async animateUnlockRewards(): Promise<void> {
    await Promise.all(this._rewards.map((level) => level.animateUnlock()));
  }

  /** Plays the animations after the purchase of the pass. So far, only the rewards have one. */
  async animateUnlock(): Promise<void> {
    await this.animateUnlockRewards();
  }

  getTicketBuyButton(): Node | null {
    return this.#ticket?.getBuyButton() ?? null;
  }

  #clear(strip: Node): void {
    const places = [
      strip,
      this._specialSafeNode,
      this._specialTicketNode,
      this._pointersNode,
      this._staticPointersNode,
      this._delimiterNode,
    ];
    for (const place of places) if (place) this._clearRoot(place);
    this.#ticket = null;
  }

  #addPointers(strip: Node, { pointers, pointersComponent, hasBattlePass }: BattlePassRewardsWindowContent) {
    const { pointers: options } = this.getOptions() as Options;
    const fixed = this._staticPointersNode;
    if (pointers && options) {
      if (fixed) this._instantiateLayout(fixed, options, pointersComponent);
      else this._instantiateLayout(this._pointersNode ?? strip, options, undefined, 0);
    }
    if (!hasBattlePass) return;
    for (const widget of this._battlePassDependWidgets) widget.left = pointers ? (fixed?.width ?? 0) : 0;
  }

  /** Fits the mark, bar and background now, and again in the next frame, when the strip gets its length. */
  #fitWhenSettled(strip: Node): void {
    this.#fit();
    for (const event of [NodeEvent.SIZE_CHANGED, NodeEvent.CHILD_REMOVED]) {
      strip.off(event, this.#fit, this);
      strip.once(event, this.#fit, this);
    }
  }

  readonly #fit = (): void => {
    this.#placeMark();
    this.#fitBar();
    this.#fitBackground();
  };

  get #columnWidth(): number {
    return this._rewards[0]?.node.width ?? 0;
  }

  get #mark(): Node | null {
    return this._delimiterNode?.children[0] ?? null;
  }

  /** Places the mark behind the player's level. Pointers that scroll along push it and `_expBar` aside. */
  #placeMark(): void {
    const { delimiterPosition } = this.#content ?? {};
    if (!this.#mark || delimiterPosition === undefined) return;
    const pushes = this._scrollBackgroundNode && this._expBar && this._pointersNode;
    const offset = pushes ? this._pointersNode!.width : 0;
    if (pushes) this._expBar!.x = offset;
    this.#mark.x = (delimiterPosition + 1) * this.#columnWidth + offset;
  }

  /** Ends the bar at the mark. At the last level, or without progress to show, the widget makes it full. */
  #fitBar(): void {
    const widget = this._progressBarWidget;
    if (!widget?.isValid) return;
    const { delimiterPosition } = this.#content ?? {};
    const mark = this.#mark;
    const isOnTheWay = delimiterPosition !== undefined && delimiterPosition < this._rewards.length - 1;
    widget.enabled = !(mark && isOnTheWay);
    widget.refresh();
    if (widget.enabled || !mark?.parent || !widget.node.parent) return;
    widget.node.width = widget.node.parent.toLocal(mark.parent.toWorld(mark.position)).x;
  }

  #fitBackground(): void {
    const background = this._scrollBackgroundNode;
    if (!background) return;
    const ends = (this._specialTicketNode?.width ?? 0) + (this._specialSafeNode?.width ?? 0);
    background.width = ends + this._rewards.length * this.#columnWidth + OVERSCROLL_WIDTH;
  }
}
