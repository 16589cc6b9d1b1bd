import { delay, ease, moveBy, type Node, run, Skeleton } from '@quorvane/stage';
import { type Entity, LockComponent } from '@quorvane/tesselix/engine';
import { EntityViewComponent, SpriteEntityViewComponent, viewNodeOf } from '@quorvane/tesselix/view';
import { playOnce } from './moves';

/** Until the flaps of a box are off. */
const OPENING = 0.2;

export const isInWeb = (entity: Entity): boolean => entity.getComponent(LockComponent.KEY)?.type === 'web';

const part = (web: Node, name: string): Skeleton => web.child(name)!.getComponent(Skeleton)!;

/** The box bursts, the item drops out of it, and a web spins itself over it. */
export async function comeOutOfBox(entity: Entity): Promise<void> {
  const node = viewNodeOf(entity);
  const web = node?.getComponent(EntityViewComponent)?.getDecorator('web');
  const picture = node?.getComponent(SpriteEntityViewComponent)?.getSprite()?.node;
  if (!web || !picture) return;
  const [threads, box] = [part(web, 'web'), part(web, 'carton')];
  threads.node.active = false;
  picture.opacity = 0;
  playOnce(box, 'broke').then(() => {
    box.node.active = false;
  });
  await run(web, delay(OPENING));
  picture.opacity = 255;
  picture.y += 24;
  await run(picture, ease(moveBy(OPENING, { x: 0, y: -24 }), 'bounceOut'));
  await playOnce(threads, 'animation');
}

/** Tears the web of an item that has merged, over what came out of it. */
export async function tearWeb(entity: Entity, over: Node): Promise<void> {
  const view = viewNodeOf(entity)?.getComponent(EntityViewComponent);
  const web = view?.getDecorator('web');
  if (!view || !web) return;
  view.removeDecorator('web');
  over.addChild(web);
  await playOnce(part(web, 'web'), 'tear');
  web.destroy();
}
