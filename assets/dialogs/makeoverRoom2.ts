import { talk } from './form/talk';

/**
 * Doravi dresses for an evening by the river. Rirov has invited her, and says that it's nothing.
 * Joke: what one wears to nothing at all.
 */
export default [
  talk('dialog_makeover2_intro', 'Doravi', [['Doravi_thinking', '"Eight o\'clock by the river. It\'s nothing." What does one wear to nothing?']]),
  talk('dialog_makeover2_bottom', 'Doravi', [['Doravi_happy', "It feels right when I turn around! I've turned around five times!"]]),
  talk('dialog_makeover2_tshirt', 'Doravi', [['Doravi_love', 'I once painted a door in this color. People kept going through it just like that.']]),
  talk('dialog_makeover2_top', 'Doravi', [['Doravi_thinking', "Otherwise there's a tape measure around my neck. This is lighter. It can't measure, though."]]),
  talk('dialog_makeover2_bracelet', 'Doravi', [['Doravi_happy', "It slides when I point at things. I point a lot. It's going to be a lively evening."]]),
  talk('dialog_makeover2_shoes', 'Doravi', [['Doravi_thinking', "You can't climb a ladder in them. I tried. But for three rungs I was a queen."]]),
  talk('dialog_makeover2_bag', 'Doravi', [['Doravi_happy', 'A handkerchief, a lipstick, and a very small hammer. You never know.']]),
  talk('dialog_makeover2_taxi', 'Doravi', [['Doravi_love', "To the river, please! There's nothing going on there, and I mustn't be late!"]]),
];
