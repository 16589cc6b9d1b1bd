import { talk } from './form/talk';

/**
 * Amber wants her garden to be seen once more with all its lamps on. She wants to be asked to dance.
 * In the way: that she is the hostess, and famous. Joke: the garden gnome gets there first.
 * At the end everybody has danced, and the gnome applauds.
 */
export default [
  talk('dialog_garden_party_intro_in_room', 'Amber', [['Amber_happy', "Tonight my garden plays the leading part! Lamps! Cake! Music! I'll be upstairs, arriving."]]),
  talk('dialog_garden_party_discoball', 'Amber', [['Amber_love', 'How it glitters! Right up to my window! I have just bowed to a moth!']]),
  talk('dialog_garden_party_amber', 'Amber', [['Amber_happy', 'You called, and I came! Down all the steps! Did anybody see the fourth one?']]),
  talk('dialog_garden_party_dancefloor', 'Amber', [['Amber_love', 'A dance floor, under the stars! The gnome has already asked me for the first waltz.']]),
  talk('dialog_garden_party_rudur', 'Rudur', [
    ['Rudur_calm', 'Amber_happy', 'I was told that there would be cake.'],
    ['Amber_happy', 'Rudur_calm', "Darling! You're wearing a color!"],
    ['Rudur_calm', 'Amber_happy', "It's dark gray."],
  ]),
  talk('dialog_garden_party_dj_desk', 'Rudur', [
    ['Rudur_calm', 'Amber_happy', "The music is ready. I've sorted it by length."],
    ['Amber_happy', 'Rudur_happy', 'Begin with the longest, darling! Nobody leaves in the middle of a song!'],
  ]),
  talk(
    'dialog_garden_party_dance',
    ['Doravi', 'Rirov'],
    [
      ['Amber_happy', 'Rirov_surprised', "Who's going to start?"],
      ['Rirov_calm', 'Amber_happy', "Not me. I'm holding the cake."],
      ['Doravi_love', 'Rirov_love', "Then I'll hold you, and you hold the cake!"],
    ],
  ),
  talk(
    'dialog_garden_party_after_dance',
    ['Doravi', 'Rirov', 'Amber'],
    [
      ['Doravi_love', 'Amber_love', "Thank you, Amber! I can't feel my feet anymore!"],
      ['Rirov_calm', 'Amber_love', "I can feel mine. One of them is in somebody else's shoe."],
      ['Amber_love', 'Rudur_happy', "And who's applauding over there?"],
      ['Rudur_happy', 'Amber_love', "The gnome. I'd swear to it."],
    ],
  ),
];
