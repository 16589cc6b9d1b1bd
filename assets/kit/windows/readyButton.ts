import { instantiateFrom, type Node } from '@quorvane/stage';
import {
  ExtendedButtonControlComponent,
  type ExtendedButtonOptions,
} from '#scripts/meta/components/ExtendedButtonControlComponent';

interface ReadyButton {
  node: Node;
  control: ExtendedButtonControlComponent | null;
}

/**
 * A button that already has its label and colour. Pass `control` to the component that listens for its taps.
 * 'button-price' is the narrow one for the end of a row, also without a price.
 */
export function readyButton(
  options: ExtendedButtonOptions,
  place: Partial<Pick<Node, 'x' | 'y'>> = {},
  kind: 'button' | 'button-wide' | 'button-price' = 'button',
): ReadyButton {
  const node = instantiateFrom(`resources/prefabs/interface/${kind}`);
  Object.assign(node, place);
  const control = node.getComponent(ExtendedButtonControlComponent);
  control?.initialize(options);
  return { node, control };
}
