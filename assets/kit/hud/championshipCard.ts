import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Button, instantiateFrom, Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { spinnerComponent } from '#scripts/legacy/components/view/spinnerComponent';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { EventInterfaceComponent } from '#scripts/meta/components/event-info/EventInterfaceComponent';
import { RewardsSetComponent } from '#scripts/meta/components/RewardsSetComponent';
import { ChampionshipControlComponent } from '#scripts/meta/modules/championship/components/ChampionshipControlComponent';
import { ChampionshipInfoComponent } from '#scripts/meta/modules/championship/components/ChampionshipInfoComponent';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { frameOf, picture, sheet } from '../pictures';

const HEAD = { width: 396, height: 156 };
/** How far the prize's bubble reaches up into the card's head. */
const OVERLAP = 20;
const CUPS = { 1: 'gold', 2: 'silver', 3: 'bronze' };

/** The y positions of the lines with the place, the score and the time left. */
const LINES = [36, -2, -38] as const;
const LINES_X = -60;
/** The size of the icons before the score and the time. */
const SIGN = 34;

/** Shows how the player is doing in the championship. A tap opens the leaderboard. */
export function championshipCard(): Node {
  const words = (name: string, fontSize: number, x: number, y: number) =>
    localText('amount', { name, x, y, label: { fontSize, wrap: false } });
  const [place, score, timeLeft] = [
    words('place', 36, LINES_X, LINES[0]),
    words('score', 32, LINES_X + SIGN + 10, LINES[1]),
    words('left', 32, 0, 0),
  ];
  for (const { node } of [place, score]) node.anchorX = 0;
  const prize = make(Sprite);
  const top = make(IconComponent, {
    _iconSprite: prize,
    _icons: Object.entries(CUPS).map(
      ([place, metal]) => new KeySpriteFrame(place, frameOf(`medals/cup-${metal}`)),
    ),
  });
  const [x, y] = [78 - HEAD.width / 2, 4];
  const topNode = node({
    name: 'top',
    x,
    y,
    width: 113,
    height: 113,
    active: false,
    components: [prize, top],
  });
  const lowerPrize = node({ name: 'gift', x, y, components: [picture('icons/gift')] });
  const trophy = node({
    name: 'trophy',
    x: LINES_X + SIGN / 2,
    y: LINES[1],
    width: SIGN,
    height: SIGN,
    components: [picture('resources/cup')],
  });
  const noPrize = node({ name: 'podium', x, y, scale: 0.38, components: [picture('medals/podium')] });
  const timer = make(CountdownTimerComponent, { _label: timeLeft.label, _hideWhenOver: true });
  const time = node({
    name: 'timer',
    anchorX: 0,
    x: LINES_X,
    y: LINES[2],
    height: 40,
    components: [make(Layout, { type: 'row', spacingX: 10, resize: 'container' }), timer],
    children: [
      node({ name: 'clock', width: SIGN, height: SIGN, components: [picture('icons/clock')] }),
      timeLeft.node,
    ],
  });
  const spinner = node({
    name: 'spinner',
    x: 46,
    y: LINES[0],
    width: 48,
    height: 48,
    components: [picture('buttons/spinner'), make(spinnerComponent)],
  });
  const rewards = instantiateFrom('resources/prefabs/interface/rewards');
  // At this scale, their amounts are as small as letters may be.
  rewards.scale = 0.66;
  rewards.y = 8;
  rewards.getComponent(RewardsSetComponent)!.setSpacingX(8);
  const bubble = make(Button);
  const prizeBubble = node({
    name: 'promise',
    width: 364,
    height: 120,
    components: [sheet('bubbles/tooltip'), bubble],
    children: [rewards],
  });
  const control = make(ChampionshipControlComponent);
  const head = node({
    name: 'head',
    ...HEAD,
    children: [noPrize, topNode, lowerPrize, place.node, trophy, score.node, time, spinner],
  });
  const root = node({
    name: 'championship',
    width: HEAD.width,
    components: [
      make(Layout, {
        type: 'column',
        resize: 'container',
        spacingY: -OVERLAP,
        paddingBottom: OVERLAP,
      }),
      sheet('orders/card'),
      make(Button, { transition: 'scale' }),
      control,
      make(EventInterfaceComponent, { _event: EventIds.championship }),
      make(ChampionshipInfoComponent, {
        _timer: timer,
        _topRewardIconComponent: top,
        _defaultRewardNode: lowerPrize,
        _noRewardNode: noPrize,
        _scoreLabel: score.label,
        _placeLabel: place.label,
        _spinner: spinner,
        _rewardsBubble: bubble,
        _rewardsSetNode: rewards,
      }),
    ],
    children: [head, prizeBubble],
  });
  callOnTap(root, control, 'showLeaderboardWindow');
  return root;
}
