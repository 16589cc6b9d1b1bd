import { BlockInput, Component, component, type Node, tween } from '@quorvane/stage';

/** A tab's move from one slot to another, and how it fades. Slot 0 is at the top. */
interface Move {
  tab: Node;
  from: number;
  to: number;
  fade?: 'in' | 'out';
}

/** Tabs stacked on each other, with the open one on top, until they unfold into a list. */
@component('TabsDropdownComponent', { menu: 'Ruzid/Common/Windows/Common/TabsDropdownComponent' })
export class TabsDropdownComponent extends Component {
  _spacing = 20;
  /** Seconds for one tab. */
  _duration = 0.1;
  _hiddenOpacity = 0;
  _activeOpacity = 255;
  /** Lies behind the list and keeps touches from what is below. */
  _gradient: Node | null = null;
  /** Gives the node the height of the unfolded list, and none while the list is folded. */
  _resizeHeight = false;
  /** Places slot 0 at `_forcedStartPositionY` instead of where the first tab is. */
  _forceStartPosition = false;
  _forcedStartPositionY = 0;
  #tabs: Node[] = [];
  #tabHeight = 0;
  #startY = 0;
  #activeIndex = 0;
  #isExpanded = false;
  #isAnimating = false;

  override onLoad(): void {
    this.#collectTabs();
  }

  isExpanded(): boolean {
    return this.#isExpanded;
  }
  isAnimated(): boolean {
    return this.#isAnimating;
  }

  getActiveTabIndex(): number {
    return this.#activeIndex;
  }
  setActiveTabIndex(index: number): void {
    this.#collectTabs();
    this.#activeIndex = index;
    this.#stack();
  }

  async expand(): Promise<void> {
    if (this.#isAnimating || this.#isExpanded) return;
    await this.#animate(255, async () => {
      const active = this.#activeIndex;
      // The tabs after the open one come out below it, one by one.
      for (const [index, tab] of this.#tabs.slice(active + 1).entries())
        await this.#move([{ tab, from: index, to: index + 1, fade: 'in' }]);
      // Each earlier tab appears at the top and pushes all others down.
      for (let step = 1; step <= active; step++) {
        const first = active - step + 1;
        const lower = this.#tabs.slice(first).map((tab, slot) => ({ tab, from: slot, to: slot + 1 }));
        await this.#move([...lower, { tab: this.#tabs[first - 1], from: 0, to: 0, fade: 'in' }]);
      }
    });
    if (!this.isValid) return;
    const count = this.#tabs.length;
    this.#resize(this.#tabHeight * count + this._spacing * (count + 1));
    this.#blockTouches(true);
    this.#isExpanded = true;
  }

  /** Does the same as `expand` backwards. */
  async collapse(): Promise<void> {
    if (this.#isAnimating || !this.#isExpanded) return;
    await this.#animate(0, async () => {
      const active = this.#activeIndex;
      for (let step = 0; step < active; step++) {
        const lower = this.#tabs.slice(step + 1).map((tab, slot) => ({ tab, from: slot + 1, to: slot }));
        await this.#move([...lower, { tab: this.#tabs[step], from: 0, to: 0, fade: 'out' }]);
      }
      for (let index = this.#tabs.length - 1; index > active; index--) {
        const slot = index - active;
        await this.#move([{ tab: this.#tabs[index], from: slot, to: slot - 1, fade: 'out' }]);
      }
    });
    if (!this.isValid) return;
    for (const tab of this.#tabs) tab.y = this.#startY;
    this.#resize(0);
    this.#blockTouches(false);
    this.#isExpanded = false;
  }

  /** Takes over the tabs that have been added since the last call. */
  #collectTabs(): void {
    const { children } = this.node;
    if (this.#tabs.length === children.length) return;
    // Keeps the tabs in their own order, as the drawing order changes that of the children.
    this.#tabs = [
      ...this.#tabs.filter((tab) => tab.parent === this.node),
      ...children.filter((tab) => !this.#tabs.includes(tab)),
    ];
    const [first] = this.#tabs;
    if (!first) return;
    this.#tabHeight = first.height;
    this.#startY = this._forceStartPosition ? this._forcedStartPositionY : first.y;
    for (const tab of this.#tabs) tab.y = this.#startY;
    this.#stack();
  }

  /** Draws the open tab on top; on either side of it, nearer tabs cover those further away. */
  #stack(): void {
    const count = this.#tabs.length;
    for (const [index, tab] of this.#tabs.entries()) {
      const isActive = index === this.#activeIndex;
      tab.zIndex = index < this.#activeIndex ? index + 1 : count - (index - this.#activeIndex);
      tab.opacity = isActive || this.#isExpanded ? this._activeOpacity : this._hiddenOpacity;
    }
  }

  async #animate(gradientOpacity: number, chain: () => Promise<void>): Promise<void> {
    this.#isAnimating = true;
    try {
      await Promise.all([chain(), this.#fadeGradient(gradientOpacity)]);
    } finally {
      this.#isAnimating = false;
    }
  }

  async #fadeGradient(opacity: number): Promise<void> {
    if (!this._gradient) return;
    this._gradient.opacity = 255 - opacity;
    await tween(this._gradient)
      .to(this._duration * this.#tabs.length, { opacity })
      .start().finished;
  }

  async #move(moves: readonly Move[]): Promise<void> {
    const offset = this.#tabHeight + this._spacing;
    const [hidden, shown] = [this._hiddenOpacity, this._activeOpacity];
    const validMoves = moves.filter(({ tab }) => tab.isValid);
    const running = validMoves.map(({ tab, from, to, fade }) => {
      tab.y = this.#startY - from * offset;
      tab.opacity = fade === 'in' ? hidden : shown;
      const goal = { y: this.#startY - to * offset, opacity: fade === 'out' ? hidden : shown };
      return tween(tab).to(this._duration, goal, { easing: 'sineOut' }).start().finished;
    });
    await Promise.all(running);
  }

  #resize(height: number): void {
    if (this._resizeHeight) this.node.height = height;
  }

  #blockTouches(isBlocking: boolean): void {
    const blocker = this._gradient?.getComponent(BlockInput);
    if (blocker) blocker.enabled = isBlocking;
  }
}
