import { talk } from './form/talk';

/**
 * Cheng wants to have the old observatory ready for a comet. He wants his mother to see it, as she missed it last time.
 * In the way: the keeper, who vanished forty years ago on the night of the comet. Joke: the stars as a menu.
 * In the middle: it was Grannie who kept it, and on that night she sat beside a child with a fever.
 * At the end she sees the comet, and he misses it for her. Next: Ravadu has a hotel, and asks if they snore.
 */
export default [
  talk(
    'observatory_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_surprised', 'Forgive the haste. It is in nine days.'],
      ['Doravi_thinking', 'Cheng_calm', 'What is?'],
      ['Cheng_calm', 'Rirov_thinking', 'A comet. It comes every forty years. I should not like to be still thinking by then.'],
    ],
  ),
  talk(
    'observatory_web',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_thinking', 'There are star charts under the cobwebs! With names in pencil!'],
      ['Rirov_thinking', 'Cheng_surprised', '"Big Ladle. Small Ladle. The Seven Dumplings."'],
      ['Cheng_surprised', 'Rirov_calm', 'That is not the scientific term.'],
    ],
  ),
  talk(
    'observatory_trash',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Cheng_thinking', 'The trash is out. There was a soup pot on the telescope.'],
      ['Cheng_thinking', 'Doravi_thinking', 'The old keeper knew how it works. He vanished on the night of the comet. I shall find him.'],
    ],
  ),
  talk(
    'observatory_repair',
    ['Doravi', 'Rirov'],
    [
      ['Grannie_calm', 'Doravi_surprised', 'A good floor. Good walls. You are thin. I have brought soup.'],
      ['Doravi_surprised', 'Grannie_calm', 'Granny! How did you get in? It was locked!'],
      ['Grannie_happy', 'Rirov_love', 'With my key. I was the keeper.'],
    ],
  ),
  talk(
    'observatory_closet_part1',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Grannie_calm', 'There was a diary in the old cupboard. It smells of ginger.'],
      ['Grannie_calm', 'Doravi_thinking', "It's mine. I wrote down the stars, and what there was for supper."],
    ],
  ),
  talk(
    'observatory_closet_part2',
    ['Doravi', 'Rirov'],
    [
      ['Grannie_thinking', 'Doravi_calm', '"Tonight the comet comes. The boy has a fever. I am locking up and going home."'],
      ['Doravi_calm', 'Grannie_love', 'So you never saw it!'],
      ['Grannie_love', 'Rirov_love', "I sat there and counted his breaths. By the morning he was cool. I didn't miss a thing."],
    ],
  ),
  talk(
    'observatory_books',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Grannie_calm', '"The Sky for Beginners!" It\'s by you!'],
      ['Grannie_calm', 'Rirov_thinking', 'Three pages about stars. Sixty about what to eat while you wait for them.'],
      ['Rirov_love', 'Grannie_happy', "That's the first book on astronomy that I've understood."],
    ],
  ),
  talk(
    'observatory_relax_place',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Grannie_calm', 'A soft corner for long nights!'],
      ['Grannie_calm', 'Rirov_love', 'The sky is slow. A good telescope helps. A good cushion helps more.'],
    ],
  ),
  talk('observatory_relax_place_items', 'Rirov', [
    ['Rirov_love', 'Grannie_calm', 'Blankets, tea, ginger cookies.'],
    ['Grannie_calm', 'Rirov_thinking', 'One cookie for each shooting star.'],
    ['Rirov_thinking', 'Grannie_happy', "And if it's cloudy?"],
    ['Grannie_happy', 'Rirov_love', 'Then one for each cloud.'],
  ]),
  talk(
    'observatory_relax_place_stand_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Grannie_thinking', 'The globe has a stand! And now the telescope?'],
      ['Grannie_thinking', 'Rirov_thinking', "There's a brass ring missing at the front. Without it she only sees fog. She's like my cousin."],
    ],
  ),
  talk(
    'observatory_relax_place_stand_part2',
    ['Doravi', 'Grannie'],
    [
      ['Cheng_calm', 'Doravi_surprised', 'I have found the ring. But not the keeper. Mother? What are you doing here?'],
      ['Grannie_calm', 'Cheng_surprised', 'Keeping.'],
      ['Cheng_surprised', 'Grannie_happy', 'You always said that you worked nights in a kitchen!'],
      ['Grannie_happy', 'Cheng_love', "It was a kitchen. It had a hole in the roof. Eat something. I'm going home."],
    ],
  ),
  talk(
    'observatory_work_place_paper',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Cheng_calm', "The loose pages are in order! What's in them?"],
      ['Cheng_calm', 'Rirov_love', 'Every star, counted twice. And noodles. It is the most exact work that I have ever seen.'],
    ],
  ),
  talk(
    'observatory_work_place',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_calm', 'Cheng_sad', "You've read the page about the fever."],
      ['Cheng_sad', 'Doravi_love', 'Six times. She has missed a comet because of me, and never said a word.'],
      ['Cheng_calm', 'Rirov_love', 'This time she must see it. I do not need to think about that.'],
    ],
  ),
  talk('dialog_room69_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Six days to go, and we've done half of it!"],
    ['Rirov_calm', 'Doravi_happy', "I've started looking up. I've walked into two doors and a Cheng."],
  ]),
  talk('observatory_item_work_place', 'Rirov', [
    ['Cheng_calm', 'Rirov_thinking', 'This instrument measures how far away a thing is.'],
    ['Rirov_thinking', 'Cheng_calm', 'My lunch, for example?'],
    ['Cheng_calm', 'Rirov_happy', 'Two meters and forty.'],
  ]),
  talk(
    'observatory_work_place_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_calm', "Even the plant is looking up! And now it's our turn!"],
      ['Rirov_calm', 'Cheng_calm', "I only see the ceiling. It's a good ceiling."],
      ['Cheng_calm', 'Doravi_wink', 'One has to open it first.'],
    ],
  ),
  talk(
    'observatory_look_telescope_part1',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_surprised', 'Doravi_love', 'I see something! Pale, with soft edges! It is moving! It must be a nebula!'],
      ['Rirov_calm', 'Cheng_sad', "That's me. I was wiping the front."],
    ],
  ),
  talk(
    'observatory_look_telescope_part2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_sad', 'Cheng_thinking', "There's a crack right across the lens!"],
      ['Cheng_calm', 'Rirov_surprised', 'I shall buy a new one. At once. The first that I see.'],
      ['Rirov_surprised', 'Doravi_thinking', 'Without comparing?'],
      ['Doravi_love', 'Rirov_love', 'He must love her very much!'],
    ],
  ),
  talk('observatory_roof_repair', 'Doravi', [
    ['Rirov_happy', 'Doravi_love', 'The dome opens. The dome closes.'],
    ['Doravi_love', 'Rirov_happy', "Again! It's like a giant waking up!"],
    ['Rirov_happy', 'Doravi_love', "That's the fourteenth time. I could do it until spring."],
  ]),
  talk(
    'observatory_telescope_place_repair',
    ['Rirov', 'Grannie'],
    [
      ['Grannie_calm', 'Cheng_calm', 'Why did you call me? I have something on the stove.'],
      ['Cheng_thinking', 'Grannie_thinking', 'Mother. Would you happen to be... sitting here tomorrow night? By chance?'],
      ['Grannie_thinking', 'Cheng_sad', 'What for?'],
      ['Rirov_wink', 'Grannie_happy', "There'll be soup."],
      ['Grannie_happy', 'Cheng_happy', "Then I'll come."],
    ],
  ),
  talk(
    'observatory_new_telescope_part1',
    ['Doravi', 'Rirov', 'Grannie'],
    [
      ['Doravi_love', 'Cheng_surprised', "The new telescope is up! And it's tonight!"],
      ['Cheng_surprised', 'Rirov_thinking', 'It is too bright outside! All those street lamps! Somebody must switch them off!'],
      ['Rirov_thinking', 'Grannie_calm', 'Who do we ask about that?'],
      ['Grannie_calm', 'Cheng_happy', 'Ravadu. Run, boy.'],
    ],
  ),
  talk(
    'observatory_new_telescope_part2',
    ['Doravi', 'Rirov'],
    [
      ['Grannie_love', 'Doravi_love', 'There she is! With such a long tail! Well fed!'],
      ['Grannie_thinking', 'Rirov_love', 'And where is my boy?'],
      ['Rirov_love', 'Grannie_love', 'Down at the power station. Somebody has to hold the switch.'],
      ['Grannie_love', 'Doravi_love', "So now he's missing it because of me. Foolish child. I must go and cook something."],
    ],
  ),
  talk(
    'observatory_telescope_place_light_part1',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_love', 'The lamps are on again. Did she see it?'],
      ['Doravi_love', 'Cheng_love', 'All of it! From one end to the other!'],
      ['Cheng_love', 'Rirov_love', 'Then so did I.'],
    ],
  ),
  talk(
    'observatory_telescope_place_light_part2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Rirov_love', 'A shooting star! Quick, make a wish!'],
      ['Rirov_love', 'Doravi_thinking', 'I have.'],
      ['Doravi_thinking', 'Rirov_surprised', 'What was it?'],
      ['Rirov_surprised', 'Cheng_wink', 'Look, a cloud. Cookies.'],
    ],
  ),
  talk(
    'observatory_new_map',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_happy', 'Doravi_happy', 'On the new map one may give a name to one star. I filled in the form. It took a minute.'],
      ['Doravi_happy', 'Cheng_love', "What's it called?"],
      ['Cheng_love', 'Rirov_love', '"Eat Something."'],
      ['Doravi_happy', 'Rirov_calm', "The next comet comes in forty years! I've written it into our calendar!"],
      ['Rirov_calm', 'Doravi_love', "I've put us down for two chairs. And ginger cookies."],
      ['Rirov_thinking', 'Doravi_thinking', 'There\'s a hotel key on the hook, with a note. "My dears, do you snore? Ravadu."'],
    ],
  ),
  talk('dialog_room69_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'What a map! And one of the stars has no name yet!'],
    ['Rirov_calm', 'Doravi_happy', "Cheng has asked for the form. I've put the kettle on. Twice."],
  ]),
];
