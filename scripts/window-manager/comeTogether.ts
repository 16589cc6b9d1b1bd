import type { WindowComponent } from '@quorvane/playrig';
import { countArriving, director } from '@quorvane/stage';
import { blockInput } from '../common/ask';
import type { BackdropLoaderComponent } from '../meta/components/loaders/BackdropLoaderComponent';

type Loader = Pick<BackdropLoaderComponent, 'isOn' | 'show' | 'hide' | 'setProgress'>;

/** Of 255: drawn, so that its pictures are asked for, and still not to be seen. */
const UNSEEN = 1;
/** Until all of it has been drawn once. */
const FRAMES = 2;
/** Milliseconds. On a bad line the player rather sees the pictures come one by one. */
const PATIENCE = 10_000;
/** Seconds. */
const TIMES = { delay: 0.5, duration: 0.1 };

const nextFrame = () => new Promise<void>((resolve) => director.afterUpdate(resolve));

/** Nobody sees a window without its pictures. Until they are there, the cat keeps the player company. */
export async function comeTogether({ node }: WindowComponent, loader: Loader | null): Promise<void> {
  node.opacity = UNSEEN;
  for (let frame = 0; frame < FRAMES; frame++) await nextFrame();
  if (countArriving() > 0) await waitForPictures(loader);
  if (node.isValid) node.opacity = 0;
  if (loader?.isOn) await loader.hide(TIMES);
}

async function waitForPictures(loader: Loader | null): Promise<void> {
  const end = Date.now() + PATIENCE;
  if (!loader?.isOn) void loader?.show(TIMES);
  blockInput(true);
  for (let most = 1, left = countArriving(); left > 0 && Date.now() < end; left = countArriving()) {
    most = Math.max(most, left);
    loader?.setProgress(Math.floor(100 * (1 - left / most)));
    await nextFrame();
  }
  blockInput(false);
}
