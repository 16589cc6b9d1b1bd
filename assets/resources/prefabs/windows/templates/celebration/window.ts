import { definePrefab, make, node } from '@quorvane/stage';
import { MetaFullscreenWindowComponent } from '#scripts/window-manager/MetaFullscreenWindowComponent';
import { at, filling } from '../../../../../kit/place';
import { callWindow, closeButton, holders } from '../../../../../kit/windowParts';

/** Without a frame: the room stays behind it. All stands on the middle axis, somebody may stand beside it. */
export default definePrefab(() => {
  const content = node({ name: 'content', components: [filling()] });
  const header = node({ name: 'header', height: 160, components: [at({ left: 0, right: 0, top: 24 })] });
  // So low that nobody's lower edge is seen during a jump for joy.
  const character = node({ name: 'character', components: [at({ left: 0, bottom: -46 })] });
  // Below the rewards, not at the edge: on a tablet that is far away.
  const footer = node({ name: 'footer', components: [at({ horizontalCenter: 0, verticalCenter: -424 })] });
  const close = closeButton({ components: [at({ right: 154, top: 24 })] });
  const window = node({
    name: 'window',
    components: [
      make(MetaFullscreenWindowComponent, {
        _hasButtonClose: true,
        _buttonClose: close,
        _layoutHolders: holders(header, content, character, footer),
      }),
    ],
    children: [character, content, header, footer, close],
  });
  callWindow(close, window, 'MetaFullscreenWindowComponent', 'emitEventClose');
  return window;
});
