import { talk } from './form/talk';

/** Dialogs that begin, connect or end timed events. They invite the player, and give no orders. */
export default [
  talk('dialog_board_game_start', 'Doravi', [
    ['Rirov_thinking', 'Doravi_happy', 'Somebody left a board game at our door. One of the pieces looks like you.'],
    ['Doravi_happy', 'Rirov_calm', 'She even has my good shoes! Clear the table, I want to play!'],
  ]),
  talk('dialog_halloween_intro', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', 'The whole street has pumpkins! And we have a garage door. It could have teeth!'],
    ['Rirov_thinking', 'Doravi_happy', 'I come home through that garden. In the dark. With soup.'],
  ]),
  talk('dialog_christmas_intro', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', "I've counted: three fir trees, one star, and nobody who can reach the top!"],
    ['Rudur_calm', 'Doravi_love', 'The lounge has a draft. Christmas has come in without asking.'],
  ]),
  talk('dialog_ny_intro', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "It's snowing! The old square could have a tree! And a sleigh! And a castle!"],
    ['Rirov_calm', 'Doravi_wink', "Let's begin with a path. Then we find out where the square is."],
  ]),
  talk('dialog_party_intro', 'Doravi', [
    ['Doravi_happy', 'Rirov_surprised', 'Tonight the studio stays open, and nobody works!'],
    ['Rirov_surprised', 'Doravi_love', 'I have a tie. I have had it since school. It glows.'],
  ]),
  talk('dialog_garden_party_intro', 'Doravi', [
    ['Amber_happy', 'Doravi_surprised', 'My garden misses applause. I thought of a hundred lamps and four people who can dance.'],
    ['Doravi_surprised', 'Amber_wink', 'Rirov and I make two!'],
    ['Amber_wink', 'Doravi_happy', 'I said: who can dance. We shall rehearse.'],
  ]),
  talk('dialog_easter_start', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Somebody has hidden eggs in the whole house! It wasn't me!"],
    ['Rirov_calm', 'Doravi_thinking', 'It was me. I wrote down where. I have hidden the list, too.'],
  ]),
  talk('dialog_swim_day_intro', 'Doravi', [
    ['Rirov_happy', 'Doravi_love', 'Thirty-one degrees. The paint dries before it leaves the pot.'],
    ['Doravi_love', 'Rirov_surprised', 'Then today is swimming day! I am already wearing it underneath!'],
  ]),
  talk('dialog_gallery_default_start', 'Doravi', [
    ['Tom_calm', 'Doravi_happy', 'The town has given me a wall. It is very white. It looks at me.'],
    ['Doravi_happy', 'Tom_happy', "Then we'll look back, all of us, and with brushes!"],
  ]),
  talk('valentine25_start', 'Doravi', [
    ['Tom_thinking', 'Doravi_surprised', 'Somebody has sent us three pictures. They are all white. There is a heart on the parcel.'],
    ['Doravi_surprised', 'Tom_happy', "They aren't white, they're covered! Give me a brush!"],
  ]),
  // Despite its name, this ends every gallery: it is said when the last picture is finished.
  talk('valentine25_complete', 'Doravi', [
    ['Doravi_love', 'Tom_calm', "Not one white spot left! I'd like to begin again."],
    ['Tom_calm', 'Doravi_happy', 'We could hang it the wrong way around. Then it is white for a while.'],
  ]),
  talk('dialog_photo_default_start', 'Doravi', [
    ['Rudur_calm', 'Doravi_surprised', "I've found a camera. It has a film in it, and it isn't ours."],
    ['Doravi_surprised', 'Rudur_wink', 'Whose pictures are they?'],
    ['Rudur_wink', 'Doravi_love', "We'll see when they are finished. That was once the fun of it."],
  ]),
  talk('dialog_cat_order_finish', 'Doravi', [
    ['Rirov_happy', 'Doravi_love', 'The house is ready. Two floors, a balcony, and a bell for dinner.'],
    ['Doravi_love', 'Rirov_calm', 'And where is the cat?'],
    ['Rirov_calm', 'Doravi_happy', 'In the box that it came in.'],
  ]),
  talk('dialog_rudur_order_finish', 'Doravi', [
    ['Rudur_happy', 'Doravi_happy', 'A cake with three floors. It stands straighter than my desk.'],
    ['Doravi_happy', 'Rudur_surprised', 'And what are we celebrating?'],
    ['Rudur_surprised', 'Doravi_love', 'That. I hoped that you would know.'],
  ]),
  talk('dialog_eve_order_finish', 'Doravi', [
    ['Eve_love', 'Doravi_happy', "It's all here! I wrote a list, and nobody has said that it's too long!"],
    ['Doravi_happy', 'Eve_happy', 'Forty-two things! Which one do you like best?'],
    ['Eve_happy', 'Doravi_love', 'The ribbon.'],
  ]),
  talk('dialog_makeover1_intro', 'Doravi', [
    ['Doravi_sad', 'Rirov_calm', 'I have plaster in my hair. Since Tuesday. I only noticed because a bird liked it.'],
    ['Rirov_calm', 'Doravi_surprised', 'You could take an evening for yourself. I have by no means planned anything.'],
  ]),
  talk('dialog_makeover1_shopping', 'Doravi', [
    ['Doravi_love', 'Rudur_happy', 'I smell of oranges! I have knees! Now I need something to wear!'],
    ['Rudur_happy', 'Doravi_happy', 'I ordered it an hour ago. I know you.'],
  ]),
  talk('dialog_makeover3_open_gift', 'Doravi', [
    ['Rirov_thinking', 'Doravi_surprised', "It's small. It isn't what you think. Unless you think of a tape measure."],
    ['Doravi_surprised', 'Rirov_surprised', 'A tape measure! With my name on it!'],
    ['Rirov_surprised', 'Doravi_love', "Yours was one centimeter short. It's been worrying me for years."],
  ]),
  talk('dialog_makeover_rudur1_shopping', 'Doravi', [
    ['Rudur_surprised', 'Doravi_love', 'I look like somebody who has slept.'],
    ['Doravi_love', 'Rudur_thinking', "You look wonderful! And now we'll find you a dress!"],
    ['Rudur_thinking', 'Doravi_happy', 'One with pockets. I do not negotiate about pockets.'],
  ]),
  talk(
    'dialog_makeover_rudur3_cake',
    ['Doravi', 'Rudur'],
    [
      ['Doravi_happy', 'Rudur_surprised', 'Surprise! You have set the table for your own birthday!'],
      ['Rudur_surprised', 'Rirov_happy', 'I wondered why the plates were so nice.'],
      ['Rirov_happy', 'Rudur_love', 'There is cake. It is from your own café. It was the best in town.'],
    ],
  ),
];
