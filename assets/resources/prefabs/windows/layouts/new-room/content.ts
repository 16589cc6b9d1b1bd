import { Button, definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { NewRoomAvailableWindowComponent } from '#scripts/meta/windows/rooms/NewRoomAvailableWindowComponent';

/** The next room, and the button to the task that opens it. */
export default definePrefab(() => {
  const image = node({ name: 'image', y: 66, scale: 1.4 });
  const words = localText('body', {
    name: 'words',
    key: 'newRoomAvailableText',
    y: -262,
    width: 1200,
    height: 70,
    label: { fontSize: 46, overflow: 'shrink', wrap: false },
  });
  const caption = localText('button', {
    name: 'caption',
    key: 'metaTasksTitle',
    y: 9,
    width: 360,
    height: 90,
    label: { fontSize: 54, overflow: 'shrink', wrap: false },
  });
  const button = node({
    name: 'go',
    y: -384,
    width: 420,
    height: 128,
    components: [sheet('buttons/green'), make(Button, { transition: 'scale' })],
    children: [caption.node],
  });
  const news = make(NewRoomAvailableWindowComponent, { _imageRoot: image });
  const content = node({
    name: 'content',
    components: [filling(), news],
    children: [image, words.node, button],
  });
  callOnTap(button, news, 'goToOpenNewRoom');
  return content;
});
