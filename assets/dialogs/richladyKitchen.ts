import { talk } from './form/talk';

/**
 * Amber wants a kitchen to be photographed in. She wants to cook one meal for her friends, and not be laughed at.
 * In the way: she has played four cooks, and can make toast. Joke: the smoke alarm is her critic.
 * In the middle: behind the wall lies an alcove, and in it her grandmother's cookbook. Ravadu knew about it.
 * At the end the soup has been eaten. All of it. Next: a sheikh who has a garden and a secret.
 */
export default [
  talk(
    'dialog_room7_entrance',
    ['Doravi', 'Rirov'],
    [
      ['Amber_happy', 'Doravi_surprised', 'I opened a door I took for a cupboard, and there was a kitchen! With a window!'],
      ['Rirov_thinking', 'Amber_calm', 'What have you been eating for eleven years?'],
      ['Amber_calm', 'Rirov_surprised', "Invitations. But on Friday I do the inviting. I've played four cooks. It must be in me!"],
      ['Doravi_love', 'Amber_happy', 'Marble, brass, morning sun! You will look as if you could do anything!'],
      ['Amber_wink', 'Doravi_happy', "That's half of cooking, isn't it? I'll go and practice toast."],
    ],
  ),
  // Ravadu comes in as the second line begins: `rows` in `stories/rooms/richladyKitchen.ts`.
  talk(
    'dialog_room7_wall',
    ['Doravi', 'Rirov', 'Ravadu'],
    [
      ['Amber_surprised', 'Doravi_happy', 'There is a room inside my wall! With a shelf, a stool, and a book!'],
      ['Ravadu_happy', 'Amber_surprised', 'Ah, you found it! Your grandmother sat there and tasted. I held the spoon.'],
      ['Amber_love', 'Ravadu_calm', 'Ravadu. You knew my grandmother?'],
      ['Ravadu_love', 'Amber_love', 'I was eight, and hungry. She said: "Cook for one more. One more always comes."'],
      ['Amber_calm', 'Doravi_love', "I'd like to read this alone for a moment. Without any gestures."],
    ],
  ),
  talk('dialog_room7_window', 'Doravi', [
    ['Rirov_happy', 'Doravi_happy', "New windows. They open, too. I think we'll need that."],
    ['Doravi_surprised', 'Rirov_calm', 'Is that smoke? From the garden?'],
    ['Rirov_calm', 'Doravi_calm', "She's practicing toast. Act two."],
  ]),
  talk('dialog_room7_stove', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Six flames, two ovens, and a smoke alarm in brass!'],
    ['Rirov_thinking', 'Doravi_surprised', 'Amber calls it "the critic". It has already said something.'],
  ]),
  talk('dialog_room7_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half a kitchen! You could boil an egg in here!'],
    ['Rirov_calm', 'Doravi_surprised', 'She did. It took two hours. She wanted it to open up to her.'],
  ]),
  // Amber and Ravadu leave as the sixth line begins: `rows` in `stories/rooms/richladyKitchen.ts`.
  talk(
    'dialog_room7_first_tasks_reward_part_2',
    ['Doravi', 'Rirov', 'Ravadu'],
    [
      ['Amber_happy', 'Doravi_calm', "Grandmother's soup! Everybody take a spoon, and nobody say anything kind."],
      ['Rirov_thinking', 'Amber_surprised', "It's hot. It's wet. It is certainly a soup."],
      ['Ravadu_thinking', 'Amber_sad', 'My dear, the book says a pinch of salt. Not a role for salt.'],
      ['Amber_sad', 'Ravadu_calm', 'I wanted it to be heard in the last row.'],
      ['Doravi_happy', 'Amber_surprised', 'Then once more! Smaller! Like a scene with only one person in it!'],
      ['Amber_happy', 'Ravadu_happy', 'Smaller. Nobody ever dared to tell me that. Ravadu, you hold the spoon.'],
      ['Rirov_happy', 'Doravi_love', "They've taken the pot and left us the toast. I'd call that a good sign."],
    ],
  ),
  talk('dialog_room7_coffee', 'Doravi', [
    ['Rirov_love', 'Doravi_happy', 'A coffee maker with nine buttons. I have pressed eight.'],
    ['Doravi_thinking', 'Rirov_surprised', 'And the ninth?'],
    ['Rirov_surprised', 'Doravi_surprised', "It sings. I don't know how to make it stop. Please don't tell Amber."],
  ]),
  talk('dialog_room7_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'Finished! On Friday she cooked for four, and set the table for five!'],
    ['Rirov_happy', 'Doravi_calm', 'One more came. It was the postman. He ate three plates, and the critic kept quiet.'],
  ]),
  talk('dialog_room7_offer_next_room', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', 'A letter with a golden edge. It smells of roses and of fresh earth.'],
    ['Doravi_surprised', 'Rirov_thinking', 'From a sheikh! "My garden is neglected. Please ask no questions."'],
    ['Rirov_thinking', 'Doravi_wink', 'I have four questions already.'],
  ]),
];
