import { talk } from './form/talk';

/**
 * Rirov has planned the whole evening, and denies it.
 * Joke: how it all came about by chance.
 */
export default [
  talk('dialog_makeover3_intro', 'Doravi', [
    ['Doravi_happy', 'Rirov_surprised', 'You here? By chance?'],
    ['Rirov_calm', 'Doravi_happy', 'I was just passing. In a jacket.'],
    ['Doravi_wink', 'Rirov_love', 'And the table for two?'],
    ['Rirov_love', 'Doravi_love', 'It was passing, too.'],
  ]),
  talk('dialog_makeover3_food', 'Doravi', [['Rirov_love', 'Doravi_happy', "You look so... It's hot. The soup. I mean the soup."]]),
  talk('dialog_makeover3_drink', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'What shall we drink to?'],
    ['Rirov_thinking', 'Doravi_happy', 'To the lamp.'],
    ['Doravi_happy', 'Rirov_love', 'To which one?'],
    ['Rirov_love', 'Doravi_love', 'To the one that missed you.'],
  ]),
  talk('dialog_makeover3_candles', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "Candles! And you really haven't planned this?"],
    ['Rirov_calm', 'Doravi_wink', "It's a power outage. It only affects this table."],
  ]),
  talk('dialog_makeover3_flowers', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'And flowers!'],
    ['Rirov_calm', 'Doravi_love', 'They grow here. In the vase.'],
  ]),
  talk('dialog_makeover3_garland', 'Doravi', [
    ['Doravi_wink', 'Rirov_calm', 'And this garland over our heads?'],
    ['Rirov_calm', 'Doravi_wink', 'The waiter hangs one up every Thursday.'],
    ['Doravi_wink', 'Rirov_surprised', 'Today is Friday!'],
    ['Rirov_thinking', 'Doravi_love', "He's a little behind."],
  ]),
  talk('dialog_makeover3_gift', 'Doravi', [
    ['Rirov_thinking', 'Doravi_surprised', "I've found something in my jacket. It has your name on it. I've by no means..."],
    ['Doravi_love', 'Rirov_love', '...planned it. I know.'],
  ]),
];
