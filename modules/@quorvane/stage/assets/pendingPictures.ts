const arriving = new Set<Promise<unknown>>();

/** Registers work without which something on the screen isn't complete. */
export function noteArrival(work: Promise<unknown>): void {
  const arrival = work.catch(() => {}).finally(() => arriving.delete(arrival));
  arriving.add(arrival);
}

/** How many things on the screen still lack pictures. */
export const countArriving = (): number => arriving.size;

/**
 * Resolves when everything that lacks pictures now has them or can't get them. What appears meanwhile isn't
 * awaited.
 */
export async function currentPicturesShown(): Promise<void> {
  await Promise.all(arriving);
}

/**
 * Resolves when everything on the screen has its pictures or can't get them, including what appears
 * meanwhile.
 */
export async function picturesShown(): Promise<void> {
  while (arriving.size > 0) await Promise.all(arriving);
}
