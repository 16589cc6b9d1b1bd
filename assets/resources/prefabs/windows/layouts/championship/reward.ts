import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { definePrefab, instantiateFrom, make, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { frameOf, picture, sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { ExtendedButtonControlComponent } from '#scripts/meta/components/ExtendedButtonControlComponent';
import { ChampionshipRewardWindowLayoutComponent } from '#scripts/meta/windows/championship/ChampionshipRewardWindowLayoutComponent';

/** With more trophies, including the new ones, the player sees a gift instead of a cup. */
const TROPHIES = 67;
/** The cup gets better with the number of trophies. */
const cupFor = (trophies: number): string => (trophies < 6 ? 'bronze' : trophies < 20 ? 'silver' : 'gold');

export default definePrefab(() => {
  const sprite = make(Sprite);
  const icon = make(IconComponent, {
    _iconSprite: sprite,
    _icons: Array.from(
      { length: TROPHIES },
      (_, index) => new KeySpriteFrame(String(index + 1), frameOf(`medals/cup-${cupFor(index + 1)}`)),
    ),
  });
  const place = { y: 130, width: 290, height: 290 };
  const rays = node({ name: 'rays', y: 130, scale: 1.7, opacity: 150, components: [picture('board/rays')] });
  const cup = node({ name: 'cup', ...place, active: false, components: [sprite, icon] });
  // Not a medal, which would show a certain place.
  const gift = node({ name: 'gift', ...place, active: false, components: [picture('icons/gift')] });
  const caption = localText('body', {
    name: 'caption',
    key: 'championshipRewardText',
    y: -62,
    width: 1160,
    height: 80,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  const paper = node({
    name: 'paper',
    y: -200,
    width: 1200,
    height: 190,
    components: [sheet('panels/parchment')],
  });
  const rewards = instantiateFrom('resources/prefabs/interface/rewards');
  rewards.y = -200;
  const receive = instantiateFrom('resources/prefabs/interface/button');
  receive.y = -380;
  const control = receive.getComponent(ExtendedButtonControlComponent);
  control?.initialize({ label: 'receive', style: 'green' });
  const layout = make(ChampionshipRewardWindowLayoutComponent, {
    _rewardsSetNode: rewards,
    _receiveButton: control,
    _trophyCupPlaceholder: gift,
    _trophyCupIcon: icon,
  });
  return node({
    name: 'content',
    components: [filling(), layout],
    children: [rays, cup, gift, caption.node, paper, rewards, receive],
  });
});
