import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { Component, component, instantiate, type Node, NodeEvent, type Prefab } from '@quorvane/stage';
import type {
  CollectionGameSlideshowLayoutComponent,
  Paginator,
} from './CollectionGameSlideshowLayoutComponent';

/** Event on a dot's node, with whether its slide is open. */
const CHANGE_STATE = 'changeState';

/** Lit while its slide is open. */
@component('DotComponent')
export class DotComponent extends Component {
  _dotActive: Node | null = null;
  _dotIdle: Node | null = null;

  override onLoad(): void {
    this.node.on(CHANGE_STATE, this.setState, this);
  }

  setState(isActive: boolean): void {
    if (this._dotActive) this._dotActive.active = isActive;
    if (this._dotIdle) this._dotIdle.active = !isActive;
  }
}

interface Options extends LayoutOptions {
  paginationController?: CollectionGameSlideshowLayoutComponent;
  disableArrows?: boolean;
}

/** Dots and two arrows. */
@component('CollectionGameSlideshowPaginatorLayoutComponent')
export class CollectionGameSlideshowPaginatorLayoutComponent
  extends WindowLayoutComponent
  implements Paginator
{
  _dotPrefab: Prefab | null = null;
  _arrowLeft: Node | null = null;
  _arrowRight: Node | null = null;
  _dotsRoot: Node | null = null;
  _dots: Node[] = [];
  _selected = 0;
  _nextCallbacks: (() => void)[] = [];
  _prevCallbacks: (() => void)[] = [];

  override initialize(options: Options = {}): void {
    super.initialize(options);
    const { paginationController, disableArrows = false } = options;
    if (!paginationController) {
      console.error(new Error('Not found paginationController, that required for Paginator!'));
      return;
    }
    paginationController.attachPaginator(this);
    for (const arrow of [this._arrowLeft, this._arrowRight]) if (arrow) arrow.active = !disableArrows;
  }

  /** Dots may miss changes, or forget them, while the window is hidden. */
  override onLoad(): void {
    this.node.on(NodeEvent.ACTIVE_CHANGED, () => this.updateSelection(this._selected));
  }

  updateCount(count: number): void {
    for (const dot of this._dots.splice(count)) dot.destroy();
    while (this._dots.length < count && this._dotPrefab && this._dotsRoot) {
      const dot = instantiate(this._dotPrefab);
      this._dotsRoot.addChild(dot);
      this._dots.push(dot);
    }
  }

  updateSelection(index: number): void {
    this._selected = index;
    for (const [i, dot] of this._dots.entries()) dot.emit(CHANGE_STATE, i === index);
  }

  attachCallback(next: () => void, prev: () => void): void {
    this._nextCallbacks.push(next);
    this._prevCallbacks.push(prev);
  }

  /** The arrows call `emitNext` and `emitPrev` by name. */
  emitNext(): void {
    for (const callback of this._nextCallbacks) callback();
  }
  emitPrev(): void {
    for (const callback of this._prevCallbacks) callback();
  }
}
