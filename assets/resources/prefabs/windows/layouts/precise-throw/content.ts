import { SceneHolder } from '@quorvane/playrig';
import {
  Button,
  definePrefab,
  getAsset,
  instantiateFrom,
  Layout,
  make,
  type Node,
  node,
  Prefab,
  ProgressBar,
} from '@quorvane/stage';
import { EventTrigger, GoalCollectionViewComponent, GridViewComponent } from '@quorvane/tesselix/view';
import { bar } from '#assets/kit/bars';
import { FitComponent } from '#assets/kit/FitComponent';
import { steadyCounter } from '#assets/kit/hud/counter';
import { roundTool } from '#assets/kit/hud/roundButton';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { at, edge, filling } from '#assets/kit/place';
import { speakingBust } from '#assets/kit/windows/speakingBust';
import { eventScenes } from '#scripts/configs/windows/eventScenes';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { TargetComponent } from '#scripts/meta/components/TargetComponent';
import { CharacterBubbleAnimatedCharacterLayoutComponent } from '#scripts/meta/windows/common/CharacterBubbleAnimatedCharacterLayoutComponent';
import { ProgressBarViewComponent } from '#scripts/precise-throw/display/ProgressBarViewComponent';
import { PreciseThrowWindowLayoutComponent } from '#scripts/precise-throw/PreciseThrowWindowLayoutComponent';

/** The sides of the square board, without and with its frame. */
const BOARD = { ground: 848, tray: 880 };
/** The width of the columns left and right of the board. */
const COLUMN = 500;
const GAME = { width: BOARD.tray + 2 * COLUMN + 60, height: 890 };
const LEFT = (COLUMN - GAME.width) / 2;
const RIGHT = -LEFT;
const BAR = 800;

/**
 * The balloons in their panel. It swells for a moment after the last level; the animation looks for it four
 * nodes above `grid`.
 */
function board(): Node {
  const cells = node({ name: 'cells' });
  const entities = node({ name: 'entities' });
  const grid = make(GridViewComponent, {
    cells,
    entities,
    scale: 1,
    eventTrigger: EventTrigger.OnTouchEnd,
  });
  const balloons = node({ name: 'balloons', components: [grid], children: [cells, entities] });
  const ground = node({
    name: 'ground',
    width: BOARD.ground,
    height: BOARD.ground,
    children: [balloons],
  });
  const tray = node({
    name: 'tray',
    width: BOARD.tray,
    height: BOARD.tray,
    components: [sheet('board/tray')],
    children: [ground],
  });
  return node({ name: 'panel', children: [node({ name: 'frame', children: [tray] })] });
}

/** The toys that are to be found. */
function goalsBar(): Node {
  const place = node({
    name: 'goals',
    height: 170,
    components: [make(Layout, { type: 'row', resize: 'container', spacingX: 16 })],
  });
  const goals = make(GoalCollectionViewComponent, {
    goalCounterPrefab: getAsset(Prefab, 'resources/precise-throw/goal')!,
    placeholders: [place],
  });
  return node({
    name: 'goalsBar',
    x: LEFT,
    y: 150,
    width: 460,
    height: 216,
    components: [sheet('panels/parchment'), goals],
    children: [place],
  });
}

/** The presents of all levels, from the bottom up. */
function presents(): Node {
  const track = bar('progress', 'pink-small', BAR);
  Object.assign(track, { angle: 90, x: -56 });
  const milestones = node({ name: 'milestones', y: -BAR / 2, height: BAR });
  const view = make(ProgressBarViewComponent, {
    _milestonesNode: milestones,
    _progressBar: track.getComponent(ProgressBar)!,
  });
  const levels = node({ name: 'levels', x: -127, y: -20, components: [view], children: [track, milestones] });
  return node({
    name: 'presents',
    x: RIGHT,
    width: 460,
    height: GAME.height,
    components: [sheet('panels/parchment')],
    children: [levels],
  });
}

/** The keeper of the stall, who speaks up when there are no darts left. */
function stallKeeper(): Node {
  const skeleton = speakingBust(eventScenes.preciseThrow.host);
  const words = localText('body', {
    name: 'words',
    key: 'preciseThrowNoDarts',
    y: 3,
    width: 264,
    height: 108,
    label: { fontSize: 44, overflow: 'shrink' },
  });
  const bubble = node({
    name: 'bubble',
    x: 250,
    y: 330,
    width: 380,
    height: 200,
    scale: 0,
    components: [sheet('bubbles/left')],
    children: [words.node],
  });
  // The stall's counter hides the lower edge of the bust, as the window may go on below it.
  const counter = node({
    name: 'counter',
    x: 20,
    y: 26,
    width: 460,
    height: 72,
    components: [sheet('panels/wood')],
  });
  return node({
    name: 'character',
    x: LEFT - 20,
    y: -GAME.height / 2 - 10,
    components: [
      make(CharacterBubbleAnimatedCharacterLayoutComponent, { _character: skeleton, _bubble: bubble }),
    ],
    children: [node({ name: 'bust', components: [skeleton] }), counter, bubble],
  });
}

function clock(): Node {
  const timeLeft = localText('button', { name: 'left', x: 16, y: 2, label: { fontSize: 34, wrap: false } });
  const sign = node({ name: 'sign', x: -100, scale: 0.5, components: [picture('icons/clock')] });
  return node({
    name: 'clock',
    x: LEFT,
    y: 304,
    width: 280,
    height: 56,
    components: [sheet('bubbles/tooltip'), make(CountdownTimerComponent, { _label: timeLeft.label })],
    children: [sign, timeLeft.node],
  });
}

/** The throw game. The lesson puts its shade, its words and its hand over it. */
export default definePrefab(() => {
  const layout = make(PreciseThrowWindowLayoutComponent);
  const root = node({ name: 'content', components: [filling(), layout] });
  const info = roundTool('info', 'cream', 'question');
  const offer = roundTool('offer', 'yellow', 'plus');
  callOnTap(info, layout, 'handleInfoClick');
  callOnTap(offer, layout, 'handleOfferClick');
  layout._offerButton = offer;
  const darts = steadyCounter('preciseThrowDarts');
  Object.assign(info, { x: LEFT - 180, y: 385 });
  Object.assign(darts, { x: LEFT, y: 385 });
  Object.assign(offer, { x: LEFT + 180, y: 385 });
  const goals = goalsBar();
  const game = node({
    name: 'game',
    ...GAME,
    components: [make(FitComponent)],
    children: [board(), presents(), goals, clock(), info, darts, offer, stallKeeper()],
  });
  const area = node({
    name: 'area',
    components: [filling({ top: 156, bottom: 24, left: 24, right: 24 })],
    children: [game],
  });
  const content = node({ name: 'sides', components: [filling(edge())], children: [area] });

  // A copy of the button that opens the game: the lesson begins by showing where that is.
  const icon = node({
    name: 'icon',
    active: false,
    components: [at({ left: 190, verticalCenter: 120 }), picture('buttons/round-pink'), make(Button)],
    children: [
      node({ name: 'look', y: 6, scale: 0.62, components: [picture('resources/preciseThrowDarts')] }),
    ],
  });
  const shade = node({
    name: 'shade',
    active: false,
    opacity: 150,
    components: [sheet('backdrop/shade'), filling()],
  });
  // The lesson's speech box. Requested here, it is loaded together with the window.
  getAsset(Prefab, 'resources/merge/dialogs/default');
  // Beside the balloons, as far as there is room.
  const dialog = node({ name: 'dialog', scale: 0.72, components: [at({ right: 470, top: 600 })] });
  const cursor = instantiateFrom('resources/prefabs/interface/hand');
  const places = { content, icon, shade, dialog, cursor, goals, info, offerButton: offer };
  const _holders = Object.entries(places).map(
    ([key, place]) => new SceneHolder(`preciseThrow.${key}`, place),
  );
  for (const part of [content, icon, shade, dialog, cursor]) root.addChild(part);
  return root.attach(make(TargetComponent, { _holders }));
});
