import { onReset } from '../frame';
import { NotFoundError } from './BundleSource';
import { isCodeGone } from './codeOnDemand';

/** What a download is for. Scenes and the bundles' file lists come first, preloads last. */
export type DownloadPreset = 'default' | 'scene' | 'bundle' | 'preload';

export interface DownloadLimits {
  atOnce: number;
  newPerFrame: number;
}

interface Queue {
  waiting: (() => void)[];
  running: number;
  /** Started in the current frame. */
  fresh: number;
}

/** Milliseconds. */
const FRAME = 1000 / 60;
const usual = (): DownloadLimits => ({ atOnce: 300, newPerFrame: 30 });

/** How the game uses the network. Start-up code may change every number. */
export const downloads = {
  /** After the first try. */
  retries: 15,
  /** Milliseconds. */
  retryInterval: 1000,
  /** The limits for all presets together. */
  total: usual(),
  presets: { default: usual(), scene: usual(), bundle: usual(), preload: usual() } as Record<
    DownloadPreset,
    DownloadLimits
  >,
};

/** In the order in which they are served: what the player waits for comes before what may be needed later. */
const emptyQueues = (): Record<DownloadPreset, Queue> => ({
  scene: emptyQueue(),
  bundle: emptyQueue(),
  default: emptyQueue(),
  preload: emptyQueue(),
});
let queues = emptyQueues();
/** Whether `beginFrame` has been scheduled. */
let isCounting = false;

/** The numbers of running and failing downloads, and since when nothing has arrived. */
const noDownloads = () => ({ underWay: 0, failing: 0, failingSince: 0 });
let current = noDownloads();

onReset(() => {
  queues = emptyQueues();
  isCounting = false;
  current = noDownloads();
});

/** Whether a request is under way. Downloads that wait for their turn or their next try don't count. */
export const isDownloading = (): boolean => current.underWay > 0;

/** Milliseconds between two checks while waiting. */
const CHECK_INTERVAL = 250;
/** Milliseconds until a failing connection counts as lost. */
const CONNECTION_TIMEOUT = 4000;

/** Whether downloads have been failing for a while, and none has succeeded meanwhile. */
export const isConnectionLost = (): boolean =>
  current.failing > 0 && Date.now() - current.failingSince >= CONNECTION_TIMEOUT;

/** For optional work: resolves when it is done or when the connection is lost. Fails if the work does. */
export async function untilConnectionLost(work: Promise<unknown>): Promise<void> {
  let isOver = false;
  const ended = work.finally(() => {
    isOver = true;
  });
  while (!isOver && !isConnectionLost()) {
    await Promise.race([ended, new Promise((resolve) => setTimeout(resolve, CHECK_INTERVAL))]);
  }
  // The caller goes on without the work, so a later failure of it doesn't matter.
  if (!isOver) ended.catch(() => {});
}

/** Runs the task as soon as the limits allow, and again after a temporary failure. */
export async function download<T>(task: () => Promise<T>, preset: DownloadPreset = 'default'): Promise<T> {
  const queue = queues[preset];
  await new Promise<void>((start) => {
    queue.waiting.push(start);
    startMore();
  });
  try {
    return await withRetries(task);
  } finally {
    queue.running--;
    startMore();
  }
}

async function withRetries<T>(task: () => Promise<T>): Promise<T> {
  // A reset may replace `current` before this download ends.
  const counts = current;
  let hasFailed = false;
  try {
    for (let left = downloads.retries; ; left--) {
      counts.underWay++;
      try {
        const result = await task();
        counts.failingSince = Date.now();
        return result;
      } catch (error) {
        if (left <= 0 || error instanceof NotFoundError || isCodeGone(error)) throw error;
        if (!hasFailed && counts.failing++ === 0) counts.failingSince = Date.now();
        hasFailed = true;
      } finally {
        counts.underWay--;
      }
      await new Promise((resolve) => setTimeout(resolve, downloads.retryInterval));
    }
  } finally {
    if (hasFailed) counts.failing--;
  }
}

function startMore(): void {
  const all = Object.values(queues);
  for (const [preset, queue] of Object.entries(queues)) {
    const limits = downloads.presets[preset as DownloadPreset];
    while (queue.waiting.length > 0 && allows(limits, [queue]) && allows(downloads.total, all)) {
      queue.running++;
      queue.fresh++;
      queue.waiting.shift()!();
    }
  }
  // Doesn't rely on the stage's frames: a game that hasn't started yet must load, too.
  if (isCounting || all.every((queue) => queue.fresh === 0)) return;
  isCounting = true;
  setTimeout(beginFrame, FRAME);
}

function beginFrame(): void {
  isCounting = false;
  for (const queue of Object.values(queues)) queue.fresh = 0;
  startMore();
}

function allows(limits: DownloadLimits, of: readonly Queue[]): boolean {
  const sum = (key: 'running' | 'fresh'): number => of.reduce((total, queue) => total + queue[key], 0);
  return sum('running') < limits.atOnce && sum('fresh') < limits.newPerFrame;
}

function emptyQueue(): Queue {
  return { waiting: [], running: 0, fresh: 0 };
}
