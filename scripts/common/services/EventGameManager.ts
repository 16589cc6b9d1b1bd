/** One timed event. */
export interface EventGame {
  readonly eventName: string;
  /** It runs. */
  readonly isActive: boolean;
  /** It runs or may start. */
  readonly isAvailable: boolean;
}

/** The timed events. */
export interface EventGameManager {
  readonly inited: boolean;
  init(): Promise<void>;
  getActiveEvents(): readonly EventGame[];
  getEventByName(name: string): EventGame | null | undefined;
}
