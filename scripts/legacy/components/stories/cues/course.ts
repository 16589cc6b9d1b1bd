// The course of a scene: beats one after the other, all at once or aside, and requests to the room.

import {
  type Component,
  director,
  type EventArguments,
  type EventName,
  globalEvents,
  reportError,
} from '@quorvane/stage';
import { DelayAnimation } from '#scripts/animations/sequences';
import { ask } from '#scripts/common/ask';
import type { Cue, DialogOrCue } from '../Story';
import { talk } from '../talk';

/** Never resolves when the scene has been left meanwhile: nothing goes on there. */
export async function wait(seconds: number): Promise<void> {
  const { scene } = director;
  await new DelayAnimation({ targetNode: scene, duration: seconds }).run();
  if (director.scene !== scene) await new Promise(() => {});
}

export const pause =
  (seconds: number): Cue =>
  () =>
    wait(seconds);

export async function perform(beats: readonly DialogOrCue[]): Promise<void> {
  const { scene } = director;
  for (const beat of beats) {
    await (typeof beat === 'string' ? talk(beat)() : beat());
    // Animations also end when their scene is left.
    if (director.scene !== scene) await new Promise(() => {});
  }
}

/** Runs a cue without waiting for it. If it fails, the story goes on. */
export function attempt(cue: Cue): void {
  (async () => cue())().catch(reportError);
}

/** Performs the beats while the story goes on. */
export const aside =
  (...beats: readonly DialogOrCue[]): Cue =>
  () =>
    attempt(() => perform(beats));

export const together =
  (...cues: readonly Cue[]): Cue =>
  () =>
    Promise.all(cues.map((cue) => cue()));

export const tell =
  <Name extends string>(event: EventName<Name>, ...args: EventArguments<Name>): Cue =>
  () =>
    globalEvents.emit(event, ...args);

const ANSWER_TIMEOUT_SECONDS = 20;

/**
 * Sends a request to the room, and waits until it is done or takes too long. `question` returns the event's
 * arguments, among them `done`, which the room calls at the end.
 */
export const request =
  <Name extends string>(
    event: EventName<Name>,
    question: (done: () => void) => EventArguments<Name> = (done) => [done] as EventArguments<Name>,
  ): Cue =>
  () =>
    Promise.race([ask(event, question), wait(ANSWER_TIMEOUT_SECONDS)]);

/** Calls the component with which a room animates its own things. Does nothing in a scene without it. */
export const scenery =
  <T extends Component>(type: new () => T, act: (room: T) => unknown): Cue =>
  () => {
    const room = director.scene?.getComponentInChildren(type);
    return room ? act(room) : undefined;
  };
