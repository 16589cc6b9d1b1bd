import { talk } from './form/talk';

/**
 * Ravadu wants an old studio cleared out. He wants to finish the one picture that he has never dared to finish.
 * In the way: that he can talk to anybody, but not to a canvas. Joke: works of art by beginners.
 * In the middle: the picture without a signature is his: a lady goes out through a door, and nobody calls after her.
 * At the end she has turned round. He only had to ask. Next: Cheng has a ticket for a big wheel.
 */
export default [
  talk('dialog_brooks_studio_beginning', 'Doravi', [
    ['Rirov_thinking', 'Doravi_love', 'The key fits. Nobody has been in here for years. Except for something with eight legs.'],
    ['Doravi_love', 'Rirov_thinking', 'An easel! A window as high as a house! Rirov, who painted here?'],
  ]),
  talk('dialog_brooks_studio_dust', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Brushes under the dust! In a row, by size!'],
    ['Rirov_thinking', 'Doravi_thinking', 'The smallest one is quite worn. Somebody cared about the small things.'],
  ]),
  talk('dialog_brooks_studio_trash', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', "Stop! Don't throw that away! It's a sketch!"],
    ['Rirov_calm', 'Doravi_love', "It's a hand on a door handle."],
    ['Doravi_love', 'Rirov_thinking', "In a glove! And you can't tell if it's coming or going!"],
  ]),
  talk('dialog_brooks_studio_paint', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', "I've scraped off twenty layers. Red was short. Blue was a long year."],
    ['Doravi_happy', 'Rirov_happy', "And underneath there's a floor! As bright as on the first day!"],
  ]),
  talk('dialog_brooks_studio_table', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "The work table is standing again! It doesn't even wobble!"],
    ['Rirov_calm', 'Doravi_wink', 'One leg is too short. I\'ve put a book under it. It\'s called "Perspective".'],
  ]),
  talk('dialog_brooks_studio_old_paintings', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', "This one isn't signed. A lady is going out through a door. You only see her back."],
    ['Rirov_thinking', 'Doravi_sad', "She's going very slowly. So that somebody can call after her."],
    ['Doravi_sad', 'Rirov_calm', 'And nobody did!'],
  ]),
  talk('dialog_brooks_studio_old_easels_part1', 'Rirov', [
    ['Rirov_calm', 'Ravadu_surprised', 'The old easels are out. One of them snapped at me.'],
    ['Ravadu_happy', 'Rirov_thinking', "The third one! It always did! I mean: how interesting. I've never been here before."],
  ]),
  talk(
    'dialog_brooks_studio_old_easels_part2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_wink', 'Ravadu_sad', 'You know which easel bites!'],
      ['Ravadu_sad', 'Doravi_love', 'Well. I used to paint here. Before I knew everybody, I looked at everybody.'],
      ['Rirov_thinking', 'Ravadu_calm', 'And why did you stop?'],
      ['Ravadu_calm', 'Rirov_love', 'There was one face that I could only paint from behind.'],
    ],
  ),
  talk(
    'dialog_brooks_studio_canvas',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Ravadu_thinking', "A fresh canvas! It's waiting for you!"],
      ['Ravadu_thinking', 'Rirov_thinking', "It's so white. How does one begin a conversation with it?"],
      ['Rirov_calm', 'Ravadu_happy', 'With people you say "my dear".'],
      ['Ravadu_thinking', 'Rirov_happy', 'My dear... No. It sees through me.'],
    ],
  ),
  talk('dialog_brooks_studio_windows', 'Doravi', [
    ['Doravi_love', 'Ravadu_sad', 'So much light! You can see everything in here!'],
    ['Ravadu_sad', 'Doravi_happy', "That's why I never cleaned them."],
  ]),
  talk(
    'dialog_brooks_studio_tools',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Ravadu_happy', 'And where did you get this little knife?'],
      ['Ravadu_happy', 'Doravi_love', "From a Venetian, for a good joke. And the rag is Tom's. I taught him for one afternoon."],
      ['Rirov_thinking', 'Ravadu_calm', 'What did he learn?'],
      ['Ravadu_calm', 'Rirov_happy', 'Nothing. But I did.'],
    ],
  ),
  talk('dialog_room55_first_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_surprised', 'He has begun to paint! An apple! But where is the apple?'],
    ['Rirov_thinking', 'Doravi_wink', "Nobody told me. He'd have needed it until Thursday."],
  ]),
  talk('dialog_brooks_studio_tool_box', 'Rirov', [
    ['Rirov_happy', 'Ravadu_happy', 'A box for all the tools. Each has its own compartment.'],
    ['Ravadu_thinking', 'Rirov_calm', "And what goes in here? It's square, and quite flat."],
    ['Rirov_calm', 'Ravadu_love', 'Cheese with pickles.'],
  ]),
  talk(
    'dialog_brooks_studio_sculpture',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Rirov_thinking', "The old statue is out! It was quite light, there's only half of it!"],
      ['Rirov_thinking', 'Ravadu_calm', 'Half a horse or half a sofa?'],
      ['Ravadu_calm', 'Doravi_happy', 'A horse. I ran out of stone before I ran out of horse.'],
    ],
  ),
  talk(
    'dialog_brooks_studio_new_sculptures',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', 'I like this one best! It looks as if it were about to run off!'],
      ['Rirov_calm', 'Ravadu_happy', "I like that one. It's lying down."],
      ['Ravadu_happy', 'Doravi_love', 'People always choose themselves, my dears. It works every time.'],
    ],
  ),
  talk('dialog_brooks_studio_ceiling', 'Rirov', [
    ['Rirov_calm', 'Ravadu_happy', "The ceiling is watertight, the lamps are up. It won't rain on the pictures anymore."],
    ['Ravadu_happy', 'Rirov_calm', 'The harbor scene will miss it.'],
  ]),
  talk(
    'dialog_brooks_studio_pottery',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_thinking', "Clay! And a potter's wheel! I've always wanted to do that!"],
      ['Rirov_calm', 'Ravadu_thinking', "I'll get the large sheet."],
      ['Ravadu_thinking', 'Rirov_calm', 'For the floor?'],
      ['Rirov_calm', 'Ravadu_surprised', 'For us.'],
    ],
  ),
  talk('dialog_brooks_studio_wheel_part1', 'Doravi', [
    ['Doravi_sad', 'Rirov_calm', 'It was a vase! For a moment it was a vase! You all saw it!'],
    ['Rirov_calm', 'Doravi_sad', "Then it was a hat. Now it's on the ceiling."],
  ]),
  talk(
    'dialog_brooks_studio_wheel_part2',
    ['Doravi', 'Rirov'],
    [
      ['Ravadu_calm', 'Doravi_happy', "One doesn't force the clay, my dear. One stays calm, and it finds its own shape."],
      ['Rirov_thinking', 'Ravadu_thinking', 'Does that work with people, too?'],
      ['Ravadu_thinking', 'Rirov_love', "I'm just trying it out."],
    ],
  ),
  talk('dialog_brooks_studio_oven', 'Doravi', [
    ['Ravadu_calm', 'Doravi_happy', "The kiln is hot. Now one waits for a whole day, and mustn't look inside."],
    ['Doravi_sad', 'Ravadu_calm', 'A whole day!'],
    ['Rirov_calm', 'Doravi_wink', "I put in a potato. It's a historical potato now."],
  ]),
  talk('dialog_brooks_studio_aprons', 'Doravi', [
    ['Doravi_happy', 'Ravadu_love', 'Twelve aprons! Who are they for?'],
    ['Ravadu_love', 'Doravi_love', "For people who think that they can't do it. I know eleven. And then there's me."],
  ]),
  talk(
    'dialog_brooks_studio_plant',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Ravadu_love', 'Rirov, look at the easel! The lady at the door! She has turned around!'],
      ['Ravadu_love', 'Rirov_thinking', 'I only had to ask her. She came on Thursday and stood still for four hours.'],
      ['Rirov_thinking', 'Ravadu_wink', 'What did you talk about?'],
      ['Ravadu_wink', 'Doravi_love', "The weather. It's getting better all the time."],
      ['Doravi_happy', 'Rirov_calm', 'Here come the first pupils! The postman has made a cat!'],
      ['Rirov_calm', 'Doravi_happy', "I've made a bowl. It holds soup. One has to be quick."],
      ['Rirov_calm', 'Doravi_happy', 'There\'s a ticket for us. "Ferris wheel. One ride." And on the back, in ink: "Please? Cheng."'],
    ],
  ),
  talk('dialog_room55_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Everything is finished! Even the picture on the easel!'],
    ['Rirov_calm', 'Doravi_wink', "I haven't looked. It's still wet. So is my sleeve."],
  ]),
];
