import { DI, DIInjectRegistry, Inject, ObjectFactory } from '@quorvane/corebits';
import type { WindowManager } from '@quorvane/playrig';
import {
  bundles,
  director,
  findNode,
  gameSource,
  globalEvents,
  globals,
  instantiateFrom,
  type Modules,
  type Node,
  setDefaultFont,
  vec2,
  view,
} from '@quorvane/stage';
import { type Entity, LAYER_DEFAULT, LAYER_LOWER } from '@quorvane/tesselix/engine';
import { GridViewComponent, viewNodeOf } from '@quorvane/tesselix/view';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { resourceModules } from '#assets/kit/hud/resourceModules';
import { localeModules } from '#assets/locales/localeModules';
import { startStage } from '#platform/page/startStage';
import { InterfaceEvents } from '#scripts/common/InterfaceEvents';
import { ActionConfig } from '#scripts/configs/actions/ActionConfig';
import { PreciseThrowEventGameDI } from '#scripts/configs/event-games/precise-throw/PreciseThrowEventGameDI';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import '#scripts/legacy/components/language/languageTranslator';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import type { PreciseThrowEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { PreciseThrowDIConfig } from '#scripts/precise-throw/PreciseThrowDIConfig';
import { gameTables } from './gameTables';
import { windowScene } from './windowScene';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});
const { money, crystal, energy, experienceLevel, preciseThrowDarts, preciseThrowLevel } = resourcesEnum;

/**
 * `?level=3&darts=20&lesson`: the level, counted from 0, the number of darts, and whether the game is new to
 * the player. With `?announced` it hasn't begun yet, and there is only its button.
 */
const query = new URLSearchParams(location.search);
const isAnnounced = query.has('announced');
const now = Date.now();
const STORAGE_KEY = 'balloons';
const stored = {
  id: 'anna-1962',
  params: {
    currentRoomConfigId: 0,
    tutorialStep: 0,
    ...(!query.has('lesson') && { preciseThrowCompletedTutorials: ['start'] }),
  },
  resources: {
    [money]: 1250,
    [crystal]: 480,
    [energy]: 87,
    // At level 4 the game is announced, at level 6 it begins.
    [experienceLevel]: isAnnounced ? 4 : 6,
    [preciseThrowDarts]: Number(query.get('darts') ?? 60),
    [preciseThrowLevel]: Number(query.get('level') ?? 0),
  },
  rooms: { here: { uid: 'here', configId: 0, opened: true, tasks: {} } },
  events: {
    preciseThrow: !isAnnounced && {
      active: true,
      startedAt: new Date(now).toISOString(),
      endDate: new Date(now + 50 * 3_600_000).toISOString(),
      params: query.has('lesson')
        ? { state: { tutorial: { key: 'start', isComplete: false, currentStepIndex: 0 } } }
        : {},
    },
  },
} as unknown as SavedData;
/** What the phone has stored. `&again` continues from there, as after the game was killed. */
const load = () =>
  (query.has('again') && JSON.parse(sessionStorage.getItem(STORAGE_KEY) ?? 'null')) || stored;

/** Registered only on this page. */
const ownEvent = DI.cfg('PreciseThrowEvent' as never);
const di = new DI({
  ...gameTables,
  ...PreciseThrowDIConfig,
  PreciseThrowEvent: PreciseThrowEventGameDI.singleton(),
  EventGameManager: DI.singleton(EventGameManager, { events: [ownEvent] }),
  ActionFactory: DI.instance(ObjectFactory, DI.self(), DI.raw(ActionConfig)),
  UserAdapter: DI.value({
    load: async () => ({ isNew: false, isNewUserData: false, backendAvail: true, data: load() }),
    save: async (data: SavedData) => {
      sessionStorage.setItem(STORAGE_KEY, JSON.stringify(data));
      return { data };
    },
  }),
  sdks: DI.value({ analytics: { event() {} }, social: {}, push: { mute: async () => {} } }),
});
Inject.setRegistry(new DIInjectRegistry(di));
userStorage.setDI(di);
metaHelper.setDI(di);

const windowManager = di.create<WindowManager>('WindowManager');
const onScreen = (place: Node) => {
  const point = place.toWorld(vec2());
  return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
};
const gridView = () => director.scene!.canvas.getComponentInChildren(GridViewComponent);
const grid = () =>
  (gridView() as unknown as { _grid: { cells: { getEntity(layer: number): Entity | null }[][] } } | null)
    ?._grid;

/** What the test can do and read. */
const report = {
  amountOf: (resource: number) => userStorage.getResource(resource),
  windows: () => windowManager.getWindows().map((window) => String(window.key)),
  isReady: () => windowManager.getCurrentWindow()?.isShowed === true,
  closeTop: () => windowManager.closeCurrentWindow(),
  state: () => di.create<PreciseThrowEventGame>('PreciseThrowEvent').getState(),
  /** The board row by row: "o" is a balloon, "O" one over a toy, "." none. */
  board: () =>
    (grid()?.cells ?? []).map((row) =>
      row
        .map((cell) => {
          if (!cell.getEntity(LAYER_DEFAULT)) return '.';
          return cell.getEntity(LAYER_LOWER) ? 'O' : 'o';
        })
        .join(''),
    ),
  /** Returns null if the balloon is gone, and while a board appears or disappears, as nobody can aim then. */
  balloonAt(row: number, col: number) {
    if (gridView()?.node.parent?.scaleX !== 1) return null;
    const balloon = grid()!.cells[row]![col]!.getEntity(LAYER_DEFAULT);
    const place = balloon && viewNodeOf(balloon);
    return place?.isValid ? onScreen(place) : null;
  },
  placeOf(path: string) {
    const found = windowManager.getCurrentWindow()?.node.find(path);
    if (!found) throw new Error(`The window has no "${path}"`);
    return onScreen(found);
  },
  /** The button that opens the game. */
  button: () => onScreen(findNode('Canvas/InterfaceComponent/eventIcons/preciseThrowInfo')!),
};

declare global {
  interface Window {
    balloons: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
bundles.setSource(gameSource({ modules: { ...modules, ...localeModules, ...resourceModules } }));
await userStorage.load();
await languageHelper.setLanguage('en');
const resources = await bundles.load('resources');
await Promise.all(
  ['precise-throw', 'merge/sprites', 'meta/taskIcons', 'prefabs/interface', 'resources'].map((path) =>
    resources.loadFolder(path),
  ),
);
globals.currentRoom = userStorage.getCurrentRoom();
await di.create<EventGameManager>('EventGameManager').init();
director.runScene(await windowScene(instantiateFrom('resources/prefabs/interface/room-hud')));
globalEvents.emit(InterfaceEvents.SHOW, { withoutAnimation: true });
window.balloons = report;
