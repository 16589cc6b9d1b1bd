import { Component, component, globalEvents, type Node, type Skeleton } from '@quorvane/stage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { MakeoverEvents } from './MakeoverEvents';
import { runEffect } from './runEffect';

@component('makeoverShowerMetaComponent')
export class makeoverShowerMetaComponent extends Component {
  spine: Skeleton | null = null;
  /** Shown while the shower runs. */
  spineNode: Node | null = null;

  override onLoad(): void {
    globalEvents.on(MakeoverEvents.RUN_SHOWER, this.runShower, this);
  }

  runShower(callback?: () => void): void {
    runEffect(this.spineNode, this.spine, 'animation', callback);
    globalEvents.emit(InterfaceEvents.PLAY_SOUND, 'shower');
  }
}
