import { talk } from './form/talk';

/**
 * Eve wants a room that is bigger inside. She wants to be as good at something as her father is.
 * In the way: a picture of hers that has gone with the old furniture. Joke: her questions, and who runs from them.
 * In the middle: Rirov has kept the picture, because he liked the ears.
 * At the end it hangs on the wall, and her father asks who the painter is. Next: Amber has found a kitchen in her house.
 */
export default [
  talk(
    'dialog_room6_entrance_part_1',
    ['Doravi', 'Rirov'],
    [
      ['Eve_happy', 'Doravi_happy', 'This is my room. The ceiling is low so that I can think upwards faster.'],
      ['Rirov_calm', 'Eve_calm', 'I can think with my forehead, too. It just hit the beam.'],
      ['Eve_thinking', 'Rirov_surprised', 'Why do adults say "we\'ll see" when they already know?'],
      ['Doravi_surprised', 'Eve_calm', 'Well, that is... Rirov? Shall we measure something?'],
      ['Eve_wink', 'Doravi_surprised', "I'll be in the kitchen. My rabbit answers more questions than you."],
    ],
  ),
  talk('dialog_room6_entrance_part_2', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Kites on the ceiling, a bed like a boat, and room for a rabbit with opinions!'],
    ['Rirov_thinking', 'Doravi_calm', 'First the old things. This drawer is full of chestnuts. This one, too.'],
  ]),
  talk('dialog_room6_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'Half done! It really is bigger inside!'],
    ['Rirov_calm', 'Doravi_surprised', 'I took out eleven kilos of chestnuts. That helped.'],
  ]),
  talk(
    'dialog_room6_half_done',
    ['Doravi', 'Rirov'],
    [
      ['Eve_calm', 'Doravi_happy', "It's very beautiful. Thank you. The bed is good. The wall is good."],
      ['Doravi_thinking', 'Eve_sad', 'You\'ve said "good" twice, and you haven\'t asked us anything!'],
    ],
  ),
  // Eve cheers up as the sixth line begins, and leaves as the ninth does: `rows` in
  // `stories/rooms/artistGirlroom.ts`.
  talk(
    'dialog_room6_first_tasks_reward_part_2',
    ['Doravi', 'Rirov'],
    [
      ['Eve_sad', 'Rirov_calm', 'There was a picture behind the old cupboard. Of my rabbit. I made it.'],
      ['Doravi_surprised', 'Eve_sad', 'Behind the cupboard? Oh no. The cupboard has gone!'],
      ['Eve_sad', 'Doravi_sad', "It doesn't matter. Papa's pictures hang in real frames. Mine had a hole from the pin."],
      ['Rirov_calm', 'Eve_calm', 'What did the ears look like?'],
      ['Eve_thinking', 'Rirov_thinking', 'One up and one down. Because he listens with one and thinks with the other.'],
      ['Rirov_wink', 'Eve_surprised', "Then somebody will have noticed it. Pictures with ears like that don't get lost."],
      ['Eve_happy', 'Rirov_calm', 'Is that a promise, or is it "we\'ll see"?'],
      ['Rirov_calm', 'Eve_happy', "It's a promise. We'll see is for parking spaces."],
      ['Eve_happy', 'Doravi_happy', "Then I'll tell the rabbit. He was the one who was worried."],
      ['Doravi_love', 'Rirov_surprised', 'Rirov? What is that roll of paper under your arm?'],
    ],
  ),
  // Eve comes in as the second line begins: `rows` in `stories/scenes/artistGirlroom.ts`.
  talk(
    'dialog_room6_gift_picture_part_1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_calm', 'A golden frame, a good nail. Is it straight? Quick, I hear feet!'],
      ['Eve_surprised', 'Doravi_happy', 'Why are you standing like people who hide something?'],
      ['Doravi_love', 'Eve_surprised', 'Because we are! Close your eyes. Now open them!'],
    ],
  ),
  // Tom comes in as the seventh line begins. For the tenth, Eve is alone: all others have left.
  talk(
    'dialog_room6_gift_picture_part_2',
    ['Doravi', 'Rirov', 'Tom'],
    [
      ['Eve_surprised', 'Rirov_calm', "That's my rabbit. In a frame. A real one, like for grown-ups."],
      ['Rirov_calm', 'Eve_surprised', 'I took it out before the cupboard went. I liked the ears.'],
      ['Eve_love', 'Rirov_happy', 'You kept it before you knew it was mine?'],
      ['Rirov_happy', 'Eve_love', 'I thought it was by your father. A late work.'],
      ['Doravi_happy', 'Eve_happy', 'It is the best thing in this house, and I have seen the house!'],
      ['Eve_calm', 'Doravi_calm', 'Shh. That will be Papa. Nobody say who made it.'],
      ['Tom_surprised', 'Eve_calm', 'Who painted this? One ear listens, and the other... How did he do that?'],
      ['Eve_happy', 'Tom_surprised', 'She. It was a she. She is seven.'],
      ['Tom_love', 'Eve_love', 'Then I should like to ask her for lessons. Mondays?'],
      ['Eve_love', 'Mondays! He said Mondays! Did you hear that, rabbit?'],
    ],
  ),
  talk('dialog_room6_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Finished! She has paid us: four coins and a button!'],
    ['Rirov_happy', 'Doravi_happy', "I've sewn it on. It's my good button now."],
  ]),
  talk(
    'dialog_room6_offer_next_room',
    ['Doravi', 'Rirov'],
    [
      ['Annette_happy', 'Doravi_happy', 'One, two, three, four at dinner, all with paint on their hands. Thank you.'],
      ['Eve_thinking', 'Rirov_calm', "You didn't answer me in the garden. Are you two married?"],
      ['Rirov_surprised', 'Eve_happy', 'The phone! Did anybody else hear the phone?'],
      ['Doravi_surprised', 'Rirov_surprised', "It's Amber! She has found a kitchen in her house and doesn't know what it is for!"],
    ],
  ),
];
