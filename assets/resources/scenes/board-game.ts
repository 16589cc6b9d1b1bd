import { BackdropController, SceneHolder, WindowController } from '@quorvane/playrig';
import {
  BlockInput,
  Button,
  defineScene,
  getAsset,
  instantiateFrom,
  Layout,
  make,
  type Node,
  node,
  Prefab,
  Scene,
} from '@quorvane/stage';
import { spineView } from '#assets/kit/dice-board/look';
import { multiplierButton } from '#assets/kit/dice-board/multiplierButton';
import { VIEW } from '#assets/kit/dice-board/places';
import { FitComponent } from '#assets/kit/FitComponent';
import { HandAtEdge } from '#assets/kit/HandAtEdge';
import { BIG_BUTTON_SIZE } from '#assets/kit/hud/bigButton';
import { COUNTER_ROW, steadyCounter } from '#assets/kit/hud/counter';
import { devTools } from '#assets/kit/hud/devTools';
import { playButton } from '#assets/kit/hud/playButton';
import { roundButton, roundTool } from '#assets/kit/hud/roundButton';
import { slides } from '#assets/kit/hud/slides';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { interfaceItem } from '#assets/kit/panels/interfaceItem';
import { picture, sheet } from '#assets/kit/pictures';
import { at, edge, filling } from '#assets/kit/place';
import { touchBlocker } from '#assets/kit/touchBlocker';
import { timerPill } from '#assets/kit/windows/timerPill';
import { BoardGameScene } from '#scripts/board-game/BoardGameScene';
import { BoardGameSceneManagerComponent } from '#scripts/board-game/BoardGameSceneManagerComponent';
import { BoardGameSkipPlayerAnimationViewComponent } from '#scripts/board-game/engine/presentation/views/BoardGameSkipPlayerAnimationViewComponent';
import { resourceInterfaceMetaComponent } from '#scripts/legacy/components/interface/counters/resourceInterfaceMetaComponent';
import { HotKeysComponent } from '#scripts/legacy/components/interface/HotKeysComponent';
import { interfaceComponent } from '#scripts/legacy/components/interface/interfaceComponent';
import { shopManagerComponent } from '#scripts/legacy/components/shop/shopManagerComponent';
import { userGesture } from '#scripts/legacy/components/sound/userGesture';
import { settingsPanel } from '#scripts/legacy/components/view/settingsPanel';
import { CountdownTimerComponent } from '#scripts/meta/components/CountdownTimerComponent';
import { WindowsSceneComponent } from '#scripts/window-manager/WindowsSceneComponent';

const EDGE = 24;
/** From one round button to the next. */
const STEP = 158;

/** The two dice. A rolling one moves to the fifth place, on top, so three empty nodes fill up the places. */
function throws(): Node {
  const places = [0, 1, 2].map((index) => node({ name: `place${index}` }));
  const dice = ['first', 'second'].map((name) =>
    node({ name, children: [Object.assign(spineView('die', 'dice'), { active: false })] }),
  );
  return node({
    name: 'throws',
    width: VIEW.width,
    height: VIEW.height,
    components: [make(FitComponent)],
    children: [node({ name: 'dices', y: VIEW.y, children: [...places, ...dice] })],
  });
}

/** The button that throws the dice, with the number of throws that are left. */
function throwButton() {
  const throwsLeft = localText('amount', { name: 'left', y: 2, label: { fontSize: 50, wrap: false } });
  const badge = node({
    name: 'badge',
    x: BIG_BUTTON_SIZE.width / 2 - 34,
    y: BIG_BUTTON_SIZE.height / 2 - 22,
    width: 104,
    height: 78,
    components: [sheet('badges/blue')],
    children: [throwsLeft.node],
  });
  const words = localText('button', {
    name: 'words',
    key: 'rollDice',
    y: -56,
    width: 210,
    height: 66,
    label: { fontSize: 50, overflow: 'shrink', wrap: false },
  });
  const counter = make(resourceInterfaceMetaComponent, { icon: badge, amountLabel: throwsLeft.label });
  const root = node({
    name: 'dices',
    ...BIG_BUTTON_SIZE,
    components: [
      sheet('buttons/green-large'),
      make(Button, { transition: 'scale' }),
      counter,
      interfaceItem('dices'),
      at({ right: EDGE, bottom: EDGE }),
    ],
    children: [node({ name: 'dice', y: 30, components: [picture('board-game/dice')] }), words.node, badge],
  });
  return { root, counter };
}

/** Chooses whether the piece hops from cell to cell or arrives at once. */
function hurryButton(): Node {
  const button = roundTool('hurry', 'cream', 'skip');
  const _checkmark = node({ name: 'on', x: 46, y: 44, active: false, components: [picture('marks/ready')] });
  return button
    .addChild(_checkmark)
    .attach(make(BoardGameSkipPlayerAnimationViewComponent, { _checkmark }))
    .attach(at({ left: EDGE + BIG_BUTTON_SIZE.width + 28, bottom: EDGE }));
}

/** A place for dialogs. It is drawn in front of the windows, as characters also talk about those. */
const talk = (name: string, sides: Parameters<typeof at>[0]): Node =>
  node({ name, width: 1300, height: 450, group: 'topCamera', components: [at(sides)] });

/** The board game of the weekends: the player throws dice to move a piece round a ring of cells. */
export default defineScene(() => {
  // The speech box of lessons. Requested here, it is loaded together with the scene.
  getAsset(Prefab, 'resources/merge/dialogs/default');
  const dice = throws();
  const button = throwButton();
  const multiplier = multiplierButton();
  multiplier.node.attach(at({ right: EDGE + BIG_BUTTON_SIZE.width + 28, bottom: EDGE }));
  const hurry = hurryButton();
  const back = roundTool('backButton', 'orange', 'back');
  back.attach(at({ left: EDGE, top: EDGE })).attach(interfaceItem('backButton'));
  const rules = roundTool('rules', 'cream', 'question');
  rules.attach(at({ left: EDGE + 2 * STEP, top: EDGE }));
  const settings = roundButton('settings', {
    paint: 'cream',
    icon: 'settings',
    control: make(settingsPanel),
    handler: 'onMenuPressed',
    components: slides('settings', 'top', EDGE, {}, { left: EDGE + STEP }),
  });
  const pill = timerPill('time');
  const timer = make(CountdownTimerComponent, { _label: pill.label, _hideWhenOver: true });
  pill.node.attach(timer).attach(at({ horizontalCenter: 0, top: EDGE }));
  // `BoardGameDIConfig` finds this node, `offers` and `board` by their names, and fills them.
  const pass = node({
    name: 'battlePassIcon',
    width: 330,
    height: 138,
    components: [at({ left: EDGE, top: EDGE + STEP })],
  });
  const offers = node({
    name: 'offers',
    width: 134,
    height: 134,
    components: [at({ right: EDGE, top: COUNTER_ROW + 12 })],
  });
  const crystals = instantiateFrom('resources/prefabs/interface/resources/crystals');
  // Rewards of cells and buildings land here.
  const energy = steadyCounter('energy').attach(interfaceItem('energy'));
  const play = playButton(interfaceItem('playMerge'), at({ left: EDGE, bottom: EDGE }));
  const row = node({
    name: 'counters',
    anchorX: 1,
    height: COUNTER_ROW,
    components: [make(Layout, { type: 'row', resize: 'container' }), at({ right: EDGE, top: 0 })],
    children: [energy, crystals],
  });
  const hud = node({
    name: 'InterfaceComponent',
    components: [make(interfaceComponent, { items: [settings, energy, crystals, play] }), filling(edge())],
    children: [
      back,
      settings,
      rules,
      pill.node,
      row,
      pass,
      offers,
      play,
      hurry,
      multiplier.node,
      button.root,
    ],
  });

  const backdrop = instantiateFrom('resources/prefabs/interface/backdrop');
  const hand = instantiateFrom('resources/prefabs/interface/hand').attach(make(HandAtEdge));
  const windows = node({ name: 'windows', components: [make(WindowController), filling()] });
  const talks = {
    // Keeps clear of the multiplier, which a lesson lets the player tap.
    'dialog-center': talk('talk', { horizontalCenter: -150, bottom: 10 }),
    // Keeps touches on the words from the offers below. Without a dialog it has no width, and catches none.
    'dialog-top-left': Object.assign(talk('talkTop', { left: 70, top: 30 }), { anchorX: 0 })
      .attach(make(Layout, { type: 'row', resize: 'container' }))
      .attach(make(BlockInput)),
  };
  const places = { dices: button.root, multiplier: multiplier.node, cursor: hand, backdrop, ...talks };
  const game = make(BoardGameScene, {
    _holders: Object.entries(places).map(([key, place]) => new SceneHolder(key, place)),
    _eventTimer: timer,
    _diceRollsResource: button.counter,
    _dices: dice,
  });
  multiplier.view._boardGameScene = game;
  const canvas = node({
    components: [
      make(shopManagerComponent),
      make(HotKeysComponent),
      game,
      make(BoardGameSceneManagerComponent),
      make(WindowsSceneComponent, {
        _backdropController: backdrop.getComponent(BackdropController),
        _windowController: windows.getComponent(WindowController),
      }),
    ],
    children: [
      node({ name: 'board', components: [filling()] }),
      node({ name: 'table', components: [filling()], children: [dice] }),
      hud,
      node({ name: 'userGesture', components: [make(userGesture)] }),
      backdrop,
      talks['dialog-center'],
      hand,
      windows,
      instantiateFrom('resources/prefabs/interface/backdrop-cat-loader'),
      talks['dialog-top-left'],
      touchBlocker(),
      ...(devTools.diceBoard ? [devTools.diceBoard()] : []),
    ],
  });
  callOnTap(back, game, 'handleReturnButtonClick');
  callOnTap(rules, game, 'handleInfoButtonClick');
  callOnTap(hurry, game, 'handleSkipPlayerAnimationClick');
  callOnTap(button.root, game, 'handleDiceClick');
  return new Scene('board-game', canvas);
});
