import { config } from '#scripts/configs/config';
import { profileOf } from '#scripts/configs/meta/roomProfiles';
import type { RoomKey } from '#scripts/configs/meta/rooms';

const flat = {
  /**
   * A factor for all sizes. On the floor, things grow from about this size at the back to twice it at the
   * front; on side walls and the ceiling, from 0 to this size.
   */
  factor: 1,
  /** Added to the size on each surface. */
  add: { top: 0, leftSide: 0, rightSide: 0, bottom: 0 },
  /**
   * By how many degrees the lean differs between the two edges of a surface, for things of size 1. Only
   * things with the feature `distortion` lean; there are none yet.
   */
  tilt: { leftSide: 1, rightSide: 1, bottom: 1 },
  /** Beyond these sizes, things on the floor grow and shrink more slowly. */
  band: null as null | { low: number; high: number },
  /** Things on the floor grow exponentially towards the front, not evenly. */
  isFloorSteep: false,
};

export type RoomPerspective = typeof flat;

const special: Partial<Record<RoomKey, Partial<RoomPerspective>>> = {
  officeFrontYard: { isFloorSteep: true },
  frontYardHalloween: { isFloorSteep: true },
  officeStudio: {
    add: { ...flat.add, top: 0.2, rightSide: 0.2 },
    tilt: { leftSide: 1, rightSide: 70, bottom: 200 },
  },
  richladyBathroom: {
    add: { ...flat.add, leftSide: 0.5, rightSide: 0.5 },
    tilt: { leftSide: -2, rightSide: 2, bottom: 1 },
  },
  junkyard: { band: { low: 1, high: 1 } },
  hotelRoom: { band: { low: 0, high: 1.95 } },
};

export function perspectiveOf(roomId: number | undefined): RoomPerspective {
  const key = String(config.meta.rooms[roomId ?? -1]) as RoomKey;
  return { ...flat, factor: profileOf(roomId)?.growth ?? 1, ...special[key] };
}
