import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { type RoomKey, rooms } from '#scripts/configs/meta/rooms';
import type { RoomState, SavedData } from '../saved-data/SavedData';

const { money, crystal, energy, experienceLevel, experiencePoint } = resourcesEnum;

const entry = (isDone: boolean) => ({ completed: isDone, rewarded: isDone });

/** Returns a room in which the tasks up to the given number are done and paid. */
function room(key: RoomKey, done = Number.POSITIVE_INFINITY): RoomState {
  const numbers = Object.keys(config.meta.roomsConfig[rooms[key]].tasks).map(Number);
  const isComplete = numbers.every((number) => number <= done);
  return {
    uid: `test-${key}`,
    configId: rooms[key],
    opened: true,
    firstCleanComplete: true,
    tasks: Object.fromEntries(numbers.map((number) => [number, entry(number <= done)])),
    tasksComplete: isComplete,
    tasksAwardReceived: isComplete,
    openNewRoomTaskCompleted: isComplete,
    tasksHalfAwardReceived: done >= numbers.length / 2,
  };
}

const STUDIO_STORY_START = 0;

const progress = (): SavedData => ({
  params: {
    tutorialStep: STUDIO_STORY_START,
    currentRoomConfigId: rooms.officeStudio,
    lastRoomConfigId: rooms.officeStudio,
  },
  resources: {
    [money]: 5000,
    [crystal]: 500,
    [energy]: 100,
    [experienceLevel]: 7,
    [experiencePoint]: 400,
  },
  rooms: { frontYard: room('officeFrontYard'), studio: room('officeStudio', 3) },
});

/** The saved game of a player in the second room, for testers who want to skip the first one. */
export const testProgress = { get: progress };
