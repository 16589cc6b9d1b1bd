import { make, type Node } from '@quorvane/stage';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { extendedButton } from '../extendedButton';
import { priceIcon } from '../panels/priceIcon';
import { WindowButtonComponent } from './WindowButtonComponent';

/** A button of a window. `prices` names further resources, such as levels, that it can show like a price. */
export function gameButton(
  size: Parameters<typeof extendedButton>[0],
  prices?: Parameters<typeof priceIcon>[1],
): Node {
  const button = extendedButton(size);
  const plain = button.getComponent(ExtendedButtonControlComponent)!;
  const { _button, _content, _label, _iconComponent, _styles, _spinner, _accent, _discountIconNode } = plain;
  button.removeComponent(plain);
  const payment = priceIcon(size.icon, prices);
  payment.active = false;
  _content!.node.insertChild(payment, 0);
  return button.attach(
    make(WindowButtonComponent, {
      _button,
      _content,
      _label,
      _iconComponent,
      _styles,
      _spinner,
      _accent,
      _discountIconNode,
      _resourceIcon: payment.getComponent(ResourceIconComponent),
    }),
  );
}
