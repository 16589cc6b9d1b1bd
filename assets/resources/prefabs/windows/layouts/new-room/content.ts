import { definePrefab, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { filling } from '#assets/kit/place';
import { tapButton } from '#assets/kit/windows/tapButton';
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
  const { node: button } = tapButton('go', 'green', 'metaTasksTitle', '', 420);
  button.y = -384;
  const news = make(NewRoomAvailableWindowComponent, { _imageRoot: image });
  const content = node({
    name: 'content',
    components: [filling(), news],
    children: [image, words.node, button],
  });
  callOnTap(button, news, 'goToOpenNewRoom');
  return content;
});
