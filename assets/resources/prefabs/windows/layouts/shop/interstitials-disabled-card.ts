import { definePrefab, make, node } from '@quorvane/stage';
import { InterstitialsDisabledCardLayoutComponent } from '#scripts/meta/windows/shop/components/InterstitialsDisabledCardLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { picture, sheet } from '../../../../../kit/pictures';

/** Without ads in between, for a while. */
export default definePrefab(() => {
  const text = localText('body', {
    name: 'text',
    y: -30,
    width: 260,
    height: 230,
    label: { fontSize: 36, overflow: 'shrink' },
  });
  const note = localText('body', {
    name: 'note',
    key: 'interstitialsDisabledNote',
    y: -188,
    width: 260,
    height: 60,
    label: { fontSize: 26, overflow: 'shrink' },
  });
  return node({
    name: 'noAds',
    width: 310,
    height: 460,
    components: [
      sheet('panels/pink'),
      make(InterstitialsDisabledCardLayoutComponent, { _textLabel: text.label, _asteriskLabel: note.label }),
    ],
    children: [
      node({ name: 'icon', y: 150, scale: 1.3, components: [picture('icons/ad')] }),
      text.node,
      note.node,
    ],
  });
});
