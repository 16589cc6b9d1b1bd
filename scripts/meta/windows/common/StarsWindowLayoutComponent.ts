import { type LayoutOptions, WindowLayoutComponent } from '@quorvane/playrig';
import { component, type Node } from '@quorvane/stage';

export interface StarsContent {
  type?: string;
  count?: number;
}

/** Shows the first `count` stars of one type, and leaves those of the other type as they are. */
@component('StarsWindowLayoutComponent')
export class StarsWindowLayoutComponent extends WindowLayoutComponent {
  static readonly TYPE_EMPTY = 'empty';
  static readonly TYPE_FULL = 'full';

  _emptyStars: Node[] = [];
  _fullStars: Node[] = [];

  override initialize(options: LayoutOptions & StarsContent = {}): void {
    super.initialize(options);
    this.setContent(options);
  }

  override setContent({ type, count = 0 }: StarsContent): void {
    const { TYPE_EMPTY, TYPE_FULL } = StarsWindowLayoutComponent;
    const lists: Record<string, Node[]> = { [TYPE_EMPTY]: this._emptyStars, [TYPE_FULL]: this._fullStars };
    for (const [index, star] of (lists[type ?? ''] ?? []).entries()) star.active = index < count;
  }
}
