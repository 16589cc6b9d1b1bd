import { Button, make, type Node, node } from '@quorvane/stage';
import type { TextKey } from '#assets/locales/TextKey';
import type { ConfirmationComponent } from '#scripts/meta/windows/terms/ConfirmationComponent';
import { localText } from '../localText';
import { sheet } from '../pictures';
import { closeButton } from '../windowParts';

export const words = (key: TextKey, place: object, fontSize = 46): Node =>
  localText('body', { name: key, key, ...place, label: { fontSize, overflow: 'shrink' } }).node;

/** A green button with which the player agrees or starts the game. */
export function consentButton(key: TextKey, place: object, width = 460): Node {
  const label = localText('button', {
    name: 'label',
    key,
    y: 9,
    width: width - 50,
    height: 80,
    label: { overflow: 'shrink', wrap: false },
  });
  return node({
    name: 'accept',
    width,
    height: 128,
    ...place,
    components: [sheet('buttons/green'), make(Button, { transition: 'scale' })],
    children: [label.node],
  });
}

interface Question {
  name: string;
  size: { width: number; height: number };
  parts: readonly Node[];
  accept: Node;
}

/**
 * A panel that asks the player to agree to something. It is hidden until it is needed. `kind` is a class of
 * its own, by which it is found.
 */
export function consentPanel(
  kind: new () => ConfirmationComponent,
  { name, size, parts, accept }: Question,
): Node {
  const close = closeButton({ x: size.width / 2 - 20, y: size.height / 2 - 20 });
  const question = make(kind, {
    _acceptButton: accept.getComponent(Button),
    _closeButton: close.getComponent(Button),
    _animated: true,
  });
  return node({
    name,
    ...size,
    active: false,
    components: [sheet('windows/woodSmall/frame'), question],
    children: [...parts, accept, close],
  });
}
