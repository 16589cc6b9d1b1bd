import { talk } from './form/talk';

/**
 * Rirov wants to give a party. He wants to dance with Doravi, and would rather hang up lamps.
 * In the way: his legs. Joke: his tie, which has waited for this evening since school.
 * At the end she fetches him from behind the music, and he is much better than he thought.
 */
export default [
  // Rirov appears as the second line begins: `rows` in `stories/rooms/officeParty.ts`.
  talk('dialog_party_intro_in_room', 'Rirov', [
    ['Rirov_calm', "Nobody look! I'm still tying my tie!"],
    ['Rirov_happy', 'There. It glows. Now the room only has to catch up.'],
  ]),
  talk('dialog_party_discoball', 'Rirov', [['Rirov_calm', "The disco ball is up. With eight screws. I've learned from our first lamp."]]),
  talk('dialog_party_cocktails', 'Rirov', [['Rirov_happy', 'Six cocktails, all different. I only tasted them. Five cocktails, all different.']]),
  talk('dialog_party_light', 'Rirov', [['Rirov_love', 'All the colors at once! My tie has found some friends!']]),
  talk('dialog_party_rudur', 'Rirov', [
    ['Rudur_calm', 'Rirov_happy', "I'm four minutes early. I've brought earplugs and dancing shoes."],
    ['Rirov_thinking', 'Rudur_calm', 'Which come first?'],
    ['Rudur_wink', 'Rirov_happy', 'That depends on you.'],
  ]),
  talk('dialog_party_garlands', 'Rirov', [
    ['Rudur_calm', 'Rirov_calm', 'Your garland hangs crooked.'],
    ['Rirov_calm', 'Rudur_happy', "It isn't hanging. It's dancing."],
  ]),
  talk('dialog_party_dj_desk', 'Rirov', [
    ['Rirov_thinking', 'Rudur_calm', 'Forty buttons. I know three of them.'],
    ['Rudur_calm', 'Rirov_happy', 'Which ones?'],
    ['Rirov_happy', 'Rudur_calm', 'Loud, louder, and sorry.'],
  ]),
  talk('dialog_party_treats', 'Rirov', [
    ['Rirov_love', 'Rudur_calm', "Little rolls, little sausages, little cakes. It's a feast for somebody very large."],
    ['Rudur_calm', 'Rirov_surprised', 'There was a plate of cheese as well.'],
    ['Rirov_thinking', 'Rudur_calm', 'There was.'],
  ]),
  talk('dialog_party_neon', 'Rirov', [
    ['Rudur_thinking', 'Rirov_happy', 'In this light our office is almost cozy.'],
    ['Rirov_wink', 'Rudur_happy', "Say that again. Slowly. I'm writing it down."],
  ]),
  talk('dialog_party_dancefloor', 'Doravi', [
    ['Doravi_love', 'Rirov_surprised', 'A dance floor! In our own office! Rirov, come on!'],
    ['Rirov_surprised', 'Doravi_wink', "I can't! Somebody has to look after the music!"],
    ['Rudur_wink', 'Doravi_happy', 'He has been practicing for weeks. With the coat stand. I saw them.'],
  ]),
  talk('dialog_party_dance', 'Doravi', [
    ['Doravi_love', 'Rirov_love', "I can't go on! That was the best party of my life!"],
    ['Rirov_love', 'Doravi_love', 'The coat stand never laughed.'],
    ['Rudur_happy', 'Doravi_happy', 'I danced, too. Nine minutes. My earplugs are in the punch.'],
  ]),
];
