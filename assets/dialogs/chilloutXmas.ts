import { talk } from './form/talk';

/**
 * Doravi wants Christmas in the lounge. Rudur has spent three of them alone, and has never said so.
 * In the way: a broken window, and snow on the sofa. Joke: one can hear from Doravi's sentences how warm she is.
 * At the end Rudur has brought her earplugs, and leaves them in her pocket.
 */
export default [
  talk(
    'dialog_christmas_intro_in_room',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_sad', 'Rirov_calm', "The w-window is b-broken. It's s-snowing on the s-sofa."],
      ['Rudur_calm', 'Rirov_calm', 'I had mentioned a draft.'],
      ['Rirov_calm', 'Rudur_calm', "Let's begin with Christmas at once. Before she's part of the decoration."],
    ],
  ),
  talk(
    'dialog_christmas_window',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Doravi_sad', 'The new window is in. The snow has to stay outside now.'],
      ['Doravi_sad', 'Rudur_calm', "And I'm s-still an icicle."],
      ['Rudur_calm', 'Rirov_calm', 'We need a fire. She has begun to jingle.'],
    ],
  ),
  talk(
    'dialog_christmas_fireplace',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rudur_happy', "It's burning! I'm thawing! From the top down! How wonderful!"],
      ['Rudur_happy', 'Rirov_happy', "Four exclamation marks. She's well again."],
    ],
  ),
  talk(
    'dialog_christmas_box',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_thinking', 'The old decorations! They were here all the time!'],
      ['Rirov_thinking', 'Rudur_calm', 'And a string of lights. It has become one single knot.'],
      ['Rudur_happy', 'Rirov_calm', "Give it to me. I've been looking forward to that all year."],
    ],
  ),
  talk('dialog_christmas_tree', 'Doravi', [
    ['Doravi_thinking', 'Rudur_calm', 'Is it straight?'],
    ['Rudur_calm', 'Doravi_happy', "The tree is straight. It's the house."],
  ]),
  talk(
    'dialog_christmas_tree_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_calm', 'How it sparkles! And who puts up the star?'],
      ['Rirov_calm', 'Rudur_happy', "The cat. She's up there already."],
    ],
  ),
  talk(
    'dialog_christmas_gift',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_wink', 'Rirov_thinking', 'Presents under the tree! No shaking!'],
      ['Rirov_thinking', 'Doravi_wink', "I'm only weighing it. By ear."],
      ['Rudur_wink', 'Rirov_sad', "It isn't socks."],
      ['Rirov_sad', 'Rudur_wink', 'Not even one?'],
    ],
  ),
  talk('dialog_christmas_walls', 'Doravi', [
    ['Doravi_love', 'Rudur_calm', 'Now even the walls are celebrating!'],
    ['Rudur_calm', 'Doravi_thinking', "It's almost too much."],
    ['Doravi_thinking', 'Rudur_happy', 'Almost?'],
    ['Rudur_happy', 'Doravi_love', 'Almost.'],
  ]),
  talk('dialog_christmas_carpet', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'A carpet and an armchair! My feet are warm! Both of them!'],
    ['Rirov_happy', 'Doravi_love', "The cat has the armchair. I've got my feet under the cat."],
  ]),
  talk(
    'dialog_christmas_complete',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rudur_calm', 'Everything is ready! Merry Christmas!'],
      ['Rudur_calm', 'Rirov_calm', 'I spent three Christmases alone. It was very quiet.'],
      ['Rirov_calm', 'Rudur_love', 'Do you miss it?'],
      ['Rudur_love', 'Doravi_love', "I've got my earplugs with me. They can stay in my pocket."],
    ],
  ),
];
