import os from 'node:os';

/** In gigabytes. Containers often see all cores of a large machine, but get only a little of its memory. */
export const memory =
  Math.min(os.totalmem(), process.constrainedMemory?.() || Number.POSITIVE_INFINITY) / 2 ** 30;

/** How many workers there is room for: one for each core, if each can have this many gigabytes. */
export const countWorkers = (gigabytes) =>
  Math.max(1, Math.min(os.availableParallelism(), Math.floor(memory / gigabytes)));
