import { talk } from './form/talk';

/**
 * Doravi wants to do up her old room. She wants to know whether the girl of those days would be pleased with her.
 * In the way: that girl has left orders everywhere. Joke: the notes, each of which is answered by now.
 * In the middle: in a photo a tall boy gives her his sandwich: Rirov. She built the scarecrow of `farmYard`
 * so that he finds his way back.
 * At the end the last note says: "Now something bigger." Next: a horse competition without a horse that moves.
 */
export default [
  talk(
    'dialog_farm_doravi_room_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Vincent_calm', "It's all still here! Even the plate with the cookie!"],
      ['Vincent_calm', 'Doravi_love', 'You said: "Don\'t touch it, I\'m coming right back."'],
      ['Rirov_thinking', 'Vincent_happy', 'That is a very old cookie. I have respect for it.'],
    ],
  ),
  talk(
    'dialog_farm_doravi_room_dust',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Doravi_happy', 'Under the dust there were arrows in chalk. Around the bed, past the shelf, out of the window.'],
      ['Doravi_happy', 'Vincent_wink', "For burglars! So that they wouldn't step on anything!"],
      ['Vincent_calm', 'Rirov_calm', 'One came. He left a thank-you note.'],
    ],
  ),
  talk('dialog_farm_doravi_room_discover_boxes', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', 'My boxes! "Open only when I am famous!" What do we do now?'],
    ['Vincent_calm', 'Doravi_surprised', 'You\'ve been in the newspaper. I cut it out. "Lamp falls on nobody."'],
    ['Rirov_calm', 'Doravi_happy', "That's enough. I'll get the scissors."],
  ]),
  talk(
    'dialog_farm_doravi_room_walls',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Vincent_calm', 'Fresh walls! When I was nine, I wanted all colors at once!'],
      ['Vincent_calm', 'Rirov_calm', 'You got them. So did the goat. She was green until Easter.'],
    ],
  ),
  talk(
    'dialog_farm_doravi_room_floor',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Doravi_surprised', 'There was a map under the third board. It begins at the bed and leads to "Far Away".'],
      ['Doravi_happy', 'Vincent_calm', 'I wanted to see the whole world!'],
      ['Vincent_calm', 'Rirov_love', 'Turn it over. On the back it says: "Home for supper."'],
    ],
  ),
  talk('dialog_farm_doravi_room_shelf', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', "My first shelf! I built it myself! And it's still up!"],
    ['Vincent_wink', 'Doravi_love', "I put in a nail every spring. By now it's mainly nails."],
  ]),
  talk(
    'dialog_farm_doravi_room_shelf_reward',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Doravi_happy', '"Third prize for a chicken palace." With chandelier. How many took part?'],
      ['Vincent_calm', 'Rirov_surprised', 'One.'],
      ['Vincent_happy', 'Doravi_love', "They kept second and first place free, so that she'd have something to look forward to."],
    ],
  ),
  talk('dialog_farm_doravi_room_light', 'Doravi', [
    ['Doravi_love', 'Vincent_calm', 'Such a soft lamp! Now nobody needs to read under the blanket!'],
    ['Vincent_calm', 'Doravi_wink', 'I saw your flashlight from the stable every night. I told my mother that it was fireflies.'],
  ]),
  talk(
    'dialog_farm_doravi_room_windows',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_thinking', 'From this window I looked out for clients! I had a sign: "Doravi builds!"'],
      ['Rirov_thinking', 'Vincent_calm', 'Did anybody come?'],
      ['Vincent_calm', 'Doravi_love', 'I did. Every day. I have seventeen birdhouses.'],
    ],
  ),
  talk('dialog_room45_first_tasks_reward', 'Doravi', [
    ['Rirov_thinking', 'Doravi_wink', 'Here\'s another note. "Whoever tidies up in here will be shouted at."'],
    ['Doravi_wink', 'Rirov_calm', "So far we've only done half of it! We're only half guilty!"],
  ]),
  talk(
    'dialog_farm_doravi_room_toy_box',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_thinking', 'My bear! He still has his helmet on!'],
      ['Vincent_calm', 'Rirov_happy', 'The foreman. He was strict. We had to wipe our boots.'],
    ],
  ),
  talk(
    'dialog_farm_doravi_room_bed_sheets',
    ['Doravi', 'Rirov'],
    [
      ['Annette_happy', 'Doravi_happy', 'We saw the truck. One, two, three, and us two. Is the bed for sitting on?'],
      ['Eve_happy', 'Rirov_surprised', 'Are you married yet?'],
      ['Rirov_surprised', 'Eve_happy', 'Look, a bear with a helmet.'],
      ['Eve_thinking', 'Rirov_sad', "That wasn't an answer. But it's a good bear."],
    ],
  ),
  talk(
    'dialog_farm_doravi_room_toy',
    ['Doravi', 'Vincent'],
    [
      ['Doravi_calm', 'Eve_thinking', 'He needs a new building site. Do you know of one?'],
      ['Eve_thinking', 'Doravi_love', "Under our kitchen table. It's a big project. What does he earn?"],
      ['Vincent_wink', 'Eve_happy', 'Honey. On Fridays. And he likes to be asked.'],
    ],
  ),
  talk(
    'dialog_farm_doravi_room_photo_box',
    ['Doravi', 'Annette'],
    [
      ['Annette_thinking', 'Doravi_happy', 'A whole box of photos! In every one you have a saw in your hand!'],
      ['Annette_surprised', 'Vincent_calm', 'Who gives a child a saw?'],
      ['Vincent_calm', 'Annette_calm', "She'd brought it with her."],
    ],
  ),
  talk(
    'dialog_farm_doravi_room_photo',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Vincent_calm', 'The village fair! My sandwich had fallen into the duck pond. So why am I laughing?'],
      ['Vincent_calm', 'Doravi_love', 'Because of that tall boy. He gave you his, and went away without a word.'],
      ['Rirov_love', 'Doravi_surprised', 'It was cheese. I was hungry until the evening.'],
      ['Doravi_surprised', 'Rirov_love', 'That was you? That was YOU?'],
      ['Vincent_love', 'Doravi_love', 'That autumn you built the scarecrow. "So that he finds his way back," you said.'],
      ['Rirov_love', 'Vincent_love', 'I was held up. There was lunch.'],
    ],
  ),
  talk(
    'dialog_farm_doravi_room_mirror',
    ['Doravi', 'Rirov', 'Eve'],
    [
      ['Doravi_happy', 'Eve_thinking', 'Here I practiced being the boss! "Gentlemen, this wall must go!"'],
      ['Rirov_surprised', 'Doravi_wink', "I've already fetched the hammer."],
      ['Eve_thinking', 'Annette_love', 'I\'ll practice, too. "Gentlemen, bedtime is at ten."'],
    ],
  ),
  talk('dialog_farm_doravi_room_bookshelf', 'Rirov', [
    ['Eve_thinking', 'Rirov_thinking', '"How to Build a Bridge." "How to Build a Boat." "How to Say Sorry."'],
    ['Rirov_calm', 'Eve_happy', 'In that order.'],
  ]),
  talk(
    'dialog_farm_doravi_room_bedside_table',
    ['Doravi', 'Rirov'],
    [
      ['Annette_happy', 'Doravi_happy', 'One, two, and a bear. We must go, or Tom will eat his brush instead of the carrots.'],
      ['Eve_wink', 'Rirov_thinking', "I've put a question into the little table. You may answer it when I've gone."],
    ],
  ),
  talk('dialog_farm_doravi_room_decor', 'Doravi', [
    ['Rirov_thinking', 'Doravi_calm', 'Eve\'s question. It\'s only one word: "When?"'],
    ['Doravi_wink', 'Rirov_thinking', "We'll see!"],
    ['Rirov_wink', 'Doravi_love', "We'll see is for parking spaces."],
  ]),
  talk('dialog_farm_doravi_room_ending', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', 'I\'ve left her a letter in the drawer. "You were right about nearly everything."'],
    ['Rirov_thinking', 'Doravi_wink', 'And about what not?'],
    ['Doravi_wink', 'Rirov_happy', "Chickens don't need a chandelier. They'd rather have a tall man's foot."],
    ['Doravi_love', 'Rirov_calm', "Do you think that she'd be pleased with us?"],
    ['Rirov_calm', 'Doravi_love', 'Her last note was behind the door. "Good. Now something bigger."'],
    ['Rirov_calm', 'Doravi_happy', "Vincent is calling. Tomorrow there's a horse competition. He has everything but the ground."],
  ]),
  talk('dialog_room45_second_tasks_reward', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'The room is ready! Turn around for a moment, I have to write something!'],
    ['Rirov_calm', 'Doravi_happy', "I'm looking at the wall. Take your time. It's a good one."],
  ]),
];
