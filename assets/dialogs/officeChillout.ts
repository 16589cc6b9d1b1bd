import { talk } from './form/talk';

/**
 * Rudur wants a room where nobody finds her. She wants company and would never say so.
 * In the way: somebody has slept here already. Joke: whose hairs are these? (Rirov's socks, the tea, Rudur herself)
 * In the middle: it is a cat, and she thinks that the room is hers.
 * At the end Rudur is found by everybody, every day, and has brought a second cup. Next: Amber's bathroom.
 */
export default [
  // Rudur comes in as the second line begins, and is gone when the fourteenth does: `rows` in
  // `stories/rooms/officeChillout.ts`.
  talk(
    'dialog_room3_entrance',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_happy', 'Doravi_calm', 'A whole room, and nobody wants anything from us in here.'],
      ['Rudur_calm', 'Rirov_surprised', 'I do. I want the room.'],
      ['Doravi_surprised', 'Rudur_calm', 'Rudur! You sit right next to us! You said our office was lively!'],
      ['Rudur_thinking', 'Doravi_surprised', 'I said loud. You wrote down lively.'],
      ['Rirov_calm', 'Rudur_calm', 'I could sing more quietly.'],
      ['Rudur_thinking', 'Rirov_surprised', 'I do your sums. Yesterday you sang, and I paid one bill twice. It was for earplugs.'],
      ['Doravi_love', 'Rudur_surprised', 'Say no more! I see soft light, a warm fire, and all of us sitting around it!'],
      ['Rudur_calm', 'Doravi_happy', "You've just put three people into my quiet room."],
      ['Doravi_wink', 'Rudur_thinking', 'Two. Rirov will be asleep.'],
      ['Rudur_calm', 'Doravi_calm', 'A chair. A fire. A door that closes. And nobody knows where I am.'],
      ['Rirov_thinking', 'Rudur_calm', "We'll know. We're building it."],
      ['Rudur_wink', 'Rirov_surprised', 'Then forget it again. And take your socks off the heater. They have grown white hair.'],
      ['Rirov_surprised', 'Rudur_calm', 'They were bald this morning.'],
      ['Doravi_thinking', 'Rirov_calm', 'Did you see that? She almost smiled when I said "all of us".'],
      ['Rirov_calm', 'Doravi_wink', "She was looking at the broom. I think that's for us."],
    ],
  ),
  talk(
    'dialog_room3_cat',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_thinking', 'Doravi_calm', 'The floor is new. The ceiling is new. Why is this cushion warm?'],
      ['Rirov_surprised', 'Rudur_thinking', "Don't look at me. I nap in the truck."],
      ['Doravi_surprised', 'Rudur_calm', 'It has hairs on it. White ones. And so has your tea, Rudur.'],
      ['Rudur_calm', 'Doravi_happy', "I asked for a quiet room. I didn't say it had to be empty."],
    ],
  ),
  talk('dialog_room3_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the room is done, and you can already hear how quiet it is!'],
    ['Rirov_calm', 'Doravi_surprised', 'I know. I tested the armchair from two till four.'],
  ]),
  talk(
    'dialog_room3_group_4',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rudur_calm', 'One armchair, one ottoman, four of us. Who sits where?'],
      ['Rirov_sad', 'Rudur_happy', "The cat has both. I got the floor. It's a good floor."],
      ['Rudur_happy', 'Rirov_calm', "She isn't in the way. She's in charge."],
    ],
  ),
  talk(
    'dialog_room3_ending',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rudur_calm', 'The fire, the lamp, the plant... Nobody has said a word for nine minutes!'],
      ['Rudur_calm', 'Doravi_surprised', 'Nine and a half. I was enjoying them.'],
      ['Rirov_thinking', 'Rudur_surprised', 'Rudur, you have white hairs all over you.'],
      ['Rudur_happy', 'Rirov_happy', "I've stopped counting them. Don't tell the person who does your sums."],
    ],
  ),
  talk('dialog_room3_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'That was the last of it! Quick, before the cat takes the good seats!'],
    ['Rirov_calm', 'Doravi_happy', 'She has them. I can offer you a corner of the carpet.'],
  ]),
  talk('dialog_room3_offer_next_room', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Rudur has put a sign on the door: "Nobody is in here."'],
    ['Rirov_calm', 'Doravi_love', 'I knocked. Nobody said: "Come in, there\'s tea."'],
    ['Rirov_calm', 'Doravi_happy', 'Rudur came to be alone. There are now three cups on the table.'],
    ['Doravi_wink', 'Rirov_surprised', 'Four. You left yours. Come on, Amber wants a bath that gets applause!'],
  ]),
];
