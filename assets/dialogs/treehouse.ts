import { talk } from './form/talk';

/**
 * Kiana wants a house in the old tree. She wants a place where she doesn't have to plan anything.
 * In the way: her plan has nine steps, and the ninth has no text. Joke: the birds' opinions.
 * In the middle: step nine was one word, and she has rubbed it out. She meant the surfer.
 * At the end she puts out a second cup for him. Next: the Sheikh sends them into the desert.
 */
export default [
  talk('dialog_surfer_treehouse_before_cleaning', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'What a tree! It could carry a whole village!'],
    ['Rirov_calm', 'Doravi_happy', "It's carrying a bed, a chest and half a forest. The forest gets off here."],
  ]),
  talk(
    'dialog_surfer_treehouse_after_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_happy', 'Doravi_happy', "You're eleven minutes early! Step two: platforms. Step three: nobody falls off."],
      ['Rirov_thinking', 'Kiana_calm', 'Who wrote "coo" next to step four?'],
      ['Kiana_calm', 'Rirov_surprised', 'The pigeon. She has a point.'],
    ],
  ),
  talk(
    'dialog_surfer_treehouse_fence',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_happy', 'Rirov_calm', 'A fence. Step three is done.'],
      ['Rirov_calm', 'Kiana_happy', "I leaned on it. I'm still here."],
    ],
  ),
  talk(
    'dialog_surfer_treehouse_house',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Kiana_love', 'A house among leaves! Listen, it breathes with the wind!'],
      ['Kiana_love', 'Doravi_happy', 'The finches asked who lives here. I said: "I do." Then they asked: "Alone?"'],
    ],
  ),
  talk(
    'dialog_surfer_treehouse_nest',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Kiana_happy', "That's a large nest. Is it for the pigeon?"],
      ['Kiana_wink', 'Rirov_surprised', "It's for people who say they're only resting their eyes."],
    ],
  ),
  talk(
    'dialog_surfer_treehouse_dream',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_love', 'Doravi_surprised', "There she is! She hasn't come for two summers! Nobody sneeze!"],
      ['Doravi_surprised', 'Kiana_happy', "What's she saying?"],
      ['Kiana_happy', 'Rirov_calm', "That the lamp is warm, and that you're holding your hammer the wrong way around."],
    ],
  ),
  talk('dialog_room21_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the treehouse is up, and so are we!'],
    ['Rirov_calm', 'Doravi_wink', "Don't look down. I did it for both of us."],
  ]),
  talk(
    'dialog_surfer_treehouse_9_group',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_thinking', 'Doravi_thinking', "Flowers, plants. That was step eight. Then comes... I've lost the page."],
      ['Doravi_wink', 'Rirov_surprised', 'Rirov, would you fetch us some nails? Long ones? From far away?'],
      ['Rirov_calm', 'Doravi_happy', "I understand. I'll take the long way and bring nothing."],
    ],
  ),
  talk('dialog_surfer_treehouse_heart_to_heart', 'Doravi', [
    ['Doravi_calm', 'Kiana_thinking', "You never lose a page. What's step nine?"],
    ['Kiana_sad', 'Doravi_calm', "I wrote one word and rubbed it out. You can't plan a person who has no watch."],
    ['Doravi_love', 'Kiana_surprised', 'He went around the whole island to see your footprints!'],
    ['Kiana_surprised', 'Doravi_wink', 'He did what? Why does no bird ever tell me such things?'],
  ]),
  talk('dialog_surfer_treehouse_lamp', 'Doravi', [
    ['Kiana_calm', 'Doravi_happy', 'A second lamp. So that somebody who comes late can find the ladder.'],
    ['Doravi_wink', 'Kiana_happy', 'Somebody in general?'],
  ]),
  talk('dialog_surfer_treehouse_music', 'Doravi', [
    ['Doravi_happy', 'Kiana_calm', 'Can you play it?'],
    ['Kiana_happy', 'Doravi_love', "Not at all. The thrush winces. But I play when I have no plan, and that's new."],
  ]),
  talk('dialog_surfer_treehouse_mask', 'Doravi', [
    ['Doravi_surprised', 'Kiana_calm', "You're hanging up your mask?"],
    ['Kiana_calm', 'Doravi_love', 'It was good at keeping people away. I need it less now.'],
  ]),
  talk(
    'dialog_surfer_treehouse_totem',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_happy', 'Doravi_happy', "I'm back. No nails, as ordered. I've brought a totem. And somebody is following me."],
      ['Kiana_surprised', 'Rirov_calm', 'Who?'],
      ['Rirov_calm', 'Kiana_love', 'A turtle. So his friend will be here by Thursday.'],
    ],
  ),
  talk(
    'dialog_surfer_treehouse_complete',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Kiana_happy', "Garlands, lamps, and the sea between the leaves! It's complete!"],
      ['Kiana_love', 'Doravi_happy', "Not quite. I've put out a second cup. Step nine."],
      ['Rirov_happy', 'Kiana_happy', 'Then we climb down now. Very slowly, in my case.'],
    ],
  ),
  talk('dialog_room21_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The last garland is up! You can let go of the branch now, Rirov!'],
    ['Rirov_calm', 'Doravi_wink', "In a moment. We've only just met."],
  ]),
  talk('dialog_surfer_treehouse_next_room', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'That was the best house I ever had to climb to!'],
    ['Rirov_calm', 'Doravi_happy', "The pigeon has read through the plan. She's signed it."],
    ['Rirov_thinking', 'Doravi_surprised', 'Two cups are drying up there. And a wet surfboard is leaning against the ladder.'],
    ['Doravi_happy', 'Rirov_calm', 'Thursday came early! The Sheikh has written: a friend of his, called Hakim, needs a house!'],
    ['Rirov_calm', 'Doravi_happy', 'In the desert. No ships, no ladders. I like it already.'],
  ]),
];
