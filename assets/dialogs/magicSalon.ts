import { talk } from './form/talk';

/**
 * Margo wants a salon full of mysteries. She wants to give people the one good sentence that they came for.
 * In the way: things that move by themselves, and Rirov, who looks for the string. Joke: a smell of honey. It
 * is from the cough drops of Diego, who moves the things and is never seen.
 * In the middle: she can't see the future at all. She looks at people until they know it themselves.
 * At the end the potion is tea, and the chimney asks if anybody would like honey. Next: Hakim needs help.
 */
export default [
  talk('magic_salon_beginning', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', "Here's the address on the card! A dark shop, and nobody in it!"],
    ['Rirov_calm', 'Doravi_surprised', 'There\'s a sign. "So you have come." I don\'t know what to say to that.'],
  ]),
  talk(
    'magic_salon_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Margo_love', 'Doravi_surprised', "At last! I've been expecting you since the day after tomorrow!"],
      ['Doravi_surprised', 'Margo_love', 'Margo! Where did you come from?'],
      ['Margo_happy', 'Rirov_thinking', 'From between two curtains, darling! Welcome to my salon of magic!'],
      ['Rirov_thinking', 'Margo_wink', 'The cupboard is open.'],
    ],
  ),
  talk(
    'magic_salon_props',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Rirov_thinking', 'The ladder! It has just taken a step!'],
      ['Rirov_thinking', 'Margo_calm', "I'm looking for the string. There's no string."],
      ['Margo_calm', 'Rirov_thinking', 'Magic, dear.'],
      ['Rirov_thinking', 'Margo_wink', 'It coughed.'],
    ],
  ),
  talk(
    'magic_salon_floor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', "You can't hear a single step on this floor!"],
      ['Rirov_calm', 'Margo_happy', "There's a trapdoor in it. I found that out from above."],
      ['Margo_happy', 'Rirov_calm', 'And how was it?'],
      ['Rirov_calm', 'Margo_love', 'Soft. Somebody had put a mattress there. And a blanket.'],
    ],
  ),
  talk(
    'magic_salon_repair',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Doravi_thinking', "Everything is repaired. There's a narrow passage behind the wall, with a chair in it."],
      ['Doravi_thinking', 'Margo_calm', 'Who sits in there?'],
      ['Margo_calm', 'Rirov_love', 'Every good house has somebody behind the wall.'],
    ],
  ),
  talk(
    'magic_salon_decor_window',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Margo_happy', 'Curtains and crystal in the window! People are stopping to look!'],
      ['Rirov_thinking', 'Margo_thinking', 'The postman has been standing there for ten minutes.'],
      ['Margo_thinking', 'Doravi_love', "He wants to know if she likes tulips. She does. He'll see it in my face."],
    ],
  ),
  talk(
    'magic_salon_fireplace',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Margo_calm', "The fireplace looks as if it knew something! But it's cold!"],
      ['Margo_calm', 'Rirov_thinking', 'It will burn when it wants to.'],
      ['Rirov_thinking', 'Margo_calm', 'I usually take matches.'],
    ],
  ),
  talk('dialog_room76_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_surprised', 'Why are you standing with your back to the wall?'],
    ['Rirov_surprised', 'Doravi_wink', "Because it's just patted me on the shoulder."],
  ]),
  talk(
    'magic_salon_fire',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_surprised', 'Doravi_surprised', "It's burning! I only said good evening!"],
      ['Doravi_thinking', 'Rirov_thinking', 'Is there a switch?'],
      ['Rirov_thinking', 'Margo_love', 'No switch, no match. Only a smell of honey.'],
      ['Margo_love', 'Rirov_thinking', "How strange. One gets quite warm, doesn't one?"],
    ],
  ),
  talk('magic_salon_closet', 'Doravi', [
    ['Margo_happy', 'Doravi_happy', 'A wardrobe for my robes! One for midnight, one for full moon...'],
    ['Doravi_thinking', 'Margo_happy', 'And this one?'],
    ['Margo_love', 'Doravi_love', 'For Tuesdays. I have so many visitors now.'],
  ]),
  talk('magic_salon_items_closet_part1', 'Doravi', [
    ['Rirov_happy', 'Doravi_love', 'I am Rirov the Far-Sighted. I see... I see a sandwich. It is very near.'],
    ['Doravi_love', 'Rirov_happy', 'Do me! What do you see?'],
  ]),
  talk('magic_salon_items_closet_part2', 'Rirov', [
    ['Rirov_sad', 'Margo_calm', "I don't see anything anymore. I see Margo."],
    ['Margo_calm', 'Rirov_sad', 'In my robe.'],
    ['Margo_wink', 'Rirov_love', "He was quite right, by the way. It's in the left sleeve."],
  ]),
  talk(
    'magic_salon_table',
    ['Doravi', 'Kiana'],
    [
      ['Kiana_happy', 'Margo_happy', "I can help you until it's time. I'll do the birds."],
      ['Margo_happy', 'Kiana_happy', 'What do they know about the future?'],
      ['Kiana_calm', 'Doravi_happy', 'Mostly complaints.'],
    ],
  ),
  talk('magic_salon_place_table', 'Doravi', [
    ['Doravi_happy', 'Rirov_surprised', 'Seats for everybody who has a question! Rirov? Was that you, breathing behind me?'],
    ['Rirov_surprised', 'Doravi_surprised', "No. I've stopped."],
    ['Doravi_surprised', 'Margo_wink', "We have to go! We've left the... the truck on!"],
  ]),
  talk('magic_salon_items_table', 'Margo', [
    ['Margo_calm', 'Kiana_happy', "Cards, candles. Now I can tell you. I can't see into the future, darling. Not one minute."],
    ['Kiana_happy', 'Margo_calm', 'And what do you tell the people?'],
    ['Margo_love', 'Kiana_happy', 'I look at them. For a long time. Hardly anybody does that. Then they tell me.'],
  ]),
  talk('magic_salon_fortune', 'Margo', [
    ['Margo_thinking', 'Kiana_surprised', "It's glowing! I see two of them! One is asleep, and one is shouting. Now they change over!"],
    ['Kiana_surprised', 'Margo_love', 'And how long does that go on?'],
    ['Margo_love', 'Kiana_love', "Until you can't remember how quiet it used to be. And you won't miss it."],
  ]),
  talk('magic_salon_potion', 'Margo', [
    ['Margo_happy', 'Kiana_thinking', "It's boiling! A potion from the deepest forest! Ancient! Secret!"],
    ['Kiana_thinking', 'Margo_calm', "That's peppermint tea."],
    ['Margo_calm', 'Kiana_surprised', "That's the secret."],
    ['Kiana_surprised', 'Margo_love', "The chimney has just asked if we'd like some honey."],
    ['Margo_love', 'Kiana_happy', 'Yes, please, darling! Come down and sit with us!'],
    ['Margo_calm', 'Kiana_happy', 'Rirov was here, too. I told him: "Don\'t wait for the perfect wave."'],
    ['Kiana_surprised', 'Margo_wink', 'My husband says that! Word for word!'],
    ['Kiana_happy', 'Margo_love', 'A pigeon for Doravi! "What a splendid pigeon. We need help. Hakim."'],
  ]),
  talk('dialog_room76_second_tasks_reward', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', "There's steam coming out from under the door!"],
    ['Rirov_calm', 'Doravi_surprised', "It smells of honey. I'm not going to ask anymore."],
  ]),
];
