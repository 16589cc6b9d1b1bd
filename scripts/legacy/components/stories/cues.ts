import {
  type Component,
  director,
  type EventArguments,
  type EventName,
  globalEvents,
  globals,
  type Node,
  reportError,
} from '@quorvane/stage';
import { DelayAnimation } from '#scripts/animations/DelayAnimation';
import { FadeOutAnimation } from '#scripts/animations/FadeOutAnimation';
import { config } from '#scripts/configs/config';
import type { SpecialItemName } from '#scripts/configs/meta/specialItems';
import { ask, finished } from '../../../common/ask';
import type { ShowCharacterOptions } from '../meta/items/characterItemMetaComponent';
import type { itemsManagerMetaComponent } from '../meta/items/itemsManagerMetaComponent';
import type { LockedData } from '../meta/items/RoomItemRecord';
import { RoomEvents } from '../meta/RoomEvents';
import { isTaskDone } from '../room-scene/currentRoom';
import { type Actor, find, holdFast, idOf, type Pose, take } from './actors';
import type { Beat, Cue } from './Story';
import { talk } from './talk';

/** Who comes or goes, and how they stand. */
export type Cast = Partial<Record<Actor, Pose>>;

/** Seconds until everybody has faded out. */
const CHANGE_OF_SCENE = 0.5;
const TOWEL_FADE = 0.25;
const ANSWER_LIMIT = 20;

export const onTheirSpots = { isManual: true, withoutAnimation: true };
/** Also who is hidden for good. */
export const fromNowhere = { ...onTheirSpots, isForced: true };
const whateverHolds = { isForced: true, withoutAnimation: true };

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

const change = (isShown: boolean, actors: readonly Actor[], options: ShowCharacterOptions): Cue =>
  tell(RoomEvents.SHOW_CHARACTERS, isShown, { ...options, specificCharacters: actors.map(idOf) });

/** Also who is hidden for good. */
export const enter = (...actors: readonly Actor[]): Cue => change(true, actors, whateverHolds);
export const exit = (...actors: readonly Actor[]): Cue => change(false, actors, whateverHolds);

export const show = (actors: readonly Actor[], options: ShowCharacterOptions = {}): Cue =>
  change(true, actors, options);

/** Without names everybody. */
export const hide = (...actors: readonly Actor[]): Cue => change(false, actors, {});
export const hideAtOnce = (...actors: readonly Actor[]): Cue => change(false, actors, { isInstant: true });

export const pose =
  (cast: Cast): Cue =>
  () => {
    for (const [actor, how] of Object.entries(cast))
      if (Object.keys(how).length > 0) take(actor as Actor, how);
  };

/** Turned to one side or the other, and as large as the place makes them. */
export const stand =
  (actor: Actor, x: number, y: number, scaleRatio: number, side: 1 | -1 = 1): Cue =>
  () => {
    const size = Math.abs(find(actor)?.data?.scaleX ?? 1);
    take(actor, { position: { x, y }, scaleRatio, scaleX: side * size });
  };

const actorsOf = (cast: Cast): Actor[] => Object.keys(cast) as Actor[];

/** They stand there at once. */
export const place =
  (cast: Cast, options: ShowCharacterOptions = {}): Cue =>
  () => {
    show(actorsOf(cast), { ...onTheirSpots, ...options })();
    pose(cast)();
  };

/** Where the room has them stand. */
export const onSpots = (...actors: readonly Actor[]): Cast =>
  Object.fromEntries(actors.map((actor) => [actor, {}]));

/** One who joins the others. */
export const join =
  (actor: Actor, how: Pose = {}): Cue =>
  () => {
    find(actor)?.showCharacter(true, onTheirSpots);
    pose({ [actor]: how })();
  };

/** A new scene: everybody goes, and these come. */
export const gather =
  (cast: Cast, options: ShowCharacterOptions = {}): Cue =>
  async () => {
    hide()();
    await wait(CHANGE_OF_SCENE);
    place(cast, options)();
  };

/** As `gather`, when the room has just been entered. */
export const open =
  (cast: Cast): Cue =>
  async () => {
    hideAtOnce()();
    await wait(CHANGE_OF_SCENE);
    place(cast)();
  };

interface ActOptions {
  /** Also while the story holds the character's animation fast. */
  forceAnimation?: boolean;
}

export async function playOnce(actor: Actor, names: readonly string[], options?: ActOptions): Promise<void> {
  for (const name of names) {
    const character = find(actor);
    // One who isn't here holds nobody up.
    if (character) await finished((done) => character.animateCustom(name, false, done, false, options));
  }
}

/** Each animation once, then idling. */
export const act =
  (actor: Actor, ...names: readonly string[]): Cue =>
  async () => {
    await playOnce(actor, names);
    find(actor)?.animateIdle();
  };

/** The last animation goes on and on. */
export const keep =
  (actor: Actor, ...names: readonly string[]): Cue =>
  () => {
    const looped = names.at(-1);
    void playOnce(actor, names.slice(0, -1)).then(() => {
      if (looped) find(actor)?.animateCustom(looped, true);
    });
  };

export const startle =
  (actor: Actor): Cue =>
  () =>
    find(actor)?.animateSurpriseStart();

export const calm =
  (actor: Actor): Cue =>
  () =>
    find(actor)?.animateSurpriseEnd();

/** Only who is still startled: the player may have skipped the line that calms them. */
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
    holdFast(actor, locks);

export const unlock =
  (...actors: readonly Actor[]): Cue =>
  () => {
    for (const actor of actors) find(actor)?.clearLockedData();
  };

/** It goes on after the room has been left, and nothing else is played. */
export const freeze =
  (actor: Actor, name: string, locks: LockedData = {}): Cue =>
  () => {
    const lockedInitAnimation = { name, loop: true };
    holdFast(actor, { isInitAnimationLocked: true, isAnimationLocked: true, lockedInitAnimation, ...locks });
    const character = find(actor);
    character?.animateCustom(name, true, undefined, false, { forceAnimation: true });
    character?.updateState();
  };

/** The first of its kind in the room. */
function findThing(item: SpecialItemName): Node | undefined {
  let manager: itemsManagerMetaComponent | undefined;
  globalEvents.emit(RoomEvents.ITEMS_CONTEXT, (found: itemsManagerMetaComponent) => {
    manager = found;
  });
  return manager?.getItemsInRoomByConfigId(Number(config.meta.items[item]))[0]?.node;
}

/** It stays in the room unseen. */
export const fadeAway =
  (item: SpecialItemName): Cue =>
  async () => {
    const targetNode = findThing(item);
    if (targetNode) await new FadeOutAnimation({ targetNode, duration: TOWEL_FADE }).run();
  };

/** Towels are worn from the shower, a task, to the step that takes them off; the room itself keeps them for good. */
export const wearTowels =
  (shower: number, lastSteps: Partial<Record<SpecialItemName, number>>): Cue =>
  () => {
    const step = globals.currentRoom?.roomTutorialStep ?? 1;
    for (const [item, last] of Object.entries(lastSteps)) {
      const towel = findThing(item as SpecialItemName);
      if (towel) towel.active = isTaskDone(shower) && step <= last;
    }
  };
