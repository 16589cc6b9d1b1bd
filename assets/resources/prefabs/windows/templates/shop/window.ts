import { definePrefab, make, node } from '@quorvane/stage';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { at, besideNotch, filling } from '#assets/kit/place';
import { closeButton, holders } from '#assets/kit/windowParts';
import { MetaFullscreenWindowComponent } from '#scripts/window-manager/MetaFullscreenWindowComponent';

/** The height of the awning at the top, and of the counter at the bottom. */
const [AWNING, COUNTER] = [152, 92];

/** The inside of a shop: the goods hang in front of the wall, from edge to edge. */
export default definePrefab(() => {
  const wall = node({ name: 'wall', components: [picture('windows/fullscreen/frame'), filling()] });
  const bodyWidget = filling({ top: AWNING, bottom: COUNTER });
  const content = node({ name: 'content', components: [bodyWidget] });
  const character = node({ name: 'character', components: [besideNotch({ left: 0, bottom: COUNTER })] });
  const counter = node({
    name: 'counter',
    // The uppermost 8 pixels of the picture are transparent.
    height: COUNTER + 8,
    components: [sheet('windows/fullscreen/footer'), at({ left: 0, right: 0, bottom: 0 })],
  });
  const header = node({ name: 'header', height: 160, components: [at({ left: 0, right: 0, top: 0 })] });
  const purse = node({ name: 'purse', components: [besideNotch({ left: 32, top: 68 })] });
  const close = closeButton({ components: [besideNotch({ right: 32, top: 12 })] });
  const window = make(MetaFullscreenWindowComponent, {
    _hasButtonClose: true,
    _buttonClose: close,
    _bodyWidget: bodyWidget,
    _layoutHolders: holders(header, content, character, purse),
  });
  callOnTap(close, window, 'emitEventClose');
  return node({
    name: 'window',
    components: [window],
    children: [wall, counter, content, character, header, purse, close],
  });
});
