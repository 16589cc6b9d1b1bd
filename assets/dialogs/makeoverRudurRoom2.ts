import { talk } from './form/talk';

/**
 * The invitation says: "Eight o'clock. Wear something nice." Rudur takes it as a task with conditions.
 * Joke: each piece has to prove that it's of some use.
 */
export default [
  talk('dialog_makeover_rudur2_start', 'Rudur', [['Rudur_calm', "\"Eight o'clock. Wear something nice.\" It doesn't say why. I've read the back, too."]]),
  talk('dialog_makeover_rudur2_tights', 'Rudur', [['Rudur_calm', "Not a single hole. It feels like somebody else's life."]]),
  talk('dialog_makeover_rudur2_bottom', 'Rudur', [['Rudur_happy', "It has pockets. We've reached an agreement."]]),
  talk('dialog_makeover_rudur2_top', 'Rudur', [['Rudur_thinking', "It isn't a cardigan. I've been standing here for a while, and nothing has happened."]]),
  talk('dialog_makeover_rudur2_neck', 'Rudur', [['Rudur_calm', 'It does nothing at all, and does it beautifully. Like the cat.']]),
  talk('dialog_makeover_rudur2_earrings', 'Rudur', [['Rudur_calm', 'Both weigh the same. Otherwise one walks in circles.']]),
  talk('dialog_makeover_rudur2_bracelets', 'Rudur', [['Rudur_happy', 'It rings when I do sums in the air. Now everybody will know.']]),
  talk('dialog_makeover_rudur2_shoes', 'Rudur', [['Rudur_thinking', "They make a sound when I walk. So people know that I'm coming. I had always avoided that."]]),
  talk('dialog_makeover_rudur2_bag', 'Rudur', [['Rudur_calm', "Keys, pencil, cake fork. I'm prepared for anything."]]),
  talk('dialog_makeover_rudur2_taxi', 'Rudur', [['Rudur_happy', "Slowly, please. I'm eighteen minutes early, and would like to be only ten."]]),
];
