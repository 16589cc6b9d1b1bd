import { talk } from './form/talk';

/**
 * Cheng wants to open the old amusement park. He wants to go on one ride, for which he has had the ticket since he was eight.
 * In the way: he hasn't decided yet which one. Joke: how long he thinks, and what is over by then.
 * In the middle: under the saddle of a carousel horse there is a note in a child's writing: "Reserved."
 * At the end he rides, and not alone. Next: Margo calls everybody to an old theatre.
 */
export default [
  talk(
    'dialog_amusement_park_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_calm', 'Doravi_surprised', 'Welcome. I have bought an amusement park. It was... not a quick decision.'],
      ['Cheng_sad', 'Doravi_love', 'When I was eight, I stood on this spot with one ticket. I wanted to choose the right ride.'],
      ['Rirov_thinking', 'Cheng_sad', 'And?'],
      ['Cheng_sad', 'Rirov_love', 'Then it was evening.'],
    ],
  ),
  talk('dialog_amusement_park_cleaning', 'Doravi', [
    ['Doravi_happy', 'Cheng_calm', 'Now you can see all the rides!'],
    ['Cheng_calm', 'Doravi_happy', 'There are seventeen. At the time I had got as far as the fourth.'],
  ]),
  talk(
    'dialog_amusement_park_weed',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Doravi_thinking', "The weeds are out. The Ferris wheel has no cabins. One of them is a greenhouse at Vincent's."],
      ['Cheng_calm', 'Rirov_happy', 'I telephoned. The tomatoes are very attached to the view.'],
    ],
  ),
  talk(
    'dialog_amusement_park_cabins',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Cheng_calm', 'Twelve new cabins! You can look out in every direction!'],
      ['Cheng_calm', 'Rirov_happy', 'And in each one differently. That will keep me busy for a season.'],
    ],
  ),
  talk(
    'dialog_amusement_park_wheel',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Cheng_thinking', "It's turning! Who wants to be first?"],
      ['Cheng_thinking', 'Rirov_calm', 'One should weigh that carefully. The light, the wind, the...'],
      ['Rirov_calm', 'Cheng_happy', 'It has gone around nine times.'],
      ['Cheng_happy', 'Doravi_happy', 'Then we know that it works.'],
    ],
  ),
  talk(
    'dialog_amusement_park_old_tent',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Cheng_thinking', 'The old tent is down. It only needed a reason.'],
      ['Doravi_happy', 'Rirov_calm', 'There was a shoe in it! A red one, as long as my arm!'],
      ['Cheng_thinking', 'Doravi_happy', 'The left one. I often wonder how he got home.'],
    ],
  ),
  talk('dialog_amusement_park_tent', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'The new tent is up! A whole circus would fit in there!'],
    ['Rirov_happy', 'Doravi_wink', 'Or one person lying down. I tried it in all directions.'],
  ]),
  talk('dialog_amusement_park_tent_decor_part1', 'Doravi', [
    ['Doravi_love', 'Cheng_thinking', 'And what will be on in there? Acrobats? Fire? Somebody who flies through the air?'],
    ['Cheng_thinking', 'Doravi_happy', 'Perhaps something with... fewer injuries.'],
  ]),
  talk('dialog_amusement_park_tent_decor_part2', 'Rirov', [
    ['Rirov_thinking', 'Cheng_thinking', 'Can you do anything, Cheng? A trick?'],
    ['Cheng_calm', 'Rirov_love', 'One. I show an empty cup. After an hour there is tea in it.'],
    ['Rirov_love', 'Cheng_happy', "I'd watch that twice."],
  ]),
  talk(
    'dialog_amusement_park_shooting_range',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_happy', 'Doravi_thinking', 'I once won a whole row of teddy bears. Watch this. Right in the middle.'],
      ['Doravi_wink', 'Rirov_calm', "You've hit the Ferris wheel!"],
      ['Rirov_calm', 'Cheng_calm', 'Right in the middle.'],
    ],
  ),
  talk(
    'dialog_amusement_park_shooting_range_prize',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_surprised', 'Doravi_love', 'I have won a prize. I only wanted to know whether the barrel is straight. It is not.'],
      ['Rirov_thinking', 'Cheng_calm', 'Now you tell me.'],
      ['Cheng_happy', 'Doravi_happy', 'I must see a man about a truck. My prize is coming along. It may sit in front.'],
    ],
  ),
  talk('dialog_amusement_park_carousel_horses', 'Doravi', [
    ['Doravi_calm', 'Rirov_thinking', "The poor old horses! A bit of paint, and they'll gallop again!"],
    ['Rirov_thinking', 'Doravi_love', 'There\'s a note under this saddle. In a child\'s writing, very neat. "Reserved."'],
    ['Doravi_love', 'Rirov_love', "He'd decided after all! He just didn't dare!"],
  ]),
  talk('dialog_room56_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_sad', 'Half of the park is turning again!'],
    ['Rirov_sad', 'Doravi_wink', 'So is my lunch. I tested everything, one after the other. Against the clock.'],
  ]),
  talk('dialog_amusement_park_carousel', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "It's playing its tune! And one of the animals looks as if it were waiting for somebody!"],
    ['Rirov_calm', 'Doravi_love', "I put the note back. One doesn't cancel such a booking."],
  ]),
  talk(
    'dialog_amusement_park_foodtruck',
    ['Doravi', 'Rirov'],
    [
      ['Cheng_happy', 'Rirov_love', 'I have brought a truck with a kitchen in it. My mother has filled it. She calls it a snack.'],
      ['Rirov_love', 'Doravi_happy', 'Four hundred dumplings.'],
      ['Cheng_calm', 'Rirov_happy', 'Four hundred and twelve. She has heard that you have been working.'],
    ],
  ),
  talk(
    'dialog_amusement_park_foodtruck_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_love', 'The awning is up, and the sign too! Now somebody has to try everything!'],
      ['Rirov_love', 'Cheng_happy', "I've eaten my way from left to right. Now I'm going back, to compare."],
    ],
  ),
  talk('dialog_amusement_park_tables', 'Rirov', [
    ['Cheng_calm', 'Rirov_calm', 'How long does a guest stay seated, in your experience?'],
    ['Rirov_calm', 'Cheng_happy', "Until he can stand up again. With your mother that's two hours."],
  ]),
  talk(
    'dialog_amusement_park_path',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_wink', 'Cheng_thinking', 'All the paths lead to the carousel! Pure chance!'],
      ['Cheng_thinking', 'Doravi_happy', 'I had noticed it.'],
      ['Cheng_happy', 'Rirov_happy', 'I shall go and invite people. I have written a poster. "It is open." It took three nights.'],
    ],
  ),
  talk('dialog_amusement_park_lights_part1', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'The lights! Rirov, all the lights!'],
    ['Rirov_calm', 'Doravi_love', "Four thousand bulbs. One of them flickers. I've left it like that. It's excited."],
  ]),
  talk('dialog_amusement_park_lights_part2', 'Doravi', [
    ['Doravi_calm', 'Rirov_love', 'Up at the top the wheel stops for two minutes. What do people do there?'],
    ['Rirov_love', 'Doravi_love', 'Some have a sandwich with them.'],
    ['Doravi_love', 'Rirov_love', 'Cheese?'],
    ['Rirov_love', 'Doravi_love', "I've brought two, this time."],
  ]),
  talk(
    'dialog_amusement_park_pointer',
    ['Doravi', 'Rudur'],
    [
      ['Rudur_calm', 'Cheng_happy', 'I saw the poster. No exclamation mark. So I trusted it.'],
      ['Cheng_happy', 'Rudur_happy', 'I took it out at two in the morning.'],
      ['Doravi_happy', 'Rudur_calm', 'Wheel to the left, carousel to the right! Where do you want to go first?'],
      ['Rudur_wink', 'Cheng_surprised', "He has a ticket, I hear. I've brought a watch."],
    ],
  ),
  talk(
    'dialog_amusement_park_fireworks',
    ['Doravi', 'Rirov', 'Cheng'],
    [
      ['Doravi_love', 'Cheng_happy', 'Look! Green! Gold! And you dared, Cheng! You really rode!'],
      ['Cheng_love', 'Rudur_happy', 'Rudur, this is...'],
      ['Rudur_calm', 'Cheng_love', 'You have until the last rocket.'],
      ['Cheng_love', 'Rudur_love', '...not too late.'],
      ['Doravi_happy', 'Rirov_happy', 'And he has ridden six times!'],
      ['Rirov_happy', 'Doravi_happy', 'On one ticket. The man at the gate said that it had earned interest.'],
      ['Rirov_thinking', 'Doravi_happy', 'A telegram from Margo. "Old theater. Come at once. Bring people. Nobody knows his lines."'],
    ],
  ),
  talk('dialog_room56_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "The first rocket is ready! But where's Cheng?"],
    ['Rirov_calm', 'Doravi_love', "By the carousel. He's reading his ticket once more. Both sides."],
  ]),
];
