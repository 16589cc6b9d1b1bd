import { talk } from './form/talk';

/**
 * Margo wants to drink tea among green things. She wants to know why Diego said nothing when, on the last
 * night of their play, he should have said "Stay".
 * In the way: a jungle, and that everybody has a theory. Joke: why he kept silent (three theories, each sillier).
 * In the middle: somebody has been watering one single tree in this ruin every day for ten years.
 * At the end there is a card from Diego in its pot: he had not forgotten the word. Next: Margo wants to bake,
 * and has never done it.
 */
export default [
  talk(
    'dialog_castle_greenhouse_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Margo_sad', "It's grown out through the roof! Was anybody ever in here?"],
      ['Margo_sad', 'Doravi_calm', 'We drank tea here between rehearsals. He watered, I talked. Then nobody did either.'],
      ['Amber_calm', 'Rirov_calm', 'That fern has just taken my hat.'],
    ],
  ),
  talk('dialog_castle_greenhouse_walls', 'Rirov', [
    ['Rirov_calm', 'Margo_happy', "The first half is out. We found two walls, a wheelbarrow and a gardener's lunch."],
    ['Margo_surprised', 'Rirov_calm', 'From when?'],
    ['Rirov_calm', 'Amber_surprised', 'It was no longer hungry.'],
  ]),
  talk(
    'dialog_castle_greenhouse_windows',
    ['Doravi', 'Amber'],
    [
      ['Doravi_happy', 'Margo_thinking', 'More light! But half of the windows are broken!'],
      ['Margo_thinking', 'Doravi_calm', 'That was the high C in act two. We rehearsed it with the door closed.'],
      ['Amber_happy', 'Margo_love', 'Seven panes with one note! I have only ever managed a sherry glass!'],
    ],
  ),
  talk(
    'dialog_castle_greenhouse_fixed_windows',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Margo_happy', "New glass everywhere! The sun doesn't know where to begin!"],
      ['Rirov_thinking', 'Margo_calm', "Perhaps he was simply hungry that night. When I'm hungry, I can't find any words, either."],
      ['Margo_calm', 'Rirov_calm', 'He had eaten a whole goose.'],
    ],
  ),
  talk(
    'dialog_castle_greenhouse_arch',
    ['Doravi', 'Amber'],
    [
      ['Doravi_love', 'Amber_happy', 'Now an arch! By summer it will be all roses!'],
      ['Amber_happy', 'Margo_happy', 'I have a theory, too. He had a bee in his hat. It once happened to a prince of mine.'],
      ['Margo_thinking', 'Amber_happy', 'It was February. But I like the bee.'],
    ],
  ),
  talk('dialog_castle_greenhouse_oven', 'Rirov', [
    ['Rirov_love', 'Margo_happy', 'The stove works. Lemons can stay here all winter. So can I.'],
    ['Margo_happy', 'Rirov_thinking', 'There! He used to warm his hands there, and his voice. He hummed to the lemons.'],
  ]),
  talk(
    'dialog_castle_greenhouse_rack',
    ['Doravi', 'Amber'],
    [
      ['Doravi_thinking', 'Margo_calm', 'A shelf for the little pots! Margo, look: this tree is alive! In all this wilderness!'],
      ['Margo_thinking', 'Doravi_calm', 'How odd. Some things are stubborn. Amber, come and see where I once threw the teapot!'],
      ['Amber_love', 'Margo_love', 'With which arm?'],
    ],
  ),
  talk('dialog_castle_greenhouse_working_space_part1', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', 'Ten years without a gardener, and one tree has damp earth!'],
    ['Rirov_thinking', 'Doravi_calm', "There's a ring on the floor where a watering can stands. Every day. Large slippers."],
  ]),
  talk('dialog_room42_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the greenhouse is tamed! It only growls at the back!'],
    ['Rirov_calm', 'Doravi_wink', 'That was me. Lunch is late.'],
  ]),
  talk('dialog_castle_greenhouse_working_space_part2', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'A potting table, and a seat! You always talk better with earth on your hands!'],
    ['Rirov_calm', 'Doravi_happy', 'You have some on your nose, too. You must have a lot to say.'],
  ]),
  talk('dialog_castle_greenhouse_shelf', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', 'The shelf is up. I have a second theory. He saw a moth.'],
    ['Doravi_wink', 'Rirov_calm', 'You would have said "moth"!'],
    ['Rirov_thinking', 'Doravi_happy', "That's true. I always say it."],
  ]),
  talk('dialog_castle_greenhouse_shelf_items', 'Doravi', [
    ['Doravi_love', 'Rirov_surprised', 'Scissors, string, seeds, and a little can! Rirov, this one is still wet!'],
    ['Rirov_surprised', 'Doravi_thinking', 'It has a D on it. And a dent, as if somebody had hidden it in a hurry.'],
  ]),
  talk('dialog_castle_greenhouse_fountain', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'It runs! Listen! Like rain that has found a home!'],
    ['Rirov_happy', 'Doravi_wink', "The duck from the bath is in it. I didn't bring it. It has its own ways."],
  ]),
  talk(
    'dialog_castle_greenhouse_tea_table',
    ['Doravi', 'Amber'],
    [
      ['Annette_calm', 'Doravi_happy', 'One, two, three, four. Somebody is missing. Amber, stop bowing to the lemons and fetch her.'],
      ['Amber_happy', 'Annette_calm', "She's choosing a hat for it. She's never been to tea as herself."],
      ['Doravi_love', 'Annette_happy', "Then we'll have time to set the table!"],
    ],
  ),
  talk('dialog_castle_greenhouse_tea_table_items', 'Margo', [
    ['Margo_happy', 'Annette_happy', 'Would anybody like some sugar?'],
    ['Amber_love', 'Margo_love', 'Perfectly said! So simple! How do you do that?'],
    ['Margo_wink', 'Amber_happy', 'Eight days of work.'],
  ]),
  talk(
    'dialog_castle_greenhouse_tea_table_eating',
    ['Rirov', 'Margo'],
    [
      ['Margo_sad', 'Annette_calm', 'That night I had a contract in my dressing room. Nine cities. I had told nobody.'],
      ['Annette_thinking', 'Margo_sad', 'Had he seen it?'],
      ['Margo_thinking', 'Annette_thinking', 'It lay under his hat. If he had said "stay", I would have stayed. Not the bride. Me.'],
      ['Annette_calm', 'Margo_surprised', "Then he knew that, too, dear. That's not forgetting. That's holding a door open."],
      ['Rirov_calm', 'Margo_sad', 'I withdraw the moth.'],
    ],
  ),
  talk(
    'dialog_castle_greenhouse_bonsai',
    ['Doravi', 'Amber', 'Annette'],
    [
      ['Doravi_love', 'Margo_surprised', 'Look who belongs in the middle of the table! The little tree that somebody watered!'],
      ['Margo_surprised', 'Doravi_thinking', 'There\'s a card in the pot. It\'s his writing. "I knew the word. You had nine cities."'],
      ['Amber_calm', 'Margo_sad', 'Would anybody like to cry? I can start.'],
      ['Annette_love', 'Margo_love', "There are five of us. I've brought six handkerchiefs."],
    ],
  ),
  talk(
    'dialog_castle_greenhouse_ending',
    ['Doravi', 'Rirov', 'Margo'],
    [
      ['Margo_thinking', 'Doravi_love', 'Ten years! And all the time I thought that he was the one who owed me a word!'],
      ['Doravi_happy', 'Margo_happy', 'What will you say to him?'],
      ['Margo_happy', 'Annette_surprised', 'Nothing. He has had enough lines from me. I shall bake him a cake!'],
      ['Annette_surprised', 'Rirov_calm', 'Have you ever baked?'],
      ['Margo_calm', 'Annette_calm', "I have been baked. In a fairy tale. It can't be so different."],
      ['Doravi_happy', 'Rirov_thinking', 'Every leaf has a place now, and everybody a chair!'],
      ['Rirov_thinking', 'Doravi_love', "One was left over. There's a pair of very large slippers under it."],
    ],
  ),
  talk('dialog_room42_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "The last pot is in its place! And Margo hasn't said a word for an hour!"],
    ['Rirov_calm', 'Doravi_thinking', "She's reading that card again. It has eight words. She takes her time."],
  ]),
];
