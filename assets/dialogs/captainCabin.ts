import { talk } from './form/talk';

/**
 * William wants a cabin that shows his adventures. He wants one adventure that he needn't make up.
 * In the way: thirty trophies, of which he has bought twenty-nine. Joke: the cabin sways, Rirov is seasick.
 * In the middle: the one true trophy is the ugliest.
 * At the end it stands in the middle. Next: Kiana knows a tree that wants to be a house.
 */
export default [
  talk(
    'dialog_captain_cabin_intro',
    ['Doravi', 'Rirov'],
    [
      ['William_calm', 'Doravi_happy', 'My cabin. I won it from a sea king, at cards. The walls have been crooked ever since.'],
      ['Rirov_sad', 'William_calm', "It's moving. Is it supposed to move?"],
      ['William_happy', 'Rirov_sad', 'Only when we float, my boy. I wish for a place where a guest asks: "And what is that?"'],
    ],
  ),
  talk(
    'dialog_captain_cabin_after_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['William_surprised', 'Doravi_happy', 'I can see out of the portholes! So that is where the water is!'],
      ['Doravi_thinking', 'William_calm', 'There were price tags on your trophies, Captain!'],
      ['William_calm', 'Rirov_thinking', 'Mermaids are very good at business. I must go and look at the... sea.'],
    ],
  ),
  talk('dialog_captain_cabin_podium_decorated', 'Doravi', [
    ['Doravi_love', 'Rirov_sad', 'What a place of honor! Now it only needs something true!'],
    ['Rirov_sad', 'Doravi_happy', 'Here is something true: I should not have had the fish.'],
  ]),
  talk('dialog_room18_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the cabin is ready for visitors and for storms!'],
    ['Rirov_calm', 'Doravi_wink', "I've screwed down everything that slid. Also my cup."],
  ]),
  talk('dialog_captain_cabin_bed', 'Doravi', [
    ['Doravi_happy', 'Rirov_love', 'A bunk with a rail, so that nobody rolls out of a dream!'],
    ['Rirov_love', 'Doravi_wink', 'It rocks by itself. I take back all that I said about ships.'],
  ]),
  talk('dialog_captain_cabin_trophy', 'Doravi', [
    ['Rirov_thinking', 'Doravi_thinking', 'Behind it was something without a price tag. Half a surfboard, with a dent like a keel.'],
    ['Doravi_love', 'Rirov_happy', "The day he ran over his best friend! That's the only story he never tells right!"],
    ['Rirov_happy', 'Doravi_happy', 'Then it goes above the podium.'],
  ]),
  talk(
    'dialog_captain_cabin_carpet',
    ['Doravi', 'Rirov'],
    [
      ['William_surprised', 'Doravi_happy', 'You put that old thing in the light? I have a narwhal! I have a crown!'],
      ['Rirov_calm', 'William_sad', "And what's that?"],
      ['William_sad', 'Rirov_calm', 'That is... That was a foggy morning. I was not looking. I was alone, and then I was not.'],
      ['Doravi_love', 'William_love', "That's your best one, Captain! There's no whale in it!"],
    ],
  ),
  talk('dialog_room18_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "All done! He's given the narwhal back to the souvenir shop!"],
    ['Rirov_calm', 'Doravi_surprised', 'They gave him half of the money and asked for the story.'],
  ]),
  talk(
    'dialog_captain_cabin_next_room',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_happy', 'Doravi_happy', "A bird told me that you're free today. He exaggerates, but he can read a calendar."],
      ['Doravi_happy', 'Kiana_calm', 'What can we do for you?'],
      ['Kiana_calm', 'Rirov_surprised', "There's a tree that wants to be a house. I have a plan in nine steps. Step one is you."],
    ],
  ),
];
