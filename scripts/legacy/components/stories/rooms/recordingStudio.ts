import { at } from '../actors';
import { gather } from '../cues';
import type { Story } from '../Story';

const Doravi = at(3, -96.5, 1.64, -1);
const Robin = at(98, -102, 1.8, -1);
const Amber = at(-245, -106, 1.79, -1);

export const recordingStudio: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, Amber }), play: 'recording_studio_beginning' },
    2: { when: { group: 2 }, play: 'recording_studio_remove_sofa' },
    3: { when: { group: 3 }, play: 'recording_studio_control_panel' },
    4: { when: { group: 6 }, play: 'recording_studio_floor' },
    5: { when: { group: 8 }, play: 'recording_studio_sofa_decor' },
    6: { when: { group: 9 }, play: 'recording_studio_carpet' },
    7: { when: { group: 12 }, play: 'recording_studio_wall_decor' },
    8: {
      when: { group: 15 },
      play: ['recording_studio_microphone_part1', 'recording_studio_microphone_part2'],
    },
    9: { when: { group: 20 }, play: 'recording_studio_musical_instruments' },
    10: { when: { group: 21 }, play: 'recording_studio_drums' },
    11: { when: { group: 22 }, play: 'recording_studio_guitar' },
    12: { when: { group: 23 }, play: 'recording_studio_synthesizer' },
    13: { when: { group: 26 }, play: 'recording_studio_wall_decor_new' },
    14: { when: { group: 29 }, play: 'recording_studio_light_decor' },
    15: { when: { group: 30 }, play: 'recording_studio_new_song' },
    16: { when: 'finished', leaves: true },
  },
};
