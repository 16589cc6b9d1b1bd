import { at } from '../actors';
import { gather, hide, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-82, -110, 1.72, 1);
const Robin = at(-206, -93, 1.7, 1);
const Vincent = at(137, -95, 1.76, 1);
const Annette = at(-202, -79, 1.58, 1);
const Eve = at(-104, -121, 1.59, 1);

export const farmDoraviRoom: Story = {
  steps: {
    1: { before: open({ Robin, Doravi, Vincent }), play: 'dialog_farm_doravi_room_beginning' },
    2: { when: { group: 1 }, play: 'dialog_farm_doravi_room_dust' },
    3: { when: { group: 2 }, play: 'dialog_farm_doravi_room_discover_boxes' },
    4: { when: { group: 3 }, play: 'dialog_farm_doravi_room_walls' },
    5: { when: { group: 4 }, play: 'dialog_farm_doravi_room_floor' },
    6: { when: { group: 5 }, play: 'dialog_farm_doravi_room_shelf' },
    7: { when: { group: 7 }, play: 'dialog_farm_doravi_room_shelf_reward' },
    8: { when: { group: 8 }, play: 'dialog_farm_doravi_room_light' },
    9: { when: { group: 9 }, play: 'dialog_farm_doravi_room_windows' },
    10: { when: { group: 10 }, play: 'dialog_farm_doravi_room_toy_box' },
    11: {
      when: { group: 12 },
      before: gather({
        Robin: at(175, -81, 1.59, -1),
        Doravi: at(61, -99, 1.62, -1),
        Vincent: at(285, -83, 1.63, 1),
        Annette,
        Eve,
      }),
      play: 'dialog_farm_doravi_room_bed_sheets',
    },
    12: { when: { group: 13 }, play: 'dialog_farm_doravi_room_toy' },
    13: { when: { group: 14 }, play: 'dialog_farm_doravi_room_photo_box' },
    14: { when: { group: 16 }, play: 'dialog_farm_doravi_room_photo', after: hide('Vincent') },
    15: { when: { group: 18 }, play: 'dialog_farm_doravi_room_mirror' },
    16: { when: { group: 19 }, play: 'dialog_farm_doravi_room_bookshelf' },
    17: { when: { group: 21 }, play: 'dialog_farm_doravi_room_bedside_table', after: hide('Annette', 'Eve') },
    18: { when: { group: 22 }, play: 'dialog_farm_doravi_room_decor' },
    19: { when: { group: 23 }, play: 'dialog_farm_doravi_room_ending' },
    20: { when: 'finished', leaves: true },
  },
};
