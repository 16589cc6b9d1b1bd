import { talk } from './form/talk';

/**
 * Rudur wants a hall for other people's pictures. She wants to hang up one of her own, and not to be there when it happens.
 * In the way: she can explain everything, only not that. Joke: the labels that she writes, which are much too exact.
 * In the middle: a box of old bills falls open, and on the back of each is a drawing of the studio.
 * At the end the smallest picture hangs there without a label, and has the biggest crowd. Next: a van in a forest.
 */
export default [
  talk(
    'dialog_exhibition_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rudur_calm', "You said storage! Two floors! Light from above! Rudur, that's a gallery!"],
      ['Rudur_calm', 'Rirov_thinking', "It's storage. For pictures. On the walls. With people in front."],
      ['Rirov_thinking', 'Rudur_calm', 'Since when do you like pictures?'],
      ['Rudur_calm', 'Doravi_love', 'Since the café. People look up from their cups. I want to know what at.'],
    ],
  ),
  talk('dialog_exhibition_trash', 'Rirov', [
    ['Rirov_calm', 'Rudur_calm', 'The trash is out on the street. Three people are standing in front of it and nodding.'],
    ['Rudur_wink', 'Rirov_happy', 'Then I\'ll write the first label. "Heap. Thursday. Please take some."'],
  ]),
  talk('dialog_exhibition_walls_first_floor', 'Doravi', [
    ['Doravi_love', 'Rudur_thinking', "Such calm walls! They're holding their breath!"],
    ['Rudur_thinking', 'Doravi_happy', "So am I. They're so empty. One hears oneself owning them."],
  ]),
  talk(
    'dialog_exhibition_tools',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Rudur_calm', 'The old tools are out. Only this hammer is new. It has your initials on it.'],
      ['Rudur_calm', 'Doravi_wink', "I have practiced. At home. On a board. We don't need to discuss it."],
    ],
  ),
  talk('dialog_exhibition_floor', 'Rirov', [
    ['Rirov_happy', 'Rudur_calm', 'The floor no longer creaks. Now you can hear what people think about art.'],
    ['Rudur_calm', 'Rirov_happy', 'They think about lunch. I visited seven galleries. I took notes.'],
  ]),
  talk('dialog_exhibition_ladder', 'Rirov', [
    ['Rirov_calm', 'Rudur_thinking', 'The stairs are safe. Only the seventh step still sighs. I can mend that.'],
    ['Rudur_thinking', 'Rirov_happy', 'Leave it. People like it when somebody else sighs first.'],
  ]),
  talk('dialog_exhibition_walls_second_floor', 'Doravi', [
    ['Doravi_happy', 'Rudur_surprised', 'The boxes are out, the walls are done! And what\'s in this one? "Bills. Boring."'],
    ['Rudur_surprised', 'Doravi_thinking', 'Put that down!'],
    ['Doravi_thinking', 'Rudur_calm', 'You shouted! You never shout!'],
    ['Rudur_calm', 'Doravi_thinking', 'I was only loud. They are very boring bills.'],
  ]),
  talk('dialog_exhibition_fence_second_floor', 'Rirov', [
    ['Rirov_happy', 'Rudur_calm', 'Up here you can lean on something and look down on art.'],
    ['Rudur_happy', 'Rirov_calm', 'Good. It has been looking down on me for long enough.'],
  ]),
  talk('dialog_exhibition_paintings1', 'Doravi', [
    ['Doravi_love', 'Rudur_calm', 'The first pictures! I could climb into this one and stay there! What does the label say?'],
    ['Rudur_calm', 'Doravi_wink', '"Oil on canvas. Four months. The dog was added later, for his mother."'],
  ]),
  talk('dialog_exhibition_platform1', 'Rirov', [
    ['Rirov_calm', 'Rudur_calm', "A platform. It holds. I'm standing on it with a bucket and a sandwich."],
    ['Rudur_calm', 'Rirov_surprised', 'Come down. Somebody has just photographed you.'],
  ]),
  talk('dialog_room47_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "We're only halfway, and people are looking in through the windows already!"],
    ['Rirov_calm', 'Doravi_happy', 'I\'m in the newspaper. "Man with Bucket." They write that I ask a question.'],
  ]),
  talk('dialog_exhibition_object1', 'Doravi', [
    ['Doravi_love', 'Rudur_thinking', 'I love it! What is it?'],
    ['Rudur_thinking', 'Doravi_thinking', 'I asked the artist. He said: "What is a chair?" I said: something to sit on. He cried.'],
  ]),
  talk(
    'dialog_exhibition_big_painting',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Rudur_calm', "It's up. It took four people and two opinions."],
      ['Doravi_thinking', 'Rudur_calm', 'And the label?'],
      ['Rudur_calm', 'Doravi_happy', '"Large." Anything else would be showing off.'],
    ],
  ),
  talk(
    'dialog_exhibition_tables',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_surprised', 'Rudur_surprised', "I needed something for the tables. The box fell open. They're bills, but on the back..."],
      ['Doravi_love', 'Rudur_surprised', "That's us! That's Rirov asleep! That's the lamp, falling! Rudur, did you draw all this?"],
      ['Rudur_calm', 'Doravi_love', 'I was on hold with the tax office. For years.'],
    ],
  ),
  talk(
    'dialog_exhibition_object2',
    ['Doravi', 'Tom'],
    [
      ['Tom_happy', 'Doravi_happy', "Is this where my... Oh. It's standing here already. I thought I'd left it on the tram."],
      ['Tom_thinking', 'Rudur_surprised', "And who drew this cat? She's thinking of... of..."],
      ['Rudur_calm', 'Tom_love', 'Fish.'],
      ['Tom_love', 'Rudur_surprised', 'Yes! You can see it! In one single line!'],
    ],
  ),
  talk(
    'dialog_exhibition_paintings2',
    ['Doravi', 'Rudur'],
    [
      ['Doravi_thinking', 'Rudur_calm', "Every picture is up. But there's one nail left over. Right in the middle, in the best light!"],
      ['Rudur_calm', 'Tom_thinking', 'It can be a nail. Not everything has to hold something.'],
    ],
  ),
  talk('dialog_exhibition_main_object_bottom', 'Rirov', [
    ['Tom_thinking', 'Rirov_calm', "That's the lower part. It's about beginnings. Or about my..."],
    ['Rirov_calm', 'Tom_happy', 'Knees?'],
    ['Tom_happy', 'Rirov_happy', 'I was going to say youth. But I carried it up here, so yes.'],
  ]),
  talk('dialog_exhibition_main_object_middle', 'Tom', [
    ['Tom_calm', 'Rudur_calm', 'Now the middle. What will you write on the label?'],
    ['Rudur_calm', 'Tom_love', '"Middle. Something is still to come."'],
    ['Tom_love', 'Rudur_surprised', "That's the kindest thing anybody has ever written about me."],
  ]),
  talk(
    'dialog_exhibition_main_object_top',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Tom_happy', "It's complete! It goes right up to the light!"],
      ['Rirov_calm', 'Tom_surprised', "There's one screw left."],
      ['Tom_happy', 'Rirov_calm', "That's for the next one. I always begin with a..."],
    ],
  ),
  talk('dialog_exhibition_table', 'Rirov', [
    ['Rirov_love', 'Rudur_calm', "There will be snacks. It's a beautiful exhibition."],
    ['Rudur_calm', 'Rirov_thinking', 'One for each guest.'],
    ['Rirov_thinking', 'Rudur_wink', 'And if I come as a group?'],
    ['Rudur_wink', 'Rirov_happy', 'Groups have to take the tour first.'],
  ]),
  talk(
    'dialog_exhibition_ending',
    ['Doravi', 'Rirov', 'Tom'],
    [
      ['Rudur_surprised', 'Doravi_wink', "There's something on the nail. Who has hung up my cat?"],
      ['Doravi_wink', 'Rudur_surprised', 'Nobody! It was the wind!'],
      ['Tom_love', 'Rudur_sad', "People stand in front of it and smile, and they can't say..."],
      ['Rudur_sad', 'Doravi_love', "It has no label. I tried. I can't explain it."],
      ['Doravi_love', 'Rudur_happy', 'Then go and stand beside it! As if by accident!'],
      ['Rirov_happy', 'Rudur_surprised', 'It has the biggest crowd in the house. Somebody wants to buy it.'],
      ['Rudur_calm', 'Rirov_happy', "I can't sell it. The bill on the back isn't paid yet."],
      ['Rirov_calm', 'Doravi_happy', "There's a pigeon on the buffet, with a letter. Kiana. It's about a van, and a forest."],
    ],
  ),
  talk('dialog_room47_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "The doors are open! They're coming up the stairs already!"],
    ['Rirov_calm', 'Doravi_happy', 'The seventh step has sighed, and everybody smiled.'],
  ]),
];
