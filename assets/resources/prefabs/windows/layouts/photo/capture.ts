import { ButtonControlComponent, ButtonToggleStyle } from '@quorvane/playrig';
import { Button, definePrefab, make, type Node, node } from '@quorvane/stage';
import { extendedButton } from '#assets/kit/buttons';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { at, edge, filling } from '#assets/kit/place';
import { PhotoCaptureWindowLayoutComponent } from '#scripts/meta/windows/photo/PhotoCaptureWindowLayoutComponent';

const BAR = { long: 150, thick: 16 };

/** Two strokes that mark a corner of the picture. */
const corner = (name: string, x: 'left' | 'right', y: 'top' | 'bottom'): Node =>
  node({
    name,
    width: BAR.long,
    height: BAR.long,
    components: [at({ [x]: 150, [y]: 70 })],
    children: [
      node({
        width: BAR.long,
        height: BAR.thick,
        components: [sheet('backdrop/white'), at({ left: 0, [y]: 0 })],
      }),
      node({
        width: BAR.thick,
        height: BAR.long,
        components: [sheet('backdrop/white'), at({ [x]: 0, top: 0 })],
      }),
    ],
  });

/** The button that shows or hides the people of the room. */
function people(): Node {
  const button = extendedButton({ width: 150, height: 128, fontSize: 40, icon: 76, rise: 9 });
  const control = button.getComponent(ButtonControlComponent)!;
  Object.assign(control, {
    _toggleable: true,
    _toggleEnabled: new ButtonToggleStyle('green', 'friends'),
    _toggleDisabled: new ButtonToggleStyle('blue', 'friends'),
  });
  control.toggled = true;
  return Object.assign(button.attach(at({ left: 40, bottom: 40 })), { name: 'people' });
}

/** A viewfinder, with the shutter button at the bottom. */
export default definePrefab(() => {
  const corners = node({
    name: 'corners',
    components: [filling()],
    children: [
      corner('topLeft', 'left', 'top'),
      corner('topRight', 'right', 'top'),
      corner('bottomLeft', 'left', 'bottom'),
      corner('bottomRight', 'right', 'bottom'),
    ],
  });
  const flash = node({
    name: 'flash',
    active: false,
    components: [sheet('backdrop/white'), filling()],
  });
  const words = localText('body', {
    name: 'words',
    x: -32,
    width: 110,
    height: 70,
    label: { fontSize: 42, overflow: 'shrink', wrap: false },
  });
  // What the player will get for sharing the photo, if anything.
  const hint = node({
    name: 'hint',
    width: 230,
    height: 100,
    active: false,
    components: [sheet('panels/cream'), at({ horizontalCenter: 0, bottom: 236 })],
    children: [
      words.node,
      node({ name: 'gem', x: 58, width: 84, height: 84, components: [picture('resources/crystal')] }),
    ],
  });
  const shutter = node({
    name: 'release',
    width: 168,
    height: 168,
    components: [
      picture('buttons/round-green'),
      make(Button, { transition: 'scale' }),
      at({ horizontalCenter: 0, bottom: 40 }),
    ],
    children: [node({ name: 'sign', y: 8, scale: 1.3, components: [picture('icons/camera')] })],
  });
  const toggle = people();
  const capture = make(PhotoCaptureWindowLayoutComponent, {
    _captureHintNode: hint,
    _captureHintRewardLabel: words.label,
    _charactersToggleControl: toggle.getComponent(ButtonControlComponent),
    _flashNode: flash,
    _cornersNode: corners,
  });
  const controls = node({
    name: 'controls',
    components: [filling(edge())],
    children: [hint, shutter, toggle],
  });
  const content = node({
    name: 'content',
    components: [filling(), capture],
    children: [corners, controls, flash],
  });
  callOnTap(shutter, capture, 'handleCaptureButtonClick');
  return content;
});
