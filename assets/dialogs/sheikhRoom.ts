import { talk } from './form/talk';

/**
 * The Sheikh wants a bedroom like the night sky. Karima wants to find the door without stepping on a present.
 * In the way: nineteen years of gifts, all for her, all hidden. Joke: Karima always uses exactly four words.
 * In the middle: he has painted something himself, and nobody may look.
 * At the end everybody has looked, and Karima laughs for the first time. Next: a painter who has no place to paint.
 */
export default [
  // Karima comes in as the sixth line begins, and the Sheikh leaves as the thirteenth does: `rows` in
  // `stories/rooms/sheikhRoom.ts`.
  talk(
    'dialog_room9_entrance',
    ['Doravi', 'Rirov', 'Karima'],
    [
      ['Sheikh_happy', 'Doravi_happy', 'Here I sleep. I wish for a ceiling like the desert at midnight. And for deep cupboards.'],
      ['Rirov_thinking', 'Sheikh_calm', 'How deep?'],
      ['Sheikh_thinking', 'Rirov_surprised', 'So deep that one could lose an elephant in them. A small one. Of silver.'],
      ['Doravi_surprised', 'Sheikh_surprised', 'There is a silver elephant under the carpet!'],
      ['Sheikh_surprised', 'Doravi_surprised', 'Shh! It is for her birthday! Nobody knows of the elephant!'],
      ['Karima_calm', 'Sheikh_surprised', 'I know the elephant.'],
      ['Sheikh_happy', 'Karima_calm', 'My moon! We were just speaking of... pillars!'],
      ['Karima_calm', 'Sheikh_sad', 'Under the carpet, dear.'],
      ['Doravi_happy', 'Karima_happy', 'What would you like in here, Karima? It is your room, too!'],
      ['Karima_thinking', 'Doravi_surprised', 'Just a free floor.'],
      ['Rirov_happy', 'Karima_surprised', 'I like her. She writes my kind of list.'],
      ['Karima_happy', 'Rirov_calm', 'Stars are fine, too.'],
      ['Sheikh_love', 'Karima_calm', 'She said stars! I must go. I have to unhide something quickly.'],
      ['Karima_wink', 'Doravi_happy', 'The saddle. Good luck.'],
    ],
  ),
  // Karima comes in as the second line begins: `rows` in `stories/rooms/sheikhRoom.ts`.
  talk('dialog_room9_curtains', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Curtains like a night wind! And nothing fell out when I hung them!'],
    ['Karima_happy', 'Doravi_surprised', 'Check the left one.'],
    ['Doravi_surprised', 'Karima_wink', 'A necklace! Sewn into the hem! Shall I take it out?'],
    ['Karima_calm', 'Doravi_love', 'Leave it. He checks.'],
  ]),
  talk('dialog_room11_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the sky is up! And we can see the floor!'],
    ['Rirov_calm', 'Doravi_surprised', 'I carried out eleven presents. Ten of them were inside the first one.'],
  ]),
  // The Sheikh leaves and Karima comes in as the fifth line begins: `rows` in `stories/rooms/sheikhRoom.ts`.
  talk(
    'dialog_room9_first_tasks_reward_custom',
    ['Doravi', 'Rirov'],
    [
      ['Sheikh_thinking', 'Rirov_calm', 'Masters, between us. How does one say thank you to people who need nothing?'],
      ['Rirov_thinking', 'Sheikh_happy', 'With lunch.'],
      ['Sheikh_love', 'Doravi_surprised', 'Too small! I am making something. With my own hands. It is already quite tall.'],
      ['Doravi_happy', 'Sheikh_surprised', "You don't have to give us anything!"],
      ['Karima_thinking', 'Doravi_calm', 'He has blue thumbs.'],
      ['Doravi_wink', 'Karima_calm', 'We saw nothing! And certainly nothing tall!'],
    ],
  ),
  talk(
    'dialog_room9_before_getting_gift',
    ['Doravi', 'Rirov'],
    [
      ['Sheikh_happy', 'Doravi_surprised', 'The room is finished, and so is my gift! Come and fetch it, it is behind me!'],
      ['Rirov_thinking', 'Sheikh_happy', "It's also in front of you. And above you."],
    ],
  ),
  talk(
    'dialog_room9_before_inspecting_gift',
    ['Doravi', 'Rirov'],
    [
      ['Sheikh_surprised', 'Rirov_calm', 'Do not pull the cloth yet! Or do! No! Yes, now! My heart!'],
      ['Doravi_happy', 'Sheikh_love', 'We look at it together! On three!'],
    ],
  ),
  // Karima comes in as the sixth line begins: `rows` in `stories/scenes/sheikh.ts`.
  talk(
    'dialog_room9_after_inspecting_gift',
    ['Doravi', 'Rirov', 'Karima'],
    [
      ['Doravi_surprised', 'Sheikh_surprised', 'It is... Karima! With a rose, and almost smiling!'],
      ['Sheikh_surprised', 'Rirov_calm', 'The wrong cloth! That one is for her! Yours is the tall one with the blue horse!'],
      ['Rirov_calm', 'Sheikh_love', 'It is very like her. She looks as if she knows where the elephant is.'],
      ['Doravi_love', 'Sheikh_happy', 'You painted it yourself! At night, with blue thumbs!'],
      ['Sheikh_surprised', 'Doravi_happy', 'Footsteps! Cover it! Stand in front of it! Look like curtains!'],
      ['Karima_surprised', 'Sheikh_surprised', 'Is that really me?'],
      ['Sheikh_sad', 'Karima_calm', 'It was to be a secret until it is better.'],
      ['Karima_love', 'Sheikh_love', 'Leave it like this.'],
    ],
  ),
  talk('dialog_room11_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', 'Stars above, carpet below, and a free floor! Karima laughed, did you hear?'],
    ['Rirov_happy', 'Doravi_happy', 'Once, briefly. I counted it as a whole bonus.'],
  ]),
  talk('dialog_room9_offer_next_room', 'Doravi', [
    ['Rirov_thinking', 'Doravi_happy', 'Where do we hang a picture that is taller than our door?'],
    ['Doravi_happy', 'Rirov_calm', 'We ask a painter! Tom has written. Well, he began to. "Dear friends, I need..."'],
    ['Rirov_calm', 'Doravi_happy', 'Eve has finished it: "a room. Papa paints in the bathtub."'],
  ]),
];
