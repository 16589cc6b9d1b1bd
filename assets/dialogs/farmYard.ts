import { talk } from './form/talk';

/**
 * Vincent wants a yard to be proud of. He wants to show Doravi that he has kept everything.
 * In the way: what she built here when she was nine, most of which still stands. Joke: her works from those days.
 * In the middle: her scarecrow looks like Rirov, whom she didn't know for another twenty years.
 * At the end she is paid as it says in the contract that she buried: with apple pie. Next: her old room, which is "damp".
 */
export default [
  talk('dialog_farm_yard_beginning', 'Rirov', [
    ['Rirov_thinking', 'Rudur_calm', "Doravi said: drive ahead, I'll be there in ten minutes. She only wanted to greet one tree."],
    ['Rudur_calm', 'Rirov_calm', 'That was two hours ago. How many trees does she know here?'],
    ['Rirov_calm', 'Rudur_sad', "It's a forest."],
  ]),
  talk('dialog_farm_yard_trash', 'Rirov', [
    ['Vincent_happy', 'Rirov_surprised', "You've cleared the whole heap? I thought that was a hill! You must be Rirov."],
    ['Rirov_thinking', 'Vincent_happy', 'Have we met?'],
    ['Vincent_wink', 'Rirov_surprised', "I've known your face for twenty years. You'll see."],
  ]),
  talk('dialog_farm_yard_road', 'Rudur', [
    ['Rudur_calm', 'Vincent_happy', "The road is clear. I have stepped into something. I don't want to know its name."],
    ['Vincent_calm', 'Rudur_sad', "Berta. She's sorry. She is always sorry afterwards."],
  ]),
  talk('dialog_farm_yard_barn', 'Rudur', [
    ['Rudur_calm', 'Vincent_happy', "New front, new roof, fourteen cows. I've had my nature for the year. The café opens at four."],
    ['Vincent_happy', 'Rudur_surprised', 'Take some eggs with you! As many as you can carry without counting!'],
    ['Rudur_sad', 'Vincent_calm', 'That is cruel.'],
  ]),
  talk('dialog_farm_yard_barn_install', 'Doravi', [
    ['Doravi_love', 'Vincent_love', 'Vincent! The barn! I fell off that roof!'],
    ['Vincent_love', 'Doravi_surprised', 'Twice. The second time on purpose, to see how you had done it.'],
    ['Rirov_calm', 'Doravi_happy', 'You said ten minutes.'],
    ['Doravi_happy', 'Rirov_love', "I'd forgotten how many trees I know!"],
  ]),
  talk(
    'dialog_farm_yard_tractor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Vincent_calm', 'The tractor! Does it still only turn left?'],
      ['Vincent_calm', 'Rirov_thinking', "It does. That's why the field is round."],
    ],
  ),
  talk('dialog_farm_yard_hay', 'Rirov', [
    ['Rirov_love', 'Vincent_happy', 'Hay. Nobody ever told me about hay.'],
    ['Vincent_happy', 'Rirov_calm', "It's for the cows."],
    ['Rirov_calm', 'Vincent_calm', 'I only need the middle.'],
  ]),
  talk(
    'dialog_farm_yard_old_scarecraw',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Vincent_happy', 'My scarecrow! I made him when I was nine! He has grown old!'],
      ['Rirov_thinking', 'Vincent_wink', "He's tall, his ears stick out, and he's wearing odd socks. On his hands."],
      ['Vincent_wink', 'Rirov_surprised', 'Twenty years, I said.'],
      ['Doravi_love', 'Rirov_love', "I only wanted somebody who'd stay out there with me when it rains!"],
    ],
  ),
  talk(
    'dialog_farm_yard_new_scarecraw',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Vincent_happy', 'The new one looks dangerous. The crows have brought him a worm.'],
      ['Doravi_thinking', 'Vincent_calm', 'And where is the old one?'],
      ['Vincent_calm', 'Rirov_love', "In the kitchen. He's retired. He gets soup."],
    ],
  ),
  talk(
    'dialog_farm_yard_old_fence',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Vincent_calm', 'There\'s a tin under the fence! "Contract. I shall build all this new when I\'m big. Doravi."'],
      ['Rirov_thinking', 'Vincent_love', '"Wages: one apple pie." And a witness. "V."'],
      ['Vincent_love', 'Doravi_love', "I've baked one every autumn. To be on the safe side."],
    ],
  ),
  talk(
    'dialog_farm_yard_fence',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Vincent_happy', 'The new fence is straight! My first one had a bend in it, for the view!'],
      ['Vincent_happy', 'Rirov_calm', 'The goat has opened the gate already. And closed it behind her. She was well brought up.'],
    ],
  ),
  talk('dialog_room44_first_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Close your eyes! It smells exactly like back then!'],
    ['Rirov_calm', 'Doravi_happy', "That's Berta. She's standing behind you, and she's sorry."],
  ]),
  talk('dialog_farm_yard_grass', 'Doravi', [
    ['Doravi_love', 'Vincent_calm', 'Fresh grass! I used to roll down here, right to the pond! Where has the hill gone?'],
    ['Vincent_calm', 'Doravi_thinking', 'There never was one. You were smaller.'],
  ]),
  talk(
    'dialog_farm_yard_chicken_house',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Vincent_thinking', 'A house of its own, with such a view!'],
      ['Vincent_thinking', 'Rirov_calm', "She'll want curtains."],
      ['Rirov_thinking', 'Vincent_wink', 'Who?'],
    ],
  ),
  talk(
    'dialog_farm_yard_chicken',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_surprised', 'Vincent_happy', 'There is a chicken on my foot.'],
      ['Vincent_happy', 'Rirov_calm', "That's the Countess. She chooses."],
      ['Doravi_sad', 'Rirov_calm', 'She never sat on mine!'],
      ['Rirov_calm', 'Vincent_calm', 'What do I have to do now?'],
      ['Vincent_calm', 'Rirov_happy', "Nothing. Doravi says you're good at that."],
    ],
  ),
  talk(
    'dialog_farm_yard_old_tools',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Vincent_calm', 'A rake without teeth, a saw without a handle. And what is this?'],
      ['Vincent_calm', 'Doravi_thinking', 'Nobody knows. Grandfather used it every day.'],
    ],
  ),
  talk(
    'dialog_farm_yard_tools',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Vincent_thinking', 'All the tools hang there by size! Like organ pipes!'],
      ['Vincent_thinking', 'Rirov_calm', 'And the one that nobody knows?'],
      ['Rirov_calm', 'Vincent_happy', 'In the place of honor. It looked as if it was used to that.'],
    ],
  ),
  talk('dialog_farm_yard_food', 'Rirov', [
    ['Rirov_thinking', 'Vincent_calm', 'Barley, corn, a little apple. It wants salt.'],
    ['Vincent_calm', 'Rirov_surprised', "That's for the pig."],
    ['Rirov_calm', 'Vincent_happy', 'He lives well. Does he take guests?'],
  ]),
  talk('dialog_farm_yard_vane', 'Doravi', [
    ['Doravi_love', 'Vincent_happy', 'A new weather vane! I built the old one. It always pointed to the kitchen!'],
    ['Vincent_happy', 'Doravi_wink', "I've gone by it for twenty years. Around noon it was never wrong."],
  ]),
  talk(
    'dialog_farm_yard_ladder',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Doravi_wink', 'The new ladder has all its rungs. On the old one every second one was missing.'],
      ['Doravi_wink', 'Vincent_calm', 'I needed them for a raft!'],
      ['Vincent_calm', 'Rirov_happy', 'It sank. But it sank beautifully.'],
    ],
  ),
  talk('dialog_farm_yard_apples', 'Doravi', [
    ['Doravi_love', 'Vincent_calm', 'Four baskets! And this is my tree! When I planted it, it was as high as my knee!'],
    ['Vincent_calm', 'Doravi_love', 'You stood in front of it and told it to hurry up. It has.'],
  ]),
  talk(
    'dialog_farm_yard_table',
    ['Doravi', 'Rirov'],
    [
      ['Vincent_calm', 'Rirov_happy', 'A good table. Sit down, both of you. I must get something out of the oven.'],
      ['Rirov_love', 'Vincent_calm', 'How long does it still need?'],
      ['Vincent_love', 'Doravi_thinking', "It's taken twenty years. Five more minutes."],
    ],
  ),
  talk(
    'dialog_farm_yard_ending',
    ['Doravi', 'Rirov'],
    [
      ['Vincent_love', 'Doravi_love', 'One apple pie. As it says in the contract.'],
      ['Doravi_love', 'Vincent_love', "You really... I've got something in my eye! It's cinnamon!"],
      ['Rirov_surprised', 'Doravi_happy', "The Countess has paid me, too. There's an egg in my shoe."],
      ['Doravi_love', 'Rirov_happy', 'After twenty years! With whipped cream!'],
      ['Rirov_love', 'Vincent_calm', 'An excellent contract. Is there a second page?'],
      ['Vincent_calm', 'Doravi_surprised', "There's her room upstairs. I never let it to anybody. I said that it was damp."],
      ['Doravi_surprised', 'Vincent_wink', 'Is it damp?'],
      ['Vincent_wink', 'Doravi_love', 'No.'],
    ],
  ),
  talk('dialog_room44_second_tasks_reward', 'Doravi', [
    ['Doravi_thinking', 'Rirov_happy', "Do you smell that? It's coming from Vincent's oven!"],
    ['Rirov_happy', 'Doravi_happy', 'Five more minutes, he said. That was seven minutes ago.'],
  ]),
];
