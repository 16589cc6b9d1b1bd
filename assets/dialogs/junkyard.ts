import { talk } from './form/talk';

/**
 * Ravadu wants a green corner for the street. He wants to find a car that he lost here.
 * In the way: rubbish under rubbish. Joke: they keep meeting things that they have thrown away themselves.
 * In the middle: the car was on its way to a stage door, with a bouquet, and got as far as the corner.
 * At the end it shines, and he still doesn't say who was playing that night. Next: a hall full of moths and cups.
 */
export default [
  talk(
    'dialog_junkyard_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_happy', 'Close your eyes, my dears! What do you see? A park!'],
      ['Rirov_thinking', 'Ravadu_calm', "I've opened them again. There is a refrigerator on a boat."],
      ['Ravadu_calm', 'Doravi_surprised', "So you see the possibilities! And if you come across a car: it's mine. I mislaid it. Ta-ta!"],
    ],
  ),
  talk('dialog_junkyard_weed', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'The weeds are out, and there is even more trash under them!'],
    ['Rirov_calm', 'Doravi_surprised', 'And some more under that. It gets better further down. They used to throw away good things.'],
  ]),
  talk('dialog_junkyard_trash1', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'That lamp! I know that lamp!'],
    ['Rirov_calm', 'Doravi_thinking', "It knows you, too. It once fell exactly where you'd stood."],
    ['Doravi_thinking', 'Rirov_wink', 'Can we use it again?'],
    ['Rirov_wink', 'Doravi_happy', 'Yes. Low down. Very low down.'],
  ]),
  talk('dialog_junkyard_trash2', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "Empty! Now there's room for a lawn, a path, and a fence with a friendly face!"],
    ['Rirov_calm', 'Doravi_love', "Our first sign was under the boat. It says that it's enjoying its retirement."],
  ]),
  talk('dialog_junkyard_fence', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', "The fence is up! Now it's a place, and not just a gap!"],
    ['Rirov_happy', 'Doravi_happy', 'Somebody leaned a mattress against it at once. I carried it home to him. He was surprised.'],
  ]),
  talk('dialog_junkyard_grass', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Shoes off! Come on! It tickles!'],
    ['Rirov_calm', 'Doravi_wink', "I'll keep my socks on. They've never seen a lawn from so close."],
  ]),
  talk('dialog_junkyard_path', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', "The path leads right up to the old building! That's next!"],
    ['Rirov_thinking', 'Doravi_happy', "The path is in better shape than the roof. I'd stop two steps before the end."],
  ]),
  talk('dialog_junkyard_roof', 'Doravi', [
    ['Rirov_thinking', 'Doravi_happy', 'The roof is sound. The sun shines on it all day, and it does nothing with it.'],
    ['Doravi_wink', 'Rirov_calm', 'Like you on Sundays!'],
    ['Rirov_calm', 'Doravi_love', 'I store it up. A roof could do that, too.'],
  ]),
  talk('dialog_junkyard_solar_panel', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', "It works! We're making electricity from nothing but nice weather!"],
    ['Rirov_happy', 'Doravi_love', "I've boiled an egg with it. It took a little longer when the cloud came. We both waited."],
  ]),
  talk(
    'dialog_junkyard_tables',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_love', 'Doravi_happy', 'Tables! Here people will sit who only wanted to walk past! And there, under the tarpaulin...'],
      ['Rirov_thinking', 'Ravadu_calm', 'Two doors, four wheels?'],
      ['Ravadu_calm', 'Doravi_thinking', 'Three, by now. I drove her for a single evening. To a stage door. Almost.'],
    ],
  ),
  talk('dialog_room50_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the trash is a park already!'],
    ['Rirov_calm', 'Doravi_love', 'The other half is looking at us, and hoping.'],
  ]),
  talk(
    'dialog_junkyard_old_car',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_sad', 'Doravi_calm', 'She gave up at the corner. I sat there with a bouquet until I could hear the applause.'],
      ['Doravi_calm', 'Ravadu_sad', 'Who was playing that night?'],
      ['Ravadu_calm', 'Rirov_thinking', "Is that the time? I must be going, my dears. I'm expected... somewhere."],
    ],
  ),
  talk('dialog_junkyard_new_car', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'She shines! Like on her first evening!'],
    ['Rirov_happy', 'Doravi_love', "She runs, too. I drove her as far as the corner. She stopped there. I think she's waiting."],
  ]),
  talk('dialog_junkyard_decor_objects', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Art, made from what nobody wanted anymore!'],
    ['Rirov_calm', 'Doravi_happy', 'A man stood there for an hour. Then he asked if he could have his kettle back.'],
  ]),
  talk('dialog_junkyard_containers', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Glass here, paper there, and metal on the right!'],
    ['Rirov_thinking', 'Doravi_wink', 'And my alarm clock?'],
    ['Doravi_wink', 'Rirov_happy', 'That still works!'],
    ['Rirov_calm', 'Doravi_happy', 'Exactly.'],
  ]),
  talk('dialog_junkyard_bench', 'Doravi', [
    ['Rirov_love', 'Doravi_happy', "I'm testing the bench. Lengthwise, because of the wood."],
    ['Doravi_happy', 'Rirov_calm', "It's for the whole street!"],
    ['Rirov_calm', 'Doravi_love', 'The street may have the end with my feet.'],
  ]),
  talk('dialog_junkyard_lights', 'Doravi', [
    ['Doravi_love', 'Rirov_love', 'How warm it looks in the evening! And our old lamp is shining, too!'],
    ['Rirov_love', 'Doravi_wink', 'At knee height. We have both learned something.'],
  ]),
  talk('dialog_junkyard_decor', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'Almost done! Only the gate still looks as if it knew nobody!'],
    ['Rirov_calm', 'Doravi_love', 'I have hung up our old sign. It was bored. Now it can wait for somebody again.'],
  ]),
  talk(
    'dialog_junkyard_flowers',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_love', 'Doravi_happy', "Flowers! My dears, this can't just be open. It has to be opened! By somebody famous!"],
      ['Rirov_thinking', 'Ravadu_thinking', 'Whom do you know?'],
      ['Ravadu_thinking', 'Rirov_happy', "Everybody. That's what makes it so hard."],
    ],
  ),
  talk(
    'dialog_junkyard_ribbon',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_thinking', "The ribbon is up! And the lady whom I asked has sent a telegram. She's rehearsing."],
      ['Rirov_thinking', 'Ravadu_calm', 'Did you ask her yourself?'],
      ['Ravadu_calm', 'Doravi_love', "I asked her tailor's dentist. Doravi, my dear, the scissors are yours!"],
    ],
  ),
  talk(
    'dialog_junkyard_ending',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Ravadu_happy', "It's open! There are people on the lawn already, and one is in the car!"],
      ['Rirov_happy', 'Doravi_happy', 'The refrigerator is a bookcase now. And a captain has asked for the boat.'],
      ['Ravadu_love', 'Rirov_thinking', "Let them sit in her. In that car one needn't get anywhere."],
      ['Rirov_thinking', 'Ravadu_sad', "And you? It's only ten minutes to that stage door."],
      ['Ravadu_sad', 'Doravi_love', "First I must put my own house in order. There's a hall. It has moths. And cups. Would you...?"],
    ],
  ),
  talk('dialog_room50_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Snip, snip! I'm still practicing! Who wants to go in first?"],
    ['Rirov_calm', 'Doravi_happy', "The whole street. Please step aside, or you'll be the second."],
  ]),
];
