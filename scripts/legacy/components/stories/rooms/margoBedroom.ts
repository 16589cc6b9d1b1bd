import { at } from '../actors';
import { gather, hide, join, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(174, -113, 1.59, -1);
const Robin = at(281, -97, 1.59, -1);
const Margo = at(-22, -103, 1.57, 1);

export const margoBedroom: Story = {
  steps: {
    1: { before: open({ Robin, Doravi, Margo }), play: 'dialog_castle_bedroom_beginning' },
    2: { when: { group: 1 }, play: 'dialog_castle_bedroom_windows' },
    3: { when: { group: 2 }, play: 'dialog_castle_bedroom_cleaning' },
    4: { when: { group: 3 }, play: 'dialog_castle_bedroom_walls_floor' },
    5: {
      when: { group: 5 },
      play: ['dialog_castle_bedroom_bed_part1', hide('Margo'), 'dialog_castle_bedroom_bed_part2'],
    },
    6: { when: { group: 7 }, play: 'dialog_castle_bedroom_canopy' },
    7: { when: { group: 8 }, play: 'dialog_castle_bedroom_bed_light' },
    8: {
      when: { group: 9 },
      play: ['dialog_castle_bedroom_table_part1', join('Margo', Margo), 'dialog_castle_bedroom_table_part2'],
    },
    9: { when: { group: 11 }, play: 'dialog_castle_bedroom_theatre' },
    10: {
      when: { group: 13 },
      play: ['dialog_castle_bedroom_picture_part1', hide('Margo'), 'dialog_castle_bedroom_picture_part2'],
    },
    11: { when: { group: 15 }, play: 'dialog_castle_bedroom_idea' },
    12: { when: { group: 16 }, play: 'dialog_castle_bedroom_call' },
    13: { when: { group: 18 }, play: 'dialog_castle_bedroom_flowers' },
    14: {
      when: { group: 19 },
      before: gather({ Robin, Doravi, Margo }),
      play: 'dialog_castle_bedroom_ending',
    },
    15: { when: 'finished', leaves: true },
  },
};
