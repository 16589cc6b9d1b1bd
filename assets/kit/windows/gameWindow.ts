import { WindowComponent } from '@quorvane/playrig';
import { Button, make, type Node, node } from '@quorvane/stage';
import { LocalWindowComponent } from '#scripts/meta/windows/LocalWindowComponent';
import { picture } from '../pictures';
import { at } from '../place';
import { callWindow } from '../windowParts';

/** Lets a window come and go as the game's windows do, and gives it a button for its rules. */
export function gameWindow(window: Node, infoPlace = at({ left: 12, top: 12 })): Node {
  const plain = window.getComponent(WindowComponent)!;
  const { _hasButtonClose, _buttonClose, _layoutHolders } = plain;
  window.removeComponent(plain);
  const info = node({
    name: 'info',
    active: false,
    scale: 1.3,
    components: [picture('marks/info'), make(Button, { transition: 'scale' }), infoPlace],
  });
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
