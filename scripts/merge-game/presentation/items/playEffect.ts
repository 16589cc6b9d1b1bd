import type { Entity } from '@quorvane/tesselix/engine';
import { SpineAnimation } from '@quorvane/tesselix/view';
import { markOf } from '../toolkit/itemViews';
import { SpineEntityViewComponent } from './SpineEntityViewComponent';

/** Plays a decorator's skeleton once; completes when it is through, and at once when there is none. */
export async function playEffect(
  item: Entity | null | undefined,
  decorator: string,
  animationName?: string,
): Promise<void> {
  const view = markOf(item, decorator, SpineEntityViewComponent);
  const spine = view?.getSpine();
  if (!view || !spine) return;
  view.show();
  await new SpineAnimation(spine, { animationName }).run();
}

/** The dust when an item comes down on its cell. */
export const showLanding = (item: Entity): void => void playEffect(item, 'landingAnim', 'animation');
