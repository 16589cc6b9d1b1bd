import { type ArtIndex, storage } from '@quorvane/stage';

/** The room in which everybody begins. */
const ROOM = 'room-officeFrontYard';
/** Browsers send only six requests to a server at once, and the sign-in must not wait behind these. */
const MAX_REQUESTS = 2;

/**
 * Resolves as soon as the file with the game's code has arrived. The browser then takes a while to read and
 * run it.
 */
const codeLoaded = (): Promise<void> =>
  new Promise((resolve) => {
    const onEntries = (list: PerformanceObserverEntryList, observer: PerformanceObserver): void => {
      if (!list.getEntries().some(({ name }) => /\/game-[^/]*\.js$/.test(name))) return;
      observer.disconnect();
      resolve();
    };
    new PerformanceObserver(onEntries).observe({ type: 'resource', buffered: true });
  });

/** Returns the pictures with what is visible in the room at the beginning, the largest file first. */
async function findPictures(): Promise<string[]> {
  const folder = `/art/${ROOM}`;
  const { atlases = [], needs }: ArtIndex = await (await fetch(`${folder}/index.json`)).json();
  const shown = new Set(needs?.['room']);
  return atlases
    .filter(({ frames }) => Object.keys(frames).some((path) => shown.has(`${ROOM}/${path}`)))
    .sort((a, b) => b.bytes - a.bytes)
    .map(({ image }) => `${folder}/${image}`);
}

/**
 * Loads the pictures of the first room for new players while the game's code is read and run, when the
 * connection would be idle. What fails is requested again when it is needed.
 */
export async function fetchFirstRoom(): Promise<void> {
  // A stored language means that somebody has played here before.
  if (storage.get('language') !== null) return;
  const [pictures] = await Promise.all([findPictures(), codeLoaded()]);
  const fetchInTurn = async (): Promise<void> => {
    // The game then finds them in the browser's cache. As it requests them as a `blob`, a preloading `<link>`
    // would only cause warnings.
    for (let next = pictures.shift(); next; next = pictures.shift()) await (await fetch(next)).blob();
  };
  await Promise.all(Array.from({ length: MAX_REQUESTS }, fetchInTurn));
}
