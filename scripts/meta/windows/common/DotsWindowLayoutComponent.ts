import { WindowLayoutComponent } from '@quorvane/playrig';
import { component, instantiate, type Node, type Prefab } from '@quorvane/stage';

/** Shows which of several pages is open. */
@component('DotsWindowLayoutComponent')
export class DotsWindowLayoutComponent extends WindowLayoutComponent {
  _dotOn: Prefab | null = null;
  _dotOff: Prefab | null = null;
  _dotsRoot: Node | null = null;

  /** `current` counts from 0. */
  override setContent({ count, current }: { count: number; current: number }): void {
    for (let page = 0; page < count; page++) {
      const dot = page === current ? this._dotOn : this._dotOff;
      if (dot) this._dotsRoot?.addChild(instantiate(dot));
    }
  }
}
