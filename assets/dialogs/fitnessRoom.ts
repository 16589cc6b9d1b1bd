import { talk } from './form/talk';

/**
 * The surfer wants a club in which nobody hurries. He wants to be strong enough to carry twins.
 * In the way: his members. Joke: how Rirov and the captain avoid sport.
 * In the middle: a room behind a jammed door smells of vanilla. The old club trained with cake.
 * At the end he can carry two melons up the stairs. Next: a card from Margo: "I see you coming."
 */
export default [
  talk(
    'fitness_room_beginning',
    ['Doravi', 'Rirov'],
    [
      ['William_sad', 'Doravi_thinking', "I am the first member. I have... come up... the stairs. That was today's training."],
      ['Doravi_thinking', 'William_calm', 'There are four of them!'],
      ['William_calm', 'Rirov_happy', 'High ones. With a cross-wind.'],
    ],
  ),
  talk(
    'fitness_room_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Doravi_happy', "The hall is clean. I've sweated. I'd like to have that in writing."],
      ['Doravi_happy', 'William_happy', 'The surfer will be so pleased!'],
      ['William_happy', 'Rirov_calm', "When he comes. It's only Wednesday."],
    ],
  ),
  talk(
    'fitness_room_weights_par1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'William_happy', 'The weights are out! Who lifted them?'],
      ['William_happy', 'Rirov_thinking', 'I once lifted an anchor with one hand!'],
      ['Rirov_thinking', 'William_calm', 'Which part of that is true?'],
      ['William_calm', 'Doravi_happy', '"Once".'],
    ],
  ),
  talk(
    'fitness_room_weights_par2',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Doravi_happy', 'Nobody lifted them. They roll.'],
      ['Doravi_surprised', 'Rirov_thinking', 'Where have they rolled to?'],
      ['Rirov_thinking', 'William_surprised', 'Downhill. Toward the market.'],
      ['William_surprised', 'Doravi_surprised', 'All hands! Run!'],
    ],
  ),
  talk(
    'fitness_room_open_door',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Rirov_love', "The door has opened! There's a whole room behind it!"],
      ['Rirov_love', 'William_thinking', 'It smells of vanilla.'],
      ['William_thinking', 'Rirov_love', 'There\'s a sign. "Members Only. Training with Cake."'],
    ],
  ),
  talk(
    'fitness_room_repair',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Surfer_happy', 'Rirov_love', "Hey. I'm the trainer. First we all lie down on our backs."],
      ['Rirov_love', 'Surfer_happy', "I've been waiting for this sport all my life."],
      ['Surfer_calm', 'William_surprised', 'And then we lift one leg.'],
      ['William_calm', 'Doravi_wink', "I think I've left my ship on."],
    ],
  ),
  talk(
    'fitness_room_light_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Surfer_thinking', 'Windows, lamps, and twenty people have signed up!'],
      ['Surfer_thinking', 'Rirov_calm', 'I can show them how to wait. Somebody else has to show them how to start.'],
    ],
  ),
  talk(
    'fitness_room_light_part2',
    ['Doravi', 'Rirov', 'Emily'],
    [
      ['Emily_happy', 'Doravi_surprised', "Good morning! I've been running since five! Do you need a trainer? I've read nine books!"],
      ['Rirov_thinking', 'Emily_happy', 'And when do you sleep?'],
      ['Emily_calm', 'Surfer_happy', "From eleven to ten past four. I'm quite quick at it."],
    ],
  ),
  talk(
    'fitness_room_decor_wall',
    ['Doravi', 'Rirov', 'Emily'],
    [
      ['Emily_happy', 'Surfer_thinking', 'We need a motto on the wall! "Faster!"'],
      ['Surfer_thinking', 'Emily_happy', '"Or later."'],
      ['Rirov_calm', 'Doravi_happy', "Put up both. Then there's a choice."],
    ],
  ),
  talk(
    'fitness_room_logo',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Emily_calm', 'The logo is up! How did the vote go?'],
      ['Emily_calm', 'Rirov_surprised', 'Two for, one against, one asleep.'],
      ['Rirov_calm', 'Surfer_happy', 'I was for it. I nodded.'],
    ],
  ),
  talk('dialog_room75_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_sad', 'Half of it is done! How do you feel?'],
    ['Rirov_sad', 'Doravi_wink', "I've found a muscle. It was on the left. It wasn't pleased."],
  ]),
  talk(
    'fitness_room_cardio',
    ['Rirov', 'Emily'],
    [
      ['Emily_happy', 'Surfer_thinking', 'Treadmills! You can run for hours on them!'],
      ['Surfer_thinking', 'Emily_thinking', 'And where do you arrive?'],
      ['Emily_thinking', 'Surfer_love', 'Nowhere!'],
      ['Surfer_love', 'Rirov_calm', "Huh. I've been doing that for years. I'll go and fetch Kiana."],
    ],
  ),
  talk(
    'fitness_room_conditioner',
    ['Rirov', 'Kiana'],
    [
      ['Kiana_happy', 'Rirov_calm', "It smells of ambition in here. We need air. I'm breathing for three."],
      ['Rirov_calm', 'Kiana_happy', "It's on. Eighteen degrees."],
      ['Emily_calm', 'Rirov_calm', 'Eighteen point two.'],
      ['Kiana_happy', 'Emily_happy', 'I like her. Has she got a list?'],
    ],
  ),
  talk(
    'fitness_room_mats',
    ['Rirov', 'Surfer'],
    [
      ['Kiana_happy', 'Rirov_thinking', 'This is called "The Heron". You stand on one leg and think of nothing.'],
      ['Rirov_sad', 'Kiana_happy', 'Mine is called "The Ironing Board". It has just folded up.'],
      ['Surfer_happy', 'Kiana_love', 'I\'ve been lying here since you said "mats". It\'s great.'],
    ],
  ),
  talk(
    'fitness_room_inventory',
    ['Rirov', 'Emily'],
    [
      ['Emily_happy', 'Rirov_thinking', 'Thirty-one balls, sixteen bands! My first class starts in six seconds!'],
      ['Rirov_thinking', 'Emily_happy', "Who's in it?"],
      ['Emily_happy', 'Surfer_happy', 'The postman! He has always wanted to run without letters!'],
    ],
  ),
  talk(
    'fitness_room_bar',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Kiana_happy', 'A bar! What can you drink here?'],
      ['Kiana_happy', 'Rirov_sad', 'Green, dark green, and good for you.'],
      ['Rirov_sad', 'Kiana_happy', 'Is there anything in beige?'],
    ],
  ),
  talk(
    'fitness_room_items_bar',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Rirov_thinking', 'Kiana_calm', "It's looking at me."],
      ['Kiana_calm', 'Rirov_sad', "That's the spinach. In one go!"],
      ['Surfer_love', 'Kiana_happy', 'It tastes like the inside of a wave.'],
      ['Rirov_sad', 'Doravi_surprised', 'I can hear colors.'],
    ],
  ),
  talk(
    'fitness_room_table',
    ['Doravi', 'William'],
    [
      ['William_happy', 'Doravi_surprised', "Four steps! And I'm still talking! I only need a table now. For the cake."],
      ['Doravi_thinking', 'William_calm', 'What cake?'],
      ['William_calm', 'Kiana_calm', "It's the tradition of the house! It says so on the door at the back!"],
    ],
  ),
  talk(
    'fitness_room_items_table',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Kiana_calm', 'William_sad', 'Fruit.'],
      ['William_sad', 'Kiana_calm', "And where's the cake?"],
      ['Kiana_calm', 'William_sad', "That's what cake is before somebody meddles with it."],
      ['Surfer_love', 'Kiana_love', 'I can carry two now. Up all the stairs. I practiced with melons.'],
      ['Doravi_happy', 'Rirov_calm', 'The club is open, and twenty people are lying on their backs!'],
      ['Rirov_calm', 'Doravi_happy', 'Emily has told them to do it faster.'],
      ['Doravi_thinking', 'Rirov_thinking', 'There\'s a card in my shoe! "I see you coming. Margo."'],
    ],
  ),
  talk('dialog_room75_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "The table is set! What's under the cloth?"],
    ['Rirov_calm', 'Doravi_happy', 'Nobody knows. The captain has been sitting in front of it since ten. With a fork.'],
  ]),
];
