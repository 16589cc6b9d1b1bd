import { Inject } from '@quorvane/corebits';
import {
  bundles,
  director,
  findNode,
  gameSource,
  globalEvents,
  globals,
  instantiateFrom,
  Label,
  type Modules,
  node,
  Scene,
  setDefaultFont,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { picture } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { localeModules } from '#assets/locales/localeModules';
import { startStage } from '#platform/page/startStage';
import type { DialogRequest, PointerRequest } from '#scripts/common/DialogEvents';
import { faces } from './faces';
// Adds `window.shownTexts` for the tests that read this page.
import './shownTexts';
import { speak } from './speak';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});

const services: Record<string, unknown> = {
  userStorage: { getParam: (key: string) => (key === 'studioName' ? 'The Crooked Nail' : undefined) },
  sdks: { analytics: { event: () => undefined } },
  AssetsManager: faces,
};

const CINEMA = 'CinematicManager';
const FIELD = `${CINEMA}/dialogManager/DialogBlock/textField`;

/** Lets the test start dialogs and effects, and read what the player sees. */
const report = {
  ended: [] as string[],
  play(dialogName: string, request: Partial<DialogRequest> = {}) {
    const cb = () => report.ended.push(dialogName);
    globalEvents.emit('executeDialog', { dialogName, cb, ...request });
  },
  show(name: string, request: object) {
    const onEnd = () => report.ended.push(name);
    globalEvents.emit('playParticle', { name, type: 'play', ...request, onEnd });
  },
  point: (request: PointerRequest) => globalEvents.emit('showDialogPointer', request),
  words: () =>
    findNode(`${FIELD}/bubble/words`)?.getComponent(Label)?.string.replace(/\n/g, ' ').trim() ?? '',
  speaker: () =>
    ['nameLeft', 'nameRight']
      .map((name) => findNode(`${FIELD}/paper/${name}`)!)
      .filter((plate) => plate.scale > 0)
      .map((plate) => plate.child('text')!.getComponent(Label)!.string),
  mayGoOn: () => findNode(`${FIELD}/paper/next`)!.active,
  isOpen: () => findNode(`${CINEMA}/dialogManager`)!.active,
  placeOf(path: string) {
    const found = findNode(path)!;
    const point = found.toWorld({ x: 0, y: 0 });
    return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
  },
};

declare global {
  interface Window {
    dialog: typeof report;
  }
}

Inject.setRegistry({ getInject: (key) => services[key] });
setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules } }));
const resources = await bundles.load('resources');
await Promise.all([
  speak(),
  resources.load('prefabs/dialogs/cinematicManager'),
  resources.load('prefabs/general/soundAndEffects'),
  resources.load('ui/scenery/room'),
]);
const table = await resources.load('meta/dialogs/config');
globals._dialogs = (table as unknown as { json: object[] }).json;
const scene = new Scene('main');
scene.canvas.addChild(node({ name: 'room', components: [picture('scenery/room'), filling()] }));
scene.addChild(instantiateFrom('resources/prefabs/dialogs/cinematicManager'));
const lasting = node({ name: 'persistNode', components: [filling()] });
scene.addChild(lasting.addChild(instantiateFrom('resources/prefabs/general/soundAndEffects')));
director.runScene(scene);
window.dialog = report;
