import { talk } from './form/talk';

/**
 * Kiana wants a room for the twins, who came three weeks early. She wants to hear that nobody can do it all alone.
 * In the way: no sleep, and no list. Joke: how one builds a house in a whisper.
 * In the middle: what Rirov does best in the world turns out to be needed. He lies still, and they sleep.
 * At the end the telephone rings, and for the first time Rirov doesn't run to it. Doravi says yes before he
 * has asked.
 */
export default [
  talk(
    'babies_room_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_sad', 'Doravi_love', "They're here! Three weeks early! And nothing is ready, and I haven't even got a list!"],
      ['Doravi_love', 'Kiana_sad', "We're here, too! Come, sit down! Give me the one on the left!"],
      ['Rirov_love', 'Kiana_love', "Early. They don't get that from him."],
    ],
  ),
  talk(
    'babies_room_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Kiana_love', "The room is clean. I carried the dust out by hand, so that it doesn't make any noise."],
      ['Kiana_love', 'Doravi_love', "She's asleep. He's asleep. I don't dare to put down my tea."],
    ],
  ),
  talk(
    'babies_room_repair',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', "All repaired! And I didn't hear a thing! How did you hammer?"],
      ['Rirov_calm', 'Kiana_love', 'With a cushion. The nails took it well.'],
    ],
  ),
  talk(
    'babies_room_renovation',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Kiana_happy', "Soft colors, all around! It's like the inside of a shell!"],
      ['Kiana_happy', 'Rirov_love', "She looks at the wall for hours. He prefers the ceiling. They've divided it up."],
    ],
  ),
  talk('babies_room_decor_window', 'Doravi', [
    ['Kiana_sad', 'Doravi_calm', "The curtains are so... They're hanging so beautifully straight..."],
    ['Doravi_calm', 'Kiana_sad', 'Kiana, when did you last sleep?'],
    ['Kiana_sad', 'Doravi_calm', 'What day is it?'],
    ['Doravi_love', 'Kiana_love', "Bed! Now! We have four arms, and two of them are Rirov's!"],
  ]),
  talk('babies_room_carpets', 'Doravi', [
    ['Rirov_love', 'Doravi_love', "They're both lying on me. I can't move. I think I've found my profession."],
    ['Doravi_love', 'Rirov_love', "You've been practicing for it all your life!"],
  ]),
  talk(
    'babies_room_cribs',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_happy', 'Rirov_calm', 'I have slept! For five hours! Did anything happen?'],
      ['Rirov_calm', 'Kiana_love', 'He yawned. She answered. I think that it was about me.'],
      ['Doravi_love', 'Kiana_happy', 'And the cribs are ready! Side by side, so that they can see each other!'],
    ],
  ),
  talk('babies_room_textile_cribs', 'Doravi', [
    ['Doravi_love', 'Kiana_happy', 'Two little blankets! They\'re from Rudur! "There were none in gray."'],
    ['Kiana_happy', 'Doravi_love', "There's a tiny flamingo in the corner. She must have thought that nobody would notice."],
  ]),
  talk('dialog_room78_first_tasks_reward', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', "We're halfway! And where's the father?"],
    ['Rirov_calm', 'Doravi_love', "The surfer is washing diapers in the surf. He says that it's the best wave of the day."],
  ]),
  talk(
    'babies_room_mobiles',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Kiana_love', 'She laughed! She looked at the mobile and laughed! For the first time!'],
      ['Rirov_calm', 'Doravi_surprised', 'That was me. I had walked into it.'],
      ['Kiana_love', 'Rirov_love', 'Do it again.'],
    ],
  ),
  talk(
    'babies_room_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Kiana_happy', 'Garlands with room for two names! What are they called?'],
      ['Kiana_happy', 'Rirov_thinking', 'I had two hundred names. He said: "Let\'s wait until they tell us."'],
      ['Rirov_thinking', 'Kiana_love', 'And?'],
      ['Kiana_love', 'Doravi_love', 'So far she says "Waah". He\'s more of a "Mm".'],
    ],
  ),
  talk(
    'babies_room_shelves',
    ['Doravi', 'William'],
    [
      ['William_happy', 'Kiana_love', 'AHOY! ... Ahoy. I have built two shelves, and lost my heart twice.'],
      ['Kiana_love', 'William_love', "They're still asleep! Would you take me around the park, Captain?"],
      ['William_love', 'Doravi_love', "On tiptoe. That's how I once got past a whale. She still doesn't know."],
    ],
  ),
  talk('babies_room_items_shelves', 'Doravi', [
    ['Doravi_love', 'Rirov_love', "Look at these shoes! They've never been anywhere!"],
    ['Rirov_love', 'Doravi_love', 'They stand there as if they were waiting for somebody.'],
    ['Doravi_calm', 'Rirov_love', 'They are.'],
  ]),
  talk(
    'babies_room_chair',
    ['Doravi', 'Rirov'],
    [
      ['William_love', 'Doravi_happy', 'Once around the park, in three hours. She told every bird about the twins. The gull bowed.'],
      ['Kiana_happy', 'Rirov_love', "And here's my chair! It even rocks!"],
      ['Rirov_love', 'Kiana_happy', 'I tested it until somebody took the hammer out of my hand.'],
    ],
  ),
  talk(
    'babies_room_ending',
    ['Doravi', 'Rirov', 'William'],
    [
      ['Kiana_love', 'Doravi_love', "It's ready. I've got no list anymore. And I'm not looking for one."],
      ['William_love', 'Kiana_love', "I'm anchored outside. If you need me, put a lamp in the window."],
      ['Doravi_love', 'Kiana_love', "They've both fallen asleep! Now everybody out, very quietly!"],
      ['Rirov_love', 'Doravi_love', "In socks. I've been preparing for this moment for years."],
      ['Doravi_love', 'Rirov_thinking', 'The whole island is whispering! Even the parrot!'],
      ['Rirov_thinking', 'Doravi_surprised', "Doravi. There's something in my good sock. It has been in there for quite a while."],
      ['Doravi_surprised', 'Rirov_love', 'Rirov! The telephone is ringing!'],
      ['Rirov_love', 'Doravi_love', 'Let it ring.'],
      ['Doravi_love', 'Rirov_love', 'Yes!'],
      ['Rirov_surprised', 'Doravi_love', "I haven't asked yet."],
      ['Doravi_happy', 'Rirov_love', 'Then hurry up! I want to say it again!'],
    ],
  ),
  talk('dialog_room78_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_love', "Everything is ready! I'd love to cheer, but I mustn't!"],
    ['Rirov_love', 'Doravi_love', "I'm cheering inside. It's quite loud in here."],
    ['Doravi_love', 'Rirov_love', 'And thank you! Without you, all these rooms would still be full of dust.'],
  ]),
];
