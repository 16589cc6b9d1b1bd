import { silence, talk } from './form/talk';

/** Doravi and Rirov have bought a house that needs them. */
export default [
  talk('dialog_room0_entrance_part_1', 'Doravi', [
    ['Rirov_happy', 'Doravi_surprised', 'Ta-da! Our very own design studio!'],
    ['Doravi_thinking', 'Rirov_happy', 'The ad said "full of character". I think the garage door has given up.'],
    ['Rirov_wink', 'Doravi_calm', "It isn't broken. It's just lying down for a moment."],
    ['Doravi_surprised', 'Rirov_surprised', 'Shh! Do you hear that? Something very big is coming up the road!'],
  ]),
  // After the second line, the player can only tap the button that leads to the merge board.
  talk('dialog_room0_entrance_part_2', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'Our things! They just dropped them in the yard! Was that my teapot?'],
    ['Rirov_happy', 'Doravi_calm', "It was two teapots. Now let's unpack: two of a kind make something better!"],
  ]),
  talk('dialog_room0_fixGarage_1', 'Doravi', [['Doravi_happy', 'Rirov_thinking', "We have enough coins for the garage door! Open the list and let's get to work."]]),
  silence('dialog_room0_fixGarage_2'),
  talk('dialog_room0_entrance_part_3', 'Doravi', [
    ['Rirov_happy', 'Doravi_happy', 'It opens! It even closes! Next come the weeds. They cost more coins, so back to the boxes!'],
  ]),
  silence('dialog_room0_cleaning_2'),
  talk('dialog_room0_mailbox', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'The new mailbox works! We have mail already!'],
    ['Rirov_love', 'Doravi_calm', 'Fan mail?'],
    ['Doravi_wink', 'Rirov_love', 'A pizza menu. And a letter from your mother. She asks if we eat enough.'],
    ['Rirov_thinking', 'Doravi_happy', 'Write back that we have a pizza menu.'],
  ]),
  talk('dialog_room0_breakDoorplate', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', 'The sign! It just let go!'],
    ['Rirov_sad', 'Doravi_surprised', 'It held on for forty years. It only wanted to wait until somebody came.'],
    ['Doravi_happy', 'Rirov_happy', "Then it can retire now. We'll hang up a new one, with our own name on it!"],
  ]),
  talk('dialog_room0_studio_name_part_1', 'Doravi', [
    ['Rirov_happy', 'Doravi_happy', 'A new sign, four good screws and only one sore thumb. But what do we write on it?'],
    ['Doravi_thinking', 'Rirov_thinking', 'You have the best ideas here. What shall we call our studio?'],
  ]),
  talk('dialog_room0_studio_name_part_2', 'Doravi', [
    ['Rirov_surprised', 'Doravi_happy', '"%studioName%"! That sounds like people who own a ladder!'],
    ['Doravi_love', 'Rirov_happy', "It sounds like home. Come on, let's show it to everybody."],
  ]),
  talk('dialog_room0_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the yard is done, and nobody has fallen into the flowers!'],
    ['Rirov_sad', 'Doravi_surprised', 'About the flowers...'],
  ]),
  talk('dialog_room0_second_tasks_reward', 'Doravi', [
    ['Rirov_happy', 'Doravi_happy', "What a yard! Even the neighbor's cat has moved in."],
    ['Doravi_happy', 'Rirov_calm', 'And now the inside. How bad can it be?'],
    ['Rirov_thinking', 'Doravi_surprised', 'I looked through the window. Bring a broom. Bring two.'],
  ]),
];
