import { talk } from './form/talk';

/**
 * Cheng wants a café for cats that have no home. He wants to be quick enough this time.
 * In the way: that he can't say so. Joke: how he describes his guests.
 * In the middle: once he found a cat in a box, and thought for so long that the box was empty.
 * At the end he says a word without looking for it. Next: Amber stands at the window with a key and three lipsticks.
 */
export default [
  talk('Cat_Cafe_beginning', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', 'Only an address, and an empty café! What on earth does he want here?'],
    ['Rirov_thinking', 'Doravi_thinking', 'There\'s a list on the door. "Low shelves. High shelves. No bells. Patience."'],
  ]),
  talk(
    'Cat_Cafe_Trash',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_happy', 'Doravi_happy', 'Good morning. I happened to be... standing here.'],
      ['Doravi_happy', 'Cheng_thinking', 'The trash is out! And who will come here?'],
      ['Cheng_thinking', 'Rirov_thinking', 'Guests.'],
      ['Rirov_thinking', 'Cheng_calm', 'What sort of guests?'],
      ['Cheng_calm', 'Rirov_thinking', 'Short ones.'],
    ],
  ),
  talk(
    'Cat_Cafe_Old_Decor1',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Cheng_calm', 'The old decoration is out. There was a stuffed swordfish on the wall.'],
      ['Cheng_calm', 'Doravi_thinking', 'A pity. But my guests would have taken it for the menu.'],
    ],
  ),
  talk(
    'Cat_Cafe_Repair',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Cheng_calm', 'The floor is done, the walls are done. But your plan has a bridge up there! Under the ceiling!'],
      ['Cheng_calm', 'Rirov_thinking', 'They like to look down on people. In a friendly way.'],
    ],
  ),
  talk('Cat_Cafe_Old_Decor2', 'Doravi', [
    ['Doravi_thinking', 'Cheng_calm', 'Cheng! Twelve cushions, no chairs, and a flap in the door! Who is coming?'],
    ['Cheng_thinking', 'Doravi_thinking', 'That is a question for a cup of tea.'],
    ['Doravi_wink', 'Cheng_sad', "That's the fifth cup!"],
  ]),
  talk(
    'Cat_Cafe_Listen_Truth',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_sad', 'Doravi_calm', 'It was raining. A box stood in the market, and an ear looked out of it.'],
      ['Cheng_sad', 'Doravi_calm', 'I wondered what would be the right thing to do. When I knew, the box was empty.'],
      ['Doravi_love', 'Cheng_calm', "So it's a café for cats without a home!"],
      ['Cheng_love', 'Rirov_love', 'With a door that never quite closes. Next time I should like to be quicker.'],
    ],
  ),
  talk('Cat_Cafe_Curtain', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Shelves, a plant, and curtains down to the floor!'],
    ['Rirov_thinking', 'Doravi_wink', "They'll be climbed."],
    ['Doravi_wink', 'Cheng_thinking', 'I know somebody who can try that out! She lives behind our garage! Wait here!'],
  ]),
  talk(
    'Cat_Cafe_Carpet',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_love', 'Rirov_calm', 'She is...'],
      ['Rirov_calm', 'Cheng_love', "Small, soft, and she's standing on your shoe."],
      ['Cheng_love', 'Doravi_love', '...here.'],
    ],
  ),
  talk('dialog_room64_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_surprised', 'Half of it is ready! And look who has come along with me!'],
    ['Rirov_surprised', 'Doravi_happy', "She didn't knock. She doesn't look as if she ever would."],
  ]),
  talk(
    'Cat_Cafe_Cat_Seats',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_calm', 'Twelve soft cushions! Which one does she like best?'],
      ['Rirov_calm', 'Cheng_love', 'The box that they came in.'],
      ['Cheng_love', 'Doravi_happy', 'I understand her. I lived out of eighty.'],
    ],
  ),
  talk(
    'Cat_Cafe_Climbing',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_happy', "She's right at the top already! The cat tree is a success!"],
      ['Rirov_happy', 'Cheng_happy', "She's looking at us as if we were late with the rent."],
    ],
  ),
  talk(
    'Cat_Cafe_Human_Places',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_calm', 'And here people can sit, too!'],
      ['Rirov_calm', 'Cheng_calm', 'She has tested all the chairs. We get the hard one.'],
      ['Cheng_calm', 'Rirov_calm', 'That seems fair.'],
    ],
  ),
  talk(
    'Cat_Cafe_Toys',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Cheng_love', 'Look how she jumps!'],
      ['Cheng_love', 'Rirov_calm', 'I have been watching her for forty minutes. I had an appointment.'],
      ['Rirov_calm', 'Doravi_love', "So had we. I think it was lunch. I can't remember."],
    ],
  ),
  talk(
    'Cat_Cafe_Counter',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_sad', 'Cheng_calm', 'The toy is lying there, and she only looks at the door!'],
      ['Cheng_calm', 'Rirov_calm', 'She is not waiting for a toy.'],
      ['Rirov_calm', 'Cheng_surprised', 'Somebody should take her home with him. Just for tonight.'],
      ['Cheng_surprised', 'Doravi_love', 'I have four hundred vases.'],
      ['Rirov_love', 'Cheng_love', "She'll be careful with you."],
    ],
  ),
  talk(
    'Cat_Cafe_Menu',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_calm', 'Doravi_thinking', 'Fourteen kinds of coffee. Cross out eleven. Nobody wants to choose with a cat on his lap.'],
      ['Rudur_thinking', 'Rirov_thinking', 'And where is this cat?'],
      ['Rirov_thinking', 'Rudur_wink', "At Cheng's. For one night. That was on Monday."],
    ],
  ),
  talk(
    'Cat_Cafe_Food',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Rirov_thinking', 'Two trays. Salmon cream for the guests. Salmon cream for the cats. Please never mix them up.'],
      ['Rirov_thinking', 'Doravi_surprised', 'Which one is for the guests?'],
      ['Cheng_calm', 'Rirov_surprised', 'The left one.'],
      ['Rirov_calm', 'Doravi_wink', 'Then I can recommend the right one.'],
    ],
  ),
  talk(
    'Cat_Cafe_Counter_Decor_Part1',
    ['Doravi', 'Rirov', 'Rudur'],
    [
      ['Rudur_happy', 'Cheng_sad', 'She is sitting on my sums. I could take her. I have a bed with seven rungs.'],
      ['Cheng_sad', 'Rudur_calm', 'That would be very... sensible.'],
      ['Rirov_thinking', 'Doravi_thinking', 'Everybody is being sensible, and nobody looks happy. Only the cat.'],
    ],
  ),
  talk(
    'Cat_Cafe_Counter_Decor_Part2',
    ['Doravi', 'Rirov', 'Rudur'],
    [
      ['Rudur_thinking', 'Cheng_calm', 'Where does she sleep at your place?'],
      ['Cheng_calm', 'Rudur_thinking', "In the oldest vase. I sit beside it, so that she needn't be alone when she wakes up."],
      ['Rudur_love', 'Cheng_surprised', 'Then she has somebody. Whose cat is she, Cheng?'],
      ['Cheng_love', 'Rudur_love', 'Mine.'],
      ['Doravi_surprised', 'Rirov_love', "He said it at once! He didn't even look for it!"],
    ],
  ),
  talk(
    'Cat_Cafe_End',
    ['Doravi', 'Rirov', 'Rudur'],
    [
      ['Doravi_happy', 'Cheng_love', "The café is open, and every cushion is taken! What's her name, by the way?"],
      ['Cheng_love', 'Doravi_happy', 'Thursday.'],
      ['Rudur_calm', 'Cheng_love', 'Why Thursday?'],
      ['Cheng_love', 'Rudur_surprised', 'That is when you come to inspect the coffee.'],
      ['Doravi_love', 'Rirov_calm', 'And four cats have already gone home with somebody!'],
      ['Rirov_calm', 'Doravi_happy', 'One man has come back twice. He only says hello to the one on the left.'],
      ['Rirov_thinking', 'Doravi_wink', 'Amber is knocking on the window. She has three lipsticks and a key.'],
    ],
  ),
  talk('dialog_room64_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "We're open! Is there anybody at the door?"],
    ['Rirov_calm', 'Doravi_happy', "Not at the door. At the flap. They're lining up."],
  ]),
];
