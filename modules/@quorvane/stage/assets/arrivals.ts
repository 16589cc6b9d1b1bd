const arriving = new Set<Promise<unknown>>();

/** Something on the screen is not complete until this is done. */
export function noteArrival(work: Promise<unknown>): void {
  const arrival = work.catch(() => {}).finally(() => arriving.delete(arrival));
  arriving.add(arrival);
}

/** How many things on the screen still lack pictures. */
export const countArriving = (): number => arriving.size;

/** Until the pictures that are on the screen by now can be seen, or can't be had. */
export async function picturesShown(): Promise<void> {
  while (arriving.size > 0) await Promise.all(arriving);
}
