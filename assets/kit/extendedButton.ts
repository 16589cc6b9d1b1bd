import { ButtonControlComponent, type ButtonStyle } from '@quorvane/playrig';
import { componentByName, make, type Node, node } from '@quorvane/stage';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { GrayscaleButtonComponent } from '#scripts/meta/components/GrayscaleButtonComponent';
import { SpinnerProgressComponent } from '#scripts/meta/components/loaders/SpinnerProgressComponent';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';
import { button } from './buttons';
import { picture } from './pictures';

/** The width of the spinner's picture without its transparent rim. */
const SPINNER_SIZE = 90;

/**
 * A button that shows a spinner until its click is handled. It can call for attention and mark a lower price.
 */
export function extendedButton(size: Parameters<typeof button>[0], styles?: readonly ButtonStyle[]): Node {
  const root = button(size);
  const plain = root.getComponent(ButtonControlComponent)!;
  const { _button, _content, _label, _iconComponent, _styles } = plain;
  root.removeComponent(plain);
  // Some tests run without the component that shows the game's texts.
  if (componentByName('languageTranslator')) _label!.node.addComponent('languageTranslator');
  const wheel = node({
    name: 'wheel',
    scale: size.icon / SPINNER_SIZE,
    components: [picture('buttons/spinner')],
  });
  const spinner = node({
    name: 'spinner',
    y: size.rise,
    active: false,
    components: [make(SpinnerProgressComponent, { _spinnerNode: wheel, _spinnerDuration: 1 })],
    children: [wheel],
  });
  const corner = { x: size.width / 2 - 18, y: size.height / 2 - 12, active: false };
  const accent = node({ name: 'accent', ...corner, components: [picture('marks/alert')] });
  const sale = node({ name: 'sale', ...corner, x: 18 - size.width / 2, components: [picture('marks/sale')] });
  for (const part of [spinner, accent, sale]) root.addChild(part);
  return root
    .attach(make(GrayscaleButtonComponent, { _grayscaleItems: [root, _label!.node, _iconComponent!.node] }))
    .attach(make(NodeAnalyticsComponent))
    .attach(
      make(ExtendedButtonControlComponent, {
        _button,
        _content,
        _label,
        _iconComponent,
        // `disableButton` would ignore taps, but the game's disabled buttons tell why they can't be used.
        _styles: [...(styles ?? _styles)].map((style) =>
          Object.assign(style, { interactable: !style.disableButton, disableButton: false }),
        ),
        _spinner: spinner,
        _accent: accent,
        _discountIconNode: sale,
      }),
    );
}
