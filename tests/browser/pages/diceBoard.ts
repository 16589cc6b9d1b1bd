import { DI, DIInjectRegistry, Inject, ObjectFactory } from '@quorvane/corebits';
import type { WindowManager } from '@quorvane/playrig';
import {
  bundles,
  director,
  gameSource,
  globals,
  type Modules,
  type Node,
  SceneAsset,
  setDefaultFont,
  vec2,
  view,
} from '@quorvane/stage';
import { fontFamily, loadFonts } from '#assets/fonts/fonts';
import { diceBoardModules } from '#assets/kit/dice-board/seasonPrefabs';
import { resourceModules } from '#assets/kit/hud/resourceModules';
import { localeModules } from '#assets/locales/localeModules';
import { startStage } from '#platform/page/startStage';
import type { EventGameContext } from '#scripts/art-gallery/EventGameContext';
import { BoardGame } from '#scripts/board-game/BoardGame';
import { BoardGameDIConfig } from '#scripts/board-game/BoardGameDIConfig';
import type { DiceBoardEvent } from '#scripts/board-game/DiceBoardEvent';
import { ActionConfig } from '#scripts/configs/actions/ActionConfig';
import { seasonNames } from '#scripts/configs/board-game/games/lessons';
import { boardGameEvents } from '#scripts/configs/event-games/board-game/BoardGameEventGameDI';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { languageHelper } from '#scripts/legacy/components/language/languageHelper';
import '#scripts/legacy/components/language/languageTranslator';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { userStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { metaHelper } from '#scripts/legacy/components/services/metaHelper';
import { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';
import { gameTables } from './gameTables';

const modules: Modules = import.meta.glob(['./resources/**/*.ts', './fonts/main*.ts'], {
  base: '../../../assets',
});

/**
 * `?season=summer&dice=12&place=7&shows=34`: the player has 12 throws, starts at place 7 and always throws 3
 * and 4. `&again` continues from what the phone has stored, `&items` adds the pictures of merge items,
 * `&premium` gives the player the premium piece, and `&hours=` sets how long the event still runs.
 */
const query = new URLSearchParams(location.search);
const season = (query.get('season') ?? 'autumn') as 'spring' | 'summer' | 'autumn' | 'winter';
const eventName = `${season}BoardGame` as const;
const dice = resourcesEnum[`${eventName}DiceRoll`];
/** `?built=building-farm&level=2`: this building has reached level 2. Spaces separate several names. */
const level = Number(query.get('level') ?? 0);
const STORAGE_KEY = 'diceBoard';
const lessons = ['start', 'battlePass_part1', 'battlePass_part2', 'multipliers', 'building'];
/** `?lesson=start` names the next lesson; without it, there is none. */
const next = lessons.indexOf(query.get('lesson') ?? '');
const running = {
  active: true,
  startedAt: new Date(Date.now() - 3_600_000).toISOString(),
  endDate: new Date(Date.now() + Number(query.get('hours') ?? 50) * 3_600_000).toISOString(),
};
const entities = Object.fromEntries(
  (query.get('built') ?? '')
    .split(' ')
    .flatMap((type) => (type ? [[type, { components: { entityLevel: { level } } }]] : [])),
);
const stored = {
  id: 'anna-1962',
  params: {
    currentRoomConfigId: 0,
    tutorialStep: 0,
    [`${eventName}CompletedTutorials`]: lessons.slice(0, next < 0 ? lessons.length : next),
  },
  resources: {
    [resourcesEnum.crystal]: 480,
    [resourcesEnum.experienceLevel]: 8,
    [dice]: Number(query.get('dice') ?? 9),
    ...(query.has('premium') && { [resourcesEnum[`${eventName}PremiumPlayer`]]: 1 }),
  },
  // A player who knows the lessons has read the rules, too.
  tasks: { [seasonNames[season].infoTask]: { executed: next < 0 } },
  rooms: { here: { uid: 'here', configId: 0, opened: true, tasks: {} } },
  events: {
    [eventName]: {
      ...running,
      params: {
        state: {
          entities: {
            ...entities,
            player: { components: { vertexLink: { vertexId: query.get('place') ?? '1' } } },
          },
        },
      },
    },
    [`${eventName}BattlePass`]: running,
  },
} as unknown as SavedData;
const load = () =>
  (query.has('again') && JSON.parse(sessionStorage.getItem(STORAGE_KEY) ?? 'null')) || stored;

const di = new DI({
  ...gameTables,
  ...BoardGameDIConfig,
  EventGameManager: DI.singleton(EventGameManager, { events: boardGameEvents }),
  // While purchases are being synced, no offer opens by itself.
  PaymentHelper: DI.value({
    catchUp: async () => {},
    consumeSyncedPurchases: async () => {},
    purchasesSyncInProcess: true,
  }),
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

const manager = di.create<EventGameManager>('EventGameManager');
const event = () => manager.getEventByName(eventName) as unknown as DiceBoardEvent;
const onScreen = (place: Node) => {
  const point = place.toWorld(vec2());
  return { x: point.x * view.scaleX, y: view.frameSize.height - point.y * view.scaleY };
};

/** Returns the last visible node with this name, which lies on top. */
function findBelow(parent: Node, name: string): Node | null {
  if (!parent.activeInHierarchy) return null;
  for (const child of parent.children.toReversed()) {
    const found = findBelow(child, name);
    if (found) return found;
  }
  return parent.name === name ? parent : null;
}

const shown = query.get('shows');
if (shown) {
  const { doMove } = BoardGame.prototype;
  const names = ['center', 'right', 'left'];
  BoardGame.prototype.doMove = function (this: BoardGame) {
    const moves = [...shown].map((value, index) => ({ type: names[index]!, value: Number(value) }));
    doMove.call(this, moves);
  };
}

interface SavedEntity {
  components: { entityLevel?: { level: number }; vertexLink: { vertexId: string } };
}

/** What the test can do and read. */
const report = {
  dice: () => userStorage.getResource(dice),
  items: () => Object.keys(userStorage.getMergeItems()).length,
  isAtRest: () => event().getBoardGame()?.isAtRest === true,
  saved: (type: string) => (event().getState().entities?.[type] as SavedEntity | undefined)?.components,
  window: () => di.create<WindowManager>('WindowManager').getCurrentWindow()?.key ?? null,
  /** Returns where to touch something by its name, or null while it isn't there. */
  find(name: string) {
    const found = director.scene && findBelow(director.scene.canvas, name);
    return found ? onScreen(found) : null;
  },
};

declare global {
  interface Window {
    diceBoard: typeof report;
  }
}

setDefaultFont(fontFamily);
await loadFonts();
await startStage();
const allModules = { ...modules, ...localeModules, ...resourceModules, ...diceBoardModules };
bundles.setSource(gameSource({ modules: allModules }));
await userStorage.load();
await languageHelper.setLanguage('en');
const resources = await bundles.load('resources');
const folders = [
  'prefabs/interface',
  'resources',
  'board-game/prefabs',
  'board-game/sprites',
  'board-game/spines',
];
if (query.has('items')) folders.push('merge/sprites');
await Promise.all([...folders, `board-game/${season}`].map((path) => resources.loadFolder(path)));
globals.currentRoom = userStorage.getCurrentRoom();
await manager.init();
di.create<EventGameContext<DiceBoardEvent>>('BoardEventGameContext').setGame(event());
director.runScene((await resources.load('scenes/board-game', undefined, SceneAsset)).build());
window.diceBoard = report;
