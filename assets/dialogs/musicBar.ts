import { talk } from './form/talk';

/**
 * Amber wants to sing in a bar. She has played four hundred women, and wants to appear as herself.
 * In the way: nobody has ever written any lines for that part. Joke: Emily does everything by the book, even
 * a free evening.
 * In the middle: once somebody sang here with a broom. It was Aunt Philippa.
 * At the end Amber says who she is, and it is her shortest speech. Next: Cheng calls something "urgent".
 */
export default [
  talk(
    'music_bar_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Amber_happy', 'Doravi_love', "Isn't it dreadful? The ceiling weeps, the piano coughs! Here I shall sing!"],
      ['Rirov_thinking', 'Amber_calm', 'As whom?'],
      ['Amber_calm', 'Doravi_love', "As me. I've played four hundred women, and never that one. I must go and rehearse her."],
    ],
  ),
  talk('music_bar_trash_part1', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'The trash is out! And here\'s an old concert bill! "Tonight only!"'],
    ['Rirov_thinking', 'Doravi_thinking', 'The name is torn off. It only says: "A voice. A broom."'],
  ]),
  talk('music_bar_trash_part2', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'Who on earth sings with a broom?'],
    ['Rirov_calm', 'Doravi_surprised', 'Aunt Philippa.'],
    ['Doravi_surprised', 'Rirov_happy', "And here's a cup! She won here, too!"],
  ]),
  talk(
    'music_bar_old_furniture',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Amber_sad', 'The tables are out. The sofa has put down roots.'],
      ['Amber_sad', 'Rirov_calm', 'I once wept on a sofa like that. Two hundred evenings. Sundays twice.'],
      ['Doravi_happy', 'Amber_happy', "I'll go and find you something to laugh on! Rirov, you're in charge!"],
    ],
  ),
  talk('music_bar_hall_repair', 'Rirov', [
    ['Amber_happy', 'Rirov_thinking', 'The hall is as good as new! How high should my stage be?'],
    ['Rirov_thinking', 'Amber_love', 'One step. So that you can come down if you get lonely.'],
  ]),
  talk('music_bar_barroom_furniture_part1', 'Rirov', [
    ['Rirov_happy', 'Amber_thinking', 'The counter is up. I leaned on it. It leaned back.'],
    ['Amber_thinking', 'Rirov_sad', 'And who is going to mix the drinks? I can only do toast.'],
  ]),
  talk(
    'music_bar_barroom_furniture_part2',
    ['Rirov', 'Emily'],
    [
      ['Emily_happy', 'Amber_surprised', "I can! I've read four books since Tuesday! I shake at a hundred and twenty beats!"],
      ['Amber_surprised', 'Emily_happy', 'Emily! What about the shop?'],
      ['Emily_calm', 'Rirov_happy', "It closes at six. The bar opens at seven. In between I have an hour. I've planned it. Sandwich."],
    ],
  ),
  talk('music_bar_barroom_decor', 'Rirov', [
    ['Emily_happy', 'Rirov_thinking', 'My first drink! Lemon, mint, and thirty-one grams of ice!'],
    ['Rirov_thinking', 'Emily_happy', 'It tastes like a Monday on which nothing has to be done.'],
    ['Emily_surprised', 'Rirov_happy', "That's page twelve! That's what it's supposed to taste of!"],
  ]),
  talk('music_bar_old_instruments', 'Rirov', [
    ['Amber_sad', 'Rirov_calm', 'Gently, darling. That double bass has heard more confessions than a priest.'],
    ['Rirov_calm', 'Amber_sad', 'I laid it down on its side. It sighed. In C.'],
  ]),
  talk('music_bar_scene_repair', 'Rirov', [
    ['Rirov_happy', 'Amber_sad', "The stage is ready. It's small, but it's solid."],
    ['Amber_sad', 'Rirov_calm', "There's nowhere to hide on it."],
    ['Rirov_calm', 'Amber_love', "I've tried. You'd have to be a broom."],
  ]),
  talk('music_bar_new_instruments1', 'Rirov', [
    ['Rirov_happy', 'Amber_happy', 'Boom. Ba-doom. Boom.'],
    ['Amber_happy', 'Rirov_happy', 'That sounds like something! What is it?'],
    ['Rirov_happy', 'Emily_wink', 'The vacuum cleaner. Second verse.'],
  ]),
  talk('dialog_room68_first_tasks_reward', 'Rirov', [
    ['Rirov_calm', 'Amber_happy', 'Half of the bar is ready.'],
    ['Amber_happy', 'Rirov_happy', 'And half of me, darling! I already know what she does with her left hand!'],
  ]),
  talk(
    'music_bar_new_instruments2',
    ['Rirov', 'Amber'],
    [
      ['Amber_thinking', 'Rirov_thinking', "A piano! But who's going to play it?"],
      ['Rirov_thinking', 'Amber_love', 'I know somebody who can play one single waltz.'],
      ['Amber_love', 'Emily_happy', 'Only one? Emily, come. We need some sheet music. And I need some air.'],
    ],
  ),
  talk('music_bar_scene_decor', 'Rirov', [
    ['Emily_thinking', 'Rirov_calm', "The stage is decorated. I've got the evening off. It's my first. What does one do?"],
    ['Rirov_calm', 'Emily_thinking', 'One sits down.'],
    ['Emily_thinking', 'Rirov_happy', 'For how long?'],
  ]),
  talk(
    'music_bar_scene_amber',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Amber_sad', "Soon you'll be standing up there! How does it feel?"],
      ['Amber_sad', 'Doravi_love', "I don't know what to do with my hands. They've always belonged to somebody else."],
      ['Rirov_calm', 'Amber_love', 'You could hold on to the microphone.'],
      ['Amber_love', 'Rirov_happy', 'They like that.'],
    ],
  ),
  talk(
    'music_bar_wall_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_calm', 'Posters on every wall! All the great voices!'],
      ['Rirov_calm', 'Amber_happy', 'Aunt Philippa is hanging by the door. She looks as if she were going to win tonight.'],
    ],
  ),
  talk(
    'music_bar_hall_new_tables',
    ['Doravi', 'Rirov', 'Margo', 'Ravadu'],
    [
      ['Annette_happy', 'Doravi_happy', "One, two, three. We're early. I've baked a cake, in case it's sad."],
      ['Margo_love', 'Amber_love', "Darling! I've put on my smallest hat!"],
      ['Ravadu_happy', 'Amber_happy', "Is the piano in tune, by any chance? I'm asking for a friend."],
      ['Doravi_happy', 'Rirov_happy', "We're still short of chairs! We'll be right back!"],
    ],
  ),
  talk('music_bar_hall_rehearsal_part1', 'Amber', [
    ['Amber_calm', 'Margo_happy', "Good evening. I am... I'm... Tonight I am..."],
    ['Margo_surprised', 'Amber_calm', 'Somebody give her the line!'],
    ['Amber_sad', 'Margo_sad', "There isn't one, Margo. That's just it. Nobody has ever written her any."],
  ]),
  talk(
    'music_bar_hall_rehearsal_part2',
    ['Annette', 'Margo', 'Ravadu'],
    [
      ['Annette_calm', 'Amber_sad', 'You once gave us a soup. It was awful, and you stayed at the table. That was you.'],
      ['Margo_love', 'Amber_sad', 'I needed ten years for one word. You may well take a minute.'],
      ['Ravadu_love', 'Amber_love', "Amber. I've looked outside. There isn't a cloud."],
      ['Amber_love', 'Ravadu_love', 'Then play, Ravadu.'],
    ],
  ),
  talk(
    'music_bar_hall_new_chairs',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Amber_love', 'Soft chairs! Sit down for ten minutes before they all come!'],
      ['Amber_love', 'Rirov_love', 'Wake me as Amber, darlings. Not as anybody else.'],
      ['Rirov_love', 'Doravi_wink', "I'll keep watch. Over there. With my eyes closed."],
    ],
  ),
  talk('music_bar_hall_vip_places', 'Doravi', [
    ['Doravi_thinking', 'Amber_calm', "A corner for guests of honor! And who's that going to be?"],
    ['Amber_calm', 'Doravi_love', 'Everybody who comes alone. They get the best lamp and the first cookie.'],
  ]),
  talk('music_bar_hall_item_tables', 'Doravi', [
    ['Amber_love', 'Doravi_love', "Good evening. I'm Amber. It's my first time."],
    ['Doravi_love', 'Rirov_love', "Listen! It's the song about the weather!"],
    ['Rirov_happy', 'Doravi_happy', "And that's a second waltz. Ravadu has been practicing in secret."],
    ['Rirov_thinking', 'Doravi_thinking', 'Cheng has written something on my coaster. "The sky. It is urgent."'],
    ['Doravi_surprised', 'Rirov_calm', 'Cheng wrote "urgent"?'],
  ]),
  talk('dialog_room68_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The bar is full! People are standing right out to the street!'],
    ['Rirov_calm', 'Doravi_love', "She's behind the curtain. One of her hands is holding the other."],
  ]),
];
