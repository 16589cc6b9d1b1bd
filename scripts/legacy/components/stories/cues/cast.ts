// Who is in the room, and where they stand.

import type { ShowCharacterOptions } from '../../meta/items/characterItemMetaComponent';
import { RoomEvents } from '../../meta/RoomEvents';
import { type Actor, find, idOf, type Pose, take } from '../actors';
import type { Cue } from '../Story';
import { tell, wait } from './course';

/** Who is in a scene, and how they stand: in their own places if the pose is empty. */
export type Cast = Partial<Record<Actor, Pose>>;

export const onTheirSpots = { isManual: true, withoutAnimation: true };
/** Also shows characters with `isAlwaysHidden`. */
export const forcedOnSpots = { ...onTheirSpots, isForced: true };
const forced = { isForced: true, withoutAnimation: true };

const change = (isShown: boolean, actors: readonly Actor[], options: ShowCharacterOptions): Cue =>
  tell(RoomEvents.SHOW_CHARACTERS, isShown, { ...options, specificCharacters: actors.map(idOf) });

/** Shows the given characters, or all of them; also those with `isAlwaysHidden`. */
export const enter = (...actors: readonly Actor[]): Cue => change(true, actors, forced);
/** Hides the given characters, or all of them; also those with `isAlwaysHidden`. */
export const exit = (...actors: readonly Actor[]): Cue => change(false, actors, forced);

export const show = (actors: readonly Actor[], options: ShowCharacterOptions = {}): Cue =>
  change(true, actors, options);

/** Hides the given characters, or all of them when none is named. */
export const hide = (...actors: readonly Actor[]): Cue => change(false, actors, {});
export const hideAtOnce = (...actors: readonly Actor[]): Cue => change(false, actors, { isInstant: true });

export const pose =
  (cast: Cast): Cue =>
  () => {
    for (const [actor, how] of Object.entries(cast))
      if (Object.keys(how).length > 0) take(actor as Actor, how);
  };

/** Puts a character at a point. `side` is 1 as drawn, -1 mirrored. */
export const stand =
  (actor: Actor, x: number, y: number, scaleRatio: number, side: 1 | -1 = 1): Cue =>
  () => {
    const size = Math.abs(find(actor)?.data?.scaleX ?? 1);
    take(actor, { position: { x, y }, scaleRatio, scaleX: side * size });
  };

const actorsOf = (cast: Cast): Actor[] => Object.keys(cast) as Actor[];

/** Shows the characters in their poses, without hiding anybody. Who has no pose appears in his own place. */
export const place =
  (cast: Cast, options: ShowCharacterOptions = {}): Cue =>
  () => {
    show(actorsOf(cast), { ...onTheirSpots, ...options })();
    pose(cast)();
  };

/** A cast without poses: the characters stand in their own places. */
export const onSpots = (...actors: readonly Actor[]): Cast =>
  Object.fromEntries(actors.map((actor) => [actor, {}]));

/** Lets one character join the others. */
export const join =
  (actor: Actor, actorPose: Pose = {}): Cue =>
  () => {
    find(actor)?.showCharacter(true, onTheirSpots);
    pose({ [actor]: actorPose })();
  };

/** Seconds from one cast to the next. Fading out takes less. */
const CHANGE_SECONDS = 0.5;

/** Begins a new scene: everybody goes, and the given characters come. */
export const gather =
  (cast: Cast, options: ShowCharacterOptions = {}): Cue =>
  async () => {
    hide()();
    await wait(CHANGE_SECONDS);
    place(cast, options)();
  };

/** As `gather`, when the room has just been entered: those who are there vanish without fading. */
export const open =
  (cast: Cast): Cue =>
  async () => {
    hideAtOnce()();
    await wait(CHANGE_SECONDS);
    place(cast)();
  };
