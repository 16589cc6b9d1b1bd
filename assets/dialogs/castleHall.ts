import { talk } from './form/talk';

/**
 * Margo wants a hall to make entrances in. She wants one certain man to be standing there when she makes one.
 * In the way: she and Diego own one half each and haven't spoken for ten years. Joke: the messages that they send each
 * other (through the designers, out of a suit of armour, by raccoon), each a little kinder than it set out.
 * In the middle: a raccoon has carried their things to and fro, and each thought that the other had kept them.
 * At the end they have been in one room for a whole minute. Next: Margo's bedroom, in which nobody has ever slept.
 */
export default [
  talk(
    'dialog_castle_hall_meeting_part1',
    ['Doravi', 'Rirov'],
    [
      ['Margo_love', 'Doravi_surprised', 'You come from outside! There is snow on your shoulders! How very well lit you are!'],
      ['Diego_angry', 'Rirov_surprised', 'WELCOME TO MY HALF OF THE HALL!'],
      ['Margo_calm', 'Doravi_calm', 'Please tell that gentleman that the good half is mine.'],
      ['Doravi_thinking', 'Diego_calm', "Margo says that... He's standing next to you!"],
      ['Diego_calm', 'Doravi_calm', 'I heard nothing. Tell her that the roof leaks on both.'],
    ],
  ),
  talk('dialog_castle_hall_meeting_part2', 'Doravi', [
    ['Rirov_thinking', 'Doravi_surprised', 'They went out by the same door. He held it open for her and looked at the ceiling.'],
    ['Doravi_surprised', 'Rirov_calm', 'Ten years in one castle without a word! How do they do that?'],
    ['Rirov_calm', 'Doravi_happy', 'With two breakfasts and a very long table, I suppose.'],
  ]),
  talk('dialog_castle_hall_cleaning_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The trash is out! You can walk from one end to the other!'],
    ['Rirov_thinking', 'Doravi_surprised', "There was a line of chalk down the middle. I swept it up. I hope that wasn't the border."],
  ]),
  talk('dialog_castle_hall_furniture', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', 'The stool and the carpet are out. It was one carpet once. Somebody had cut it apart.'],
    ['Doravi_love', 'Rirov_calm', 'Then the next one will be in one piece!'],
  ]),
  talk('dialog_castle_hall_construction_part1', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'A floor, a staircase, a railing! Somebody has to come down here, slowly, with one hand on it!'],
    ['Rirov_happy', 'Doravi_wink', 'I came down it fast, with both hands. The railing holds.'],
  ]),
  talk(
    'dialog_castle_hall_construction_part2',
    ['Doravi', 'Rirov'],
    [
      ['Margo_happy', 'Doravi_love', "Nineteen steps! At the seventh one turns one's head. At the twelfth one forgives somebody."],
      ['Doravi_happy', 'Margo_thinking', 'Whom?'],
      ['Margo_thinking', 'Rirov_calm', 'That depends on who is standing at the bottom. So far it has been an umbrella.'],
    ],
  ),
  talk(
    'dialog_castle_hall_statue_part1',
    ['Doravi', 'Rirov'],
    [
      ['Margo_calm', 'Doravi_calm', 'That old statue has its back to the stairs. For ten years I have been coming down to a back.'],
      ['Rirov_calm', 'Margo_calm', 'It weighs as much as our truck.'],
      ['Margo_wink', 'Rirov_surprised', 'Then lift with feeling!'],
    ],
  ),
  talk('dialog_castle_hall_statue_part2', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', "She wants somebody to look up when she comes. It needn't be a statue!"],
    ['Rirov_thinking', 'Doravi_wink', "The statue is easier. It doesn't answer through other people."],
  ]),
  talk('dialog_castle_hall_dust_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The carpet is down, and the cobwebs are swept!'],
    ['Rirov_calm', 'Doravi_surprised', 'Three spiders lived on his side and three on hers. They visited each other.'],
  ]),
  talk(
    'dialog_castle_hall_dust_part2',
    ['Doravi', 'Rirov'],
    [
      ['Diego_angry', 'Doravi_surprised', 'THE CARPET IS SOFT!'],
      ['Doravi_thinking', 'Diego_calm', "Don't you like it?"],
      ['Diego_calm', 'Rirov_thinking', 'In the third act she danced barefoot.'],
      ['Diego_angry', 'Rirov_surprised', 'I AM ONLY TESTING THE ECHO!'],
    ],
  ),
  talk('dialog_castle_hall_dust_part3', 'Doravi', [
    ['Rirov_calm', 'Doravi_love', 'He walked along the edge, so as not to step on it.'],
    ['Doravi_love', 'Rirov_calm', "Oh, Rirov. We've laid that man's whole heart on the floor!"],
  ]),
  talk('dialog_castle_hall_design_part1', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'Soft stairs, warm walls, and curtains like in a theater!'],
    ['Rirov_happy', 'Doravi_surprised', "They can be drawn. I've drawn them. Somebody on the gallery clapped once and ran away."],
  ]),
  talk(
    'dialog_castle_hall_design_part2',
    ['Doravi', 'Rirov'],
    [
      ['Margo_surprised', 'Doravi_happy', 'Who has told you that I like them gathered on the left?'],
      ['Doravi_thinking', 'Margo_thinking', 'Diego shouted it. From the courtyard. He said that it was about the weather.'],
      ['Margo_thinking', 'Rirov_calm', 'Then tell him that the weather has improved.'],
    ],
  ),
  talk('dialog_castle_hall_design_part3', 'Doravi', [
    ['Rirov_thinking', 'Doravi_happy', '"The weather has improved." Do I take that to him as it is?'],
    ['Doravi_wink', 'Rirov_happy', 'Add that she said it with her hand on the curtain!'],
  ]),
  talk('dialog_room39_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the hall is done! Or his half! Or hers!'],
    ['Rirov_calm', 'Doravi_wink', "I can't see the middle anymore. Now it only needs something that I can't break."],
  ]),
  talk('dialog_castle_hall_remove_statue', 'Doravi', [
    ['Rirov_surprised', 'Doravi_surprised', 'I had the statue. The statue had me. And then we both had the vase.'],
    ['Doravi_surprised', 'Rirov_surprised', 'It was taller than you! It was older than the stairs! It was BLUE!'],
    ['Rirov_surprised', 'Doravi_surprised', 'It still is. In four hundred places.'],
  ]),
  talk('dialog_castle_hall_vase', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "A new vase, with flowers in it! Do you think she'll notice?"],
    ['Rirov_calm', 'Doravi_happy', "She's noticed. She said the old one was a present from a critic, and gave me a cookie."],
  ]),
  talk('dialog_castle_hall_armor_part1', 'Doravi', [
    ['Doravi_surprised', 'Rirov_surprised', 'Rirov. That armor. It stood on the left before.'],
    ['Rirov_surprised', 'Doravi_surprised', "It's just sneezed. Armor doesn't sneeze. I've read about armor."],
    ['Doravi_surprised', 'Rirov_surprised', "It's lifting its arm! It's waving! Do we wave back?"],
  ]),
  talk(
    'dialog_castle_hall_armor_part2',
    ['Doravi', 'Rirov'],
    [
      ['Diego_angry', 'Doravi_surprised', 'WHO IS SCREAMING IN MY HALF?'],
      ['Doravi_surprised', 'Diego_calm', 'The armor has moved! And it was in the other half!'],
      ['Diego_calm', 'Rirov_calm', 'Is she all right? I mean: everybody. Is everybody all right?'],
      ['Diego_angry', 'Rirov_surprised', 'I AM GOING! I WAS NEVER WORRIED!'],
    ],
  ),
  talk('dialog_castle_hall_discuss_diego', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', 'He came down nineteen steps in his slippers!'],
    ['Rirov_thinking', 'Doravi_wink', 'Eleven. He flew over the rest.'],
  ]),
  talk(
    'dialog_castle_hall_margo',
    ['Doravi', 'Rirov'],
    [
      ['Margo_happy', 'Doravi_surprised', 'And? What did he say? Word for word, please, and with the pauses!'],
      ['Doravi_surprised', 'Margo_calm', 'You were in the armor!'],
      ['Margo_calm', 'Doravi_love', 'One hears so badly in a helmet. There was something about "all right".'],
      ['Rirov_calm', 'Margo_love', '"Is she all right?" There was no loudspeaker in it.'],
    ],
  ),
  talk('dialog_castle_hall_remove_armor', 'Rirov', [
    ['Rirov_calm', 'Margo_calm', 'The old armor is in the cellar. There was a cushion in it, and a thermos flask.'],
    ['Margo_sad', 'Rirov_calm', 'I have sat in it on Thursdays. He crosses the hall on Thursdays. He hums.'],
  ]),
  talk('dialog_castle_hall_discuss_margo', 'Doravi', [
    ['Doravi_sad', 'Rirov_calm', 'Ten years, and she puts on forty kilos of iron to hear him hum!'],
    ['Rirov_calm', 'Doravi_love', 'I once listened to you look for your keys for an hour. I had them in my hand.'],
  ]),
  talk('dialog_castle_hall_new_armor_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'New armor! Polished, straight, and empty! You did look inside?'],
    ['Rirov_thinking', 'Doravi_wink', 'Twice. I also knocked. I said who I was.'],
  ]),
  talk(
    'dialog_castle_hall_new_armor_part2',
    ['Doravi', 'Rirov'],
    [
      ['Margo_thinking', 'Doravi_happy', 'He is handsome. And nobody is in there? What a waste of a good role.'],
      ['Doravi_wink', 'Margo_happy', 'You could simply stand beside him, on Thursdays!'],
      ['Margo_surprised', 'Rirov_calm', 'As myself? Without a visor?'],
    ],
  ),
  talk(
    'dialog_castle_hall_new_armor_part3',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Margo_happy', "A piano, and chairs for an audience! And... Who's that in the front row?"],
      ['Rirov_calm', 'Margo_surprised', "Small, striped, with a glove in his mouth. He hasn't bought a ticket."],
    ],
  ),
  talk(
    'dialog_castle_hall_raccoon_meeting',
    ['Doravi', 'Rirov'],
    [
      ['Margo_surprised', 'Doravi_thinking', "That is Diego's glove! And there, in his nest, is my rose! My fan! My left shoe!"],
      ['Doravi_thinking', 'Margo_thinking', "He's been carrying your things to Diego, and Diego's things to you!"],
      ['Margo_sad', 'Doravi_love', 'I found a scarf on my stairs each winter. I thought he was too proud to knock.'],
      ['Rirov_calm', 'Margo_love', 'Twelve of your roses stand in his window. I suppose he thinks the same of you.'],
    ],
  ),
  talk(
    'dialog_castle_hall_ending',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Margo_happy', 'The chandelier is up! Forty lights, and they shine on both sides!'],
      ['Rirov_calm', 'Margo_surprised', 'The raccoon has counted them. He has thirty-nine now. And I hear slippers.'],
    ],
  ),
  talk(
    'dialog_castle_hall_ending_diego',
    ['Doravi', 'Rirov', 'Diego'],
    [
      ['Diego_angry', 'Margo_surprised', 'THE CHANDELIER HANGS IN THE MIDDLE!'],
      ['Margo_calm', 'Rirov_calm', 'Please tell him that I can see that.'],
      ['Diego_calm', 'Margo_surprised', 'It hangs where you always wanted it.'],
      ['Diego_angry', 'Doravi_surprised', 'THAT WAS TO THE RACCOON!'],
    ],
  ),
  talk(
    'dialog_castle_hall_ending_margo',
    ['Doravi', 'Rirov'],
    [
      ['Margo_love', 'Doravi_love', 'He said "you". Did you hear it? Ten years, and then such a small word!'],
      ['Rirov_thinking', 'Margo_calm', 'You could have answered.'],
      ['Margo_sad', 'Doravi_happy', 'My knees forgot their lines. I must lie down. I have a bedroom. I have never slept in it.'],
      ['Doravi_love', 'Rirov_calm', "And it's one hall! Not two halves! One!"],
      ['Rirov_calm', 'Doravi_happy', 'The raccoon has moved into the middle. He says that he was here first.'],
    ],
  ),
  talk('dialog_room39_second_tasks_reward', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', "Margo is standing on the seventh step! She's turned her head!"],
    ['Rirov_calm', 'Doravi_thinking', "That's where one does it. At the twelfth one forgives somebody."],
  ]),
];
