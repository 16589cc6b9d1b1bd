import { globalEvents, onReset, SystemEvent, system } from '@quorvane/stage';
import { BY_MESSAGE, BY_NAME } from '#scripts/configs/constants/ErrorEventsBlackList';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { report as sendStatistics } from '../ask';
import { GameEvents } from '../GameEvents';

interface ErrorRecord {
  name: unknown;
  message: unknown;
  stack: unknown;
  userId?: string | number | null;
}

/** Errors reported in this run. The same error is reported only once. */
const reported = new Set<string>();

/** An error whose text changes each time could come in every frame. */
const MAX_SENT = 100;
/** What the statistics have got in this run. A room or an event may fail anew at each check. */
const sent = new Set<string>();

onReset(() => {
  reported.clear();
  sent.clear();
});

function sendError(error: unknown): void {
  const { name, message, stack } = (error ?? {}) as Partial<ErrorRecord>;
  const isForeign = BY_NAME.includes(`${name}`) || BY_MESSAGE.some((text) => `${message}`.includes(text));
  const key = [name, message, stack].join();
  if (isForeign || sent.has(key) || sent.size >= MAX_SENT) return;
  sent.add(key);
  sendStatistics('game:error', { name, message, stack });
}

/** From now on, emits `GameEvents.ERROR` for every unhandled error, and sends the game's own to the statistics. */
export function reportErrors(userStorage: Pick<UserStorage, 'inited' | 'getId'>): void {
  globalEvents.on(GameEvents.ERROR, sendError);
  const report = ({ name, message, stack }: ErrorRecord, isUncaught: boolean): void => {
    const key = [name, message, stack].map(String).join('');
    if (reported.has(key)) return;
    reported.add(key);
    const record: ErrorRecord = { name, message, stack };
    if (userStorage.inited) record.userId = userStorage.getId();
    globalEvents.emit(GameEvents.ERROR, record, isUncaught);
  };
  system.events.on(
    SystemEvent.ERROR,
    (message: string, source = '', line = 0, column = 0, error: unknown = null, isTextual = false) => {
      if (isTextual) report(errorFromText(message), true);
      else if (typeof error === 'object' && error !== null) report(error as ErrorRecord, true);
      else report({ name: message, message, stack: placeOf(source, line, column) }, true);
    },
  );
  system.events.on(SystemEvent.UNHANDLED_REJECTION, ({ type, reason }: PromiseRejectionEvent) => {
    // Other people's scripts may reject with a mere text.
    const error = typeof reason === 'string' ? { message: reason } : reason;
    const { message, stack } = (error ?? {}) as Partial<ErrorRecord>;
    // Only errors outside promises count as uncaught.
    report({ name: type, message, stack }, false);
  });
}

function placeOf(source: unknown, line: unknown, column: unknown): string {
  return source ? `${source} - ${line} - ${column}` : '<anonymous>';
}

/**
 * Some platforms hand over an error as one text: its message, then the lines of its stack. The name is not in
 * it, so all of them count as a `TypeError`.
 */
function errorFromText(text: string): ErrorRecord {
  const [message = '', ...stack] = text
    .trim()
    .split('\n')
    .map((line) => line.trim());
  return { name: 'TypeError', message, stack: stack.filter(Boolean).join('\n') };
}
