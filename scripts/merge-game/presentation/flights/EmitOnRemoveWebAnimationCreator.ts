import type { Node } from '@quorvane/stage';
import type { EmitRecord } from '@quorvane/tesselix/engine';
import { AnimationData, EmitAnimationCreator, FunctionAnimation } from '@quorvane/tesselix/view';
import { DelayAnimation } from '../../../animations/DelayAnimation';
import { RelativeMoveAnimation } from '../../../animations/RelativeMoveAnimation';
import { WebViewComponent } from '../locks/WebViewComponent';
import { markOf, pictureNode } from '../toolkit/itemViews';
import { lockTypeOf } from '../toolkit/lockTypeOf';

const DROP = 10;

/** A box breaks open, and what was in it drops into a web. */
export class EmitOnRemoveWebAnimationCreator extends EmitAnimationCreator {
  override create({ newEntity }: EmitRecord): AnimationData[] {
    if (lockTypeOf(newEntity) !== 'web') return [];
    const breakOpen = (): void => {
      const picture = pictureNode(newEntity);
      if (picture) dropIn(picture);
      markOf(newEntity, 'web', WebViewComponent)?.appearAnimation();
    };
    return [new AnimationData(newEntity, new FunctionAnimation(breakOpen))];
  }
}

async function dropIn(picture: Node): Promise<void> {
  picture.active = false;
  await new DelayAnimation({ targetNode: picture, duration: 0.3 }).run();
  if (!picture.isValid) return;
  picture.active = true;
  picture.y += DROP;
  await new RelativeMoveAnimation({ targetNode: picture, duration: 0.13, y: -DROP }).run();
}
