import { definePrefab, make, node } from '@quorvane/stage';
import { celebration } from '#assets/kit/album/celebration';
import { places } from '#assets/kit/album/holders';
import { onPaper } from '#assets/kit/album/parts';
import { sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { RewardsWindowLayoutComponent } from '#scripts/meta/windows/rewards/RewardsWindowLayoutComponent';

/** Offers a player who has filled the album to start it over for better rewards. */
export default definePrefab(() => {
  const { row, parts } = celebration('evenMoreRewards', 'collectionGamePrestigeDescription');
  const warning = onPaper({
    name: 'warning',
    key: 'collectionGamePrestigeDisclaimer',
    width: 1240,
    height: 90,
    size: 38,
    wrap: true,
  });
  const disclaimer = node({
    name: 'disclaimer',
    width: 1320,
    height: 112,
    components: [sheet('panels/cream'), at({ horizontalCenter: 0, bottom: 726 })],
    children: [warning.node],
  });
  const closeControl = node({ name: 'closeControl', components: [at({ right: 214, top: 84 })] });
  const layout = make(RewardsWindowLayoutComponent, {
    _rewardsNode: row,
    _holders: places(closeControl),
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [...parts, disclaimer, closeControl],
  });
});
