import { talk } from './form/talk';

/**
 * The surfer wants a camp where his turtle finds home. He would like company that answers.
 * In the way: somebody takes down every sand castle at night. Joke: he has time; nobody else has.
 * In the middle: the island's spirit wears sandals, size 37.
 * At the end the spirit takes off her mask: it is Kiana, and he remembers what he was late for. Next:
 * William's cabin.
 */
export default [
  talk(
    'dialog_surfer_island_intro',
    ['Doravi', 'Rirov'],
    [
      ['William_calm', 'Doravi_love', 'There she lies. I discovered this island twice. The second time I had my glasses on.'],
      ['Doravi_love', 'William_happy', 'White sand! A blue bay! And nobody here but... Where is your friend?'],
      ['William_happy', 'Rirov_calm', 'Somewhere between two waves. You have to call him. Then you have to wait.'],
    ],
  ),
  // The surfer appears as the second line begins: `rows` in `stories/scenes/surferIsland.ts`.
  talk(
    'dialog_surfer_island_call_surfer',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['William_calm', 'Rirov_surprised', 'Ahoy! He will come. Last time it took until Thursday.'],
      ['Surfer_happy', 'William_happy', 'Hey. I heard you yesterday, but the water was so good.'],
      ['Rirov_thinking', 'Surfer_calm', 'We only just got here.'],
      ['Surfer_thinking', 'Rirov_surprised', 'Huh. Then somebody else called. Have you seen a turtle? He went for a walk in May.'],
      ['William_calm', 'Surfer_happy', 'These two build homes. I shall anchor behind the reef. Ships get jealous.'],
    ],
  ),
  talk(
    'dialog_surfer_island_after_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Surfer_surprised', 'Doravi_happy', 'There was a beach under the driftwood. All that time I slept on the wood.'],
      ['Doravi_happy', 'Surfer_calm', 'And where would you like to sleep now?'],
      ['Surfer_thinking', 'Rirov_calm', "Somewhere between here and the sky. I'll go and ask a wave."],
    ],
  ),
  talk(
    'dialog_surfer_island_hammock',
    ['Doravi', 'Rirov'],
    [
      ['Surfer_love', 'Doravi_happy', 'Between here and the sky. You found it.'],
      ['Rirov_calm', 'Surfer_happy', 'It holds two. I tested it with myself and lunch.'],
      ['Surfer_thinking', 'Doravi_surprised', "Two. That's a funny number. I'll stay and think about it."],
    ],
  ),
  talk(
    'dialog_surfer_island_kenny_found',
    ['Doravi', 'Rirov'],
    [
      ['Surfer_love', 'Doravi_love', "That's him! He went around the whole island! It's only four hundred steps!"],
      ['Rirov_thinking', 'Surfer_happy', 'Since May?'],
      ['Surfer_happy', 'Rirov_happy', "He doesn't like to arrive sweaty. He looks hungry, doesn't he?"],
    ],
  ),
  talk(
    'dialog_surfer_island_kenny_fed',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Surfer_happy', 'Look how he chews! One leaf, and such a happy face!'],
      ['Surfer_calm', 'Rirov_thinking', "Don't rush him. He's still reading the menu."],
      ['Rirov_thinking', 'Surfer_surprised', 'That leaf was cut with a knife. Who feeds him when you surf?'],
    ],
  ),
  talk(
    'dialog_surfer_island_spirit_statue',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Surfer_calm', "What a face! Who's that supposed to be?"],
      ['Surfer_calm', 'Doravi_thinking', "The spirit of the island. Somebody has to hold the place together. I'm not that organized."],
    ],
  ),
  talk(
    'dialog_surfer_island_about_spirit',
    ['Doravi', 'Rirov'],
    [
      ['Surfer_calm', 'Doravi_surprised', 'They say it walks at night. It counts the birds and scolds the waves.'],
      ['Rirov_thinking', 'Surfer_happy', 'Has anybody seen it?'],
      ['Surfer_thinking', 'Rirov_surprised', 'I heard it once. It said: "Pick up your towel."'],
    ],
  ),
  talk('dialog_room17_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Half of the camp stands, and I've built a sandcastle with nine towers!"],
    ['Rirov_calm', 'Doravi_love', 'Eight. I sat down.'],
  ]),
  talk(
    'dialog_surfer_island_plant',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_sad', 'Surfer_surprised', "My castle! It's fallen! All the towers, and nobody was near it!"],
      ['Surfer_calm', 'Doravi_sad', 'That happens every night. I thought the sand gets tired, too.'],
      ['Rirov_thinking', 'Doravi_surprised', 'Sand doesn\'t leave a note. "Turtles nest here. Please build elsewhere."'],
    ],
  ),
  talk(
    'dialog_surfer_island_footprints',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Rirov_calm', 'Footprints! Something has walked through the middle of our camp!'],
      ['Rirov_thinking', 'Surfer_thinking', 'Small feet. Sandals, size 37. The spirit walks a little inwards.'],
      ['Surfer_love', 'Rirov_surprised', 'It went around the hammock. Twice. Why would a spirit do that?'],
    ],
  ),
  talk(
    'dialog_surfer_island_armchairs',
    ['Doravi', 'Rirov'],
    [
      ['Surfer_happy', 'Doravi_love', 'Four chairs around one fire. There are three of us. I like that.'],
      ['Doravi_happy', 'Surfer_calm', 'The fourth is for whoever reads our answer! I wrote: "Sorry. Come and eat with us."'],
    ],
  ),
  talk(
    'dialog_surfer_island_bonfire_rest',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_love', 'Doravi_happy', 'Grilled pineapple. I had three. One was meant for the spirit.'],
      ['Doravi_wink', 'Rirov_surprised', "It'll haunt you for that!"],
      ['Surfer_calm', 'Doravi_calm', 'Listen. The birds have gone quiet. They only do that when somebody speaks to them.'],
    ],
  ),
  talk(
    'dialog_surfer_island_about_captain',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Surfer_calm', 'How did you meet the captain?'],
      ['Surfer_happy', 'Doravi_surprised', 'He ran over my board. Then he sat down on the other half and apologized until Tuesday.'],
      ['Rirov_calm', 'Surfer_happy', 'He tells it with a whale.'],
    ],
  ),
  talk(
    'dialog_surfer_island_about_surfer',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Surfer_calm', 'And how did you come here?'],
      ['Surfer_thinking', 'Doravi_calm', 'I was late for something. I took a wave to be quicker. It was going the other way.'],
      ['Doravi_calm', 'Surfer_happy', 'What were you late for?'],
      ['Surfer_calm', 'Doravi_love', "I don't remember. So it can't be over."],
    ],
  ),
  talk(
    'dialog_surfer_island_talk_till_morning',
    ['Doravi', 'Rirov'],
    [
      ['Surfer_surprised', 'Doravi_surprised', 'Somebody has eaten the fourth pineapple. And picked up my towel.'],
      ['Doravi_love', 'Rirov_calm', "It's getting light, and the chair is still warm! Let us call the spirit!"],
    ],
  ),
  // Kiana stands there in her mask, but says nothing: her name would appear beside her words.
  talk(
    'dialog_surfer_island_summon_spirit',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Doravi_happy', 'Spirit of the island! We have coffee!'],
      ['Doravi_surprised', 'Rirov_surprised', "Rirov. Behind you. It has feathers and huge eyes, and it's holding out its hands!"],
      ['Rirov_surprised', 'Doravi_surprised', 'With milk, I suppose?'],
    ],
  ),
  // Kiana takes off the mask as the third line begins: `rows` in `stories/scenes/surferIsland.ts`.
  talk(
    'dialog_surfer_island_reveal_spirit',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Doravi_surprised', 'Sandals. Size 37.'],
      ['Doravi_surprised', 'Rirov_calm', "You're no spirit! Who are you?"],
      ['Kiana_happy', 'Doravi_surprised', 'Kiana. I look after the birds, the nests and, it turns out, his towels.'],
      ['Rirov_calm', 'Kiana_calm', 'Why the mask?'],
      ['Kiana_wink', 'Rirov_happy', 'People with surfboards run away from masks. He offered mine a mango. So I stayed nearby.'],
    ],
  ),
  talk('dialog_room17_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'The camp is finished, the turtle is home, and the spirit has a name!'],
    ['Rirov_happy', 'Doravi_happy', "The surfer has remembered what he was late for. He won't say. He only looks at her."],
  ]),
];
