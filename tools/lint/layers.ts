/**
 * The layers of the project from top to bottom. A file may import from its own layer and those below. Types
 * aren't needed at run time, so some may come from above: `scripts` may import those of all other `scripts`,
 * `assets` those of everything except the tools. The longest matching path decides.
 */
export const layers: readonly (readonly string[])[] = [
  // A room's drawings lie in its folder, but are drawn before the game runs.
  ['tests', 'tools', 'assets/room-*/art/{builds,scenery}'],
  ['platform'],
  ['assets'],
  // Places, looks and paints, which both the rooms and their drawings use.
  ['assets/*/art'],

  // Wiring: tables that put the parts together.
  [
    'scripts/AppDI',
    'scripts/configs/*DIConfig',
    'scripts/configs/{base,actions,google-play,analytics}',
    'scripts/devconsole',
    'scripts/configs/{UAScenariosConfig,TaskGameConfig}',
    'scripts/configs/event-games/{scenes,eventGames,EventGameConfig}',
    'scripts/meta/components/ViewKitDIConfig',
    'scripts/shop/ShopDIConfig',
    'scripts/art-gallery/ArtGalleryDIConfig',
    'scripts/precise-throw/{PreciseThrowDIConfig,PreciseThrowActionsConfig}',
    'scripts/configs/event-games/precise-throw/{PreciseThrowEventGameDI,preciseThrowHooks}',
    'scripts/board-game/{BoardGameDIConfig,BoardGameActionsConfig}',
    'scripts/fader-manager/{FaderManager,FaderManagerDIConfig}',
    'scripts/game-loader/{GameLoader,GameLoaderDIConfig}',
    'scripts/scene-manager/{SceneManager,SceneManagerDIConfig,SceneManagerActionsConfig}',
  ],
  // Scenes: the room with its story and interface, the gallery, the start of the game.
  [
    'scripts/legacy/components/{stories,interface,room-scene,view,fader,dialogs}',
    'scripts/{art-gallery,board-game,game-loader}',
    'scripts/common/{start-up,persist-node}',
  ],
  // Actions that the game runs on request, and the merge board.
  [
    'scripts/meta/{actions,modules/championship/actions}',
    'scripts/{merge-game,precise-throw,activity-tracker}',
    'scripts/configs/{ConfigShortcuts,board-game}',
    'scripts/configs/event-games/{events,recipes,schedules,hooks,board-game}',
    'scripts/configs/event-games/{eventPages,EventConfig,EventLevels}',
  ],
  // Windows, events, the shop, and conditions that all of them check.
  [
    'scripts/meta',
    'scripts/legacy/components/shop',
    'scripts/{shop,payment,window-manager,card-collection}',
    'scripts/configs/event-games/conditions',
  ],
  // Widgets, and services around the game.
  [
    'scripts/meta/components',
    'scripts/{user,auth-service,message-center,chart,notifications,ad-service,ad,sdks,analytics}',
    'scripts/{scene-manager,fader-manager,assets-manager,presenter,prefab-factory,getters}',
    'scripts/{confirmation,rewards-list,reward-manager}',
  ],
  // Furniture and people.
  ['scripts/legacy/components/{meta,prefab-particles,particles}'],
  // The player's record and what reads it.
  ['scripts/legacy/components/{saved-data,services,language,sound}', 'scripts/{i18n,backend}'],
  [
    'scripts/{common,animations,cache-strategy,clipboard,data-storage,remote-config,configurator,utm}',
    // This file has only names.
    'scripts/legacy/components/room-scene/rooms/MakeoverEvents',
  ],
  // Tables, and the names of texts.
  [
    'assets/locales/TextKey',
    'assets/locales/filled',
    'scripts/configs',
    'scripts/merge-game/configs/{items,MergeEntitiesConfig}',
    'scripts/utils',
  ],

  ['modules/@quorvane/tourney'],
  ['modules/@quorvane/brushwork'],
  ['modules/@quorvane/tesselix/view', 'modules/@quorvane/tesselix'],
  ['modules/@quorvane/tesselix/engine'],
  ['modules/@quorvane/playrig'],
  ['modules/@quorvane/hostlink'],
  ['modules/@quorvane/corebits'],
  ['modules/@quorvane/stage'],
];

/** Forbids the files in `from` to import those in `to`, even in lower layers. */
interface Wall {
  /** A folder or file, or "" for all. */
  from: string;
  /** Folders and files that may import it anyway. */
  except?: readonly string[];
  to: string;
  /** Its types may be imported everywhere. */
  isOpenToTypes?: boolean;
}

const DEV_CONSOLE = ['scripts/devconsole', 'assets/devconsole', 'modules/@quorvane/playrig/devconsole'];

export const walls: readonly Wall[] = [
  // The rules of the board run without a screen.
  { from: 'modules/@quorvane/tesselix/engine', to: 'modules/@quorvane/stage' },
  // The team's tools must not get into the players' game.
  ...DEV_CONSOLE.map((to) => ({
    from: '',
    except: [...DEV_CONSOLE, 'platform/page/devConsole.ts', 'tools/play/pageCommands.ts'],
    to,
  })),
  // Outside `legacy`, the player's record is requested as a service, so that a test can provide another one.
  {
    from: 'scripts',
    except: [
      'scripts/legacy/components',
      'scripts/AppDI.ts',
      'scripts/configs/base',
      'scripts/user',
      'scripts/devconsole',
    ],
    to: 'scripts/legacy/components/saved-data/userStorage',
    isOpenToTypes: true,
  },
  // All other code uses only our own stage.
  { from: '', except: ['modules/@quorvane/stage/render', 'tools/bench'], to: 'pixi.js' },
];
