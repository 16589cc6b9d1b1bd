import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { Component, component, instantiate, type Node, type Prefab } from '@quorvane/stage';
import type {
  CollectionGameSlideshowLayoutComponent,
  Paginator,
} from './CollectionGameSlideshowLayoutComponent';

/** Lit while its slide is open. */
@component('DotComponent')
export class DotComponent extends Component {
  _dotActive: Node | null = null;
  _dotIdle: Node | null = null;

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
  _dots: DotComponent[] = [];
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

  updateCount(count: number): void {
    for (const dot of this._dots.splice(count)) dot.node.destroy();
    while (this._dots.length < count && this._dotPrefab && this._dotsRoot) {
      const node = instantiate(this._dotPrefab);
      this._dotsRoot.addChild(node);
      this._dots.push(node.getComponent(DotComponent)!);
    }
  }

  updateSelection(index: number): void {
    for (const [i, dot] of this._dots.entries()) dot.setState(i === index);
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
