import { talk } from './form/talk';

/**
 * Margo wants to bake one cake. She wants to hand it to Diego without a speech.
 * In the way: a kitchen from another century, five cooks and a raccoon. Joke: what the raccoon has taken now.
 * In the middle: he doesn't steal. He has laid a table in the cellar, for two.
 * At the end Diego says "Stay", and needs no loudspeaker for it. Next: the farm of Doravi's childhood.
 */
export default [
  talk(
    'dialog_castle_kitchen_beginning',
    ['Rirov', 'Margo', 'Amber'],
    [
      ['Margo_happy', 'Annette_calm', 'So this is the kitchen! I always imagined it further away!'],
      ['Annette_calm', 'Rirov_thinking', "One oven, no handle. One window, no light. Five of us. We'll need aprons."],
      ['Amber_love', 'Annette_calm', 'Do they come with a train?'],
    ],
  ),
  talk(
    'dialog_castle_kitchen_cleaning',
    ['Doravi', 'Rirov'],
    [
      ['Rirov_calm', 'Annette_happy', 'The trash is out. Among it were six spoons, all bent in the middle.'],
      ['Margo_thinking', 'Rirov_calm', 'A magician was once a guest here. He got no soup until he stopped.'],
      ['Annette_happy', 'Doravi_happy', "Ladies, come along. We'll buy flour. Nobody touches anything sharp until I'm back."],
    ],
  ),
  talk('dialog_castle_kitchen_window', 'Doravi', [
    ['Doravi_love', 'Rirov_calm', "A window! Now you can see the courtyard, and Diego's bench!"],
    ['Rirov_calm', 'Doravi_wink', "He can see us, too. He's holding a newspaper. Upside down."],
  ]),
  talk('dialog_castle_kitchen_dishes', 'Doravi', [
    ['Doravi_happy', 'Rirov_thinking', 'The old dishes are sorted! Only the sugar bowl has lost its lid!'],
    ['Rirov_thinking', 'Doravi_happy', 'It had one this morning. And I had a cookie.'],
  ]),
  talk('dialog_castle_kitchen_furniture', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', 'Old furniture out, new door in. The old one had a flap at the bottom, as wide as a raccoon.'],
    ['Doravi_love', 'Rirov_calm', 'Did you put one into the new door?'],
    ['Rirov_wink', 'Doravi_love', 'It would have been rude not to.'],
  ]),
  talk('dialog_castle_kitchen_walls', 'Doravi', [
    ['Doravi_love', 'Rirov_happy', 'Fresh walls, and a ceiling without soot! It looks like the inside of an egg!'],
    ['Rirov_happy', 'Doravi_wink', "Please don't talk about eggs. It's half past eleven."],
  ]),
  talk('dialog_castle_kitchen_floor', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', 'What a floor! Come over here, Rirov, and look at it with me!'],
    ['Rirov_calm', 'Doravi_wink', "I can't. I began at the door. I live in this corner now."],
  ]),
  talk('dialog_castle_kitchen_oven', 'Doravi', [
    ['Rirov_calm', 'Doravi_thinking', 'I have had a look at the old oven. Inside was a note: "Do not light. It remembers."'],
    ['Doravi_surprised', 'Rirov_calm', 'What does it remember?'],
    ['Rirov_calm', 'Doravi_surprised', 'I lit it. It remembers a goose.'],
  ]),
  talk('dialog_castle_kitchen_sink', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', 'An oven with a thermometer, and a sink as deep as a bathtub!'],
    ['Rirov_thinking', 'Doravi_wink', "It's been tried out. There are paw marks up to the faucet. He dried his hands."],
  ]),
  talk('dialog_castle_kitchen_new_furniture', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'Cabinets up high and down below! I can already see the flour flying!'],
    ['Rirov_happy', 'Doravi_calm', 'I can see myself under it. I always work best where things fall down.'],
  ]),
  talk('dialog_castle_kitchen_old_sideboard', 'Doravi', [
    ['Rirov_thinking', 'Doravi_thinking', 'The old sideboard was empty, except for one drawer. Two napkin rings. M and D.'],
    ['Doravi_love', 'Rirov_calm', "They had napkin rings! That's nearly a wedding!"],
    ['Rirov_calm', 'Doravi_surprised', "Now it's only M. I turned around for a second."],
  ]),
  talk('dialog_room43_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of the kitchen is done, and only half of it has been stolen!'],
    ['Rirov_calm', 'Doravi_happy', 'I like him. He leaves the heavy things to me.'],
  ]),
  talk(
    'dialog_castle_kitchen_new_sideboard_dishes',
    ['Doravi', 'Rirov', 'Amber'],
    [
      ['Annette_happy', 'Doravi_happy', 'Flour, butter, eggs, and both actresses. We are late. Amber has signed a cheese.'],
      ['Amber_happy', 'Margo_happy', 'It looked at me with such big holes!'],
      ['Doravi_love', 'Annette_happy', 'And here are the plates! Twelve of each!'],
      ['Annette_thinking', 'Rirov_calm', 'Eleven.'],
    ],
  ),
  talk(
    'dialog_castle_kitchen_raccoon',
    ['Doravi', 'Rirov'],
    [
      ['Annette_thinking', 'Doravi_thinking', "Little paws in the flour. They go to the cellar door, and they aren't in a hurry."],
      ['Margo_surprised', 'Rirov_thinking', 'He has my napkin ring! And two cups, and a candle! What does he want with a candle?'],
      ['Rirov_calm', 'Margo_love', 'I followed him. He has set a table down there. On a barrel. For two.'],
    ],
  ),
  talk('dialog_castle_kitchen_decor', 'Doravi', [
    ['Doravi_love', 'Margo_love', 'Now the kitchen looks as if somebody had been cooking in it for a hundred years!'],
    ['Margo_love', 'Doravi_calm', 'A table for two, by a raccoon. And I had thought that I was the romantic one in this house.'],
  ]),
  talk('dialog_castle_kitchen_plants', 'Annette', [
    ['Annette_happy', 'Amber_happy', 'Basil, thyme, mint. Amber, that is a plant and not a bouquet.'],
    ['Amber_calm', 'Annette_happy', "I've already thanked everybody for it."],
  ]),
  talk('dialog_castle_kitchen_lights', 'Doravi', [
    ['Doravi_happy', 'Margo_happy', "Light over the table! Now you'll see what you're stirring!"],
    ['Margo_thinking', 'Doravi_calm', 'Was that necessary? In the dark I was rather good.'],
  ]),
  talk('dialog_castle_kitchen_oven_decor', 'Rirov', [
    ['Rirov_calm', 'Annette_calm', "Candles by the oven. And a bucket of water, because I know Amber's toast."],
    ['Amber_happy', 'Rirov_calm', 'One fire! One! And it got excellent reviews!'],
  ]),
  talk(
    'dialog_castle_kitchen_cooking_start',
    ['Rirov', 'Annette'],
    [
      ['Annette_calm', 'Margo_happy', 'Everybody has one job. Margo cuts fruit. I knead. Doravi reads aloud. Rirov...'],
      ['Rirov_love', 'Annette_calm', 'I taste.'],
      ['Annette_calm', 'Rirov_sad', 'You stand over there.'],
    ],
  ),
  talk(
    'dialog_castle_kitchen_cooking_dough',
    ['Doravi', 'Margo'],
    [
      ['Doravi_happy', 'Margo_thinking', '"Take one pound of butter, and patience." It doesn\'t say how much patience!'],
      ['Margo_thinking', 'Annette_happy', 'Ten years. I have brought them with me.'],
    ],
  ),
  talk(
    'dialog_castle_kitchen_cooking_cake',
    ['Rirov', 'Margo'],
    [
      ['Margo_happy', 'Annette_love', 'I have cut a hundred cherries, and not one of them had to die! I simply cut them!'],
      ['Annette_love', 'Margo_love', 'It is a good cake. It leans a little, but it knows where it wants to go.'],
      ['Amber_happy', 'Rirov_calm', 'Like all of us, darlings.'],
    ],
  ),
  talk(
    'dialog_castle_kitchen_cooking_waiting',
    ['Doravi', 'Rirov', 'Annette'],
    [
      ['Margo_sad', 'Doravi_calm', 'Fifty minutes! And nothing happens! Who wrote this scene?'],
      ['Rirov_calm', 'Margo_calm', "It's the best part. Sit down here. You look in through the glass and hope."],
      ['Margo_calm', 'Rirov_happy', "And if he doesn't like cherries?"],
      ['Annette_calm', 'Margo_love', 'Dear, he is standing at the window. He has been steaming it up since the butter.'],
    ],
  ),
  talk(
    'dialog_castle_kitchen_cooking_done',
    ['Doravi', 'Rirov', 'Margo'],
    [
      ['Doravi_love', 'Margo_love', "It's golden! It's high! It has all its cherries! Who carries it down?"],
      ['Margo_love', 'Annette_calm', 'I do. Without a speech. Wish me a short sentence.'],
      ['Amber_surprised', 'Doravi_thinking', "I can't hear anything! No shouting! Rirov, you're next to the door, what's he saying?"],
      ['Rirov_love', 'Doravi_love', '"Stay." That was all. He said it so quietly that the raccoon put down his spoon.'],
      ['Doravi_love', 'Rirov_happy', 'A whole castle, and it only needed one word!'],
      ['Rirov_happy', 'Doravi_love', 'And a cake. I have a piece in my good sock. For the journey.'],
      ['Doravi_happy', 'Rirov_love', "I want to go somewhere now where I was small! Vincent's farm! I'll call him!"],
    ],
  ),
  talk('dialog_room43_second_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'The first slice! It tastes of butter and of patience!'],
    ['Rirov_happy', 'Doravi_happy', "I've only had the one with the crumbs. The rest has somewhere to go."],
  ]),
];
