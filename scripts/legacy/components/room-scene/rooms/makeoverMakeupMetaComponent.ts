import { Component, component, globalEvents, type Node, type Skeleton } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import type { EffectName } from '#scripts/configs/general/sounds';
import { itemGroups } from '#scripts/configs/meta/itemGroups';
import type { baseItemMetaComponent } from '../../meta/items/baseItemMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';
import { MakeoverEvents } from './MakeoverEvents';
import { runEffect } from './runEffect';

type Done = () => void;
type Treatment = 'brush' | 'cottonPad' | 'parfume' | 'powder';

/** The brush makes no sound. */
const sounds: Partial<Record<Treatment, EffectName>> = {
  cottonPad: 'cottonPad',
  parfume: 'perfume',
  powder: 'powder',
};
/** Seconds until the tool touches the skin. */
const TOUCH_DELAY = 0.3;

/** Plays the treatments of a makeover: masks, perfume and powder. */
@component('makeoverMakeupMetaComponent')
export class makeoverMakeupMetaComponent extends Component {
  spine: Skeleton | null = null;
  /** Shown while a treatment runs. */
  spineNode: Node | null = null;

  override onLoad(): void {
    const on = (event: string, treatment: Treatment): unknown =>
      globalEvents.on(event, (callback?: Done) => this.runAnimation(treatment, callback), this);
    on(MakeoverEvents.APPLY_MASK, 'brush');
    on(MakeoverEvents.WASH_OFF_MASK, 'cottonPad');
    on(MakeoverEvents.APPLY_PERFUME, 'parfume');
    globalEvents.on(RoomEvents.ITEM_APPLY, this.onItemApply, this);
  }

  runAnimation(treatment: Treatment, callback?: Done): void {
    // The treatment fades in even if it replaces another one that is still visible.
    if (this.spineNode) this.spineNode.opacity = 0;
    runEffect(this.spineNode, this.spine, treatment, callback);
    const sound = sounds[treatment];
    if (sound) this.scheduleOnce(() => globalEvents.emit(InterfaceEvents.PLAY_SOUND, sound), TOUCH_DELAY);
  }

  private onItemApply(item?: baseItemMetaComponent): void {
    if (item?.config?.group === itemGroups.makeup) this.runAnimation('powder');
  }
}
