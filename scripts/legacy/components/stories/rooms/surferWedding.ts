import type { TuneName } from '#scripts/configs/general/sounds';
import { SurferWeddingSceneMetaComponent } from '#scripts/meta/components/rooms/SurferWeddingSceneMetaComponent';
import { SoundEvents } from '../../sound/SoundEvents';
import type { Actor } from '../actors';
import { asDrawn, at, mirrored } from '../actors';
import {
  act,
  aside,
  exit,
  freeze,
  gather,
  keep,
  lock,
  perform,
  playOnce,
  pose,
  scenery,
  tell,
  together,
  unlock,
} from '../cues';
import type { Cue, Story } from '../Story';

const forced = { isForced: true };
const still = { isLookingLocked: true, isMovingLocked: true };
const fourAsDrawn = { Robin: asDrawn, Doravi: asDrawn, Surfer: asDrawn, Kiana: asDrawn };

const ceremony = {
  Doravi: asDrawn,
  Robin: mirrored,
  Surfer: { position: { x: 37, y: -34 }, scaleX: -1 },
  Kiana: { position: { x: -47, y: -50 }, scaleX: 1 },
  Rudur: asDrawn,
  William: mirrored,
  Turtle: {},
  Bird: {},
};

const party = {
  Doravi: at(232, -80, 1.51, 1),
  Robin: at(383, -61, 1.49, -1),
  Surfer: at(75, -72, 1.49, -1),
  Kiana: at(-68, -86, 1.46, 1),
  Rudur: at(-363, -73, 1.46, 1),
  William: at(-218, -57, 1.47, -1),
};
const atDjDesk = at(345, -18, 1.2, 1);

const music = (track: TuneName): Cue => tell(SoundEvents.PLAY_MUSIC, track);

const holdStill = (...actors: readonly Actor[]): Cue =>
  together(...actors.map((actor) => lock(actor, still)));

const raiseLamp =
  (actor: Actor): Cue =>
  async () => {
    // The step before has frozen the animation, too.
    unlock(actor)();
    lock(actor, still)();
    await playOnce(actor, ['holdHandsLamp']);
    keep(actor, 'holdHandsIdle')();
  };

const dancer =
  (actor: Actor, ...steps: readonly string[]): Cue =>
  () =>
    perform([act(actor, ...steps), unlock(actor)]);

/** The music plays for as long as Doravi and Robin dance; the others may take longer. */
const dance: Cue = () => {
  aside(dancer('Surfer', 'dance', 'dance', 'dance', 'dance', 'idleAction'))();
  aside(dancer('Kiana', 'dance', 'dance', 'dance', 'dance'))();
  aside(dancer('Rudur', 'dance1', 'dance2', 'dance1', 'idleAction'))();
  aside(dancer('William', 'dance', 'dance', 'dance', 'dance', 'idleAction'))();
  return Promise.all([
    dancer('Doravi', 'dance1', 'dance2', 'dance1', 'dance2', 'approve')(),
    perform([
      act('Robin', 'consoleAction'),
      pose({ Robin: party.Robin }),
      dancer('Robin', 'dance1', 'dance2', 'approve'),
    ]),
  ]);
};

export const surferWedding: Story = {
  steps: {
    1: { play: 'dialog_surfer_wedding_start' },
    2: { when: { group: 1 }, play: 'dialog_surfer_wedding_group1' },
    3: { when: { group: 2 }, play: 'dialog_surfer_wedding_group2' },
    4: { when: { group: 4 }, play: 'dialog_surfer_wedding_fireplace' },
    5: { when: { group: 6 }, play: 'dialog_surfer_wedding_arc' },
    6: { when: { group: 10 }, play: 'dialog_surfer_wedding_group10' },
    7: {
      when: { group: 11 },
      play: [gather({ ...fourAsDrawn, Turtle: {} }, forced), 'dialog_surfer_wedding_turtle'],
    },
    8: {
      when: { group: 12 },
      play: [gather({ ...fourAsDrawn, Turtle: {}, Bird: {} }, forced), 'dialog_surfer_wedding_bird'],
    },
    9: { when: { group: 14 }, play: 'dialog_surfer_wedding_garland' },
    // Despite its name, the dialog belongs to group 17.
    10: { when: { group: 17 }, play: 'dialog_surfer_wedding_group16' },
    11: { when: { group: 18 }, play: 'dialog_surfer_wedding_cake_stand' },
    12: {
      when: { group: 19 },
      play: [
        gather(
          {
            Robin: mirrored,
            Doravi: mirrored,
            Surfer: mirrored,
            Kiana: mirrored,
            Rudur: {},
            Turtle: {},
            Bird: {},
          },
          forced,
        ),
        'dialog_surfer_wedding_rudur',
      ],
    },
    13: { when: { group: 20 }, play: 'dialog_surfer_wedding_statue' },
    14: {
      when: { group: 21 },
      play: [
        gather({ ...fourAsDrawn, Rudur: asDrawn, Turtle: {}, Bird: {}, William: {} }, forced),
        'dialog_surfer_wedding_william',
      ],
    },
    15: { when: { group: 22 }, play: 'dialog_surfer_wedding_cake' },
    16: { when: { group: 23 }, play: 'dialog_surfer_wedding_talk' },
    17: { when: { group: 24 }, play: 'dialog_surfer_wedding_rings' },
    18: {
      when: { group: 25 },
      play: [
        gather(ceremony, forced),
        holdStill('Doravi', 'Robin', 'Rudur', 'William'),
        freeze('Surfer', 'holdHandsIdle', still),
        freeze('Kiana', 'holdHandsIdle', still),
        'dialog_surfer_wedding_start_ceremony',
      ],
    },
    19: {
      when: { group: 26 },
      play: [together(raiseLamp('Surfer'), raiseLamp('Kiana')), 'dialog_surfer_wedding_keep_ceremony'],
      after: [
        aside(act('Surfer', 'idle'), unlock('Surfer')),
        aside(act('Kiana', 'idle'), unlock('Kiana')),
        unlock('William', 'Rudur', 'Robin', 'Doravi'),
        exit('Bird', 'Turtle'),
      ],
    },
    20: { when: { group: 27 }, play: 'dialog_surfer_wedding_food' },
    21: { when: { group: 28 }, play: [gather(party, forced), 'dialog_surfer_wedding_cleaning'] },
    22: {
      when: { group: 35 },
      play: [
        music('officePartyFun'),
        gather({ ...party, Robin: atDjDesk }, forced),
        holdStill('Doravi', 'Robin', 'Surfer', 'Kiana', 'Rudur', 'William'),
        dance,
        music('musicWedding'),
        'dialog_surfer_wedding_dance',
      ],
    },
    23: {
      when: { group: 36 },
      play: [
        'dialog_surfer_wedding_talk_discuss_part1',
        scenery(SurferWeddingSceneMetaComponent, (room) => room.startFireworks()),
        aside(act('Surfer', 'idleAction')),
        aside(act('William', 'idleAction')),
        aside(act('Rudur', 'idleAction')),
        aside(act('Robin', 'approve')),
        act('Doravi', 'joy'),
        'dialog_surfer_wedding_talk_discuss_part2',
      ],
    },
    24: {
      when: { group: 37 },
      play: [
        gather({ Robin: at(102, -71, 1.52, -1), Doravi: at(-107, -88, 1.53, 1) }, forced),
        'dialog_surfer_wedding_talk_end_party',
      ],
    },
    25: { when: 'finished', leaves: true },
  },
};
