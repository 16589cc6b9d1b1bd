import { IconComponent } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { filling } from '#assets/kit/place';
import { awardsBanner, awardsConfetti } from '#assets/kit/windows/awardsParts';
import { crystalPrize, episodePlates } from '#assets/kit/windows/makeoverParts';
import { MakeoverCompletedWindowLayoutComponent } from '#scripts/meta/windows/events/MakeoverCompletedWindowLayoutComponent';

/** The end of the series, with the reward for every finished episode. */
export default definePrefab(() => {
  const banner = awardsBanner();
  // This window lets the banner only grow, not fade in.
  Object.assign(banner.node, { opacity: 255, scale: 0 });
  const episodes = episodePlates('amount');
  for (const { plate, icon } of episodes) {
    plate.scale = 0;
    icon.opacity = 0;
  }
  const plates = node({
    name: 'episodes',
    y: 178,
    scale: 1.12,
    children: episodes.map(({ plate }) => plate),
  });
  const caption = localText('amount', {
    name: 'caption',
    key: 'rewardWindowRewardsLabel',
    x: -180,
    y: -196,
    width: 400,
    height: 120,
    scale: 0,
    label: { fontSize: 48, overflow: 'shrink' },
  });
  const { sheen, rubies, amount, nextAmount } = crystalPrize('amount');
  const counted = node({ name: 'counted', opacity: 0, children: [amount.node, nextAmount.node] });
  counted.y = -70;
  nextAmount.node.opacity = 0;
  sheen.scale = 0;
  rubies.opacity = 0;
  // The light and the rubies come down by 70 when they appear, and then stand beside the amount.
  const prize = node({ name: 'prize', x: 120, y: -126, children: [sheen, rubies, counted] });
  const confetti = awardsConfetti();
  const layout = make(MakeoverCompletedWindowLayoutComponent, {
    _title: banner.label,
    _episodes: episodes.map(({ title }) => title.label!),
    _amounts: episodes.map((episode) => episode.amount.label!),
    _icons: episodes.map(({ icon }) => icon.getComponent(IconComponent)!),
    _shine: episodes.map(({ shine }) => shine),
    _headersText: [banner.node],
    _rewardsText: [caption.node],
    _episodeNodes: episodes.map((one) => one.plate),
    _rewardAmount: amount.label,
    _rewardAmount2: nextAmount.label,
    _sheen: sheen,
    _rubies: rubies,
    _rubiesText: counted,
    _fireworks: confetti.skeletons,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [confetti.place, plates, caption.node, prize, banner.place],
  });
});
