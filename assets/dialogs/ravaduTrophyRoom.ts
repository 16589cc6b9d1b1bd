import { talk } from './form/talk';

/**
 * Ravadu wants his family's trophy hall in order. He wants to answer Amber's letter, eleven years late.
 * In the way: jackdaws, which carried the letter into the chimney. Joke: Aunt Philippa, who has won everything.
 * In the middle: the one small cup that is missing says "Second place, waltz", and bears two names.
 * At the end he stands there with a single rose, and has nothing to say. Next: Rudur's flat, which nobody has ever seen.
 */
export default [
  talk(
    'dialog_brooks_hall_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_love', "My dears, my family's hall! They won everything here! Chess, rowing, hats!"],
      ['Rirov_thinking', 'Ravadu_calm', 'And what did you win?'],
      ['Ravadu_calm', 'Rirov_calm', "Friends. They don't keep still on a shelf. Would you look after the moths? Ta-ta!"],
    ],
  ),
  talk('dialog_brooks_hall_carpets', 'Doravi', [
    ['Rirov_calm', 'Doravi_surprised', 'The carpets are out. They walked the first few steps by themselves.'],
    ['Doravi_surprised', 'Rirov_calm', "There's something shining under the dust! And there! They're cups! Hundreds of them!"],
  ]),
  talk('dialog_brooks_hall_left_old_trophy', 'Doravi', [
    ['Rirov_thinking', 'Doravi_happy', '"Aunt Philippa, rowing." "Aunt Philippa, rowing, blindfolded."'],
    ['Doravi_happy', 'Rirov_calm', '"Uncle Leopold, loudest yodel. First and disqualified!"'],
  ]),
  talk('dialog_brooks_hall_left_trophy', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', "All back in their places, and polished! But I can't find a single one for Ravadu!"],
    ['Rirov_thinking', 'Doravi_thinking', "There's a pale patch on the right wall. As large as one small cup."],
  ]),
  talk(
    'dialog_brooks_hall_floor',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_love', 'Doravi_happy', 'What a floor! I learned to dance here, my dears! On the feet of Aunt Philippa!'],
      ['Doravi_happy', 'Ravadu_calm', 'Did you ever enter a competition?'],
      ['Ravadu_calm', 'Rirov_thinking', 'Once. Not alone. I think I hear a window.'],
    ],
  ),
  talk('dialog_brooks_hall_fireplace', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', "The fireplace doesn't draw. Something is stuck in there."],
    ['Doravi_thinking', 'Rirov_calm', 'A bird?'],
    ['Rirov_calm', 'Doravi_surprised', 'A whole suburb.'],
  ]),
  talk(
    'dialog_brooks_hall_fireplace_cleanup_part1',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Rirov_calm', 'Jackdaws! They have been robbing us for generations! Spoons, medals, once a monocle!'],
      ['Rirov_calm', 'Doravi_happy', "I'm in there up to my shoulder. This used to be my white shirt."],
      ['Doravi_happy', 'Rirov_sad', "From now on it's your chimney shirt!"],
    ],
  ),
  talk(
    'dialog_brooks_hall_fireplace_cleanup_part2',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Ravadu_happy', "Three spoons, a monocle, and a letter. It has never been opened. It's for you."],
      ['Ravadu_surprised', 'Doravi_thinking', 'That handwriting... And the stamp. Eleven years. My dears, I must... look at a wall.'],
    ],
  ),
  talk('dialog_brooks_hall_letter', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', "He has left it here! Open! We mustn't read it!"],
    ['Rirov_calm', 'Doravi_thinking', "It's very short. I read it while I was looking away."],
    ['Doravi_thinking', 'Rirov_thinking', 'And?'],
    ['Rirov_thinking', 'Doravi_sad', '"Friday at eight. I shall cook. Come alone. A."'],
  ]),
  talk('dialog_brooks_hall_fireplace_renovation', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'It draws again! The first warm evening in here for years!'],
    ['Rirov_thinking', 'Doravi_sad', 'I keep thinking about that Friday. Somebody cooked, and one chair stayed empty.'],
  ]),
  talk('dialog_brooks_hall_chairs_part1', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', "Two places by the fire. A... An aunt? Annette? Who hasn't cooked since... Oh! OH!"],
    ['Rirov_thinking', 'Doravi_love', 'What?'],
    ['Doravi_love', 'Rirov_thinking', "Who has lived on invitations for eleven years? I'll be right back! Don't let him leave!"],
  ]),
  talk('dialog_brooks_hall_chairs_part2', 'Rirov', [['Rirov_thinking', 'She forgot her hat. Who lives on invitations? I did, once, but only for a weekend.']]),
  talk('dialog_brooks_hall_table', 'Rirov', [
    ['Rirov_thinking', '"I shall cook." Amber once told us that she had taken her own kitchen for a cupboard.'],
    ['Rirov_thinking', 'For eleven years.'],
    ['Rirov_surprised', 'A. Oh.'],
  ]),
  talk('dialog_brooks_hall_right_old_trophy', 'Rirov', [
    ['Ravadu_calm', 'Rirov_thinking', 'These are the younger ones. My brother, fencing. My sister, fencing against my brother.'],
    ['Rirov_thinking', 'Ravadu_happy', 'And where were you?'],
    ['Ravadu_happy', 'Rirov_happy', "I held the bandages. Everybody came to me afterwards. That's how it began."],
  ]),
  talk('dialog_room51_first_tasks_reward', 'Rirov', [
    ['Rirov_happy', 'Ravadu_happy', "Half of the hall shines. I've dusted more victories today than I'll ever have."],
    ['Ravadu_happy', 'Rirov_happy', "So have I, my dear. Let's have a sandwich. I've brought one of my own."],
  ]),
  talk('dialog_brooks_hall_right_trophy_part1', 'Rirov', [
    ['Rirov_thinking', 'Ravadu_calm', 'Here is the pale patch. Which one is missing?'],
    ['Ravadu_calm', 'Rirov_thinking', 'The smallest. I lent it to a man who had no bowl. He eats his soup out of it.'],
  ]),
  talk(
    'dialog_brooks_hall_right_trophy_part2',
    ['Rirov', 'William'],
    [
      ['William_calm', 'Ravadu_happy', 'Ahoy! I hear that a cup is missing. I won it from a giant squid, after nine days.'],
      ['Ravadu_wink', 'William_sad', 'You borrowed it for your soup.'],
      ['William_sad', 'Rirov_happy', 'You can tell it like that, too. I never had a cup. I liked the feeling.'],
    ],
  ),
  talk(
    'dialog_brooks_hall_right_trophy_part3',
    ['Rirov', 'William'],
    [
      ['Rirov_thinking', 'Ravadu_love', '"Second place, waltz. R. and A." Who came first?'],
      ['Ravadu_calm', 'Rirov_happy', 'Aunt Philippa. With a broom.'],
      ['William_calm', 'Ravadu_love', "I must cast off. Old friend: the tide doesn't wait. But it does come back. Twice a day."],
    ],
  ),
  talk('dialog_brooks_hall_shell', 'Rirov', [
    ['Rirov_thinking', 'Ravadu_love', "There's a shell in the cup."],
    ['Ravadu_love', 'Rirov_thinking', 'She found it on the morning after the waltz. She said that one can hear applause in it.'],
    ['Rirov_thinking', 'Ravadu_love', 'I can hear the sea.'],
    ['Ravadu_love', 'Rirov_love', "I've always heard her."],
  ]),
  talk('dialog_brooks_hall_paintings', 'Rirov', [
    ['Rirov_thinking', 'Ravadu_love', 'Uncle, uncle, uncle, and a lady with a wooden spoon. Is she an aunt, too?'],
    ['Ravadu_love', 'Rirov_happy', "No. She fed me when I was eight. I hung her among the uncles. They've looked better since."],
  ]),
  talk('dialog_brooks_hall_walls', 'Rirov', [
    ['Rirov_happy', 'Ravadu_sad', 'Fresh walls. The hall looks twice as large.'],
    ['Ravadu_sad', 'Rirov_calm', 'So one sees twice as clearly that nobody is in it.'],
    ['Rirov_calm', 'Ravadu_happy', "I wouldn't say nobody. I'm quite tall."],
  ]),
  talk(
    'dialog_brooks_hall_bookshelf',
    ['Rirov', 'Hakim'],
    [
      ['Hakim_happy', 'Ravadu_happy', 'What a magnificent shelf! Only one book is missing. I have brought it.'],
      ['Ravadu_thinking', 'Hakim_calm', '"Polite Answers for All Occasions."'],
      ['Hakim_calm', 'Rirov_happy', 'A beautiful envelope, that one from the chimney. I looked it up for you. Page ninety.'],
      ['Ravadu_thinking', 'Hakim_wink', '"To a letter that is eleven years old." It only says: "Run."'],
    ],
  ),
  talk('dialog_brooks_hall_carpet', 'Rirov', [
    ['Ravadu_happy', 'Rirov_happy', 'I\'ve made up my mind. I shall answer. "Dear A. I was at the zoo. Is there any soup left?"'],
    ['Rirov_happy', 'Ravadu_love', 'I wouldn\'t change a word. Perhaps I\'d underline "soup".'],
  ]),
  talk('dialog_brooks_hall_lights', 'Rirov', [['Rirov_calm', 'Doravi? The lights are up. Warm ones. What do you mean, she has been changing for two hours?']]),
  talk('dialog_brooks_hall_plants', 'Rirov', [['Rirov_calm', "I've told the fern everything. It trembled. It might have been the draft."]]),
  talk('dialog_brooks_hall_fireplace_decor', 'Rirov', [
    ['Ravadu_sad', 'Rirov_calm', 'Which of us stands more upright, the candlestick or me?'],
    ['Rirov_calm', 'Ravadu_sad', "The candlestick. But you've got the better jacket."],
    ['Ravadu_sad', 'Rirov_love', 'And if she has forgotten it?'],
    ['Rirov_love', 'Ravadu_love', 'Nobody forgets an evening on which she has cooked.'],
  ]),
  talk('dialog_brooks_hall_new_paintings', 'Rirov', [
    ['Rirov_happy', 'Ravadu_sad', "New pictures, a fire, two glasses. All that's missing is eight o'clock."],
    ['Ravadu_sad', 'Rirov_thinking', 'I know four thousand people, Rirov. I know what to say to every one of them.'],
    ['Rirov_thinking', 'Ravadu_sad', 'And to her?'],
    ['Ravadu_sad', 'Rirov_calm', 'I ask her about her roses. For thirty years now.'],
  ]),
  talk('dialog_brooks_hall_rose', 'Rirov', [
    ['Ravadu_thinking', 'Rirov_calm', 'One single rose. Is that too little?'],
    ['Rirov_calm', 'Ravadu_happy', "It's one more than last time."],
    ['Ravadu_surprised', 'Rirov_thinking', "You'll stay, won't you? In case I run out of roses?"],
    ['Rirov_love', 'Ravadu_surprised', "I must go and look at a wall. I can hear somebody on the stairs. She's coming very slowly."],
    ['Ravadu_surprised', 'Rirov_calm', 'Rirov! What does one talk about?'],
    ['Rirov_calm', 'Ravadu_thinking', 'The weather. It has been known to last for hours.'],
  ]),
  talk('dialog_room51_second_tasks_reward', 'Rirov', [
    ['Ravadu_sad', 'Rirov_calm', 'A rose, two glasses, a clean collar. Is my tie straight, my dear?'],
    ['Rirov_calm', 'Ravadu_sad', "It's in your hand."],
  ]),
];
