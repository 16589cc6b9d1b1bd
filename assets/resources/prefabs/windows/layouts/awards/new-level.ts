import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { awardsBanner, awardsConfetti, awardsGifts } from '#assets/kit/windows/awardsParts';
import { NewLevelWindowLayoutComponent } from '#scripts/meta/windows/awards/NewLevelWindowLayoutComponent';

/** A medal with the new level, and the reward for it. */
export default definePrefab(() => {
  const banner = awardsBanner('newLevelHeader');
  const number = localText('amount', { name: 'level', y: 6, label: { fontSize: 150, wrap: false } });
  const medal = node({
    name: 'medal',
    y: 185,
    width: 290,
    height: 290,
    opacity: 0,
    scale: 0.5,
    components: [picture('counters/level')],
    children: [number.node],
  });
  const gifts = awardsGifts();
  const confetti = awardsConfetti();
  const layout = make(NewLevelWindowLayoutComponent, {
    _newLevelLabel: number.label,
    _awardResources: gifts.row,
    _headerNode: banner.node,
    _levelMedal: medal,
    _fireworks: confetti.skeletons,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [confetti.place, gifts.place, medal, banner.place],
  });
});
