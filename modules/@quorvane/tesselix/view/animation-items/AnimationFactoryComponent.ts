import { component } from '@quorvane/stage';
import { ViewComponent } from '../grid/ViewComponent';
import type { AnimationItem } from './AnimationItem';

/** The animations that a prefab offers. */
@component('AnimationFactoryComponent', { menu: 'Tesselix/AnimationFactoryComponent' })
export class AnimationFactoryComponent extends ViewComponent {
  _items: AnimationItem[] = [];

  get items(): readonly AnimationItem[] {
    return this._items;
  }

  getAnimationItem(key: string): AnimationItem | null {
    return this.getAnimationItems(key)[0] ?? null;
  }

  getAnimationItems(key: string): AnimationItem[] {
    return this._items.filter((item) => item.key === key && item.hasAnimation());
  }
}
