import { SystemEvent, system } from '../view';
import type { DecodeRequest, DecodeResult, Strip } from './decodeWorker';
import workerFile from './decodeWorker?worker&url';

/** Milliseconds. No phone takes that long for a picture. */
const MAX_SILENCE = 30_000;

let worker: Worker | null = null;
let lastId = 0;
const waiting = new Map<number, { request: DecodeRequest; resolve(answer: DecodeResult): void }>();
let silence: ReturnType<typeof setTimeout> | undefined;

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
  const request = { id: ++lastId, file, width, height, strip };
  const answered = new Promise<DecodeResult>((resolve) => waiting.set(request.id, { request, resolve }));
  worker.postMessage(request);
  watch();
  const answer = await answered;
  if ('failure' in answer) throw new Error(answer.failure);
  return answer.strips;
}

function watch(): void {
  clearTimeout(silence);
  if (waiting.size > 0) silence = setTimeout(renew, MAX_SILENCE);
}

/** iPhones end the workers of a hidden page without telling anybody. Also, the worker's file may never come. */
function renew(): void {
  worker?.terminate();
  worker = null;
  watch();
  for (const { request } of waiting.values()) {
    worker ??= start();
    worker.postMessage(request);
  }
}

system.events.on(SystemEvent.SHOW, renew);

function start(): Worker {
  const started = new Worker(workerFile, { type: 'module' });
  started.onmessage = ({ data }: MessageEvent<DecodeResult>) => {
    waiting.get(data.id)?.resolve(data);
    waiting.delete(data.id);
    watch();
  };
  // The worker couldn't be loaded or has broken. Callers that are waiting may try again with a new one.
  started.onerror = ({ message }) => {
    worker = null;
    started.terminate();
    // The browser may keep the login page of a network in place of the file, and for weeks.
    fetch(workerFile, { cache: 'reload' }).catch(() => {});
    for (const [id, { resolve }] of waiting)
      resolve({ id, failure: message || 'The unpacker could not start' });
    waiting.clear();
  };
  return started;
}
