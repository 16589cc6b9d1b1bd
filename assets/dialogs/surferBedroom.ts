import { talk } from './form/talk';

/**
 * Kiana wants a bedroom for two by Sunday. She wants to know whether the surfer means to stay.
 * In the way: his boxes, in which there is mostly sand. Joke: her list against his time.
 * In the middle: he has a list of his own, with one point.
 * At the end a parrot knows it by heart, and keeps quiet. Next: he needs a roof terrace, at once, he who is never in a hurry.
 */
export default [
  talk(
    'dialog_surfer_bedroom_start',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_calm', 'Doravi_happy', 'Eleven of these boxes are mine, and labeled. The others contain sand.'],
      ['Rirov_thinking', 'Kiana_thinking', 'Why does he keep sand?'],
      ['Kiana_thinking', 'Rirov_surprised', "From beaches that he liked. He says you can't just leave them lying there."],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_box_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Kiana_happy', "All boxes are out! We've made a little beach behind the house!"],
      ['Kiana_happy', 'Doravi_love', "He'll be so pleased. It'll take him a week to notice."],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_bed_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Kiana_calm', 'The bed is out. It was a door on two stone turtles.'],
      ['Kiana_calm', 'Rirov_thinking', 'It was his guest bed. He never said for whom.'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_after_group_3',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Kiana_thinking', 'Under the carpet was a piece of paper! "List", it says! By him!'],
      ['Kiana_surprised', 'Doravi_happy', "He writes lists? What's on it?"],
      ['Rirov_calm', 'Kiana_thinking', 'One item. The ink has run. It begins with "Ask".'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_after_group_4',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_love', 'Doravi_happy', 'Fresh walls, and the floor smells of ships. Here you could stay in bed on a Monday!'],
      ['Rirov_love', 'Kiana_happy', 'Finally somebody says it.'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_new_bed',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_thinking', 'Rirov_calm', 'A bed with two sides. Left is mine. I\'ve told him. He said: "There are sides?"'],
      ['Rirov_calm', 'Kiana_happy', 'Give him the one with the sea.'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_new_bedding',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Kiana_happy', 'Linen like clouds! Have you made the bed already?'],
      ['Kiana_wink', 'Doravi_surprised', "I've folded a swan. Then a real one came in and was jealous."],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_new_doorway',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_happy', 'Kiana_calm', 'The door is as wide as a surfboard now. Sideways.'],
      ['Kiana_calm', 'Rirov_happy', 'He carried it through lengthwise for three years. He said that he liked to think about it.'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_new_terrace',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Kiana_love', 'You can step out of bed into the wind!'],
      ['Kiana_love', 'Doravi_happy', 'The terns have already asked when breakfast is.'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_new_canopy',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_happy', 'Doravi_happy', 'A sail over the bed. In case we drift off.'],
      ['Doravi_wink', 'Kiana_surprised', 'You said "we" without looking at your list!'],
    ],
  ),
  talk('dialog_room30_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the bedroom is ready, and the sea is looking in!'],
    ['Rirov_calm', 'Doravi_wink', "So is he. Through the window. He says that he's only passing. For an hour now."],
  ]),
  talk(
    'dialog_surfer_bedroom_new_chair',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_love', 'Kiana_calm', 'A corner for doing nothing. I could show you how.'],
      ['Kiana_calm', 'Rirov_happy', "I've put it on the list. Sunday, four to five. Nothing."],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_new_curtains',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Kiana_thinking', 'See how they dance!'],
      ['Kiana_thinking', 'Doravi_calm', "He's gone out three nights in a row. He comes back with glue on his hands."],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_after_group_12',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_sad', 'Doravi_calm', 'What if he only wants to say goodbye? People who never hurry do that slowly, too.'],
      ['Doravi_calm', 'Kiana_calm', "Would somebody who's leaving carry in sand?"],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_after_group_13',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Kiana_happy', 'Lamps that can be dimmed. Ours at home can only fall down.'],
      ['Kiana_happy', 'Rirov_happy', 'In this light even my list looks friendly.'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_after_group_14',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_calm', 'Doravi_happy', 'One cupboard, two halves. Mine is by color. His is... a wetsuit.'],
      ['Doravi_happy', 'Kiana_wink', "It has a hanger of its own! That's practically a ring!"],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_after_group_15',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Surfer_surprised', 'Kiana_happy', 'Hey. Somebody has put a room around the bed.'],
      ['Kiana_calm', 'Surfer_calm', 'Where were you last night?'],
      ['Surfer_thinking', 'Rirov_calm', "I was early for something. That's new. I'm still practicing."],
      ['Kiana_sad', 'Doravi_surprised', 'I have to feed the gulls.'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_parrot',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Surfer_happy', 'Kiana_surprised', 'I built him a perch. That was the glue. He was sitting alone in a shop and swearing.'],
      ['Kiana_love', 'Surfer_love', 'A parrot! For me! He speaks seven languages, and none of them politely!'],
      ['Surfer_surprised', 'Rirov_surprised', "I've taught him something. But he must not say it yet. Quiet, buddy."],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_after_group_17',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_wink', 'Surfer_calm', 'What did you teach him?'],
      ['Surfer_calm', 'Doravi_happy', 'Four words. He always skips the third.'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_after_group_18',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Kiana_happy', 'Surfer_happy', 'The parrot has said "Will". Who\'s Will?'],
      ['Surfer_surprised', 'Rirov_calm', 'A... a wave. Big one.'],
      ['Rirov_calm', 'Surfer_happy', 'I knew him, too. Good wave.'],
    ],
  ),
  talk(
    'dialog_surfer_bedroom_flowers',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Kiana_love', 'Surfer_love', 'Flowers. You went all the way up to the waterfall.'],
      ['Surfer_love', 'Kiana_happy', 'It was on my list. Well, it was on the way to my list. I have to run now.'],
      ['Kiana_surprised', 'Doravi_surprised', "He runs! I've never seen him run!"],
    ],
  ),
  talk('dialog_room30_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'A vase! Now only the flowers are missing!'],
    ['Rirov_calm', 'Doravi_wink', "Somebody left for the waterfall at six. I haven't said anything."],
  ]),
  talk('dialog_surfer_bedroom_next_room', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Wind, linen, and a parrot that's bursting with a secret!"],
    ['Rirov_calm', 'Doravi_wink', "I've given him nuts. He can't speak with his mouth full."],
    ['Doravi_surprised', 'Rirov_calm', 'The surfer was here. He said: "I need a roof terrace. Soon." He said SOON!'],
    ['Rirov_calm', 'Doravi_love', 'He also asked which finger.'],
  ]),
];
