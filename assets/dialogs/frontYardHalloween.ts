import { talk } from './form/talk';

/**
 * Doravi wants the scariest yard in the street. Rirov wants to come home without screaming.
 * In the way: he is frightened by everything that he has built himself. Joke: his soup never reaches the house.
 * At the end he frightens her, once, by accident.
 */
export default [
  talk('dialog_halloween_decorate_windows', 'Doravi', [
    ['Doravi_love', 'Rirov_surprised', 'Do you see it? The windows are looking at us!'],
    ['Rirov_surprised', 'Doravi_happy', "I saw it from the gate. I've left the soup there."],
  ]),
  talk('dialog_halloween_signboard', 'Doravi', [
    ['Rirov_surprised', 'Doravi_surprised', 'Aaah!'],
    ['Doravi_surprised', 'Rirov_calm', "That's the sign. You hung it up yourself, ten minutes ago!"],
    ['Rirov_calm', 'Doravi_happy', 'You forget a lot in ten minutes.'],
  ]),
  talk('dialog_halloween_decorate_garage', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Goosebumps! From a garage! Who wants to park first?'],
    ['Rirov_thinking', 'Doravi_wink', 'The truck says that it likes to sleep outside.'],
  ]),
  talk('dialog_halloween_garland', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'It glows! Now only the costumes are missing!'],
    ['Rirov_calm', 'Doravi_surprised', "I'm going as a man with soup. I have the soup again. Almost."],
  ]),
  talk('dialog_halloween_complete', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'I jumped! You got me! With a sneeze!'],
    ['Rirov_happy', 'Doravi_love', "It wasn't planned. It's the pumpkins. Happy Halloween."],
  ]),
];
