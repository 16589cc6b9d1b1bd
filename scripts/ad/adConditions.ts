// The conditions for showing an ad.

export interface AdConditionOptions {
  /** The placements that this condition decides on; all if left out. */
  placements?: readonly string[];
  /** The answer for all other placements; true if left out. */
  defaultResult?: boolean;
  _name?: string;
}

/** Anything that can answer yes or no at once. The game's own conditions need no arguments. */
export interface Checkable {
  check(placement?: string, data?: unknown): boolean;
}

/** Decides whether an ad may be shown at a placement. */
export abstract class AdCondition<O extends AdConditionOptions = AdConditionOptions> implements Checkable {
  constructor(protected readonly options: O = {} as O) {}

  check(placement = '', data?: unknown): boolean {
    const { placements, defaultResult = true } = this.options;
    return !placements || placements.includes(placement) ? this._check(placement, data) : defaultResult;
  }

  getName(): string {
    return this.options._name ?? this.constructor.name;
  }

  protected abstract _check(placement: string, data?: unknown): boolean;
}

/** Leaves the decision to a condition of the game. */
export class MetaAdCondition extends AdCondition<AdConditionOptions & { condition: Checkable }> {
  protected override _check(): boolean {
    return this.options.condition.check();
  }
}

/** Allows an ad if all of its conditions do. Not used yet. */
export class CompositeMetaAdCondition extends AdCondition<GroupOptions> {
  protected override _check(placement: string, data?: unknown): boolean {
    return Object.values(this.options.conditions).every((condition) => condition.check(placement, data));
  }
}

export interface GroupOptions extends AdConditionOptions {
  conditions: readonly Checkable[] | Record<string, Checkable>;
}

/** Allows an ad if any of its conditions does. Not used yet. */
export class AnyMetaAdCondition extends AdCondition<GroupOptions> {
  protected override _check(placement: string, data?: unknown): boolean {
    return Object.values(this.options.conditions).some((condition) => condition.check(placement, data));
  }
}

interface CheckDataAdOptions extends AdConditionOptions {
  value?: unknown;
  /** Used if `value` is left out. */
  values?: readonly unknown[];
}

/** Allows an ad only if the caller passes the expected data. */
export class CheckDataAdCondition extends AdCondition<CheckDataAdOptions> {
  protected override _check(_placement: string, data?: unknown): boolean {
    const { value, values } = this.options;
    if (value !== undefined) return data === value;
    if (!values) throw new Error('Invalid options');
    return values.includes(data);
  }
}

interface AdWatchTimeoutAdOptions extends AdConditionOptions {
  adWatchTracker: { readonly watchedAt: number };
  /** Milliseconds. */
  timeout: number;
  _debug?: boolean;
}

/** Allows an ad only when enough time has passed since the last one. */
export class AdWatchTimeoutAdCondition extends AdCondition<AdWatchTimeoutAdOptions> {
  protected override _check(): boolean {
    const { adWatchTracker, timeout, _debug } = this.options;
    const timeLeft = adWatchTracker.watchedAt + timeout - Date.now();
    if (timeLeft > 0 && _debug) console.log(`[${this.getName()}] time left: ${timeLeft}`);
    return timeLeft <= 0;
  }
}

interface ActionExecutedInWindowAdOptions extends AdConditionOptions {
  windowsActionsTracker: { getWindowsWhichActionWasExecuted(action: string): readonly string[] };
  targetActions: readonly string[];
  excludeWindows?: readonly string[];
}

/**
 * Allows an ad if one of `targetActions` ran in one of the windows that were open last. `excludeWindows`
 * don't count.
 */
export class ActionExecutedInWindowAdCondition extends AdCondition<ActionExecutedInWindowAdOptions> {
  /** Returns the key of the window that allows the ad. It is reported with the ad. */
  getTargetWindow(): string | undefined {
    const { windowsActionsTracker, targetActions, excludeWindows = [] } = this.options;
    return targetActions
      .flatMap((action) => windowsActionsTracker.getWindowsWhichActionWasExecuted(action))
      .find((window) => !excludeWindows.includes(window));
  }

  protected override _check(): boolean {
    return this.getTargetWindow() !== undefined;
  }
}
