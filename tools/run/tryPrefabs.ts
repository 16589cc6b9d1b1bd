import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parentPort, workerData } from 'node:worker_threads';
import { Built, bundles, downloads, gameSource, lookUpsOf } from '@quorvane/stage';
import { furnished } from '#assets/rooms/roomModules';
import { gameContent } from '#platform/page/gameModules';

/** Addresses of the assets that a prefab or scene looks up, by bundle and path. */
export type PrefabNeeds = Readonly<Record<string, Readonly<Record<string, readonly string[]>>>>;

/** Reads files from the folder that `learnNeeds.ts` passes to this thread, in place of a server. */
const fetch = async (url: string): Promise<Response> => {
  const file = join(workerData, url);
  return existsSync(file) ? new Response(readFileSync(file)) : new Response('', { status: 404 });
};

function needsIn(name: string): PrefabNeeds[string] {
  const bundle = bundles.get(name)!;
  const found: Record<string, readonly string[]> = {};
  for (const path of bundle.paths()) {
    const asset = bundle.get(path);
    if (!(asset instanceof Built)) continue;
    const { needs, tree, isComplete } = lookUpsOf(() => asset.build());
    // Pictures that aren't drawn yet may add more needs, so the game finds these out itself.
    if (tree && isComplete) found[path] = needs;
  }
  return found;
}

/** Builds every prefab, so that the running game doesn't have to do it only to see what to load. */
async function tryPrefabs(): Promise<PrefabNeeds> {
  // The files are on this machine, so nothing has to be spared.
  for (const limits of [downloads.total, downloads.presets.default])
    limits.atOnce = limits.newPerFrame = Number.POSITIVE_INFINITY;
  bundles.setSource(gameSource({ ...gameContent, fetch }));
  const folders = new Set(Object.keys(gameContent.modules).map((file) => file.split('/')[1]!));
  const names = [...folders, ...Object.keys(furnished).map((room) => `room-${room}`)];
  for (const name of names) await (await bundles.load(name)).loadFolder('');
  // Loading has already built some prefabs, and `build` returns these trees first, without looking anything
  // up. So the result of the first round is incomplete, and only the second one counts.
  names.forEach(needsIn);
  return Object.fromEntries(names.map((name) => [name, needsIn(name)]));
}

parentPort!.postMessage(await tryPrefabs());
