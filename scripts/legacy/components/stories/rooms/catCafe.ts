import { CatCafeSceneMetaComponent } from '#scripts/meta/components/rooms/CatCafeSceneMetaComponent';
import { at } from '../actors';
import {
  act,
  aside,
  fadeTaskParts,
  freeze,
  gather,
  hide,
  keep,
  pause,
  playOnce,
  pose,
  scenery,
  unlock,
} from '../cues';
import type { Cue, Story } from '../Story';

const Doravi = at(303, -65.5, 1.18, -1);
const Robin = at(196, -62.5, 1.15, -1);
const greetCheng = {
  Doravi: at(-24, -52, 1.09, 1),
  Robin: at(-130, -53, 1.09, 1),
  Cheng: at(240, -61, 1.2, -1),
};
const greetCat = {
  Doravi: at(297, -63, 1.16, -1),
  Cheng: at(0, -43.5, 1.09, 1),
  Cat: at(265, -202, 1.24, 1),
};
const greetRudur = { Rudur: at(344, -77, 1.22, -1) };
const final = { Rudur: at(-223, -57, 1.09, 1), Cat: at(-264, -172.5, 1.16, -1) };
const catPlaying = { Cat: at(391.5, -195.5, 1.28, 1) };
const catSad = { Cat: at(321, -130, 1, 1) };

const toys = (change: (cafe: CatCafeSceneMetaComponent) => unknown): Cue =>
  scenery(CatCafeSceneMetaComponent, change);
const playWithToys = aside(
  () => playOnce('Cat', ['catPlayingStart']),
  toys((cafe) => cafe.startCatToys()),
  freeze('Cat', 'catPlayingIdle', { isLookingLocked: true, isMovingLocked: true }),
);

export const catCafe: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin }), play: 'Cat_Cafe_beginning' },
    2: {
      when: { group: 1 },
      before: gather(greetCheng),
      play: 'Cat_Cafe_Trash',
    },
    3: { when: { group: 2 }, play: 'Cat_Cafe_Old_Decor1' },
    4: { when: { group: 3 }, play: 'Cat_Cafe_Repair' },
    5: { when: { group: 4 }, play: 'Cat_Cafe_Old_Decor2' },
    6: { when: { group: 5 }, play: 'Cat_Cafe_Listen_Truth' },
    7: { when: { group: 7 }, play: 'Cat_Cafe_Curtain', after: hide('Doravi') },
    8: {
      when: { group: 8 },
      before: gather({
        ...greetCat,
        Robin: greetCheng.Robin,
      }),
      play: [pause(3), 'Cat_Cafe_Carpet'],
    },
    9: { when: { group: 9 }, play: 'Cat_Cafe_Cat_Seats' },
    10: { when: { group: 10 }, play: 'Cat_Cafe_Climbing' },
    11: { when: { group: 11 }, play: 'Cat_Cafe_Human_Places' },
    12: {
      when: { group: 12 },
      before: gather({
        Doravi: greetCat.Doravi,
        Robin: greetCheng.Robin,
        Cheng: greetCat.Cheng,
        ...catPlaying,
      }),
      play: [playWithToys, pause(3), 'Cat_Cafe_Toys'],
    },
    13: {
      when: { group: 13 },
      before: [
        fadeTaskParts(24),
        unlock('Cat'),
        toys((cafe) => cafe.stopCatToys()),
        () => playOnce('Cat', ['catPlayingEnd']),
        gather({ ...greetCheng, ...catSad }),
      ],
      play: [keep('Cat', 'catSad'), pause(3), 'Cat_Cafe_Counter'],
      // Otherwise the cat would still be sad when it comes back.
      after: [hide('Cheng', 'Cat'), aside(act('Cat', 'idle'))],
    },
    14: {
      when: { group: 14 },
      before: gather({ Doravi: greetCheng.Doravi, Robin: greetCheng.Robin, ...greetRudur }),
      play: 'Cat_Cafe_Menu',
      after: hide('Rudur'),
    },
    15: {
      when: { group: 15 },
      before: gather({
        ...greetCheng,
        Cat: greetCat.Cat,
      }),
      play: 'Cat_Cafe_Food',
    },
    16: {
      when: { group: 16 },
      before: gather({
        ...greetCheng,
        Cat: greetCat.Cat,
        ...greetRudur,
      }),
      play: ['Cat_Cafe_Counter_Decor_Part1', 'Cat_Cafe_Counter_Decor_Part2'],
    },
    17: {
      when: { group: 17 },
      before: gather({ ...greetCheng, ...final }),
      play: 'Cat_Cafe_End',
      after: [pose(catPlaying), playWithToys],
    },
    18: { when: 'finished', leaves: true },
  },
};
