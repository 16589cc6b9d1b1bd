import { talk } from './form/talk';

/**
 * Kiana and the surfer want a wedding on the beach. Rirov wants to say a sentence of three words.
 * In the way: thorns, a late turtle, and that he talks about socks when it gets serious. Joke: who comes late?
 * In the middle: William has written a speech without a single whale.
 * At the end the guests are gone, and Rirov says it. Next: a letter with snow in it.
 */
export default [
  talk(
    'dialog_surfer_wedding_start',
    ['Doravi', 'Rirov'],
    [
      ['Surfer_happy', 'Doravi_surprised', 'Here it is. We found it when we were lost.'],
      ['Doravi_surprised', 'Kiana_calm', 'You can hardly see the sea for all the thorns!'],
      ['Kiana_calm', 'Rirov_calm', 'It\'s on the list. "Thorns: away. Sea: stays."'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_group1',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Surfer_happy', 'The boulders are gone. One of them was asleep and swam away.'],
      ['Kiana_happy', 'Rirov_surprised', "He's invited. I've put him next to your aunt."],
    ],
  ),
  talk(
    'dialog_surfer_wedding_group2',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_thinking', 'Surfer_calm', 'Somebody carved something into this old bench! "Back at five."'],
      ['Surfer_surprised', 'Doravi_happy', 'That was me. What time is it?'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_fireplace',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Kiana_happy', 'Surfer_happy', 'All clear! Now comes the beautiful part of the list!'],
      ['Rirov_thinking', 'Kiana_calm', 'How long is the beautiful part?'],
      ['Kiana_calm', 'Rirov_surprised', 'Unfold it. Mind the waves.'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_arc',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_calm', "The arch! Right in front of the sun! Stand under it, Rirov, so I can see if it's high enough!"],
      ['Rirov_surprised', 'Doravi_love', 'It is. Can I come out again? My collar is getting tight.'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_group10',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Surfer_thinking', 'Kiana_happy', 'Benches in rows. Like waves that have sat down.'],
      ['Kiana_happy', 'Surfer_love', "You wrote your vow on that napkin, didn't you? Don't blow your nose."],
    ],
  ),
  talk(
    'dialog_surfer_wedding_turtle',
    ['Doravi', 'Rirov'],
    [
      ['Surfer_love', 'Doravi_love', 'He made it! I sent the invitation in March!'],
      ['Rirov_calm', 'Surfer_happy', "He's the first one. He'll never let us forget that."],
    ],
  ),
  talk(
    'dialog_surfer_wedding_bird',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Kiana_love', 'Doravi_happy', 'She flew all night! She asks who has made the seating plan for the gulls.'],
      ['Surfer_calm', 'Kiana_happy', "Nobody plans gulls. They come when there's cake."],
    ],
  ),
  talk(
    'dialog_surfer_wedding_garland',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_thinking', "When the lights go on, it'll look as if the stars had come down to see!"],
      ['Rirov_thinking', 'Doravi_calm', "Doravi, there's something that I... You have a petal in your hair."],
    ],
  ),
  talk(
    'dialog_surfer_wedding_group16',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_love', 'Kiana_calm', "I've checked the snacks. All of them. One by one."],
      ['Kiana_calm', 'Rirov_surprised', 'There were sixty.'],
      ['Rirov_calm', 'Kiana_wink', "There are forty-one. They're excellent."],
    ],
  ),
  talk(
    'dialog_surfer_wedding_cake_stand',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Kiana_thinking', 'Surfer_calm', "The stand is there, the cake isn't. William is bringing it. By sea."],
      ['Surfer_calm', 'Kiana_surprised', "Then it's been through a lot."],
    ],
  ),
  talk(
    'dialog_surfer_wedding_rudur',
    ['Doravi', 'Rirov', 'Rudur'],
    [
      ['Rudur_calm', 'Doravi_love', 'I closed the café for this. There is a note on the door: "Happy. Back on Monday."'],
      ['Doravi_love', 'Rudur_happy', "You came! And you've brought a gift as tall as yourself!"],
      ['Rudur_wink', 'Kiana_happy', 'It was heavy. I did not count the stairs. I always count the stairs.'],
    ],
  ),
  talk('dialog_room32_first_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_wink', "Half of the wedding stands, and I've only cried twice!"],
    ['Rirov_wink', 'Doravi_happy', 'At the napkins. I saw you. Save some for the cake.'],
  ]),
  talk(
    'dialog_surfer_wedding_statue',
    ['Doravi', 'Rirov', 'Kiana', 'Rudur'],
    [
      ['Kiana_love', 'Rudur_calm', "It's us! With a board and a list!"],
      ['Rudur_calm', 'Surfer_love', 'I had it made so that you look in the same direction. It cost extra.'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_william',
    ['Doravi', 'Rirov', 'William'],
    [
      ['William_happy', 'Surfer_happy', 'Ahoy! I was held up by a storm, a mermaid and a customs officer!'],
      ['Rirov_calm', 'William_calm', 'Which part...'],
      ['William_calm', 'Rirov_happy', 'The customs officer. He wanted a piece. I fought like a lion.'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_cake',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_surprised', 'William_calm', "Five tiers! And it's leaning!"],
      ['William_calm', 'Doravi_happy', 'It has sea legs. Give it a minute on firm ground.'],
      ['Rudur_thinking', 'Rirov_surprised', 'There is a finger mark in the third tier. Size of a captain.'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_talk',
    ['Doravi', 'Rirov', 'William'],
    [
      ['William_calm', 'Surfer_calm', 'I wrote a speech with nine whales. Then I crossed them out. This is left:'],
      ['William_sad', 'Surfer_love', 'One morning I was not looking, and ran over the best friend I ever had.'],
      ['William_love', 'Kiana_love', 'I wish you both such a morning every day. Without the bump.'],
      ['Rudur_love', 'Doravi_love', 'My glasses are leaking. I am never like this.'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_rings',
    ['Doravi', 'Rirov', 'Kiana'],
    [
      ['Kiana_surprised', 'Surfer_calm', 'Who has the rings?'],
      ['Surfer_calm', 'Kiana_happy', "The turtle. He's on his way. I gave them to him at breakfast."],
      ['Rirov_happy', 'Kiana_love', "I see him. Everybody stay calm. He's nearly at the second bench."],
    ],
  ),
  talk(
    'dialog_surfer_wedding_start_ceremony',
    ['Doravi', 'Rirov', 'William'],
    [
      ['William_calm', 'Kiana_love', 'By the power of the sea, which nobody has ever asked: does anybody want to say anything?'],
      ['Rirov_surprised', 'Doravi_surprised', 'Me? No. I only moved my foot.'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_keep_ceremony',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Surfer_love', 'Kiana_love', "I can't read it, I did blow my nose. It said: I'll be there. On time. For you."],
      ['Kiana_love', 'Surfer_love', "I've planned my whole life. You're the only thing that wasn't on the list."],
      ['William_love', 'Doravi_love', 'Then I declare you... Has anybody got a tissue? Then I declare you home.'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_food',
    ['Doravi', 'Rirov'],
    [
      ['Rudur_happy', 'Rirov_love', 'The first piece is for the couple. The second is for whoever stands behind me and breathes.'],
      ['Rirov_love', 'Rudur_calm', "I've been very brave today. I need sugar."],
    ],
  ),
  talk(
    'dialog_surfer_wedding_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Kiana_happy', 'Doravi_happy', 'Tables to the side! Item eighty-four: everybody dances!'],
      ['Rirov_thinking', 'Kiana_wink', 'Could I hold the tables?'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_dance',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_happy', 'You can dance! Since when can you dance?'],
      ['Rirov_surprised', 'Doravi_happy', 'I was trying to get away from a crab.'],
      ['Rudur_happy', 'Doravi_love', 'I danced on a table. There was no rule.'],
    ],
  ),
  talk(
    'dialog_surfer_wedding_talk_discuss_part1',
    ['Doravi', 'Rirov', 'Surfer'],
    [
      ['Surfer_happy', 'William_happy', 'This is the longest day that I have ever been awake.'],
      ['William_wink', 'Surfer_surprised', "It isn't over. I have brought a little something, from a pirate. Cover your ears!"],
    ],
  ),
  talk(
    'dialog_surfer_wedding_talk_discuss_part2',
    ['Doravi', 'Rirov', 'Rudur'],
    [
      ['Doravi_love', 'Rirov_love', 'Gold! And green! And a huge one like a flower! Rirov, look!'],
      ['Rirov_love', 'Doravi_happy', 'I am looking.'],
      ['Rudur_thinking', 'Kiana_wink', 'He is not looking up.'],
    ],
  ),
  talk('dialog_surfer_wedding_talk_end_party', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', "They've all gone. Listen, only the sea is left, and us. And cake."],
    ['Rirov_thinking', 'Doravi_calm', 'Doravi. You know that I love food.'],
    ['Doravi_happy', 'Rirov_thinking', 'I do!'],
    ['Rirov_sad', 'Doravi_calm', "And my socks. And then there's something else. I always stop there."],
  ]),
  // After this dialog, a window shows the kiss. The versions for two stores leave it out.
  talk('dialog_surfer_wedding_love_part1', 'Doravi', [
    ['Rirov_calm', 'Doravi_surprised', "It's you. It was you when the lamp fell. I've only been waiting for the right moment."],
    ['Doravi_surprised', 'Rirov_sad', 'That was years ago!'],
    ['Rirov_love', 'Doravi_love', 'I wanted to be sure that the new lamp holds.'],
  ]),
  talk('dialog_surfer_wedding_love_part2', 'Doravi', [
    ['Doravi_love', 'Rirov_love', "I've known it since the sandwich. You gave him yours so that he wouldn't take mine."],
    ['Rirov_happy', 'Doravi_happy', 'So what are we now? When Eve asks us again?'],
    ['Doravi_wink', 'Rirov_love', "A studio with two bosses who hold hands. We'll see. No: that's a promise!"],
  ]),
  talk('dialog_room32_second_tasks_reward', 'Doravi', [
    ['Doravi_love', 'Rirov_love', "What a wedding! I'd like to stay here forever!"],
    ['Rirov_calm', 'Doravi_surprised', "We have a letter. It's cold. There's snow in it."],
  ]),
];
