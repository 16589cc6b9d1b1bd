import {
  Button,
  Component,
  component,
  globalEvents,
  type Node,
  NodeEvent,
  ScrollEvent,
  type ScrollView,
  tween,
  vec2,
} from '@quorvane/stage';
import { HeightToAnimation } from '#scripts/animations/simpleMotions';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { EventBarElementComponent } from './EventBarElementComponent';

const SCROLL_SECONDS = 0.25;
/** Distances across and down that are too short to be worth scrolling. */
const MIN_SCROLL = { x: 20, y: 10 };

/** A scrolling row with the widgets of the timed events. Without any event it takes no room. */
@component('EventBarComponent', { menu: 'MergeGame/EventBarComponent' })
export class EventBarComponent extends Component {
  _elements: EventBarElementComponent[] = [];
  /** Scrolls the row of widgets. */
  _scroll: ScrollView | null = null;
  /** Scrolls the column that contains the whole bar. */
  _verticalScroll: ScrollView | null = null;
  /** Shows as much of `_content` as fits. */
  _view: Node | null = null;
  /** The row of widgets. */
  _content: Node | null = null;
  #openHeight = 0;
  /** Seconds. 0 at first, so that the initial state is shown at once. */
  #timeToShow = 0;

  override onLoad(): void {
    this.#openHeight = this._view?.height ?? 0;
    globalEvents.on(InterfaceEvents.EVENT_BAR_ACCENT, this.accentElement, this);
    globalEvents.on(InterfaceEvents.EVENT_BAR_RESET, this.resetElement, this);
    const row = this._scroll?.node;
    for (const event of [ScrollEvent.BEGAN, ScrollEvent.ENDED]) {
      row?.on(event, (scroll: ScrollView) => this.onScroll(scroll, event), this);
    }
    // A touch can stop the row without a `ScrollEvent.ENDED`. `true` stands for the capture phase: the button
    // under the finger is enabled before it hears of the touch.
    row?.on(NodeEvent.TOUCH_START, this.enableButtons, this, true);
  }

  override start(): void {
    this.sortElements();
    this.updateState();
    this.#timeToShow = 0.1;
    this.schedule(this.updateState, 1);
  }

  /** Completes when the first widget with this key is visible. */
  async scrollTo(key: string): Promise<void> {
    const node = this.#find(key)[0]?.node;
    const { _scroll: row, _verticalScroll: column } = this;
    if (!node || !row) return;
    const target = node.x - node.width / 2;
    const shift = Math.min(target, row.maxOffset.x) - row.scrolled.x;
    const isThere = Math.abs(shift) < MIN_SCROLL.x && (column?.scrolled.y ?? 0) < MIN_SCROLL.y;
    const seconds = isThere ? 0 : SCROLL_SECONDS;
    row.scrollToOffset(vec2(target, 0), seconds);
    column?.scrollToTop(seconds);
    if (seconds > 0) await tween(this.node).delay(seconds).start().finished;
  }

  /** Moves the widgets with this key to the front of the row until they are reset. */
  async accentElement(key: string): Promise<void> {
    const first = Math.max(0, ...this._elements.map(({ currentPriority }) => currentPriority)) + 1;
    const accented = this.#find(key);
    for (const element of accented) element.currentPriority = first;
    if (accented.length === 0) return;
    this.sortElements();
    this._scroll?.scrollToLeft();
  }

  async resetElement(key: string): Promise<void> {
    for (const element of this.#find(key)) element.resetPriority();
    this.sortElements();
  }

  disableScroll(): void {
    this.#switchScroll(false);
  }

  enableScroll(): void {
    this.#switchScroll(true);
  }

  disableButtons(): void {
    this.#switchButtons(false);
  }

  enableButtons(): void {
    this.#switchButtons(true);
  }

  /** Disables the buttons while the row is dragged, so that the one under the finger isn't pressed. */
  onScroll(_scroll: ScrollView, event: string): void {
    this.#switchButtons(event !== ScrollEvent.BEGAN);
  }

  /** Opens or closes the bar, as events begin and end while the board is played. */
  updateState(): void {
    const { _view, _content, node } = this;
    if (!_view || !_content) return;
    const isOpen = this._elements.some((element) => element.node.active);
    node.width = isOpen ? _view.width : 0;
    const height = isOpen ? this.#openHeight : 0;
    if (height === _content.height) return;
    for (const targetNode of [_content, _view, node]) {
      void new HeightToAnimation({ targetNode, height, duration: this.#timeToShow }).run();
    }
  }

  sortElements(): void {
    this._elements.sort((a, b) => b.currentPriority - a.currentPriority);
    this._elements.forEach(({ node }, index) => {
      node.siblingIndex = index;
    });
  }

  #find(key: string): EventBarElementComponent[] {
    return this._elements.filter((element) => element.isValid && element.key === key);
  }

  #switchScroll(isOn: boolean): void {
    for (const scroll of [this._scroll, this._verticalScroll]) if (scroll) scroll.enabled = isOn;
  }

  #switchButtons(isOn: boolean): void {
    for (const { node } of this._elements) {
      for (const button of node.getComponentsInChildren(Button)) button.interactable = isOn;
    }
  }
}
