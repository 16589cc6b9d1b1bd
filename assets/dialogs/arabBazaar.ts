import { talk } from './form/talk';

/**
 * Hakim and the Sheikh want to open the old bazaar. They want to have a stall next to each other, as when they were nine.
 * In the way: that they do everything together, and so nothing gets done. Joke: bargaining, always the wrong way round.
 * In the middle: one tile is missing from the pattern. It has been in Hakim's shoe for a lifetime.
 * At the end there is one table where there were two. Next: the twins are born.
 */
export default [
  talk('arab_bazaar_beginning', 'Hakim', [
    ['Hakim_happy', 'Sheikh_happy', 'What a glorious gate! What a beautiful arch! It is falling on us.'],
    ['Sheikh_love', 'Hakim_calm', 'Here we sold our first date!'],
    ['Hakim_calm', 'Sheikh_sad', 'You had eaten it.'],
    ['Sheikh_sad', 'Hakim_happy', 'I had hidden it. We should call our friends.'],
  ]),
  talk('arab_bazaar_trash_part1', 'Sheikh', [
    ['Sheikh_sad', 'Hakim_calm', 'We have swept the street! My back!'],
    ['Hakim_calm', 'Sheikh_sad', 'A noble back. We swept one stone.'],
  ]),
  talk('arab_bazaar_trash_part2', 'Sheikh', [
    ['Sheikh_calm', 'Hakim_calm', 'We could easily do the rest by ourselves.'],
    ['Hakim_calm', 'Sheikh_sad', 'Certainly. By the spring after next.'],
    ['Sheikh_surprised', 'Hakim_happy', 'Is that the telephone? Give it to me! No, you! No, me!'],
    ['Hakim_happy', 'Sheikh_happy', 'Doravi? Magnificent voice! Bring a ladder!'],
  ]),
  talk(
    'arab_bazaar_graffiti',
    ['Doravi', 'Rirov', 'Sheikh'],
    [
      ['Doravi_happy', 'Hakim_thinking', "The scribbles are off! And look, there's an old pattern under them!"],
      ['Rirov_calm', 'Sheikh_surprised', 'It said "H. and S. were here". A hundred times.'],
      ['Sheikh_love', 'Hakim_love', 'Ninety-nine. Then his mother came.'],
    ],
  ),
  talk(
    'arab_bazaar_tile',
    ['Doravi', 'Sheikh'],
    [
      ['Doravi_thinking', 'Sheikh_sad', 'All the tiles are down, just like in the old pattern! Only one is missing, in the middle!'],
      ['Sheikh_sad', 'Hakim_calm', 'I hid it when I was nine. In a very safe place.'],
      ['Hakim_thinking', 'Sheikh_surprised', 'In my left shoe. You said that it brings luck. I have always wondered about my walk.'],
    ],
  ),
  talk('arab_bazaar_facade', 'Hakim', [
    ['Hakim_happy', 'Sheikh_happy', 'What a front! I would like to buy the whole wall!'],
    ['Sheikh_happy', 'Hakim_happy', 'How much?'],
    ['Hakim_wink', 'Sheikh_happy', 'For a stranger, ten camels. For you, twelve.'],
  ]),
  talk(
    'arab_bazaar_arch',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', "The arch is up! It's high enough for everybody!"],
      ['Rirov_calm', 'Hakim_happy', 'The camel has been through it. With six baskets. When she came out, there were four.'],
    ],
  ),
  talk(
    'arab_bazaar_windows',
    ['Doravi', 'Hakim'],
    [
      ['Doravi_love', 'Sheikh_calm', 'The windows are in! And pigeons are nesting above them!'],
      ['Hakim_calm', 'Sheikh_calm', "Charming birds. They haven't paid since spring."],
    ],
  ),
  talk(
    'arab_bazaar_pigeons_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Rirov_thinking', "They can't stay on the window ledge! Where shall they live?"],
      ['Sheikh_calm', 'Rirov_calm', 'Anywhere, as long as it is not on my head.'],
      ['Rirov_calm', 'Sheikh_surprised', 'One has already moved in.'],
    ],
  ),
  talk(
    'arab_bazaar_pigeons_part2',
    ['Doravi', 'Hakim'],
    [
      ['Doravi_happy', 'Hakim_happy', 'A dovecote! With a little roof, and a door for everybody!'],
      ['Hakim_happy', 'Sheikh_love', 'And one more step. For short legs.'],
      ['Sheikh_love', 'Hakim_love', 'You think of everything.'],
    ],
  ),
  talk('arab_bazaar_door', 'Rirov', [
    ['Rirov_happy', 'Hakim_calm', "A door, a trellis, lanterns. It's cool underneath."],
    ['Hakim_calm', 'Rirov_love', "Excellent shade! I shall charge nothing for it. That's how good it is."],
  ]),
  talk('dialog_room77_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "It's only half a bazaar, and it's already louder than a whole one!"],
    ['Rirov_calm', 'Doravi_happy', "That's only those two. They're agreeing with each other."],
  ]),
  talk('arab_bazaar_right_counters', 'Sheikh', [
    ['Sheikh_happy', 'Hakim_calm', 'Two stalls, side by side! Which is mine?'],
    ['Hakim_calm', 'Sheikh_happy', "The one at which I'm not standing."],
    ['Sheikh_love', 'Hakim_love', 'So the one next to you.'],
  ]),
  talk('arab_bazaar_right_goods', 'Rirov', [
    ['Rirov_thinking', 'Hakim_happy', 'What does this cloth cost?'],
    ['Hakim_happy', 'Rirov_thinking', 'For you, my brother, ten figs!'],
    ['Rirov_calm', 'Hakim_happy', 'Eight.'],
    ['Hakim_love', 'Rirov_thinking', 'Six!'],
    ['Rirov_thinking', 'Hakim_love', "You're going the wrong way."],
    ['Hakim_love', 'Rirov_love', 'I know. I like you.'],
  ]),
  talk(
    'arab_bazaar_left_counter',
    ['Doravi', 'Hakim'],
    [
      ['Doravi_happy', 'Sheikh_sad', "A stall on the left side, too! Why doesn't anybody come?"],
      ['Hakim_calm', 'Sheikh_sad', 'A wonderful stall. He has hidden the goods.'],
      ['Sheikh_sad', 'Doravi_wink', 'Nobody could have stolen them!'],
    ],
  ),
  talk(
    'arab_bazaar_left_goods',
    ['Rirov', 'Sheikh'],
    [
      ['Sheikh_love', 'Rirov_thinking', "What a lamp! I must have it! I'll take three!"],
      ['Rirov_thinking', 'Sheikh_love', 'Sheikh, this is your own stall.'],
      ['Sheikh_happy', 'Hakim_calm', 'Then I shall surely get a discount!'],
      ['Hakim_wink', 'Rirov_happy', 'He has just beaten himself down to double.'],
    ],
  ),
  talk(
    'arab_bazaar_table',
    ['Doravi', 'Hakim'],
    [
      ['Doravi_love', 'Hakim_calm', 'One long table, for everybody!'],
      ['Hakim_calm', 'Sheikh_sad', 'For ten years each of us ate alone. The food was excellent. It tasted of nothing.'],
      ['Sheikh_love', 'Hakim_love', 'Sit here. No, closer. I have hidden the good olives under the cloth.'],
    ],
  ),
  talk(
    'arab_bazaar_food_table',
    ['Doravi', 'Rirov'],
    [
      ['Hakim_happy', 'Rirov_love', 'Eat, friends! The bazaar is open! Everything is the best in the world, and some of it is true!'],
      ['Rirov_love', 'Hakim_happy', "I've been bargaining with the bread. I gave in."],
      ['Doravi_happy', 'Rirov_calm', 'The whole town is here! And everybody is going home with a lamp!'],
      ['Rirov_calm', 'Doravi_happy', "They're the Sheikh's. He's giving them away so that he can buy them back."],
      ['Doravi_surprised', 'Rirov_thinking', 'There\'s a bird from Kiana! "They are here. Both. Come."'],
      ['Rirov_thinking', 'Doravi_surprised', "No bullet points? No times? Where's her list?"],
    ],
  ),
  talk('dialog_room77_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'The table is full from one end to the other!'],
    ['Rirov_happy', 'Doravi_happy', "Please open the bazaar. I can't bargain with my stomach any longer."],
  ]),
];
