import { talk } from './form/talk';

/**
 * Rudur has two hours, sixteen curlers and an invitation without a reason.
 * Joke: she does it by the numbers, and one curler is missing until the end.
 */
export default [
  talk('dialog_makeover_rudur1_start', 'Rudur', [['Rudur_thinking', 'Curlers, old glasses, and a look like an unpaid bill. I have two hours. That will do.']]),
  talk('dialog_makeover_rudur1_curlers', 'Rudur', [['Rudur_calm', "Sixteen went in. Fifteen came out. We'll see."]]),
  talk('dialog_makeover_rudur1_remove_glasses', 'Rudur', [['Rudur_happy', 'Without glasses the whole room is a watercolor. Nobody in it needs tidying.']]),
  talk('dialog_makeover_rudur1_shower', 'Rudur', [['Rudur_calm', 'Seven minutes, thirty-eight degrees, one verse. The tiles will keep it to themselves.']]),
  talk('dialog_makeover_rudur1_mask', 'Rudur', [['Rudur_thinking', '"Leave on for ten minutes and relax." I relaxed for four. What does one do with the rest?']]),
  talk('dialog_makeover_rudur1_remove_mask', 'Rudur', [['Rudur_surprised', "There was somebody under there who isn't tired. Good evening."]]),
  talk('dialog_makeover_rudur1_underwear', 'Rudur', [['Rudur_calm', "Comfortable. That's all that will be said about it."]]),
  talk('dialog_makeover_rudur1_makeup', 'Rudur', [['Rudur_thinking', 'Left and right are equal. I checked it with a ruler.']]),
  talk('dialog_makeover_rudur1_hair', 'Rudur', [['Rudur_happy', "It falls as it likes. I've given my permission. Ah. And here's number sixteen."]]),
  talk('dialog_makeover_rudur1_new_glasses', 'Rudur', [['Rudur_love', "Now I can see myself. I'd expected it to be worse."]]),
  talk('dialog_makeover_rudur1_perfume', 'Rudur', [['Rudur_happy', 'Bergamot, with a little coffee. The coffee was there before.']]),
];
