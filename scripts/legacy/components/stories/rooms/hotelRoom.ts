import { HotelRoomSceneMetaComponent } from '#scripts/meta/components/rooms/HotelRoomSceneMetaComponent';
import { at } from '../actors';
import { gather, hide, join, pause, scenery } from '../cues';
import type { Cue, Story } from '../Story';
import { talk } from '../talk';

const Doravi = at(-252, -119, 2.26, 1);
const Robin = at(-122, -63, 1.88, 1);
const Rudur = at(62, -77, 1.89, -1);
const William = at(141, -100.5, 2.29, -1);

const props = (act: (room: HotelRoomSceneMetaComponent) => unknown): Cue =>
  scenery(HotelRoomSceneMetaComponent, act);

export const hotelRoom: Story = {
  steps: {
    1: { before: gather({ Doravi, Robin, William }), play: 'hotel_room_beginning' },
    2: {
      when: { group: 1 },
      before: gather({ Doravi, Robin, William, Rudur }),
      play: [props((room) => room.startWater()), pause(4), 'hotel_room_trash'],
    },
    3: {
      when: { group: 2 },
      play: [props((room) => room.stopWater()), 'hotel_room_stop_water'],
      after: hide('Rudur'),
    },
    4: { when: { group: 3 }, play: 'hotel_room_old_bath', after: hide('William') },
    5: { when: { group: 4 }, play: 'hotel_room_repair' },
    6: { when: { group: 5 }, play: 'hotel_room_lighting' },
    7: { when: { group: 6 }, before: gather({ Doravi, Robin, William }), play: 'hotel_room_old_bed' },
    8: { when: { group: 7 }, play: 'hotel_room_new_bed', after: hide('William') },
    9: { when: { group: 8 }, play: 'hotel_room_bedclothes', after: hide('Robin') },
    10: {
      when: { group: 9 },
      before: gather({ Doravi, Rudur }),
      play: 'hotel_room_decor_bed',
      after: props((room) => room.showSuitcase()),
    },
    11: {
      when: { group: 10 },
      before: gather({ Doravi, Rudur }),
      play: talk('hotel_room_suitcase', { fromLine: { 3: props((room) => room.showGift()) } }),
    },
    12: {
      when: { group: 11 },
      before: gather({ Doravi, Rudur }),
      play: [
        props((room) => room.startGiftScene()),
        'hotel_room_surprise_part1',
        join('Robin', { ...Robin, scaleX: -1 }),
        'hotel_room_surprise_part2',
      ],
      after: hide('Rudur'),
    },
    13: { when: { group: 12 }, play: ['hotel_room_new_bath_part1', 'hotel_room_new_bath_part2'] },
    14: { when: { group: 13 }, play: 'hotel_room_item_bath' },
    15: { when: { group: 14 }, before: gather({ Doravi, Robin, William }), play: 'hotel_room_cart' },
    16: { when: { group: 15 }, play: 'hotel_room_food' },
    17: { when: { group: 17 }, play: 'hotel_room_new_chill_place', after: hide('Robin', 'William') },
    18: { when: { group: 18 }, before: gather({ Doravi, Rudur }), play: 'hotel_room_item_chill_place' },
    19: { when: 'finished', leaves: true },
  },
};
