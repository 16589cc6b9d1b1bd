import { talk } from './form/talk';

/**
 * Eve wants the kindergarten to open again. She is too old for it, and wants to be big for somebody.
 * In the way: rooms that have been asleep for years. Joke: what small people really need, and Rirov needs, too.
 * In the middle: it turns out why Annette counts everybody. Once, in here, somebody had counted wrong.
 * At the end Eve counts, and finds one too many. Next: a detective who knows what they had for breakfast.
 */
export default [
  talk(
    'kindergarten_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Eve_happy', 'Doravi_love', "This is the kindergarten. I'm too old for it. I'm asking for the others."],
      ['Annette_calm', 'Rirov_thinking', 'One large room, two small ones, and it still smells of pea soup.'],
      ['Eve_thinking', 'Rirov_happy', 'The grown-ups said "we\'ll see". That was two years ago. So I wrote to you.'],
    ],
  ),
  talk(
    'kindergarten_cleaning',
    ['Rirov', 'Eve'],
    [
      ['Rirov_calm', 'Eve_happy', 'The floor is clean.'],
      ['Eve_happy', 'Annette_happy', 'I counted fourteen dust clouds! One looked like Papa! He waved and then he fell apart!'],
    ],
  ),
  talk(
    'kindergarten_old_curtains',
    ['Doravi', 'Eve'],
    [
      ['Doravi_love', 'Eve_thinking', 'The old curtains are gone! Look how the sun is coming in!'],
      ['Eve_thinking', 'Annette_love', 'Was it out there all the time? Why did nobody open the door for it?'],
    ],
  ),
  talk(
    'kindergarten_walls',
    ['Rirov', 'Annette'],
    [
      ['Annette_happy', 'Eve_happy', 'Eve chose the color. She asked the little ones.'],
      ['Eve_happy', 'Rirov_calm', 'They all said: "Loud."'],
      ['Rirov_calm', 'Eve_happy', "It's loud. I can still see it with my eyes closed."],
    ],
  ),
  talk('kindergarten_old_toys', 'Rirov', [
    ['Rirov_calm', 'Eve_thinking', 'Broken, broken, broken. And this duck has only three wheels.'],
    ['Eve_thinking', 'Rirov_love', 'He stays. He only needs somebody who walks slowly.'],
  ]),
  talk(
    'kindergarten_floor',
    ['Doravi', 'Rirov', 'Eve'],
    [
      ['Doravi_happy', 'Rirov_love', 'Such a soft floor! For all the small knees!'],
      ['Rirov_love', 'Eve_thinking', "For the large ones, too. I'll stay down here for a moment."],
      ['Eve_thinking', 'Annette_happy', "That's how naps begin."],
    ],
  ),
  talk(
    'kindergarten_easel',
    ['Doravi', 'Rirov', 'Eve'],
    [
      ['Eve_happy', 'Annette_happy', "That's Mama, she's counting. That's Rirov. He was too long, so he goes around the corner."],
      ['Doravi_thinking', 'Eve_wink', 'And who are the two with the cake?'],
      ['Eve_wink', 'Rirov_surprised', "That's you, too. I've left the date blank."],
    ],
  ),
  talk(
    'kindergarten_house_part1',
    ['Doravi', 'Rirov', 'Annette'],
    [
      ['Rirov_sad', 'Doravi_calm', 'The little house is up. The roof needs a strong hand. I only have two medium ones.'],
      ['Annette_thinking', 'Eve_thinking', 'I know this house.'],
      ['Eve_thinking', 'Annette_calm', "Mama? You've stopped counting."],
    ],
  ),
  talk(
    'kindergarten_house_part2',
    ['Rirov', 'Annette'],
    [
      ['William_happy', 'Rirov_happy', 'Ahoy! Who needs a strong hand? I once carried a lighthouse home! Well, a lamp.'],
      ['Annette_calm', 'Eve_calm', 'I was five. I hid in there, so well that they all went home. They had miscounted by one.'],
      ['Eve_calm', 'Annette_love', "That's why you always count us."],
      ['William_calm', 'Annette_love', "Then we'll put the door where you can see it from everywhere. Heave ho!"],
    ],
  ),
  talk(
    'kindergarten_lockers',
    ['Doravi', 'Rirov'],
    [
      ['Eve_thinking', 'Doravi_happy', 'A moon, a boat, a cat. Everybody gets a picture. But who wants the potato?'],
      ['Rirov_love', 'Eve_calm', 'I would have taken it.'],
      ['Eve_calm', 'Rirov_love', "I know. It's for whoever comes late."],
    ],
  ),
  talk(
    'kindergarten_table_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Annette_thinking', 'Scissors, glue, colored paper! Now they can make anything!'],
      ['Annette_thinking', 'Rirov_surprised', "And who'll tidy up afterwards?"],
      ['Rirov_thinking', 'Eve_happy', "I've only opened the glitter. I don't think it will ever be over."],
    ],
  ),
  talk('dialog_room60_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the kindergarten is awake again!'],
    ['Rirov_calm', 'Doravi_wink', 'The other half is me. I was on the soft floor.'],
  ]),
  talk('kindergarten_shelf', 'Rirov', [
    ['Rirov_happy', 'Eve_thinking', 'The shelf is up. Exactly at my elbow.'],
    ['Eve_thinking', 'Rirov_thinking', 'And whose elbow is it for?'],
    ['Rirov_calm', 'Eve_happy', "I'll get the screwdriver."],
  ]),
  talk(
    'kindergarten_shelf_full',
    ['Doravi', 'Eve'],
    [
      ['Doravi_happy', 'Eve_happy', 'Books and toys, all within reach!'],
      ['Eve_happy', 'Annette_happy', 'The thick books are at the bottom. For standing on.'],
    ],
  ),
  talk(
    'kindergarten_ceiling',
    ['Doravi', 'Rirov', 'Eve'],
    [
      ['Doravi_love', 'Rirov_love', 'What a ceiling! Just right for the midday nap!'],
      ['Rirov_love', 'Eve_happy', 'I tried to count sheep on it. I got as far as six.'],
      ['Eve_happy', 'Annette_love', 'I covered him up.'],
    ],
  ),
  talk('kindergarten_wall_decor', 'Annette', [
    ['Annette_surprised', 'Eve_calm', "You painted all of these? That's us! But why am I taller than the house?"],
    ['Eve_calm', 'Annette_love', 'So that you can see everybody.'],
  ]),
  talk(
    'kindergarten_curtains_part1',
    ['Doravi', 'Rirov', 'Annette'],
    [
      ['Doravi_sad', 'Rirov_calm', 'The curtains are crooked!'],
      ['Rirov_calm', 'Annette_calm', "The curtains are straight. It's the window."],
      ['Annette_calm', 'Eve_thinking', 'One is a hand longer than the other.'],
      ['Eve_thinking', 'Doravi_love', "Perhaps they're brother and sister."],
    ],
  ),
  talk(
    'kindergarten_curtains_part2',
    ['Rirov', 'Eve'],
    [
      ['William_happy', 'Rirov_happy', 'A curtain is only a sail that stayed at home. Haul away! There!'],
      ['Eve_calm', 'William_calm', 'Are you sad when you go away?'],
      ['William_calm', 'Eve_love', "Every time. That's how I know where I have to come back to."],
    ],
  ),
  talk(
    'kindergarten_plant',
    ['Doravi', 'Rirov'],
    [
      ['Annette_happy', 'Rirov_thinking', 'The children will water it themselves. All twelve of them.'],
      ['Rirov_thinking', 'Doravi_wink', 'Every day?'],
      ['Eve_calm', 'Rirov_calm', 'Everybody wants to.'],
      ['Rirov_calm', 'Annette_happy', "I'll change it for a water lily."],
    ],
  ),
  talk(
    'kindergarten_toy',
    ['Doravi', 'Rirov', 'Annette'],
    [
      ['Eve_happy', 'Doravi_love', 'He gets the place by the door. He says hello to everybody. Very quietly.'],
      ['Annette_thinking', 'Eve_happy', "Tomorrow twelve children are coming. Who'll count them when I'm not here?"],
      ['Eve_happy', 'Annette_love', "Me. I'm the biggest. And I know about the little house."],
      ['Annette_wink', 'Eve_happy', 'Then practice, darling. How many of us are there?'],
      ['Eve_happy', 'Annette_happy', 'Three. And one in the little house.'],
      ['Rirov_calm', 'Eve_wink', 'I only wanted to see if you can really hide that well in there.'],
      ['Rirov_thinking', 'Doravi_surprised', 'There\'s a card in my pocket. "You had two breakfasts today. I need an office. Joan."'],
    ],
  ),
  talk('dialog_room60_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Everything is ready! Even the smallest chair!'],
    ['Rirov_calm', 'Doravi_happy', "I've tested it. Could somebody pull?"],
  ]),
];
