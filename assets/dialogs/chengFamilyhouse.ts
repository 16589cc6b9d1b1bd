import { talk } from './form/talk';

/**
 * Grannie wants her yard in order. She wants her son to come by without being asked.
 * In the way: ivy, a dry pond, and two people who are both too polite. Joke: she feeds everybody, whatever they say.
 * In the middle: she has kept his kite in the tree for forty years.
 * At the end he stands at the gate with a broken cup and is hungry. Next: he opens the family's treasury.
 */
export default [
  talk('dialog_cheng_familyhouse_start', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', 'There must be a house under this ivy! I can see a chimney!'],
    ['Rirov_love', 'Doravi_happy', "I can smell dumplings. We're right."],
  ]),
  talk(
    'dialog_cheng_familyhouse_after_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Grannie_calm', 'Doravi_surprised', 'You are late. You are thin. You are good workers. Sit.'],
      ['Doravi_happy', 'Grannie_calm', "Thank you, but we've just had breakfast!"],
      ['Grannie_happy', 'Rirov_love', 'That was breakfast. This is a dumpling.'],
    ],
  ),
  talk(
    'dialog_cheng_familyhouse_after_wall',
    ['Doravi', 'Rirov'],
    [
      ['Grannie_calm', 'Doravi_happy', 'A good wall. It keeps the goats out and lets the neighbors talk.'],
      ['Doravi_happy', 'Grannie_thinking', 'Did Cheng play here when he was small?'],
      ['Grannie_thinking', 'Rirov_calm', 'He sorted stones. By age.'],
    ],
  ),
  talk(
    'dialog_cheng_familyhouse_after_group_3',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Grannie_calm', 'So many lanterns! You can see them from the bridge!'],
      ['Grannie_sad', 'Doravi_calm', 'I lit one each evening so that he would find home. He has a car now. It knows the way.'],
    ],
  ),
  talk(
    'dialog_cheng_familyhouse_after_cut_tree',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_surprised', 'Grannie_calm', 'There was something in the crown. A dragon, in paper. Quite old.'],
      ['Grannie_calm', 'Rirov_thinking', 'His kite. He cried for a week. I said: "It is only resting."'],
      ['Doravi_love', 'Grannie_happy', 'And you let the tree grow around it for forty years!'],
    ],
  ),
  talk(
    'dialog_cheng_familyhouse_after_group_6',
    ['Doravi', 'Rirov'],
    [
      ['Grannie_happy', 'Rirov_love', 'A new table. It must be tested with soup.'],
      ['Rirov_love', 'Grannie_happy', "I've tested it with three. It stands. I no longer do."],
    ],
  ),
  talk('dialog_room24_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the yard is done!'],
    ['Rirov_calm', 'Doravi_wink', "And I've got twice as wide. It evens out."],
  ]),
  talk(
    'dialog_cheng_familyhouse_after_door',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Grannie_surprised', 'A new roof, a new door! The house stands up straight again!'],
      ['Grannie_happy', 'Doravi_happy', 'I have been telling it to for years. It never listened. Like my son.'],
    ],
  ),
  talk(
    'dialog_cheng_familyhouse_after_doorflowers',
    ['Doravi', 'Rirov'],
    [
      ['Grannie_calm', 'Rirov_calm', 'Flowers by the door. For whom? I come in through the kitchen.'],
      ['Rirov_calm', 'Grannie_thinking', 'Did you ever ask him to come?'],
      ['Grannie_thinking', 'Rirov_surprised', "You don't ask. You cook too much and wait."],
    ],
  ),
  talk(
    'dialog_cheng_familyhouse_after_fill_pond',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Grannie_love', 'The pond is full! The sky fits into it!'],
      ['Grannie_love', 'Doravi_happy', 'He fell in every summer. Always with a book. He dried it before he dried himself.'],
    ],
  ),
  talk(
    'dialog_cheng_familyhouse_after_path',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Grannie_calm', 'The path leads from the gate to the table. Twenty-two steps.'],
      ['Grannie_calm', 'Rirov_happy', 'Good. Even he can find that.'],
    ],
  ),
  talk(
    'dialog_cheng_familyhouse_after_group_18',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Grannie_thinking', "From the bridge you can see who's at the gate!"],
      ['Grannie_surprised', 'Doravi_surprised', 'Somebody is. He has been reading the doorplate for ten minutes.'],
      ['Rirov_thinking', 'Grannie_happy', "He's choosing a word."],
    ],
  ),
  talk(
    'dialog_cheng_familyhouse_after_statue',
    ['Doravi', 'Rirov'],
    [
      ['Grannie_love', 'Doravi_love', 'The guardian is back in his place. Now the house has a soul again, and a guest.'],
      ['Doravi_love', 'Grannie_happy', 'What did Cheng say at the gate?'],
      ['Grannie_happy', 'Rirov_happy', '"I am hungry." The most beautiful sentence he has ever found.'],
    ],
  ),
  talk('dialog_room24_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "The yard has its guardian back! And what's the man at the gate doing?"],
    ['Rirov_calm', 'Doravi_wink', "Still reading the doorplate. He's got as far as the second word."],
  ]),
  talk(
    'dialog_cheng_familyhouse_next_room',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', 'Lanterns, a pond, and two people who sort stones!'],
      ['Rirov_calm', 'Doravi_happy', 'By age. She says that hers are older.'],
      ['Cheng_happy', 'Doravi_happy', 'My mother has given me a key. She said that I am old enough for it now.'],
      ['Rirov_thinking', 'Cheng_calm', 'What does it open?'],
      ['Cheng_thinking', 'Rirov_surprised', 'The room in which nobody was ever allowed to touch anything. I hope you sneeze quietly.'],
    ],
  ),
];
