import { talk } from './form/talk';

/**
 * Margo wants to put on "The Lighthouse Bride" again, this time with an ending. She wants Diego to be on the stage.
 * In the way: his part is one word, "Stay". He could say it in a kitchen, but can't on a stage. Joke: Rirov
 * plays the lighthouse.
 * In the middle: every evening Diego hides above the stage and whispers the word, half a second too early.
 * At the end he falls down onto the stage, and says it. Next: William wants to cook for everybody, and has no
 * kitchen.
 */
export default [
  talk(
    'dialog_theatre_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Margo_love', 'Doravi_love', 'The old theater! On this very board he said nothing! We shall play it again, with an ending!'],
      ['Rirov_thinking', 'Margo_sad', 'And Diego?'],
      ['Margo_sad', 'Rirov_calm', 'He said "stay" in the kitchen. He says a stage is larger than a kitchen.'],
    ],
  ),
  talk('dialog_theatre_cleaning_part1', 'Doravi', [
    ['Margo_happy', 'Doravi_love', "One can breathe again! Now everybody gets a part! Doravi, you're the fishing village!"],
    ['Doravi_love', 'Margo_happy', 'The whole village?'],
    ['Margo_happy', 'Doravi_happy', 'Eleven people and a dog.'],
  ]),
  talk(
    'dialog_theatre_cleaning_part2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Margo_calm', 'I could be the bride, too! I have the hair for it!'],
      ['Margo_calm', 'Doravi_calm', "I am the bride, darling. I've been on my way out for ten years."],
      ['Rirov_thinking', 'Margo_thinking', 'And me?'],
      ['Margo_thinking', 'Rirov_happy', 'Tall. Calm. One is glad to see you. You are the lighthouse.'],
    ],
  ),
  talk('dialog_theatre_old_backstage', 'Rirov', [
    ['Rirov_calm', 'Margo_happy', 'The old scenery is out. Two forests, a throne, half a cow.'],
    ['Margo_happy', 'Rirov_calm', 'The front half! She was a genius. The back half went into politics.'],
  ]),
  talk(
    'dialog_theatre_old_ladder',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Doravi_thinking', 'The old ladder has gone. It came apart when I said hello to it.'],
      ['Doravi_thinking', 'Margo_thinking', 'Where did it lead?'],
      ['Margo_thinking', 'Rirov_thinking', 'Up above the stage. Nobody has been there for ten years.'],
      ['Rirov_thinking', 'Margo_surprised', 'Then why is there a cushion?'],
    ],
  ),
  talk(
    'dialog_theatre_stage_floor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Margo_sad', "The floor doesn't creak anymore! You can creep up on anybody!"],
      ['Margo_sad', 'Rirov_calm', 'One board always creaked. His. I knew with my eyes closed where he stood.'],
      ['Rirov_calm', 'Margo_love', 'That one I left as it was.'],
    ],
  ),
  talk(
    'dialog_theatre_new_ladder',
    ['Doravi', 'Amber'],
    [
      ['Amber_love', 'Margo_happy', 'I was just passing by! In full costume! Is there a part left?'],
      ['Margo_thinking', 'Amber_love', 'The sea.'],
      ['Amber_calm', 'Margo_thinking', 'Does she have any lines?'],
      ['Margo_happy', 'Amber_love', 'She has rage, calm and a bow.'],
      ['Amber_love', 'Doravi_happy', "I've been preparing for that all my life!"],
    ],
  ),
  talk(
    'dialog_theatre_first_decorations_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Margo_sad', 'The scenery is up! We have a bride, a village, a sea, a lighthouse!'],
      ['Margo_sad', 'Rirov_thinking', "Only the sailor is missing. He has one word. It's the hardest in the play."],
    ],
  ),
  talk(
    'dialog_theatre_first_decorations_part2',
    ['Doravi', 'Margo'],
    [
      ['Eve_happy', 'Doravi_happy', 'Mama is buying buttons next door. What are you playing?'],
      ['Margo_thinking', 'Eve_thinking', 'Child, can you say "stay"?'],
      ['Eve_thinking', 'Margo_surprised', 'Who to?'],
      ['Margo_surprised', 'Amber_happy', 'Thirty years in the theater, and nobody has ever asked that!'],
    ],
  ),
  talk(
    'dialog_theatre_first_rehearsal_part1',
    ['Doravi', 'Rirov', 'Margo'],
    [
      ['Doravi_love', 'Margo_happy', 'The boats are out! Woe! Woe! Woof!'],
      ['Amber_love', 'Doravi_happy', 'I rage! I foam! I come in from the left!'],
      ['Rirov_calm', 'Margo_calm', 'I shine.'],
      ['Margo_sad', 'Eve_calm', "It's dark. I'm going. I'm at the door..."],
      ['Eve_calm', 'Margo_love', 'Stay.'],
    ],
  ),
  talk(
    'dialog_theatre_first_rehearsal_part2',
    ['Rirov', 'Margo'],
    [
      ['Margo_calm', 'Amber_love', 'The sea was too wet. The dog was good. The lighthouse had something in his mouth.'],
      ['Rirov_sad', 'Margo_calm', 'It was a long night out there.'],
      ['Margo_love', 'Eve_calm', 'And you, child. How did you do that?'],
      ['Eve_calm', 'Margo_love', "I didn't want you to go."],
    ],
  ),
  talk(
    'dialog_theatre_walls',
    ['Amber', 'Margo'],
    [
      ['Amber_happy', 'Margo_happy', "New walls! They'll carry my waves right up to the last row!"],
      ['Margo_happy', 'Eve_happy', "Ten minutes' break! Nobody loses his voice!"],
      ['Eve_happy', 'Margo_happy', 'The sailor would like some apple juice.'],
    ],
  ),
  talk('dialog_theatre_walls_decor', 'Doravi', [
    ['Doravi_love', 'Rirov_love', 'A whole theater, and only us two! Do your monologue once more!'],
    ['Rirov_love', 'Doravi_love', 'I shine.'],
    ['Doravi_surprised', 'Rirov_thinking', 'Did you hear that? Somebody clapped! Up there, very quietly!'],
  ]),
  talk('dialog_theatre_new_chairs', 'Doravi', [
    ['Rirov_calm', 'Doravi_wink', "That wasn't a scream. That was my foghorn."],
    ['Doravi_wink', 'Rirov_calm', 'The light was only out for two seconds!'],
    ['Rirov_calm', 'Doravi_happy', "I used them to test the new seats. There's plenty of room underneath."],
  ]),
  talk('dialog_theatre_light', 'Doravi', [
    ['Rirov_thinking', 'Doravi_thinking', 'The stage lights work again. Nothing was broken. Somebody had unscrewed one of the bulbs.'],
    ['Doravi_thinking', 'Rirov_thinking', 'Who would do that?'],
    ['Rirov_thinking', 'Doravi_thinking', "Somebody who sits right under it and doesn't want to be seen."],
  ]),
  talk('dialog_theatre_second_decorations_part1', 'Amber', [
    ['Amber_love', 'Margo_calm', "What scenery! I've grown! I'm an ocean now!"],
    ['Margo_calm', 'Amber_love', "You're a bay, darling."],
    ['Amber_love', 'Margo_happy', 'A bay with a future!'],
  ]),
  talk(
    'dialog_theatre_second_decorations_part2',
    ['Rirov', 'Eve'],
    [
      ['Eve_sad', 'Margo_love', 'And if I forget my word?'],
      ['Margo_love', 'Eve_love', "Then I'll stay at the door and wait with you. I can do that now."],
      ['Rirov_thinking', 'Margo_love', 'And if I forget mine?'],
      ['Margo_wink', 'Rirov_happy', "You light up, dear. That's quite enough."],
    ],
  ),
  talk('dialog_room57_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the theater is ready! And I can do nine of my eleven people!'],
    ['Rirov_calm', 'Doravi_happy', 'The dog is the best. The dog could go on tonight.'],
  ]),
  talk(
    'dialog_theatre_second_rehearsal_part1',
    ['Doravi', 'Rirov', 'Margo'],
    [
      ['Margo_sad', 'Eve_calm', "The wind! The night! I'm going, and nobody says a word..."],
      ['Eve_calm', 'Margo_thinking', 'Stay.'],
      ['Amber_surprised', 'Rirov_surprised', 'Did you hear that echo? It was too early!'],
      ['Rirov_surprised', 'Doravi_thinking', "It came before the word. I don't like echoes that know what's coming."],
    ],
  ),
  talk(
    'dialog_theatre_second_rehearsal_part2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'Rirov_thinking', "It's haunted in here!"],
      ['Rirov_thinking', 'Margo_thinking', "Something has fallen on my lamp. A cough drop. Ghosts don't have colds."],
      ['Margo_thinking', 'Rirov_surprised', 'What kind?'],
      ['Rirov_calm', 'Margo_love', 'Honey.'],
      ['Margo_love', 'Doravi_thinking', 'Honey. Well, well. Nobody goes up there. Ghosts are terribly shy.'],
    ],
  ),
  talk(
    'dialog_theatre_balcony_door',
    ['Doravi', 'Rirov', 'Margo'],
    [
      ['Rirov_thinking', 'Doravi_thinking', 'The balcony is finished. Somebody had been sitting up there with a thermos and the play.'],
      ['Eve_thinking', 'Rirov_calm', 'The last page is worn out. He must have read it a lot.'],
      ['Margo_love', 'Eve_calm', 'Come away from there, child. Some people have to learn their part alone.'],
    ],
  ),
  talk(
    'dialog_theatre_posters',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Margo_happy', '"The Lighthouse Bride"! And underneath, quite large: "With Ending"!'],
      ['Rirov_surprised', 'Margo_wink', 'The light is flickering again!'],
      ['Margo_wink', 'Rirov_thinking', "It's only nervous. I know it from before."],
    ],
  ),
  talk(
    'dialog_theatre_columns',
    ['Doravi', 'Amber'],
    [
      ['Doravi_love', 'Amber_happy', 'How grand it has become! Such columns!'],
      ['Amber_happy', 'Margo_happy', 'One could lean on every single one and be abandoned!'],
      ['Margo_happy', 'Amber_love', 'Take the left ones, darling. The right ones are mine.'],
    ],
  ),
  talk(
    'dialog_theatre_last_decorations',
    ['Doravi', 'Rirov', 'Eve'],
    [
      ['Doravi_sad', 'Rirov_sad', "I can't remember how the dog goes!"],
      ['Rirov_sad', 'Doravi_sad', "I've forgotten how to shine."],
      ['Margo_love', 'Doravi_love', "How lovely! You're afraid! Then it's going to be good!"],
      ['Eve_calm', 'Margo_love', "I'm not afraid. It's one word, and I know who it's for."],
    ],
  ),
  talk(
    'dialog_theatre_last_rehearsal_part1',
    ['Doravi', 'Rirov', 'Margo'],
    [
      ['Margo_sad', 'Eve_thinking', "It's dark. I'm going. My hand is on the door..."],
      ['Eve_thinking', 'Margo_surprised', "I'm not going to say it today. It isn't mine. Somebody up there knows it better."],
      ['Rirov_surprised', 'Doravi_surprised', "There's something moving up there! It's wearing slippers!"],
    ],
  ),
  talk(
    'dialog_theatre_last_rehearsal_part2',
    ['Rirov', 'Amber', 'Eve'],
    [
      ['Diego_angry', 'Rirov_surprised', 'NOBODY IS HURT!'],
      ['Rirov_calm', 'Diego_calm', 'You are hanging in front of the lighthouse.'],
      ['Amber_surprised', 'Margo_happy', 'He fell like a professional!'],
      ['Eve_thinking', 'Margo_love', 'Is that the ghost?'],
      ['Margo_love', 'Eve_love', "That, child, is the sailor. He's ten years late."],
    ],
  ),
  talk(
    'dialog_theatre_ending',
    ['Doravi', 'Rirov', 'Diego'],
    [
      ['Diego_sad', 'Margo_love', 'I have sat up there every evening. I know every word. But down here I always lost it.'],
      ['Eve_calm', 'Diego_thinking', "You're standing on the board that creaks. So she knows that you're there."],
      ['Diego_love', 'Margo_love', 'Stay.'],
      ['Margo_love', 'Diego_love', "Now I don't know how it goes on! Nobody ever wrote it!"],
      ['Eve_happy', 'Doravi_happy', 'Can I be the dog, then?'],
      ['Doravi_happy', 'Rirov_calm', "Fourteen curtain calls! And the sea won't go home!"],
      ['Rirov_calm', 'Doravi_happy', 'The lighthouse got one all to himself. I blinked.'],
      ['Rirov_calm', 'Doravi_happy', 'William is crying in row four. He wants to cook for us all. All he needs is a kitchen.'],
    ],
  ),
  talk('dialog_room57_second_tasks_reward', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', "We're sold out! I've forgotten all eleven people!"],
    ['Rirov_calm', 'Doravi_happy', 'I still know my part. I shine.'],
  ]),
];
