import { talk } from './form/talk';

/**
 * Tom wants a place to paint. He wants to paint something that is not for sale.
 * In the way: a wall, and thirty years of unfinished pictures. Joke: "Is it finished?"
 * In the middle: all the unfinished pictures are of the same kitchen table.
 * At the end he finishes one, with everybody at the table. Next: a jetty for Captain William, who is at sea.
 */
export default [
  talk(
    'dialog_artistgarret_entrance',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', 'An attic! With light from the north, and nobody above us but the swallows!'],
      ['Eve_calm', 'Doravi_surprised', "Papa doesn't come up here. He says the pictures look at him."],
      ['Rirov_thinking', 'Eve_thinking', 'How many are there?'],
      ['Eve_happy', 'Rirov_surprised', 'Sixty-one. None is finished. I counted the signatures: zero.'],
    ],
  ),
  talk(
    'dialog_artistgarret_first_clean',
    ['Doravi', 'Rirov'],
    [
      ['Eve_calm', 'Rirov_calm', "That's not trash, that's Tuesday. And the thing there is a lamp he wanted to paint."],
      ['Rirov_thinking', 'Eve_happy', 'And this one?'],
      ['Eve_thinking', 'Rirov_surprised', 'That one is trash. But it has been here so long that it has a name.'],
    ],
  ),
  talk(
    'dialog_artistgarret_second_after_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Eve_calm', 'So much room! Why was half of it behind a wall?'],
      ['Eve_happy', 'Doravi_surprised', 'Mama had a wall put in, so that he would stop collecting. It lasted a week.'],
      ['Doravi_happy', 'Rirov_happy', 'Now he gets his light back! Rirov, your favorite hammer!'],
    ],
  ),
  talk('dialog_artistgarret_destroy_wall', 'Doravi', [
    ['Doravi_surprised', 'Rirov_happy', 'It is down! And behind it... more pictures!'],
    ['Rirov_calm', 'Doravi_thinking', 'Ninety-four. They are all of a table. The same table, with different people.'],
  ]),
  // Eve leaves as the eighth line begins: `rows` in `stories/rooms/artistGarret.ts`.
  talk(
    'dialog_artistgarret_easel',
    ['Doravi', 'Rirov', 'Eve'],
    [
      ['Eve_happy', 'Tom_surprised', 'Papa, keep your eyes closed. Now three steps. That was four.'],
      ['Tom_surprised', 'Eve_happy', "It's so bright! Where did all this room... and the easel, is that..."],
      ['Doravi_love', 'Tom_calm', "It's yours! It stands where the light stays longest!"],
      ['Tom_sad', 'Doravi_calm', 'The others are still here. They are all looking at me again.'],
      ['Eve_thinking', 'Tom_calm', "Why don't you finish them?"],
      ['Tom_thinking', 'Eve_calm', 'Somebody was always missing at the table. And then the soup got cold.'],
      ['Eve_calm', 'Tom_surprised', "Then paint a bigger table. I'll ask Mama who's coming."],
      ['Tom_surprised', 'Rirov_calm', 'She is seven. Did you hear that? A bigger table...'],
      ['Rirov_calm', 'Tom_happy', "I'll stretch you a canvas. How many chairs?"],
    ],
  ),
  talk('dialog_room12_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the attic is done, and the swallows have moved in downstairs!'],
    ['Rirov_calm', 'Doravi_happy', "Tom brought coffee. He stayed for a whole cup. The pictures didn't say anything."],
  ]),
  talk(
    'dialog_artistgarret_before_work',
    ['Doravi', 'Rirov'],
    [
      ['Tom_calm', 'Doravi_happy', "I'll begin. Today. The first line is the hardest, and then the..."],
      ['Rirov_calm', 'Tom_surprised', 'The second?'],
      ['Tom_happy', 'Rirov_happy', 'I was going to say lunch. But yes.'],
    ],
  ),
  talk(
    'dialog_artistgarret_begin_work',
    ['Doravi', 'Rirov'],
    [
      ['Tom_love', 'Doravi_love', 'There! A line! It goes from here to here, and it knows why!'],
      ['Rirov_thinking', 'Tom_happy', 'Is it finished?'],
      ['Tom_happy', 'Rirov_calm', "It's a table leg."],
    ],
  ),
  talk(
    'dialog_artistgarret_continue_work',
    ['Doravi', 'Rirov'],
    [
      ['Tom_happy', 'Doravi_happy', 'Annette, Eve, the rabbit, Amber with a soup. Now my arm wants a rest.'],
      ['Rirov_thinking', 'Tom_calm', 'Two chairs are still empty. Is it finished?'],
      ['Tom_wink', 'Rirov_surprised', 'Not before you two sit still for a moment.'],
    ],
  ),
  talk(
    'dialog_artistgarret_before_finish_work',
    ['Doravi', 'Rirov', 'Eve'],
    [
      ['Eve_happy', 'Tom_calm', "That's Doravi, she's pointing at something. That's Rirov, he's asleep."],
      ['Rirov_surprised', 'Eve_happy', 'I was thinking with my eyes closed.'],
      ['Tom_thinking', 'Eve_calm', 'One more stroke. Down here, in the corner. I never know what belongs there...'],
      ['Eve_love', 'Tom_love', 'Your name, Papa.'],
    ],
  ),
  talk('dialog_room12_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', "It's finished! He said it himself: a whole sentence!"],
    ['Rirov_calm', 'Doravi_surprised', '"It\'s finished." Then he asked for ninety-four frames.'],
  ]),
  talk('dialog_artist_garret_offer_next_room', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'It hangs in the kitchen, and nobody may buy it. Not even the Sheikh!'],
    ['Rirov_thinking', 'Doravi_surprised', 'The next client writes on a sail. "Jetty needs hands. I\'m at sea. W."'],
    ['Doravi_love', 'Rirov_calm', 'The sea! Pack your swimming trunks!'],
  ]),
];
