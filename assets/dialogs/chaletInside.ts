import { talk } from './form/talk';

/**
 * Nobody has asked for this room, and everything in it waits for somebody. What it wants is a fire and a dance.
 * In the way: the cold, a locked chest, and a voice that says "thank you". Joke: Rirov explains each fright at once,
 * and each explanation is a little worse than the fright.
 * In the middle: the voice is a record. An old man left it for his wife, so that she would never dance alone.
 * At the end Doravi and Rirov dance to it. Next: a man with a loudspeaker, in a castle across the valley.
 */
export default [
  talk('dialog_chalet_inside_start', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', 'It said "thank you"! Where is it? Why is there a hat without a head?'],
    ['Rirov_thinking', 'Doravi_surprised', 'Nobody is here. Only a clock that has stopped. At the moment when we came in.'],
  ]),
  talk('dialog_chalet_inside_first_cleaning', 'Doravi', [
    ['Doravi_calm', 'Rirov_calm', "It's better already. I can see my own breath now."],
    ['Rirov_calm', 'Doravi_wink', 'I can see three. One of them must be the cat from the picture.'],
  ]),
  talk('dialog_chalet_inside_after_group2', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', 'A glass ball, a drum, a hat. Somebody was a magician here.'],
    ['Doravi_thinking', 'Rirov_surprised', "He can't have been bad. He's disappeared."],
  ]),
  talk('dialog_chalet_inside_remove_books', 'Doravi', [
    ['Rirov_thinking', 'Doravi_surprised', '"How to Dance with a Bad Knee." "Stones That Keep Warm." "Soup for One."'],
    ['Doravi_sad', 'Rirov_calm', "Soup for one. That's the saddest book I know."],
  ]),
  talk('dialog_chalet_inside_walls', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'Now it looks like a living room! You could almost take off a glove!'],
    ['Rirov_happy', 'Doravi_happy', 'One. We have to share the courage.'],
  ]),
  talk('dialog_chalet_inside_old_man', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', "Who was he? He looks as if he'd like to say something."],
    ['Rirov_calm', 'Doravi_surprised', 'He looks past us. At the bare nail on the other side.'],
  ]),
  talk('dialog_chalet_inside_woman', 'Doravi', [
    ['Doravi_love', 'Rirov_love', "That's what was missing! Now he looks at her!"],
    ['Rirov_love', 'Doravi_happy', "He didn't move a finger, and he smiles more than before."],
  ]),
  talk('dialog_chalet_inside_after_group8', 'Doravi', [
    ['Doravi_sad', 'Rirov_surprised', 'The f-f-floor is b-beautiful. I c-can feel it through b-both shoes.'],
    ['Rirov_surprised', 'Doravi_sad', "You're blue. It suits you. I mean: I'll see to the fireplace."],
  ]),
  talk('dialog_chalet_inside_repair_fireplace', 'Doravi', [
    ['Rirov_calm', 'Doravi_sad', 'The fireplace draws. Now we only need matches.'],
    ['Doravi_sad', 'Rirov_sad', "They're in the t-truck. The truck is under the s-snow."],
  ]),
  talk('dialog_chalet_inside_check_chest', 'Doravi', [
    ['Rirov_thinking', 'Doravi_sad', 'A chest. Locked, and warm. Put your hands on it.'],
    ['Doravi_surprised', 'Rirov_calm', "It's w-warm! I'll m-marry this chest!"],
    ['Rirov_sad', 'Doravi_sad', "I've only just asked you what we are."],
  ]),
  talk('dialog_chalet_inside_fire', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'Fire! I have toes again! All of them! I missed you, toes!'],
    ['Rirov_happy', 'Doravi_love', 'The matches were in my good socks. I always keep the important things there.'],
  ]),
  talk('dialog_chalet_inside_camera', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', 'A camera! It points at the yard! Somebody has been watching us!'],
    ['Rirov_thinking', 'Doravi_surprised', "That's how he knew about my hat. The last picture shows us. We're asleep in the snow."],
  ]),
  talk('dialog_chalet_inside_ceiling', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'A warm ceiling! Nothing can come from above anymore!'],
    ['Rirov_calm', 'Doravi_thinking', "It's knocked twice. I counted it as applause."],
  ]),
  talk('dialog_chalet_inside_table_garbage', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', 'A key! Under forty years of breakfast!'],
    ['Rirov_thinking', 'Doravi_happy', 'Small, old, warm. I know a chest that would like to meet it.'],
  ]),
  talk('dialog_chalet_inside_lamp', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'A table, chairs, and a lamp to read by!'],
    ['Rirov_happy', 'Doravi_wink', 'I\'m reading "Soup for One". I\'ve changed the title. With a pen.'],
  ]),
  talk('dialog_chalet_inside_after_group21', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "Sit down! Isn't it soft? I never want to get up again!"],
    ['Rirov_calm', 'Doravi_happy', 'I tried. Somebody behind me said "stay". It was the sofa.'],
  ]),
  talk('dialog_room37_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'Half of it is done, and I was only frightened four times!'],
    ['Rirov_thinking', 'Doravi_surprised', "Five. You didn't see the last one. I didn't want to spoil it."],
  ]),
  talk('dialog_chalet_inside_tea_table', 'Doravi', [
    ['Rirov_happy', 'Doravi_happy', 'Tea for two. I set the table for two, and there were three cups.'],
    ['Doravi_happy', 'Rirov_surprised', "Then we leave one for the house. It's earned it."],
  ]),
  talk('dialog_chalet_inside_open_chest', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', "It's open! It glows! Rirov, why does it glow?"],
    ['Rirov_thinking', 'Doravi_surprised', "There's a stone in it. In a sock. This man had a good head on his shoulders."],
  ]),
  talk('dialog_chalet_inside_read_about_stone', 'Doravi', [
    ['Rirov_thinking', 'Doravi_calm', '"This stone stays warm as long as somebody waits for somebody."'],
    ['Doravi_love', 'Rirov_calm', "It's still warm. So somebody is still waiting!"],
  ]),
  talk('dialog_chalet_inside_new_chest', 'Doravi', [
    ['Doravi_calm', 'Rirov_calm', 'The stone has a new home. I put the sock back, too.'],
    ['Rirov_love', 'Doravi_happy', "You're the first who has understood about the socks."],
  ]),
  talk('dialog_chalet_inside_lighting', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'So much light! I can see into every corner!'],
    ['Rirov_calm', 'Doravi_thinking', 'There was one corner more when it was dark. I miss it a little.'],
  ]),
  talk('dialog_chalet_inside_record', 'Doravi', [
    ['Rirov_thinking', 'Doravi_thinking', 'A record. "For Ottilie, for the evenings without me."'],
    ['Doravi_sad', 'Rirov_calm', "That's the lady on the wall. Oh, Rirov. We must hear it."],
  ]),
  talk('dialog_chalet_inside_gramophone', 'Doravi', [
    ['Rirov_happy', 'Doravi_love', 'The gramophone works. It only wanted a screw and a kind word.'],
    ['Doravi_love', 'Rirov_surprised', 'Which word?'],
    ['Rirov_surprised', 'Doravi_happy', '"Please." The screw was larger.'],
  ]),
  talk('dialog_chalet_inside_music_part1', 'Doravi', [
    ['Doravi_love', 'Rirov_love', 'Listen! He says: "Thank you for the dance." And then there\'s a waltz!'],
    ['Rirov_love', 'Doravi_love', "So that was the voice. He thanks her before she's even got up."],
  ]),
  talk('dialog_chalet_inside_music_part2', 'Doravi', [
    ['Doravi_surprised', 'Rirov_surprised', 'The light! The fire! Rirov, why is it still playing?'],
    ['Rirov_thinking', 'Doravi_surprised', "Because it needs no electricity. That's the good news."],
  ]),
  talk('dialog_chalet_inside_monster', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', 'There. There is. There is somebody. With a hat.'],
    ['Rirov_thinking', 'Doravi_surprised', "He doesn't move. You don't, either. I'll go and ask him from behind."],
  ]),
  talk('dialog_chalet_inside_wait_robin_part1', 'Doravi', [['Doravi_sad', "I'm not afraid. I'm only standing here. And the music is only getting a little louder."]]),
  talk('dialog_chalet_inside_wait_robin_part2', 'Doravi', [
    ['Rirov_thinking', 'Doravi_surprised', "I've talked to him. He's made of wood. He has a very good coat."],
    ['Doravi_surprised', 'Rirov_calm', 'Wood?'],
    ['Rirov_calm', 'Doravi_surprised', "She danced with him. When her husband was away. I've said good evening to him."],
  ]),
  talk('dialog_chalet_inside_after_group33', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'The fire burns, and the monster is in the shed. I gave him a blanket.'],
    ['Rirov_happy', 'Doravi_wink', "I gave him my hat. Now we'll never know who writes the notes."],
  ]),
  talk('dialog_chalet_inside_curtains', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Now nobody can look in!'],
    ['Rirov_thinking', 'Doravi_surprised', 'A light across the valley has just gone out. He seems to be offended.'],
  ]),
  talk('dialog_chalet_inside_open_left_cupboard', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'Skis! Two pairs! One long, one short!'],
    ['Rirov_calm', 'Doravi_love', "Side by side. They've been waiting longer than we have."],
  ]),
  talk('dialog_chalet_inside_open_right_cupboard', 'Doravi', [
    ['Rirov_surprised', 'Doravi_happy', 'And here is a sled. With a cushion, for one and a half people.'],
    ['Doravi_happy', 'Rirov_thinking', "I'm the one!"],
  ]),
  talk('dialog_chalet_inside_open_take_skies', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', "Tomorrow we'll go down into the valley! Can you ski?"],
    ['Rirov_calm', 'Doravi_happy', 'I can start.'],
  ]),
  talk('dialog_chalet_inside_after_group38', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'New cupboards! And nothing falls out of them!'],
    ['Rirov_calm', 'Doravi_wink', 'Give us a week.'],
  ]),
  talk('dialog_chalet_inside_armchair', 'Doravi', [
    ['Doravi_love', 'Rirov_love', 'Our last evening here. Put the record on once more. And get up.'],
    ['Rirov_love', 'Doravi_love', "I have a bad knee. There's a book about it. I've read it twice."],
    ['Doravi_surprised', 'Rirov_surprised', 'Did you hear that? Outside! A loudspeaker! "The tall one dances very well!"'],
    ['Rirov_surprised', 'Doravi_surprised', 'It comes from the castle on the other side. We must thank him. Or scold him.'],
    ['Doravi_happy', 'Rirov_calm', 'Both! You take the sled! It knows the way down!'],
  ]),
  talk('dialog_room37_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "Now it's all warm! The room, the tea, even your ears!"],
    ['Rirov_calm', 'Doravi_wink', "Then there's only one thing left to do. I was hoping for soup."],
  ]),
];
