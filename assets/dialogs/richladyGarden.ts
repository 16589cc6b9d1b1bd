import { talk } from './form/talk';

/**
 * Amber wants a garden fit for an entrance. What she wants is somebody who stays after it.
 * In the way: seven years of roses that nobody has cut. Joke: who applauds? (pigeons, the fountain, a gnome)
 * In the middle: she has been practising in front of a garden gnome, and knows what he thinks of her.
 * At the end she sits down and forgets to leave. Next: Rudur, who wants nobody at all.
 */
export default [
  talk(
    'dialog_50_actressintro',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_happy', 'Doravi_surprised', 'My dears! Among these weeds stands the greatest actress of our time.'],
      ['Rirov_thinking', 'Ravadu_calm', 'Does she know the way out?'],
      ['Ravadu_calm', 'Rirov_calm', 'Amber left the stage through the garden once. The garden kept the dress.'],
      ['Doravi_love', 'Ravadu_happy', 'I can see it! Roses, a fountain, and steps to come down slowly!'],
      ['Ravadu_wink', 'Doravi_happy', "You'll get on. I promised her a miracle by Sunday. Ta-ta!"],
    ],
  ),
  talk('dialog_51_actressintro', 'Doravi', [
    ['Rirov_surprised', 'Doravi_calm', 'Which Sunday did he mean?'],
    ['Doravi_happy', 'Rirov_calm', 'The one after we find the ground! First everything that bites or rustles has to go.'],
  ]),
  talk('dialog_55_actressintro', 'Doravi', [
    ['Doravi_surprised', 'Rirov_happy', "We've found the ground! And it's green!"],
    ['Rirov_calm', 'Doravi_happy', "And there's somebody at the window. She bowed when the last leaf was gone."],
    ['Doravi_wink', 'Rirov_calm', 'Then she needs windows worth bowing in. We begin with the front!'],
  ]),
  talk('dialog_room2_first_tasks_reward', 'Doravi', [
    ['Rirov_happy', 'Doravi_calm', 'Half a garden. The pigeons clapped when I carried the chairs in.'],
    ['Doravi_wink', 'Rirov_surprised', 'They flew away from you, Rirov.'],
  ]),
  talk(
    'dialog_room2_complete_task_group_three',
    ['Doravi', 'Rirov'],
    [
      ['Amber_happy', 'Doravi_surprised', 'I heard water, and I thought: applause! So I came down. Slowly, did you see?'],
      ['Doravi_love', 'Amber_calm', "We saw! It's your fountain. It will do that all day!"],
      ['Amber_wink', 'Doravi_happy', 'At last, an audience that never coughs. I shall go and come in again.'],
    ],
  ),
  talk('dialog_room2_flowers', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Flowers under every window! Now the house wears its best hat!'],
    ['Rirov_thinking', 'Doravi_surprised', 'The gnome has moved again. He stands where he can see her door.'],
  ]),
  talk(
    'dialog_room2_complete_task_group_seven',
    ['Doravi', 'Rirov'],
    [
      ['Amber_calm', 'Rirov_calm', 'You found my audience! This little man has seen every role I ever played.'],
      ['Rirov_thinking', 'Amber_happy', 'What does he say?'],
      ['Amber_sad', 'Doravi_surprised', 'That I was better in comedies. And that it is quiet here when the water is off.'],
      ['Doravi_happy', 'Amber_happy', 'Then he needs company! And a seat at the table, if he wipes his feet!'],
    ],
  ),
  talk('dialog_room2_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'It blooms, it splashes, and lanterns show the way to the door!'],
    ['Rirov_happy', 'Doravi_happy', 'She came down the steps, sat down, and forgot to leave again.'],
  ]),
  talk('dialog_room2_offer_next_room', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Three hours, and Amber is still sitting there. She calls it her longest scene.'],
    ['Rirov_calm', 'Doravi_surprised', 'Rudur wrote from the studio. One sentence: "I need a room without you two."'],
    ['Doravi_wink', 'Rirov_happy', "She said please with her eyes, I'm sure! Home we go!"],
  ]),
];
