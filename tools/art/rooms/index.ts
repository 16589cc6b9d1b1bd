import { existsSync, readdirSync } from 'node:fs';
import type { SkeletonFile } from '@quorvane/stage';
import type { RoomDesign } from '#assets/rooms/art/design';
import { rooms } from '#scripts/configs/meta/rooms';
import type { BundleRecipes } from '../recipe';
import type { Picture } from '../ui/draw';
import type { Builds } from './builds/kit';
import { roomPictures } from './kit/pictures';
import type { StandingPerson } from './kit/scene';

/** What is read from a room's `art` folder. Each file can be missing. */
interface RoomArt {
  'design.ts': { design: RoomDesign };
  /** Builds that only this room needs, as `own/<name>`. */
  'builds.ts': { builds: Builds };
  /** What the room's own code shows. Rooms without a `design.ts` have all their pictures here. */
  'scenery.ts': { pictures?(): Record<string, Picture>; skeletons?: Record<string, SkeletonFile> };
}

const assets = new URL('../../../assets/', import.meta.url);

async function load<File extends keyof RoomArt>(
  bundle: string,
  file: File,
): Promise<RoomArt[File] | undefined> {
  const url = new URL(`${bundle}/art/${file}`, assets);
  return existsSync(url) ? import(/* @vite-ignore */ url.href) : undefined;
}

async function roomSet(bundle: string): Promise<BundleRecipes> {
  const [designed, own, scenery] = await Promise.all([
    load(bundle, 'design.ts'),
    load(bundle, 'builds.ts'),
    load(bundle, 'scenery.ts'),
  ]);
  const pictures = { ...(designed && roomPictures(designed.design, own?.builds)), ...scenery?.pictures?.() };
  return { bundle, pictures, ...(scenery?.skeletons && { skeletons: scenery.skeletons }) };
}

/** Loads a designed room with the people who stand in it, and the guests who only come with the story. */
export async function loadRoom(
  bundle: string,
): Promise<{ design: RoomDesign; builds: Builds; people: readonly StandingPerson[] }> {
  const [designed, own] = await Promise.all([load(bundle, 'design.ts'), load(bundle, 'builds.ts')]);
  if (!designed) throw new Error(`assets/${bundle}/art/design.ts is missing`);
  const { design } = designed;
  const { guests = {} } = design;
  const people = Object.entries({ ...design.people, ...guests }).map(([name, at]) => ({
    // Robin's pictures are called Rirov.
    name: name === 'Robin' ? 'Rirov' : name,
    at,
    isGuest: name in guests,
  }));
  return { design, builds: own?.builds ?? {}, people };
}

/** Returns the rooms' folders in `assets`, each of which is a bundle. */
const bundles = (): string[] => readdirSync(assets).filter((name) => name.startsWith('room-'));

const allRooms = Object.keys(rooms);

/** Returns the keys of all rooms that have a `design.ts`, in the order of their numbers. */
export const designedRooms = (): string[] =>
  bundles()
    .filter((bundle) => existsSync(new URL(`${bundle}/art/design.ts`, assets)))
    .map((bundle) => bundle.replace('room-', ''))
    .sort((a, b) => allRooms.indexOf(a) - allRooms.indexOf(b));

export const roomSets = (): Promise<BundleRecipes[]> => Promise.all(bundles().map(roomSet));
