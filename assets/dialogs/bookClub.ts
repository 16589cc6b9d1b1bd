import { talk } from './form/talk';

/**
 * Karima wants a book club. The Sheikh wants to read her something, and denies that he can write.
 * In the way: ink on the ceiling and a missing last page. Joke: Karima always uses exactly four words.
 * In the middle: he has written a book about her for nineteen years. It is called "Where Did I Put It?"
 * At the end he reads the first line, and she knows the second. Next: the surfer needs friends.
 */
export default [
  talk(
    'book_club_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Sheikh_happy', 'Doravi_love', 'Karima has had an idea! "Books, friends, your hall." That was all of it!'],
      ['Rirov_thinking', 'Sheikh_calm', 'Do you read much, Sheikh?'],
      ['Sheikh_calm', 'Rirov_thinking', 'Hardly. And I certainly do not write. Who says that I write?'],
    ],
  ),
  talk('book_club_cleaning', 'Rirov', [
    ['Rirov_calm', 'Sheikh_calm', 'The hall is clean. There was something in every third book.'],
    ['Sheikh_calm', 'Rirov_thinking', 'Bookmarks!'],
    ['Rirov_thinking', 'Sheikh_surprised', 'This one is a bracelet.'],
  ]),
  talk(
    'book_club_hole_garbage',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Sheikh_calm', "There's a hole in the floor! Full of paper! All of it crumpled up!"],
      ['Sheikh_calm', 'Rirov_thinking', 'It came with the house.'],
      ['Rirov_thinking', 'Sheikh_surprised', 'There are pipes down here. It was a fountain. And every page begins with "My moon".'],
    ],
  ),
  talk(
    'book_club_removal',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Sheikh_surprised', 'The old furniture is out! Only this desk is left!'],
      ['Sheikh_surprised', 'Doravi_thinking', 'Not the desk! It has... a drawer.'],
      ['Rirov_calm', 'Sheikh_sad', 'It has four. We found three.'],
    ],
  ),
  talk('book_club_repair', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', 'Everything is repaired. There was ink on the ceiling.'],
    ['Doravi_thinking', 'Sheikh_surprised', 'How does ink get onto a ceiling?'],
    ['Sheikh_love', 'Doravi_love', 'Through joy.'],
  ]),
  talk(
    'book_club_recess_light',
    ['Doravi', 'Karima'],
    [
      ['Doravi_love', 'Karima_calm', 'Curtains, lamps, little niches! Do you like it?'],
      ['Karima_calm', 'Sheikh_surprised', 'You have ink everywhere.'],
      ['Sheikh_surprised', 'Karima_wink', 'My moon! I was just not writing! I must go and not write somewhere else!'],
      ['Karima_wink', 'Doravi_happy', "He's on chapter twelve."],
    ],
  ),
  talk(
    'book_club_fountain_water',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Karima_love', "It's running! In the middle of all the books!"],
      ['Karima_love', 'Rirov_love', 'It sounds like pages.'],
      ['Rirov_love', 'Doravi_love', "I've never heard her say anything so long."],
    ],
  ),
  talk(
    'book_club_bookcases_part1',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Karima_thinking', 'I sort by size. The large ones hold up the small ones.'],
      ['Karima_thinking', 'Rirov_thinking', 'I sort by endings.'],
      ['Rirov_thinking', 'Karima_calm', 'And where do the sad ones go?'],
      ['Karima_calm', 'Doravi_love', 'Next to the tissues.'],
    ],
  ),
  talk(
    'book_club_bookcases_part2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Karima_thinking', 'And where do I find one to fall asleep over?'],
      ['Karima_thinking', 'Rirov_love', 'Thick, happy, bottom left.'],
      ['Rirov_love', 'Karima_happy', "That's where I'll be lying."],
    ],
  ),
  talk('dialog_room72_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "We've come so far, and it's still so nice and quiet!"],
    ['Rirov_calm', 'Doravi_wink', "I've read a whole page. It was the one with the soup."],
  ]),
  talk(
    'book_club_place_guests',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Karima_happy', 'Seats for everybody! And who writes the invitations?'],
      ['Karima_happy', 'Rirov_thinking', "They're finished. I'm fast."],
      ['Rirov_thinking', 'Karima_calm', 'What do they say?'],
      ['Karima_calm', 'Doravi_love', 'Come. Read. Stay awhile.'],
    ],
  ),
  talk('book_club_textile', 'Doravi', [
    ['Doravi_happy', 'Rirov_love', 'Cushions and covers! So that the stories fall softly!'],
    ['Rirov_love', 'Doravi_happy', "I've tried them with an adventure novel. I was asleep before the first shot."],
  ]),
  talk('book_club_decor', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', "It's all so beautiful! All that's missing is a writer!"],
    ['Rirov_thinking', 'Doravi_happy', "I'll fetch one. I know a man with blue thumbs."],
  ]),
  talk('book_club_place_author', 'Doravi', [
    ['Sheikh_thinking', 'Doravi_calm', 'Doravi, between us. This chair. For whom is it?'],
    ['Doravi_love', 'Sheikh_surprised', 'For you! How long have you been writing?'],
    ['Sheikh_love', 'Doravi_love', 'For nineteen years. It is called "Where Did I Put It?" It is about her.'],
    ['Sheikh_surprised', 'Doravi_calm', 'And I have hidden the last page so well that nobody can find it!'],
  ]),
  talk(
    'book_club_food',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_love', 'Karima_calm', 'This is from Hakim. The camel has already deducted her tax.'],
      ['Karima_calm', 'Doravi_surprised', 'I found a page.'],
      ['Doravi_surprised', 'Karima_wink', 'The last one? Where was it?'],
      ['Karima_wink', 'Doravi_love', 'In the elephant. Naturally.'],
    ],
  ),
  talk('book_club_open', 'Rirov', [
    ['Rirov_happy', 'Karima_calm', "They're all here. The postman has brought his own chair, and Joan."],
    ['Karima_calm', 'Rirov_thinking', 'No phones, no whales.'],
    ['Rirov_thinking', 'Karima_wink', "William asks if that's meant for him."],
  ]),
  talk('book_club_flowers_part1', 'Sheikh', [
    ['Sheikh_sad', 'Karima_love', 'My moon, I cannot do it. My knees are turning over the pages.'],
    ['Karima_love', 'Sheikh_sad', "I'm in row one."],
    ['Sheikh_sad', 'Karima_calm', 'And if it is bad?'],
    ['Karima_calm', 'Sheikh_love', "I'll tell you tomorrow."],
  ]),
  talk('book_club_flowers_part2', 'Sheikh', [
    ['Sheikh_love', 'Karima_love', '"On the first evening she said four words to me, and I have loved her ever since."'],
    ['Karima_love', 'Sheikh_love', '"You\'re on my foot."'],
    ['Sheikh_love', 'Karima_happy', 'That is the whole of chapter two!'],
    ['Sheikh_love', 'Karima_love', 'They are clapping! And what do you say to it, my moon?'],
    ['Karima_love', 'Sheikh_love', 'Now write the next.'],
    ['Karima_happy', 'Sheikh_surprised', 'The surfer needs friends.'],
  ]),
  talk('dialog_room72_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The hall is full! And where is the author?'],
    ['Rirov_calm', 'Doravi_happy', 'Behind the flowers. I can see his slippers.'],
  ]),
];
