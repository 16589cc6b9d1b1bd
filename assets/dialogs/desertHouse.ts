import { talk } from './form/talk';

/**
 * Hakim wants a house from which to trade. He wants the Sheikh, his oldest friend, to trust him again.
 * In the way: a golden statuette that has been missing for ten years. Joke: he praises first, then tells the truth.
 * In the middle: the Sheikh has hidden it himself, as a present for Hakim, and forgotten where.
 * At the end it is found in the camel's old saddle. Next: a collector who lives out of boxes.
 */
export default [
  talk(
    'dialog_desert_house_start',
    ['Doravi', 'Rirov'],
    [
      ['Sheikh_calm', 'Doravi_happy', 'There lives Hakim. Once we shared every date. Then something got lost, and we lost the rest.'],
      ['Rirov_thinking', 'Sheikh_sad', 'What got lost?'],
      ['Sheikh_sad', 'Doravi_calm', 'A golden falcon. I say nothing. I only say: he was the last in the room.'],
    ],
  ),
  talk(
    'dialog_desert_house_before_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Hakim_calm', 'Doravi_happy', 'What fine shoes! What a beautiful hammer! We are closed.'],
      ['Doravi_happy', 'Hakim_thinking', 'We build houses! May we begin with the yard?'],
      ['Hakim_thinking', 'Rirov_calm', 'The yard is splendid. The yard is a heap. Do what you like, I pay in figs.'],
    ],
  ),
  talk(
    'dialog_desert_house_after_cleaning_part_1',
    ['Doravi', 'Rirov', 'Sheikh'],
    [
      ['Sheikh_calm', 'Hakim_calm', 'Hakim.'],
      ['Hakim_calm', 'Sheikh_calm', 'Sheikh. What a magnificent headdress. It sits crooked.'],
      ['Sheikh_sad', 'Doravi_calm', 'It always sat crooked. He used to tell me sooner. I shall wait at home.'],
    ],
  ),
  talk(
    'dialog_desert_house_after_cleaning_part_2',
    ['Doravi', 'Rirov'],
    [
      ['Hakim_sad', 'Rirov_calm', 'He was like a brother. Then he asked to see my saddlebags. After twenty years!'],
      ['Rirov_calm', 'Hakim_calm', 'Did he look into them?'],
      ['Hakim_calm', 'Doravi_happy', 'I did not let him. This house has been falling down since that day. Take it away.'],
    ],
  ),
  talk(
    'dialog_desert_house_after_demolition',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Hakim_surprised', 'The old house is gone, and look: what a view!'],
      ['Hakim_thinking', 'Rirov_thinking', 'Marvelous dust. The best. I have swallowed some.'],
    ],
  ),
  talk(
    'dialog_desert_house_camel',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_calm', 'Hakim_calm', 'Why does she look so sad?'],
      ['Hakim_sad', 'Doravi_calm', 'She carried us both, to every market. She has not understood why he walks now.'],
      ['Doravi_love', 'Rirov_calm', "There, there. We're working on it. See? Her ears went up!"],
    ],
  ),
  talk(
    'dialog_desert_house_first_floor',
    ['Doravi', 'Rirov'],
    [
      ['Hakim_surprised', 'Doravi_happy', 'Walls as thick as an excuse! In here it stays cool!'],
      ['Rirov_happy', 'Hakim_calm', 'Was that praise, or does the truth come now?'],
      ['Hakim_wink', 'Rirov_calm', 'The window is crooked. But it looks at the right thing.'],
    ],
  ),
  talk(
    'dialog_desert_house_stairs',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Hakim_thinking', "Stairs to the roof! In the evening you can sit there and see who's coming!"],
      ['Hakim_thinking', 'Doravi_calm', 'Nobody is coming. But good stairs. Put in one more, he has short legs.'],
    ],
  ),
  talk(
    'dialog_desert_house_second_floor_part_1',
    ['Doravi', 'Rirov'],
    [
      ['Hakim_happy', 'Doravi_happy', 'A second floor! And a room for guests! What would I do with guests?'],
      ['Doravi_wink', 'Hakim_calm', 'Somebody said one more step, for short legs!'],
      ['Hakim_surprised', 'Rirov_happy', 'I must see to my camel. She has called.'],
    ],
  ),
  talk('dialog_desert_house_second_floor_part_2', 'Doravi', [
    ['Rirov_thinking', 'Doravi_thinking', "A man who steals a golden falcon doesn't live in a heap."],
    ['Doravi_calm', 'Rirov_calm', 'And the Sheikh hides presents and forgets them...'],
    ['Rirov_surprised', 'Doravi_surprised', 'Oh no.'],
  ]),
  talk(
    'dialog_desert_house_right_annex',
    ['Doravi', 'Rirov'],
    [
      ['Hakim_happy', 'Doravi_happy', 'A balcony, a new door! I went around three times to see if it was mine!'],
      ['Rirov_calm', 'Hakim_surprised', 'Hakim, when is your birthday?'],
      ['Hakim_surprised', 'Rirov_thinking', 'In spring. He always came. The last time he had his hands behind his back. Why?'],
    ],
  ),
  talk('dialog_room22_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the house glows in the evening sun!'],
    ['Rirov_calm', 'Doravi_wink', 'We were paid. Forty figs. The camel kept ten as tax.'],
  ]),
  talk(
    'dialog_desert_house_carpet',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Hakim_happy', "She's on it already! She likes it!"],
      ['Hakim_happy', 'Doravi_happy', 'She has the best taste in the desert. She also eats baskets.'],
    ],
  ),
  talk(
    'dialog_desert_house_fountain',
    ['Doravi', 'Rirov'],
    [
      ['Hakim_love', 'Rirov_happy', 'Water that jumps! My old well only sighed.'],
      ['Rirov_calm', 'Hakim_calm', 'There was no falcon in the well, by the way. We looked.'],
      ['Hakim_calm', 'Rirov_calm', 'I know. So did I.'],
    ],
  ),
  talk(
    'dialog_desert_house_rack',
    ['Doravi', 'Rirov'],
    [
      ['Hakim_happy', 'Doravi_happy', 'A stall! Now I can praise things to people again!'],
      ['Doravi_happy', 'Hakim_wink', 'And then tell them the truth?'],
      ['Hakim_wink', 'Doravi_surprised', 'That costs extra.'],
    ],
  ),
  talk(
    'dialog_desert_house_after_group_19_part_1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Hakim_calm', "The yard is ready for guests! We've invited one!"],
      ['Hakim_surprised', 'Rirov_calm', 'You did what? My turban! How does it sit?'],
    ],
  ),
  talk(
    'dialog_desert_house_after_group_19_part_2',
    ['Doravi', 'Rirov', 'Sheikh'],
    [
      ['Sheikh_surprised', 'Hakim_calm', 'You have built a step for short legs.'],
      ['Hakim_calm', 'Sheikh_sad', 'It came with the house.'],
      ['Rirov_thinking', 'Sheikh_surprised', 'Sheikh, what did you hold behind your back, ten years ago, on his birthday?'],
    ],
  ),
  talk(
    'dialog_desert_house_truth',
    ['Doravi', 'Rirov', 'Sheikh'],
    [
      ['Sheikh_surprised', 'Hakim_surprised', 'His present. The falcon. I hid it so well that... By my beard!'],
      ['Hakim_surprised', 'Sheikh_sad', 'You searched my bags for my own birthday present?'],
      ['Sheikh_sad', 'Hakim_calm', 'I am nobody. Nobody could find it. I have lost ten years and a friend.'],
      ['Hakim_calm', 'Sheikh_surprised', 'What a beautiful apology. It came late. Sit down.'],
    ],
  ),
  talk(
    'dialog_desert_house_where_statue',
    ['Doravi', 'Rirov', 'Hakim'],
    [
      ['Doravi_thinking', 'Sheikh_thinking', 'Where did you stand? What did you hold?'],
      ['Sheikh_thinking', 'Doravi_surprised', 'I held... a brush. I was combing the camel!'],
      ['Rirov_happy', 'Hakim_surprised', "It's in her old saddle. She's been lying on it since Tuesday. Hence the face."],
      ['Hakim_love', 'Sheikh_love', 'Happy birthday to me! Come, old fool, show me how one hides a thing properly.'],
    ],
  ),
  talk('dialog_desert_house_lighting', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "Now there's light in the yard! And who's giggling behind the house?"],
    ['Rirov_happy', 'Doravi_happy', "Two headdresses. Both crooked. They've been told."],
  ]),
  talk(
    'dialog_desert_house_end',
    ['Doravi', 'Rirov', 'Hakim'],
    [
      ['Hakim_happy', 'Sheikh_happy', 'Dates, silk, and a golden falcon that is not for sale! Eat, everybody!'],
      ['Sheikh_love', 'Hakim_happy', 'Tomorrow we ride to market. She carries us both again, if I breathe in.'],
      ['Doravi_love', 'Rirov_happy', "Look at the camel! Now she's smiling!"],
      ['Rirov_calm', 'Hakim_surprised', "She's eaten the basket."],
    ],
  ),
  talk('dialog_room22_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'The shelves are full! And somebody has lit a fire in the kitchen!'],
    ['Rirov_happy', 'Doravi_happy', "I can smell lamb. I'd like to be a guest now."],
  ]),
  talk(
    'dialog_desert_house_next_room',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', 'A whole house, and a whole friendship!'],
      ['Rirov_calm', 'Doravi_happy', 'The house was easier. It stayed where we put it.'],
      ['Sheikh_happy', 'Doravi_happy', 'A man called Cheng bought my old spoons. He asked who builds homes that make one stay.'],
      ['Rirov_thinking', 'Sheikh_calm', "What's the matter with his?"],
      ['Sheikh_calm', 'Rirov_surprised', 'He has lived there for six years, and has not unpacked.'],
    ],
  ),
];
