import { talk } from './form/talk';

/**
 * Ravadu wants to open the old zoo again. He wants the tiger to have company when he can't come himself.
 * In the way: somebody has to go in there, and it is Rirov. Joke: the tiger likes Rirov's pockets.
 * In the middle: all the sandwiches that Ravadu ever took are found. The tiger has eaten them.
 * At the end Rirov gives Ravadu one. Nobody has ever done that before. Next: a junkyard that is to be a park.
 */
export default [
  talk(
    'dialog_zoo_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_happy', 'My dears! A tiger, a peacock, a panda! Closed for eleven years, and still the best address!'],
      ['Rirov_surprised', 'Ravadu_calm', 'Closed? And the animals?'],
      ['Ravadu_calm', 'Rirov_sad', "One can't simply tell a tiger that it's closed. I'm expected elsewhere. Ta-ta!"],
    ],
  ),
  talk('dialog_zoo_cleaning', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'The paths are clear again! And how quiet it is!'],
    ['Rirov_thinking', 'Doravi_surprised', "Too quiet. And there are crumbs at the tiger's fence. Fresh ones. Rye."],
  ]),
  talk('dialog_zoo_tiger_dirt', 'Doravi', [
    ['Rirov_calm', 'Doravi_calm', "I've cleaned the whole enclosure. Where is the tiger, by the way?"],
    ['Doravi_calm', 'Rirov_surprised', 'In his sleeping house! Probably!'],
    ['Rirov_surprised', 'Doravi_wink', "I'd have liked to hear that word before."],
  ]),
  talk('dialog_zoo_tiger_dirty_water', 'Doravi', [
    ['Rirov_thinking', 'Doravi_happy', 'The old water is out. There was a napkin in it. With little anchors.'],
    ['Doravi_happy', 'Rirov_thinking', 'You have one like that!'],
    ['Rirov_thinking', 'Doravi_surprised', 'I had one. In my lunch box.'],
  ]),
  talk('dialog_zoo_tiger_clean_water', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', "So clear! He'll be able to see himself in it!"],
    ['Rirov_thinking', 'Doravi_wink', "I hope that he likes what he sees. I wouldn't want to be there if he doesn't."],
  ]),
  talk('dialog_zoo_tiger', 'Doravi', [
    ['Doravi_surprised', 'Rirov_surprised', "There he is! He's enormous! He's looking right at you!"],
    ['Rirov_surprised', 'Doravi_thinking', "I can see that. What's he doing now?"],
    ['Doravi_thinking', 'Rirov_surprised', 'He is... purring. Rirov, the tiger is purring at you!'],
  ]),
  talk('dialog_zoo_tiger_food_bowl', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', "He's got a bowl and a plant! He has pushed them into the sun!"],
    ['Rirov_thinking', 'Doravi_happy', "He's laid the napkin next to it. This tiger has been to dinner before."],
  ]),
  talk('dialog_zoo_tiger_food', 'Doravi', [
    ['Rirov_thinking', 'Doravi_surprised', "He's eaten it all up, and now he's looking at my pocket."],
    ['Doravi_thinking', 'Rirov_surprised', "What's in your pocket?"],
    ['Rirov_calm', 'Doravi_surprised', 'Cheese with pickles. He has just given me his paw.'],
  ]),
  talk('dialog_zoo_peacock_food', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "He's opened his tail! For a handful of corn!"],
    ['Rirov_calm', 'Doravi_happy', "I know an actress who does that for a cookie. She'd say so herself."],
  ]),
  talk('dialog_zoo_peacock_food_bowl', 'Doravi', [
    ['Rirov_calm', 'Doravi_wink', "He doesn't eat out of the bowl. He only looks into it and turns his head."],
    ['Doravi_wink', 'Rirov_happy', 'Then he needs a second one, for food!'],
  ]),
  talk('dialog_room49_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the zoo is ready, and you are still in one piece!'],
    ['Rirov_calm', 'Doravi_love', "I've been purred at. It's like our truck, only sincere."],
  ]),
  talk('dialog_zoo_peacock_fountain', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', "The fountain is running! He's bowing to it!"],
    ['Rirov_thinking', 'Doravi_happy', 'It opens its tail as well. He has met his match.'],
  ]),
  talk('dialog_zoo_panda_fence', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', "The fence is up. The panda's resting. He sat on the planks so that they didn't fly away."],
    ['Doravi_happy', 'Rirov_happy', 'There is no wind!'],
    ['Rirov_happy', 'Doravi_love', 'You see how good he is.'],
  ]),
  talk('dialog_zoo_panda_bamboo', 'Doravi', [
    ['Doravi_love', 'Rirov_love', "Bamboo for a whole week! And he doesn't even get up for it!"],
    ['Rirov_love', 'Doravi_wink', "I've learned more from him in an hour than in nine years of school."],
  ]),
  talk('dialog_zoo_panda_toys', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'A swing, and something to climb on! Which one does he like best?'],
    ['Rirov_calm', 'Doravi_happy', "He has given them both back. Very kindly. He'd like a cushion."],
  ]),
  talk('dialog_zoo_shop_roof', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', "The shop has a front again, and a roof! What's that behind the counter?"],
    ['Rirov_thinking', 'Doravi_surprised', "A photo. A gentleman with a tiger cub on his lap. He's feeding it. With a sandwich."],
    ['Doravi_surprised', 'Rirov_thinking', 'That smile! Rirov, we know that smile!'],
  ]),
  talk(
    'dialog_zoo_shop',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Rirov_thinking', 'My dears, what a sign! What a... Oh. You have found the photo.'],
      ['Rirov_thinking', 'Ravadu_sad', 'All my sandwiches. Since the first day. You never ate one of them.'],
      ['Ravadu_sad', 'Doravi_surprised', 'He was so small, and then they closed. He needs thirty a day.'],
      ['Doravi_surprised', 'Ravadu_calm', 'Thirty! Every day! For eleven years!'],
      ['Ravadu_calm', 'Rirov_love', 'Why do you think that I know everybody?'],
    ],
  ),
  talk(
    'dialog_zoo_souvenirs',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Ravadu_happy', 'Souvenirs for everybody! And what are the tiny squares?'],
      ['Ravadu_happy', 'Rirov_happy', "Sandwiches, of felt. Rirov, you get the first one. It's the least I can do."],
    ],
  ),
  talk('dialog_zoo_lights', 'Doravi', [
    ['Doravi_love', 'Ravadu_love', 'All the lamps are on! It looks like a feast!'],
    ['Ravadu_love', 'Doravi_love', 'When they were switched off, I promised him: "Only for tonight." I\'m a little late.'],
  ]),
  talk(
    'dialog_zoo_ending_part1',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Rirov_calm', "Tomorrow the whole town is coming. But tonight he's hungry. Rirov, do you happen to have..."],
      ['Rirov_calm', 'Ravadu_surprised', 'Cheese with pickles. I made two. This one is for you.'],
      ['Ravadu_surprised', 'Rirov_happy', 'For me? To eat?'],
      ['Ravadu_love', 'Doravi_love', 'Nobody has ever given me one before. I must go and show him.'],
    ],
  ),
  talk('dialog_zoo_ending_part2', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'And all that time we thought that he was simply hungry!'],
    ['Rirov_sad', 'Doravi_love', "I've been angry with that man's stomach for years. It was innocent."],
    ['Doravi_love', 'Rirov_calm', "From tomorrow he'll have a kitchen of his own, with real meat!"],
    ['Rirov_calm', 'Doravi_happy', 'And a sandwich on Sundays. One should keep up old friendships.'],
    ['Doravi_thinking', 'Rirov_surprised', 'He\'s left us a note. "My dears, how do you feel about rust?"'],
  ]),
  talk('dialog_room49_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Everything is ready! Tomorrow we only have to open the gate!'],
    ['Rirov_calm', 'Doravi_happy', 'The tiger is sitting in front of his bowl. He has put on the napkin.'],
  ]),
];
