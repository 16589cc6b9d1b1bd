import { Button, definePrefab, Label, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { NodeAnalyticsComponent } from '#scripts/meta/components/NodeAnalyticsComponent';

/** Underlined words. */
export default definePrefab(() => {
  const { node: words } = localText('body', { name: 'label', label: { fontSize: 36, wrap: false } });
  const label = words.getComponent(Label)!;
  label.underline = true;
  const row = make(Layout, { type: 'row', resize: 'container' });
  const touched = make(Button, { transition: 'scale' });
  return node({
    name: 'button',
    width: 320,
    height: 64,
    components: [
      touched,
      make(NodeAnalyticsComponent),
      make(ExtendedButtonControlComponent, { _button: touched, _content: row, _label: label }),
    ],
    children: [node({ name: 'content', height: 64, components: [row], children: [words] })],
  });
});
