import { talk } from './form/talk';

/**
 * Doravi wants a winter fair on the old square. Rudur wants to win a snowball fight, and says that it was the wind.
 * In the way: forty hits to one. Joke: whom Ravadu knows (the snowman, from last year).
 * At the end there is a photo on which nobody looks at the camera, and it is perfect.
 */
export default [
  talk(
    'dialog_ny_start',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rudur_calm', "An old square, deep in snow! There'll be a tree here, and a sleigh, and a castle!"],
      ['Rudur_calm', 'Rirov_calm', 'And a roof?'],
      ['Rirov_calm', 'Doravi_happy', "I've brought hot soup. By now it's a soup on a stick."],
    ],
  ),
  talk(
    'dialog_ny_place_tree',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', 'The tree is standing!'],
      ['Rirov_calm', 'Rudur_calm', 'It lay down on me first. We know each other now.'],
      ['Rudur_calm', 'Doravi_happy', 'It leans two degrees to the left. Like all of us.'],
    ],
  ),
  talk(
    'dialog_ny_snowball_game_part_1',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_surprised', 'Doravi_thinking', 'Something has hit me. Cold, round, and very exact.'],
      ['Rudur_calm', 'Rirov_surprised', 'That was the wind.'],
      ['Doravi_wink', 'Rudur_calm', 'The wind is wearing gray gloves!'],
      ['Rirov_happy', 'Rudur_wink', "Then I'd like to talk to the wind."],
    ],
  ),
  talk(
    'dialog_ny_snowball_game_part_2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_sad', 'Rudur_happy', "I've got snow in both ears!"],
      ['Rudur_happy', 'Rirov_surprised', 'Twenty throws. Twenty hats.'],
      ['Rirov_thinking', 'Rudur_calm', 'I only had the one.'],
    ],
  ),
  talk(
    'dialog_ny_snowball_game_part_3',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Doravi_happy', 'The sleigh makes a good wall. We attack from the left.'],
      ['Doravi_happy', 'Rirov_thinking', 'And I scream, so that she looks the other way!'],
      ['Rudur_calm', 'Rirov_surprised', "I'm standing next to you."],
      ['Rirov_calm', 'Doravi_wink', 'That was the weak point of the plan.'],
    ],
  ),
  talk('dialog_ny_snowball_game_part_4', 'Doravi', [
    ['Doravi_love', 'Rudur_surprised', "I've hit her! Rirov, I've hit her!"],
    ['Rudur_calm', 'Doravi_happy', "Once. It's forty to one. I'm going to put on a dry cardigan."],
  ]),
  talk('dialog_ny_snowball_game_part_5', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "We've won!"],
    ['Rirov_calm', 'Doravi_love', 'Forty to one.'],
    ['Doravi_love', 'Rirov_love', 'But what a one!'],
  ]),
  talk(
    'dialog_ny_ravadu_part_1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Rirov_thinking', 'Somebody is coming across the square! Who is it?'],
      ['Rirov_thinking', 'Rudur_calm', "He has stopped at the snowman. He's shaking hands with him."],
      ['Rudur_calm', 'Rirov_calm', "Then it's Ravadu."],
    ],
  ),
  talk(
    'dialog_ny_ravadu_part_2',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_happy', 'My dears, what a fair! I was just saying so to the gentleman in white!'],
      ['Rirov_thinking', 'Ravadu_calm', 'Do you know him?'],
      ['Ravadu_calm', 'Rirov_happy', 'From last year.'],
    ],
  ),
  talk(
    'dialog_ny_garland_part_1',
    ['Doravi', 'Rudur'],
    [
      ['Doravi_thinking', 'Ravadu_calm', 'The tree is beautiful! But something is still missing!'],
      ['Ravadu_calm', 'Doravi_happy', 'Light, my dear. I know somebody whose cousin has a garland.'],
      ['Rudur_calm', 'Ravadu_happy', "I've got one in my bag. It's untangled. I began in March."],
    ],
  ),
  talk('dialog_ny_garland_part_2', 'Doravi', [
    ['Doravi_love', 'Rudur_happy', "It's on! Look, all the faces are golden!"],
    ['Ravadu_love', 'Doravi_love', 'One should always meet people in this light, my dears. I would know twice as many.'],
  ]),
  talk(
    'dialog_ny_upgrade_castle',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', 'The snow castle is finished! A real one, with towers!'],
      ['Rirov_calm', 'Rudur_calm', 'I looked around inside. Quiet rooms, lovely view. The heating is poor.'],
      ['Rudur_calm', 'Rirov_happy', "I'd take it."],
    ],
  ),
  talk('dialog_ny_upgrade_snowman', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The snowman is finished! How proudly he stands there!'],
    ['Rirov_calm', 'Doravi_happy', 'I talked to him for an hour. He agrees with me about everything.'],
  ]),
  talk('dialog_ny_upgrade_carousel', 'Doravi', [
    ['Doravi_love', 'Rirov_sad', 'The carousel goes around! Once more! Once more!'],
    ['Rirov_sad', 'Doravi_love', 'That was the ninth "once more". I\'d like to speak to the ground for a moment.'],
  ]),
  talk(
    'dialog_ny_upgrade_sleigh',
    ['Doravi', 'Rirov', 'Rudur'],
    [
      ['Ravadu_happy', 'Doravi_happy', "What a sleigh! It's fit for a king!"],
      ['Rudur_calm', 'Ravadu_calm', 'Or for four people and a cake.'],
      ['Rirov_love', 'Rudur_happy', 'I like her kingdom better.'],
    ],
  ),
  talk(
    'dialog_ny_upgrade_tree_part_1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rudur_happy', "Now it's the most beautiful tree in town!"],
      ['Rirov_calm', 'Rudur_calm', 'It still leans two degrees to the left.'],
      ['Rudur_happy', 'Rirov_calm', "I wouldn't change that."],
    ],
  ),
  talk('dialog_ny_toyshop', 'Doravi', [['Doravi_happy', 'Rirov_calm', "The toy shop is open! Tap its button, and let's see what's in the window!"]]),
  talk('dialog_ny_complete', 'Doravi', [
    ['Doravi_love', 'Ravadu_happy', 'The tree, the castle, the sleigh! Everything that we saw on the first day!'],
    ['Rirov_calm', 'Doravi_love', 'On the first day I only saw snow.'],
    ['Ravadu_happy', 'Doravi_happy', "And who's going to believe it, my dears? We need a picture!"],
  ]),
  talk(
    'dialog_ny_upgrade_tree_part_2',
    ['Doravi', 'Rirov', 'Ravadu'],
    [
      ['Doravi_happy', 'Rirov_calm', 'Everybody in front of the tree! The tall ones at the back!'],
      ['Rirov_calm', 'Ravadu_happy', "Then I'm the tree."],
      ['Ravadu_happy', 'Rudur_calm', "I'll stand in the middle, my dears, so that nobody feels alone."],
    ],
  ),
  talk('dialog_ny_photo_part_1', 'Doravi', [
    ['Doravi_happy', 'Rirov_love', 'A photo of all of us! Say "cheese"!'],
    ['Rirov_love', 'Doravi_wink', 'Where?'],
  ]),
  talk(
    'dialog_ny_photo_part_2',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_calm', 'Doravi_happy', 'Doravi is a blur. Ravadu is greeting somebody. Rirov is looking for the cheese.'],
      ['Doravi_love', 'Rudur_happy', "It's perfect! It looks exactly like us!"],
      ['Ravadu_love', 'Rirov_love', 'A happy new year, my dears!'],
      ['Rirov_love', 'Doravi_love', 'And soup for everybody. With a spoon, this time.'],
    ],
  ),
];
