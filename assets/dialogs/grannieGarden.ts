import { talk } from './form/talk';

/**
 * Grannie wants her garden back. She wants somebody to whom she can leave what can't be written down.
 * In the way: Rudur, who wants to write it down. Joke: how much is "enough"?
 * In the middle: Grannie's husband counted fish, so as to notice if one was missing.
 * At the end Grannie tells Rudur tomorrow's weather, as Rudur's own grandmother used to. Next: Rirov lies
 * under a dumb-bell.
 */
export default [
  talk('grannie_garden_beginning', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', "Granny's garden! Look, Rudur, this is a spade!"],
    ['Rudur_calm', 'Doravi_happy', 'I know spades. From pictures.'],
    ['Rudur_thinking', 'Doravi_wink', 'Which end is mine?'],
  ]),
  talk('grannie_garden_cleaning', 'Doravi', [
    ['Rudur_calm', 'Doravi_happy', 'The leaves are out. I counted as far as two thousand.'],
    ['Doravi_happy', 'Rudur_sad', 'And then?'],
    ['Rudur_sad', 'Doravi_love', 'Then there was wind.'],
  ]),
  talk('grannie_garden_landscape', 'Doravi', [
    ['Doravi_love', 'Rudur_sad', 'A little hill, a little hollow! The garden has a shape again!'],
    ['Rudur_sad', 'Doravi_love', 'I have four blisters. They are evenly distributed.'],
  ]),
  talk('grannie_garden_remove_terrace', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', 'The rotten terrace is gone! You did that with one single kick!'],
    ['Rudur_calm', 'Doravi_wink', 'I was looking for my glasses.'],
  ]),
  talk('grannie_garden_new_terrace_part1', 'Doravi', [
    ['Rudur_happy', 'Doravi_love', "My first nail. It's in. It's straight."],
    ['Doravi_love', 'Rudur_happy', "It's beautiful! Here's the next one!"],
    ['Rudur_calm', 'Doravi_wink', "No. One should stop while it's perfect."],
  ]),
  talk('grannie_garden_new_terrace_part2', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', 'Granny? You must come and see! The terrace is ready! ... She says that we sound thin.'],
    ['Rudur_calm', 'Doravi_happy', "I haven't said anything."],
    ['Doravi_wink', 'Rudur_sad', 'She heard that!'],
  ]),
  talk(
    'grannie_garden_new_roof',
    ['Doravi', 'Rudur'],
    [
      ['Grannie_calm', 'Doravi_happy', 'The roof is straight. You two are crooked. Sit. Eat.'],
      ['Rudur_thinking', 'Grannie_calm', "I'd like to write this down. How much salt?"],
      ['Grannie_calm', 'Rudur_sad', 'Enough.'],
      ['Rudur_sad', 'Grannie_happy', 'How many grams is that?'],
      ['Grannie_happy', 'Doravi_love', 'Yes.'],
    ],
  ),
  talk(
    'grannie_garden_chair',
    ['Doravi', 'Grannie'],
    [
      ['Grannie_happy', 'Doravi_thinking', "My chair stands well. From here I can see who's coming. And who's behind the wall."],
      ['Doravi_thinking', 'Grannie_calm', "Who's behind the wall?"],
      ['Grannie_calm', 'Rudur_surprised', "My son. Since ten o'clock. He's picking a word."],
    ],
  ),
  talk(
    'grannie_garden_decor_terrace',
    ['Doravi', 'Grannie'],
    [
      ['Doravi_love', 'Grannie_calm', 'How inviting it has become!'],
      ['Grannie_calm', 'Rudur_calm', "You've got a cushion in your bag. A gray one."],
      ['Rudur_calm', 'Grannie_love', "It doesn't show stains."],
      ['Grannie_love', 'Rudur_happy', "It doesn't show off. That's rarer."],
    ],
  ),
  talk('dialog_room74_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', "You've got earth on your nose! And on your forehead!"],
    ['Rudur_calm', 'Doravi_happy', "I know. I put it there. It's warm."],
  ]),
  talk(
    'grannie_garden_decor_pond_part1',
    ['Doravi', 'Grannie'],
    [
      ['Grannie_love', 'Doravi_love', 'I met my husband by this pond. He was counting the fish.'],
      ['Doravi_thinking', 'Grannie_love', 'What for?'],
      ['Grannie_love', 'Rudur_surprised', 'I asked him that. He said: "So that I notice if one is missing." Then I married him.'],
    ],
  ),
  talk(
    'grannie_garden_decor_pond_part2',
    ['Doravi', 'Rudur'],
    [
      ['Doravi_love', 'Grannie_happy', 'Oh, Granny!'],
      ['Rudur_thinking', 'Grannie_love', 'How many were there?'],
      ['Grannie_love', 'Rudur_love', 'Forty-one.'],
      ['Rudur_love', 'Grannie_love', "That's a good number. One would notice."],
    ],
  ),
  talk(
    'grannie_garden_tree',
    ['Doravi', 'Grannie'],
    [
      ['Doravi_happy', 'Grannie_calm', 'The little tree is in the ground! When will it give shade?'],
      ['Grannie_calm', 'Rudur_thinking', 'In seven years.'],
      ['Rudur_thinking', 'Grannie_calm', "And who's going to sit under it?"],
      ['Grannie_calm', 'Rudur_surprised', 'You. On Thursdays.'],
    ],
  ),
  talk(
    'grannie_garden_decor_tree',
    ['Doravi', 'Rudur'],
    [
      ['Doravi_love', 'Rudur_calm', 'A wish from everybody! What does yours say?'],
      ['Rudur_calm', 'Grannie_calm', 'Nothing. I only tied it on properly.'],
      ['Grannie_love', 'Rudur_love', "The empty ones come true first. There's room in them."],
    ],
  ),
  talk(
    'grannie_garden_gazebo',
    ['Doravi', 'Grannie'],
    [
      ['Doravi_thinking', 'Grannie_calm', 'A pavilion for tea! Four seats! But there are only three of us!'],
      ['Grannie_calm', 'Rudur_calm', "Behind the wall there's one more."],
      ['Rudur_calm', 'Doravi_wink', 'He has until the kettle boils.'],
    ],
  ),
  talk(
    'grannie_garden_flowers',
    ['Doravi', 'Rudur'],
    [
      ['Doravi_happy', 'Rudur_thinking', 'Flowers and lanterns everywhere! Is he still behind the wall?'],
      ['Rudur_calm', 'Grannie_happy', 'He has gone. He left a flower, and a card. There are three dots on it.'],
      ['Grannie_happy', 'Rudur_love', "That's a lot, for him."],
      ['Rudur_love', 'Grannie_love', "I'm keeping it."],
    ],
  ),
  talk(
    'grannie_garden_crane',
    ['Doravi', 'Grannie'],
    [
      ['Doravi_surprised', 'Grannie_love', 'Shh! A crane! He has come down to our pond!'],
      ['Grannie_love', 'Rudur_calm', "That's good luck. The last one came when my son was born."],
      ['Rudur_calm', 'Grannie_happy', "He's standing on one leg. He can't decide."],
      ['Grannie_happy', 'Rudur_love', 'It runs in the family.'],
    ],
  ),
  talk('grannie_garden_tea', 'Doravi', [
    ['Doravi_love', 'Grannie_calm', 'Tea for three, and all the lanterns are on! I never want to leave!'],
    ['Grannie_calm', 'Doravi_thinking', 'Your telephone.'],
    ['Doravi_surprised', 'Rudur_calm', "It's the surfer! He's found a hall full of dumbbells! And Rirov is underneath one!"],
  ]),
  talk('grannie_garden_end_episode', 'Rudur', [
    ['Rudur_thinking', 'Grannie_calm', 'I\'ve written down the recipe. "Flour, enough. Water, enough. Wait until it\'s right."'],
    ['Grannie_calm', 'Rudur_love', 'Good. You forgot nothing.'],
    ['Rudur_calm', 'Grannie_calm', 'I had a grandmother, too. She did the weather.'],
    ['Grannie_calm', 'Rudur_sad', 'And who does it now?'],
    ['Rudur_sad', 'Grannie_love', 'Nobody.'],
    ['Grannie_love', 'Rudur_love', 'Tomorrow dry. Light wind. Lunch at twelve.'],
  ]),
  talk('dialog_room74_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', "I'm back! I forgot my tea! Rirov will have to lie there a little longer!"],
    ['Rudur_calm', 'Doravi_happy', "He's good at lying there. Go. I'll stay for one more cup."],
  ]),
];
