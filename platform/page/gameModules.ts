import { codeOnDemand, type GameSourceOptions, type Modules } from '@quorvane/stage';
import { diceBoardModules } from '#assets/kit/dice-board/seasonPrefabs';
import { resourceModules } from '#assets/kit/hud/resourceModules';
import { localeModules } from '#assets/locales/localeModules';
import { roomModules } from '#assets/rooms/roomModules';

/**
 * What the game loads for its first room and the list of its tasks. A file for each would be more than 150
 * requests.
 */
const first = import.meta.glob(
  [
    './resources/{merge,meta,precise-throw}/**/*.ts',
    './resources/prefabs/{dialogs,general,interface,logo}/**/*.ts',
    './resources/prefabs/windows/templates/**/*.ts',
    './resources/prefabs/windows/layouts/{controls,text}.ts',
    './resources/prefabs/windows/layouts/{common,meta-tasks,system,user-data-selection}/*.ts',
    './resources/prefabs/windows/layouts/notice/worried.ts',
    './resources/scenes/{cleanup,loader,main,preloader}.ts',
    './fader/**/*.ts',
    './fonts/main*.ts',
  ],
  { base: '../../assets', eager: true },
);
const later = Object.keys(
  import.meta.glob(['./resources/**/*.ts', './event-collection-game/*.ts'], { base: '../../assets' }),
);

const fetchLater = codeOnDemand(async () => (await import('./laterModules')).laterModules);

const modules: Modules = {
  ...Object.fromEntries(later.map((file) => [file, async () => (await fetchLater())[file]])),
  // `later` lists these files, too, but they are already loaded.
  ...Object.fromEntries(Object.entries(first).map(([file, module]) => [file, async () => module])),
  ...localeModules,
  ...resourceModules,
  ...diceBoardModules,
};

/** All content that is written as modules. */
export const gameContent = { modules, modulesOf: roomModules } satisfies GameSourceOptions;
