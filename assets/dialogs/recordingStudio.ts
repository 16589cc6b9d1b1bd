import { talk } from './form/talk';

/**
 * Amber wants to record a song. She wants to tell Ravadu something, and he only ever talks about the weather.
 * In the way: four hundred buttons, and Rirov's voice. Joke: noises that nobody ordered.
 * In the middle: her song is about nothing but the weather, and everybody in the room has to cry.
 * At the end it's on the radio, and Ravadu looks at the sky and smiles. Next: the Sheikh has found something.
 */
export default [
  talk(
    'recording_studio_beginning',
    ['Doravi', 'Rirov'],
    [
      ['Amber_happy', 'Doravi_love', 'Darlings! I have a song in my head, and it wants to come out! With violins!'],
      ['Rirov_thinking', 'Amber_calm', "What's it about?"],
      ['Amber_calm', 'Doravi_wink', 'The weather.'],
      ['Doravi_wink', 'Rirov_love', "The weather! Rirov, it's about the weather!"],
    ],
  ),
  talk('recording_studio_remove_sofa', 'Rirov', [
    ['Rirov_calm', 'Amber_happy', "The old sofa is out. There were five guitar picks in it and half a bass player's lunch."],
    ['Amber_happy', 'Rirov_calm', "Every great song begins with somebody's lunch, darling."],
  ]),
  talk(
    'recording_studio_control_panel',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_thinking', 'Doravi_surprised', 'Four hundred buttons. I have pressed one.'],
      ['Doravi_surprised', 'Rirov_thinking', 'It blinked!'],
      ['Rirov_thinking', 'Amber_happy', 'Only once. With one eye. I think it likes me.'],
    ],
  ),
  talk('recording_studio_floor', 'Doravi', [
    ['Doravi_happy', 'Amber_sad', "The new floor doesn't creak at all!"],
    ['Amber_sad', 'Doravi_wink', 'On my last record one can hear a floorboard. It got the better reviews.'],
  ]),
  talk(
    'recording_studio_sofa_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Rirov_love', 'A sofa and cushions, for the long nights!'],
      ['Rirov_love', 'Amber_happy', "I'm prepared for a very long night. It's half past two."],
    ],
  ),
  talk(
    'recording_studio_carpet',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Amber_happy', 'Say something, Amber! How does it sound now?'],
      ['Amber_happy', 'Doravi_surprised', "Good evening! ... Where's my echo? It has agreed with me for years!"],
      ['Rirov_calm', 'Amber_sad', 'The carpet has eaten it.'],
    ],
  ),
  talk(
    'recording_studio_wall_decor',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_happy', 'Rirov_calm', 'The walls are clean! Now the booth needs something that swallows the sound!'],
      ['Rirov_calm', 'Amber_surprised', "Egg cartons. I've been eating eggs for three weeks. Nobody had asked me to."],
    ],
  ),
  talk(
    'recording_studio_microphone_part1',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_happy', 'Doravi_sad', "One, two. I'll just sing something. La laaa..."],
      ['Doravi_surprised', 'Rirov_happy', 'The lamp! The glass! The dog next door!'],
      ['Amber_calm', 'Rirov_sad', "Darling, that wasn't a song. That was a storm warning."],
    ],
  ),
  talk(
    'recording_studio_microphone_part2',
    ['Doravi', 'Rirov'],
    [
      ['Amber_calm', 'Doravi_love', '"It may be cloudy, Friday at eight. I\'ve cooked too much, and it\'s getting late..."'],
      ['Rirov_love', 'Amber_love', 'I have goose bumps. Down into my socks.'],
      ['Doravi_love', 'Amber_love', "I'm not crying! It's only a local shower!"],
    ],
  ),
  talk('dialog_room62_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the studio is ready, and the microphone is listening!'],
    ['Rirov_calm', 'Doravi_surprised', "Good. I've been warming up my voice since Tuesday."],
  ]),
  talk(
    'recording_studio_musical_instruments',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Amber_happy', "The old instruments are sorted. This trombone once lay in the captain's dock."],
      ['Amber_happy', 'Rirov_thinking', 'Does it still play?'],
      ['Rirov_thinking', 'Doravi_happy', 'It says "blub". But with feeling.'],
    ],
  ),
  talk(
    'recording_studio_drums',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_happy', 'Doravi_surprised', 'THE DRUMS ARE READY!'],
      ['Doravi_surprised', 'Rirov_happy', 'WHAT?'],
      ['Rirov_happy', 'Amber_calm', "I SAID: THEY AREN'T AS LOUD AS I THOUGHT!"],
    ],
  ),
  talk(
    'recording_studio_guitar',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Amber_calm', 'And a guitar for the quiet part!'],
      ['Amber_calm', 'Rirov_thinking', "It only needs three chords. One for hope, one for doubt, and one for when he's left again."],
      ['Rirov_calm', 'Amber_love', 'I can play doubt.'],
    ],
  ),
  talk('recording_studio_synthesizer', 'Rirov', [
    ['Amber_happy', 'Rirov_thinking', 'It can do violins, rain, and a whole choir!'],
    ['Rirov_surprised', 'Amber_happy', 'I pressed "choir". Now they won\'t go home.'],
  ]),
  talk('recording_studio_wall_decor_new', 'Doravi', [
    ['Doravi_thinking', 'Amber_happy', "There's still a bit of wall left! Shall I hang something there?"],
    ['Amber_happy', 'Doravi_happy', 'One should leave some room for fate, darling. It hates to rummage.'],
  ]),
  talk('recording_studio_light_decor', 'Doravi', [
    ['Doravi_love', 'Amber_sad', 'What soft light! You could say anything in here!'],
    ['Amber_sad', 'Doravi_calm', "That's just what I'm afraid of."],
  ]),
  talk(
    'recording_studio_new_song',
    ['Doravi', 'Rirov'],
    [
      ['Doravi_love', 'Amber_love', '"...Four hours of sunshine, wind and snow, and not one word I\'d like to know."'],
      ['Rirov_love', 'Amber_love', 'Who is it for?'],
      ['Amber_wink', 'Doravi_love', 'For everybody who has ever asked me about my roses.'],
      ['Doravi_love', 'Rirov_happy', "They're playing it on the radio! The whole town is humming!"],
      ['Rirov_happy', 'Doravi_love', 'Ravadu has put his radio in the window. He keeps looking at the sky and smiling.'],
      ['Doravi_thinking', 'Rirov_calm', "The Sheikh has telephoned! He has found something, and this time he hadn't even hidden it!"],
    ],
  ),
  talk('dialog_room62_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The red light is on! Nobody breathe!'],
    ['Rirov_calm', 'Doravi_happy', "I've put my good socks on over my shoes."],
  ]),
];
