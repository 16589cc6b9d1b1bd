import { talk } from './form/talk';

/**
 * The surfer wants a home that rolls. Kiana wants people to know where she is.
 * In the way: the van has stood still for so long that the forest has moved in. Joke: where does the journey go?
 * In the middle: he, who is always late, has packed since Tuesday, and her list is empty.
 * At the end they set off, and get to the other side of the fire. Next: Ravadu writes on a card with a tiger.
 */
export default [
  talk('motor_home_beginning', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'A van! In the middle of the forest! How did it ever get in here?'],
    ['Rirov_calm', 'Doravi_happy', "It didn't. The forest came to it."],
  ]),
  talk('motor_home_branches', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', "There's a door under the branches! And there is something written on it!"],
    ['Rirov_thinking', 'Doravi_wink', '"Back at five." I know that handwriting.'],
  ]),
  talk(
    'motor_home_fireplace',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Surfer_happy', 'Rirov_happy', "Hey. You've found it. I once parked here for five minutes."],
      ['Kiana_calm', 'Doravi_happy', "That was before my time. There are blackbirds in the exhaust. Five. They can't fly yet."],
      ['Rirov_thinking', 'Kiana_calm', 'And until then?'],
      ['Kiana_calm', 'Surfer_love', 'Until then this is a house.'],
    ],
  ),
  talk('motor_home_tires', 'Rirov', [
    ['Rirov_calm', 'Kiana_happy', 'The old tires are off. A hedgehog lived in one of them. He has kept the spare.'],
    ['Kiana_happy', 'Rirov_calm', 'He told the finches. He calls it his summer house.'],
  ]),
  talk(
    'motor_home_new_tires',
    ['Doravi', 'Surfer'],
    [
      ['Doravi_love', 'Surfer_thinking', 'Four new tires! Now it could roll off to anywhere! Where are you going?'],
      ['Surfer_thinking', 'Kiana_calm', 'Somewhere with a left turn. Kiana has the list.'],
      ['Kiana_calm', 'Doravi_thinking', "It's a very good list. Item one is still empty."],
    ],
  ),
  talk(
    'motor_home_van_color',
    ['Doravi', 'Kiana'],
    [
      ['Surfer_love', 'Doravi_love', 'It looks like a morning on which nobody has called yet.'],
      ['Kiana_happy', 'Surfer_happy', 'And you can see it from the air. So the birds know where to complain.'],
    ],
  ),
  talk('motor_home_wall_inside', 'Rirov', [
    ['Rirov_calm', 'Surfer_calm', "The walls are in. I have knocked my head on all four. It's a very fair room."],
    ['Surfer_calm', 'Rirov_happy', "It's small inside. But we have a lot of outside."],
  ]),
  talk(
    'motor_home_sofa',
    ['Rirov', 'Kiana'],
    [
      ['Rirov_love', 'Kiana_happy', "A sofa that is a bed that is a chest. I've tried all three, in that order."],
      ['Kiana_happy', 'Surfer_thinking', 'Eleven boxes fit under it!'],
      ['Surfer_thinking', 'Kiana_thinking', 'Or nothing at all.'],
      ['Kiana_thinking', 'Surfer_thinking', 'How much nothing?'],
    ],
  ),
  talk(
    'motor_home_sofa_decor',
    ['Doravi', 'Kiana'],
    [
      ['Doravi_love', 'Kiana_happy', 'Four cushions! But there are only two of you!'],
      ['Kiana_happy', 'Surfer_thinking', 'I always plan for two more. You never know.'],
    ],
  ),
  talk('motor_home_old_dryer', 'Rirov', [
    ['Rirov_calm', 'Surfer_happy', 'The old rack is gone. It had rusted into a harp. It sounded like one, too, when I fell on it.'],
    ['Surfer_happy', 'Rirov_calm', 'I heard that. I thought: nice song.'],
  ]),
  talk('motor_home_new_dryer', 'Surfer', [
    ['Surfer_happy', 'Kiana_love', 'Now my wetsuit can hang next to your dress.'],
    ['Kiana_love', 'Surfer_love', "They dry at quite different speeds. It doesn't seem to bother them."],
  ]),
  talk('dialog_room48_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half a home is ready, and it has wheels!'],
    ['Rirov_calm', 'Doravi_wink', "I've put a brick behind each. I like homes that are still there in the morning."],
  ]),
  talk('motor_home_windows', 'Doravi', [
    ['Doravi_love', 'Kiana_sad', "Windows on all sides! You'll have a different view every morning!"],
    ['Kiana_sad', 'Doravi_thinking', 'Every morning. A different one. How... practical.'],
  ]),
  talk(
    'motor_home_decor',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Surfer_happy', 'Kiana_surprised', "That's everything. I've packed. I've been ready since Tuesday."],
      ['Kiana_surprised', 'Surfer_happy', 'You? Ready? Before me?'],
      ['Kiana_sad', 'Doravi_thinking', 'I have to look after a nest. All nests. Excuse me.'],
      ['Surfer_thinking', 'Rirov_calm', "Huh. I'll go after her. Slowly, so that it doesn't look like hurrying."],
    ],
  ),
  talk('motor_home_curtains', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'She plans everything, and her list is empty. He plans nothing, and he has packed!'],
    ['Rirov_calm', 'Doravi_love', "That's marriage. You catch things from each other."],
  ]),
  talk('motor_home_plants', 'Doravi', [
    ['Doravi_calm', 'Rirov_thinking', 'Kiana knows every bird here by name. Who will know hers out there?'],
    ['Rirov_thinking', 'Doravi_happy', 'She needs an address. Something that is right wherever they stop.'],
    ['Doravi_love', 'Rirov_happy', 'Rirov! Fetch me a board and a brush!'],
  ]),
  talk(
    'motor_home_table',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Doravi_love', 'Kiana_surprised', "A table for four! And this is for the door. We've painted you an address!"],
      ['Kiana_surprised', 'Surfer_love', 'It says "Here".'],
      ['Surfer_love', 'Kiana_love', "That's right. That's always right."],
      ['Rirov_calm', 'Kiana_love', "I've told the pigeon. She says that she can find it."],
    ],
  ),
  talk('motor_home_ice_box', 'Rirov', [
    ['Rirov_love', 'Kiana_calm', 'An ice box. It holds six fish, a melon and my hopes.'],
    ['Kiana_calm', 'Rirov_sad', 'The fish are for the pelican. The hopes may stay.'],
  ]),
  talk('motor_home_ladder', 'Doravi', [
    ['Kiana_happy', 'Doravi_love', 'A ladder to the roof! From up there you can see into all the nests! Doravi, come on!'],
    ['Doravi_happy', 'Rirov_calm', 'Does it hold both of us?'],
    ['Rirov_calm', 'Doravi_happy', 'It held me and a melon. We were both quite nervous.'],
  ]),
  talk('motor_home_surf_board', 'Rirov', [
    ['Rirov_thinking', 'Surfer_calm', 'Between us. When you asked her. How did you know that it was the right moment?'],
    ['Surfer_calm', 'Rirov_sad', "I didn't. I'd missed four."],
    ['Rirov_sad', 'Surfer_happy', "I've missed about thirty."],
    ['Surfer_happy', 'Rirov_happy', "Then you're in good form."],
  ]),
  talk('motor_home_surf_decor', 'Rirov', [
    ['Surfer_calm', 'Rirov_thinking', 'If you wait too long for the perfect wave, you get cold feet.'],
    ['Rirov_calm', 'Surfer_thinking', 'I have very good socks.'],
    ['Surfer_thinking', 'Rirov_happy', 'Huh. Then you can wait a little.'],
  ]),
  talk(
    'motor_home_fire_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Kiana_calm', 'The fire is burning! And where is the surfer?'],
      ['Kiana_calm', 'Rirov_thinking', "He's singing the blackbirds to sleep."],
      ['Rirov_thinking', 'Kiana_happy', 'Does he sing well?'],
      ['Kiana_happy', 'Doravi_happy', 'They are too polite to leave.'],
    ],
  ),
  talk('motor_home_fire_part2', 'Surfer', [
    ['Surfer_love', 'Kiana_surprised', "They've flown. All five. Once around the van, and then off over the trees."],
    ['Kiana_surprised', 'Surfer_calm', 'So now we could go.'],
    ['Surfer_calm', 'Kiana_sad', 'We could.'],
    ['Kiana_sad', 'Surfer_love', 'Where to?'],
    ['Surfer_love', 'Kiana_love', 'I thought: to the other side of the fire. For a start.'],
  ]),
  talk(
    'motor_home_ending',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Doravi_love', 'Kiana_love', "You've done it! You have traveled! Four meters!"],
      ['Kiana_love', 'Surfer_love', 'The view is quite different here! Item one: "Go on." Now somebody has to sing!'],
      ['Rirov_calm', 'Doravi_wink', 'I know a song. The owl has just left.'],
      ['Doravi_love', 'Rirov_happy', 'A home that can wave goodbye!'],
      ['Rirov_happy', 'Doravi_love', "They're coming back. They have forgotten the melon."],
      ['Doravi_thinking', 'Rirov_thinking', 'There\'s a card from Ravadu, with a tiger on it. "My dears, are you good with animals?"'],
      ['Rirov_thinking', 'Doravi_surprised', 'Somebody has bitten the stamp.'],
    ],
  ),
  talk('dialog_room48_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "They've packed everything! Hold on, they're setting off!"],
    ['Rirov_calm', 'Doravi_surprised', 'I am holding on. To their melon.'],
  ]),
];
