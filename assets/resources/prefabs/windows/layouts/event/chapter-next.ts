import { definePrefab, make, node } from '@quorvane/stage';
import { ChapterNextLayoutComponent } from '#scripts/meta/windows/events/ChapterNextLayoutComponent';
import { picture } from '../../../../../kit/pictures';
import { filling } from '../../../../../kit/place';
import {
  awardsRays,
  onLowerEdge,
  overButton,
  steadyBanner,
  WIDE,
} from '../../../../../kit/windows/awardsParts';
import { saidByHost } from '../../../../../kit/windows/completionParts';
import { tapButton } from '../../../../../kit/windows/tapButton';

/** Leads to the next chapter of the story. */
export default definePrefab(() => {
  const banner = steadyBanner();
  const book = node({ name: 'book', width: 330, height: 330, components: [picture('emblems/chapter')] });
  const place = node({ name: 'stage', components: [overButton()], children: [awardsRays(0), book] });
  const said = saidByHost('chapterNextText');
  const go = tapButton('go', 'green', 'continue', '-large');
  go.node.width = WIDE;
  go.node.attach(onLowerEdge());
  const layout = make(ChapterNextLayoutComponent, {
    _headerTitle: banner.node,
    _button: go.touched,
    _nodeAnimShow: [book, said.place],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [place, said.place, banner.place, go.node],
  });
});
