import { talk } from './form/talk';

/**
 * Amber wants a bath that gets applause. She wants to be seen without her make-up, and liked.
 * In the way: a bathroom in which she has hidden every bad review. Joke: who is in the bath? (boots, Doravi)
 * In the middle: it is Doravi who needs the bath.
 * At the end Amber goes out without make-up, and is greeted by her name. Next: a family of painters.
 */
export default [
  // Amber leaves as the eighth line begins: `rows` in `stories/rooms/richladyBathroom.ts`.
  talk(
    'dialog_room4_entrance',
    ['Doravi', 'Rirov'],
    [
      ['Amber_happy', 'Doravi_surprised', 'Welcome to the smallest stage of my career! I sing here. The tiles are very honest.'],
      ['Rirov_thinking', 'Amber_calm', 'Two of them have left.'],
      ['Amber_wink', 'Rirov_surprised', 'In the second verse. One gets used to it.'],
      ['Doravi_happy', 'Amber_happy', 'What should it feel like in here? Close your eyes and tell me!'],
      ['Amber_calm', 'Doravi_love', 'Like after the last curtain. Warm, quiet, and nobody wants anything.'],
      ['Rirov_calm', 'Amber_surprised', 'There are boots in the bathtub.'],
      ['Amber_surprised', 'Rirov_calm', 'I wondered where I had taken them off. I was somebody else that evening.'],
      ['Amber_happy', 'Doravi_happy', 'Do what you like, my darlings. Only leave me a mirror that lies a little!'],
      ['Doravi_love', 'Rirov_calm', 'A bath like the end of a play! Rirov, I know exactly how!'],
      ['Rirov_calm', 'Doravi_happy', 'I know exactly where to put the boots. Back on the shelf, and the shelf outside.'],
    ],
  ),
  talk('dialog_room4_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Half done! It already smells of soap and not of theater!'],
    ['Rirov_thinking', 'Doravi_surprised', 'Behind the old cabinet were newspapers. Only the bad reviews. She kept them all.'],
  ]),
  talk('dialog_room4_first_tasks_reward_continued', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Look at this tub! I could just... measure how deep it is. From inside.'],
    ['Rirov_calm', 'Doravi_surprised', "You've measured it three times since lunch."],
  ]),
  // Rirov leaves as the fourth line begins: `rows` in `stories/rooms/richladyBathroom.ts`.
  talk('dialog_room4_bath_scene_part_1', 'Doravi', [
    ['Doravi_sad', 'Rirov_calm', 'All the lamps are on. And I have paint behind both ears.'],
    ['Rirov_thinking', 'Doravi_surprised', 'A good designer tests what she builds. With hot water.'],
    ['Doravi_surprised', 'Rirov_wink', "I couldn't! Could I? She's out until six..."],
    ['Rirov_wink', 'Doravi_love', "I'll be in the garden with the gnome. We have a lot to be silent about."],
  ]),
  talk('dialog_room4_bath_scene_part_2', 'Doravi', [['Doravi_love', 'It runs! And it is warm! Now only the candles are missing, for... safety.']]),
  talk('dialog_room4_bath_scene_part_3', 'Doravi', [['Doravi_happy', 'Six candles, no client, nobody on a ladder. Five minutes. Ten at most!']]),
  // Amber walks in on Doravi as the second line begins. When the tenth does, Doravi is out of the tub: `rows`
  // in `stories/scenes/richladyBathroom.ts`.
  talk('dialog_room4_bath_scene_part_4', 'Doravi', [
    ['Doravi_love', 'La la, the tiles are honest, la la... I should do this for a living!'],
    ['Amber_surprised', 'Doravi_surprised', 'There is somebody in my bath! And she sings in my key!'],
    ['Doravi_surprised', 'Amber_surprised', 'Amber! I was testing! The water! And the, the bubbles!'],
    ['Amber_calm', 'Doravi_sad', 'And? What do they say?'],
    ['Doravi_sad', 'Amber_calm', 'That I should have asked. I am so sorry.'],
    ['Amber_happy', 'Doravi_surprised', 'In eleven years you are the first guest who made herself at home here.'],
    ['Doravi_calm', 'Amber_calm', "You aren't angry?"],
    ['Amber_wink', 'Doravi_happy', "I'm only hurt that you stopped before the second verse."],
    ['Amber_happy', 'Doravi_calm', "Here's my best towel. I'll turn around and count to ten, like in a bad comedy."],
    ['Doravi_happy', 'Amber_happy', 'I found your reviews behind the cabinet. You kept the wrong ones.'],
    ['Amber_love', 'Doravi_love', 'Then write me a new one, darling. Three words, and hang it over the tub.'],
  ]),
  talk('dialog_room4_second_tasks_reward', 'Doravi', [
    ['Rirov_happy', 'Doravi_love', 'All done. The tiles stayed up for a whole song. I listened at the door.'],
    ['Doravi_wink', 'Rirov_surprised', 'That was me.'],
  ]),
  talk(
    'dialog_room4_offer_next_room',
    ['Doravi', 'Rirov'],
    [
      ['Amber_love', 'Doravi_happy', 'I came down without makeup today, and the postman said: "Good morning, Amber."'],
      ['Rirov_calm', 'Amber_happy', 'What does he usually say?'],
      ['Amber_happy', 'Rirov_calm', 'He claps. Now, a friend needs you: Annette. Three people, one garden, and paint on all of it.'],
    ],
  ),
];
