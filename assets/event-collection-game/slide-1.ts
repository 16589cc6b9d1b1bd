import { definePrefab, make, node } from '@quorvane/stage';
import { albumSkeleton, onColour } from '#assets/kit/album/parts';
import { CollectionGameHowToPlaySlideFirstLayoutComponent } from '#scripts/meta/windows/collection/CollectionGameHowToPlaySlideFirstLayoutComponent';

const STEPS = ['howToGetCardSets', 'howToFillPages', 'howToWinMainPrize'] as const;
const SPACING = 430;

/** Explains in three steps how orders lead to the main prize. */
export default definePrefab(() => {
  const view = albumSkeleton('how-to');
  const texts = STEPS.map(
    (key, index) =>
      onColour({
        name: `text${index + 1}`,
        key,
        x: (index - 1) * SPACING,
        y: -110,
        width: 390,
        height: 200,
        size: 42,
        wrap: true,
      }).node,
  );
  const [_textBlock1, _textBlock2, _textBlock3] = texts;
  return node({
    name: 'slide',
    components: [
      make(CollectionGameHowToPlaySlideFirstLayoutComponent, {
        _spineView: view,
        _textBlock1,
        _textBlock2,
        _textBlock3,
      }),
    ],
    children: [node({ name: 'steps', y: 120, scale: 1.2, components: [view] }), ...texts],
  });
});
