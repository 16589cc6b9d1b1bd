import { talk } from './form/talk';

/**
 * The Sheikh wants a garden like in his grandfather's stories. He wants to surprise his wife, and can't keep a secret.
 * In the way: holes, each with a rosebush beside it. Joke: he denies what everybody sees.
 * In the middle: it is he who digs, at night, in golden slippers. He has buried a present and forgotten where.
 * At the end it is found, and Karima has known all the time. Next: his bedroom, where he hides the next one.
 */
export default [
  // The Sheikh leaves as the tenth line begins: `rows` in `stories/rooms/sheikhGarden.ts`.
  talk(
    'dialog_room8_entrance',
    ['Doravi', 'Rirov'],
    [
      ['Sheikh_happy', 'Doravi_surprised', 'Welcome, honored masters! This was once the most beautiful garden under the sun.'],
      ['Rirov_thinking', 'Sheikh_calm', 'And what happened to it?'],
      ['Sheikh_calm', 'Rirov_calm', 'Time. Wind. Nothing else. Certainly nobody with a shovel.'],
      ['Doravi_love', 'Sheikh_happy', "White arches, turquoise water, palms! It's only asleep! I can hear it breathe!"],
      ['Sheikh_love', 'Doravi_happy', 'My grandfather courted my grandmother here. By the fountain. It took nine years.'],
      ['Rirov_calm', 'Sheikh_surprised', 'There are holes everywhere.'],
      ['Sheikh_surprised', 'Rirov_thinking', 'Holes? Ah, those. They came with the house.'],
      ['Doravi_thinking', 'Sheikh_calm', 'And when should it all be ready?'],
      ['Sheikh_calm', 'Doravi_calm', 'By the full moon. For no reason. My wife must not know about the reason.'],
      ['Sheikh_happy', 'Doravi_happy', 'Ask for anything, masters! Only do not ask my wife.'],
      ['Rirov_thinking', 'Doravi_wink', 'He wore golden slippers. With mud up to the heel.'],
    ],
  ),
  talk('dialog_room8_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the court shines! You could already be courted here!'],
    ['Rirov_calm', 'Doravi_surprised', 'For nine years? Then we need better chairs.'],
  ]),
  talk('dialog_room8_after_cleaning', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'All the holes are filled! Rirov? What are you staring at?'],
    ['Rirov_thinking', 'Doravi_surprised', 'There were twelve of them. Last night there were eleven.'],
  ]),
  talk('dialog_room8_find_evidence', 'Doravi', [
    ['Rirov_calm', 'Doravi_surprised', 'A very small shovel. Silver. And footprints that curl up at the toes.'],
    ['Doravi_surprised', 'Rirov_calm', 'Golden slippers! The Sheikh has been digging up his own garden! But why?'],
    ['Rirov_thinking', 'Doravi_thinking', 'People who dig at night have buried something by day. Ask my uncle.'],
  ]),
  // The Sheikh is gone when the seventh line begins: `rows` in `stories/scenes/sheikh.ts`.
  talk(
    'dialog_room8_sheikh_talk',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Sheikh_surprised', 'We found your shovel.'],
      ['Sheikh_surprised', 'Rirov_calm', 'My... I have never seen this shovel. It was a present from my mother.'],
      ['Doravi_calm', 'Sheikh_sad', "What are you looking for? We won't tell anybody!"],
      ['Sheikh_sad', 'Doravi_surprised', 'A ring. For Karima. I hid it so well that nobody could find it. I am nobody.'],
      ['Rirov_thinking', 'Sheikh_calm', 'Where did you stand when you hid it?'],
      ['Sheikh_thinking', 'Rirov_thinking', 'By the fountain. It was dark. I held a sandwich. Excuse me, I think she is coming!'],
      ['Doravi_love', 'Rirov_happy', 'By the fountain! So we dig there last, when the moon is full and she stands beside him!'],
    ],
  ),
  talk('dialog_room8_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'The water runs! And look what was in the pipe: a box, as small as a nut!'],
    ['Rirov_happy', 'Doravi_surprised', 'That explains the pipe. It does not explain the sandwich.'],
  ]),
  talk(
    'dialog_room8_offer_next_room',
    ['Doravi', 'Rirov'],
    [
      ['Sheikh_love', 'Doravi_love', 'She is wearing it! She said: "I wondered when you would find it."'],
      ['Rirov_surprised', 'Sheikh_calm', 'She knew?'],
      ['Sheikh_calm', 'Rirov_calm', 'She has known for two years. She says the garden needed the air.'],
      ['Doravi_happy', 'Sheikh_happy', 'And now your bedroom? Then come in with us, before you hide anything there!'],
    ],
  ),
];
