const arriving = new Set<Promise<unknown>>();

/** Registers work without which something on the screen isn't complete. */
export function noteArrival(work: Promise<unknown>): void {
  const arrival = work.catch(() => {}).finally(() => arriving.delete(arrival));
  arriving.add(arrival);
}

/** How many things on the screen still lack pictures. */
export const countArriving = (): number => arriving.size;

/** Like `picturesShown`, but doesn't wait for what appears meanwhile. */
export async function currentPicturesShown(): Promise<void> {
  await Promise.all(arriving);
}

/** Resolves when everything on screen, also what appears meanwhile, has its pictures or can't get them. */
export async function picturesShown(): Promise<void> {
  while (arriving.size > 0) await Promise.all(arriving);
}
