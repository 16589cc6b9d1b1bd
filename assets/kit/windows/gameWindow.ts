import { WindowComponent } from '@quorvane/playrig';
import { make, type Node } from '@quorvane/stage';
import { LocalWindowComponent } from '#scripts/meta/windows/LocalWindowComponent';
import { infoButton } from '../infoButton';
import { at } from '../place';
import { callWindow } from '../windowParts';

/**
 * Makes a window appear and disappear like the game's other windows, and adds a button for its rules. The
 * button is hidden unless the window has the option `buttonInfo`.
 */
export function gameWindow(window: Node, infoPlace = at({ left: -4, top: -4 })): Node {
  const plain = window.getComponent(WindowComponent)!;
  const { _hasButtonClose, _buttonClose, _layoutHolders } = plain;
  window.removeComponent(plain);
  const info = infoButton({ active: false, components: [infoPlace] });
  window.addChild(info);
  callWindow(info, window, 'LocalWindowComponent', 'emitEventInfo');
  return window.attach(
    make(LocalWindowComponent, {
      _hasButtonClose,
      _buttonClose,
      _layoutHolders,
      _hasButtonInfo: true,
      _buttonInfo: info,
    }),
  );
}
