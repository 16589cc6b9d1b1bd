import { EventObject } from '@quorvane/corebits';
import type { LocalNotificationHandler, LocalNotificationHandlers } from './LocalNotificationHandler';
import type { LocalNotificationProvider } from './LocalNotificationProvider';

interface Options {
  provider: LocalNotificationProvider;
  handlers: LocalNotificationHandlers;
}

/** Schedules the reminders that its handlers ask for. */
export class LocalNotificationService extends EventObject {
  static readonly EVENT_INITED = 'inited';

  protected readonly provider: LocalNotificationProvider;
  protected readonly handlers: readonly LocalNotificationHandler[];
  private isInitialized = false;

  constructor({ provider, handlers }: Options) {
    super();
    this.provider = provider;
    this.handlers = handlers.handlers;
  }

  async init(): Promise<void> {
    await this.provider.init();
    this.isInitialized = true;
    await this.events.emit(LocalNotificationService.EVENT_INITED);
  }

  async isAvailable(): Promise<boolean> {
    return this.isInitialized && this.handlers.length > 0 && this.provider.isAvailable();
  }

  /**
   * Reschedules all reminders. If a handler fails, its old reminder stays, and the call fails after the
   * others are done.
   */
  async handle(): Promise<void> {
    this.checkInitialized();
    const plans = await Promise.allSettled(this.handlers.map((handler) => this.plan(handler)));
    for (const plan of plans) if (plan.status === 'rejected') throw plan.reason;
  }

  /** Cancels all reminders. */
  async unhandle(): Promise<void> {
    this.checkInitialized();
    for (const { id } of this.handlers) this.send(this.provider.cancel(id));
  }

  protected checkInitialized(): void {
    if (!this.isInitialized) throw new Error('localNotificationService not inited');
  }

  /** Doesn't wait for the phone, which keeps the calls in order. */
  protected send(call: Promise<void>): void {
    call.catch((error) => console.error('A reminder could not be changed:', error));
  }

  private async plan(handler: LocalNotificationHandler): Promise<void> {
    const message = await handler.handle();
    this.send(this.provider.cancel(handler.id));
    if (message) this.send(this.provider.add(handler.id, message));
  }
}
