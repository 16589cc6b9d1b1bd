import { talk } from './form/talk';

/**
 * Doravi has plaster in her hair and an evening for herself. Rirov says that he has planned nothing.
 * Joke: she can't look at anything without thinking of a building site, not even at herself.
 */
export default [
  talk('dialog_makeover1_start', 'Doravi', [['Doravi_thinking', "There's a woman in the mirror with paint on her nose. I know her from somewhere."]]),
  talk('dialog_makeover1_shower', 'Doravi', [['Doravi_love', 'First the water was gray, then white, and then it was me!']]),
  talk('dialog_makeover1_do_mask', 'Doravi', [['Doravi_calm', "Clay and honey. It has to dry for ten minutes. If I laugh now, I'll get cracks."]]),
  talk('dialog_makeover1_remove_mask', 'Doravi', [['Doravi_love', "There you are! You've been under there all the time!"]]),
  talk('dialog_makeover1_underwear', 'Doravi', [['Doravi_happy', "As soft as a cloud! And no loop for a hammer. I'll get used to it."]]),
  talk('dialog_makeover1_makeup', 'Doravi', [['Doravi_thinking', "First the base, then the color. I know this! Only that a wall isn't ticklish."]]),
  talk('dialog_makeover1_hair', 'Doravi', [['Doravi_love', 'It holds! Without a single clamp!']]),
  talk('dialog_makeover1_earrings', 'Doravi', [['Doravi_happy', "They jingle when I nod. So nobody can say that I hadn't agreed."]]),
  talk('dialog_makeover1_perfume', 'Doravi', [['Doravi_love', "Jasmine. And below it, very faintly, wood glue. Yes. That's me."]]),
];
