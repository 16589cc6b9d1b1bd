import { Button, make, type Node, node } from '@quorvane/stage';
import { localText } from '../localText';
import { sheet } from '../pictures';

export const SIGN_INS = ['Google', 'Apple', 'Microsoft', 'Facebook'] as const;

/** One of several equal ways to sign in. */
export function signInButton(service: (typeof SIGN_INS)[number]): Node {
  const label = localText('button', {
    name: 'label',
    key: `signIn${service}`,
    // The button's face lies above its middle, because of the rim below it.
    y: 9,
    width: 500,
    height: 80,
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
  });
  return node({
    name: service.toLowerCase(),
    width: 640,
    height: 122,
    components: [sheet('buttons/blue'), make(Button, { transition: 'scale' })],
    children: [label.node],
  });
}
