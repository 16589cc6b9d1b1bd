import { at } from '../actors';
import { fadeTaskParts, gather, open } from '../cues';
import type { Story } from '../Story';

const Doravi = at(-170, -114, 1.33, 1);
const Robin = at(-55, -99, 1.31, 1);
const Ravadu = at(209, -105, 1.36, -1);

export const brooksStudio: Story = {
  steps: {
    1: { before: open({ Doravi, Robin }), play: 'dialog_brooks_studio_beginning' },
    2: { when: { group: 1 }, play: 'dialog_brooks_studio_dust' },
    3: { when: { group: 2 }, play: 'dialog_brooks_studio_trash' },
    4: { when: { group: 4 }, play: 'dialog_brooks_studio_paint' },
    5: { when: { group: 5 }, play: 'dialog_brooks_studio_table' },
    6: { when: { group: 7 }, play: 'dialog_brooks_studio_old_paintings' },
    7: {
      when: { group: 8 },
      before: gather({ Doravi, Robin, Ravadu }),
      play: ['dialog_brooks_studio_old_easels_part1', 'dialog_brooks_studio_old_easels_part2'],
    },
    8: { when: { group: 10 }, play: 'dialog_brooks_studio_canvas' },
    9: { when: { group: 12 }, play: 'dialog_brooks_studio_windows' },
    10: { when: { group: 13 }, play: 'dialog_brooks_studio_tools' },
    11: { when: { group: 15 }, play: 'dialog_brooks_studio_tool_box' },
    12: { when: { group: 16 }, play: 'dialog_brooks_studio_sculpture' },
    13: { when: { group: 18 }, play: 'dialog_brooks_studio_new_sculptures' },
    14: { when: { task: 22 }, after: fadeTaskParts(22) },
    15: { when: { group: 20 }, play: 'dialog_brooks_studio_ceiling' },
    16: { when: { group: 21 }, play: 'dialog_brooks_studio_pottery' },
    17: {
      when: { group: 23 },
      play: ['dialog_brooks_studio_wheel_part1', 'dialog_brooks_studio_wheel_part2'],
    },
    18: { when: { group: 24 }, play: 'dialog_brooks_studio_oven' },
    19: { when: { group: 25 }, play: 'dialog_brooks_studio_aprons' },
    20: { when: { group: 26 }, play: 'dialog_brooks_studio_plant' },
    21: { when: 'finished', leaves: true },
  },
};
