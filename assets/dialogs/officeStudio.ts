import { silence, talk } from './form/talk';

/** The house greets Doravi and Rirov with a falling lamp. At the end the first client rings. */
export default [
  // Doravi takes fright as the third line begins. As the fourth does, the lamp comes loose and Rirov panics:
  // `rows` in `stories/rooms/officeStudio.ts`.
  talk('dialog_room1_new_start', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'Our studio! Look at all this room for ideas!'],
    ['Rirov_thinking', 'Doravi_calm', 'And for spiders. They seem to have signed a longer lease.'],
    ['Doravi_surprised', 'Rirov_calm', 'Rirov? Is the lamp supposed to swing like that?'],
    ['Rirov_surprised', 'Doravi_surprised', "Lamps don't swing! Nobody breathe!"],
  ]),
  talk('dialog_room1_moving_doravi', 'Doravi', [['Rirov_surprised', 'Doravi_surprised', 'Doravi is right under it! Quick, %playerName%, pull her out of there!']]),
  talk('dialog_room1_after_moving', 'Doravi', [
    ['Doravi_surprised', 'Rirov_surprised', 'It landed exactly where I was standing!'],
    ['Rirov_happy', 'Doravi_calm', 'Good news: we wanted a new lamp anyway.'],
    ['Doravi_wink', 'Rirov_happy', 'Then the old one can go first on the list of things we sweep up.'],
  ]),
  talk('dialog_room1_cleaning_1', 'Doravi', [['Doravi_happy', 'Rirov_thinking', 'First the mess moves out! Open the list and see what a broom costs.']]),
  silence('dialog_room1_cleaning_2'),
  talk('dialog_room1_items_part_1', 'Doravi', [
    ['Rirov_surprised', 'Doravi_happy', "There's a floor! All this time there was a floor!"],
    ['Doravi_thinking', 'Rirov_calm', 'Now it looks clean and a little lonely. What would make you feel at home here?'],
    ['Rirov_happy', 'Doravi_happy', "A warm floor and walls without holes. I'm easy to please."],
  ]),
  // Played only once, when the player has reached the level at which the merge board explains chests.
  talk('dialog_room0_levelUp', 'Doravi', [
    ['Doravi_happy', 'Rirov_surprised', "You've reached a new level! Something has arrived for you at the boxes. Go and have a look!"],
  ]),
  talk('dialog_room1_items_part_2', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'New walls and a ceiling that stays up! I could hug them!'],
    ['Rirov_calm', 'Doravi_surprised', "I did. They're still wet."],
    ['Doravi_wink', 'Rirov_calm', 'It shows. Now we need something to sit on, so you can dry.'],
  ]),
  talk('dialog_room1_items_part_3', 'Doravi', [
    ['Rirov_love', 'Doravi_happy', "A sofa! I'll just test it. For an hour. For quality."],
    ['Doravi_thinking', 'Rirov_love', "Clients will sit here, Rirov. And they'll want to see our faces, not your socks."],
    ['Rirov_calm', 'Doravi_surprised', 'These are my good socks.'],
  ]),
  talk('dialog_room1_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', "Half of the studio is done! We're half a real company!"],
    ['Rirov_thinking', 'Doravi_happy', "Then I'll take half a day off. No? Worth a try."],
  ]),
  // Ravadu, their neighbor, appears as the third line begins, and is gone when the tenth does: `rows` in
  // `stories/scenes/officeStudio.ts`.
  talk('dialog_room1_first_tasks_reward_part_2', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'Was that the doorbell? We have a doorbell?'],
    ['Rirov_thinking', 'Doravi_surprised', 'We do now. I thought it was a light switch.'],
    ['Ravadu_happy', 'Doravi_surprised', "Hello, hello! I'm Ravadu. I heard a crash, a scream and singing, and I thought: artists!"],
    ['Doravi_happy', 'Ravadu_happy', 'Designers! The singing was Rirov and a vacuum cleaner.'],
    ['Ravadu_calm', 'Doravi_calm', 'Even better. I know people with large houses and no taste at all.'],
    ['Doravi_surprised', 'Ravadu_calm', "And you'd send them to us?"],
    ['Ravadu_wink', 'Doravi_surprised', "As soon as there's a soft carpet. Famous people faint so easily."],
    ['Doravi_thinking', 'Ravadu_happy', 'Famous people? How famous?'],
    ['Ravadu_happy', 'Doravi_happy', "Finish your studio, my dears. Then we'll talk. Ta-ta!"],
    ['Rirov_surprised', 'Doravi_happy', 'He took my sandwich. He shook my hand, and then it was gone.'],
    ['Doravi_wink', 'Rirov_surprised', "For a famous client I'd give him the whole fridge. Back to work!"],
  ]),
  talk('dialog_room1_second_tasks_reward', 'Doravi', [
    ['Rirov_happy', 'Doravi_love', "It's finished! It looks like the pictures in our heads!"],
    ['Doravi_happy', 'Rirov_happy', 'Better. In my head there was still a ladder in the way.'],
  ]),
  talk('dialog_40_firstclient', 'Doravi', [
    ['Rirov_surprised', 'Doravi_surprised', 'The phone is ringing! Our phone! What do people say into phones?'],
    ['Doravi_happy', 'Rirov_surprised', 'Give it to me! Yes? A garden? For an actress? THE actress?'],
    ['Rirov_thinking', 'Doravi_happy', 'Ask her if she has a lamp that swings.'],
    ['Doravi_wink', 'Rirov_happy', "We'll be there tomorrow! Get the journal, Rirov: our first client goes on page one!"],
  ]),
];
