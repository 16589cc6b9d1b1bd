import { Inject } from '@quorvane/corebits';
import {
  BackdropController,
  BackdropManager,
  BackdropScenarioProducer,
  CursorScenarioProducer,
  DialogScenarioProducer,
  FindTargetResolver,
  HightlightScenarioProducer,
  I18N,
  InputScenarioProducer,
  type ScenarioDescription,
  ScenarioManager,
} from '@quorvane/playrig';
import {
  bundles,
  director,
  findNode,
  gameSource,
  getAsset,
  instantiateFrom,
  Label,
  type Modules,
  make,
  type Node,
  node,
  Scene,
  Sprite,
  SpriteFrame,
  setDefaultFont,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { picture, sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { localeModules } from '#assets/locales/localeModules';
import { startStage } from '#platform/page/startStage';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import { faces } from './faces';
import '#scripts/legacy/components/language/languageTranslator';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});
const CELL = 128;
/** What lies on the tray, row by row. */
const ITEMS = ['cup-1', 'cup-2', 'cup-1', 'cup-3', '', 'cup-2', '', 'box', 'cup-4', 'cup-1', '', 'cup-3'];
const COLUMNS = 4;
/** Width of the tray's edge. */
const RIM = 16;

const texts = {
  look: 'Good morning! The postman left this box for you. Tap it to see what is inside!',
  tea: {
    0: 'Oh, a cup from the old set!',
    1: 'Put two of the same together, and they become something better. Shall we?',
  },
};

const dialog = { type: 'dialog', holder: 'Canvas/talk', prefab: 'resources/merge/dialogs/default' };
const cell = `Canvas/tray/${ITEMS.indexOf('box')}`;
const box = `${cell}/item`;
const hand = 'Canvas/hand';

const scenario: ScenarioDescription = [
  [{ type: 'backdrop', action: 'show' }],
  [
    { type: 'highlight', targets: [cell, hand] },
    // The path has only one stop, so the hand taps there all the time.
    { type: 'cursor', cursor: hand, state: 'tap', path: [[box]] },
    // "skip": the talk doesn't wait for a tap at its end, as the player has to tap the box.
    { ...dialog, state: 'skip', dialog: { translation: 'look', speech: 'doravi' } },
  ],
  [{ type: 'input', action: 'wait', targets: [box] }],
  [
    { type: 'cursor', cursor: hand, action: 'hide' },
    { type: 'highlight', action: 'unhighlight', targets: [cell] },
  ],
  [
    {
      ...dialog,
      dialog: {
        translation: 'tea',
        speech: [
          { speaker: 'doravi', emotion: { speech: 'surprised' } },
          { speaker: 'robin', emotion: { speech: 'happy' } },
        ],
      },
    },
  ],
  [{ type: 'backdrop', action: 'hide' }],
];

function item(name: string): Node {
  const frameOf = (path: string) => getAsset(SpriteFrame, `resources/${path}`);
  const spriteFrame = frameOf(name === 'box' ? 'ui/board/carton' : `merge/sprites/cup/${name}`);
  const thing = node({
    name: 'item',
    scale: 0.5,
    components: [make(Sprite, { sizeMode: 'raw', spriteFrame })],
  });
  thing.on('touch-end', () => {
    report.touched.push(name);
    if (name === 'box') thing.getComponent(Sprite)!.spriteFrame = frameOf('merge/sprites/cup/cup-1');
  });
  return thing;
}

function tray(): Node {
  const cells = ITEMS.map((name, i) => {
    const [row, column] = [Math.floor(i / COLUMNS), i % COLUMNS];
    return node({
      name: `${i}`,
      x: (column - (COLUMNS - 1) / 2) * CELL,
      y: (1 - row) * CELL,
      components: [picture(`board/cell-${(row + column) % 2 ? 'dark' : 'light'}`)],
      children: name ? [item(name)] : [],
    });
  });
  const size = { width: COLUMNS * CELL + 2 * RIM, height: 3 * CELL + 2 * RIM };
  return node({
    name: 'tray',
    ...size,
    components: [sheet('board/tray'), at({ horizontalCenter: 0, top: 110 })],
    children: cells,
  });
}

function room(): Scene {
  const scene = new Scene('Room');
  const parts = [
    node({ name: 'room', components: [picture('scenery/room'), filling()] }),
    tray(),
    instantiateFrom('resources/prefabs/interface/backdrop'),
    node({ name: 'talk', width: 1300, height: 450, components: [at({ horizontalCenter: 0, bottom: 30 })] }),
    instantiateFrom('resources/prefabs/interface/hand'),
  ];
  for (const part of parts) scene.canvas.addChild(part);
  return scene;
}

/** What the player sees, and where it is on the page. */
const report = {
  touched: [] as string[],
  ended: false,
  words: () => findNode('Canvas/talk/dialog/speech')?.getComponent(Label)?.string ?? null,
  speaker: () => findNode('Canvas/talk/dialog/plate/name')?.getComponent(Label)?.string ?? null,
  isDim: () => findNode('Canvas/backdrop')!.active,
  hasHand: () => findNode(hand)!.active,
  placeOf(path: string) {
    const point = findNode(`Canvas/${path}`)!.toWorld({ x: 0, y: 0 });
    return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
  },
};

declare global {
  interface Window {
    tutorial: typeof report;
  }
}

const i18n = new I18N({ fallbackLanguage: 'en' });
i18n.registerLanguage('en', texts);
Inject.setRegistry({ getInject: (name) => (name === 'AssetsManager' ? faces : i18n) });
setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules } }));
const resources = await bundles.load('resources');
await languageHelper.setLanguage('en');
const pictures = ['cup-1', 'cup-2', 'cup-3', 'cup-4'].map((name) => `merge/sprites/cup/${name}`);
const ui = ['scenery/room', 'board/tray', 'board/cell-light', 'board/cell-dark', 'board/carton'];
await Promise.all([
  resources.load('prefabs/interface/backdrop'),
  resources.load('prefabs/interface/hand'),
  resources.load('merge/dialogs/default'),
  ...[...pictures, ...ui.map((name) => `ui/${name}`)].map((path) => resources.load(path)),
]);
const scene = room();
director.runScene(scene);

const backdropManager = new BackdropManager();
backdropManager.setController(scene.canvas.getComponentInChildren(BackdropController)!);
const options = {
  backdropManager,
  targetResolver: new FindTargetResolver(),
  translationHandler: (key: string) => i18n.t(key),
};
const manager = new ScenarioManager({
  producers: {
    backdrop: new BackdropScenarioProducer(options),
    highlight: new HightlightScenarioProducer(options),
    input: new InputScenarioProducer(options),
    cursor: new CursorScenarioProducer(options),
    dialog: new DialogScenarioProducer(options),
  },
});
window.tutorial = report;
await manager.createScenario(scenario).run();
report.ended = true;
