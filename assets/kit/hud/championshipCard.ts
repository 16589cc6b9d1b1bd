import { IconComponent, KeySpriteFrame } from '@quorvane/playrig';
import { Button, instantiateFrom, Layout, make, type Node, node, Sprite } from '@quorvane/stage';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { spinnerComponent } from '#scripts/legacy/components/view/spinnerComponent';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { EventInterfaceComponent } from '#scripts/meta/components/event-info/EventInterfaceComponent';
import { ChampionshipControlComponent } from '#scripts/meta/modules/championship/components/ChampionshipControlComponent';
import { ChampionshipInfoComponent } from '#scripts/meta/modules/championship/components/ChampionshipInfoComponent';
import { localText } from '../localText';
import { MostWidthComponent } from '../MostWidthComponent';
import { callOnTap } from '../merge/callOnTap';
import { frameOf, picture, sheet } from '../pictures';

const CARD = { width: 396, height: 216 };
/** The prize stands below. */
const LINE = 34;
const PLACES = ['1', '2', '3'];

/** How the player stands in the championship. A tap shows the others. */
export function championshipCard(): Node {
  const words = (name: string, fontSize: number, x: number, y: number) =>
    localText('amount', { name, x, y, label: { fontSize, wrap: false } });
  const [place, score, left] = [
    words('place', 40, 46, LINE + 32),
    words('score', 32, -22, LINE - 26),
    words('left', 28, 0, 0),
  ];
  const prize = make(Sprite);
  const top = make(IconComponent, {
    _iconSprite: prize,
    _icons: PLACES.map((key) => new KeySpriteFrame(key, frameOf(`medals/${key}`))),
  });
  const [x, y] = [78 - CARD.width / 2, LINE + 4];
  const topNode = node({ name: 'top', x, y, active: false, components: [prize, top] });
  const other = node({ name: 'cup', x, y, scale: 0.44, components: [picture('medals/cup-bronze')] });
  const star = node({
    name: 'star',
    x: -62,
    y: LINE - 26,
    scale: 0.42,
    components: [picture('resources/cup')],
  });
  const podium = node({ name: 'podium', x, y, scale: 0.36, components: [picture('medals/cup-silver')] });
  const timer = make(CountdownTimerComponent, { _label: left.label, _hideWhenOver: true });
  const time = node({
    name: 'timer',
    x: 96,
    y: LINE - 26,
    height: 40,
    components: [
      make(Layout, { type: 'row', spacingX: 6, resize: 'container' }),
      timer,
      make(MostWidthComponent, { width: 144 }),
    ],
    children: [
      node({ name: 'clock', width: 34, height: 34, components: [picture('icons/clock')] }),
      left.node,
    ],
  });
  const spinner = node({
    name: 'spinner',
    x: 46,
    y: LINE + 32,
    width: 48,
    height: 48,
    components: [picture('buttons/spinner'), make(spinnerComponent)],
  });
  const rewards = instantiateFrom('resources/prefabs/interface/rewards');
  rewards.scale = 0.4;
  const bubble = make(Button);
  const promise = node({
    name: 'promise',
    y: 58 - CARD.height / 2,
    width: 330,
    height: 72,
    components: [sheet('bubbles/tooltip'), bubble],
    children: [rewards],
  });
  const control = make(ChampionshipControlComponent);
  const root = node({
    name: 'championship',
    ...CARD,
    components: [
      sheet('orders/card'),
      make(Button, { transition: 'scale' }),
      control,
      make(EventInterfaceComponent, { _event: EventIds.championship }),
      make(ChampionshipInfoComponent, {
        _timer: timer,
        _topRewardIconComponent: top,
        _defaultRewardNode: other,
        _scoreLabel: score.label,
        _placeLabel: place.label,
        _spinner: spinner,
        _rewardsBubble: bubble,
        _rewardsSetNode: rewards,
      }),
    ],
    children: [promise, podium, topNode, other, place.node, star, score.node, time, spinner],
  });
  callOnTap(root, control, 'showLeaderboardWindow');
  return root;
}
