import { component, type Sprite } from '@quorvane/stage';
import { type Entity, UnlockByEntityComponent } from '@quorvane/tesselix/engine';
import { service } from '../../../common/services';
import { FadingViewComponent } from '../marks/FadingViewComponent';
import { lockTypeOf } from '../toolkit/lockTypeOf';

/** Shows for a moment what a closed item is waiting for. */
@component('UnlockByEntityViewComponent', { menu: 'MergeGame/UnlockByEntityViewComponent' })
export class UnlockByEntityViewComponent extends FadingViewComponent {
  _unlockEntitySprite: Sprite | null = null;
  _fadeAfterSeconds = 2;

  updateState(entity: Entity): void {
    this._keep();
    const [needed] = entity.getEnabledComponent(UnlockByEntityComponent.KEY)?.entitiesToUnlockIds ?? [];
    if (lockTypeOf(entity) === null || needed === undefined) {
      this.hide();
      return;
    }
    if (this._unlockEntitySprite) {
      this._unlockEntitySprite.spriteFrame = service('metaHelper').getMergeItemView(needed);
    }
    this._showFor(this._fadeAfterSeconds);
  }
}
