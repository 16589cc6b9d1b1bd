import { talk } from './form/talk';

/**
 * Rudur wants three days without sums. Rirov wants to give Doravi something that he has been gluing for years.
 * In the way: water, everywhere but in the bath. Joke: the captain is afraid of the plumbing.
 * In the middle: the "very fine screws" in Rirov's box (`robinRoom`) were the two teapots that broke on the
 * first day. Together they have become one.
 * At the end there is tea from it. It drips at the seam. Next: Karima asks for help, in four words.
 */
export default [
  talk(
    'hotel_room_beginning',
    ['Doravi', 'Rirov'],
    [
      ['William_calm', 'Doravi_thinking', 'I have survived four shipwrecks. And last night the shower.'],
      ['Rirov_thinking', 'William_calm', 'Was it that bad?'],
      ['William_calm', 'Rirov_sad', "I'd tie down the soap."],
    ],
  ),
  talk(
    'hotel_room_trash',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Rudur_calm', "Water! It's coming out everywhere! I only said that it was a pretty faucet!"],
      ['Rudur_calm', 'Doravi_surprised', 'I had booked a quiet room.'],
      ['William_happy', 'Rirov_sad', 'All hands to the pumps! Women and cardigans first!'],
    ],
  ),
  talk(
    'hotel_room_stop_water',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Rudur_calm', "I've found the valve. It was behind the picture of the waterfall."],
      ['Rudur_sad', 'Doravi_love', "I'm wet up to my glasses. I shall go and change. Into somebody dry."],
    ],
  ),
  talk('hotel_room_old_bath', 'Rirov', [
    ['Rirov_calm', 'William_thinking', 'The old bath is out. It had a hole as large as a plate.'],
    ['William_calm', 'Rirov_thinking', "I'll get you some spare parts. I know a wreck where nobody minds."],
  ]),
  talk('hotel_room_repair', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Both floors are as good as new! Everything is dry!'],
    ['Rirov_calm', 'Doravi_wink', "Except for my left sock. I'm keeping it as a souvenir."],
  ]),
  talk('hotel_room_lighting', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'What soft light! Now it feels like a vacation!'],
    ['Rirov_calm', 'Doravi_love', "I moved the wires away from the pipes. They'd become quite close."],
  ]),
  talk(
    'hotel_room_old_bed',
    ['Doravi', 'Rirov'],
    [
      ['William_calm', 'Doravi_surprised', 'They say that at midnight somebody groans in this bed.'],
      ['Doravi_surprised', 'William_calm', 'A ghost?'],
      ['William_calm', 'Rirov_thinking', 'I heard him myself. "Ooooh! My back!"'],
      ['Rirov_thinking', 'William_calm', 'And who was it?'],
      ['William_sad', 'Rirov_happy', 'Me.'],
    ],
  ),
  talk(
    'hotel_room_new_bed',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'William_thinking', 'A new bed, and a carpet! Nothing groans anymore!'],
      ['William_thinking', 'Rirov_calm', "It's so quiet. How is a man to fall asleep without a swell?"],
      ['Rirov_calm', 'William_happy', 'Leave one leg out and kick.'],
    ],
  ),
  talk('hotel_room_bedclothes', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Fresh linen! Feel how soft it is!'],
    ['Rirov_thinking', 'Doravi_thinking', 'I have to go. Something is dry by now.'],
    ['Doravi_thinking', 'Rirov_surprised', 'What is?'],
    ['Rirov_surprised', 'Doravi_thinking', 'Paint! Somewhere!'],
  ]),
  talk('dialog_room71_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Listen! Nothing is dripping anymore!'],
    ['Rirov_calm', 'Doravi_thinking', "You can hear it, too? That's the worst of it. You keep waiting."],
  ]),
  talk('hotel_room_decor_bed', 'Doravi', [
    ['Doravi_thinking', 'Rudur_calm', 'Rirov has been so strange lately! He has glue on his fingers! For months!'],
    ['Rudur_calm', 'Doravi_thinking', 'Has he?'],
    ['Doravi_thinking', 'Rudur_wink', 'You always say "Has he?" when you know something!'],
    ['Rudur_wink', 'Doravi_thinking', 'Do I?'],
  ]),
  // The parcel appears as the third line begins: `rows` in `stories/rooms/hotelRoom.ts`.
  talk('hotel_room_suitcase', 'Doravi', [
    ['Rudur_happy', 'Doravi_happy', "My suitcase stands in its place. Now I'm on vacation."],
    ['Doravi_happy', 'Rudur_calm', 'What did you pack for three days?'],
    ['Rudur_calm', 'Doravi_surprised', "Five cardigans. And that parcel isn't mine."],
    ['Doravi_surprised', 'Rudur_wink', 'It has a ribbon! And my name on it! Who put it there?'],
  ]),
  talk('hotel_room_surprise_part1', 'Doravi', [
    ['Doravi_surprised', 'Rudur_calm', 'A teapot! It has my blue flowers! But the handle is from... Rudur! Those are my teapots!'],
    ['Rudur_calm', 'Doravi_love', 'Both of them. From the first day. A hundred and forty pieces. I helped with the counting.'],
  ]),
  talk('hotel_room_surprise_part2', 'Doravi', [
    ['Rirov_calm', 'Doravi_love', "There wasn't enough left of either. But together it was just enough for one."],
    ['Doravi_love', 'Rirov_love', 'You picked them all up! On the very first day! The screws!'],
    ['Rirov_love', 'Doravi_love', 'They are very fine screws.'],
    ['Rudur_love', 'Doravi_love', 'I must go and look at a wall.'],
  ]),
  talk('hotel_room_new_bath_part1', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', "What a bath! I'll try it out first! For professional reasons!"],
    ['Rirov_happy', 'Doravi_wink', "I carried it up here. We've grown close."],
  ]),
  talk('hotel_room_new_bath_part2', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', "Heads, it's you. Tails, it's me."],
    ['Doravi_surprised', 'Rirov_calm', 'It has rolled down the drain!'],
    ['Rirov_calm', 'Doravi_love', 'Then the bath has won.'],
  ]),
  talk('hotel_room_item_bath', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Towels, soap, and such tiny bottles!'],
    ['Rirov_calm', 'Doravi_wink', "I haven't taken any."],
    ['Doravi_wink', 'Rirov_surprised', 'Your sock is foaming!'],
  ]),
  talk(
    'hotel_room_cart',
    ['Doravi', 'Rirov'],
    [
      ['William_happy', 'Rirov_thinking', "Room service! I'm steering by the chandelier! Make way in the passage!"],
      ['Rirov_thinking', 'William_calm', 'Since when do you work here?'],
      ['William_calm', 'Doravi_happy', 'Since breakfast. Nobody else had a cap.'],
    ],
  ),
  talk(
    'hotel_room_food',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_love', "And where's the breakfast for the first guests?"],
      ['Rirov_love', 'William_calm', 'It was excellent. I can recommend it to everybody.'],
      ['William_calm', 'Doravi_wink', 'He went down with all hands.'],
    ],
  ),
  talk(
    'hotel_room_new_chill_place',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'William_happy', 'A seat by the window! You can see right down to the harbor!'],
      ['William_happy', 'Rirov_happy', "There lies my ship. She looks smaller without me. Come, my boy, they've got a bell downstairs."],
      ['Rirov_happy', 'Doravi_wink', 'I know. Ding.'],
    ],
  ),
  talk('hotel_room_item_chill_place', 'Doravi', [
    ['Doravi_love', 'Rudur_happy', 'Tea from my own teapot! High up above the town!'],
    ['Rudur_calm', 'Doravi_love', 'It drips.'],
    ['Doravi_love', 'Rudur_love', "That's the seam! That's the best part of it!"],
    ['Rudur_calm', 'Doravi_happy', "I've extended my stay. I've paid for the silence in advance."],
    ['Rudur_love', 'Doravi_love', 'Nine minutes?'],
    ['Doravi_thinking', 'Rudur_calm', 'Nine minutes! No, wait, there\'s a card under the saucer! "Books. Chairs. Silence. Karima."'],
  ]),
  talk('dialog_room71_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "The kettle is on! Guess which pot we're going to use!"],
    ['Rirov_calm', 'Doravi_love', "I've looked at the glue once more. It's holding its breath, too."],
  ]),
];
