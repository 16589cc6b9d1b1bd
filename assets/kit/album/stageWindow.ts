import { make, type Node, node } from '@quorvane/stage';
import { MetaFullscreenWindowComponent } from '#scripts/window-manager/MetaFullscreenWindowComponent';
import { callOnTap } from '../merge/callOnTap';
import { at, filling } from '../place';
import { closeButton, holders, outside } from '../windowParts';

/**
 * A window without a frame: what was there before stays visible behind it. A tap beside its content can close
 * it.
 */
export function stageWindow(): Node {
  const closeArea = outside();
  const content = node({ name: 'content', components: [filling()] });
  const header = node({ name: 'header', height: 160, components: [at({ left: 0, right: 0, top: 24 })] });
  const character = node({ name: 'character', components: [at({ left: 0, bottom: 0 })] });
  const footer = node({ name: 'footer', components: [at({ horizontalCenter: 0, verticalCenter: -424 })] });
  const close = closeButton({ components: [at({ right: 154, top: 24 })] });
  const window = make(MetaFullscreenWindowComponent, {
    _hasButtonClose: true,
    _buttonClose: close,
    _backdropCloseButton: closeArea,
    _layoutHolders: holders(header, content, character, footer),
  });
  callOnTap(close, window, 'emitEventClose');
  callOnTap(closeArea, window, 'emitEventClose');
  return node({
    name: 'window',
    components: [window],
    children: [closeArea, character, content, header, footer, close],
  });
}
