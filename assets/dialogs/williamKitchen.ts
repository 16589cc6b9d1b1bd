import { talk } from './form/talk';

/**
 * William is tired of sailing and wants a kitchen. He wants to be somebody to whom people come.
 * In the way: he has only ever cooked for one. Joke: his recipes, in each of which one ingredient is true.
 * In the middle: the burnt pan that he won't give up is the one in which he first cooked for a friend.
 * At the end somebody asks for more. Next: the guests would like to sit down.
 */
export default [
  talk(
    'william_kitchen_beginning',
    ['Doravi', 'Rirov'],
    [
      ['William_calm', 'Doravi_love', "I've sailed around every cape. Now I want to stay in one place, and it shall smell of onions."],
      ['Doravi_love', 'William_calm', 'Your own kitchen! Where is it?'],
      ['William_calm', 'Rirov_surprised', "You're standing in it. Mind the floor. It has a tide."],
    ],
  ),
  talk(
    'william_kitchen_trash',
    ['Doravi', 'Rirov'],
    [
      ['William_love', 'Doravi_happy', 'An old menu! "Fish. Other fish." I ate here when I was a cabin boy!'],
      ['Rirov_thinking', 'William_calm', 'Which one did you have?'],
      ['William_calm', 'Rirov_happy', "The other one. I've always been adventurous."],
    ],
  ),
  talk('william_kitchen_cleaning', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', 'The grease is off. There were two light switches and a window under it.'],
    ['Doravi_happy', 'Rirov_calm', 'Now you could eat off the floor!'],
    ['Rirov_calm', 'Doravi_wink', "I knew it this morning. I'd rather have a plate."],
  ]),
  talk(
    'william_kitchen_floor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'William_happy', "It's easy to wash! One bucket, and you're done!"],
      ['William_happy', 'Rirov_calm', 'From port to starboard. In rough weather it does it by itself.'],
    ],
  ),
  talk(
    'william_kitchen_ventilation',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'William_thinking', 'The fan works. The air is moving again.'],
      ['William_thinking', 'Rirov_happy', "North-west, force three. Somebody is making goulash. I'll go and order some goods."],
      ['William_calm', 'Doravi_thinking', "If I'm not back by Thursday, talk to the gull."],
    ],
  ),
  talk('william_kitchen_old_oven', 'Doravi', [
    ['Doravi_sad', 'Rirov_sad', "It won't go through the door! Let's put it down for a moment!"],
    ['Rirov_sad', 'Doravi_sad', "Don't. If we put it down, it lives here again."],
  ]),
  talk(
    'william_kitchen_set',
    ['Doravi', 'Rirov'],
    [
      ['William_love', 'Doravi_happy', 'So many cupboards! On board I had a nail.'],
      ['Doravi_thinking', 'William_calm', 'And what hung on it?'],
      ['William_calm', 'Rirov_happy', 'The pan. On Sundays my hat. At Christmas both.'],
    ],
  ),
  talk('william_kitchen_sink', 'Rirov', [
    ['Rirov_calm', 'William_happy', 'It works. On the first try it was a fountain. On the second it was a sink.'],
    ['William_happy', 'Rirov_calm', 'Good ships do that, too. First they leak, and then they think better of it.'],
  ]),
  talk(
    'william_kitchen_old_tools',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'William_calm', 'A whole drawer of knives, and not one of them cuts! May they all go?'],
      ['William_calm', 'Doravi_thinking', 'All but this one. It once cut a rope.'],
      ['Rirov_thinking', 'William_calm', 'In a storm?'],
      ['William_calm', 'Rirov_love', 'In an office. I was seventeen, and the sea was just outside the window.'],
    ],
  ),
  talk(
    'william_kitchen_fridge',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'William_happy', 'What a fridge! How large is your catch?'],
      ['William_happy', 'Doravi_thinking', 'Like this! No, wait, my arms are too short!'],
      ['Rirov_thinking', 'William_calm', 'Captain.'],
      ['William_calm', 'Rirov_happy', 'Like this. But very proud.'],
    ],
  ),
  talk('william_kitchen_old_pans_part1', 'Rirov', [
    ['Rirov_calm', 'William_angry', 'The burnt pans are out.'],
    ['William_angry', 'Rirov_surprised', 'Belay that! Not this one! She has seen more oceans than the three of us!'],
    ['Rirov_thinking', 'William_calm', 'She has a hole.'],
    ['William_calm', 'Rirov_thinking', 'A porthole.'],
  ]),
  talk(
    'william_kitchen_old_pans_part2',
    ['Doravi', 'Rirov'],
    [
      ['William_sad', 'Doravi_calm', "You're right. Let them go. But in this one I cooked for somebody else for the first time."],
      ['Doravi_calm', 'William_calm', 'For whom?'],
      ['William_calm', 'Doravi_love', "He was soaking wet and had half a surfboard. I burnt it. We couldn't stop talking."],
      ['William_love', 'Rirov_love', 'He asked for more.'],
    ],
  ),
  talk(
    'william_kitchen_walls',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'William_happy', 'What walls! They shine like the sea at noon!'],
      ['Rirov_calm', 'William_love', "I've hung the pan in the middle. Like a picture."],
    ],
  ),
  talk('dialog_room58_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_surprised', "We're halfway there, and the captain has made us some coffee!"],
    ['Rirov_surprised', 'Doravi_wink', "I've had one cup. Since then I have sorted all the screws. By smell."],
  ]),
  talk(
    'william_kitchen_ceiling',
    ['Doravi', 'Rirov'],
    [
      ['William_thinking', 'Doravi_happy', 'A clean ceiling. But no stars. On board I always cooked under stars.'],
      ['Rirov_calm', 'William_love', "Then I'll hang the lamps like the Big Dipper."],
      ['William_love', 'Rirov_happy', 'A little further north, my boy.'],
    ],
  ),
  talk(
    'william_kitchen_pizza_oven',
    ['Doravi', 'Rirov'],
    [
      ['William_thinking', 'Rirov_love', 'An oven for pizza. What do people put on a pizza?'],
      ['Rirov_love', 'Doravi_wink', "I've been carrying a menu around with me for years. I knew that this day would come."],
    ],
  ),
  talk(
    'william_kitchen_new_oven',
    ['Doravi', 'Rirov'],
    [
      ['William_happy', 'Doravi_surprised', 'Full steam ahead!'],
      ['Doravi_surprised', 'Rirov_thinking', 'It hooted! Why did the oven hoot?'],
      ['Rirov_calm', 'William_happy', "That's only the valve. It thinks that we're sailing."],
    ],
  ),
  talk(
    'william_kitchen_spices_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_thinking', "So many spices! Cumin, cloves, and here's the pe... a... atchoo!"],
      ['Rirov_sad', 'William_sad', 'Bless... tchoo!'],
      ['William_sad', 'Rirov_sad', "Hold your course! I've never sneezed in my li... TCHOO!"],
    ],
  ),
  talk('william_kitchen_spices_part2', 'Doravi', [
    ['William_calm', 'Doravi_thinking', 'My secret mixture has nine parts. Eight are from mermaids. The ninth I shall take to my grave.'],
    ['Doravi_thinking', 'William_calm', 'Is it salt?'],
    ['William_surprised', 'Doravi_wink', 'Who has been talking?'],
  ]),
  talk('william_kitchen_stove', 'Doravi', [
    ['William_happy', 'Doravi_surprised', "The stove is lit! I'm making soup for the three of us!"],
    ['Doravi_surprised', 'William_calm', 'In a pot as big as a bathtub?'],
    ['William_calm', 'Doravi_love', "I know two sizes. For one, and for a crew. I've always hoped for the second."],
  ]),
  talk(
    'william_kitchen_food',
    ['Doravi', 'Rirov'],
    [
      ['William_thinking', 'Doravi_thinking', 'Well? The truth, please. As in fog.'],
      ['Doravi_thinking', 'William_sad', "It's very... It has a lot of... sea in it!"],
      ['Rirov_thinking', 'William_sad', "It's burnt."],
      ['William_sad', 'Rirov_calm', 'Aye.'],
      ['Rirov_love', 'William_love', 'May I have some more?'],
    ],
  ),
  talk(
    'william_kitchen_watch',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_happy', "It smells of onions right down to the harbor! There's a line at the door!"],
      ['Rirov_happy', 'Doravi_happy', "I've eaten five portions standing. You get more in."],
      ['Doravi_happy', 'William_thinking', 'A clock! So that your guests never have to wait!'],
      ['William_thinking', 'Doravi_happy', 'At sea there\'s only "now" and "too late".'],
      ['Rirov_thinking', 'William_surprised', 'And where will they sit, your guests?'],
      ['William_surprised', 'Doravi_wink', 'They want to sit?'],
    ],
  ),
  talk('dialog_room58_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'The kitchen is finished! And the captain has put on a clean apron!'],
    ['Rirov_happy', 'Doravi_happy', "I've tied on a napkin. In case I'm needed."],
  ]),
];
