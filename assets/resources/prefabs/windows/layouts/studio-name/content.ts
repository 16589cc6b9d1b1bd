import { color, definePrefab, Label, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { filling } from '#assets/kit/place';
import { textField } from '#assets/kit/windows/textField';
import { StudioNameWindowLayoutComponent } from '#scripts/meta/windows/player/StudioNameWindowLayoutComponent';

const WIDTH = 780;
const MAX_LENGTH = 20;

/** Asks for the studio's name. */
export default definePrefab(() => {
  const question = localText('body', {
    name: 'question',
    key: 'studioNameQuestion',
    y: 104,
    width: WIDTH,
    height: 80,
    label: { fontSize: 48, overflow: 'shrink' },
  });
  const error = localText('body', {
    name: 'error',
    key: 'studioNameError',
    y: -124,
    width: WIDTH,
    height: 60,
    opacity: 0,
    label: { fontSize: 40, overflow: 'shrink', wrap: false },
  });
  error.node.color = color('#a52b32');
  const content = node({
    name: 'content',
    components: [filling()],
    children: [question.node, error.node],
  });
  return content.attach(
    make(StudioNameWindowLayoutComponent, {
      _nameField: textField(content, { width: WIDTH, maxLength: MAX_LENGTH, y: -16 }),
      _errorMessage: error.node.getComponent(Label),
    }),
  );
});
