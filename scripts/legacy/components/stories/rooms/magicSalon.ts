import { MagicSalonSceneMetaComponent } from '#scripts/meta/components/rooms/MagicSalonSceneMetaComponent';
import { ActionTasks } from '../../meta/RoomEvents';
import { at } from '../actors';
import { fadeTaskParts, gather, hide, pause, scenery, tell } from '../cues';
import type { Cue, Story } from '../Story';

const Doravi = at(-332, -185.5, 2.3, 1);
const Robin = at(-154.5, -168.5, 2.29, 1);
const Kiana = at(303, -203.5, 2.29, -1);
const Margo = at(128, -186, 2.28, -1);
/** Where they stand at the pot. */
const pot = { Kiana: at(27, -88.5, 2.03, 1), Margo: at(127.5, -69.5, 2, 1) };

const props = (act: (salon: MagicSalonSceneMetaComponent) => unknown): Cue =>
  scenery(MagicSalonSceneMetaComponent, act);

export const magicSalon: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin }), play: 'magic_salon_beginning' },
    2: { when: { group: 1 }, before: gather({ Doravi, Robin, Margo }), play: 'magic_salon_cleaning' },
    3: { when: { group: 2 }, play: 'magic_salon_props' },
    4: { when: { group: 3 }, play: 'magic_salon_floor' },
    5: { when: { group: 4 }, play: 'magic_salon_repair' },
    6: { when: { group: 5 }, play: 'magic_salon_decor_window' },
    7: { when: { group: 6 }, play: 'magic_salon_fireplace' },
    8: {
      when: { group: 7 },
      play: [
        fadeTaskParts(17),
        // The flames in the fireplace are animated like the water of a fountain.
        tell(ActionTasks.START_FOUNTAIN),
        'magic_salon_fire',
      ],
    },
    9: { when: { group: 8 }, play: 'magic_salon_closet' },
    10: { when: { group: 9 }, play: ['magic_salon_items_closet_part1', 'magic_salon_items_closet_part2'] },
    11: { when: { group: 10 }, before: gather({ Doravi, Robin, Margo, Kiana }), play: 'magic_salon_table' },
    12: { when: { group: 11 }, play: 'magic_salon_place_table', after: hide('Doravi', 'Robin') },
    13: { when: { group: 12 }, play: 'magic_salon_items_table' },
    14: {
      when: { group: 13 },
      before: gather({ Margo, Kiana }),
      play: [props((salon) => salon.startGlassBalls()), pause(4), 'magic_salon_fortune'],
      after: props((salon) => salon.stopGlassBalls()),
    },
    15: {
      when: { group: 14 },
      before: gather(pot),
      play: [props((salon) => salon.startPot()), pause(5), 'magic_salon_potion'],
      after: props((salon) => salon.stopPot()),
    },
    16: { when: 'finished', leaves: true },
  },
};
