import { ButtonStyle } from '@quorvane/playrig';
import { Button, color, definePrefab, Label, Layout, make, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { BUTTON } from '#assets/kit/panels/actionButton';
import { priceIcon } from '#assets/kit/panels/priceIcon';
import { frameOf } from '#assets/kit/pictures';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { ResourceIconComponent } from '#scripts/meta/components/ResourceIconComponent';
import { RubyPriceComponent } from '#scripts/meta/components/RubyPriceComponent';

const style = (name: string, paint: string, edge: string): ButtonStyle =>
  new ButtonStyle({ style: name, spriteFrame: frameOf(`buttons/${paint}-small`), color: color(edge) });

/** Less than other buttons have, as it shows no words, and the item's description needs the room. */
const WIDTH = 128;

/** One of several ways to open an item. */
export default definePrefab(() => {
  const icon = priceIcon(52);
  const { node: amount } = localText('button', { name: 'amount', label: { fontSize: 36, wrap: false } });
  const button = make(Button, { transition: 'scale', careful: true });
  const content = make(Layout, { type: 'row', spacingX: 6, resize: 'container' });
  const control = make(ExtendedButtonControlComponent, {
    _button: button,
    _label: amount.getComponent(Label),
    _content: content,
    _resourceIcon: icon.getComponent(ResourceIconComponent),
    _styles: [style('resource', 'green', '#28590d'), style('ads', 'purple', '#43206f')],
  });
  const price = make(RubyPriceComponent, {
    _paleFrame: frameOf('buttons/disabled-small'),
    _number: amount.getComponent(Label),
  });
  return node({
    name: 'unlock',
    ...BUTTON,
    width: WIDTH,
    components: [make(Sprite, { type: 'sliced' }), button, control, price],
    children: [node({ name: 'content', y: 6, height: 56, components: [content], children: [icon, amount] })],
  });
});
