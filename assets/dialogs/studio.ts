import { type DialogRow, silence, talk } from './talk';

/** The house greets Doravi and Rirov with a lamp, and the first client rings. */
export const studio: readonly DialogRow[] = [
  // With the third line she looks up; with the fourth the lamp cracks.
  talk('dialog_room1_new_start', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy'],
    ['Rirov_thinking', 'Doravi_calm'],
    ['Doravi_surprised', 'Rirov_calm'],
    ['Rirov_surprised', 'Doravi_surprised'],
  ]),
  talk('dialog_room1_moving_doravi', 'Doravi', [['Rirov_surprised', 'Doravi_surprised']]),
  talk('dialog_room1_after_moving', 'Doravi', [
    ['Doravi_surprised', 'Rirov_surprised'],
    ['Rirov_happy', 'Doravi_calm'],
    ['Doravi_wink', 'Rirov_happy'],
  ]),
  talk('dialog_room1_cleaning_1', 'Doravi', [['Doravi_happy', 'Rirov_thinking']]),
  silence('dialog_room1_cleaning_2'),
  talk('dialog_room1_items_part_1', 'Doravi', [
    ['Rirov_surprised', 'Doravi_happy'],
    ['Doravi_thinking', 'Rirov_calm'],
    ['Rirov_happy', 'Doravi_happy'],
  ]),
  talk('dialog_room1_items_part_2', 'Doravi', [
    ['Doravi_love', 'Rirov_happy'],
    ['Rirov_sad', 'Doravi_surprised'],
    ['Doravi_wink', 'Rirov_calm'],
  ]),
  talk('dialog_room1_items_part_3', 'Doravi', [
    ['Rirov_love', 'Doravi_happy'],
    ['Doravi_thinking', 'Rirov_love'],
    ['Rirov_calm', 'Doravi_surprised'],
  ]),
  talk('dialog_room1_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy'],
    ['Rirov_thinking', 'Doravi_happy'],
  ]),
  // Their neighbor stands in the door from the third line on, and is gone with the tenth.
  talk('dialog_room1_first_tasks_reward_part_2', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm'],
    ['Rirov_thinking', 'Doravi_surprised'],
    ['Ravadu_happy', 'Doravi_surprised'],
    ['Doravi_happy', 'Ravadu_happy'],
    ['Ravadu_calm', 'Doravi_calm'],
    ['Doravi_surprised', 'Ravadu_calm'],
    ['Ravadu_wink', 'Doravi_surprised'],
    ['Doravi_thinking', 'Ravadu_happy'],
    ['Ravadu_happy', 'Doravi_happy'],
    ['Rirov_surprised', 'Doravi_happy'],
    ['Doravi_wink', 'Rirov_surprised'],
  ]),
  talk('dialog_room1_second_tasks_reward', 'Doravi', [
    ['Rirov_happy', 'Doravi_love'],
    ['Doravi_happy', 'Rirov_happy'],
  ]),
  talk('dialog_40_firstclient', 'Doravi', [
    ['Rirov_surprised', 'Doravi_surprised'],
    ['Doravi_happy', 'Rirov_surprised'],
    ['Rirov_thinking', 'Doravi_happy'],
    ['Doravi_wink', 'Rirov_happy'],
  ]),
].flat();
