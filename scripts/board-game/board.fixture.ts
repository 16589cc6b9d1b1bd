import { EventEmitter } from '@quorvane/corebits';
import { WindowComponent } from '@quorvane/playrig';
import { make, type Node, node } from '@quorvane/stage';
import { createStage } from '@quorvane/stage/testing';
import { EntityViewComponent, PrefabFactory, viewNodeOf } from '@quorvane/tesselix/view';
import type { BoardEventConfig } from '#scripts/configs/board-game/BoardEventConfig';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { AutumnBoardGameEventGameConfig } from '#scripts/configs/event-games/board-game/BoardGameEventGameConfig';
import { Rewards } from '#scripts/configs/general/Rewards';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';
import { openPlayer } from '#scripts/merge-game/player.fixture';
import type { GiveRewardActionOptions } from '#scripts/meta/actions/rewards/GiveRewardAction';
import { EventGameStorageAdapter } from '#scripts/meta/modules/events/EventState';
import { BoardEventGame } from '#scripts/meta/modules/events/event-games/miniGames';
import { RewardManager } from '#scripts/reward-manager/RewardManager';
import { BoardGame } from './BoardGame';
import { BoardGameCellRewardRequestHandler } from './BoardGameCellRewardRequestHandler';
import type { DiceBoardEvent } from './DiceBoardEvent';
import { LevelComponent } from './engine/buildings';
import type { Die } from './engine/dice/BoardGameDiceRollSystem';
import { findEntity, PLAYER } from './engine/graph/EntityRepositoryComponent';
import { VertexLinkComponent } from './engine/graph/links';
import { GraphViewComponent, GraphViewVertex } from './engine/presentation/views/GraphViewComponent';

const { autumnBoardGameDiceRoll: THROWS, autumnBoardGamePassPoint: POINTS } = resourcesEnum;

/** A player who has completed all lessons, so that none of them holds up a move. */
export const EXPERT: SavedData = {
  params: {
    autumnBoardGameCompletedTutorials: [
      'start',
      'battlePass_part1',
      'battlePass_part2',
      'multipliers',
      'building',
    ],
  },
  resources: { [THROWS]: 50 },
};

interface BuildingWindow {
  reward: GiveRewardActionOptions['reward'];
  level: number;
  onPaid(): void;
  callbacks: readonly { event: unknown; callback(): void }[];
}

/** Opens the autumn dice board as the player left it, without pictures, on the test's clock. */
export async function openBoard(stored: SavedData = EXPERT, changes: Partial<BoardEventConfig> = {}) {
  const stage = createStage();
  const player = await openPlayer(stored);
  const { userStorage, services } = player;
  const ran: string[] = [];
  /** Stand-ins for the actions. A test may replace them. */
  const standIns: Record<string, (options: never) => unknown> = {
    async [ACTIONS.GIVE_REWARD]({ reward = [], onPaid }: GiveRewardActionOptions) {
      for (const { type, amount } of reward) userStorage.giveResource(type, amount, {}, false);
      await onPaid?.();
    },
    async [ACTIONS.SHOW_BOARD_GAME_TASK_REWARD_WINDOW]({ reward, onPaid, callbacks }: BuildingWindow) {
      const tell = (event: unknown) => {
        for (const one of callbacks) if (one.event === event) one.callback();
      };
      tell(WindowComponent.EVENT_SHOW);
      await standIns[ACTIONS.GIVE_REWARD]({ reward, onPaid } as never);
      tell(WindowComponent.EVENT_HIDDEN);
    },
  };
  /** Blocks the player's input while `uses` is above 0. */
  const backdrop = { uses: 0 };
  Object.assign(services, {
    ActionManager: {
      async run(key: string, options: object = {}) {
        ran.push(key);
        await standIns[key]?.(options as never);
      },
    },
    BackdropManager: {
      enable: () => backdrop.uses++,
      disable: () => backdrop.uses--,
      isShown: () => false,
      getController: () => null,
    },
    EventGameManager: { getEventByName: () => null },
    metaHelper: { getResourceAsync: async () => false },
    RewardManager: new RewardManager(new BoardGameCellRewardRequestHandler({ type: Rewards.BoardGameCell })),
    StylePreferences: { hintEnabled: false },
    TaskGameStorageAdapter: { load: () => ({}) },
    WindowManager: Object.assign(new EventEmitter(), { getCurrentWindow: () => null }),
  });

  const eventGame = new BoardEventGame({
    eventName: 'autumnBoardGame',
    config: { ...AutumnBoardGameEventGameConfig, battlePassResource: POINTS, battlePassLevel: 0, ...changes },
    storageAdapter: new EventGameStorageAdapter({ userStorage }),
    actionManager: services['ActionManager'] as never,
    userStorage,
  }) as unknown as DiceBoardEvent;
  eventGame.init();

  const { field } = eventGame.getConfig().boardGame;
  const slots = field.map(
    ({ id }, index) => new GraphViewVertex({ id, node: node({ name: id, x: 100 * index }) }),
  );
  const entities = node({ name: 'entities' });
  const graphView = make(GraphViewComponent, { _entities: entities, _vertices: slots });
  const children = [...slots.map((slot) => slot.node as Node), entities];
  stage.canvas.addChild(node({ components: [graphView], children }));
  const game = new BoardGame({
    eventGame,
    graphView,
    diceViews: [],
    multiplierView: null,
    skipPlayerAnimationView: null,
    prefabFactory: new PrefabFactory(
      { entity: node({ components: [make(EntityViewComponent)] }) },
      { defaultPrefab: 'entity' },
    ),
  });
  const world = game.getWorld();
  const piece = () => findEntity(world, PLAYER)!;
  return {
    ...player,
    stage,
    game,
    eventGame,
    ran,
    standIns,
    backdrop,
    get place(): string | undefined {
      return piece().getEnabledComponentByClass(VertexLinkComponent)?.vertexId;
    },
    get view(): Node | null {
      return viewNodeOf(piece());
    },
    levelOf: (building: string) => findEntity(world, building)?.getComponent(LevelComponent.KEY)?.level,
    amountOf: (resource: number) => userStorage.getResource(resource),
    /** Plays on until nothing moves any more. */
    async rest(): Promise<void> {
      for (let tenths = 0; tenths < 600; tenths++) {
        await stage.play(0.1, 0.05);
        if (game.isAtRest) return;
      }
      throw new Error('The board did not come to rest');
    },
    async roll(...values: number[]): Promise<void> {
      const names = ['center', 'right', 'left'] as const;
      game.doMove(values.map((value, index): Die => ({ type: names[index], value })));
      await this.rest();
    },
  };
}

export type OpenBoard = Awaited<ReturnType<typeof openBoard>>;
