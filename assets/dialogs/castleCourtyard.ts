import { talk } from './form/talk';

/**
 * Diego wants a gate that guests go through. He wants to be asked how he is, and shouts so that nobody can ask.
 * In the way: snow, a bell that breaks, and a loudspeaker. Joke: what he says quietly is the opposite of what he shouts.
 * In the middle: the chalet was his parents' house. He wrote the notes that were found
 * there, because his voice is so loud.
 * At the end he leaves the loudspeaker at the gate. Next: inside waits Margo, to whom he hasn't spoken for ten years.
 */
export default [
  talk('dialog_castle_courtyard_start', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "We've made it! A real castle! With towers! And a gate!"],
    ['Rirov_calm', 'Doravi_happy', "I've been sitting in this snowbank since the last bend. It's comfortable."],
  ]),
  talk('dialog_castle_courtyard_after_group1', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'A bell! In a castle you ring, and then somebody comes with a candle!'],
    ['Rirov_thinking', 'Doravi_wink', "It hangs by a thread. I'd knock."],
  ]),
  talk('dialog_castle_courtyard_broken_bell', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'I only pulled a little!'],
    ['Rirov_calm', 'Doravi_sad', 'It had hung there for three hundred years. It was waiting for you.'],
  ]),
  talk(
    'dialog_castle_courtyard_diego_meeting',
    ['Doravi', 'Diego'],
    [
      ['Diego_angry', 'Doravi_surprised', 'WHO HAS BROKEN MY BELL?'],
      ['Doravi_surprised', 'Diego_calm', "I did! I'm so sorry! You're standing right in front of us!"],
      ['Diego_calm', 'Rirov_calm', 'Ah. Yes. It was a horrible bell. Thank you. I am Diego.'],
      ['Rirov_calm', 'Diego_angry', 'A good hat, by the way.'],
      ['Diego_angry', 'Rirov_surprised', 'I KNOW!'],
    ],
  ),
  talk('dialog_castle_courtyard_after_group4', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'He shouts, and then he says thank you. What sort of man is that?'],
    ['Rirov_calm', 'Doravi_thinking', 'One who has lived alone in forty rooms. You have to shout, or the soup gets cold.'],
  ]),
  talk('dialog_castle_courtyard_tree', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'The new tree stands! It looks up to the tower!'],
    ['Rirov_happy', 'Doravi_wink', 'And the old one burns for a whole winter. In the fireplace. I saw your face.'],
  ]),
  talk('dialog_castle_courtyard_bush', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', 'Something green in all this gray!'],
    ['Rirov_thinking', 'Doravi_happy', 'Somebody has put a scarf around it. In the last two minutes.'],
  ]),
  talk(
    'dialog_castle_courtyard_bench_snow',
    ['Doravi', 'Diego'],
    [
      ['Diego_angry', 'Doravi_happy', 'THAT IS MY BENCH!'],
      ['Doravi_happy', 'Diego_surprised', "Then sit down with us! There's room for three!"],
      ['Diego_surprised', 'Rirov_calm', 'Nobody has ever said that. I shall take the middle.'],
    ],
  ),
  talk(
    'dialog_castle_courtyard_talk_about_chalet',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Diego_sad', 'You wrote the notes. In the chalet.'],
      ['Diego_sad', 'Doravi_surprised', "It was my parents' house. He danced. She danced better. I was loud even then."],
      ['Doravi_love', 'Diego_calm', "And why didn't you simply come over?"],
      ['Diego_calm', 'Rirov_love', 'On paper I am quiet.'],
    ],
  ),
  talk('dialog_castle_courtyard_bench', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'A new bench! Wide enough for all who might come!'],
    ['Rirov_calm', 'Doravi_thinking', "He's counted the places. Twice. Then he went in and washed cups."],
  ]),
  talk('dialog_castle_courtyard_facade', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'Now it looks as if a king might come around the corner!'],
    ['Rirov_happy', 'Doravi_wink', 'Or somebody who has forgotten his keys. They walk in the same way.'],
  ]),
  talk('dialog_castle_courtyard_windows', 'Doravi', [
    ['Rirov_thinking', 'Doravi_surprised', "There's a lady at the third window. She's holding a rose in her teeth."],
    ['Doravi_surprised', 'Rirov_calm', "I can't see anybody! Only a curtain, and it's bowing!"],
  ]),
  talk('dialog_room38_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the courtyard is done! Even the snow lies straighter!'],
    ['Rirov_calm', 'Doravi_happy', 'A voice from above has shouted "ACCEPTABLE". And then: "WHERE DO I SIT?"'],
  ]),
  talk('dialog_castle_courtyard_lighting', 'Doravi', [
    ['Doravi_love', 'Rirov_love', 'Look how warm it is now! You could see this light from the chalet!'],
    ['Rirov_love', 'Doravi_happy', "I think that's what he wanted. Somebody over there who sees it."],
  ]),
  talk('dialog_castle_courtyard_remove_ice', 'Doravi', [
    ['Rirov_sad', 'Doravi_happy', 'The ice is gone. My left glove went with it.'],
    ['Doravi_happy', 'Rirov_love', 'Then give me your hand! Mine is warm!'],
  ]),
  talk('dialog_castle_courtyard_statue_place', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'Now it needs a statue. Somebody proud. Somebody who says: come in!'],
    ['Rirov_calm', 'Doravi_surprised', "He's sent a drawing. It's himself, on a horse. He's crossed out the horse."],
  ]),
  talk('dialog_castle_courtyard_statue_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', "It stands! Do you think he'll like it?"],
    ['Rirov_thinking', 'Doravi_surprised', "We'll hear it. In the next valley, too."],
  ]),
  talk(
    'dialog_castle_courtyard_statue_part2',
    ['Doravi', 'Diego'],
    [
      ['Diego_calm', 'Doravi_surprised', 'It is beautiful.'],
      ['Doravi_surprised', 'Diego_angry', "You're whispering! Are you ill?"],
      ['Diego_angry', 'Rirov_happy', 'I HAVE A COLD!'],
    ],
  ),
  talk('dialog_castle_courtyard_lane', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'A path right up to the gate! Nobody can get lost anymore!'],
    ['Rirov_calm', 'Doravi_wink', "I've tried. One has to want it very much."],
  ]),
  talk('dialog_castle_courtyard_gate', 'Doravi', [
    ['Rirov_happy', 'Doravi_love', 'The gate opens with one finger. Before, it needed two men and an argument.'],
    ['Doravi_love', 'Rirov_thinking', "And the walls! If I were an enemy, I'd come with flowers!"],
  ]),
  talk('dialog_castle_courtyard_gate_statues', 'Doravi', [
    ['Doravi_happy', 'Rirov_surprised', 'They look at everybody who comes in! But kindly!'],
    ['Rirov_surprised', 'Doravi_wink', 'The left one looks at my sandwich.'],
  ]),
  talk('dialog_castle_courtyard_mailbox', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', 'A mailbox. He already has a letter. From himself, to see if it works.'],
    ['Doravi_happy', 'Rirov_love', 'Then I\'ll write him one, too. "Dear Diego. How are you?"'],
  ]),
  talk('dialog_castle_courtyard_new_bell', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', 'The bell is whole again. Somebody has to ring it.'],
    ['Doravi_thinking', 'Rirov_wink', 'I promised never to touch it again. With both hands behind my back.'],
    ['Rirov_wink', 'Doravi_love', "I'm looking at the mountains. I see nothing."],
  ]),
  talk('dialog_castle_courtyard_use_bell', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'It rings! Over the whole valley! And nothing has fallen on us!'],
    ['Rirov_happy', 'Doravi_surprised', 'And in the castle somebody has called: "Coming!" With a very deep breath before it.'],
  ]),
  talk(
    'dialog_castle_courtyard_final_talk',
    ['Doravi', 'Diego'],
    [
      ['Diego_calm', 'Doravi_happy', 'You rang. In all these years nobody has rung. Please come in.'],
      ['Doravi_happy', 'Diego_sad', "You've left your loudspeaker at the gate!"],
      ['Diego_sad', 'Rirov_thinking', 'Margo is inside. It does not help with her. She is louder.'],
      ['Doravi_happy', 'Rirov_calm', "We're going into a castle, Rirov! By the front door!"],
      ['Rirov_calm', 'Doravi_happy', "I've wiped my feet. Three times. After you, Your Majesty."],
    ],
  ),
  talk('dialog_room38_second_tasks_reward', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', "I can hear steps! He's coming down in person! How do I look?"],
    ['Rirov_calm', 'Doravi_happy', 'Like somebody who rings bells. Stand up straight.'],
  ]),
];
