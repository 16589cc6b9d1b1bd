import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { sheet } from '#assets/kit/pictures';
import { HintComponent } from '#scripts/meta/components/HintComponent';

/** A short text above the thing that it is about. */
export default definePrefab(() => {
  const { node: words, label } = localText('button', { name: 'text', label: { fontSize: 36, wrap: false } });
  return node({
    name: 'hint',
    height: 88,
    active: false,
    components: [
      sheet('bubbles/tooltip'),
      make(Layout, { type: 'row', resize: 'container', paddingLeft: 36, paddingRight: 36 }),
      make(HintComponent, { _label: label }),
    ],
    children: [words],
  });
});
