import type { InstalledBridge } from '@quorvane/hostlink';
import {
  type Backing,
  bundles,
  director,
  errorHook,
  gameSource,
  lookAway,
  storage,
  system,
} from '@quorvane/stage';
import { browserBridge } from '#platform/bridge/browserBridge';
import { gameContent } from '#platform/page/gameModules';
import { finishedRoom, type PlayerOptions, readyPlayer } from '#platform/page/readyPlayer';
import { startGame } from '#platform/page/startGame';
import { config } from '#scripts/configs/config';
import { resourcesEnum } from '#scripts/configs/general/resourcesEnum';
import { rooms } from '#scripts/configs/meta/rooms';
import { writeDeviceRecords } from '#scripts/data-storage/deviceRecords';
import type { SavedData } from '#scripts/legacy/components/saved-data/SavedData';

export { Player } from './Player';
export { lookAway };

export interface Phone {
  /** What is stored on the phone. */
  texts: Backing;
  services: InstalledBridge;
  /** Called with every error, even if the game goes on. */
  onFault(error: unknown): void;
  /** Called when the game wants to restart or to be closed. */
  onRestart(): void;
}

/** Starts the game as on a player's phone, but without a screen. */
export function begin({ texts, services, onFault, onRestart }: Phone): void {
  storage.setBacking(texts);
  Object.assign(browserBridge, services);
  Object.assign(system, { openUrl() {}, restart: onRestart, exit: onRestart });
  errorHook.on(onFault);
  bundles.setSource(gameSource(gameContent));
  startGame().catch(onFault);
}

export const advance = (seconds: number): void => director.advance(seconds);

function roomsBefore(room: number): NonNullable<SavedData['rooms']> {
  const { roomsConfig } = config.meta;
  // The trophy room has no rank, but comes after all rooms that have one.
  const { rank = room === rooms.officeTrophy ? Number.POSITIVE_INFINITY : 0 } = roomsConfig[room]!;
  const earlier = Object.values(roomsConfig).filter((other) => other.rank && other.rank < rank);
  return Object.fromEntries(earlier.map(({ configId }) => [`room${configId}`, finishedRoom(configId)]));
}

export interface Settlement extends PlayerOptions {
  /** The player's level, 1 by default. With a level, he has only had the `FIRST_LESSONS` of the board. */
  level?: number;
}

/** Lessons of the first room. */
const FIRST_LESSONS = ['start', 'moreFromCase', 'firstTaskMoney', 'secondTaskMoney', 'storage'];

/** Puts a player who has come as far as this room on the phone. */
export function settleIn(texts: Backing, room: number, { level, ...beginning }: Settlement): void {
  storage.setBacking(texts);
  // The record gets its id from the backend, which doesn't know it yet.
  const { id: _, ...record } = readyPlayer(room, beginning);
  record.rooms = { ...roomsBefore(room), ready: record.rooms!['ready']! };
  if (level) {
    record.resources![resourcesEnum.experienceLevel] = level;
    record.mergeGames!['main']!.completedTutorials = FIRST_LESSONS;
  }
  writeDeviceRecords({
    [`user-${config.currentAppPlatform}`]: { ...record, createdAt: Date.now(), _updateCount: 1 },
  });
}
