import type { EventKey } from '@quorvane/corebits';
import { ActionCaller, type ActionManager } from '@quorvane/playrig';
import { globalEvents } from '@quorvane/stage';
import type { EventGame } from '../modules/events/EventGame';

type Run = (options: never) => unknown;
type Options = Record<string, unknown>;

/** Creates an action manager that records what is run; a test can add what an action does. */
export function watchActions() {
  const ran: string[] = [];
  const optionsOf: Record<string, Options> = {};
  const plays: Record<string, Run> = {};
  const actionManager = {
    async run(key: string, options: Options = {}) {
      ran.push(key);
      optionsOf[key] = options;
      await plays[key]?.(options as never);
    },
  } as ActionManager;
  return {
    ran,
    /** The options of each action's last run, by name. */
    optionsOf,
    /** What an action does when it runs, by name. */
    plays,
    actionManager,
    /** Builds a caller from `[slot, action]` pairs; a plain string names both the slot and the action. */
    callerOf: (...slots: (string | [slot: EventKey, action: string])[]) =>
      new ActionCaller({
        actionManager,
        actions: slots.map((slot) => (typeof slot === 'string' ? ([slot, slot] as const) : slot)),
      }),
  };
}

/**
 * Creates an event that keeps its parameters in `params` and lists what it saves in `saves`. `members` are
 * added to it, or replace its own.
 */
export function fakeEvent<Event = EventGame>(config: object = {}, members: object = {}) {
  const params: Record<string, unknown> = {};
  const saves: string[] = [];
  const event = {
    eventName: 'party',
    isActive: true,
    // No end date is stored.
    endDate: new Date(Number.NaN),
    data: { params },
    config,
    getParam: (name: string) => params[name],
    setParam(name: string, value: unknown, save = true) {
      params[name] = value;
      if (save) saves.push(name);
    },
    syncData: () => void saves.push('record'),
    ...members,
  };
  return { event: event as unknown as Event, params, saves };
}

/** Lists the global events with their plain arguments, and calls every callback in them at once. */
export function recordEvents(...names: string[]) {
  const heard: string[] = [];
  const owner = {};
  for (const name of names) {
    globalEvents.on(
      name,
      (...args: unknown[]) => {
        const plain = args.filter((arg) => typeof arg !== 'function' && !isRecord(arg));
        heard.push([name, ...plain].join(' '));
        for (const arg of args) {
          const answer = isRecord(arg) ? (arg as { onEnd?: unknown }).onEnd : arg;
          if (typeof answer === 'function') answer();
        }
      },
      owner,
    );
  }
  return { heard, stop: () => globalEvents.offOwner(owner) };
}

const isRecord = (value: unknown): boolean =>
  typeof value === 'object' && value !== null && !Array.isArray(value);
