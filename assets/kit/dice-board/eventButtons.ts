import { Button, make, type Node, node, ProgressBar } from '@quorvane/stage';
import { BoardGamePassComponent } from '#scripts/board-game/BoardGamePassComponent';
import { EventIds } from '#scripts/configs/event-games/EventIds';
import { eventOfferOpenInterfaceMetaComponent } from '#scripts/legacy/components/interface/events/eventOfferOpenInterfaceMetaComponent';
import { bar } from '../bars';
import { roundButton } from '../hud/roundButton';
import { localText } from '../localText';
import { callOnTap } from '../merge/callOnTap';
import { interfaceItem } from '../panels/interfaceItem';
import { picture, sheet } from '../pictures';
import { targets } from '../targets';
import type { DiceSeason } from './diceBuildings';

/** What the names of each season's events start with. */
const prefixes = {
  default: 'boardGame',
  spring: 'springBoardGame',
  summer: 'summerBoardGame',
  autumn: 'autumnBoardGame',
  winter: 'winterBoardGame',
} as const;

const CARD = { width: 330, height: 138 };

/** Opens the board's battle pass. The medals won on the board fly here. */
export function passButton(season: DiceSeason): Node {
  const prefix = prefixes[season];
  const id = `open${prefix[0]!.toUpperCase()}${prefix.slice(1)}BattlePass`;
  const track = bar('progress', 'orange', 200);
  track.x = 48;
  const level = localText('amount', { name: 'level', y: -2, label: { fontSize: 46, wrap: false } });
  const points = localText('amount', { name: 'points', x: 48, y: 2, label: { fontSize: 34, wrap: false } });
  const icon = node({
    name: 'medal',
    x: 70 - CARD.width / 2,
    components: [picture('counters/level')],
    children: [level.node],
  });
  const safe = node({
    name: 'safe',
    x: icon.x,
    scale: 0.42,
    active: false,
    components: [picture('passes/safe')],
  });
  const alert = node({
    name: 'alert',
    x: CARD.width / 2 - 14,
    y: CARD.height / 2 - 14,
    active: false,
    components: [picture('marks/alert')],
  });
  const event = EventIds[`${prefix}BattlePass`];
  const pass = make(BoardGamePassComponent, {
    event,
    showOnlyIfEventActive: true,
    // The event is itself the pass.
    hasBattlePass: true,
    battlePassEvent: event,
    icon,
    amountLabel: level.label,
    progressLabel: points.label,
    progressBar: track.getComponent(ProgressBar),
    battlePassLevelIcon: icon,
    battlePassSafeIcon: safe,
    battlePassAccentIcon: alert,
  });
  const card = node({
    name: id,
    ...CARD,
    components: [sheet('panels/parchment'), make(Button, { transition: 'scale' }), pass, interfaceItem(id)],
    children: [track, points.node, icon, safe, alert],
  });
  card.attach(targets({ 'boardGame.battlePass': card }));
  callOnTap(card, pass, 'onClick');
  return card;
}

/** Opens the window that sells throws of the dice for real money. */
export function offerButton(season: DiceSeason): Node {
  const prefix = prefixes[season];
  const dice = node({
    name: 'dice',
    y: 8,
    scale: 0.62,
    components: [picture(`resources/${prefix}DiceRoll`)],
  });
  const plus = node({ name: 'plus', x: 44, y: -40, components: [picture('counters/plus')] });
  const control = make(eventOfferOpenInterfaceMetaComponent, {
    event: EventIds[prefix],
    showOnlyIfEventActive: true,
  });
  return roundButton('diceOffer', {
    paint: 'yellow',
    control,
    handler: 'onEventOfferClick',
    children: [dice, plus],
  });
}
