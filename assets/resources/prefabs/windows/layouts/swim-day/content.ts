import { color, definePrefab, make, type Node, node, ProgressBar } from '@quorvane/stage';
import { bar } from '#assets/kit/bars';
import { bust, type Mood } from '#assets/kit/bust';
import { infoButton } from '#assets/kit/infoButton';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { ZoomComponent } from '#assets/kit/pass/ZoomComponent';
import { picture, sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { RoundedMaskComponent } from '#assets/kit/RoundedMaskComponent';
import { tapButton } from '#assets/kit/windows/tapButton';
import { timerPill } from '#assets/kit/windows/timerPill';
import { eventScenes } from '#scripts/configs/windows/eventScenes';
import {
  SwimDayMainLayoutComponent,
  windowEnvNode,
} from '#scripts/meta/windows/events/SwimDayMainLayoutComponent';

const HEIGHT = 612;
/** The bar begins next to the host. */
const BAR = { x: 140, y: -230, width: 920 };
const LEVELS = 10;
const POOL = { x: 195, width: 1130 };

const thing = (name: string, x: number, y: number, size: number): Node =>
  node({ name, x, y, width: size, height: size, components: [picture(`pool/${name}`)] });

/** Things that float in the pool from the beginning. `y` counts from the middle of the water. */
const floating = () => [
  thing('ring', -36, 10, 190),
  thing('duck', 150, -36, 150),
  thing('ball', 330, 30, 150),
  thing('boat', 600, -40, 180),
];

/** The party's decorations, from back to front: the level that brings each, picture, `x`, `y` and size. */
const DECORATIONS = [
  [6, 'sun', 262, 252, 150],
  [2, 'palm', 672, 216, 196],
  [3, 'umbrella', 440, 184, 216],
  [4, 'bar', 90, 186, 204],
  [5, 'melon', 50, 188, 60],
  [7, 'ice', 124, 194, 74],
  [8, 'glasses', -76, 116, 100],
  [9, 'guitar', -405, -126, 160],
] as const;

/** Continues the terrace on both sides where the window is wider. */
const beside = (side: 1 | -1): Node =>
  node({ name: 'beside', x: side * 1016, scaleX: side, components: [picture('pool/beside')] });

const mood = (name: Mood): Node =>
  Object.assign(bust(eventScenes.swimDay.host, name, 520), { name, active: name === 'calm' });

function stage(index: number): Node {
  const size = { width: 78, height: 78 };
  return node({
    name: `stage${index}`,
    x: BAR.x + (index / LEVELS - 0.5) * BAR.width,
    y: BAR.y + 4,
    children: [
      node({ name: 'giftIcon', ...size, components: [picture('icons/gift')] }),
      node({ name: 'done', ...size, active: false, components: [picture('marks/ready')] }),
    ],
  });
}

/** The pool party. Each level from the second to the ninth brings a decoration. */
export default definePrefab(() => {
  const items = floating();
  const water = node({
    name: 'water',
    x: POOL.x,
    y: -56,
    width: POOL.width,
    height: 290,
    children: items.map((item) => Object.assign(item, { x: item.x - POOL.x })),
  });
  const decorations = DECORATIONS.map(([level, name, x, y, size]) => {
    const shown = thing(name, x, y, size);
    return new windowEnvNode({ node: shown, showFromLevel: level, showTillLevel: 99, animateShow: true });
  });
  const moods = (['calm', 'sad', 'happy'] as const).map(mood);
  const host = node({ name: 'host', x: -590, y: -306, scale: 0.96, children: moods });

  const words = localText('body', {
    name: 'words',
    y: 30,
    width: 560,
    height: 104,
    label: { fontSize: 38, overflow: 'shrink' },
  });
  const missing = localText('body', {
    name: 'missing',
    y: -48,
    width: 540,
    height: 48,
    active: false,
    label: { fontSize: 38, overflow: 'shrink', wrap: false },
  });
  missing.node.color = color('#a52b32');
  const bubble = node({
    name: 'bubble',
    x: -448,
    y: 264,
    width: 640,
    height: 256,
    components: [sheet('bubbles/down')],
    children: [words.node, missing.node],
  });

  const progress = bar('progress', 'teal', BAR.width);
  progress.setPosition(BAR.x, BAR.y);
  const stages = Array.from({ length: LEVELS }, (_, index) => stage(index + 1));
  const level = localText('amount', { name: 'level', y: -2, label: { fontSize: 52, wrap: false } });
  const medal = node({
    name: 'medal',
    x: BAR.x - BAR.width / 2 - 50,
    y: BAR.y,
    width: 120,
    height: 120,
    components: [picture('counters/level')],
    children: [level.node],
  });

  const timer = timerPill('timer');
  timer.node.attach(at({ right: 40, top: -64 }));
  const ended = localText('body', {
    name: 'words',
    width: 400,
    height: 60,
    label: { fontSize: 42, overflow: 'shrink', wrap: false },
  });
  // Takes the place of the timer when the event is over.
  const end = node({
    name: 'end',
    active: false,
    width: 460,
    height: 84,
    components: [sheet('counters/pill'), at({ right: 40, top: -64 })],
    children: [ended.node],
  });
  const play = tapButton('playButton', 'green', 'play').node;
  // Hangs over the lower edge of the party, but not over that of the screen.
  Object.assign(play, { y: -329, scale: 0.86 });
  const info = infoButton({ components: [at({ right: 0, bottom: -2 })] });
  const layout = make(SwimDayMainLayoutComponent, {
    _bubble: bubble,
    progressBarLevel: progress.getComponent(ProgressBar),
    // Where each level begins on the bar: all take the same share.
    percentSeparator: stages.map((_, index) => String((index * 100) / LEVELS)),
    // By level, and there is no level 0.
    rewardStages: [null, ...stages],
    // The host's faces: during the event, after a loss and after a victory.
    doraviExpressions: moods,
    floatingItems: items,
    windowEnvNodes: decorations,
    _playButton: play,
    _infoButton: info,
    _timer: timer.label,
    _levelLabel: level.label,
    _missing: missing.label,
    _headerLabel: ended.label,
  });
  // Attached to the lower edge, so that the frame cuts off the host, however high the window is.
  const front = node({
    name: 'front',
    components: [at({ horizontalCenter: 0, bottom: HEIGHT / 2 })],
    children: [host, bubble, progress, medal, ...stages, play],
  });
  const party = node({
    name: 'party',
    components: [make(ZoomComponent, { _width: 1560, _height: HEIGHT })],
    children: [
      node({
        name: 'view',
        components: [filling(), make(RoundedMaskComponent, { radius: 36 })],
        children: [beside(-1), beside(1), node({ name: 'terrace', components: [picture('scenery/pool')] })],
      }),
      water,
      ...decorations.map((decoration) => decoration.node!),
      front,
      timer.node,
      end,
      info,
    ],
  });
  const content = node({ name: 'content', components: [filling(), layout], children: [party] });
  callOnTap(play, layout, 'onPlayButtonClick');
  callOnTap(info, layout, 'onInfoButtonClick');
  return content;
});
