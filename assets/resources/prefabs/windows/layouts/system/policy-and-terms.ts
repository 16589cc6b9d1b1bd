import { WindowLayoutComponent } from '@quorvane/playrig';
import { Button, definePrefab, Label, Layout, make, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { MIN_TOUCH_SIZE } from '#assets/kit/place';

/** The event that each link sends to the window, by text key. */
const LINKS = { privacyPolicy: 'policy', termsOfService: 'terms' };

/** Two links side by side. */
export default definePrefab(() => {
  const layout = make(WindowLayoutComponent);
  const links = (Object.keys(LINKS) as (keyof typeof LINKS)[]).map((key) => {
    const { node: words } = localText('body', { name: 'words', key, label: { fontSize: 40, wrap: false } });
    words.getComponent(Label)!.underline = true;
    return node({
      name: key,
      height: MIN_TOUCH_SIZE,
      components: [make(Button, { transition: 'scale' }), make(Layout, { type: 'row', resize: 'container' })],
      children: [words],
    });
  });
  const root = node({
    name: 'links',
    height: 70,
    components: [layout, make(Layout, { type: 'row', resize: 'container', spacingX: 60 })],
    children: links,
  });
  Object.values(LINKS).forEach((event, index) => {
    callOnTap(links[index], layout, 'emitWindowEvent', event);
  });
  return root;
});
