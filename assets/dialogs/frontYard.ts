import { type DialogRow, silence, talk } from './talk';

/** Doravi and Rirov have bought a house that needs them. */
export const frontYard: readonly DialogRow[] = [
  talk('dialog_room0_entrance_part_1', 'Doravi', [
    ['Rirov_happy', 'Doravi_surprised'],
    ['Doravi_thinking', 'Rirov_happy'],
    ['Rirov_wink', 'Doravi_calm'],
    ['Doravi_surprised', 'Rirov_surprised'],
  ]),
  // Its second line leads to the board.
  talk('dialog_room0_entrance_part_2', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm'],
    ['Rirov_happy', 'Doravi_calm'],
  ]),
  talk('dialog_room0_fixGarage_1', 'Doravi', [['Doravi_happy', 'Rirov_thinking']]),
  silence('dialog_room0_fixGarage_2'),
  talk('dialog_room0_entrance_part_3', 'Doravi', [['Rirov_happy', 'Doravi_happy']]),
  silence('dialog_room0_cleaning_2'),
  talk('dialog_room0_mailbox', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm'],
    ['Rirov_love', 'Doravi_calm'],
    ['Doravi_wink', 'Rirov_love'],
    ['Rirov_thinking', 'Doravi_happy'],
  ]),
  talk('dialog_room0_breakDoorplate', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking'],
    ['Rirov_sad', 'Doravi_surprised'],
    ['Doravi_happy', 'Rirov_happy'],
  ]),
  talk('dialog_room0_studio_name_part_1', 'Doravi', [
    ['Rirov_happy', 'Doravi_happy'],
    ['Doravi_thinking', 'Rirov_thinking'],
  ]),
  talk('dialog_room0_studio_name_part_2', 'Doravi', [
    ['Rirov_surprised', 'Doravi_happy'],
    ['Doravi_love', 'Rirov_happy'],
  ]),
  talk('dialog_room0_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm'],
    ['Rirov_sad', 'Doravi_surprised'],
  ]),
  talk('dialog_room0_second_tasks_reward', 'Doravi', [
    ['Rirov_happy', 'Doravi_happy'],
    ['Doravi_happy', 'Rirov_calm'],
    ['Rirov_thinking', 'Doravi_surprised'],
  ]),
  // Played a room later, when there is something new on the board.
  talk('dialog_room0_levelUp', 'Doravi', [['Doravi_happy', 'Rirov_surprised']]),
].flat();
