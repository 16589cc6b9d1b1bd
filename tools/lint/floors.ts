/**
 * The house from the top down. A file may import from its own floor and from those below. Within the game, and in
 * content, a type may be taken from anywhere but the tools: who describes a thing doesn't need it. The longest path
 * that fits decides.
 */
export const floors: readonly (readonly string[])[] = [
  // The drawings of a room lie with it, and are drawn before the game runs.
  ['tests', 'tools', 'assets/room-*/art/{builds,scenery}'],
  ['platform'],
  ['assets'],
  // What both the rooms and their drawings go by: places, looks and paints.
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
  // What the game does when it is asked to, and the merge board.
  [
    'scripts/meta/{actions,modules/championship/actions}',
    'scripts/{merge-game,precise-throw,activity-tracker}',
    'scripts/configs/{ConfigShortcuts,board-game}',
    'scripts/configs/event-games/{events,recipes,schedules,hooks,board-game}',
    'scripts/configs/event-games/{eventPages,EventConfig,EventLevels}',
  ],
  // Windows, events, the shop, and the questions that all of them ask.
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
    // Only names.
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

interface Wall {
  from: string;
  /** Who may pass. */
  except?: readonly string[];
  to: string;
  /** Its types may be named everywhere. */
  isOpenToTypes?: boolean;
}

const DEV_CONSOLE = ['scripts/devconsole', 'assets/devconsole', 'modules/@quorvane/playrig/devconsole'];

export const walls: readonly Wall[] = [
  // The rules of the board run without a screen.
  { from: 'modules/@quorvane/tesselix/engine', to: 'modules/@quorvane/stage' },
  // What the team can do in the game isn't in the game that players get.
  ...DEV_CONSOLE.map((to) => ({
    from: '',
    except: [...DEV_CONSOLE, 'platform/page/devConsole.ts', 'tools/play/eye.ts'],
    to,
  })),
  // Above the furniture the record is asked for as a service, so that a test can hand out another.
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
  // Everybody else knows only our own stage.
  { from: '', except: ['modules/@quorvane/stage/render', 'tools/bench'], to: 'pixi.js' },
];
