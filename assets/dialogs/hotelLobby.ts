import { talk } from './form/talk';

/**
 * Ravadu has bought a hotel, as he knows four thousand people and has three chairs. He wants nobody to eat alone.
 * In the way: he has never kept one. Joke: he can't say no.
 * In the middle: the founder in the picture, with his crooked moustache, is Aunt Philippa. She won the cups
 * in `ravaduTrophyRoom`.
 * At the end they find one more cup of hers. Next: Rudur books a quiet room with a working bath.
 */
export default [
  talk('hotel_lobby_beginning', 'Doravi', [
    ['Rirov_thinking', 'Doravi_love', '"Do you snore?" I\'ve never been invited like that before.'],
    ['Doravi_love', 'Rirov_calm', 'A grand hotel! A staircase, a chandelier! Imagine the music! Imagine the gowns!'],
    ['Rirov_calm', 'Doravi_wink', 'Imagine a broom.'],
  ]),
  talk(
    'hotel_lobby_dust',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_surprised', "Welcome, my dears! Mind the gentleman on the left! No, that's a chair under a sheet!"],
      ['Doravi_surprised', 'Ravadu_calm', "You've bought a hotel?"],
      ['Ravadu_calm', 'Rirov_happy', 'I know four thousand people. And I had three chairs.'],
    ],
  ),
  talk(
    'hotel_lobby_trash',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Ravadu_thinking', 'The trash is out. One suitcase has been waiting here for its room since 1931.'],
      ['Ravadu_love', 'Doravi_happy', 'Then it shall have number seven. With a view!'],
    ],
  ),
  talk(
    'hotel_lobby_repair',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Ravadu_happy', 'Floor, walls and ceiling are as good as new!'],
      ['Ravadu_happy', 'Rirov_thinking', 'Under this ceiling two duchesses once had a quarrel, for eight days!'],
      ['Rirov_thinking', 'Ravadu_calm', 'What about?'],
      ['Ravadu_calm', 'Rirov_happy', 'The armchair by the window.'],
    ],
  ),
  talk('hotel_lobby_decor_window', 'Doravi', [
    ['Doravi_love', 'Ravadu_love', 'What a view! The hills, the river, the whole town!'],
    ['Ravadu_love', 'Doravi_love', "And right at the back, very small, a golden lamp. That's her bar. She's rehearsing now."],
  ]),
  talk(
    'hotel_lobby_furniture',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_love', 'Ravadu_happy', "I've sat in every armchair and waited. Nobody came. It was wonderful."],
      ['Ravadu_happy', 'Doravi_happy', 'I must go to the town hall for a stamp! There are six, and one of them is the right one! Ta-ta!'],
    ],
  ),
  talk('hotel_lobby_table_light', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'A vase, magazines, and a lamp! How cozy!'],
    ['Rirov_thinking', 'Doravi_wink', "I've watched the lamp for an hour. It's still standing. One gets suspicious."],
  ]),
  talk('dialog_room70_first_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'It already smells of luggage and secrets!'],
    ['Rirov_calm', 'Doravi_happy', 'Somebody has asked me for an extra pillow. I said "at once, madam". I don\'t know why.'],
  ]),
  talk(
    'hotel_lobby_carpet',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_happy', 'Good news, my dears! We may open! The gentleman with the stamp was at school with me!'],
      ['Doravi_thinking', 'Ravadu_calm', "And if he hadn't been?"],
      ['Ravadu_calm', 'Rirov_happy', 'Then with my brother.'],
    ],
  ),
  talk(
    'hotel_lobby_reception',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Rirov_thinking', 'A desk! Now I need somebody who smiles, somebody who carries, and somebody who says no.'],
      ['Rirov_thinking', 'Ravadu_sad', "Can't you do that yourself?"],
      ['Ravadu_sad', 'Doravi_love', "I've never been able to say no. That's how one comes by a hotel."],
    ],
  ),
  talk('hotel_lobby_reception_decor', 'Doravi', [
    ['Rirov_happy', 'Doravi_happy', 'Ding.'],
    ['Doravi_wink', 'Rirov_happy', 'Rirov.'],
    ['Rirov_happy', 'Doravi_wink', 'Ding.'],
    ['Doravi_thinking', 'Rirov_thinking', 'Somebody will come!'],
    ['Rirov_calm', 'Doravi_wink', "That's just it. I've ordered the same sandwich four times."],
  ]),
  talk('hotel_lobby_keypad_clock', 'Doravi', [
    ['Doravi_thinking', 'Ravadu_happy', 'Your clock is ten minutes slow!'],
    ['Ravadu_happy', 'Doravi_love', "So that nobody is ever late for breakfast. I'm thinking of a certain surfer."],
  ]),
  talk(
    'hotel_lobby_keys',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Ravadu_thinking', "Every key has found its door! Only this little one doesn't fit anywhere!"],
      ['Rirov_thinking', 'Ravadu_calm', "There's something engraved on it. A very small cup."],
    ],
  ),
  talk(
    'hotel_lobby_cart',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_happy', 'Ravadu_happy', 'The luggage cart holds two suitcases and a Ravadu.'],
      ['Doravi_surprised', 'Ravadu_happy', 'Watch out! The table! The lamp!'],
      ['Ravadu_happy', 'Rirov_sad', 'Once more, my dears! Past the duchesses!'],
    ],
  ),
  talk('hotel_lobby_picture_part1', 'Doravi', [
    ['Ravadu_happy', 'Doravi_thinking', 'There hangs the founder! "Philipp A., hotel-keeper." What a gentleman!'],
    ['Rirov_thinking', 'Doravi_thinking', "He's hanging straight. But his mustache is crooked."],
  ]),
  talk('hotel_lobby_picture_part2', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', 'I know that face! From somewhere! With more silver around it!'],
    ['Rirov_thinking', 'Doravi_surprised', "So do I. I've dusted it. About forty times."],
    ['Doravi_surprised', 'Ravadu_thinking', "Rirov! The hall with the cups! Come on! We'll be right back!"],
  ]),
  talk('hotel_lobby_plants_part1', 'Ravadu', [['Ravadu_sad', "Good evening, dear palm. I know four thousand people. What if they're all busy?"]]),
  talk('hotel_lobby_plants_part2', 'William', [
    ['William_happy', 'Ravadu_surprised', 'Ahoy! One bed, please. With as little swell as possible.'],
    ['Ravadu_love', 'William_happy', 'William! You hate mountains!'],
    ['William_calm', 'Ravadu_love', 'I had no bowl once, and you lent me your cup. For that, a captain climbs a hill.'],
  ]),
  talk(
    'hotel_lobby_plants_part3',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Ravadu_thinking', 'We\'ve got it! "Philipp A." Read it without the gap!'],
      ['Ravadu_surprised', 'Rirov_happy', 'Philippa! Aunt Philippa! With a mustache!'],
      ['Rirov_calm', 'Ravadu_love', 'In those days they only sold hotels to gentlemen. So she became one for an afternoon.'],
      ['Doravi_love', 'Ravadu_love', "And the little key opens the picture! There's one more cup behind it!"],
    ],
  ),
  talk(
    'hotel_lobby_drinks',
    ['Doravi', 'Rirov', 'Ravadu'],
    [
      ['Ravadu_love', 'William_happy', '"First prize, for the guest whom nobody expected." To Aunt Philippa!'],
      ['William_happy', 'Rirov_love', 'To firm ground!'],
      ['Rirov_love', 'Doravi_love', 'To breakfast!'],
      ['Ravadu_love', 'Doravi_happy', 'Tomorrow we push all the tables together! One more always comes!'],
      ['Doravi_happy', 'William_sad', 'Rudur has booked already! "One room. Quiet. With a working bath."'],
      ['William_sad', 'Doravi_thinking', 'About those baths...'],
    ],
  ),
  talk('dialog_room70_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The drinks are cold! And what shall we drink to?'],
    ['Rirov_calm', 'Doravi_happy', "To the lady with the mustache, I'd say. She's been standing longest."],
  ]),
];
