import { talk } from './form/talk';

/**
 * Amber wants a beauty shop. She wants people to leave it looking like themselves, only less tired.
 * In the way: she gives everything away. Joke: Emily knows exactly how much of everything there is.
 * In the middle: Emily has sat in row fourteen for thirty-one evenings, with a notebook.
 * At the end Rirov buys a scent of wet paint. Next: he has a room, too, and nobody has ever done it up.
 */
export default [
  talk('ember_shop_beginning', 'Doravi', [
    ['Amber_love', 'Doravi_love', 'My own shop! With a little bell! Every customer will be an entrance!'],
    ['Doravi_love', 'Amber_happy', 'And who is going to sell things?'],
    ['Amber_happy', 'Doravi_wink', 'I shall be wonderful at it! Here are the keys. One of them fits.'],
  ]),
  talk('ember_shop_dust_part1', 'Doravi', [
    ['Doravi_happy', 'Amber_sad', 'The dust is gone! And why is your bag empty?'],
    ['Amber_sad', 'Doravi_thinking', "I've had my first customer! She looked so tired. I gave her everything."],
    ['Doravi_thinking', 'Amber_calm', 'You need somebody who can count!'],
  ]),
  talk(
    'ember_shop_dust_part2',
    ['Doravi', 'Emily'],
    [
      ['Emily_happy', 'Amber_surprised', "Good morning! I'm Emily! I'm here because of the sign in the window!"],
      ['Amber_surprised', 'Emily_happy', 'Which sign, darling?'],
      ['Emily_calm', 'Amber_happy', 'The one in lipstick. It says "Help".'],
      ['Doravi_love', 'Emily_happy', 'When could you start?'],
      ['Emily_happy', 'Doravi_love', "I've already swept the step. It has four sides."],
    ],
  ),
  talk('ember_shop_repair', 'Doravi', [
    ['Doravi_happy', 'Emily_happy', 'Floor and walls are as good as new!'],
    ['Emily_happy', 'Doravi_happy', "I've measured them! Fourteen meters of shelf! Sixteen if we're brave!"],
  ]),
  talk('ember_shop_shelves1', 'Doravi', [
    ['Emily_calm', 'Doravi_happy', 'Bottom shelf for people who know what they want. Top shelf for people who want to dream.'],
    ['Doravi_happy', 'Emily_thinking', 'And the one in the middle?'],
    ['Emily_happy', 'Doravi_wink', "That's where I'm standing!"],
  ]),
  talk('ember_shop_products1', 'Doravi', [
    ['Emily_happy', 'Doravi_love', 'Forty-two soaps, in order! From "Monday Morning" to "Second Night at the Opera"!'],
    ['Doravi_love', 'Emily_happy', 'Do they all have names?'],
    ['Emily_calm', 'Doravi_love', 'This one didn\'t. I\'ve called it "Yes, But".'],
  ]),
  talk('ember_shop_light_zone', 'Amber', [
    ['Amber_love', 'Emily_calm', 'What light! I look like my own poster!'],
    ['Emily_calm', 'Amber_surprised', 'The left lamp flatters by eight percent. I could turn it down.'],
    ['Amber_surprised', 'Emily_wink', "Touch that lamp, darling, and I'll faint. Very slowly."],
  ]),
  talk('ember_shop_ceiling_fix', 'Doravi', [
    ['Doravi_happy', 'Emily_happy', 'The ceiling is watertight again, just before the rain!'],
    ['Emily_happy', 'Doravi_love', "I'd already put out seven buckets. They match the goods."],
  ]),
  talk('ember_shop_shelves2', 'Doravi', [
    ['Emily_thinking', 'Doravi_thinking', 'May I ask you something? Has Amber ever mentioned a girl in row fourteen? With a notebook?'],
    ['Doravi_thinking', 'Emily_calm', 'Was that you?'],
    ['Emily_calm', 'Doravi_love', 'Thirty-one evenings. She went out of the same door each time, and never in the same way.'],
  ]),
  talk('ember_shop_products2', 'Doravi', [
    ['Emily_happy', 'Doravi_thinking', 'I know them all by heart! Ask me something!'],
    ['Doravi_thinking', 'Emily_happy', 'That bottle! Third from the left!'],
    ['Emily_calm', 'Doravi_surprised', 'Cucumber. For the evening. It costs as much as a movie ticket without popcorn.'],
  ]),
  talk('ember_shop_sink_zone', 'Doravi', [
    ['Doravi_happy', 'Emily_happy', 'A sink and a mirror! Now people can try things and wash them off again!'],
    ['Emily_happy', 'Doravi_wink', "I've tried all forty-two. From the wrist up. I smell like an opera house."],
  ]),
  talk('dialog_room65_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Emily_happy', 'Half of the shop is ready!'],
    ['Emily_calm', 'Doravi_love', 'Fifty-one percent. I did the last one during lunch.'],
  ]),
  talk('ember_shop_products3', 'Doravi', [
    ['Doravi_happy', 'Emily_happy', "A new delivery! What's in it?"],
    ['Emily_happy', 'Doravi_love', "Night cream! There's a compliment under each lid! It lasts about three weeks!"],
  ]),
  talk(
    'ember_shop_limited_table',
    ['Doravi', 'Amber'],
    [
      ['Amber_happy', 'Emily_thinking', 'And on this table goes the limited edition! Only forty pieces in the whole world!'],
      ['Emily_thinking', 'Amber_calm', 'Forty of what?'],
      ['Amber_calm', 'Doravi_wink', "I haven't decided yet. Come along, Emily, bring your notebook! The one from row fourteen."],
    ],
  ),
  talk('ember_shop_cash', 'Doravi', [
    ['Rirov_thinking', 'Doravi_wink', "The register works. It has thirty keys. I've pressed two, for professional reasons."],
    ['Doravi_wink', 'Rirov_thinking', 'Only two?'],
    ['Rirov_happy', 'Doravi_love', 'This one goes "ding".'],
    ['Doravi_happy', 'Rirov_happy', 'Once more!'],
  ]),
  talk(
    'ember_shop_decor',
    ['Doravi', 'Amber'],
    [
      ['Amber_happy', 'Emily_calm', 'Feathers! We need feathers over everything!'],
      ['Emily_calm', 'Amber_happy', 'They collect eleven grams of dust a week.'],
      ['Amber_happy', 'Emily_calm', "Eleven grams! What's that between friends?"],
      ['Emily_calm', 'Doravi_wink', 'Per feather.'],
    ],
  ),
  talk('ember_shop_last_stand', 'Doravi', [
    ['Emily_happy', 'Doravi_thinking', 'The last stand is up! The limited edition is called "Row Fourteen"!'],
    ['Doravi_love', 'Emily_love', 'So she knew that you were there!'],
    ['Emily_love', 'Doravi_love', 'She said: "I always played for row fourteen, darling. The first thirteen had free tickets."'],
  ]),
  talk('ember_shop_last_decor', 'Doravi', [
    ['Amber_love', 'Doravi_love', "It's all there, it all shines, and I don't know what a single thing costs!"],
    ['Doravi_love', 'Amber_wink', "That's what Emily is for!"],
    ['Amber_wink', 'Doravi_happy', "I'm allowed to look at the register on Sundays."],
  ]),
  talk(
    'ember_shop_end_part1',
    ['Doravi', 'Rirov'],
    [
      ['Amber_happy', 'Doravi_happy', "The little bell hasn't stopped all morning, darling! I have bowed every single time!"],
      ['Rirov_calm', 'Amber_happy', "Good morning. I'd like something that smells of wet paint."],
      ['Amber_surprised', 'Rirov_calm', 'Whatever for, darling?'],
      ['Rirov_love', 'Doravi_love', "It's what Doravi smells of when she's happy."],
    ],
  ),
  talk('ember_shop_end_part2', 'Doravi', [
    ['Amber_love', 'Doravi_love', 'Thank you, darling. This is for you. My mirror from the bathroom. It never lied.'],
    ['Doravi_love', 'Amber_happy', 'But you wanted one that does!'],
    ['Amber_calm', 'Doravi_love', 'I no longer need it. Look in. What do you see?'],
    ['Doravi_thinking', 'Rirov_surprised', 'Me! And Rirov, with a blanket under his arm! Rirov, what does your own room look like?'],
  ]),
  talk('dialog_room65_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Emily_happy', 'The sign says "Open"! What do we do now?'],
    ['Emily_happy', 'Doravi_happy', "We wait for the little bell! I've allowed eleven seconds!"],
  ]),
];
