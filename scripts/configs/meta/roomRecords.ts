import { pay, payItem, type RewardRecord } from '../general/rewardRecord';
import { type DecoratedRoom, roomTaskLists } from '../roomTasksMetaConfigs/roomTaskLists';
import { type EventRoom, eventRooms } from './eventRooms';
import { roomProfiles } from './roomProfiles';
import type { RoomRecord } from './roomRecord';
import { type HouseKey, houses, rooms } from './rooms';
import { chapters } from './storyRooms';

interface StoryPlace {
  room: DecoratedRoom;
  house: HouseKey;
  chapter: number;
}

const story: StoryPlace[] = chapters.flatMap((chapter, index) =>
  (Object.entries(chapter) as [DecoratedRoom, HouseKey][]).map(([room, house]) => ({
    room,
    house,
    chapter: index + 1,
  })),
);

/** By a chapter's last room: the rewards in the window that opens when this room is finished. */
const chapterRewards: Partial<Record<DecoratedRoom, RewardRecord[]>> = {
  captainJetty: [pay('crystal', 50), pay('energy', 100), payItem('chest-1')],
  surferWedding: [pay('crystal', 60), pay('energy', 150), payItem('magic-chest-1')],
  rudurGallery: [pay('crystal', 70), pay('energy', 200), payItem('magic-chest-1')],
  oldTheatre: [pay('crystal', 80), pay('energy', 250), payItem('magic-choice-chest-1')],
  musicBar: [pay('crystal', 90), pay('energy', 300), payItem('magic-choice-chest-1')],
};

const roomPrizes = (chapter: number): RoomRecord['tasksReward'] => ({
  percent50: [pay('energy', 100 + 25 * chapter), pay('crystal', 5)],
  allTasks: [pay('energy', 150 + 50 * chapter), pay('crystal', 10 + 2 * chapter), payItem('energy-bar-1')],
});

function tasksOf(room: DecoratedRoom): Pick<RoomRecord, 'tasks' | 'openNewRoom'> {
  const { tasks, openNewRoomTask } = roomTaskLists[room];
  return openNewRoomTask ? { tasks, openNewRoom: openNewRoomTask } : { tasks };
}

function storyRoom({ room, house, chapter }: StoryPlace, index: number): RoomRecord {
  const next = story[index + 1];
  const { music } = roomProfiles[room];
  const completionWindowReward = chapterRewards[room];
  return {
    configId: rooms[room],
    house: houses[house],
    ...tasksOf(room),
    available: true,
    needCompleteTasksInRoomsToOpen: index === 0 ? [] : [rooms[story[index - 1].room]],
    rank: index + 1,
    chapter,
    ...(next && { nextRoomId: rooms[next.room] }),
    tasksReward: roomPrizes(chapter),
    ...(completionWindowReward && { completionWindowReward }),
    mergeGame: 'main',
    mergeGameTasks: room,
    ...(music && { sounds: { roomMusic: music } }),
  };
}

/** Returns the last task if it asks for an event level: the event itself pays its reward when it ends. */
function paidByEvent(tasks: RoomRecord['tasks']): number[] {
  const last = Object.keys(tasks).length;
  return tasks[last].notSpending ? [last] : [];
}

function eventRoom([room, options]: [DecoratedRoom, EventRoom]): RoomRecord {
  const { house, orders, board = 'main', rewardsOf, looksLike } = options;
  const { music } = roomProfiles[room];
  const tasks = tasksOf(room);
  return {
    configId: rooms[room],
    house: houses[house],
    ...tasks,
    available: true,
    needCompleteTasksInRoomsToOpen: [],
    eventRoom: true,
    disableReceiveRewardForTasks: paidByEvent(tasks.tasks),
    mergeGame: board,
    mergeGameTasks: orders,
    ...(looksLike && { useOtherRoomConfigId: rooms[looksLike] }),
    ...(rewardsOf && { relatedEventName: rewardsOf }),
    needFlyToCenterAnimationForTasks: true,
    ...(music && { sounds: { roomMusic: music } }),
  };
}

/**
 * Shows the cups won in the championship, which can't begin before this room is finished. It opens once all
 * available rooms of the story are done, and has prizes like theirs.
 */
const trophyRoom: RoomRecord = {
  configId: rooms.officeTrophy,
  house: houses.office,
  ...tasksOf('officeTrophy'),
  available: true,
  needCompleteTasksInRoomsToOpen: [],
  tasksReward: roomPrizes(1),
  mergeGame: 'main',
  mergeGameTasks: 'officeTrophy',
};

/** Old saves contain its id, but the room was never furnished. */
const closedRoom: RoomRecord = {
  configId: rooms.richladyBedroom,
  house: houses.richlady,
  tasks: {},
  available: false,
  mergeGame: 'main',
  // Required, but never used: nobody can enter this room.
  mergeGameTasks: 'richladyKitchen',
};

export const roomRecords: RoomRecord[] = [
  ...story.map(storyRoom),
  ...(Object.entries(eventRooms) as [DecoratedRoom, EventRoom][]).map(eventRoom),
  trophyRoom,
  closedRoom,
];
