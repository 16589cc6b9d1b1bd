import { Button, make, type Node, node, ProgressBar } from '@quorvane/stage';
import type { Subject, TextKey } from '#assets/locales/TextKey';
import type { ResourceName } from '#scripts/configs/general/resourcesEnum';
import type { Emblem } from '#scripts/configs/windows/emblems';
import { BaseAttentionIndicator } from '#scripts/meta/components/attention-indicators/BaseAttentionIndicator';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { BattlePassEventInfoComponent } from '#scripts/meta/components/event-info/BattlePassEventInfoComponent';
import { EventInfoComponent } from '#scripts/meta/components/event-info/EventInfoComponent';
import { ProgressBarValueView } from '#scripts/meta/components/value-views/ProgressBarValueView';
import { bar } from '../bars';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { picture, sheet } from '../pictures';

const WIDTH = 360;
const HEIGHT = 132;

/** What the widget shows: the level, an amount of a currency, or just the event's emblem and name. */
export type Sign =
  { level: ResourceName } | { currency: ResourceName } | { emblem: Extract<Emblem, Subject<'Title'>> };

/**
 * Shows how far the player is in a timed event. `event` is its number in `EventIds`, and `Info` the component
 * that updates the widget.
 */
export function eventWidget(event: number, sign: Sign, Info = EventInfoComponent): Node {
  const hasLevels = 'level' in sign;
  const track = bar('progress', 'pink-small', 226);
  Object.assign(track, { x: 48, y: 14, active: hasLevels });
  const view = make(ProgressBarValueView, { _progressBar: track.getComponent(ProgressBar) });
  const words = (name: string, fontSize: number, x: number, y: number, key?: TextKey) =>
    localText('amount', { name, x, y, key, label: { fontSize, wrap: false } });
  const points = words('points', 33, 48, 16);
  const timeLeft = words('left', 32, 48, -34);
  const title = 'emblem' in sign ? words('title', 40, 48, 20, `${sign.emblem}Title`) : null;
  const level = hasLevels ? words('level', 44, 34, -30) : words('amount', 46, 48, 20);
  const icon = node({
    name: 'icon',
    x: -118,
    y: 4,
    children: hasLevels ? [look(sign), level.node] : [look(sign)],
  });
  const timer = make(CountdownTimerComponent, { _label: timeLeft.label, _hideWhenOver: true });
  const alert = node({
    name: 'alert',
    // Must lie fully within the card: the next one would cover what sticks out.
    x: WIDTH / 2 - 24,
    y: HEIGHT / 2 - 26,
    active: false,
    children: [node({ name: 'sign', scale: 0.8, components: [picture('marks/alert')] })],
  });
  const indicator = make(BaseAttentionIndicator, { _indicator: alert });
  const info = make(Info, {
    _event: event,
    _icon: icon,
    _progressLabel: points.label,
    _eventLevelLabel: title ? null : level.label,
    _progressView: view,
    _attentionIndicator: indicator,
    _timer: timer,
  });
  timeLeft.node.attach(timer);
  const root = node({
    name: 'eventInfo',
    width: WIDTH,
    height: HEIGHT,
    components: [sheet('panels/parchment'), make(Button, { transition: 'scale' }), view, indicator, info],
    children: [track, points.node, timeLeft.node, icon, ...(hasLevels ? [] : [(title ?? level).node]), alert],
  });
  callOnTap(root, info, 'onClick');
  if (info instanceof BattlePassEventInfoComponent) {
    const safe = node({
      name: 'safe',
      x: icon.x,
      y: 4,
      scale: 0.42,
      active: false,
      components: [picture('passes/safe')],
    });
    info._battlePassLevelIcon = icon;
    info._battlePassSafeIcon = safe;
    root.addChild(safe);
  }
  return root;
}

function look(sign: Sign): Node {
  if ('emblem' in sign)
    return node({ name: 'emblem', scale: 0.3, components: [picture(`emblems/${sign.emblem}`)] });
  const counted = 'level' in sign ? sign.level : sign.currency;
  return node({ name: 'counted', scale: 0.8, components: [picture(`resources/${counted}`)] });
}
