// The course of a scene: one after the other, all at once, aside, and what the room is asked for.

import {
  type Component,
  director,
  type EventArguments,
  type EventName,
  globalEvents,
  reportError,
} from '@quorvane/stage';
import { DelayAnimation } from '#scripts/animations/sequences';
import { ask } from '../../../../common/ask';
import type { Beat, Cue } from '../Story';
import { talk } from '../talk';

/** Nothing goes on in a scene that has been left. */
export async function wait(seconds: number): Promise<void> {
  const { scene } = director;
  await new DelayAnimation({ targetNode: scene, duration: seconds }).run();
  if (director.scene !== scene) await new Promise(() => {});
}

export const pause =
  (seconds: number): Cue =>
  () =>
    wait(seconds);

export async function perform(beats: readonly Beat[]): Promise<void> {
  const { scene } = director;
  for (const beat of beats) {
    await (typeof beat === 'string' ? talk(beat)() : beat());
    // Animations end with their scene, too.
    if (director.scene !== scene) await new Promise(() => {});
  }
}

/** Nobody waits for it, and the story doesn't suffer when it fails. */
export function attempt(cue: Cue): void {
  (async () => cue())().catch(reportError);
}

export const aside =
  (...beats: readonly Beat[]): Cue =>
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

const ANSWER_LIMIT = 20;

/** Something in the room does it, and says when it is done. */
export const request =
  <Name extends string>(
    event: EventName<Name>,
    question: (done: () => void) => EventArguments<Name> = (done) => [done] as EventArguments<Name>,
  ): Cue =>
  () =>
    Promise.race([ask(event, question), wait(ANSWER_LIMIT)]);

/** What the room's own behaviour does. Not every scene has one. */
export const scenery =
  <T extends Component>(type: new () => T, act: (room: T) => unknown): Cue =>
  () => {
    const room = director.scene?.getComponentInChildren(type);
    return room ? act(room) : undefined;
  };
