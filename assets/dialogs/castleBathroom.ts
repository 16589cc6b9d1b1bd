import { talk } from './form/talk';

/**
 * Margo wants the castle's bath hall back. She wants to say aloud what happened on the last night of the play.
 * In the way: another great actress has come, and neither can leave a room first. Joke: their exits.
 * In the middle: Amber was there on that last night, in row two, and took the disaster for great art.
 * At the end Margo has told it without one gesture, up to her chin in water. Next: the overgrown greenhouse.
 */
export default [
  talk(
    'dialog_castle_bathroom_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Margo_love', 'Doravi_surprised', 'The bath hall! Kings have sung in here! One of them even well!'],
      ['Rirov_thinking', 'Margo_calm', 'There are planks over the pool. And something under the planks has just turned around.'],
      ['Margo_happy', 'Rirov_calm', 'It likes company. We have that in common.'],
    ],
  ),
  talk(
    'dialog_castle_bathroom_pillars',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Margo_happy', 'The walls are done! And now pillars! You need something to step out from behind!'],
      ['Margo_happy', 'Rirov_calm', 'Two! One to step out from, and one to lean on afterwards!'],
    ],
  ),
  talk(
    'dialog_castle_bathroom_amber_appears_part1',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Margo_surprised', "There's somebody at the door. She's been standing there for a minute and breathing in."],
      ['Margo_surprised', 'Doravi_happy', 'Nobody waits that long before an entrance. Unless she can do it!'],
    ],
  ),
  talk(
    'dialog_castle_bathroom_amber_appears_part2',
    ['Doravi', 'Rirov', 'Amber'],
    [
      ['Amber_love', 'Margo_surprised', "Margo! The Lighthouse Bride! I had a speech, and I've left it in the taxi!"],
      ['Margo_love', 'Amber_love', 'Amber! I have read about you! In the bath! The page got wet at your name!'],
      ['Rirov_calm', 'Doravi_surprised', "They're both curtsying. Neither of them can come up first."],
    ],
  ),
  talk('dialog_castle_bathroom_amber_talk', 'Amber', [
    ['Amber_happy', 'Margo_love', 'I saw you from row two, behind a tall hat. I went home and began again from the start.'],
    ['Margo_surprised', 'Amber_calm', 'Which night?'],
    ['Amber_calm', 'Margo_sad', 'The last one.'],
    ['Margo_sad', 'Amber_happy', "Oh. Then you know. Come, darling, I'll show you the towels. After you."],
    ['Amber_happy', 'Margo_happy', 'No, no. After you!'],
  ]),
  talk('dialog_castle_bathroom_discuss_margo_amber', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'How well they get on! Have they gone already?'],
    ['Rirov_calm', 'Doravi_happy', 'They were stuck in the door for six minutes. Then they went out sideways, both bowing.'],
  ]),
  talk('dialog_castle_bathroom_windows_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_love', 'A deck chair, and a table with a cloth! You could spend a whole Sunday in here!'],
    ['Rirov_love', 'Doravi_wink', 'I have begun on Friday, to be on the safe side.'],
  ]),
  talk('dialog_castle_bathroom_windows_part2', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', "Both niches are clean. In one was a candle end. In the other a king's rubber duck."],
    ['Doravi_surprised', 'Rirov_happy', "How do you know that it was a king's?"],
    ['Rirov_happy', 'Doravi_love', 'It has a crown.'],
  ]),
  talk('dialog_castle_bathroom_after_group_10', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Both niches are taken! And where does the duck go?'],
    ['Rirov_calm', 'Doravi_happy', "Into my pocket. It'll rule from there."],
  ]),
  talk('dialog_room41_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Half of it shines already, and what an echo! Hello!'],
    ['Rirov_thinking', 'Doravi_surprised', 'It said "hello, darling". That wasn\'t the echo.'],
  ]),
  talk('dialog_castle_bathroom_plants', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'A mirror, a sink, lamps, a rug... Everything is here, and still it feels like marble!'],
    ['Rirov_calm', 'Doravi_happy', 'It wants something that grows. Apart from what was in the pool.'],
  ]),
  talk('dialog_castle_bathroom_pool_part1', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', 'The plants love it! And now the pool! Somebody has to pull the plug!'],
    ['Rirov_calm', 'Doravi_wink', "I've drawn lots with the duck. I lost."],
  ]),
  talk('dialog_castle_bathroom_pool_part2', 'Doravi', [
    ['Rirov_happy', 'Doravi_love', "Drained, tiled, with stairs. What turned around down there was a carp. He's called Friedrich."],
    ['Doravi_surprised', 'Rirov_happy', 'Where is he now?'],
    ['Rirov_calm', 'Doravi_love', 'In the moat. He has more room, and a view of the gate. He nodded.'],
  ]),
  talk(
    'dialog_castle_bathroom_pool_part3',
    ['Doravi', 'Rirov', 'Margo'],
    [
      ['Amber_happy', 'Doravi_happy', 'Stairs! Into the water! Margo, which foot does one begin with?'],
      ['Margo_happy', 'Amber_happy', 'The left, for tragedy. The right, for comedy.'],
      ['Rirov_calm', 'Margo_happy', 'And if you slip?'],
      ['Margo_love', 'Rirov_happy', "Then it's a hit."],
    ],
  ),
  talk(
    'dialog_castle_bathroom_pool_part4',
    ['Doravi', 'Rirov', 'Amber'],
    [
      ['Doravi_love', 'Amber_happy', 'The faucet is on! Who would like to turn it?'],
      ['Amber_happy', 'Margo_happy', "You, darling. It's your bath."],
      ['Margo_happy', 'Amber_love', 'You, darling. It is your wrist.'],
      ['Rirov_calm', 'Doravi_happy', "I've turned it. We'd have stood here until spring."],
    ],
  ),
  talk('dialog_castle_bathroom_before_bath_part1', 'Doravi', [
    ['Doravi_love', 'Margo_love', "Candles, petals, fruit, and steam up to the ceiling! Ladies, it's ready!"],
    ['Rirov_calm', 'Doravi_love', "Then I'll go and sit with Friedrich. Nobody sings in the moat."],
  ]),
  talk(
    'dialog_castle_bathroom_before_bath_part2',
    ['Doravi', 'Margo'],
    [
      ['Margo_happy', 'Amber_happy', 'Three women, and not a single spotlight. Who goes first?'],
      ['Amber_happy', 'Doravi_wink', 'On three. One, two...'],
      ['Doravi_love', 'Amber_happy', "I'm in! I've been in since \"one\"! It's heavenly!"],
    ],
  ),
  talk(
    'dialog_castle_bathroom_in_bath_part1',
    ['Doravi', 'Amber'],
    [
      ['Amber_love', 'Margo_love', "I can't feel my career anymore."],
      ['Margo_love', 'Amber_love', "I have just lost my vowels. Don't look for them."],
      ['Doravi_happy', 'Margo_love', "The duck is going around for the third time! I think it's collecting taxes!"],
    ],
  ),
  talk(
    'dialog_castle_bathroom_in_bath_part2',
    ['Doravi', 'Margo'],
    [
      ['Margo_sad', 'Amber_calm', 'That last night. He only had to say one word. "Stay." Then the bride stays, and there is light.'],
      ['Doravi_calm', 'Margo_sad', 'And Diego?'],
      ['Margo_sad', 'Doravi_calm', 'He looked at me, and said nothing. I waited. I counted to forty. Then I went, and kept going.'],
      ['Amber_calm', 'Margo_love', "I thought it was the greatest pause in the world. I've copied it ever since."],
      ['Margo_love', 'Amber_happy', "It was good, wasn't it?"],
    ],
  ),
  talk(
    'dialog_castle_bathroom_after_bath',
    ['Doravi', 'Amber'],
    [
      ['Margo_happy', 'Doravi_love', 'I have told it, and nothing has fallen down! I feel ten years lighter! And wrinkled!'],
      ['Amber_happy', 'Margo_happy', 'Shall we go? After you.'],
      ['Margo_calm', 'Amber_happy', 'Thank you.'],
      ['Amber_surprised', 'Doravi_love', 'She went first! Did you see that? She simply went!'],
      ['Doravi_thinking', 'Amber_surprised', "It smells of oranges and of secrets! And what's that behind the glass over there?"],
      ['Amber_surprised', 'Doravi_surprised', "Something green, darling. It's pressing its nose against the pane."],
    ],
  ),
  talk('dialog_room41_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "Only one more minute! Or ten! I'm a sponge now!"],
    ['Rirov_calm', 'Doravi_happy', "I've been outside with Friedrich since noon. He's asking if you can still swim."],
  ]),
];
