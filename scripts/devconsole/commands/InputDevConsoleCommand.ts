import type { Getter } from '@quorvane/corebits';
import { DevConsoleCommand, InputCallbackDevConsoleCommand } from '@quorvane/playrig/devconsole';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';

/** The most that can be given or set at once. */
const MAX_AMOUNT = 1_000_000;

/** "No number recognised". */
const NOT_A_NUMBER = 'Не удалось распознать число';

/**
 * As lenient as testers are used to: "12 pieces" is 12, and "0x10" is 16. `min` and `max` only have an effect
 * together.
 */
function integerOf(text: string, min?: number, max?: number): number {
  const number = Number.parseInt(text, /^\s*[+-]?0x/i.test(text) ? 16 : 10);
  if (Number.isNaN(number)) throw new Error(NOT_A_NUMBER);
  return min === undefined || max === undefined ? number : Math.min(Math.max(number, min), max);
}

export const amountOf = (text: string): number => integerOf(text, 0, MAX_AMOUNT);

/** Like `Number`, but throws if the result isn't a finite number. */
export function numberOf(text: string): number {
  const number = Number(text);
  if (!Number.isFinite(number)) throw new Error(NOT_A_NUMBER);
  return number;
}

export interface InputOptions {
  placeholder?: string;
  /** Run around `_onInput`. */
  before?: DevConsoleCommand;
  after?: DevConsoleCommand;
}

/** Asks for a text and passes it to `_onInput`. */
export abstract class InputDevConsoleCommand extends InputCallbackDevConsoleCommand {
  constructor({ placeholder, before, after }: InputOptions = {}) {
    super({ placeholder, before, after, callback: (text) => this._onInput(text) });
  }

  protected abstract _onInput(text: string): unknown;

  protected _parseInt(text: string, min?: number, max?: number): number {
    return integerOf(text, min, max);
  }
}

export interface EventGameInputOptions<Event extends EventGame = EventGame> extends InputOptions {
  eventGameGetter: Getter<readonly Event[]>;
}

function firstOf<Event extends EventGame>(getter: Getter<readonly Event[]>): Event {
  const [event] = getter.get();
  if (!event) throw new Error('No event game');
  return event;
}

/** Works on the first event that the getter finds when the command is created. Not used yet. */
export abstract class EventGameGetterDevConsoleCommand<
  Event extends EventGame = EventGame,
> extends DevConsoleCommand {
  protected readonly _eventGame: Event;

  constructor({ eventGameGetter }: Pick<EventGameInputOptions<Event>, 'eventGameGetter'>) {
    super();
    this._eventGame = firstOf(eventGameGetter);
  }
}

/** Works on the first event that the getter finds when the text has been typed. */
export abstract class EventGameGetterInputDevConsoleCommand<
  Event extends EventGame = EventGame,
> extends InputDevConsoleCommand {
  private readonly eventGameGetter: Getter<readonly Event[]>;

  constructor({ eventGameGetter, ...input }: EventGameInputOptions<Event>) {
    super(input);
    this.eventGameGetter = eventGameGetter;
  }

  protected _getEventGame(): Event {
    return firstOf(this.eventGameGetter);
  }
}
