import { talk } from './form/talk';

/**
 * The Sheikh wants to show his treasures to the world. He wants to learn to leave a thing where one can see it.
 * In the way: he can't help hiding them again. Joke: where they are this time.
 * In the middle: Cheng lends him a silver elephant, which the Sheikh himself had sold him by mistake.
 * At the end it is a museum of things that have been found again. Next: Cheng slips them an address.
 */
export default [
  talk(
    'museum_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Sheikh_happy', 'Doravi_love', 'Honored masters! I have collected for nineteen years! Now the whole world shall see it!'],
      ['Rirov_thinking', 'Sheikh_calm', 'Where is it?'],
      ['Sheikh_calm', 'Doravi_thinking', 'In a very safe place.'],
      ['Doravi_thinking', 'Sheikh_sad', 'Where?'],
      ['Sheikh_sad', 'Rirov_calm', 'That is the second half of your task.'],
    ],
  ),
  talk('museum_web', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', "A spider! As large as my hand! It's looking at me!"],
    ['Rirov_calm', 'Doravi_surprised', "That's the door handle."],
    ['Sheikh_calm', 'Doravi_surprised', 'The one beside it is not.'],
  ]),
  talk('museum_floor', 'Rirov', [
    ['Sheikh_love', 'Rirov_happy', 'How it shines! I can see my own headdress in it! It is crooked.'],
    ['Rirov_happy', 'Sheikh_happy', 'Hakim sends his regards.'],
  ]),
  talk(
    'museum_after_group4',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Sheikh_happy', 'Carpets to the left, jewels to the right! Have you got a plan of it all?'],
      ['Sheikh_happy', 'Doravi_thinking', 'An excellent one! Nobody will ever find it!'],
      ['Rirov_calm', 'Sheikh_surprised', "It's in your headdress. It rustles when you nod."],
    ],
  ),
  talk('museum_ceiling', 'Cheng', [
    ['Cheng_calm', 'Sheikh_happy', 'I should like to lend you something. It is... small, and made of silver.'],
    ['Sheikh_surprised', 'Cheng_calm', "My elephant! Karima's elephant! I sold you her birthday present?"],
    ['Cheng_calm', 'Sheikh_sad', 'You had hidden it among some spoons. I bought the spoons.'],
  ]),
  talk(
    'museum_old_pointer_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Rirov_thinking', 'This old signpost says "To the Beginning". It points at the wall!'],
      ['Rirov_thinking', 'Cheng_thinking', 'The other arm says "Restroom". It points at Cheng.'],
    ],
  ),
  talk(
    'museum_old_pointer_part2',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_thinking', 'Doravi_thinking', 'There are four marks on the floor, below the wall. There must have been a bench.'],
      ['Doravi_love', 'Cheng_love', 'So the beginning was a bench! You were supposed to sit down first!'],
      ['Rirov_love', 'Sheikh_happy', 'I would have been an excellent visitor.'],
    ],
  ),
  talk(
    'museum_old_installation',
    ['Rirov', 'Sheikh'],
    [
      ['Rirov_calm', 'Sheikh_thinking', 'The old work of art is out. Nobody knew which side was up.'],
      ['Sheikh_thinking', 'Cheng_thinking', 'What did it show?'],
      ['Cheng_thinking', 'Sheikh_calm', 'I looked at it for an hour. I believe that it was scaffolding.'],
    ],
  ),
  talk(
    'museum_first_showcase',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Sheikh_sad', 'The first showcase! Glass on every side!'],
      ['Sheikh_sad', 'Doravi_happy', 'One can see everything that is in it!'],
      ['Rirov_calm', 'Sheikh_sad', "That's the idea."],
      ['Sheikh_sad', 'Rirov_calm', 'I shall need some time.'],
    ],
  ),
  talk('dialog_room63_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the museum is ready! The Sheikh has even brought his crown!'],
    ['Rirov_calm', 'Doravi_surprised', "He has. It's in the umbrella stand now. He says that it looked lonely."],
  ]),
  talk(
    'museum_first_showcase_items',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_thinking', 'This piece is eight hundred years old. It belonged to a lady who was always in a hurry.'],
      ['Doravi_thinking', 'Cheng_calm', 'How can you tell?'],
      ['Cheng_calm', 'Rirov_happy', 'She left a note with it. "Back in a minute."'],
    ],
  ),
  talk('museum_second_showcase', 'Rirov', [
    ['Rirov_calm', 'Sheikh_calm', 'The second showcase is up. Why is there a carpet over it?'],
    ['Sheikh_calm', 'Rirov_thinking', 'It was... cold.'],
    ['Rirov_calm', 'Sheikh_sad', 'Sheikh.'],
    ['Sheikh_sad', 'Rirov_happy', 'I shall take it off. Slowly. Please look away.'],
  ]),
  talk('museum_second_showcase_items', 'Doravi', [
    ['Sheikh_love', 'Doravi_love', "This was my grandmother's! With this my grandparents' love began!"],
    ['Doravi_thinking', 'Sheikh_happy', 'With this? How?'],
    ['Sheikh_happy', 'Doravi_love', 'She threw it at him. After nine years it was the first thing that she had ever given him.'],
  ]),
  talk(
    'museum_platform_part1',
    ['Doravi', 'Sheikh'],
    [
      ['Doravi_thinking', 'Sheikh_thinking', 'And here, in the middle, goes the main piece! The largest? The oldest?'],
      ['Sheikh_thinking', 'Cheng_thinking', 'I own a diamond the size of a fist. Somewhere.'],
      ['Cheng_thinking', 'Sheikh_calm', 'One might ask: what were you happiest to find again?'],
    ],
  ),
  talk(
    'museum_platform_part2',
    ['Doravi', 'Rirov', 'Cheng'],
    [
      ['Sheikh_love', 'Doravi_love', 'The ring from the water pipe. The falcon from the saddle. And Hakim.'],
      ['Doravi_love', 'Rirov_happy', 'A museum of things that were found again! Everybody in town has one!'],
      ['Cheng_love', 'Sheikh_love', 'I have a ladle.'],
      ['Rirov_calm', 'Doravi_love', "I have a left glove somewhere. I'm ready when it is."],
    ],
  ),
  talk(
    'museum_new_installation',
    ['Doravi', 'Sheikh'],
    [
      ['Doravi_love', 'Sheikh_love', 'It stands! Everybody has brought something, and it all holds together!'],
      ['Sheikh_love', 'Cheng_calm', 'And the elephant stands in front of it. Quite openly. I can hardly bear it.'],
      ['Cheng_calm', 'Sheikh_love', 'You may hold my sleeve.'],
    ],
  ),
  talk(
    'museum_carpets',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Sheikh_calm', 'The carpets show people the way around. I looked underneath them.'],
      ['Sheikh_calm', 'Rirov_calm', 'There is nothing under them.'],
      ['Rirov_wink', 'Doravi_happy', 'Not anymore.'],
    ],
  ),
  talk(
    'museum_open',
    ['Doravi', 'Rirov'],
    [
      ['Sheikh_love', 'Doravi_love', 'Come in, come in! Everything that you see here was lost! Sit down first!'],
      ['Rirov_thinking', 'Sheikh_happy', 'Karima has sent a card. "Lovely. Where\'s the crown?"'],
      ['Sheikh_surprised', 'Rirov_calm', 'The crown! One moment!'],
      ['Rirov_love', 'Doravi_happy', "Diego has sent my left glove, from the castle. It's in showcase two. It has a lamp."],
      ['Doravi_thinking', 'Rirov_thinking', 'Cheng has just pushed an address into my hand. He blushed and said nothing at all!'],
    ],
  ),
  talk('dialog_room63_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'People are lining up outside! And every one of them has brought something!'],
    ['Rirov_calm', 'Doravi_surprised', "Then let's open quickly. One of them is carrying a piano."],
  ]),
];
