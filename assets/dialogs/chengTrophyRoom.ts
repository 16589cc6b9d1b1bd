import { talk } from './form/talk';

/**
 * Cheng wants the family's treasury to be worthy. He wants to know what his grandfather was proud of.
 * In the way: dust, a lock, and a rule: "Touch nothing." Joke: Rirov touches things.
 * In the middle: the map doesn't lead to a treasure, but to a noodle shop.
 * At the end the relic is a ladle. Next: Rudur has rented a café and told nobody.
 */
export default [
  talk(
    'dialog_cheng_trophyroom_start',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_surprised', "My grandfather's treasury. As a boy I was allowed to breathe in here. Outwards only."],
      ['Rirov_calm', 'Cheng_surprised', 'Something has just come off in my hand.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_first_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Cheng_surprised', 'Half of the dust is out! It was standing in layers!'],
      ['Cheng_thinking', 'Doravi_happy', 'The lower one was from my great-grandfather. A fine dust.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_second_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Cheng_calm', 'Clean. I only dropped one thing. It bounced.'],
      ['Cheng_surprised', 'Rirov_calm', 'Then it was the rubber one. Thank heaven. Nobody ever knew which it was.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_map',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Cheng_thinking', 'An old map! With a red cross! A real treasure map!'],
      ['Cheng_thinking', 'Doravi_happy', 'He took it down every Friday, went out, and came home happy. We never asked.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_after_group_4',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_happy', 'Doravi_happy', "How dignified. One lowers one's voice by oneself."],
      ['Rirov_calm', 'Cheng_happy', "I've been whispering since noon. Doravi thinks I'm ill."],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_lighting',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Cheng_calm', 'Small lights! Now every piece has its own little sun!'],
      ['Cheng_calm', 'Rirov_thinking', 'One can read the labels. This says "Do not lend to Uncle Bo".'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_carpet',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_happy', 'Cheng_calm', 'Soft. If I drop something now, nobody will hear it.'],
      ['Cheng_calm', 'Rirov_surprised', 'I shall see it in your face.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_table',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Cheng_thinking', 'Here we could build up the place on the map! Small, with little houses!'],
      ['Cheng_thinking', 'Doravi_love', 'Then we should see where the cross is before we dig. That is almost scientific.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_diorama',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_surprised', 'Doravi_surprised', "One moment. If one bends down to a child's height... I know this corner. I grew up there."],
      ['Rirov_thinking', 'Cheng_surprised', 'The map has its cross right there. On a roof. The sign says "Noodles".'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_chairs',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Cheng_happy', 'Chairs! In a treasury! May one sit down in here?'],
      ['Cheng_happy', 'Doravi_happy', 'I have just decided so. Grandfather always stood. Perhaps that is why he went for noodles.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_work_table',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Rirov_calm', 'A desk. I shall write down where each piece comes from.'],
      ['Rirov_calm', 'Cheng_thinking', 'And where it almost went.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_work_items',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Cheng_happy', 'He kept every bill from the noodle shop! Forty years!'],
      ['Cheng_love', 'Doravi_love', 'They all say the same: "For two." He lived alone.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_work_chair',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Cheng_thinking', 'Who was the second bowl for?'],
      ['Cheng_thinking', 'Rirov_calm', 'That is a good question. I shall sit down for it.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_armor_stand',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Cheng_calm', 'The stand is ready! Where is the man who goes with it?'],
      ['Cheng_calm', 'Rirov_surprised', 'He is in four pieces and a hat box. Please, with gloves.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_armor',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_surprised', 'Rirov_calm', 'The general has his helmet on back to front.'],
      ['Rirov_calm', 'Cheng_happy', "He's guarding the rear."],
    ],
  ),
  talk('dialog_room28_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the treasury shines, and everything is still there!'],
    ['Rirov_calm', 'Doravi_surprised', 'Almost everything is still in one piece. And something is looking at me from the wall.'],
  ]),
  talk(
    'dialog_cheng_trophyroom_racks',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Cheng_calm', 'Behind the old shelf was a picture. A woman with a ladle.'],
      ['Cheng_surprised', 'Rirov_thinking', 'She is not in any of our albums. She is laughing. In our albums nobody laughs.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_left_cabinet',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Cheng_happy', 'Glass on all sides! Now you can look at things without holding your breath!'],
      ['Cheng_happy', 'Doravi_happy', 'It is a strange feeling. I like it.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_left_cabinet_items',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Rirov_calm', 'This bowl is six hundred years old. Please pass it to me with your eyes.'],
      ['Rirov_calm', 'Cheng_calm', "I've put my hands in my pockets. They're quite safe there."],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_right_cabinet_items',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Cheng_thinking', "Among all that gold there's a pair of chopsticks. Wooden. Quite plain."],
      ['Cheng_thinking', 'Doravi_calm', 'They have the best place. He must have put them there himself.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_left_decor',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_happy', 'Doravi_happy', 'It hangs straight. I have measured it twice and looked at it once.'],
      ['Doravi_happy', 'Cheng_happy', "You're getting faster!"],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_right_decor',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Cheng_calm', 'This one sounds hollow.'],
      ['Cheng_surprised', 'Rirov_calm', 'You are knocking on an exhibit.'],
      ['Rirov_calm', 'Cheng_thinking', 'On the wall behind it. It sounds hollow, too.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_pedestals',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_happy', 'Three stands for three statues. I shall ask my mother about the woman with the ladle.'],
      ['Doravi_calm', 'Cheng_happy', 'Will she tell you?'],
      ['Cheng_happy', 'Rirov_love', 'She will feed me. It comes out between the dumplings.'],
    ],
  ),
  talk('dialog_cheng_trophyroom_left_statue', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', 'Left statue: stands. I did it with my eyes closed.'],
    ['Doravi_surprised', 'Rirov_wink', 'Please never do that again!'],
  ]),
  // Doravi and Rirov look frightened until the dialog ends.
  talk(
    'dialog_cheng_trophyroom_right_statue',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_surprised', 'Cheng_calm', 'It moved! The statue moved! It looked at me!'],
      ['Doravi_surprised', 'Cheng_calm', "It's turning around! All by itself!"],
      ['Cheng_calm', 'Rirov_surprised', 'Ah. You have leaned on the lever. Something in the wall should click now.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_central_statue',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_happy', 'Doravi_thinking', 'My mother says that she was called Mei, cooked like thunder and could not read.'],
      ['Doravi_love', 'Cheng_love', 'And he drew her a map, so that she would find him! Not the other way around!'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_left_table',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Cheng_calm', 'A small table. For what?'],
      ['Cheng_calm', 'Rirov_happy', 'For two bowls. On Fridays.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_left_table_decor',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_happy', 'Now only the wall remains. I have walked past it for fifty years.'],
      ['Rirov_wink', 'Cheng_surprised', 'May I touch it?'],
      ['Cheng_happy', 'Rirov_happy', 'This once: please do.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_open_safe',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Cheng_surprised', "A safe! With letters in place of numbers! What's the word?"],
      ['Cheng_thinking', 'Doravi_thinking', 'He was a man of few words. Three letters... M, E, I.'],
      ['Rirov_surprised', 'Cheng_surprised', 'It opens.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_get_relic',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_love', 'Doravi_love', 'A ladle. Tin, with a dent. That is what he locked away from all the gold.'],
      ['Doravi_love', 'Cheng_love', 'The most precious thing in the house!'],
      ['Rirov_happy', 'Cheng_happy', 'And the only one that I may drop.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_close_safe',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_calm', 'I have put something in for whoever comes after me. A bill from last Friday.'],
      ['Doravi_happy', 'Cheng_happy', 'For how many?'],
      ['Cheng_happy', 'Rirov_love', 'For four. Thank you for coming along.'],
    ],
  ),
  talk(
    'dialog_cheng_trophyroom_hide_safe',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Cheng_happy', 'And where does the lady with the ladle go?'],
      ['Cheng_love', 'Rirov_happy', 'Into our album. He hid her long enough.'],
    ],
  ),
  talk('dialog_room28_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The last nail is in! And for a whole hour nothing has fallen down!'],
    ['Rirov_calm', 'Doravi_thinking', "I've been sitting on my hands. Now comes the hard question."],
  ]),
  talk(
    'dialog_cheng_trophyroom_next_room',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_happy', 'The treasury is finished! And on Fridays it smells of soup!'],
      ['Rirov_happy', 'Doravi_happy', 'Cheng has changed the sign on the door. It says: "Touch something."'],
      ['Cheng_happy', 'Doravi_surprised', 'Yesterday I found an empty café. A tired lady stood in it and told a wall to be quiet.'],
      ['Doravi_surprised', 'Cheng_calm', 'Short sentences? Very exact? With white hairs on her sleeve?'],
      ['Rirov_surprised', 'Doravi_surprised', 'Rudur! She said that she was at the dentist!'],
    ],
  ),
];
