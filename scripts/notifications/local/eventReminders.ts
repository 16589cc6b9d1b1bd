// Reminders of timed events that begin or are nearly over.

import type { DI } from '@quorvane/corebits';
import { LocalNotificationHandler, type LocalNotificationMessage } from '@quorvane/hostlink';
import { config } from '#scripts/configs/config';
import { EventNames } from '#scripts/configs/event-games/EventNames';
import { textKeys } from '#scripts/configs/textKeys';
import { timerHelper } from '#scripts/legacy/components/services/timerHelper';
import type { EventGame } from '#scripts/meta/modules/events/EventGame';
import type { EventGameManager } from '#scripts/meta/modules/events/EventGameManager';

const { tuesday, thursday, friday, sunday } = config.general.daysOfWeek;

interface Options {
  di: Pick<DI, 'create'>;
  message?: LocalNotificationMessage;
}

/** Base of the reminders of timed events. None is planned for a time that has already passed. */
class EventLocalNotificationHandler extends LocalNotificationHandler {
  private readonly di: Options['di'];

  constructor({ di, message }: Options) {
    super({ message });
    this.di = di;
  }

  /** Returns null if the event is switched off or unknown. */
  protected getEvent(name: string): EventGame | null {
    const event = this.di.create<EventGameManager>('EventGameManager').getEventByName(name);
    return event?.enabled ? event : null;
  }

  protected isChampionshipAvailable(): boolean {
    return this.getEvent(EventNames.CHAMPIONSHIP)?.availableCondition?.check() ?? false;
  }
}

/** Milliseconds. */
const INVITATION_DELAY = 300_000;

/** Invites the player to the championship. Not used yet. */
export class ChampionshipLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 30;

  override async handle() {
    const isRunning = this.getEvent(EventNames.CHAMPIONSHIP)?.isActive;
    if (!this.message || !this.isChampionshipAvailable() || isRunning) return false;
    // Uses one of two sets of texts, so that the invitation doesn't get stale.
    const id = Math.random() < 0.5 ? 30 : 31;
    const [ticker, title, text] = (['ticker', 'title', 'text'] as const).map((part) =>
      textKeys.reminder(id, part),
    );
    Object.assign(this.message, { ticker, title, text });
    return this.remindIn(INVITATION_DELAY);
  }
}

/**
 * Not for players who can join the championship. The days in this reminder and the next one aren't those of
 * the event's page, by which it runs from Monday to Wednesday. Not used yet.
 */
export class CashDashStartLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 40;

  override async handle() {
    const event = this.getEvent(EventNames.CASH_DASH);
    if (!event || event.isActive || this.isChampionshipAvailable()) return false;
    return this.remindAt(
      timerHelper.getDateByDayOfWeek({ dayOfWeek: tuesday, hourOfDay: 10, nextIfLate: true }),
    );
  }
}

const THREE_HOURS = 3 * 3_600_000;

/** Not used yet. */
export class CashDashFinishLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 41;

  override async handle() {
    if (!this.getEvent(EventNames.CASH_DASH)?.isActive || this.isChampionshipAvailable()) return false;
    const end = timerHelper.getDateByDayOfWeek({ dayOfWeek: thursday, hourOfDay: 10 });
    return this.remindIn(end.getTime() - Date.now() - THREE_HOURS);
  }
}

export class DailyTasksStartLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 50;

  override async handle() {
    if (!this.getEvent(EventNames.DAILY_TASKS)) return false;
    return this.remindAt(timerHelper.getDateByDayOfWeek({ hourOfDay: 10 }));
  }
}

/** The tasks end at ten the next morning. */
export class DailyTasksFinishLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 51;

  override async handle() {
    if (!this.getEvent(EventNames.DAILY_TASKS)?.isActive) return false;
    return this.remindAt(timerHelper.getDateByDayOfWeek({ hourOfDay: 21 }));
  }
}

const DAY = 24 * 3_600_000;

export class EasterFinishLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 61;

  override async handle() {
    const event = this.getEvent(EventNames.EASTER);
    return event?.isActive ? this.remindIn((event.timeLeftForEnd || 0) - DAY) : false;
  }
}

/** The event itself doesn't start any more, but the dice boards that replaced it begin at the same time. */
export class BoardGameStartLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 70;

  override async handle() {
    if (!this.getEvent(EventNames.BOARD_GAME)) return false;
    return this.remindAt(timerHelper.getDateByDayOfWeek({ dayOfWeek: friday, hourOfDay: 10 }));
  }
}

export class BoardGameFinishLocalNotificationHandler extends EventLocalNotificationHandler {
  static override readonly ID = 71;

  override async handle() {
    if (!this.getEvent(EventNames.BOARD_GAME)?.isActive) return false;
    // Weeks begin on Sunday, so on all other days this time has passed, and no reminder is planned.
    return this.remindAt(timerHelper.getDateByDayOfWeek({ dayOfWeek: sunday, hourOfDay: 10 }));
  }
}
