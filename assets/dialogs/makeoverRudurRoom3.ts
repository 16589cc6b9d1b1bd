import { talk } from './form/talk';

/**
 * Rudur comes too early to a party, and doesn't know that it is for her own birthday. Nothing is ready, so
 * she helps.
 * Joke: she takes every hint for a coincidence. The letters on the ten plates are meant for "Happy Rudur",
 * and she sorts them alphabetically.
 */
export default [
  talk('dialog_makeover_rudur3_start', 'Rudur', [['Rudur_thinking', "Ten minutes early. Nobody is here. There isn't even a table."]]),
  talk('dialog_makeover_rudur3_waiting', 'Rudur', [['Rudur_calm', "I have waited nicely for four minutes. Now I'm going to help."]]),
  talk('dialog_makeover_rudur3_table', 'Rudur', [['Rudur_calm', 'The table stands. Somebody is going to be very happy tonight. I wonder who.']]),
  talk('dialog_makeover_rudur3_chairs', 'Rudur', [['Rudur_thinking', 'On the list it says: "Best chair: for her." Poor thing. Everybody will look at her.']]),
  talk('dialog_makeover_rudur3_cloth', 'Rudur', [['Rudur_calm', 'Three creases. Two. None.']]),
  talk('dialog_makeover_rudur3_garland', 'Rudur', [['Rudur_happy', "I've hung it up the way I would like it. She'll never know."]]),
  talk('dialog_makeover_rudur3_flowers', 'Rudur', [['Rudur_love', 'My favorite flowers. What a coincidence. She has taste.']]),
  talk('dialog_makeover_rudur3_candles', 'Rudur', [['Rudur_thinking', "I've counted the candles. We're the same age. I should like to meet her."]]),
  talk('dialog_makeover_rudur3_dishes', 'Rudur', [['Rudur_calm', "There was a cookie letter on each plate, all mixed up. Now they're in order: ADHPPRRUUY."]]),
  talk('dialog_makeover_rudur3_drinks', 'Rudur', [['Rudur_happy', "Everything is ready. Now I'll go outside and arrive. Nobody must know that I was here."]]),
];
