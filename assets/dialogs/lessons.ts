import { talk } from './form/talk';

/**
 * Lines that explain timed events. Most wait until the player taps what is lit up, which ends the dialog. So
 * each dialog has a single line.
 */
export default [
  talk('precise_throw_start', 'Doravi', [['Doravi_happy', 'Rirov_thinking', 'A fair! They let me have two darts. Rirov, stand further back.']]),

  // What these lessons point at in the pass is on the left, so nobody stands there.
  talk('dialog_spring_battlepass_part_1', [], [['Rirov_happy', "Somebody pays us for things we do anyway. Look, these are today's tasks!"]]),
  talk('dialog_spring_battlepass_part_2', [], [['Doravi_happy', 'Every task brings medals, and medals bring presents. Tap here!']]),
  talk('dialog_spring_battlepass_part_3', [], [['Doravi_love', 'This one is yours already. Take it!']]),
  talk('dialog_spring_battlepass_part_4', [], [['Rirov_wink', 'With the pass, the golden row is yours, too. Have a look at it.']]),

  talk('dialog_ny_battlepass_part_1', 'Doravi', [
    ['Doravi_surprised', 'Rirov_happy', 'The first level, and the snow is still fresh! Tap here, something is waiting for you.'],
  ]),
  talk('dialog_ny_battlepass_part_2', [], [['Rirov_happy', "A present, and it isn't even socks. Take it!"]]),
  talk('dialog_ny_battlepass_part_3', [], [['Doravi_wink', 'There is a second row above the ribbon. The pass opens it.']]),

  talk('collectionGameTutorial_part_1', 'Doravi', [
    ['Doravi_happy', 'Rirov_surprised', "I found an album without a single card in it! Tap here, and we'll begin at once."],
  ]),
  talk('collectionGameTutorial_part_2', 'Doravi', [['Rirov_thinking', 'Doravi_happy', 'Every card has its page. I had an album once. My sister had the cards.']]),
  // The album page to tap is on the left, so nobody stands there.
  talk('collectionGameTutorial_part_3', 'Doravi', [['Rirov_wink', 'A full page brings a present. Open the first one!']]),
  talk('collectionGameTutorial_part_4', 'Doravi', [['Rirov_calm', 'Doravi_wink', 'Packs of cards turn up on the merge board. I checked under the sofa already.']]),
  talk('collectionGamePrestigeTutorial', 'Doravi', [['Rirov_happy', 'Not one empty place! Begin a new album here, and its presents are better.']]),
];
