import { TimerComponent } from '@quorvane/tesselix/engine';
import {
  AnimationData,
  FunctionAnimation,
  LockAnimationCreator,
  type LockedEntity,
  TimerViewComponent,
} from '@quorvane/tesselix/view';
import { hideGeneratorMarks } from './generatorMarks';

/** Shows an item closing for a time. */
export class TimerLockAnimationCreator extends LockAnimationCreator {
  override create({ lockType, entity, entityView }: LockedEntity): AnimationData[] {
    const bar = entityView.getDecorator('timer')?.getComponent(TimerViewComponent);
    const isBubble = lockType === 'bubble' || lockType === 'bubbleAd';
    // Nobody waits for the time itself: it may take hours.
    const start = (): void => void bar?.startTimer(entity.getComponent(TimerComponent.KEY));
    const started = bar && !isBubble ? [new AnimationData(entity, new FunctionAnimation(start))] : [];
    return [...started, ...hideGeneratorMarks(entity)];
  }
}
