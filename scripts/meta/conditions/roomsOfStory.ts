// How far the player has come through the rooms of the story.

import { service } from '#scripts/common/services';
import type { RoomRecord } from '#scripts/configs/meta/roomRecord';
import { rooms } from '#scripts/configs/meta/rooms';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import type { MetaHelper } from '#scripts/legacy/components/services/metaHelper';
import { type Bounds, isWithin, withoutZeros } from './bounds';
import { ConditionWithOptions, MetaCondition } from './MetaCondition';

interface IntroductionOptions extends Bounds {
  userStorage: Pick<UserStorage, 'getTutorial'>;
}

/**
 * How far the story of the early rooms has come. They share one counter, which is below 0 in the first.
 * Not used yet.
 */
export class MetaTutorialStepCondition extends ConditionWithOptions<IntroductionOptions> {
  override check(): boolean {
    return isWithin(this.options.userStorage.getTutorial() ?? Number.NaN, this.options);
  }
}

interface LastOpenRoomRankOptions extends Bounds {
  roomMetaHelper: Pick<MetaHelper, 'getLastOpenRoom'>;
}

/** The rank of the latest room that the player has opened lies within the bounds. */
export class LastOpenRoomRankCondition extends ConditionWithOptions<LastOpenRoomRankOptions> {
  override check(): boolean {
    const rank = this.options.roomMetaHelper.getLastOpenRoom()?.rank ?? Number.NaN;
    return isWithin(rank, withoutZeros(this.options));
  }
}

type Rooms = Pick<MetaHelper, 'getLastOpenRoom' | 'getActualRoomsInfo'>;

/** After the player's latest room, the game has no other one, or doesn't offer it yet. */
export class LastRoomCondition extends ConditionWithOptions<{ metaHelper: Rooms }> {
  override check(): boolean {
    const last = this.options.metaHelper.getLastOpenRoom();
    if (!last) return false;
    const next = this.options.metaHelper
      .getActualRoomsInfo()
      .find(({ roomId }) => roomId === last.nextRoomId);
    return !next?.isAvailable;
  }
}

/** The player can open another room. */
export class ShowNewRoomAvailableWindowCondition extends MetaCondition {
  override check(): boolean {
    const { lastRoom, nextOpenRoom } = service('metaHelper').getAvailableRoomToOpen();
    return Boolean(lastRoom && nextOpenRoom);
  }
}

interface AllRoomsCompletedOptions {
  config: { readonly meta: { readonly roomsConfig: Readonly<Record<number, RoomRecord>> } };
  metaHelper: Pick<MetaHelper, 'getRoomInfo'>;
  userStorage: Pick<UserStorage, 'getRoomByConfigId'>;
}

/**
 * The player has finished every room of the story that the game offers now. Rooms that an event or a date
 * blocks don't count.
 */
export class AllRoomsCompletedCondition extends ConditionWithOptions<AllRoomsCompletedOptions> {
  override check(): boolean {
    const { config, metaHelper, userStorage } = this.options;
    const isDone = ({ configId }: RoomRecord): boolean => {
      const room = userStorage.getRoomByConfigId(configId) || undefined;
      return Boolean(room?.opened && room.tasksComplete && room.tasksAwardReceived);
    };
    // Checked all the time, so it stops at the first unfinished room.
    return Object.values(config.meta.roomsConfig)
      .filter((room) => room.rank && !room.eventRoom)
      .every((room) => isDone(room) || !metaHelper.getRoomInfo(room).isAvailable);
  }
}

type Needs = Pick<UserStorage, 'getNeededMoneyToCompleteTasks'>;

/**
 * The player could pay for all rooms of the story and still have what a new player begins with. Not used yet.
 */
export class EnoughMoneyForCompleteAllMetaTasksCondition extends ConditionWithOptions<{
  userStorage: Needs;
}> {
  override check(): boolean {
    return this.options.userStorage.getNeededMoneyToCompleteTasks() === 0;
  }
}

interface MoneyLeftOptions extends Bounds {
  userStorage: Pick<UserStorage, 'getNeededMoneyToCompleteTasks'>;
  withEventRooms?: boolean;
}

/**
 * How much money the player lacks for all rooms of the story and what a new player begins with. Not used yet.
 */
export class MoneyLeftToCompleteAllMetaTasksCondition extends ConditionWithOptions<MoneyLeftOptions> {
  override check(): boolean {
    const { userStorage, withEventRooms = false } = this.options;
    return isWithin(userStorage.getNeededMoneyToCompleteTasks(withEventRooms), this.options);
  }
}

type Progress = Pick<UserStorage, 'getTutorial' | 'getNeededMoneyToCompleteRoomTasks'>;

/** The player may open the journal soon: he is past the first room, or has the money to finish it. */
export class JournalPreloadCondition extends ConditionWithOptions<{ userStorage: Progress }> {
  override check(): boolean {
    const { userStorage } = this.options;
    return (
      (userStorage.getTutorial() ?? -1) >= 0 ||
      userStorage.getNeededMoneyToCompleteRoomTasks(rooms.officeFrontYard) <= 0
    );
  }
}
