import type { DecodeRequest, DecodeResult, Strip } from './decodeWorker';
import workerFile from './decodeWorker?worker&url';

let worker: Worker | null = null;
let lastId = 0;
const waiting = new Map<number, (answer: DecodeResult) => void>();

/** Whether an image is being unpacked. */
export const isDecoding = (): boolean => waiting.size > 0;

/** Unpacks an image into strips of `strip` rows, from the top. A worker does it, so that the game goes on. */
export async function decodeImage(
  file: Blob,
  width: number,
  height: number,
  strip: number,
): Promise<Strip[]> {
  worker ??= start();
  const id = ++lastId;
  const answered = new Promise<DecodeResult>((resolve) => waiting.set(id, resolve));
  worker.postMessage({ id, file, width, height, strip } satisfies DecodeRequest);
  const answer = await answered;
  if ('failure' in answer) throw new Error(answer.failure);
  return answer.strips;
}

function start(): Worker {
  const started = new Worker(workerFile, { type: 'module' });
  started.onmessage = ({ data }: MessageEvent<DecodeResult>) => {
    waiting.get(data.id)?.(data);
    waiting.delete(data.id);
  };
  // The worker couldn't be loaded or has broken. Callers that are waiting may try again with a new one.
  started.onerror = ({ message }) => {
    worker = null;
    started.terminate();
    // The browser may keep the login page of a network in place of the file, and for weeks.
    fetch(workerFile, { cache: 'reload' }).catch(() => {});
    for (const [id, answer] of waiting) answer({ id, failure: message || 'The unpacker could not start' });
    waiting.clear();
  };
  return started;
}
