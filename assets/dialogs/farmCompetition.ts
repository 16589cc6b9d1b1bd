import { talk } from './form/talk';

/**
 * Vincent wants the village to have its horse competition again. Eve wants to ride, and only says how small the saddle is.
 * In the way: the one horse doesn't move. Joke: everybody knows why (he thinks, he measures, he is on strike).
 * In the middle: Eve finds out that nobody has ever said good morning to him.
 * At the end he walks politely around every barrier, and wins. Next: Rudur has rented a hall, "for storage".
 */
export default [
  talk(
    'dialog_farm_competition_beginning',
    ['Doravi', 'Eve'],
    [
      ['Vincent_calm', 'Doravi_happy', 'The whole village used to come here. Then the thistles came, and they stayed longer.'],
      ['Eve_thinking', 'Vincent_happy', "And that's the horse? He's very quiet."],
      ['Vincent_happy', 'Eve_thinking', "That's Moritz. He is warming up. Since March."],
    ],
  ),
  talk(
    'dialog_farm_competition_obstacles',
    ['Rirov', 'Annette'],
    [
      ['Rirov_calm', 'Annette_happy', 'The old barriers are gone. Two of them fell over when I looked at them.'],
      ['Annette_thinking', 'Vincent_calm', "One, two, three, four, five, and the horse. He's still standing there."],
      ['Vincent_calm', 'Annette_calm', 'He is thinking about his run-up.'],
    ],
  ),
  talk(
    'dialog_farm_competition_field',
    ['Doravi', 'Vincent'],
    [
      ['Doravi_love', 'Vincent_happy', 'As flat as a table! You could fly over it!'],
      ['Vincent_happy', 'Eve_thinking', "I'll go and tell the other riders."],
      ['Eve_thinking', 'Vincent_calm', 'How many are there?'],
      ['Vincent_calm', 'Eve_surprised', "There was one. He's moved to the sea."],
    ],
  ),
  talk(
    'dialog_farm_competition_grass',
    ['Doravi', 'Annette'],
    [
      ['Doravi_happy', 'Eve_thinking', 'Grass like a carpet! Even falling off would be lovely here!'],
      ['Annette_calm', 'Eve_sad', 'Nobody is going to fall off. Because nobody I know is going to sit on anything.'],
      ['Eve_sad', 'Annette_thinking', 'I was only looking at him, Mama.'],
    ],
  ),
  talk('dialog_farm_competition_fence', 'Rirov', [
    ['Rirov_calm', 'Eve_thinking', "A fence all around. So that he can't run away."],
    ['Eve_thinking', 'Rirov_happy', 'For that he would have to start.'],
  ]),
  talk(
    'dialog_farm_competition_barriers',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_thinking', 'What barriers! That one comes up to my chin!'],
      ['Rirov_thinking', 'Annette_calm', 'Has anybody told the horse?'],
    ],
  ),
  talk(
    'dialog_farm_competition_horse_still',
    ['Doravi', 'Rirov', 'Eve'],
    [
      ['Doravi_thinking', 'Rirov_calm', 'Hop! Come on, Moritz! Hop? Nothing!'],
      ['Rirov_calm', 'Doravi_thinking', "He's measuring. I do that, too, before I don't do something."],
      ['Annette_calm', 'Rirov_happy', "He's on strike. I know that look. Tom has it on Mondays."],
      ['Eve_thinking', 'Annette_thinking', 'Has anybody asked him?'],
    ],
  ),
  talk('dialog_farm_competition_flowers', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Flowers by the barriers! Now they look like presents!'],
    ['Rirov_calm', 'Doravi_surprised', "He has moved! One step! He's eaten the first present."],
  ]),
  talk('dialog_room46_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "The fence, the barriers, the flowers! That's half of it!"],
    ['Rirov_calm', 'Doravi_wink', 'Not the white ones. He likes the white ones.'],
  ]),
  talk(
    'dialog_farm_competition_horse_cleaning',
    ['Doravi', 'Eve'],
    [
      ['Eve_love', 'Doravi_love', 'He laughed! You brushed him and said "good morning", and he laughed!'],
      ['Doravi_surprised', 'Eve_thinking', 'Had nobody ever said it to him?'],
      ['Eve_calm', 'Annette_love', 'Everybody talked about him. Nobody talked to him.'],
    ],
  ),
  talk(
    'dialog_farm_competition_horse_equipment',
    ['Doravi', 'Eve'],
    [
      ['Doravi_happy', 'Annette_thinking', 'Saddle, bridle, and a ribbon! But who is going to ride?'],
      ['Eve_thinking', 'Annette_calm', "It's a small saddle."],
      ['Annette_calm', 'Eve_thinking', 'Eve.'],
      ['Eve_calm', 'Annette_thinking', "I'm only saying that it's small."],
    ],
  ),
  talk('dialog_farm_competition_tribune', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'A stand for the whole village!'],
    ['Rirov_calm', 'Doravi_happy', "I've asked. That's nineteen people. Twenty, if the postman is early."],
  ]),
  talk('dialog_farm_competition_seats', 'Rirov', [
    ['Rirov_happy', 'Annette_happy', "I've tested every seat. You see best from number four."],
    ['Annette_thinking', 'Rirov_wink', 'The horse?'],
    ['Rirov_wink', 'Annette_happy', 'The cake.'],
  ]),
  talk(
    'dialog_farm_competition_pedestal',
    ['Doravi', 'Eve'],
    [
      ['Doravi_happy', 'Eve_thinking', 'First, second, third! And everybody can see them!'],
      ['Eve_thinking', 'Annette_love', 'Where does the fourth one stand?'],
      ['Annette_love', 'Eve_love', 'Next to me, darling.'],
    ],
  ),
  talk(
    'dialog_farm_competition_award',
    ['Doravi', 'Rirov', 'Vincent'],
    [
      ['Vincent_happy', 'Eve_happy', "The first prize! I've handed it to myself seven times. It was always very moving."],
      ['Doravi_thinking', 'Vincent_calm', 'And the other rider?'],
      ['Vincent_calm', 'Rirov_thinking', "Still at the sea. So it's Moritz against the Countess."],
      ['Rirov_thinking', 'Vincent_happy', 'The Countess is a chicken.'],
      ['Vincent_happy', 'Rirov_surprised', 'She has trained.'],
    ],
  ),
  talk(
    'dialog_farm_competition_jury',
    ['Rirov', 'Annette'],
    [
      ['Annette_calm', 'Vincent_happy', "Three judges. Vincent, me, and somebody who can't be bribed."],
      ['Rirov_calm', 'Annette_calm', "Then I'm out. There was cake."],
    ],
  ),
  talk(
    'dialog_farm_competition_logo',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Eve_thinking', 'Our emblem is up! It looks like speed! Like courage!'],
      ['Eve_thinking', 'Rirov_thinking', 'Has he seen it?'],
      ['Rirov_calm', 'Eve_thinking', "We hung it behind him. We didn't want to push."],
    ],
  ),
  talk(
    'dialog_farm_competition_ending',
    ['Doravi', 'Rirov', 'Eve', 'Annette'],
    [
      ['Annette_surprised', 'Doravi_thinking', 'Everybody to their seats! One, two, three... Where is Eve?'],
      ['Eve_happy', 'Annette_surprised', 'Up here, Mama. He asked me.'],
      ['Vincent_happy', 'Rirov_happy', "And they're off! He walks around the first barrier. Around the second. He nods to the judges!"],
      ['Annette_love', 'Vincent_love', 'I ought to be angry. Look how straight she sits. Ten points!'],
      ['Rirov_calm', 'Doravi_happy', "The Countess jumped over everything. She's second. She wants to speak to somebody."],
      ['Doravi_happy', 'Rirov_calm', 'All the people are standing on the benches and cheering!'],
      ['Rirov_calm', 'Doravi_happy', "The Countess won't come down from her step. We'll have to leave it to her."],
      ['Doravi_thinking', 'Rirov_thinking', 'Rudur has called! She\'s rented a hall with two floors. "For storage." Her voice went up!'],
    ],
  ),
  talk('dialog_room46_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Everything is ready! And the whole village is here! All nineteen!'],
    ['Rirov_calm', 'Doravi_happy', 'Twenty. The postman is early.'],
  ]),
];
