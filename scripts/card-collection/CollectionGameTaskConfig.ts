import { DI, type InstanceBuilderDI } from '@quorvane/corebits';
import { type ActionManager, WindowComponent } from '@quorvane/playrig';
import { askScene, withInputEnabled } from '#scripts/common/waits';
import { type CardSeason, cardSeasons } from '#scripts/configs/card-collection/CollectionGameConfig';
import { ACTIONS } from '#scripts/configs/constants/ActionConstants';
import { ACTION_TASKS } from '#scripts/legacy/components/meta/RoomEvents';
import { CompositeCondition, NotMetaCondition } from '#scripts/meta/conditions/CompositeCondition';
import { CurrentRoomIsEventRoomCondition } from '#scripts/meta/conditions/currentRoom';
import { EventGameCondition } from '#scripts/meta/conditions/eventRecords';
import { EventGamePrestigeAvailableCondition } from '#scripts/meta/conditions/liveEvents';
import { RoomLegacyWindowIsOpen, SceneNameCondition } from '#scripts/meta/conditions/scenes';
import type { HookAnswer } from '#scripts/meta/modules/events/HookResult';
import { TaskGame, type TaskHook } from '#scripts/meta/modules/tasks/TaskGame';
import { SceneName } from '#scripts/scene-manager/SceneName';

const not = (condition: InstanceBuilderDI) => DI.instance(NotMetaCondition, { condition });

const inMainScene = DI.instance(SceneNameCondition, { sceneName: SceneName.Main });
const noWindow = not(DI.instance(RoomLegacyWindowIsOpen));
/** Lessons wait while the player is in an event's room. The trophy room isn't one. */
const hasTimeForLessons = not(
  DI.instance(CurrentRoomIsEventRoomCondition, { userStorage: DI.cfg('userStorage') }),
);

/** Answers a task's hook: a scene that the player hasn't seen doesn't count as played, and comes again. */
const playedIf = (isSeen: boolean): HookAnswer => (isSeen ? undefined : { preventTaskExecute: true });

const greet = async (
  actionManager: Pick<ActionManager, 'run'>,
  { eventName, config }: CardSeason,
): Promise<HookAnswer> => {
  let isShown = false;
  const callback = (): void => {
    isShown = true;
  };
  await withInputEnabled(async () => {
    const callbacks = [{ event: WindowComponent.EVENT_SHOWN, once: true, callback }];
    await actionManager.run(config.openStartWindowAction, { eventName, callbacks });
    await actionManager.run(ACTIONS.WAIT_CLOSE_WINDOWS);
  });
  return playedIf(isShown);
};

type Lesson = 'collectionTutorial' | 'collectionPrestigeTutorial';

const teach = async (lesson: Lesson, eventName: string): Promise<HookAnswer> => {
  let isOver = false;
  await askScene(`${ACTION_TASKS}${lesson}`, (done) => {
    const onEnd = (): void => {
      isOver = true;
      done();
    };
    return [{ eventName, onEnd }];
  });
  return playedIf(isOver);
};

function tasksOf(season: CardSeason): InstanceBuilderDI[] {
  const { eventName, config } = season;
  const { showStartWindow, showTutorial, showPrestigeTutorial } = config.tasks;
  const isRunning = DI.instance(EventGameCondition, {
    eventName,
    isActive: true,
    eventStorageAdapter: DI.cfg('EventGameStorageAdapter'),
  });
  const task = (taskId: string, onBeforeExecute: TaskHook, ...conditions: readonly InstanceBuilderDI[]) =>
    DI.instance(TaskGame, {
      taskId,
      onBeforeExecute,
      enabled: true,
      executionCondition: DI.instance(CompositeCondition, {
        conditions: [inMainScene, isRunning, noWindow, ...conditions],
      }),
      storageAdapter: DI.cfg('TaskGameStorageAdapter'),
      actionManager: DI.cfg('ActionManager'),
    });
  return [
    task(showStartWindow, (actionManager) => greet(actionManager, season)),
    task(showTutorial, () => teach('collectionTutorial', eventName), hasTimeForLessons),
    task(
      showPrestigeTutorial,
      () => teach('collectionPrestigeTutorial', eventName),
      hasTimeForLessons,
      DI.instance(EventGamePrestigeAvailableCondition, { eventName }),
    ),
  ];
}

const { winter2025, travel2025, hobby2025, halloween } = cardSeasons;

/** The scripted scenes of all card seasons, for the game's list of them. They are checked in this order. */
export const CollectionGameTaskConfig: readonly InstanceBuilderDI[] = [
  winter2025,
  travel2025,
  hobby2025,
  halloween,
].flatMap(tasksOf);
