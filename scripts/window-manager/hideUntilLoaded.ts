import type { WindowComponent } from '@quorvane/playrig';
import { countArriving, director } from '@quorvane/stage';
import { blockInput } from '#scripts/common/ask';
import type { BackdropLoaderComponent } from '#scripts/meta/components/loaders/BackdropLoaderComponent';

type Loader = Pick<BackdropLoaderComponent, 'isOn' | 'show' | 'hide' | 'setProgress'>;

/** Opacity (of 255) at which a window is drawn, so that it requests its pictures, but can't be seen yet. */
const UNSEEN_OPACITY = 1;
/** Frames until all of the window has been drawn once. */
const FRAMES = 2;
/** Milliseconds. On a slow connection, players would rather see the pictures appear one by one. */
const TIMEOUT = 10_000;
/** Seconds before the loader appears. */
const LOADER_DELAY = 0.5;

const nextFrame = () => new Promise<void>((resolve) => director.afterUpdate(resolve));

/** Hides a window until its pictures have loaded. Meanwhile, the loader shows a cat. */
export async function hideUntilLoaded({ node }: WindowComponent, loader: Loader | null): Promise<void> {
  node.opacity = UNSEEN_OPACITY;
  for (let frame = 0; frame < FRAMES; frame++) await nextFrame();
  if (countArriving() > 0) await waitForPictures(loader);
  // The window's own animation makes it visible.
  if (node.isValid) node.opacity = 0;
  if (loader?.isOn) await loader.hide();
}

async function waitForPictures(loader: Loader | null): Promise<void> {
  const end = Date.now() + TIMEOUT;
  if (!loader?.isOn) void loader?.show({ delay: LOADER_DELAY });
  blockInput(true);
  for (let maxCount = 1, left = countArriving(); left > 0 && Date.now() < end; left = countArriving()) {
    maxCount = Math.max(maxCount, left);
    loader?.setProgress(Math.floor(100 * (1 - left / maxCount)));
    await nextFrame();
  }
  blockInput(false);
}
