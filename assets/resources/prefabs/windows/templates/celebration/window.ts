import { definePrefab, make, node } from '@quorvane/stage';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { at, filling } from '#assets/kit/place';
import { closeButton, holders } from '#assets/kit/windowParts';
import { besideGifts, FOOTER_BOTTOM } from '#assets/kit/windows/awardsParts';
import { MetaFullscreenWindowComponent } from '#scripts/window-manager/MetaFullscreenWindowComponent';

/** A window without a frame. In a room, it dims only the lower half of what is behind it. */
export default definePrefab(() => {
  const stage = node({ name: 'stage', components: [filling()] });
  const content = node({ name: 'content', components: [filling()] });
  const header = node({ name: 'header', height: 160, components: [at({ left: 0, right: 0, top: 24 })] });
  // Low enough for the bust's lower edge to stay out of sight when the character jumps for joy.
  const character = node({ name: 'character', components: [besideGifts(-46)] });
  const footer = node({ name: 'footer', components: [at({ horizontalCenter: 0, bottom: FOOTER_BOTTOM })] });
  const close = closeButton({ components: [at({ right: 154, top: 24 })] });
  const window = make(MetaFullscreenWindowComponent, {
    _hasButtonClose: true,
    _buttonClose: close,
    _shade: 'dusk',
    _layoutHolders: holders(stage, header, content, character, footer),
  });
  callOnTap(close, window, 'emitEventClose');
  return node({
    name: 'window',
    components: [window],
    children: [stage, character, content, header, footer, close],
  });
});
