import { definePrefab, make, node } from '@quorvane/stage';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { at, besideNotch, filling } from '#assets/kit/place';
import { closeButton, holders } from '#assets/kit/windowParts';
import { MetaFullscreenWindowComponent } from '#scripts/window-manager/MetaFullscreenWindowComponent';

/** The height of the upper beam. */
const BEAM = 136;
/** The height of the lower beam, on which the panel stands. */
const FLOOR = 76;

/** Wallpaper with a wooden panel between two beams. */
export default definePrefab(() => {
  const wallpaper = node({ name: 'wallpaper', components: [picture('windows/fullscreen/frame'), filling()] });
  const content = node({
    name: 'content',
    components: [filling({ left: 64, right: 64, top: 56, bottom: 56 })],
  });
  const bodyWidget = besideNotch({ left: 140, right: 140, top: BEAM + 32, bottom: 48 });
  const body = node({
    name: 'body',
    components: [sheet('windows/fullscreen/panel'), bodyWidget],
    children: [content],
  });
  const top = node({
    name: 'top',
    height: BEAM,
    components: [sheet('windows/fullscreen/header'), at({ left: 0, right: 0, top: 0 })],
  });
  const bottom = node({
    name: 'bottom',
    height: FLOOR,
    components: [sheet('windows/fullscreen/footer'), at({ left: 0, right: 0, bottom: 0 })],
  });
  const header = node({ name: 'header', height: 160, components: [at({ left: 0, right: 0, top: 0 })] });
  const purse = node({ name: 'purse', components: [besideNotch({ left: 32, top: BEAM / 2 })] });
  const character = node({ name: 'character', components: [besideNotch({ left: 0, bottom: 0 })] });
  const footer = node({ name: 'footer', components: [at({ horizontalCenter: 0, bottom: 48 })] });
  const close = closeButton({ components: [besideNotch({ right: 32, top: 12 })] });
  const window = make(MetaFullscreenWindowComponent, {
    _hasButtonClose: true,
    _buttonClose: close,
    _bodyWidget: bodyWidget,
    _layoutHolders: holders(header, content, character, footer, purse),
  });
  callOnTap(close, window, 'emitEventClose');
  return node({
    name: 'window',
    components: [window],
    children: [wallpaper, bottom, body, top, character, header, purse, footer, close],
  });
});
