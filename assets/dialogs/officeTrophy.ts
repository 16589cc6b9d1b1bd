import { talk } from './form/talk';

/**
 * The studio wants a place for what it has won. It has won nothing yet, and builds the shelves first.
 * In the way: a hundred boxes that nobody has opened since they moved in. Joke: what was in them.
 * In the middle: the first cup turns out to be an egg cup. At the end it stands in the best light.
 */
export default [
  talk('dialog_trophy_room_intro', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'We have another room! It was behind the boxes! And it has a case for cups!'],
    ['Rirov_calm', 'Doravi_love', 'Now we just need the cups.'],
  ]),
  talk('dialog_trophy_room_clean', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Look how much light there is! Every cup would shine here!'],
    ['Rirov_thinking', 'Doravi_wink', 'In the boxes was an egg cup. I put it in the middle. As a beginning.'],
  ]),
  talk('dialog_room15_first_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'Half of it is done, and the egg cup already looks like a champion!'],
    ['Rirov_happy', 'Doravi_happy', 'It has beaten everybody who took part.'],
  ]),
  talk('dialog_room15_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "A real hall of fame! Now let's go out there and win something!"],
    ['Rirov_calm', 'Doravi_happy', 'Or we sit down in the chair and say that we did.'],
  ]),
];
