import type { Node } from '@quorvane/stage';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { extendedButton } from '../buttons';
import { priceIcon } from '../panels/priceIcon';
import { WindowButtonComponent } from './WindowButtonComponent';

/** A button of a window. `prices` names further resources, such as levels, that it can show like a price. */
export function gameButton(
  size: Parameters<typeof extendedButton>[0],
  prices?: Parameters<typeof priceIcon>[1],
): Node {
  const button = extendedButton(size, WindowButtonComponent);
  const control = button.getComponent(WindowButtonComponent)!;
  const payment = priceIcon(size.icon, prices);
  payment.active = false;
  control._content!.node.insertChild(payment, 0);
  control._resourceIcon = payment.getComponent(ResourceIconComponent);
  return button;
}
