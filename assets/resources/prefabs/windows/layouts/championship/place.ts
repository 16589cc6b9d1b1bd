import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Button, definePrefab, instantiateFrom, make, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { frameOf, picture } from '#assets/kit/pictures';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';
import { ChampionshipListItemComponent } from '#scripts/meta/windows/championship/ChampionshipListItemComponent';

const ROW = { width: 1380, height: 158 };
const LEFT = -ROW.width / 2;
const TOP_PLACES = ['1', '2', '3'];
const CUPS = ['gold', 'silver', 'bronze'];

const icon = (name: string, sprite: Sprite, icons: readonly KeySpriteFrame[], place: object) => {
  const component = make(IconComponent, { _iconSprite: sprite, _icons: [...icons] });
  return { component, node: node({ name, ...place, components: [sprite, component] }) };
};

/** A player's place, name, reward and points. */
export default definePrefab(() => {
  const background = icon(
    'background',
    make(Sprite, { type: 'sliced' }),
    [
      new KeySpriteFrame('default', frameOf('panels/parchment')),
      new KeySpriteFrame('active', frameOf('panels/green')),
    ],
    ROW,
  );
  const medal = icon(
    'medal',
    make(Sprite),
    TOP_PLACES.map((key) => new KeySpriteFrame(key, frameOf(`medals/${key}`))),
    { x: LEFT + 92, width: 116, height: 116 },
  );
  const number = localText('body', {
    name: 'place',
    x: LEFT + 92,
    width: 130,
    height: 90,
    label: { fontSize: 52, overflow: 'shrink', wrap: false },
  });
  const name = localText('body', {
    name: 'name',
    x: LEFT + 180,
    anchorX: 0,
    width: 390,
    height: 90,
    label: { fontSize: 46, overflow: 'shrink', align: 'left', wrap: false },
  });
  const prize = icon(
    'prize',
    make(Sprite),
    TOP_PLACES.map((key, index) => new KeySpriteFrame(key, frameOf(`medals/cup-${CUPS[index]}`))),
    { x: -50, width: 116, height: 116 },
  );
  const gift = node({ name: 'gift', x: -50, components: [picture('icons/gift')] });
  const rewards = instantiateFrom('resources/prefabs/interface/rewards');
  rewards.scale = 0.66;
  rewards.getComponent(RewardsSetComponent)!.setSpacingX(8);
  // This button can't be tapped. The row only needs it to show and hide its node, the bubble.
  const button = make(Button, { transition: 'none' });
  const bubble = node({
    name: 'rewards',
    x: 190,
    width: 350,
    height: 120,
    components: [button],
    children: [rewards],
  });
  const cup = node({ name: 'cup', x: -LEFT - 232, scale: 0.5, components: [picture('medals/cup-gold')] });
  const score = localText('amount', {
    name: 'score',
    x: -LEFT - 40,
    anchorX: 1,
    width: 150,
    height: 80,
    label: { fontSize: 46, overflow: 'shrink', align: 'right', wrap: false },
  });
  const row = make(ChampionshipListItemComponent, {
    _backgroundIconComponent: background.component,
    _topPlaceIconComponent: medal.component,
    _defaultPlaceLabel: number.label,
    _topRewardIconComponent: prize.component,
    _defaultRewardNode: gift,
    _nameLabel: name.label,
    _scoreLabel: score.label,
    _rewardsBubble: button,
    _rewardsSetNode: rewards,
  });
  return node({
    name: 'place',
    ...ROW,
    components: [row],
    children: [
      background.node,
      medal.node,
      number.node,
      name.node,
      prize.node,
      gift,
      bubble,
      cup,
      score.node,
    ],
  });
});
