import { JunkyardSceneMetaComponent } from '#scripts/meta/components/rooms/JunkyardSceneMetaComponent';
import { at } from '../actors';
import { gather, hide, open, pause, scenery, show } from '../cues';
import type { Cue, Story } from '../Story';

const Doravi = at(-175, -142, 1.36, 1);
const Robin = at(-270, -128, 1.343, 1);
const Ravadu = at(21, -82, 1.136, -1);
const secondPos = {
  Robin: at(-46, -119, 1.296, 1),
  Doravi: at(-147, -127, 1.296, 1),
  Ravadu: at(172, -17, 0.824, -1),
};

const ribbon = (act: (room: JunkyardSceneMetaComponent) => unknown): Cue =>
  scenery(JunkyardSceneMetaComponent, act);

export const junkyard: Story = {
  steps: {
    1: { before: open({ Robin, Doravi, Ravadu }), play: 'dialog_junkyard_beginning', after: hide('Ravadu') },
    2: { when: { group: 1 }, play: 'dialog_junkyard_weed' },
    3: { when: { group: 2 }, play: 'dialog_junkyard_trash1' },
    4: { when: { group: 3 }, play: 'dialog_junkyard_trash2' },
    5: { when: { group: 5 }, play: 'dialog_junkyard_fence' },
    6: { when: { group: 6 }, play: 'dialog_junkyard_grass' },
    7: { when: { group: 7 }, play: 'dialog_junkyard_path' },
    8: { when: { group: 9 }, play: 'dialog_junkyard_roof' },
    9: { when: { group: 10 }, play: 'dialog_junkyard_solar_panel' },
    10: {
      when: { group: 11 },
      before: gather(secondPos),
      play: 'dialog_junkyard_tables',
    },
    11: { when: { group: 12 }, play: 'dialog_junkyard_old_car', after: hide('Ravadu') },
    12: { when: { group: 13 }, play: 'dialog_junkyard_new_car' },
    13: { when: { group: 14 }, play: 'dialog_junkyard_decor_objects' },
    14: { when: { group: 15 }, play: 'dialog_junkyard_containers' },
    15: { when: { group: 16 }, play: 'dialog_junkyard_bench' },
    16: { when: { group: 17 }, play: 'dialog_junkyard_lights' },
    17: { when: { group: 18 }, play: 'dialog_junkyard_decor' },
    18: {
      when: { group: 20 },
      before: gather(secondPos),
      play: 'dialog_junkyard_flowers',
    },
    19: {
      when: { group: 21 },
      play: [ribbon((room) => room.spawnRibbon()), pause(3), 'dialog_junkyard_ribbon'],
    },
    20: {
      when: { group: 22 },
      play: [
        // The room has its own picture of Doravi with the scissors, and she must be gone before it appears.
        hide('Doravi'),
        pause(0.5),
        ribbon((room) => room.cutRibbon(show(['Doravi'], { withoutAnimation: true }))),
        pause(5.5),
        'dialog_junkyard_ending',
      ],
    },
    21: { when: 'finished', leaves: true },
  },
};
