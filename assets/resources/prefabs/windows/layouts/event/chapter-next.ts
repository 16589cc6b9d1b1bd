import { definePrefab, make, node } from '@quorvane/stage';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import {
  awardsRays,
  MAIN_BUTTON_WIDTH,
  onLowerEdge,
  overButton,
  steadyBanner,
} from '#assets/kit/windows/awardsParts';
import { hostSpeech } from '#assets/kit/windows/completionParts';
import { tapButton } from '#assets/kit/windows/tapButton';
import { ChapterNextLayoutComponent } from '#scripts/meta/windows/events/ChapterNextLayoutComponent';

/** Announces the next chapter of the story. */
export default definePrefab(() => {
  const banner = steadyBanner();
  const book = node({ name: 'book', width: 330, height: 330, components: [picture('emblems/chapter')] });
  const place = node({ name: 'stage', components: [overButton()], children: [awardsRays(0), book] });
  const speech = hostSpeech('chapterNextText');
  const go = tapButton('go', 'green', 'continue', '-large', MAIN_BUTTON_WIDTH);
  go.node.attach(onLowerEdge());
  const layout = make(ChapterNextLayoutComponent, {
    _headerTitle: banner.node,
    _button: go.button,
    _nodeAnimShow: [book, speech.place],
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [place, speech.place, banner.place, go.node],
  });
});
