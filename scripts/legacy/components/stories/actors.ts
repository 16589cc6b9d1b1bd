import { globalEvents } from '@quorvane/stage';
import { RoomSceneEvents } from '#scripts/common/RoomSceneEvents';
import { config } from '#scripts/configs/config';
import type { SpecialItemName } from '#scripts/configs/meta/specialItems';
import type { characterItemMetaComponent } from '../meta/items/characterItemMetaComponent';
import type { LockedData } from '../meta/items/RoomItemRecord';

type NameIn<T> = T extends `Character_${infer Name}` ? Name : never;

export type Actor = NameIn<SpecialItemName> | 'Farm_Competition_Horse_0';

/** Where and how a character stands, in the room's own units. It is saved with the room. */
export interface Pose {
  readonly position?: { readonly x: number; readonly y: number };
  /** How large the character looks from where it stands. */
  readonly scaleRatio?: number;
  /** 1 as drawn, -1 mirrored. Other numbers also change the width. */
  readonly scaleX?: number;
}

export const at = (x: number, y: number, scaleRatio: number, scaleX: number): Pose => ({
  position: { x, y },
  scaleRatio,
  scaleX,
});

export const asDrawn: Pose = { scaleX: 1 };
export const mirrored: Pose = { scaleX: -1 };

export function idOf(actor: Actor): number {
  const name = actor === 'Farm_Competition_Horse_0' ? actor : (`Character_${actor}` as SpecialItemName);
  return Number(config.meta.items[name]);
}

export function find(actor: Actor): characterItemMetaComponent | null {
  let found: characterItemMetaComponent | null = null;
  globalEvents.emit(RoomSceneEvents.GET_CHARACTER, idOf(actor), (character: characterItemMetaComponent) => {
    found = character;
  });
  return found;
}

/** Puts the character into the pose. What the pose leaves out stays as it is. */
export function take(actor: Actor, { position, ...size }: Pose): void {
  const character = find(actor);
  if (!character) return;
  if (character.data) Object.assign(character.data, size, position && { position: { ...position } });
  character.updateState();
}

export function setLocks(actor: Actor, locks: LockedData): void {
  const data = find(actor)?.data;
  if (data) data.lockedData = { ...data.lockedData, ...locks };
}
