// What characters do in a scene, and what the room may not change meanwhile.

import { finished } from '#scripts/common/ask';
import type { LockedData } from '../../meta/items/RoomItemRecord';
import { type Actor, find, setLocks } from '../actors';
import type { Cue } from '../Story';
import { aside } from './course';

interface ActOptions {
  /** Plays even while the story has locked the character's animation. */
  forceAnimation?: boolean;
}

/** Plays each animation once. Unlike after `act`, the character doesn't begin to idle. */
export async function playOnce(actor: Actor, names: readonly string[], options?: ActOptions): Promise<void> {
  for (const name of names) {
    const character = find(actor);
    if (character) await finished((done) => character.animateCustom(name, false, done, false, options));
  }
}

/** Plays each animation once, then lets the character idle. */
export const act =
  (actor: Actor, ...names: readonly string[]): Cue =>
  async () => {
    await playOnce(actor, names);
    find(actor)?.animateIdle();
  };

const currentEntry = (actor: Actor) => find(actor)?.characterSpine?.getCurrent();

/** Plays the animations, and repeats the last one. The story goes on meanwhile. */
export const keep = (actor: Actor, ...names: readonly string[]): Cue =>
  aside(async () => {
    for (const name of names.slice(0, -1)) {
      const ended = playOnce(actor, [name]);
      const entry = currentEntry(actor);
      await ended;
      // Something else has replaced this animation. Only looking at what plays now isn't enough: after a complete
      // animation, too, the character may already idle, because an earlier cue has waited for the same end.
      if (entry?.complete === false && currentEntry(actor) !== entry) return;
    }
    find(actor)?.animateCustom(names.at(-1) ?? '', true);
  });

export const startle =
  (actor: Actor): Cue =>
  () =>
    find(actor)?.animateSurpriseStart();

export const calm =
  (actor: Actor): Cue =>
  () =>
    find(actor)?.animateSurpriseEnd();

/**
 * Calms the character, but only if it is still startled. So it can be repeated after a dialog, for players
 * who have skipped the line that does it.
 */
export const recover =
  (actor: Actor): Cue =>
  () => {
    if (find(actor)?.getCurrentAnimationName() === 'surpriseIdle') calm(actor)();
  };

export const think = (actor: Actor): Cue => keep(actor, 'thinkStart', 'thinkIdle');
export const stopThinking = (actor: Actor): Cue => aside(act(actor, 'thinkEnd'));
export const panic = (actor: Actor): Cue => keep(actor, 'panicStart', 'panicIdle');
export const stopPanic = (actor: Actor): Cue => aside(act(actor, 'panicEnd'));

export const lock =
  (actor: Actor, locks: LockedData): Cue =>
  () =>
    setLocks(actor, locks);

export const unlock =
  (...actors: readonly Actor[]): Cue =>
  () => {
    for (const actor of actors) find(actor)?.clearLockedData();
  };

/**
 * Repeats an animation, also on later visits to the room. Until `unlock`, only another `freeze` or an
 * animation with `forceAnimation` replaces it.
 */
export const freeze =
  (actor: Actor, name: string, locks: LockedData = {}): Cue =>
  () => {
    const lockedInitAnimation = { name, loop: true };
    setLocks(actor, { isInitAnimationLocked: true, isAnimationLocked: true, lockedInitAnimation, ...locks });
    const character = find(actor);
    character?.animateCustom(name, true, undefined, false, { forceAnimation: true });
    character?.updateState();
  };
