const arriving = new Set<Promise<unknown>>();

/** Something on the screen is not complete until this is done. */
export function noteArrival(work: Promise<unknown>): void {
  const arrival = work.catch(() => {}).finally(() => arriving.delete(arrival));
  arriving.add(arrival);
}

/** How many things on the screen still lack pictures. */
export const countArriving = (): number => arriving.size;

/** Until what lacks pictures by now has them, or can't have them. Whatever comes up meanwhile isn't waited for. */
export async function presentPicturesShown(): Promise<void> {
  await Promise.all(arriving);
}

/** Until everything on the screen has its pictures, or can't have them, also what comes up meanwhile. */
export async function picturesShown(): Promise<void> {
  while (arriving.size > 0) await Promise.all(arriving);
}
