import { make, type Node, node } from '@quorvane/stage';
import type { SeasonTone } from '#scripts/configs/windows/emblems';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { localText } from '../localText';
import { at, filling } from '../place';
import { seasonRibbon } from '../seasonRibbon';
import { framedWindow, woodWindow } from '../woodWindow';
import { timerPill } from './timerPill';

const BORDER = 34;
const WINDOW = { width: 1495, height: 880 };
/** From the edge of the frame's picture to its content. */
const INNER_EDGE = 36;
/** The picture of where the event takes place reaches from edge to edge. */
export const PLACE = { width: 1423, height: 420 };
/** Room for the buttons, between the window's lower edge and the content. */
const OVER_BUTTONS = 104;
/** The paper below the place. Content is built around its middle. */
export const PAPER = {
  width: 1330,
  height: WINDOW.height - INNER_EDGE - PLACE.height - OVER_BUTTONS,
};
/** From the middle of the paper up to the middle of the place. */
export const PLACE_Y = (PAPER.height + PLACE.height) / 2;
/** From the middle of the paper down to the buttons, which stand 21 above the window's lower edge. */
export const BUTTONS_Y = 21 - PAPER.height / 2 - OVER_BUTTONS;
/** What `woodWindow` leaves above its content. The counter `purse` is placed to suit that. */
const USUAL_ROOM_ABOVE = 128;
/** How much more room this window has above its content than `woodWindow`: an argument for `purse`. */
export const ABOVE_PAPER = INNER_EDGE + PLACE.height - USUAL_ROOM_ABOVE;

/** The button for the rules stands next to the cross, as the host stands on the left. */
const INFO = { right: 92, top: -34 };
/** The same place for a button that is part of the content. */
export const INFO_ABOVE_PAPER = {
  right: INFO.right - (WINDOW.width - PAPER.width) / 2,
  top: INFO.top - INNER_EDGE - PLACE.height,
};

/** Some words on the paper. */
export const eventWords = (fields: Parameters<typeof localText>[1] = {}) =>
  localText('body', {
    name: 'message',
    width: PAPER.width - 60,
    height: 190,
    ...fields,
    label: { fontSize: 55, overflow: 'shrink' },
  });

/** The time left, in the sky of the place, on the right. */
export function placeTimer() {
  const timer = timerPill('timer');
  Object.assign(timer.node, { x: 540, y: PLACE_Y + 108 });
  const countdown = make(CountdownTimerComponent, { _label: timer.label, _hideWhenOver: true });
  timer.node.attach(countdown);
  return { ...timer, countdown };
}

/** A window that shows where an event takes place, with paper for words below. */
export function eventWindow(tone: SeasonTone): Node {
  const stage = node({
    name: 'stage',
    ...PLACE,
    components: [at({ horizontalCenter: 0, top: INNER_EDGE })],
  });
  const side = (WINDOW.width - PAPER.width) / 2;
  const content = node({
    name: 'content',
    components: [filling({ left: side, right: side, top: INNER_EDGE + PLACE.height, bottom: OVER_BUTTONS })],
  });
  const look = { ...WINDOW, frame: `passes/${tone}`, border: BORDER, info: INFO } as const;
  return withRibbon(framedWindow(look, [stage, content], content, stage), tone);
}

/** A window in the colours of an event, with room for what it sells. */
export const offerWindow = (tone: SeasonTone): Node =>
  withRibbon(
    woodWindow({ frame: `passes/${tone}`, width: 1760, height: 960, border: BORDER, info: INFO }),
    tone,
  );

function withRibbon(window: Node, tone: SeasonTone): Node {
  window.child('header')!.addChild(seasonRibbon(tone));
  return window;
}
