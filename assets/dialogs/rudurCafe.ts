import { talk } from './form/talk';

/**
 * Rudur wants a café with nine seats. She wants to make coffee for people, and not be thanked for it.
 * In the way: she has told nobody, out of fear that it might be silly. Joke: her rules, each of which she breaks.
 * In the middle: Doravi isn't hurt about the café, but about the secret.
 * At the end there are ten seats. Next: Kiana needs a bedroom for two.
 */
export default [
  talk('dialog_rudur_cafe_start', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'An old corner café, and a lamp on at the back. Do we go in? Do we knock?'],
    ['Rirov_calm', 'Doravi_surprised', 'There\'s a note on the door. "Closed. Also for friends. Especially for friends."'],
  ]),
  // Doravi is startled, and calms down as the sixth line begins: `rows` in `stories/rooms/rudurCafe.ts`.
  talk(
    'dialog_rudur_cafe_hello_rudur',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_surprised', 'Doravi_surprised', 'You read the note.'],
      ['Doravi_surprised', 'Rudur_calm', 'You have a café! A whole café! Since when do you have a café?'],
      ['Rudur_calm', 'Doravi_sad', 'Tuesday. I signed on Tuesday. I said dentist, because one feels the same afterwards.'],
      ['Doravi_sad', 'Rudur_sad', "I'd have brought flowers! I'd have danced on the counter!"],
      ['Rudur_sad', 'Doravi_calm', 'Yes. That. If it goes wrong, I wanted to be the only one who knows.'],
      ['Doravi_calm', 'Rudur_surprised', 'Then we know nothing. We only happen to have brought paint.'],
      ['Rudur_wink', 'Rirov_calm', 'Rule one: nobody dances on the counter. There is no counter.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_remove_curtains',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Rudur_calm', 'The curtains are down. They stood by themselves for a while.'],
      ['Rudur_calm', 'Rirov_happy', 'Somebody fried fish here for thirty years. Next to them.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_new_window',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rudur_thinking', 'Now you can see the whole street, and the whole street can see you!'],
      ['Rudur_thinking', 'Doravi_happy', 'I liked the first half.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_first_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_calm', 'Rirov_calm', 'Half clean. I found a menu from 1974. Coffee was cheaper than the spoon.'],
      ['Rirov_calm', 'Rudur_wink', 'I found the spoon.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_second_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rudur_happy', 'Close your eyes! What do you hear?'],
      ['Rudur_happy', 'Doravi_love', 'Nothing. No: rain. No: somebody asking for a second cup.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_after_group_6',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_surprised', 'Doravi_happy', 'It is cozy.'],
      ['Doravi_happy', 'Rudur_thinking', 'Of course it is! People should come in and never want to leave again!'],
      ['Rudur_thinking', 'Rirov_happy', 'We close at six. Rule two: nobody says cozy.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_central_table',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Rudur_calm', 'One large table. Strangers will have to sit together.'],
      ['Rudur_calm', 'Rirov_thinking', "They needn't talk. They can be quiet at each other. I have seen it work."],
    ],
  ),
  talk(
    'dialog_rudur_cafe_after_group_8',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Rudur_calm', "Sugar, napkins, a bell. What's the bell for?"],
      ['Rudur_calm', 'Doravi_surprised', 'So that I can ring it when I want them to leave.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_sofa',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_love', 'Rudur_calm', "A sofa. I'll test it, for an hour, for quality."],
      ['Rudur_wink', 'Rirov_surprised', 'Rule three: no sleeping. Except on that cushion. I put it there for you.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_after_group_10',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rudur_happy', "There's a white hair on the new carpet! The cat has been here!"],
      ['Rudur_happy', 'Doravi_happy', 'For the inspection. She owns a third of the business.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_table_items',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_thinking', 'Rirov_calm', 'Seven spoons. Yesterday there were eight.'],
      ['Rirov_thinking', 'Rudur_calm', 'Ravadu looked in. He shook my hand.'],
    ],
  ),
  talk('dialog_room29_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the café is done, and three people have asked when it opens!'],
    ['Rirov_calm', 'Doravi_wink', 'She told them "never", and wrote down their names.'],
  ]),
  talk(
    'dialog_rudur_cafe_lighting',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_calm', 'Doravi_happy', "Soft light. One can't read the prices in it."],
      ['Doravi_happy', 'Rudur_wink', 'There are no prices on the menu yet!'],
      ['Rudur_wink', 'Doravi_surprised', 'Exactly.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_bar_table',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_calm', 'Doravi_love', 'The place by the window. For people who wait for somebody.'],
      ['Doravi_love', 'Rudur_thinking', 'Did you sit in a place like that?'],
      ['Rudur_thinking', 'Doravi_calm', 'For a year. Then you two bought a house next door.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_bar_chairs',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Rudur_calm', "They're high. My feet hang in the air."],
      ['Rudur_calm', 'Rirov_happy', 'Good. People whose feet dangle are kinder. I have done the sums.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_bar_plant',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rudur_thinking', 'Give it a name! Plants grow better with a name!'],
      ['Rudur_thinking', 'Rirov_calm', 'Number one.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_first_wall_decor',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_happy', 'Doravi_love', "I didn't choose that. But I looked at it for so long that my tea got cold."],
      ['Doravi_love', 'Rudur_calm', "That's what it's for!"],
    ],
  ),
  talk(
    'dialog_rudur_cafe_figure',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Rudur_surprised', "Every café has somebody who greets the guests. I've put him at the door."],
      ['Rudur_wink', 'Rirov_happy', "He smiles more than I do. Good. Then I needn't."],
    ],
  ),
  talk(
    'dialog_rudur_cafe_counter',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_wink', 'Rudur_calm', "There's a counter now."],
      ['Rudur_calm', 'Doravi_sad', 'Rule one.'],
      ['Rudur_wink', 'Doravi_love', 'After closing time. For one song. Nobody must know.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_shelf',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Rudur_happy', 'Everything up there has its place.'],
      ['Rudur_happy', 'Rirov_calm', 'So do people. They come back for it. They never say so.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_signboard',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rudur_love', 'It has a name! It says so over the door, in real lights!'],
      ['Rudur_love', 'Doravi_calm', 'Now it can go wrong where everybody sees it. Strange. I am not afraid.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_counter_chairs',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_thinking', 'Rirov_thinking', 'Nine seats. I ordered nine. Why are there ten?'],
      ['Rirov_calm', 'Rudur_surprised', 'One is for you. You always stand.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_second_wall_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rudur_calm', "A little to the left! A little more! Now it's laughing!"],
      ['Rudur_calm', 'Doravi_wink', 'That was you.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_third_wall_decor',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_calm', 'Doravi_calm', 'The last nail. Now there is nothing left to hide behind.'],
      ['Rirov_love', 'Rudur_happy', "There's the coffee machine."],
      ['Rudur_happy', 'Rirov_surprised', 'Sit down. I shall make four. Somebody is standing outside, choosing a word.'],
    ],
  ),
  talk(
    'dialog_rudur_cafe_coffee',
    ['Doravi', 'Rirov', 'Cheng'],
    [
      ['Rirov_love', 'Rudur_surprised', "This is the best coffee of my life. And I've had the one with nine buttons."],
      ['Cheng_thinking', 'Rudur_calm', 'It is...'],
      ['Rudur_calm', 'Cheng_happy', 'You have until it gets cold.'],
      ['Cheng_happy', 'Rudur_happy', '...like being expected.'],
      ['Rudur_love', 'Doravi_love', 'Nobody say anything for nine minutes. I should like to enjoy that.'],
    ],
  ),
  talk('dialog_room29_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', "Can you smell it? She's making four cups!"],
    ['Rirov_happy', 'Doravi_happy', 'She said: "Sit down." I\'ve never sat down so fast.'],
  ]),
  talk('dialog_rudur_cafe_next_room', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The café is open, and all ten seats are reserved!'],
    ['Rirov_calm', 'Doravi_happy', 'Eleven. The cat has reserved the register.'],
    ['Rirov_calm', 'Doravi_surprised', 'A parrot flew in, drank my milk and said: "Bedroom. Tuesday. Bring boxes."'],
    ['Doravi_happy', 'Rirov_calm', "That's Kiana! They've moved in together, and nothing has moved in with them!"],
  ]),
];
