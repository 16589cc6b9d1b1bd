import { type AnimationData, LockAnimationCreator, type LockedEntity } from '@quorvane/tesselix/view';
import { hideGeneratorMarks } from './generatorMarks';
import { UnlockByEntityViewComponent } from './UnlockByEntityViewComponent';

/** Shows an item closing until others are brought to it. */
export class ByEntityLockAnimationCreator extends LockAnimationCreator {
  override create({ entity, entityView }: LockedEntity): AnimationData[] {
    entityView.getDecorator('lockByEntity')?.getComponent(UnlockByEntityViewComponent)?.show();
    return hideGeneratorMarks(entity);
  }
}
