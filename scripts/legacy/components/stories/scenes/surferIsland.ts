import { RoomEvents } from '../../meta/RoomEvents';
import { NightEvents } from '../../room-scene/rooms/NightEvents';
import { type Actor, at, find, type Pose } from '../actors';
import {
  act,
  aside,
  calm,
  enter,
  exit,
  freeze,
  hideAtOnce,
  keep,
  lock,
  pause,
  pose,
  startle,
  tell,
  together,
  unlock,
} from '../cues';
import type { Cue } from '../Story';
import { talk } from '../talk';
import { taskScene } from '../taskScene';

const still = { isLookingLocked: true, isMovingLocked: true };

const lookAtKiana: Cue = () => tell(RoomEvents.LOOK_TO_POINT, true, find('Kiana')?.node.position)();

/**
 * Kiana's animation has been locked since the scene in which she summoned the spirit. It isn't locked again:
 * if the player skips the dialog, this ends after the scene.
 */
const takeOffMask = aside(lock('Kiana', { isAnimationLocked: false }), act('Kiana', 'maskTakeoff'));

/** Seats at the fire, the animations of those who sit there, and where they stand afterwards. */
const seats: Partial<Record<Actor, { seat: Pose; animation: string; afterwards: Pose }>> = {
  Doravi: { seat: at(-218, 45, 0.8, 1), animation: 'idleSitPose2', afterwards: at(-142, -52, 1, 1) },
  Robin: { seat: at(-85, 55, 0.8, -1), animation: 'sitIdle1', afterwards: at(-72, -42, 1, 1) },
  Surfer: { seat: at(-25, 50, 0.8, -1), animation: 'idleSit', afterwards: at(172, -54, 1, -1) },
};
const guests = Object.keys(seats) as Actor[];

const appear = enter(...guests);

export const sitAroundFire: Cue = () => {
  hideAtOnce(...guests)();
  for (const [name, { seat, animation }] of Object.entries(seats)) {
    const actor = name as Actor;
    pose({ [actor]: seat })();
    freeze(actor, animation, {
      ...still,
      isInitPositionLocked: true,
      lockedInitPosition: seat.position,
      isInitScaleLocked: true,
      lockedInitScale: seat.scaleRatio,
    })();
  }
  tell(RoomEvents.SORT_ITEMS)();
  aside(pause(0.2), appear)();
};

/** They sat in an animation that repeats, which would go on while they stand. */
const stretchLegs = together(...guests.map((name) => act(name, 'idle')));

export const leaveFire: Cue = () => {
  hideAtOnce(...guests)();
  unlock(...guests)();
  pose(Object.fromEntries(Object.entries(seats).map(([actor, { afterwards }]) => [actor, afterwards])))();
  tell(RoomEvents.SORT_ITEMS)();
  aside(pause(0.5), appear, stretchLegs)();
};

/** Forced, because the task that ends the night is completed only after its scene. */
const dawn = tell(NightEvents.CHECK_TIME, { animate: true, forceDayTime: true });

export const islandScenes = {
  launchCallSurferMetaTaskDialog: taskScene(
    talk('dialog_surfer_island_call_surfer', { fromLine: { 2: enter('Surfer') } }),
    // William only speaks in the dialog. Should the room ever show him, he leaves now.
    exit('William'),
  ),
  launchKennyMetaTaskDialog: taskScene(
    enter('Surfer', 'Turtle'),
    pause(2),
    'dialog_surfer_island_kenny_found',
  ),
  launchAboutSpiritMetaTaskDialog: taskScene(enter('Surfer'), 'dialog_surfer_island_about_spirit'),
  launchBonfireRestMetaTaskDialog: taskScene(
    enter('Surfer'),
    sitAroundFire,
    'dialog_surfer_island_bonfire_rest',
  ),
  launchAboutCaptainMetaTaskDialog: taskScene(enter('Surfer'), 'dialog_surfer_island_about_captain'),
  launchAboutSurferMetaTaskDialog: taskScene(enter('Surfer'), 'dialog_surfer_island_about_surfer'),
  launchTalkTillMorningMetaTaskDialog: taskScene(
    enter('Surfer'),
    talk('dialog_surfer_island_talk_till_morning', { fromLine: { 2: dawn } }),
    // Again, for players who skip the dialog.
    dawn,
    leaveFire,
  ),
  launchFootprintsMetaTaskDialog: taskScene(
    enter('Surfer'),
    startle('Doravi'),
    'dialog_surfer_island_footprints',
    calm('Doravi'),
  ),
  launchSummonSpiritMetaTaskDialog: taskScene(
    enter('Kiana'),
    freeze('Kiana', 'maskIdle', still),
    lookAtKiana,
    // Doravi stays startled until her next animation, also while the next task reveals the spirit.
    startle('Doravi'),
    pause(3),
    'dialog_surfer_island_summon_spirit',
  ),
  launchRevealSpiritMetaTaskDialog: taskScene(
    enter('Kiana'),
    keep('Kiana', 'maskIdle'),
    pose({ Kiana: { scaleX: 1 } }),
    lookAtKiana,
    talk('dialog_surfer_island_reveal_spirit', { fromLine: { 3: takeOffMask } }),
    unlock('Kiana'),
    aside(act('Kiana', 'idle')),
  ),
};
