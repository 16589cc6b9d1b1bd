import { addFrameStep, frameNumber, onReset, Phase, reportError } from '../frame';
import type { Component } from './Component';

type Callback = (dt: number) => void;

export interface Timer {
  readonly owner: Component;
  readonly callback: Callback;
  /** Seconds between two calls; 0: one call in every frame. */
  interval: number;
  callsLeft: number;
  /** Seconds until the next call. */
  wait: number;
  /** Whether its component was disabled after the timer had been set. */
  resting: boolean;
  gone: boolean;
  /** Whether it is checked in every frame. */
  isListed: boolean;
  /** The frame in which it was set, which doesn't count for it. */
  readonly startFrame: number;
}

/** A tolerance, because sums of frame times miss round numbers slightly. */
const EPSILON = 1e-9;
let timers: Timer[] = [];

/** A callback that is already scheduled only gets the new interval. */
export function setTimer(
  owner: Component,
  callback: Callback,
  interval: number,
  calls: number,
  wait: number,
): void {
  if (!owner.isValid || calls <= 0) return;
  owner.$timers ??= [];
  const existing = owner.$timers.find((timer) => timer.callback === callback);
  if (existing) {
    existing.interval = interval;
    existing.resting = false;
    list(existing);
    return;
  }
  const startFrame = frameNumber();
  const state = { resting: false, gone: false, isListed: false };
  const timer = { owner, callback, interval, callsLeft: calls, wait, startFrame, ...state };
  owner.$timers.push(timer);
  list(timer);
}

export function cancelTimer(owner: Component, callback: Callback): void {
  const timer = owner.$timers?.find((other) => other.callback === callback);
  if (timer) drop(timer);
}

export function cancelAllTimers(owner: Component): void {
  for (const timer of owner.$timers ?? []) timer.gone = true;
  owner.$timers = null;
}

/** Pauses or resumes the existing timers. A hidden component may still set a new one to wake itself. */
export function setTimersPaused(owner: Component, isPaused: boolean): void {
  if (!owner.$timers) return;
  for (const timer of owner.$timers) {
    timer.resting = isPaused;
    if (!isPaused) list(timer);
  }
}

/**
 * Makes all endless timers call back in the next frame. They stand still while the page is hidden, but the
 * clock, which many of them look at, doesn't.
 */
export function hurryTimers(): void {
  for (const timer of timers) if (timer.callsLeft === Number.POSITIVE_INFINITY) timer.wait = 0;
}

function list(timer: Timer): void {
  if (timer.isListed) return;
  timer.isListed = true;
  timers.push(timer);
}

/**
 * Returns whether the timer stays in the list. A paused one is only kept by its component, so that a node
 * that was removed and forgotten can be freed.
 */
function staysListed(timer: Timer): boolean {
  timer.isListed = !timer.gone && !timer.resting;
  return timer.isListed;
}

function drop(timer: Timer): void {
  timer.gone = true;
  const left = timer.owner.$timers?.filter((other) => other !== timer);
  timer.owner.$timers = left?.length ? left : null;
}

function tick(dt: number): void {
  const count = timers.length;
  let isStale = false;
  for (let i = 0; i < count; i++) {
    const timer = timers[i];
    if (!timer.gone && !timer.resting && timer.startFrame !== frameNumber()) advance(timer, dt);
    isStale ||= timer.gone || timer.resting;
  }
  if (isStale) timers = timers.filter(staysListed);
}

/** A long frame makes several calls, because callers count them. */
function advance(timer: Timer, dt: number): void {
  timer.wait -= dt;
  while (timer.wait <= EPSILON && !timer.gone && !timer.resting) {
    if (--timer.callsLeft <= 0) drop(timer);
    timer.wait = timer.interval > 0 ? timer.wait + timer.interval : 0;
    try {
      timer.callback.call(timer.owner, dt);
    } catch (error) {
      reportError(error);
    }
    if (timer.interval <= 0) return;
  }
}

addFrameStep(Phase.Schedules, tick);
onReset(() => {
  for (const timer of timers) timer.gone = true;
  timers = [];
});
