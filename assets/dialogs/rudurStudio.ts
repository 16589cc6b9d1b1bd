import { talk } from './form/talk';

/**
 * Rudur wants a flat in which she can live and film. She wants to keep people company without having to talk.
 * In the way: the tidiest person in the world lives in chaos. Joke: there is a system behind it.
 * In the middle: a cassette turns up on which she reads the news from behind an ironing board, at the age of ten.
 * At the end she drinks tea for nine minutes and says nothing, and a thousand people join her. Next: a lost garden.
 */
export default [
  talk('dialog_rudur_studio_beginning', 'Doravi', [
    ['Doravi_surprised', 'Rudur_calm', 'This is your apartment? Yours? You sort napkins by length!'],
    ['Rudur_calm', 'Doravi_thinking', 'At work. At home I let go.'],
    ['Doravi_thinking', 'Rudur_sad', 'I can see that. It has gone quite far.'],
  ]),
  talk('dialog_rudur_studio_kitchen_trash', 'Doravi', [
    ['Rudur_sad', 'Doravi_happy', 'Thirty-one noodle boxes. I should like to say that they were a collection.'],
    ['Doravi_happy', 'Rudur_sad', 'May I say it for you?'],
    ['Rudur_sad', 'Doravi_love', 'Please.'],
  ]),
  talk('dialog_rudur_studio_trash', 'Doravi', [
    ['Doravi_love', 'Rudur_thinking', "There's a whole room under here! With a second door!"],
    ['Rudur_thinking', 'Doravi_happy', "So that's where it was. I have been climbing over the sofa since March."],
  ]),
  talk('dialog_rudur_studio_windows', 'Doravi', [
    ['Doravi_love', 'Rudur_calm', 'So much daylight! Just right for filming! What are you going to film?'],
    ['Rudur_calm', 'Doravi_thinking', "I'd rather not say it yet. It's still quite small."],
  ]),
  talk('dialog_rudur_studio_clothes', 'Doravi', [
    ['Doravi_thinking', 'Rudur_calm', 'Seven cardigans, all of them gray! We could give away six!'],
    ['Rudur_calm', 'Doravi_thinking', 'They are completely different. This one is Monday.'],
    ['Doravi_thinking', 'Rudur_sad', 'And this one?'],
    ['Rudur_sad', 'Doravi_love', 'Also Monday. There was a bad one.'],
  ]),
  talk('dialog_rudur_studio_rack', 'Doravi', [
    ['Doravi_happy', 'Rudur_love', 'Now they all hang here, from light gray to gray!'],
    ['Rudur_love', 'Doravi_happy', 'It looks like weather. I could live under that.'],
  ]),
  talk('dialog_rudur_studio_floor', 'Doravi', [
    ['Doravi_love', 'Rudur_calm', 'What a floor! It has to be danced on! Come on!'],
    ['Rudur_calm', 'Doravi_happy', 'One turn. Clockwise.'],
    ['Rudur_happy', 'Doravi_love', "Now one more, the other way around. Otherwise it doesn't come out even."],
  ]),
  talk('dialog_rudur_studio_kitchen', 'Doravi', [
    ['Doravi_thinking', 'Rudur_calm', 'Such a lovely kitchen! Can you cook at all?'],
    ['Rudur_calm', 'Doravi_thinking', 'I own a café.'],
    ['Doravi_wink', 'Rudur_calm', "That's not an answer!"],
    ['Rudur_calm', 'Doravi_happy', 'Coffee, cake, one egg. The egg depends on the day.'],
  ]),
  talk('dialog_rudur_studio_ladder', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', "Seven rungs up to bed! Isn't that a lot when you're tired?"],
    ['Rudur_calm', 'Doravi_love', "At the fourth I stop thinking about bills. At the seventh I've forgotten them. I tested it."],
  ]),
  talk('dialog_rudur_studio_bed', 'Doravi', [
    ['Doravi_love', 'Rudur_thinking', "From your pillow you can see right over the roofs! There's our garage!"],
    ['Rudur_thinking', 'Doravi_love', 'I know. Your light is still on when I switch off mine. I have never mentioned it.'],
  ]),
  talk('dialog_room52_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', 'Look at that! You can already walk through it without a map!'],
    ['Rudur_calm', 'Doravi_happy', 'The cat has looked at it. She has taken the left half.'],
  ]),
  talk('dialog_rudur_studio_books', 'Doravi', [
    ['Doravi_surprised', 'Rudur_surprised', 'There\'s a cassette among the books! "News. Secret."'],
    ['Rudur_surprised', 'Doravi_surprised', 'Give me that.'],
    ['Doravi_love', 'Rudur_sad', 'It\'s you! Behind an ironing board, in a tie! "Good evening. This is the kitchen."'],
    ['Rudur_sad', 'Doravi_love', 'I was ten. There were forty editions. Grandmother did the weather.'],
  ]),
  talk('dialog_rudur_studio_plant', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', 'And this one has to be watered every Tuesday! Have you got a name for it?'],
    ['Rudur_calm', 'Doravi_happy', 'Number two. Number one is doing well. He asks about her.'],
  ]),
  talk('dialog_rudur_studio_sofa', 'Doravi', [
    ['Doravi_love', 'Rudur_thinking', 'A corner for guests! How many will you invite?'],
    ['Rudur_calm', 'Doravi_thinking', 'One. Or three very quiet ones.'],
  ]),
  talk('dialog_rudur_studio_decor_part1', 'Doravi', [
    ['Doravi_love', 'Rudur_calm', 'And this is for your desk at work! A lamp like a flamingo!'],
    ['Rudur_calm', 'Doravi_sad', 'No.'],
    ['Doravi_sad', 'Rudur_calm', "But it's looking at you!"],
    ['Rudur_calm', 'Doravi_thinking', "That's why. I have a vase there. It's gray, and it minds its own business."],
  ]),
  talk('dialog_rudur_studio_decor_part2', 'Doravi', [
    ['Rudur_calm', 'Doravi_happy', "Flamingo left, vase right. They needn't talk to each other."],
    ['Doravi_happy', 'Rudur_happy', "They will, though! She'll lean over to him!"],
    ['Rudur_happy', 'Doravi_love', 'I have just laughed. Write down the date.'],
  ]),
  talk('dialog_rudur_studio_table', 'Doravi', [
    ['Doravi_thinking', 'Rudur_calm', "So here you'll cut your films! And now tell me: what are they about?"],
    ['Rudur_calm', 'Doravi_thinking', 'About nine minutes long.'],
    ['Doravi_thinking', 'Rudur_wink', 'And what happens in them?'],
    ['Rudur_wink', 'Doravi_surprised', 'Nothing.'],
  ]),
  talk('dialog_rudur_studio_camera', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', "Hello! Hello, everybody! Is it on? I'm waving! Hello!"],
    ['Rudur_calm', 'Doravi_sad', "It's on. Now the same without words. Just drink your tea."],
    ['Doravi_sad', 'Rudur_thinking', 'How long was that?'],
    ['Rudur_calm', 'Doravi_thinking', 'Four seconds.'],
  ]),
  talk('dialog_rudur_studio_light', 'Doravi', [
    ['Doravi_love', 'Rudur_calm', "Now the light is right! You look like somebody I'd tell everything!"],
    ['Rudur_calm', 'Doravi_happy', 'I look like somebody with a lamp. But with a good one.'],
  ]),
  talk('dialog_rudur_studio_kitchen_decor', 'Doravi', [
    ['Rudur_calm', 'Doravi_love', 'Two cups. You get the one with the crack. You always hold on to things properly.'],
    ['Doravi_love', 'Rudur_calm', "That was a compliment! Before four o'clock!"],
  ]),
  talk('dialog_rudur_studio_talking', 'Doravi', [
    ['Doravi_calm', 'Rudur_calm', 'Why nothing, Rudur? Why nine minutes of nothing?'],
    ['Rudur_calm', 'Doravi_calm', "A man comes to my café every day, so that he needn't be silent all alone."],
    ['Rudur_sad', 'Doravi_love', 'There must be more like him. Not everybody has a café around the corner.'],
    ['Doravi_love', 'Rudur_sad', 'You want to keep them company!'],
    ['Rudur_sad', 'Doravi_love', "If it's silly, please say so now."],
  ]),
  talk('dialog_rudur_studio_ending', 'Doravi', [
    ['Doravi_love', 'Rudur_calm', "The tea is hot, the cat is in the picture. I'm going! You won't hear a word from me!"],
    ['Rudur_wink', 'Doravi_happy', 'I have just heard nineteen.'],
    ['Rudur_love', 'Doravi_love', 'Doravi? Sit down outside the door. So that I know that somebody is there.'],
    ['Doravi_love', 'Rudur_love', "As long as you like! Ravadu's garden can wait. He says that he can't find it, anyway!"],
    ['Rudur_surprised', 'Doravi_surprised', 'That was nine minutes. A thousand people stayed to the end.'],
    ['Doravi_love', 'Rudur_calm', 'And? What do they say?'],
    ['Rudur_love', 'Doravi_love', 'One of them has written. "Thank you. Same time tomorrow?"'],
  ]),
  talk('dialog_room52_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rudur_calm', 'The lamp is on, the cat is awake! Are you ready?'],
    ['Rudur_calm', 'Doravi_happy', "Since six. I've been practicing silence. You came in at the best part."],
  ]),
];
