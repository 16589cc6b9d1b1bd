import { talk } from './form/talk';

/**
 * Ravadu wants to give Amber a dressing room. He wants to ask her to dinner, eleven years after she asked him.
 * In the way: as soon as he opens his mouth, it's about the weather. Joke: the sentence that he can't finish.
 * In the middle: he has found the dress that she once lost in her garden, and has learned to sew for it.
 * At the end he gets it out, without a single cloud. Next: Amber has found a dreadful bar, and adores it.
 */
export default [
  talk('makeup_room_beginning', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', '"Psst", and then this address! An old dressing room! With lamps all around the mirror!'],
    ['Rirov_thinking', 'Doravi_thinking', 'One of them is still on. Somebody was here and ran away.'],
  ]),
  talk('makeup_room_dust_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'How it sparkles without the dust! But who can it be for?'],
    ['Rirov_calm', 'Doravi_wink', 'For somebody who needs a good start for three steps.'],
  ]),
  talk(
    'makeup_room_dust_part2',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_love', "My dears! Not so loud! It's to be a surprise! For a lady! I'm naming no names!"],
      ['Rirov_calm', 'Ravadu_surprised', 'Amber.'],
      ['Ravadu_surprised', 'Rirov_wink', 'How did you guess?'],
      ['Rirov_calm', 'Ravadu_happy', 'At the word "lady" you straightened your tie. You aren\'t wearing one.'],
    ],
  ),
  talk(
    'makeup_room_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_calm', 'Doravi_happy', 'Nobody must know! Swear it!'],
      ['Doravi_happy', 'Ravadu_happy', 'I swear!'],
      ['Rirov_calm', 'Ravadu_love', 'I swear by my good socks.'],
      ['Ravadu_love', 'Rirov_calm', 'There is no higher court.'],
    ],
  ),
  talk(
    'makeup_room_repair',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Ravadu_happy', "It's all repaired! And what will you say to her?"],
      ['Ravadu_thinking', 'Rirov_sad', '"Amber! What a mild autumn!"'],
      ['Rirov_sad', 'Ravadu_sad', 'No.'],
    ],
  ),
  talk('makeup_room_floor', 'Doravi', [
    ['Ravadu_thinking', 'Doravi_happy', '"Amber. I wanted to ask you whether... whether you\'d like to... It looks like rain."'],
    ['Doravi_sad', 'Ravadu_sad', 'You were so close!'],
  ]),
  talk(
    'makeup_room_old_place',
    ['Doravi', 'Rirov', 'Amber'],
    [
      ['Amber_happy', 'Ravadu_surprised', "There you all are! What a sweet little room! What's it going to be?"],
      ['Ravadu_surprised', 'Rirov_surprised', 'A... a broom cupboard!'],
      ['Rirov_surprised', 'Amber_calm', 'With a mirror. For the brooms.'],
      ['Doravi_surprised', 'Amber_happy', "They're terribly vain!"],
      ['Amber_wink', 'Ravadu_surprised', "How charming. Then I'll go out again. Slowly. One never knows who's watching."],
    ],
  ),
  talk('makeup_room_new_place', 'Doravi', [
    ['Doravi_love', 'Ravadu_love', 'The table stands, and the lamps are warm! Does it suit her?'],
    ['Ravadu_love', 'Doravi_love', "She'll sit down here and be tired. Then she'll look up and laugh. Always in that order."],
  ]),
  talk('makeup_room_items_place', 'Doravi', [
    ['Doravi_thinking', 'Ravadu_calm', 'How do you know which powder she uses?'],
    ['Ravadu_calm', 'Doravi_wink', 'I asked in her shop. Emily knew the shelf, the jar, and why I wanted to know.'],
  ]),
  talk('dialog_room67_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the surprise is ready!'],
    ['Rirov_calm', 'Doravi_wink', 'He has practiced on me. I now know what the weather will be like until March.'],
  ]),
  talk(
    'makeup_room_decor_place',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Ravadu_thinking', 'How lovely! But not a single rose!'],
      ['Ravadu_thinking', 'Rirov_love', "She has roses, my dear. I've been asking after them for thirty years."],
    ],
  ),
  talk(
    'makeup_room_pictures',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Ravadu_love', "That's you two! With the little cup!"],
      ['Ravadu_love', 'Rirov_happy', 'Second place. Nobody was ever so happy to lose to a broom.'],
    ],
  ),
  talk(
    'makeup_room_desk',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_thinking', 'A desk lamp. For writing letters that arrive.'],
      ['Ravadu_calm', 'Rirov_thinking', 'Now I must fetch something. It spent some years in a hedge.'],
    ],
  ),
  talk('makeup_room_hangers', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Rails and hangers! Do they hold?'],
    ['Rirov_calm', 'Doravi_happy', 'They held me. I was a long coat for a moment.'],
  ]),
  talk('makeup_room_dress_part1', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', 'All her dresses hang here. Only the hanger in the middle is empty!'],
    ['Rirov_thinking', 'Doravi_love', 'There\'s a label on it. "At last."'],
  ]),
  talk(
    'makeup_room_dress_part2',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_love', 'Doravi_surprised', 'The dress in which she left the stage. Through the garden.'],
      ['Doravi_surprised', 'Ravadu_love', '"The garden kept the dress!" You told us that on the first day!'],
      ['Ravadu_calm', 'Rirov_love', 'I fetched it out of the brambles before you cut them. There were sixty holes. I learned to sew.'],
    ],
  ),
  talk(
    'makeup_room_rendezvous',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Ravadu_sad', 'A sofa, and a table for two! Now you only have to ask!'],
      ['Ravadu_sad', 'Rirov_calm', 'And if I start on the weather again?'],
      ['Rirov_calm', 'Ravadu_love', "Then she'll bring an umbrella. She knows you."],
    ],
  ),
  talk(
    'makeup_room_eat_rendezvous',
    ['Doravi', 'Rirov', 'Amber'],
    [
      ['Amber_surprised', 'Ravadu_surprised', 'The broom cupboard! It has candles! And there hangs... Ravadu. Is that my dress?'],
      ['Doravi_wink', 'Rirov_wink', 'We have to go and count the brooms!'],
      ['Rirov_wink', 'Amber_happy', 'There are a lot of them.'],
    ],
  ),
  talk('makeup_room_flower', 'Ravadu', [
    ['Ravadu_thinking', 'Amber_calm', "Amber. The wind has... There's a high from the... On Friday it might..."],
    ['Amber_calm', 'Ravadu_sad', 'Ravadu.'],
    ['Ravadu_love', 'Amber_love', 'Friday at eight. I shall cook. Come alone.'],
    ['Amber_love', 'Ravadu_love', 'At last! A sentence without a single cloud!'],
    ['Amber_love', 'Ravadu_love', "And I'll bring the soup. I've had some ready for eleven years."],
    ['Amber_happy', 'Ravadu_happy', "And on Saturday you'll come to my bar. I found it yesterday. It's dreadful. I adore it."],
  ]),
  talk('dialog_room67_second_tasks_reward', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', "I can't hear a thing through this door! Is he saying it?"],
    ['Rirov_calm', 'Doravi_happy', "Not yet. He's straightening the tie that he isn't wearing."],
  ]),
];
