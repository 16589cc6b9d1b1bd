import { Inject } from '@quorvane/corebits';
import {
  BackdropController,
  BackdropManager,
  ButtonControlComponent,
  I18N,
  WindowAction,
  type WindowComponent,
  WindowController,
  WindowFactory,
  WindowManager,
} from '@quorvane/playrig';
import {
  bundles,
  director,
  findNode,
  gameSource,
  instantiateFrom,
  type Modules,
  make,
  type Node,
  node,
  Scene,
  setDefaultFont,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { picture } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import { localeModules } from '#assets/locales/localeModules';
import { startStage } from '#platform/page/startStage';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import '#scripts/legacy/components/language/languageTranslator';
import { texts, windowTable } from './windowTable';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});

const windowManager = new WindowManager({ windowFactory: new WindowFactory(windowTable) });
const backdropManager = new BackdropManager();

class QuestionAction extends WindowAction {
  protected override _configureWindow(window: WindowComponent): void {
    window.events.on('album', () => new WindowAction({ windowManager, window: 'album' }).run());
  }
}

/** Dims the scene while a window is open, as the game's scenes do. */
function dimBehindWindows(): void {
  windowManager.on('openWindows', () => backdropManager.enable());
  windowManager.on('show', async (window: WindowComponent) => {
    if (!backdropManager.isShown()) await backdropManager.fadeIn(0);
    backdropManager.highlight(window);
  });
  windowManager.on('hidden', (window: WindowComponent) => backdropManager.unhighlight(window));
  windowManager.on('closeWindows', () => backdropManager.hide(0));
}

function sceneButton(name: string, x: number, act: () => unknown): Node {
  const button = instantiateFrom('resources/prefabs/interface/button');
  const control = button.getComponent(ButtonControlComponent)!;
  control.initialize({ label: name, style: 'default' });
  control.events.on(ButtonControlComponent.EVENT_CLICK, act);
  button.name = name;
  return button.attach(at({ bottom: 40, horizontalCenter: x }));
}

function room(): Scene {
  const scene = new Scene('Room');
  const host = node({
    name: 'windows',
    components: [make(WindowController, { _fitTarget: true })],
  });
  const parts = [
    node({ name: 'room', components: [picture('scenery/room'), filling()] }),
    sceneButton('letter', -200, () => new WindowAction({ windowManager, window: 'letter' }).run()),
    sceneButton('parcel', 200, async () => {
      await new WindowAction({ windowManager, window: 'parcel' }).run();
      await new QuestionAction({ windowManager, window: 'question', queue: true }).run();
    }),
    instantiateFrom('resources/prefabs/interface/backdrop'),
    host,
  ];
  for (const part of parts) scene.canvas.addChild(part);
  return scene;
}

/** What is open, and where a node of the scene or of the current window is on the page. */
const report = {
  windows: () =>
    windowManager.getWindows().map((window) => `${window.key}${window.isShowed ? '' : ' (hidden)'}`),
  width: () => view.frameSize.width,
  isDim: () => findNode('Canvas/backdrop')!.active,
  placeOf(path: string, x = 0, y = 0) {
    const found = windowManager.getCurrentWindow()?.node.find(path) ?? findNode(`Canvas/${path}`)!;
    const point = found.toWorld({ x, y });
    return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
  },
};

declare global {
  interface Window {
    report: typeof report;
  }
}

// Only the contents of windows find their texts here. Titles and buttons use `languageHelper`.
const i18n = new I18N({ fallbackLanguage: 'en' });
i18n.registerLanguage('en', texts);
const services: Readonly<Record<string, unknown>> = {
  I18N: i18n,
  languageHelper,
  AnalyticsHandler: { handle: async () => {} },
};
Inject.setRegistry({ getInject: (key) => services[key] });
setDefaultFont(fontFamily);
await loadFonts();
await startStage();
const ownTexts = { ...localeModules, './resources/locales/windows/en.json': async () => texts };
bundles.setSource(gameSource({ modules: { ...modules, ...ownTexts } }));
await languageHelper.setLanguage('en');
const resources = await bundles.load('resources');
await resources.loadFolder('prefabs');
await resources.load('ui/scenery/room');
const scene = room();
director.runScene(scene);
windowManager.setController(scene.canvas.getComponentInChildren(WindowController)!);
backdropManager.setController(scene.canvas.getComponentInChildren(BackdropController)!);
dimBehindWindows();
window.report = report;
