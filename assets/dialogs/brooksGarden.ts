import { talk } from './form/talk';

/**
 * Ravadu wants his garden back. He wants a certain lady to walk past it again on Fridays.
 * In the way: eleven years of ivy, behind which he hid his piano. Joke: what Rirov pulls out of it, and his swan.
 * In the middle: he stopped playing because she took another way home. She did so because he hadn't answered
 * her letter, which was found in `ravaduTrophyRoom`.
 * At the end he plays the waltz, and she stands still on the other side of the hedge. Next: he gives Doravi a
 * key, and wants no questions.
 */
export default [
  talk('dialog_brooks_garden_beginning_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', "Ravadu? Hello! We're here! At least, I think that we are!"],
    ['Rirov_thinking', 'Doravi_wink', "I've found the bell. I pressed it, and it pulled in its horns."],
  ]),
  talk(
    'dialog_brooks_garden_beginning_part2',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_happy', 'My dears! Straight on past the roses, and then left at the pond!'],
      ['Rirov_thinking', 'Ravadu_sad', 'Which roses? Which pond?'],
      ['Ravadu_sad', 'Doravi_love', 'They were here. On Fridays half the town used to sit on this lawn.'],
    ],
  ),
  talk(
    'dialog_brooks_garden_talking',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_calm', 'Ravadu_calm', 'Why did you let it all grow over?'],
      ['Ravadu_calm', 'Doravi_calm', "On Fridays I played the piano. A certain lady used to stop at the hedge. Then she didn't."],
      ['Rirov_thinking', 'Ravadu_sad', 'Since the Friday of the letter.'],
      ['Ravadu_sad', 'Doravi_love', "I know that now. I thought she'd had enough of the waltz. Excuse me, my dears."],
    ],
  ),
  talk('dialog_brooks_garden_thickets', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', 'The thicket is cut. I found a deck chair, a straw hat and the way out.'],
    ['Doravi_happy', 'Rirov_thinking', "And there's a hedge! Straight as a ruler, deep down inside!"],
  ]),
  talk('dialog_brooks_garden_hedge', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', "The hedge is a hedge again! And look, there's a pond behind it!"],
    ['Rirov_thinking', 'Doravi_love', "There's a gap at the street end. At the height of a lady's hat."],
  ]),
  talk('dialog_brooks_garden_pond_water', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'You can see right down to the bottom!'],
    ['Rirov_calm', 'Doravi_happy', 'There were sixty tennis balls in there. They all say "Philippa".'],
  ]),
  talk('dialog_brooks_garden_path_cleaning', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', "There's a path under the leaves! Where does it go?"],
    ['Rirov_thinking', 'Doravi_thinking', 'To that hill of ivy at the back. The stones are worn. Somebody used to go there every day.'],
  ]),
  talk('dialog_brooks_garden_pond_flowers', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Water lilies! And look, the first dragonfly!'],
    ['Rirov_calm', 'Doravi_love', "She has sat down on my hammer. I'm not moving before evening."],
  ]),
  talk('dialog_brooks_garden_fountain', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'What a fountain! It only needs water!'],
    ['Rirov_calm', 'Doravi_wink', "I know the feeling. It's half past twelve."],
  ]),
  talk('dialog_brooks_garden_fishes', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', "It's running, and they're swimming! Let's name this one! He's quiet, and always near the food."],
    ['Rirov_thinking', 'Doravi_wink', "I can't think of anything."],
    ['Doravi_wink', 'Rirov_calm', 'Rirov the Second!'],
  ]),
  talk(
    'dialog_brooks_garden_ivy',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Ravadu_surprised', "There's a pavilion under the ivy! With windows on all sides!"],
      ['Ravadu_love', 'Doravi_love', "That's where I used to sit. Windows open, Fridays at six. Always the same waltz."],
      ['Rirov_calm', 'Ravadu_happy', 'Second place.'],
      ['Ravadu_happy', 'Rirov_love', "You remember things, my dear. It's a little frightening."],
    ],
  ),
  talk('dialog_room53_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the garden has been found!'],
    ['Rirov_calm', 'Doravi_happy', "I've lost both gloves in the other half. We'll get there."],
  ]),
  talk('dialog_brooks_garden_alcove', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', 'The pavilion has its roof back! You could give a concert in it!'],
    ['Rirov_thinking', 'Doravi_love', 'If you sit here, you look straight through that gap in the hedge.'],
  ]),
  talk('dialog_brooks_garden_piano', 'Doravi', [
    ['Rirov_sad', 'Doravi_sad', "Here's his piano. A family of mice lives in the low notes."],
    ['Doravi_sad', 'Rirov_calm', 'Can you repair it?'],
    ['Rirov_calm', 'Doravi_sad', 'It has put out a leaf. I think that it would rather be a tree again.'],
  ]),
  talk('dialog_brooks_garden_new_piano_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "The new one is here! Listen! Plink! Plonk! It's in tune!"],
    ['Rirov_calm', 'Doravi_love', 'It is.'],
  ]),
  talk('dialog_brooks_garden_new_piano_part2', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', "We'll give him a concert! On Friday, at six!"],
    ['Rirov_thinking', 'Doravi_wink', "And who's going to play?"],
    ['Doravi_wink', 'Rirov_calm', "He is! He just doesn't know it yet!"],
  ]),
  talk('dialog_brooks_garden_trees', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "New trees! They'll give shade to the audience!"],
    ['Rirov_calm', 'Doravi_happy', "In ten years. On Friday we'll hand out hats."],
  ]),
  talk('dialog_brooks_garden_path', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', 'The new path goes from the gate to the piano. You can also walk on it in high heels.'],
    ['Doravi_surprised', 'Rirov_calm', 'How do you know that?'],
    ['Rirov_calm', 'Doravi_love', "Amber's boots were still on the shelf. I practiced after dark."],
  ]),
  talk('dialog_brooks_garden_bushes', 'Doravi', [
    ['Rirov_happy', 'Doravi_thinking', "I cut this one myself. Freehand. It's a swan."],
    ['Doravi_thinking', 'Rirov_calm', "It's a teapot!"],
    ['Rirov_calm', 'Doravi_wink', "It's a swan that is pouring tea."],
  ]),
  talk('dialog_brooks_garden_statues', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'They look at each other! Before, they always looked past each other!'],
    ['Rirov_calm', 'Doravi_love', "It was only a hand's breadth. I turned the left one a little. He was very stubborn."],
  ]),
  talk('dialog_brooks_garden_benches', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Friday, six o'clock! He's playing! The whole waltz!"],
    ['Rirov_calm', 'Doravi_surprised', "There's a hat at the gap in the hedge. It has stopped."],
    ['Doravi_love', 'Rirov_happy', "It's staying until the last note! And now it's clapping!"],
    ['Rirov_happy', 'Doravi_love', 'With gloves on.'],
    ['Doravi_happy', 'Rirov_thinking', 'And he has given me a key! "Top floor, my dears. No questions." And he blushed!'],
  ]),
  talk('dialog_room53_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Lamps, a bench, sixty chairs! I've invited everybody he knows!"],
    ['Rirov_calm', 'Doravi_surprised', "That's four thousand."],
  ]),
];
