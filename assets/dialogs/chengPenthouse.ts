import { talk } from './form/talk';

/**
 * Cheng wants a home for his collection. He wants a reason to unpack.
 * In the way: eighty boxes, each labelled "important". Joke: he weighs a word so long that the tea gets cold.
 * In the middle: one box holds nothing but a cracked cup from his mother's kitchen.
 * At the end he drinks from it. Next: that mother has a garden, and opinions.
 */
export default [
  talk(
    'dialog_cheng_penthouse_start',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_surprised', 'Welcome. Please mind the boxes. They are... provisional.'],
      ['Rirov_thinking', 'Cheng_calm', 'Since when?'],
      ['Cheng_thinking', 'Rirov_surprised', 'Six years. One should not unpack in a hurry.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_after_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Cheng_surprised', "The boxes are out, and there's a whole city behind them!"],
      ['Cheng_surprised', 'Doravi_happy', 'So that was the humming. I took it for the refrigerator.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_before_curtains',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Cheng_calm', 'The old curtains are gone. They had been closed so long that they broke when they saw the sun.'],
      ['Cheng_calm', 'Rirov_calm', 'I sympathize. New windows, please. And then something soft before them.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_after_curtains',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Cheng_thinking', 'How do you like the curtains?'],
      ['Cheng_thinking', 'Rirov_calm', 'They are...'],
      ['Rirov_calm', 'Cheng_happy', "I'll put the kettle on."],
      ['Cheng_happy', 'Doravi_love', '...generous.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_remove_decor',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_calm', 'These came with the apartment. I have greeted them every morning, out of politeness.'],
      ['Doravi_happy', 'Cheng_happy', 'You may say goodbye now!'],
      ['Cheng_happy', 'Rirov_happy', 'Goodbye. That was easier than expected.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_after_group_6',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Cheng_calm', 'New walls, a new floor! Now everything that you put here will glow!'],
      ['Cheng_calm', 'Rirov_thinking', 'I have put nothing anywhere since I moved in. It leaves marks.'],
      ['Rirov_thinking', 'Cheng_surprised', "That's what homes are made of. Marks."],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_after_group_7',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_happy', 'Doravi_happy', 'A door that closes without a sound. I closed it eleven times.'],
      ['Rirov_calm', 'Cheng_calm', 'I was outside. I knocked twelve times.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_lighting',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Cheng_love', 'One warm lamp, and the whole evening comes in!'],
      ['Cheng_love', 'Doravi_calm', 'There was such a lamp in our kitchen. One could see it from the bridge.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_after_group_10',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Cheng_surprised', 'Sofa, carpet, plant: gone. The plant thanked us.'],
      ['Cheng_thinking', 'Doravi_calm', 'Now there is room. I must think about what for. Excuse me, this may take until dinner.'],
    ],
  ),
  talk('dialog_room23_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Half of the penthouse is done, and he's opened a box!"],
    ['Rirov_calm', 'Doravi_surprised', 'He looked inside, nodded and closed it. But he nodded.'],
  ]),
  talk('dialog_cheng_penthouse_first_plan', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', 'He has the rarest vases in the world, and drinks tea from a paper cup!'],
    ['Rirov_thinking', 'Doravi_happy', 'Vases are for looking at. Somebody has to give him something to sit down with.'],
    ['Doravi_happy', 'Rirov_happy', 'A sofa! Low, soft, and for more than one!'],
  ]),
  talk(
    'dialog_cheng_penthouse_sofa',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_surprised', 'Doravi_happy', 'It is long. Who is to sit on the rest of it?'],
      ['Doravi_wink', 'Cheng_calm', 'We could start!'],
      ['Cheng_happy', 'Rirov_love', 'Please. I have never had to say this: make yourselves comfortable.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_music',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_love', 'I played this as a boy. Only one song. My mother knew it through the wall.'],
      ['Rirov_calm', 'Cheng_thinking', 'Do you still know it?'],
      ['Cheng_thinking', 'Rirov_happy', 'My fingers do. They have not asked me.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_tea',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_happy', 'Doravi_happy', 'Tea, from the proper pot. One pours with the left hand and with patience.'],
      ['Rirov_sad', 'Cheng_calm', 'I drank with the right hand and without. Now I have no tongue.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_bench_items',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Cheng_calm', "In this box there's only a cup! With a crack! Is that very old?"],
      ['Cheng_sad', 'Doravi_calm', 'It is worth nothing. I wrote "important" on the box by mistake. I must go out.'],
    ],
  ),
  talk('dialog_cheng_penthouse_second_plan', 'Doravi', [
    ['Doravi_calm', 'Rirov_thinking', 'All the other boxes say "important" in print. This one he wrote by hand.'],
    ['Rirov_thinking', 'Doravi_love', 'Then it goes on the table. Not behind glass. Next to the sugar.'],
  ]),
  talk(
    'dialog_cheng_penthouse_table_items',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_surprised', 'Rirov_calm', "You have set the table with my mother's cup."],
      ['Rirov_calm', 'Cheng_sad', 'It was the only one that looked used.'],
      ['Cheng_love', 'Doravi_love', 'She held it like this. Both hands. Even in summer.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_statue',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Cheng_happy', 'Which way should it face?'],
      ['Cheng_happy', 'Doravi_surprised', 'At the door. It should say hello when somebody comes. I am out of practice.'],
    ],
  ),
  talk(
    'dialog_cheng_penthouse_final',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_calm', "I have collected for thirty years. Everything in here was once in somebody's home."],
      ['Doravi_love', 'Cheng_love', "And now it's in one again!"],
      ['Cheng_love', 'Rirov_calm', 'I unpacked all night. I telephoned my mother. She said: "Eat something."'],
    ],
  ),
  talk('dialog_room23_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Cheng wants to tell us something! He's been walking up and down since noon!"],
    ['Rirov_calm', 'Doravi_happy', 'Eleven steps there, eleven back. The carpet is bearing it well.'],
  ]),
  talk('dialog_cheng_penthouse_next_room', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The penthouse is finished! Not a single box!'],
    ['Rirov_calm', 'Doravi_happy', 'One. I live in it now. It has a very good view.'],
    ['Doravi_surprised', 'Rirov_calm', "Cheng's mother has called us! She says that we're too thin!"],
    ['Rirov_thinking', 'Doravi_happy', "She can't see us."],
    ['Doravi_happy', 'Rirov_love', 'She says she can hear it. And that her yard is a disgrace, and lunch is at twelve!'],
  ]),
];
