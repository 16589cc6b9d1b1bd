import { talk } from './form/talk';

/**
 * Annette wants a garden in which her husband paints again. Tom wants to know whether he still can.
 * In the way: a pit. He has been standing in front of it since spring. Joke: the sentences that he begins and
 * Annette ends.
 * In the middle: he has painted all the time, only not on canvas.
 * At the end the fountain runs, and Tom asks for a brush. Next: Eve's room, which she has asked for in writing.
 */
export default [
  talk(
    'dialog_room5_entrance_part_1',
    ['Doravi', 'Rirov'],
    [
      ['Annette_calm', 'Doravi_happy', "Good morning. One, two, and my daughter is three. Where's my husband? He's four."],
      ['Eve_happy', 'Rirov_calm', 'Papa is looking at the hole. He looked at it yesterday, too.'],
      ['Rirov_thinking', 'Eve_calm', 'Is it a good hole?'],
      ['Eve_thinking', 'Rirov_surprised', "It's the best thing he's made all year. Are you two married?"],
      ['Annette_surprised', 'Doravi_surprised', 'Eve! Tea! In the kitchen! Now, please.'],
    ],
  ),
  talk(
    'dialog_room5_entrance_part_2',
    ['Doravi', 'Rirov', 'Annette'],
    [
      ['Tom_thinking', 'Doravi_calm', 'I was going to paint the... Is the light always this green here?'],
      ['Annette_calm', 'Tom_calm', "It's a garden, dear. He begins sentences. I usually find the rest."],
      ['Doravi_love', 'Tom_surprised', 'Water! You need water in the middle, and lavender, and a place for the easel!'],
      ['Tom_happy', 'Annette_happy', 'Water moves. If it moves, I could perhaps...'],
      ['Annette_love', 'Doravi_happy', 'That was nearly a whole sentence. Please begin at once.'],
    ],
  ),
  talk('dialog_room5_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the garden stands, and the hole is no longer the best part of it!'],
    ['Rirov_thinking', 'Doravi_surprised', "There's blue on the chair. And on the rabbit. And on me. Who painted me?"],
  ]),
  talk(
    'dialog_room5_half_done',
    ['Doravi', 'Rirov', 'Annette'],
    [
      ['Annette_surprised', 'Tom_calm', 'Tom. The chairs, the fence, the watering can. There are little pictures on everything.'],
      ['Tom_surprised', 'Annette_surprised', "Are there? I only wanted to see if the brush was... It's a nice fence."],
      ['Doravi_love', 'Tom_calm', "You've been painting all summer! You just didn't tell the canvas!"],
      ['Tom_love', 'Annette_love', 'Then it will be cross with me. We should give it a good place.'],
    ],
  ),
  talk(
    'dialog_room5_ending',
    ['Doravi', 'Rirov', 'Tom'],
    [
      ['Rirov_happy', 'Tom_surprised', 'The fountain runs, the easel stands. It points away from the hole.'],
      ['Tom_happy', 'Annette_calm', 'There is no hole. Annette, could you bring me the...'],
      ['Annette_love', 'Tom_love', "It's in your hand, dear. It has been there since April."],
    ],
  ),
  talk('dialog_room5_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Everything is in its place! Only the painter is missing!'],
    ['Rirov_calm', 'Doravi_thinking', "He's by the fountain. He seems to be looking for something."],
  ]),
  talk('dialog_room5_offer_next_room', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'He has begun! Flowers, water, and two people carrying a piano!'],
    ['Rirov_happy', 'Doravi_love', "That's us. I'm the one with the blue ear."],
    ['Rirov_happy', 'Doravi_calm', 'We have a letter from a client. In crayon.'],
    ['Doravi_happy', 'Rirov_calm', '"Please make my room bigger inside. I have four coins and a button. Eve."'],
    ['Rirov_thinking', 'Doravi_happy', "It's a good button. Let's take the job."],
  ]),
];
