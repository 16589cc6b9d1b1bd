import { definePrefab, make, node, Sprite } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { filling } from '#assets/kit/place';
import { tapButton } from '#assets/kit/windows/tapButton';
import { PhotoShareWindowLayoutComponent } from '#scripts/meta/windows/photo/PhotoShareWindowLayoutComponent';

const PHOTO = { width: 960, height: 540 };
const BORDER = 44;

/** The photo, slightly tilted on its paper, and the button that shares it. */
export default definePrefab(() => {
  const image = make(Sprite);
  const preview = node({
    name: 'preview',
    y: 74,
    angle: 2,
    width: PHOTO.width + BORDER,
    height: PHOTO.height + BORDER,
    components: [sheet('panels/cream')],
    children: [node({ name: 'photo', ...PHOTO, components: [image] })],
  });
  const words = localText('body', {
    name: 'words',
    height: 70,
    width: 560,
    label: { fontSize: 44, overflow: 'shrink', wrap: false },
  });
  // What sharing pays, if anything.
  const hint = node({
    name: 'hint',
    y: -262,
    width: 640,
    height: 92,
    active: false,
    components: [sheet('panels/parchment')],
    children: [
      words.node,
      node({ name: 'gem', x: 250, width: 84, height: 84, components: [picture('resources/crystal')] }),
    ],
  });
  const { node: button } = tapButton('share', 'green', 'share', '', 420);
  button.y = -384;
  const share = make(PhotoShareWindowLayoutComponent, {
    _shareHintNode: hint,
    _shareHintLabel: words.label,
    _image: image,
    _previewNode: preview,
  });
  const content = node({
    name: 'content',
    components: [filling(), share],
    children: [preview, hint, button],
  });
  callOnTap(button, share, 'handleShareButtonClick');
  return content;
});
