import { talk } from './form/talk';

/**
 * Margo wants a bed for great dying scenes. She wants to fall asleep without an audience.
 * In the way: she has spent ten years in an armchair that faces the door. Joke: she tries out each piece by dying on it.
 * In the middle: a photo behind the painting shows her with a partner, who has a cabbage for a face.
 * At the end friends are invited, the table is laid for four, and she forgets to die. Next: the old bath hall.
 */
export default [
  talk(
    'dialog_castle_bedroom_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Margo_happy', 'Doravi_surprised', 'My bedroom! I have died in sixteen beds, and every night people stood up for it!'],
      ['Rirov_thinking', 'Margo_calm', 'And where do you sleep?'],
      ['Margo_calm', 'Doravi_calm', 'In the armchair. It faces the door. One never knows who may come in.'],
    ],
  ),
  talk(
    'dialog_castle_bedroom_windows',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Margo_happy', 'Two new windows! Now the morning can make an entrance, too!'],
      ['Margo_surprised', 'Rirov_calm', 'So early? Without having been announced?'],
    ],
  ),
  talk('dialog_castle_bedroom_cleaning', 'Rirov', [
    ['Rirov_calm', 'Margo_happy', 'The carpet is out, and the shelf. It held nothing but tickets. All for the same seat.'],
    ['Margo_thinking', 'Rirov_calm', 'Row one, seat four. I keep it free. It is a habit, like tea.'],
  ]),
  talk(
    'dialog_castle_bedroom_walls_floor',
    ['Doravi', 'Rirov'],
    [
      ['Margo_happy', 'Doravi_happy', 'A new floor! Allow me! Farewell, cruel... Oh. It is warm.'],
      ['Doravi_happy', 'Margo_thinking', 'You may stay down there for as long as you like!'],
      ['Margo_thinking', 'Rirov_happy', 'It is a good floor. In the provinces I have died on gravel.'],
    ],
  ),
  talk(
    'dialog_castle_bedroom_bed_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Margo_thinking', 'Which bed would you like? High? Round? With steps up to it?'],
      ['Margo_thinking', 'Doravi_calm', 'One in which one can be seen from the last row.'],
      ['Rirov_thinking', 'Margo_sad', "And if there's no last row?"],
      ['Margo_sad', 'Rirov_calm', "Then I don't know. I have never been asked. I'll go and count the curtains."],
    ],
  ),
  talk('dialog_castle_bedroom_bed_part2', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "I know which one! Not for a stage! For somebody who's tired!"],
    ['Rirov_calm', 'Doravi_love', 'With a hollow in the middle. I know a great deal about hollows in the middle.'],
  ]),
  talk('dialog_castle_bedroom_canopy', 'Doravi', [
    ['Doravi_happy', 'Rirov_love', "It's made up! Linen, wool, and four pillows!"],
    ['Rirov_love', 'Doravi_wink', "Five. I'm lying on one of them. Just make the bed around me."],
  ]),
  talk('dialog_castle_bedroom_bed_light', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'A canopy! If she draws it, nobody can see her at all!'],
    ['Rirov_calm', 'Doravi_surprised', 'She\'s drawn it. Inside somebody said "Farewell", and then for a long time nothing.'],
    ['Doravi_surprised', 'Rirov_happy', 'Is she acting?'],
    ['Rirov_happy', 'Doravi_love', "She's snoring."],
  ]),
  talk('dialog_room40_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Margo has slept until noon! And the room is only half finished!'],
    ['Rirov_calm', 'Doravi_happy', 'She came to breakfast and asked who had won.'],
  ]),
  talk('dialog_castle_bedroom_table_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', "Now there's light for a dressing table! With a mirror that has three sides!"],
    ['Rirov_thinking', 'Doravi_wink', 'For whoever wants to be agreed with from everywhere.'],
  ]),
  talk(
    'dialog_castle_bedroom_table_part2',
    ['Doravi', 'Rirov'],
    [
      ['Margo_surprised', 'Doravi_happy', "Carry on! I'm not here! I am only passing through my own room!"],
      ['Rirov_calm', 'Margo_happy', "You've passed through four times."],
      ['Margo_happy', 'Rirov_calm', "The third time was the best, don't you think?"],
    ],
  ),
  talk('dialog_castle_bedroom_theatre', 'Doravi', [
    ['Margo_love', 'Doravi_love', "A brush, a powder puff, a bell. Five minutes before the curtain one hears only one's own heart."],
    ['Doravi_love', 'Margo_thinking', 'Do you miss it?'],
    ['Margo_thinking', 'Doravi_calm', 'Not the applause. The hand that one held behind the curtain, before it went up.'],
  ]),
  talk(
    'dialog_castle_bedroom_picture_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Margo_calm', "There's a photo behind the picture! You, on a stage! And next to you... Is that a cabbage?"],
      ['Margo_calm', 'Rirov_thinking', 'I stuck it on. It was the kindest vegetable in the house.'],
      ['Rirov_thinking', 'Margo_angry', "It's wearing Diego's hat."],
      ['Margo_angry', 'Doravi_surprised', 'Many cabbages wear hats! Excuse me, I hear a bell!'],
    ],
  ),
  talk('dialog_castle_bedroom_picture_part2', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', "Under the cabbage he's looking at her! I've lifted one leaf!"],
    ['Rirov_calm', 'Doravi_love', '"The Lighthouse Bride, last night." And then no other poster. Not for either of them.'],
  ]),
  talk('dialog_castle_bedroom_idea', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', "I've found her costumes! Queens, widows, a lobster! But not one dress for a Tuesday!"],
    ['Rirov_thinking', 'Doravi_calm', "She's played four hundred people. None of them ever comes by for tea."],
    ['Doravi_love', 'Rirov_happy', "Then we'll invite some who do!"],
  ]),
  talk('dialog_castle_bedroom_call', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Amber? It's me! Do you know Margo? THE Margo? Amber? Are you still there?"],
    ['Rirov_calm', 'Doravi_wink', 'I heard the telephone fall. And something like a curtsy.'],
    ['Doravi_happy', 'Rirov_happy', 'Annette is coming, too! She asks how many heads, and whether anybody has eaten!'],
  ]),
  talk('dialog_castle_bedroom_flowers', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', "A table, a carpet, treats. Nothing is missing. I've been sitting on my hands."],
    ['Doravi_thinking', 'Rirov_calm', 'Something is missing! What do you give somebody who has had every bouquet in the world?'],
    ['Rirov_calm', 'Doravi_love', 'Some that are still growing.'],
  ]),
  talk(
    'dialog_castle_bedroom_ending',
    ['Doravi', 'Rirov'],
    [
      ['Margo_surprised', 'Doravi_love', 'The table is set. The flowers are fresh. Which play is this?'],
      ['Doravi_love', 'Margo_sad', 'None! Amber and Annette are on their way! They want to drink tea with you!'],
      ['Margo_sad', 'Rirov_calm', "But I don't know my lines!"],
      ['Rirov_calm', 'Margo_love', '"Would you like some sugar?" The rest comes by itself.'],
      ['Doravi_happy', 'Rirov_calm', 'Do you hear that? She\'s practicing "sugar" in seven voices!'],
      ['Rirov_calm', 'Doravi_love', "The eighth was her own. I'd take that one."],
    ],
  ),
  talk('dialog_room40_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Flowers, treats, a table! Call her! No, wait, I'll hide under the bed!"],
    ['Rirov_calm', 'Doravi_wink', "It's tea, Doravi. Nobody has to jump out."],
  ]),
];
