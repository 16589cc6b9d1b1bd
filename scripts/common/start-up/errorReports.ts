import { globalEvents, onReset, SystemEvent, system } from '@quorvane/stage';
import type { UserStorage } from '#scripts/legacy/components/saved-data/userStorage';
import { GameEvents } from '../GameEvents';

interface ErrorRecord {
  name: unknown;
  message: unknown;
  stack: unknown;
  userId?: string | number | null;
}

/** Errors reported in this run. The same error is reported only once. */
const reported = new Set<string>();
onReset(() => reported.clear());

/** Emits `GameEvents.ERROR` for every unhandled error from now on. Only the tests' `inspectGame` listens. */
export function reportErrors(userStorage: Pick<UserStorage, 'inited' | 'getId'>): void {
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
  system.events.on(SystemEvent.UNHANDLED_REJECTION, (event: PromiseRejectionEvent) => {
    const { message, stack } = (event.reason ?? {}) as Partial<ErrorRecord>;
    // Only errors outside promises count as uncaught.
    report({ name: event.type, message, stack }, false);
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
