import { IconComponent } from '@quorvane/playrig';
import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { filling } from '#assets/kit/place';
import { crystalPrize, episodePlates } from '#assets/kit/windows/makeoverParts';
import { MakeoverStatusWindowLayoutComponent } from '#scripts/meta/windows/events/MakeoverStatusWindowLayoutComponent';

/** How the episodes have gone so far, and the reward for that. */
export default definePrefab(() => {
  const episodes = episodePlates('body');
  const plates = node({ name: 'episodes', y: 185, children: episodes.map(({ plate }) => plate) });
  const caption = localText('body', {
    name: 'caption',
    key: 'makeoverRewardSoFar',
    x: -330,
    y: -200,
    width: 560,
    height: 120,
    label: { fontSize: 46, overflow: 'shrink' },
  });
  const { sheen, rubies, amount } = crystalPrize('body');
  // Any larger, the light would reach beyond the paper.
  sheen.scale = 0.9;
  const prize = node({ name: 'prize', x: 130, y: -200, children: [sheen, rubies, amount.node] });
  const layout = make(MakeoverStatusWindowLayoutComponent, {
    _episodes: episodes.map(({ title }) => title.label!),
    _amounts: episodes.map((episode) => episode.amount.label!),
    _icons: episodes.map(({ icon }) => icon.getComponent(IconComponent)!),
    _shine: episodes.map(({ shine }) => shine),
    _rewardAmount: amount.label,
    _sheen: sheen,
    _rubies: rubies,
    _rubiesText: amount.node,
  });
  return node({ name: 'content', components: [filling(), layout], children: [plates, caption.node, prize] });
});
