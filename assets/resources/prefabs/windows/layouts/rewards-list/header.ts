import { definePrefab, make } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { RewardsListHeaderComponent } from '#scripts/meta/windows/rewards/RewardsListHeaderComponent';

/** The title of a painting, above its stages in the list. */
export default definePrefab(() => {
  const title = localText('body', {
    name: 'header',
    width: 1300,
    height: 76,
    // The cast allows `bold`, which otherwise comes from the style.
    label: { fontSize: 50, bold: true, overflow: 'shrink', wrap: false } as object,
  });
  return title.node.attach(make(RewardsListHeaderComponent, { _titleLabel: title.label }));
});
