import { CastleCourtyardSceneMetaComponent } from '#scripts/meta/components/rooms/CastleCourtyardSceneMetaComponent';
import { at } from '../actors';
import { act, aside, gather, hide, pose, scenery } from '../cues';
import type { Story } from '../Story';

const underBell = { Robin: at(-194, 32, 1.05, -1), Doravi: at(-405, 45, 1.05, -1) };
const meeting = {
  Robin: at(269, 18, 1.12, -1),
  Doravi: at(365, 18, 1.13, -1),
  Diego: at(-167, 1.5, 1.29, 1),
};

export const castleCourtyard: Story = {
  steps: {
    1: {
      play: [
        pose({ Robin: at(-183, -16, 1.48, 1), Doravi: at(337, -7, 1.39, -1) }),
        'dialog_castle_courtyard_start',
      ],
    },
    2: { when: { group: 1 }, play: 'dialog_castle_courtyard_after_group1' },
    3: {
      when: { group: 2 },
      before: gather(underBell),
      play: [
        scenery(CastleCourtyardSceneMetaComponent, (room) => room.breakTheBell()),
        act('Doravi', 'bellOld'),
        aside(act('Robin', 'thinkStart', 'thinkIdle', 'thinkEnd')),
        act('Doravi', 'surpriseIdle', 'surpriseEnd'),
        'dialog_castle_courtyard_broken_bell',
      ],
    },
    4: {
      when: { group: 3 },
      before: gather(meeting),
      play: 'dialog_castle_courtyard_diego_meeting',
      after: hide('Diego'),
    },
    5: { when: { group: 4 }, play: 'dialog_castle_courtyard_after_group4' },
    6: { when: { group: 7 }, play: 'dialog_castle_courtyard_tree' },
    7: { when: { group: 9 }, play: 'dialog_castle_courtyard_bush' },
    8: { when: { group: 10 }, before: gather(meeting), play: 'dialog_castle_courtyard_bench_snow' },
    9: {
      when: { group: 11 },
      before: gather(meeting),
      play: 'dialog_castle_courtyard_talk_about_chalet',
      after: hide('Diego'),
    },
    10: { when: { group: 12 }, play: 'dialog_castle_courtyard_bench' },
    11: { when: { group: 13 }, play: 'dialog_castle_courtyard_facade' },
    12: { when: { group: 14 }, play: 'dialog_castle_courtyard_windows' },
    13: {
      when: { group: 15 },
      before: gather({ Robin: at(269, 18, 1.12, 1), Doravi: meeting.Doravi }),
      play: 'dialog_castle_courtyard_lighting',
    },
    14: { when: { group: 16 }, play: 'dialog_castle_courtyard_remove_ice' },
    15: { when: { group: 17 }, play: 'dialog_castle_courtyard_statue_place' },
    16: {
      when: { group: 18 },
      play: ['dialog_castle_courtyard_statue_part1', gather(meeting), 'dialog_castle_courtyard_statue_part2'],
      after: hide('Diego'),
    },
    17: { when: { group: 19 }, play: 'dialog_castle_courtyard_lane' },
    18: { when: { group: 21 }, play: 'dialog_castle_courtyard_gate' },
    19: { when: { group: 22 }, play: 'dialog_castle_courtyard_gate_statues' },
    20: { when: { group: 23 }, play: 'dialog_castle_courtyard_mailbox' },
    21: { when: { group: 24 }, play: 'dialog_castle_courtyard_new_bell' },
    22: {
      when: { group: 25 },
      before: gather(underBell),
      play: [
        scenery(CastleCourtyardSceneMetaComponent, (room) => room.ringTheBell()),
        act('Doravi', 'bellNew'),
        'dialog_castle_courtyard_use_bell',
      ],
    },
    23: {
      when: { group: 26 },
      before: gather(meeting),
      play: 'dialog_castle_courtyard_final_talk',
      after: hide(),
    },
    24: { when: 'finished', leaves: true },
  },
};
