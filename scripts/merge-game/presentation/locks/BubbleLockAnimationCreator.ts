import {
  AnimationData,
  FunctionAnimation,
  LockAnimationCreator,
  type LockedEntity,
} from '@quorvane/tesselix/view';
import { BubbleTimerViewComponent } from '../marks/BubbleTimerViewComponent';

/** A bubble closes around the item; nothing waits for it. */
export class BubbleLockAnimationCreator extends LockAnimationCreator {
  override create({ lockType, entity, entityView }: LockedEntity): AnimationData[] {
    if (lockType !== 'bubble' && lockType !== 'bubbleAd') return [];
    const view = entityView.getDecorator(lockType)?.getComponent(BubbleTimerViewComponent);
    return view ? [new AnimationData(entity, new FunctionAnimation(() => void view.show()))] : [];
  }
}
