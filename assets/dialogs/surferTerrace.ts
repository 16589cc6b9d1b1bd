import { talk } from './form/talk';

/**
 * The surfer wants a terrace above the sea. He wants the right moment to propose to Kiana, and misses four.
 * In the way: she finishes everything before he begins. Joke: the wrong moments.
 * In the middle: she has long known, and keeps her calendar free for it.
 * At the end he asks, she says when. Next: a wedding on a beach that is a jungle.
 */
export default [
  talk(
    'dialog_surfer_roof_platform',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Surfer_calm', 'Kiana_happy', 'From up here you see the waves before they know it themselves. Kiana, will...'],
      ['Kiana_happy', 'Surfer_surprised', "Will you hold this? Thank you. There's a screw missing."],
      ['Rirov_thinking', 'Doravi_wink', 'That was the first one.'],
    ],
  ),
  talk(
    'dialog_surfer_roof_plant',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Doravi_happy', 'Surfer_thinking', "Something green at last! And the light is lovely right now, isn't it, surfer?"],
      ['Surfer_love', 'Kiana_calm', 'Yes. Kiana, you know, I have time, but...'],
      ['Kiana_surprised', 'Surfer_calm', 'But the pool is green! Everybody take a bucket!'],
    ],
  ),
  talk(
    'dialog_surfer_roof_remove_water',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Surfer_sad', 'Empty. Two frogs have moved out. They said it had been a good time.'],
      ['Surfer_sad', 'Rirov_calm', "I put something in the pool. It was supposed to float to her. It doesn't float."],
      ['Rirov_wink', 'Surfer_love', "Small box? Blue? It's in my good sock."],
    ],
  ),
  talk(
    'dialog_surfer_roof_new_water',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Kiana_love', 'Surfer_happy', 'So clear! You could drop a pin and find it!'],
      ['Surfer_surprised', 'Kiana_happy', 'Please nobody drop anything.'],
    ],
  ),
  talk(
    'dialog_surfer_roof_decor',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Doravi_love', 'Surfer_calm', 'An air mattress! Sit on it, both of you! Just the two of you!'],
      ['Surfer_calm', 'Kiana_surprised', 'Kiana, I wanted to ask you whether...'],
      ['Rirov_surprised', 'Surfer_surprised', 'It has a hole. I heard it hiss. Swim.'],
    ],
  ),
  talk('dialog_room31_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Half of the terrace is done, and he's tried three times!"],
    ['Rirov_calm', 'Doravi_surprised', 'Four. He practiced on me. I said yes, to be nice.'],
  ]),
  talk(
    'dialog_surfer_roof_arc',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Kiana_thinking', 'Surfer_calm', 'A bar, seats, an arch. What do we need an arch for?'],
      ['Surfer_thinking', 'Kiana_happy', 'To stand under it. With dry hair, if it works out.'],
    ],
  ),
  talk(
    'dialog_surfer_roof_umbrella',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_wink', 'Doravi_surprised', "Doravi, between us. I've kept Saturday evening free. For four weeks now."],
      ['Doravi_surprised', 'Kiana_calm', 'You know?'],
      ['Kiana_calm', 'Doravi_love', "The parrot talks in his sleep. But it's his wave. I wait on the beach."],
    ],
  ),
  talk(
    'dialog_surfer_roof_grill',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_love', 'Surfer_happy', "The grill is hot, the chairs are soft. Whatever comes now, we're prepared."],
      ['Surfer_happy', 'Rirov_happy', "I'm not nervous. My knees only like the sound of the sea."],
    ],
  ),
  talk(
    'dialog_surfer_roof_fence',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Doravi_happy', 'Kiana_happy', 'A railing! Now nobody can fall off for joy!'],
      ['Kiana_happy', 'Surfer_love', "It's Saturday evening. I have nothing to do. Nothing at all. For hours."],
    ],
  ),
  talk(
    'dialog_surfer_roof_talk_surfer',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Surfer_love', 'Kiana_love', 'Kiana. I was late for something once, and took the wrong wave. It was the right one.'],
      ['Surfer_calm', 'Kiana_love', "I've had all the time in the world. I'd like to have it with you."],
      ['Surfer_love', 'Kiana_surprised', 'Will you marry me?'],
    ],
  ),
  talk(
    'dialog_surfer_roof_talk_kiana',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Kiana_love', 'Surfer_love', 'Yes. I had a speech. In nine parts. Yes is all of them.'],
      ['Surfer_love', 'Kiana_happy', 'When?'],
      ['Kiana_happy', 'Doravi_love', "On the beach, at sunset, with everybody who ever came late. I'll make a list."],
      ['Rirov_love', 'Doravi_love', "There's something in my eye. It's the grill."],
    ],
  ),
  talk('dialog_room31_second_tasks_reward', 'Doravi', [
    ['Doravi_surprised', 'Rirov_surprised', "He's asked! He has really asked! And she?"],
    ['Rirov_surprised', 'Doravi_love', "She's breathing in. It's going to be a long sentence."],
  ]),
  talk('dialog_surfer_roof_next_room', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'She said yes! On our terrace!'],
    ['Rirov_happy', 'Doravi_love', 'The parrot shouted it over the whole bay. He had waited for so long.'],
    ['Doravi_thinking', 'Rirov_calm', 'A wedding needs a beach, an arch, a cake, a dance floor...'],
    ['Rirov_calm', 'Doravi_surprised', 'The beach they chose has boulders, a dead palm and something with thorns.'],
    ['Doravi_happy', 'Rirov_happy', "Then it's been waiting for us!"],
  ]),
];
