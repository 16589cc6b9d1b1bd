import { talk } from './form/talk';

/**
 * Captain William wants a jetty to sail home to. He wants somebody who waves.
 * In the way: he is never there, and the dock smells like an old boot. Joke: his stories, each with one true sentence.
 * In the middle: he has been watching through his telescope for three days, too shy to land.
 * At the end everybody sails with him. Next: his friend on an island, who has lost a turtle.
 */
export default [
  // As the fourth line begins, Doravi goes ashore: `entrance` in `stories/rooms/captainJetty.ts`.
  talk('dialog_captain_jetty_entrance', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'The sea! The wind! And a captain who waits for us on his... Where is he?'],
    ['Rirov_thinking', 'Doravi_surprised', "There's a gull. It looks like somebody in charge."],
    ['Doravi_surprised', 'Rirov_calm', 'Half of the planks have gone to sea without him!'],
    ['Doravi_thinking', 'Rirov_calm', "Wait, there's something under that stone. A note!"],
  ]),
  talk('dialog_captain_jetty_read_paper', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', '"Back with the tide. Mind the third plank. W." There\'s no third plank!'],
    ['Rirov_calm', 'Doravi_surprised', "That's what one should mind."],
  ]),
  talk('dialog_captain_jetty_after_cleaning', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', 'The jetty is clean, so the smell must be the dock!'],
    ['Rirov_thinking', 'Doravi_surprised', 'Green, thick, and something in it just said "blub". That has to come out.'],
  ]),
  talk('dialog_captain_jetty_drain_water', 'Doravi', [
    ['Rirov_happy', 'Doravi_surprised', 'Empty. We found four anchors, a trombone and my left shoe.'],
    ['Doravi_surprised', 'Rirov_calm', "But we've only been here since this morning!"],
    ['Rirov_calm', 'Doravi_happy', 'It was a quick shoe. Planks next.'],
  ]),
  talk('dialog_captain_jetty_draw_water', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'Clean water! You can see down to the stones! And there, far out: a sail!'],
    ['Rirov_thinking', 'Doravi_happy', "It's been standing there for three days. I thought it was painted on."],
  ]),
  talk(
    'dialog_captain_jetty_draw_water_next',
    ['Doravi', 'Rirov'],
    [
      ['William_calm', 'Doravi_happy', 'Permission to come ashore? I saw two people working, and did not want to disturb.'],
      ['Doravi_surprised', 'William_calm', "It's your jetty, Captain!"],
      ['William_happy', 'Rirov_calm', 'I once lost a dock to a whale. He was very polite. But nobody ever gave me one back.'],
      ['Rirov_thinking', 'William_happy', 'Which part of that is true?'],
      ['William_calm', 'Rirov_happy', 'The last sentence, my boy.'],
    ],
  ),
  talk(
    'dialog_captain_jetty_rubber_ring',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'William_calm', 'And now into the water! Captain, do you swim every morning?'],
      ['William_calm', 'Doravi_surprised', "I've taught dolphins. They were slow to learn. I can't swim."],
      ['Rirov_calm', 'William_happy', 'Now I understand about the third plank.'],
    ],
  ),
  talk('dialog_room14_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the jetty stands, and the gull has given it a kind look!'],
    ['Rirov_calm', 'Doravi_wink', 'It was looking at my lunch.'],
  ]),
  talk(
    'dialog_captain_jetty_taskgroup10',
    ['Doravi', 'Rirov'],
    [
      ['William_happy', 'Doravi_happy', 'A table, a rug, a plant. I could sit here and look at where I usually am.'],
      ['Doravi_love', 'William_calm', 'And on the sunny side goes a deck chair! With room for company!'],
      ['William_thinking', 'Doravi_calm', 'Company. That was a ship of mine. No. It was not.'],
    ],
  ),
  talk(
    'dialog_captain_jetty_taskgroup11',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_happy', 'William_calm', 'The deck chair holds. I tested it through two tides.'],
      ['William_calm', 'Rirov_calm', 'At night you see nothing here. I once moored at a cloud.'],
      ['Doravi_happy', 'William_happy', "So: lamps and something green, and you'll find home in any fog!"],
    ],
  ),
  talk(
    'dialog_captain_jetty_taskgroup12',
    ['Doravi', 'Rirov'],
    [
      ['William_love', 'Doravi_happy', 'Lights on my own jetty. I sailed out last night only to come back to them.'],
      ['Doravi_love', 'William_calm', "What's out there, Captain?"],
      ['William_calm', 'Doravi_surprised', 'Water, mostly. And a friend of mine. Pack your bags, the wind is good.'],
    ],
  ),
  talk(
    'dialog_captain_jetty_packing',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'William_happy', 'Two bags. One is sandwiches.'],
      ['William_happy', 'Doravi_happy', 'A sailor! But no ship leaves a new jetty before somebody has cut its ribbon.'],
      ['Doravi_love', 'Rirov_happy', "A ribbon! Scissors! May I? I've always wanted to!"],
    ],
  ),
  talk(
    'dialog_captain_jetty_ribbon_cut',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'William_happy', 'I declare this jetty open! It may be sat on, fished from and come home to!'],
      ['William_love', 'Doravi_love', 'In forty years nobody waved when I left. So today you all come along.'],
      ['Rirov_surprised', 'William_wink', 'Then who will wave?'],
      ['William_calm', 'Rirov_happy', 'The gull has promised. My friend lives on an island. He has lost something with a shell.'],
    ],
  ),
  talk('dialog_room14_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "The most beautiful jetty between here and... What's behind the horizon?"],
    ['Rirov_thinking', 'Doravi_happy', 'Lunch, I hope. I packed for one horizon.'],
  ]),
];
