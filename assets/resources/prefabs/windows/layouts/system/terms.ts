import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { TermsWindowLayoutComponent } from '#scripts/meta/windows/terms/TermsWindowLayoutComponent';

const WIDTH = 900;

/** A few words, and links to the full terms. */
export default definePrefab(() => {
  const text = localText('body', {
    name: 'text',
    key: 'termsText',
    width: WIDTH,
    label: { fontSize: 46, overflow: 'resizeHeight' },
  });
  const links = node({ name: 'links', width: WIDTH, height: 80 });
  const layout = make(TermsWindowLayoutComponent, { _textLabel: text.label, _policyAndTermsHolder: links });
  return node({
    name: 'content',
    width: WIDTH,
    components: [
      layout,
      make(Layout, { type: 'column', resize: 'container', spacingY: 30, paddingBottom: 20 }),
    ],
    children: [text.node, links],
  });
});
