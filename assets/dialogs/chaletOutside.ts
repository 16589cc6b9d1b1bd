import { talk } from './form/talk';

/**
 * A stranger wants a chalet dug out. He wants company, and would never admit it. It is Diego, which comes out
 * in `castleCourtyard`.
 * In the way: snow that comes back as often as it is cleared. Joke: notes that always know a little too much.
 * In the middle: the tracks around the house begin nowhere and end at the chimney.
 * At the end the yard shines, and a lamp goes on inside that nobody has lit. Next: they go in.
 */
export default [
  talk('dialog_chalet_outside_start', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', 'Our first journey as two! A chalet, mountains, snow up to the windows!'],
    ['Rirov_thinking', 'Doravi_happy', 'Up to the roof. The windows are somewhere under my left foot.'],
  ]),
  talk('dialog_chalet_outside_after_group1', 'Doravi', [
    ['Rirov_calm', 'Doravi_calm', 'The stump is out. It had two hundred rings. I stopped at lunch.'],
    ['Doravi_happy', 'Rirov_surprised', "And I've found the front step! I sat down on it, from above!"],
  ]),
  talk('dialog_chalet_outside_after_group2', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'No more snow! You can see the whole house!'],
    ['Rirov_calm', 'Doravi_thinking', 'Tell the sky. It has just begun again.'],
  ]),
  talk('dialog_chalet_outside_after_group3', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', "There's a note on a stick. It was under the trash, and the ink is still wet!"],
    ['Rirov_thinking', 'Doravi_calm', "We've stood here for three hours. I'd have seen somebody. I see everybody who has soup."],
  ]),
  talk('dialog_chalet_outside_after_group4', 'Doravi', [
    ['Doravi_thinking', 'Rirov_surprised', '"The shovel is behind the shed. The tall one should wear a hat." No name!'],
    ['Rirov_surprised', 'Doravi_wink', 'Who knows that I have no hat?'],
    ['Doravi_wink', 'Rirov_sad', 'Everybody who looks at your ears.'],
  ]),
  talk('dialog_chalet_outside_after_group7', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'A veranda! In the evening we can sit here and count mountains!'],
    ['Rirov_happy', 'Doravi_happy', 'Four. That was quick. What shall we do with the rest of the evening?'],
  ]),
  talk('dialog_chalet_outside_after_group9', 'Doravi', [
    ['Rirov_calm', 'Doravi_surprised', 'The roof is free of snow. So am I, almost. It came down all at once.'],
    ['Doravi_surprised', 'Rirov_calm', 'I only saw a hand waving! I waved back!'],
  ]),
  talk('dialog_chalet_outside_after_group11_part1', 'Doravi', [
    ['Doravi_thinking', 'Rirov_thinking', 'Look, tracks. They go around the house. They begin at the wood pile and...'],
    ['Rirov_thinking', 'Doravi_surprised', "...end at the chimney. He's either very small or very late for Christmas."],
  ]),
  talk('dialog_chalet_outside_after_group11_part2', 'Doravi', [
    ['Doravi_calm', 'Rirov_calm', "Whoever it is, he's swept the new roof. He likes it. That's enough for me."],
  ]),
  talk('dialog_room33_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'Half of it is done! It looks like a house on a cookie tin!'],
    ['Rirov_happy', 'Doravi_calm', "I've been thinking about cookies since the roof."],
  ]),
  talk('dialog_chalet_outside_after_group14', 'Doravi', [
    ['Rirov_surprised', 'Doravi_happy', "The mailbox has been up for a minute. There's a letter in it."],
    ['Doravi_happy', 'Rirov_love', '"A good mailbox. The tall one has a hat on. Good." He worries about you!'],
  ]),
  talk('dialog_chalet_outside_after_group16', 'Doravi', [
    ['Doravi_sad', 'Rirov_calm', 'I cleared the snow here yesterday! And the day before!'],
    ['Rirov_calm', 'Doravi_thinking', 'It likes you. It comes back.'],
  ]),
  talk('dialog_chalet_outside_after_group17', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', "What a snowman! He's bigger than you!"],
    ['Rirov_thinking', 'Doravi_wink', 'And he looks at the house. I built him to look at the valley.'],
  ]),
  talk('dialog_chalet_outside_after_group18', 'Doravi', [
    ['Rirov_sad', 'Doravi_happy', "He's wearing my scarf."],
    ['Doravi_happy', 'Rirov_calm', "He's colder than you are! And it suits him!"],
  ]),
  talk('dialog_chalet_outside_after_group21', 'Doravi', [
    ['Rirov_happy', 'Doravi_surprised', "The shed is full. I've chopped for two winters. I feel like a man in a song."],
    ['Doravi_surprised', 'Rirov_surprised', 'Three logs are missing already! And look: the chimney is smoking!'],
  ]),
  talk('dialog_chalet_outside_after_group24', 'Doravi', [
    ['Doravi_love', 'Rirov_love', 'A bench, a fire, a fir tree. Say nothing now. Only listen.'],
    ['Rirov_love', 'Doravi_happy', 'I can hear snow. And my stomach, from far away.'],
  ]),
  talk('dialog_chalet_outside_after_group27', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The birds have found their house! And now we go into ours!'],
    ['Rirov_thinking', 'Doravi_surprised', 'A lamp has just gone on inside. We have the only key.'],
    ['Doravi_love', 'Rirov_thinking', 'Whoever you are in there: you are welcome!'],
    ['Rirov_thinking', 'Doravi_surprised', 'Did you hear that? Somebody inside has said: "Thank you."'],
  ]),
  talk('dialog_room33_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Everything is finished, from the gate to the birds!'],
    ['Rirov_calm', 'Doravi_happy', 'So am I, from the hat to the socks. Is there an indoors, too?'],
  ]),
];
