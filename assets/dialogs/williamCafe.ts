import { talk } from './form/talk';

/**
 * William wants a restaurant above the harbour. He wants guests who stay for the story, and not for the whale in it.
 * In the way: a famous critic, who says nothing at all. Joke: what his silence might mean.
 * In the middle: the main course burns, and the captain sits down with him.
 * At the end the critic has booked a table, for two. Next: a letter in crayon, from Eve.
 */
export default [
  talk(
    'william_restaurant_beginning',
    ['Doravi', 'Rirov'],
    [
      ['William_happy', 'Doravi_surprised', 'My dining room! We open on Friday!'],
      ['Rirov_calm', 'William_calm', "There's no floor."],
      ['William_calm', 'Rirov_surprised', 'But what a view of where it used to be!'],
    ],
  ),
  talk(
    'william_restaurant_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'William_calm', "It's clean! I can see the harbor!"],
      ['William_calm', 'Rirov_thinking', 'I once discovered an island under less dust.'],
      ['Rirov_thinking', 'William_calm', 'Which part of that is true?'],
      ['William_happy', 'Rirov_calm', 'The dust.'],
    ],
  ),
  talk(
    'william_restaurant_old_pictures',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'William_calm', "The old pictures are down. Here's the harbor. There's a small boy on the pier, waving."],
      ['William_calm', 'Doravi_calm', 'I waved at every ship. For years.'],
      ['Doravi_calm', 'William_love', 'Did anybody ever wave back?'],
      ['William_love', 'Rirov_love', 'One. So I went to sea.'],
    ],
  ),
  talk('william_restaurant_old_furniture_middle', 'Rirov', [
    ['Rirov_calm', 'William_thinking', 'The tables in the middle are out. Somebody had carved a love letter under one of them.'],
    ['William_thinking', 'Rirov_calm', 'To whom?'],
    ['Rirov_calm', 'William_happy', 'To the fish soup.'],
  ]),
  talk(
    'william_restaurant_floor',
    ['Doravi', 'Rirov'],
    [
      ['William_love', 'Rirov_thinking', 'A floor like a deck! Can you feel the swell?'],
      ['Rirov_calm', 'William_happy', "It isn't moving."],
      ['William_happy', 'Rirov_thinking', 'You have to want it!'],
      ['Rirov_calm', 'Doravi_wink', "I don't want it."],
    ],
  ),
  talk(
    'william_restaurant_terrace_floor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'William_calm', 'A terrace right above the water! And if somebody falls in?'],
      ['William_calm', 'Doravi_happy', 'Then he gets his soup on the house.'],
      ['Rirov_calm', 'William_happy', "I've hung up two lifebuoys. I know the owner."],
    ],
  ),
  talk('william_restaurant_old_furniture', 'Doravi', [
    ['Doravi_happy', 'William_happy', 'Empty! Listen to that echo!'],
    ['William_happy', 'Doravi_love', 'Ahoy! ... It says "ahoy", too! My first guest!'],
  ]),
  talk('william_restaurant_seafood', 'Rirov', [
    ['William_love', 'Rirov_thinking', 'What a counter! Crabs to the left, mussels to the right!'],
    ['Rirov_thinking', 'William_calm', 'And the gap in the middle?'],
    ['William_calm', 'Rirov_happy', 'For the one that got away. He was always the largest.'],
  ]),
  talk(
    'william_restaurant_seafood_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_surprised', 'Ice, shrimp, mussels! It looks like a treasure!'],
      ['Rirov_thinking', 'William_happy', "That crab waved to me. I waved back. Now I can't order him."],
      ['William_happy', 'Rirov_love', "That's Gustav. He's on the staff."],
    ],
  ),
  talk('dialog_room59_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Gustav is wearing a bow tie! So we must be halfway!'],
    ['Rirov_calm', 'Doravi_happy', 'He tied it himself. He had the advantage of the scissors.'],
  ]),
  talk('william_restaurant_terrace_chairs', 'Doravi', [
    ['Doravi_love', 'William_calm', 'From here you can see right out to sea!'],
    ['William_calm', 'Doravi_love', "I can see my ship. And she can see me. We're both still getting used to it."],
  ]),
  talk(
    'william_restaurant_plants',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'William_thinking', 'The plants are lovely, and the sign is up! "At William\'s!"'],
      ['William_thinking', 'Rirov_happy', 'First I wanted "The Giant Squid". Then I tried it with the truth. It\'s shorter.'],
    ],
  ),
  talk('william_restaurant_curtains', 'Rirov', [
    ['Rirov_happy', 'William_calm', 'Curtains against the evening sun.'],
    ['William_calm', 'Rirov_thinking', 'On board we simply turned the ship.'],
    ['Rirov_calm', 'William_happy', "I tried that first. It's a heavy restaurant."],
  ]),
  talk(
    'william_restaurant_chairs',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'William_thinking', 'Chairs for thirty guests!'],
      ['William_thinking', 'Doravi_sad', 'How many people do I know? Nine. And a gull.'],
      ['Rirov_calm', 'William_happy', 'The gull brings friends.'],
    ],
  ),
  talk(
    'william_restaurant_tables',
    ['Doravi', 'Rirov'],
    [
      ['William_sad', 'Doravi_calm', "Eight o'clock. The candles are burning. And nobody."],
      ['Doravi_calm', 'William_sad', 'Does it hurt a lot?'],
      ['William_sad', 'Rirov_calm', 'At sea you get used to nobody. On land there are so many empty chairs around him.'],
    ],
  ),
  talk(
    'william_restaurant_aquarium_part1',
    ['Doravi', 'Rirov'],
    [
      ['William_happy', 'Doravi_happy', "The aquarium is full! They'll have a better view than the guests!"],
      ['Doravi_thinking', 'Rirov_thinking', 'There is a guest! At table four! When did he come in?'],
      ['Rirov_thinking', 'William_surprised', 'He has said nothing. He has written down something about the salt shaker.'],
    ],
  ),
  talk(
    'william_restaurant_aquarium_part2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Rirov_calm', "I know him from the newspaper! That's the critic! THE critic!"],
      ['Rirov_calm', 'William_surprised', 'He once made a cook cry with a comma.'],
      ['William_surprised', 'Doravi_surprised', "All hands on deck! Where's my pan?"],
    ],
  ),
  talk('william_restaurant_appetizer', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', 'He has eaten the appetizer! All of it! And not a word!'],
    ['Rirov_thinking', 'Doravi_thinking', "He nodded. That's a good sign. Or he has hiccups."],
  ]),
  talk('william_restaurant_main_course', 'Doravi', [
    ['Doravi_sad', 'Rirov_calm', 'Something smells burnt!'],
    ['Rirov_calm', 'Doravi_sad', "That's the main course. He's looking at it. It's looking back."],
    ['Doravi_thinking', 'Rirov_calm', "And now he's folding his napkin! What does that mean?"],
    ['Rirov_calm', 'Doravi_sad', "Corner to corner. I've never seen that before."],
  ]),
  talk(
    'william_restaurant_decor',
    ['Doravi', 'Rirov'],
    [
      ['William_sad', 'Doravi_calm', 'I burnt it. I was thinking the whole time about what to tell him.'],
      ['Doravi_love', 'William_thinking', 'Then go and tell him! But without a whale!'],
      ['William_thinking', 'Rirov_calm', 'Without a whale... Sir, may I sit down? I used to stand on that pier out there.'],
      ['Rirov_love', 'Doravi_love', 'Look at that. The critic has pushed the bread aside. To make room.'],
    ],
  ),
  talk(
    'william_restaurant_ending_part1',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'William_thinking', "He has gone. There's a page under his plate."],
      ['William_thinking', 'Doravi_thinking', '"The fish was burnt. Then the captain sat down with me. In thirty years nobody ever did."'],
      ['Doravi_love', 'William_love', 'Turn it over!'],
      ['William_love', 'Rirov_love', '"Thursday at eight. Table for two."'],
    ],
  ),
  talk(
    'william_restaurant_ending_part2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'William_love', "The telephone won't stop! The whole town wants to come!"],
      ['William_love', 'Rirov_happy', "They all ask for burnt fish. I don't know if I can do it on purpose."],
      ['Doravi_happy', 'William_surprised', "All thirty chairs are taken! And there's a boy on the pier, waving!"],
      ['William_love', 'Doravi_love', 'Excuse me. Somebody has to wave back.'],
      ['Rirov_thinking', 'Doravi_happy', 'We have a letter, in crayon. "The kindergarten is closed. That is not good. I have a button."'],
    ],
  ),
  talk('dialog_room59_second_tasks_reward', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', "They've been sitting there for two hours, the critic and the captain!"],
    ['Rirov_calm', 'Doravi_love', 'Without a whale. I listened for one.'],
  ]),
];
