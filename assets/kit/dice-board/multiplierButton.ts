import { Button, Layout, make, type Node, node } from '@quorvane/stage';
import {
  BoardGameMultiplierViewComponent,
  BoardGameMultiplierViewComponentButtonData as Face,
} from '#scripts/board-game/engine/presentation/views/BoardGameMultiplierViewComponent';
import { ROUND_BUTTON_SIZE, ROUND_PICTURE_SIZE } from '../hud/roundButton';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { frameOf, picture, sheet } from '../pictures';

const face = (paint: string, pressedSuffix = '-pressed'): Face =>
  new Face({
    unpressed: frameOf(`buttons/round-${paint}`),
    pressed: frameOf(`buttons/round-${paint}${pressedSuffix}`),
  });

/** A bubble above the button. */
function hint(name: string, width: number, words: readonly Node[]): Node {
  return node({
    name,
    y: 118,
    width,
    height: 84,
    components: [sheet('bubbles/tooltip')],
    children: [...words],
  });
}

/** "×10", with the sign before a number that changes. */
function times(fontSize: number) {
  const sign = localText('amount', { name: 'sign', key: 'raw', label: { fontSize, wrap: false } });
  sign.label?.setFormatData('×');
  const number = localText('amount', { name: 'number', label: { fontSize, wrap: false } });
  const root = node({
    name: 'times',
    height: fontSize + 12,
    y: 6,
    components: [make(Layout, { type: 'row', resize: 'container' })],
    children: [sign.node, number.node],
  });
  return { root, label: number.label };
}

/** Makes each throw cost more and win more. */
export function multiplierButton() {
  // Both show the current multiplier: on the button, and in the bubble above it.
  const [onButton, inHint] = [times(54), times(44)];
  const why = localText('button', {
    name: 'why',
    y: 2,
    width: 400,
    height: 60,
    label: { fontSize: 36, overflow: 'shrink', wrap: false },
  });
  const _hint = hint('hint', 180, [inHint.root]);
  const _hintUnavailable = hint('why', 440, [why.node]);
  // Otherwise the button that throws the dice would cover the end of the words.
  _hintUnavailable.x = -140;
  const _shine = node({ name: 'shine', scale: 1.5, components: [picture('board/glow')] });
  const target = node({
    name: 'face',
    scale: ROUND_BUTTON_SIZE / ROUND_PICTURE_SIZE,
    components: [picture('buttons/round-disabled')],
  });
  const _button = make(Button, { transition: 'sprite', target });
  const view = make(BoardGameMultiplierViewComponent, {
    _button,
    _shine,
    _hint,
    _hintUnavailable,
    _label: onButton.label,
    _hintLabel: inHint.label,
    _hintUnavailableLabel: why.label,
    _buttonDataDisabled: face('disabled', ''),
    _buttonDataEnabled: face('blue'),
    _buttonDataActive: face('yellow'),
  });
  const root = node({
    name: 'multiplier',
    width: ROUND_BUTTON_SIZE,
    height: ROUND_BUTTON_SIZE,
    components: [_button, view],
    children: [_shine, target, onButton.root, _hint, _hintUnavailable],
  });
  callOnTap(root, view, 'handleClick');
  return { node: root, view };
}
