import { talk } from './form/talk';

/**
 * The surfer and Kiana expect a child, and give a party to learn whether it is a boy or a girl. He wants to
 * be on time, for once in his life.
 * In the way: William, who knows it and may not say it. Joke: what he says instead.
 * In the middle: Rudur brings two smoke bombs. "One might not work."
 * At the end both work, one blue and one pink: it will be twins. Next: Grannie has a jungle, and thinks that
 * everybody is thin.
 */
export default [
  talk(
    'gender_party_beginning_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'William_calm', "What's this garden for, Captain?"],
      ['William_calm', 'Rirov_thinking', "I know it. I may not say it. It's for somebody who isn't... Look, a whale!"],
      ['Rirov_thinking', 'William_sad', "We're in a garden."],
      ['William_sad', 'Doravi_thinking', 'He must be completely lost.'],
    ],
  ),
  talk(
    'gender_party_beginning_part2',
    ['Doravi', 'Rirov', 'William'],
    [
      ['Surfer_love', 'Doravi_love', "Hey. There'll be more of us. In summer."],
      ['Doravi_love', 'Surfer_love', 'Oh! You! And Kiana! Oh!'],
      ['Surfer_happy', 'Rirov_happy', "On Saturday we'll find out if it's a boy or a girl. I'd like to be there on time."],
      ['William_happy', 'Surfer_happy', 'I kept it to myself for four hours! It was my longest voyage!'],
    ],
  ),
  talk('gender_party_cleaning', 'Rirov', [
    ['Rirov_calm', 'Surfer_thinking', 'The trash is out.'],
    ['Surfer_thinking', 'Rirov_love', "So now it's empty. Funny. It doesn't look empty to me anymore."],
  ]),
  talk(
    'gender_party_junk',
    ['Rirov', 'William'],
    [
      ['Rirov_thinking', 'William_love', "There was a cradle under the junk. It's shaped like a boat."],
      ['William_love', 'Surfer_love', 'I bought it in some harbor, thirty years ago. I had nobody for it. It was such a good boat.'],
    ],
  ),
  talk(
    'gender_party_grass',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Surfer_thinking', 'New grass! Is it soft enough?'],
      ['Surfer_thinking', 'Rirov_calm', 'How soft does it have to be for somebody who has never fallen over?'],
      ['Rirov_calm', 'Surfer_love', "Like this. I've done it for them. Twice."],
    ],
  ),
  talk(
    'gender_party_demolition',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'William_calm', 'The shed is down. I had only asked it if it was all right.'],
      ['William_calm', 'Doravi_happy', 'It went like an old sea dog. Standing up, and then all at once.'],
    ],
  ),
  talk(
    'gender_party_fence',
    ['Doravi', 'Surfer'],
    [
      ['Doravi_happy', 'William_calm', 'A new fence! Nobody will get lost now!'],
      ['Surfer_thinking', 'William_calm', 'And if they want to go out and see something?'],
      ['William_calm', 'Surfer_love', 'Then they can ask me. I know the way out to everywhere. And the one back.'],
    ],
  ),
  talk('gender_party_plants', 'Doravi', [
    ['Doravi_surprised', 'Rirov_thinking', "The plants have had a drink! Now where's the pool?"],
    ['Rirov_thinking', 'Doravi_wink', 'Under the lawn. I only have to dig it out.'],
  ]),
  talk('gender_party_pool', 'Rirov', [
    ['Rirov_happy', 'Surfer_love', 'It holds water now. Knee-deep.'],
    ['Surfer_love', 'Rirov_happy', 'The first sea that I can see all of.'],
  ]),
  talk(
    'gender_party_decor_pool_part1',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'William_happy', "It's going to be a girl! I can feel it!"],
      ['William_happy', 'Doravi_happy', 'A boy! The wind has been in the north since Monday!'],
      ['Rirov_thinking', 'William_calm', 'What has the wind got to do with it?'],
      ['William_calm', 'Rirov_happy', 'Nothing. But you can rely on it.'],
    ],
  ),
  talk(
    'gender_party_decor_pool_part2',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Doravi_happy', 'Rirov_calm', 'I bet two cakes on a girl! Rirov?'],
      ['Rirov_calm', 'Surfer_thinking', 'Two sandwiches on "hungry".'],
      ['Surfer_thinking', 'William_happy', 'I bet on "early". One of us has to start.'],
    ],
  ),
  talk('dialog_room73_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "Half a garden, and the captain still hasn't told anybody!"],
    ['Rirov_calm', 'Doravi_wink', 'He has told the hedge. The whole street has thanked him.'],
  ]),
  talk(
    'gender_party_decor',
    ['Doravi', 'William'],
    [
      ['Doravi_love', 'William_sad', 'Garlands from tree to tree! Captain, why are you in one of them?'],
      ['William_sad', 'Surfer_happy', "I'm nervous. I just kept tying."],
    ],
  ),
  talk(
    'gender_party_decor_arch',
    ['Doravi', 'Rirov'],
    [
      ['Surfer_love', 'Doravi_love', 'An arch. I once stood under one. With wet hair.'],
      ['Doravi_love', 'Surfer_happy', "Go to her! We'll finish this!"],
      ['Surfer_happy', 'Rirov_love', 'I want to be there before she looks at the clock.'],
    ],
  ),
  talk(
    'gender_party_smoke_bomb',
    ['Rirov', 'Rudur'],
    [
      ['Rudur_calm', 'William_surprised', "The smoke. I'm the only one who knows the color. I've signed for it."],
      ['Rirov_thinking', 'Rudur_calm', 'Why are there two?'],
      ['Rudur_calm', 'Rirov_thinking', 'One might not work.'],
      ['William_sad', 'Rudur_wink', 'Tell me! Only the first letter!'],
      ['Rudur_wink', 'William_sad', 'No.'],
    ],
  ),
  talk('gender_party_furniture', 'Doravi', [
    ['Doravi_happy', 'William_happy', 'Thirty chairs! And one very small one!'],
    ['William_happy', 'Doravi_love', "That's for the guest of honor. It'll be a while before he's here. Or she. I'm saying nothing!"],
    ['Doravi_happy', 'Rirov_calm', "We must get dressed! Where's your tie?"],
    ['Rirov_calm', 'Doravi_wink', "It's on. It only glows when it's happy."],
  ]),
  talk('gender_party_food', 'Surfer', [
    ['Surfer_sad', 'William_calm', "William. What if they need me one day, and I'm late again?"],
    ['William_love', 'Surfer_sad', 'The last time you were late, I ran you over. It was the best morning of my life.'],
    ['Surfer_love', 'William_love', 'Huh. So I only have to be in the way.'],
  ]),
  talk('gender_party_light_part1', 'Kiana', [
    ['Kiana_sad', 'Rudur_calm', 'I have a list with two hundred items. There\'s none for "being afraid".'],
    ['Rudur_calm', 'Kiana_love', "I'll add it. Two hundred and one."],
    ['Kiana_love', 'Rudur_calm', 'And then?'],
    ['Rudur_love', 'Kiana_love', "Then we tick it off. I've got a pen."],
  ]),
  talk(
    'gender_party_light_part2',
    ['Doravi', 'Kiana'],
    [
      ['Doravi_love', 'Kiana_surprised', 'The lights are on! Everybody is here!'],
      ['Kiana_surprised', 'Surfer_love', "It's nine o'clock exactly. And you're here?"],
      ['Surfer_love', 'Kiana_love', 'Since six. I was behind the hedge. I wanted to arrive on time.'],
    ],
  ),
  talk(
    'gender_party_start',
    ['Doravi', 'Rirov', 'Rudur', 'Kiana'],
    [
      ['Doravi_surprised', 'William_surprised', "Blue! No, pink! It's blue AND pink!"],
      ['Rudur_thinking', 'Kiana_surprised', 'I said that one might not work. Both worked.'],
      ['Kiana_surprised', 'Surfer_love', "Two? Two! But I've only got one list!"],
      ['Surfer_love', 'Kiana_love', 'And four cushions.'],
      ['William_love', 'Rirov_love', 'TWINS! I MAY SAY IT! TWINS!'],
      ['Doravi_happy', 'Rirov_happy', 'Then who has won the bet?'],
      ['Rirov_happy', 'Doravi_happy', "Everybody. I've eaten four sandwiches. Two of them were a prize."],
      ['Rirov_thinking', 'Doravi_happy', 'Granny has sent soup. "For two more. And come, my garden is a jungle."'],
    ],
  ),
  talk('dialog_room73_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Everybody onto the lawn! Rudur has the matches!'],
    ['Rirov_calm', 'Doravi_happy', "The captain has both hands over his mouth. It's coming out of his ears."],
  ]),
];
