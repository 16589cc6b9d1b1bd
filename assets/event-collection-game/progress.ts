import { definePrefab, make, ProgressBar } from '@quorvane/stage';
import { onColour } from '#assets/kit/album/parts';
import { bar } from '#assets/kit/bars';
import { ProgressBarWindowLayoutComponent } from '#scripts/meta/windows/common/ProgressBarWindowLayoutComponent';

/** Shows how many cards of a page or of the album the player has. */
export default definePrefab(() => {
  const progress = bar('progress', 'purple', 372);
  const count = onColour({ name: 'count', key: 'progressValue', y: 1, width: 260, height: 54, size: 40 });
  progress.addChild(count.node);
  return progress.attach(
    make(ProgressBarWindowLayoutComponent, {
      _progressBar: progress.getComponent(ProgressBar),
      _progressLabel: count.label,
    }),
  );
});
