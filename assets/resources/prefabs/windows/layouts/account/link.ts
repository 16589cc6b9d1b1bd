import { definePrefab, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { filling } from '#assets/kit/place';
import { portrait } from '#assets/kit/windows/portrait';
import { LinkAccountLayoutComponent } from '#scripts/meta/windows/account/LinkAccountLayoutComponent';

/** A button for each account, or a notice if there are none. */
export default definePrefab(() => {
  const words = localText('body', {
    name: 'words',
    key: 'accountLinkEmpty',
    y: -96,
    width: 780,
    height: 130,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const notice = node({ name: 'notice', children: [portrait('Doravi', { y: 78 }), words.node] });
  const options = node({
    name: 'options',
    components: [make(Layout, { type: 'column', resize: 'container', spacingY: 24 })],
  });
  const layout = make(LinkAccountLayoutComponent, { _optionsRoot: options, _needAccess: notice });
  return node({ name: 'content', components: [filling(), layout], children: [notice, options] });
});
