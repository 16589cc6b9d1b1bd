import { talk } from './form/talk';

/**
 * Doravi wants to do up Rirov's room at last. He wants only one thing: that nobody looks into a certain box.
 * In the way: he needs nothing, and can prove it. Joke: what is in the box? ("Screws.")
 * In the middle: on his desk stands a photo of her, from the very first day.
 * At the end the photo hangs on the wall, and the box is still shut. Next: Ravadu throws pebbles at the
 * window, with a note: "Psst."
 */
export default [
  talk('robin_room_beginning', 'Doravi', [
    ['Doravi_sad', 'Rirov_calm', 'We have built half a town, and you live with a mattress and a bucket!'],
    ['Rirov_calm', 'Doravi_thinking', "It's a good bucket. It was here before me."],
    ['Doravi_love', 'Rirov_surprised', "Now it's your turn!"],
    ['Rirov_calm', 'Doravi_wink', "I don't need anything."],
    ['Doravi_wink', 'Rirov_calm', "I know. That's why it's going to be so beautiful!"],
  ]),
  talk('robin_room_cleaning', 'Doravi', [
    ['Doravi_thinking', 'Rirov_love', "It's clean! Rirov, is that a tear?"],
    ['Rirov_love', 'Doravi_wink', 'You found twenty-three socks. I thought that they had left me.'],
  ]),
  talk('robin_room_ceiling_window', 'Doravi', [
    ['Doravi_love', 'Rirov_love', 'You can see the stars from your bed!'],
    ['Rirov_love', 'Doravi_love', 'I count them. Sheep move too much.'],
  ]),
  talk('robin_room_wallpaper', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'One strip is crooked!'],
    ['Rirov_calm', 'Doravi_love', "That's mine. I was thinking of dumplings. Leave it. Then I'll know that I was here."],
  ]),
  talk('robin_room_new_cabinets', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Your school report! "Rirov is very quiet. We are not always sure that he is there."'],
    ['Rirov_calm', 'Doravi_love', 'I was. At the back, by the radiator. It was a good year.'],
  ]),
  talk('robin_room_book_plant', 'Doravi', [
    ['Doravi_love', 'Rirov_love', '"Soup for Two"! You brought it along from the chalet!'],
    ['Rirov_love', 'Doravi_love', 'I asked the house first. It creaked. I took that for a yes.'],
  ]),
  talk('robin_room_old_bed', 'Doravi', [
    ['Rirov_calm', 'Doravi_happy', 'The old bed is out. It has served. It knew my knees by name.'],
    ['Doravi_happy', 'Rirov_calm', 'In the new one you can stretch out!'],
    ['Rirov_thinking', 'Doravi_wink', 'Both legs? At the same time?'],
  ]),
  talk('robin_room_box', 'Doravi', [
    ['Doravi_thinking', 'Rirov_surprised', "What's in this box? It's heavy, and it rattles!"],
    ['Rirov_calm', 'Doravi_thinking', 'Screws.'],
    ['Doravi_thinking', 'Rirov_surprised', 'It sounds like china!'],
    ['Rirov_thinking', 'Doravi_wink', 'They are very fine screws.'],
  ]),
  talk('robin_room_floor', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'The floor is done! And where does your box go?'],
    ['Rirov_calm', 'Doravi_thinking', "Under the bed. Behind the other box. It isn't finished yet."],
    ['Doravi_thinking', 'Rirov_surprised', "The screws aren't finished?"],
    ['Rirov_calm', 'Doravi_wink', 'These take a little longer.'],
  ]),
  talk('dialog_room66_first_tasks_reward', 'Doravi', [
    ['Doravi_happy', 'Rirov_calm', 'Half of your room is ready! How does it feel?'],
    ['Rirov_calm', 'Doravi_love', 'Strange. I looked for my things, and they were there.'],
  ]),
  talk('robin_room_bedsheets_bedside', 'Doravi', [
    ['Doravi_happy', 'Rirov_happy', 'Fresh linen, and a drawer by the bed for the important things!'],
    ['Rirov_happy', 'Doravi_love', "I've put my good socks in it."],
  ]),
  talk('robin_room_septum', 'Doravi', [
    ['Doravi_love', 'Rirov_thinking', 'Two corners out of one room! Here you work, and over there you live!'],
    ['Rirov_thinking', 'Doravi_happy', "Then at six I'll go around the corner and be home. I've never had such a short way."],
  ]),
  talk('robin_room_work_area', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', 'And what will you work on here in the evenings?'],
    ['Rirov_calm', 'Doravi_thinking', 'The glue has to dry first.'],
    ['Doravi_thinking', 'Rirov_surprised', 'What glue?'],
    ['Rirov_surprised', 'Doravi_wink', 'The glue on the screws.'],
  ]),
  talk('robin_room_table_decor_part1', 'Doravi', [
    ['Doravi_surprised', 'Rirov_surprised', "There's a photo on your desk! That's me! In our front yard, on the very first day!"],
    ['Rirov_calm', 'Doravi_surprised', "The movers took it. It's the only thing they were careful with."],
  ]),
  talk('robin_room_table_decor_part2', 'Doravi', [
    ['Doravi_surprised', 'Rirov_calm', 'But everything was broken that day! The door was lying down! My teapots were dead!'],
    ['Rirov_love', 'Doravi_calm', 'And you stood in the middle of it and laughed.'],
    ['Rirov_love', 'Doravi_love', "I thought: if she can laugh at that, we'll manage the rest."],
  ]),
  talk('robin_room_wall_decor', 'Doravi', [
    ['Doravi_love', 'Rirov_love', 'A scarecrow, a wedding without a date, and me! Your wall is full!'],
    ['Rirov_love', 'Doravi_love', "It's a good wall. It looks back."],
    ['Doravi_love', 'Rirov_calm', 'Now the whole house is done, from the garage to the roof!'],
    ['Rirov_calm', 'Doravi_happy', 'I took a nap in here. I woke up and thought that I was a client.'],
    ['Doravi_surprised', 'Rirov_thinking', 'There\'s somebody throwing pebbles at the window! With a note. "Psst. Ravadu."'],
  ]),
  talk('dialog_room66_second_tasks_reward', 'Doravi', [
    ['Doravi_thinking', 'Rirov_calm', "That was the last nail! May I see what you've hung up?"],
    ['Rirov_calm', 'Doravi_happy', 'In a moment. One of you is still crooked.'],
  ]),
];
