import { talk } from './form/talk';

/**
 * Joan wants an office. She wants to leave one case unsolved, because it is the only thing that comes through her door.
 * In the way: two people who can't stop reading other people's files. Joke: what she sees in them.
 * In the middle: the crosswords that somebody brings her each morning have one wrong word each. In a row they are a question.
 * At the end she answers it. Next: Amber rings. She has a cold, or she is singing.
 */
export default [
  talk('detective_room_beginning', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', "Joan sent for us, and she isn't here! Only boxes, right up to the ceiling!"],
    ['Rirov_thinking', 'Doravi_surprised', 'There\'s a note. "You are four minutes late. You stopped for rolls."'],
    ['Doravi_surprised', 'Rirov_calm', 'How can she know that?'],
    ['Rirov_calm', 'Doravi_wink', 'I have poppy seeds on my collar.'],
  ]),
  talk('detective_room_boxes_part1', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', "The boxes are out. One of them is full of old cases. We shouldn't read them."],
    ['Doravi_thinking', 'Rirov_happy', '"The Mayor\'s Umbrella. Solved." "The Other Umbrella. Solved, unfortunately."'],
  ]),
  talk('detective_room_boxes_part2', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', 'Only one isn\'t solved! "Seven Across." It\'s nine years old!'],
    ['Rirov_thinking', 'Doravi_surprised', "It's full of crosswords. All of them filled in. Each with one mistake."],
    ['Doravi_surprised', 'Rirov_surprised', 'Footsteps! Put it back! Look natural!'],
    ['Rirov_surprised', 'Doravi_wink', "I don't know how that goes. I'll be a coat stand."],
  ]),
  talk(
    'detective_room_dust',
    ['Doravi', 'Rirov'],
    [
      ['Joan_calm', 'Doravi_surprised', 'The left one of you was reading. The coat stand was chewing.'],
      ['Doravi_surprised', 'Joan_calm', 'Joan! We were only dusting!'],
      ['Joan_calm', 'Rirov_surprised', "With your eyes. Thorough work. I'm pleased to meet you."],
    ],
  ),
  talk(
    'detective_room_floor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Joan_thinking', 'The floor is finished! And what have you got there?'],
      ['Joan_thinking', 'Rirov_thinking', 'A brass button. It lay under the old boards, right by the door.'],
      ['Rirov_thinking', 'Joan_calm', 'Is that a clue?'],
      ['Joan_calm', 'Rirov_thinking', "It's a button. It becomes a clue if somebody misses it."],
    ],
  ),
  talk(
    'detective_room_curtains',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Joan_calm', 'New curtains! Now nobody can see in!'],
      ['Joan_calm', 'Rirov_thinking', 'Leave a gap. Four centimeters.'],
      ['Rirov_thinking', 'Joan_calm', 'So that you can look out?'],
      ['Joan_calm', 'Doravi_thinking', "So that one sees that I'm not looking."],
    ],
  ),
  talk(
    'detective_room_table',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Joan_calm', 'A desk for great cases! Only one drawer sticks!'],
      ['Joan_calm', 'Rirov_happy', "That's the good one. Nobody ever hides anything in a drawer that opens."],
    ],
  ),
  talk(
    'detective_room_chair',
    ['Doravi', 'Rirov'],
    [
      ['Joan_calm', 'Rirov_thinking', "I think best in this chair. It creaks whenever I'm wrong."],
      ['Rirov_thinking', 'Joan_calm', 'What do you think about me?'],
      ['Joan_calm', 'Rirov_surprised', 'You practice a sentence in your truck. Out loud. With pauses.'],
      ['Doravi_thinking', 'Rirov_surprised', "It didn't creak! Which sentence?"],
      ['Rirov_surprised', 'Doravi_wink', "It's a very old chair."],
    ],
  ),
  talk(
    'detective_room_shelf_removed',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Joan_calm', "There was a letter flap behind the old shelf. It's still swinging."],
      ['Joan_calm', 'Doravi_thinking', 'Every morning at seven-forty. A crossword, filled in. One word is always wrong.'],
      ['Doravi_thinking', 'Joan_calm', 'And who brings it?'],
      ['Joan_calm', 'Doravi_calm', 'I have never looked.'],
    ],
  ),
  talk('detective_room_shelf_books', 'Doravi', [
    ['Doravi_happy', 'Joan_calm', 'All your cases in a row! Two hundred, and all solved but one!'],
    ['Doravi_thinking', 'Joan_calm', "You could solve it tomorrow morning! You'd only have to open the door!"],
    ['Joan_sad', 'Doravi_love', 'And what would come through it the day after?'],
  ]),
  talk('dialog_room61_first_tasks_reward', 'Doravi', [
    ['Doravi_thinking', 'Rirov_sad', 'Why do you look so guilty?'],
    ['Rirov_sad', 'Doravi_wink', 'Joan asked me where I was on Tuesday. I confessed everything. It was only the bakery.'],
  ]),
  talk(
    'detective_room_old_light',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Joan_thinking', 'There was a slip of paper in the old lamp. "Don\'t correct them. Read them."'],
      ['Joan_thinking', 'Rirov_calm', 'The wrong words. I always put them right. In red. I never read them.'],
      ['Joan_surprised', 'Doravi_thinking', 'I have to go down to the cellar. There are nine years of them.'],
    ],
  ),
  talk('detective_room_old_board', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', "The whole town hangs on this board! With threads! Look, that's us!"],
    ['Rirov_thinking', 'Doravi_love', '"Hold hands since a wedding. He has been to the jeweler\'s window eleven times. Never went in."'],
    ['Doravi_love', 'Rirov_surprised', 'Rirov?'],
    ['Rirov_surprised', 'Doravi_wink', "There's a bakery behind it. You can see it in the glass."],
  ]),
  talk(
    'detective_room_posters_part1',
    ['Doravi', 'Rirov'],
    [
      ['Joan_calm', 'Doravi_thinking', 'Turn the second poster around. Swap it with the fourth. Now take three steps back.'],
      ['Doravi_love', 'Rirov_thinking', "They fit together! It's a map of our town!"],
      ['Rirov_thinking', 'Joan_thinking', 'With a line in pencil. Somebody walks it every day, from door to door. It ends here.'],
    ],
  ),
  talk(
    'detective_room_posters_part2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Rirov_thinking', 'A brass button, a round from door to door... And the wrong words?'],
      ['Rirov_thinking', 'Joan_sad', '"Good." "Morning." "Joan." "How." "Are." "You."'],
      ['Joan_sad', 'Doravi_love', 'For nine years somebody has been asking me how I am. And I corrected him.'],
    ],
  ),
  talk(
    'detective_room_carpet',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Joan_calm', 'The carpet covers the scratches! What were they from?'],
      ['Joan_calm', 'Rirov_thinking', "From somebody who walks up and down behind a door at seven-forty, and doesn't open it."],
      ['Rirov_thinking', 'Joan_calm', 'From outside?'],
      ['Joan_calm', 'Doravi_love', 'From inside. They are mine.'],
    ],
  ),
  talk(
    'detective_room_plant',
    ['Doravi', 'Rirov'],
    [
      ['Joan_calm', 'Doravi_happy', 'The plant has been turned toward my chair. That was you.'],
      ['Doravi_happy', 'Joan_calm', 'Yes!'],
      ['Joan_calm', 'Doravi_love', 'Noted.'],
      ['Joan_love', 'Rirov_love', 'That means thank you.'],
    ],
  ),
  talk(
    'detective_room_ending',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Rirov_love', "Seven-forty! It's the postman! With one button missing!"],
      ['Joan_calm', 'Doravi_love', 'He has no letter for me. He never had one. I am first on his way, and he comes to me last.'],
      ['Doravi_thinking', 'Joan_love', 'What did you say to him?'],
      ['Joan_love', 'Rirov_love', '"Fine, thank you. And you?" He had to sit down.'],
      ['Rirov_happy', 'Joan_calm', "And today's crossword has no mistake in it. He brought coffee instead."],
      ['Joan_calm', 'Rirov_surprised', "Your telephone will ring now. An actress. She has a cold, or she's singing."],
    ],
  ),
  talk('dialog_room61_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "The office is finished! And it's seven thirty-nine!"],
    ['Rirov_calm', 'Doravi_surprised', 'Joan is standing at the door. She has her hand on the handle.'],
  ]),
];
