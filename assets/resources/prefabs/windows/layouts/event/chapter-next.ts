import { definePrefab, make, node } from '@quorvane/stage';
import { ChapterNextLayoutComponent } from '#scripts/meta/windows/events/ChapterNextLayoutComponent';
import { localText } from '../../../../../kit/localText';
import { picture } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import { awardsRays, onLowerEdge, steadyBanner, WIDE } from '../../../../../kit/windows/awardsParts';
import { tapButton } from '../../../../../kit/windows/tapButton';

/** The story turns a page. */
export default definePrefab(() => {
  const banner = steadyBanner();
  const book = node({
    name: 'book',
    y: 110,
    width: 380,
    height: 380,
    components: [picture('emblems/chapter')],
  });
  const message = localText('amount', {
    name: 'message',
    key: 'chapterNextText',
    y: -180,
    width: 1040,
    height: 140,
    label: { fontSize: 50, overflow: 'shrink' },
  });
  const go = tapButton('go', 'green', 'continue', '-large');
  go.node.width = WIDE;
  go.node.attach(onLowerEdge());
  const layout = make(ChapterNextLayoutComponent, {
    _headerTitle: banner.node,
    _button: go.touched,
    _nodeAnimShow: [book, message.node],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [awardsRays(110), book, message.node, banner.place, go.node],
  });
});
