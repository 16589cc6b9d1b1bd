import { Button, definePrefab, Layout, make, type Node, node } from '@quorvane/stage';
import { localText } from '#assets/kit/localText';
import { callOnTap } from '#assets/kit/merge/callOnTap';
import { picture, sheet } from '#assets/kit/pictures';
import { at, filling } from '#assets/kit/place';
import type { TextKey } from '#assets/locales/TextKey';
import { settings } from '#scripts/configs/settings';
import { RatingWindowLayoutComponent } from '#scripts/meta/windows/player/RatingWindowLayoutComponent';

const STARS = [0, 1, 2, 3, 4];
const STAR = 126;
/** Leaves room for Doravi on the left. */
const MIDDLE = 190;
const WIDTH = 740;
const BUTTON = { width: 340, height: 128 };
/** From the lower edge of the content to that of the buttons. */
const FOOTER_BOTTOM = -163;

const row = (name: string, children: Node[]): Node =>
  node({
    name,
    x: MIDDLE,
    y: 10,
    width: STARS.length * STAR,
    height: STAR,
    components: [make(Layout, { type: 'row' })],
    children,
  });

const star = (icon: 'star' | 'star-empty'): Node =>
  node({
    name: icon,
    width: STAR,
    height: STAR,
    children: [node({ name: 'picture', width: 112, height: 112, components: [picture(`icons/${icon}`)] })],
  });

const words = (name: string, key: TextKey, y: number, fontSize: number): Node =>
  localText('body', {
    name,
    key,
    y,
    x: MIDDLE,
    width: WIDTH,
    height: 130,
    label: { fontSize, overflow: 'shrink' },
  }).node;

function button(name: string, key: TextKey, paint: string, x: number, below: Node[] = []): Node {
  const label = localText('button', {
    name: 'label',
    key,
    y: 9,
    width: 300,
    height: 80,
    label: { overflow: 'shrink', wrap: false },
  });
  return node({
    name,
    ...BUTTON,
    components: [
      sheet(`buttons/${paint}`),
      make(Button, { transition: 'scale' }),
      at({ horizontalCenter: x, bottom: FOOTER_BOTTOM }),
    ],
    children: [...below, label.node],
  });
}

/** Stars to tap, and what the player can do after that. */
export default definePrefab(() => {
  const places = STARS.map(() => star('star-empty').attach(make(Button, { transition: 'none' })));
  const choices = STARS.map((last) => {
    const stars = STARS.slice(0, last + 1).map(() => star('star'));
    return Object.assign(row(`choice${last}`, stars), { active: false });
  });
  const question = words('question', 'ratingWindowQuestion', 148, 48);
  // Only with an address does "Send" open an email.
  const answer = settings.supportMail ? 'ratingWindowProblem' : 'ratingWindowThanks';
  const problem = words('problem', answer, 148, 48);
  const help = words('help', 'ratingWindowHelp', -112, 42);
  const later = button('later', 'later', 'blue', MIDDLE - 190);
  // The button is gray until there is a star to send.
  const ready = node({ name: 'ready', ...BUTTON, opacity: 0, components: [sheet('buttons/green')] });
  const rate = button('rate', 'send', 'disabled', MIDDLE + 190, [ready]);
  const layout = make(RatingWindowLayoutComponent, {
    _stars: choices,
    _help: help,
    _rateButton: ready,
    _decription: question,
    _decribeProblem: problem,
  });
  const content = node({
    name: 'content',
    components: [filling(), layout],
    children: [question, problem, row('places', places), ...choices, help, later, rate],
  });
  places.forEach((place, index) => {
    callOnTap(place, layout, 'starButtonHandler', String(index));
  });
  callOnTap(later, layout, 'laterButtonHandler');
  callOnTap(rate, layout, 'rateButtonHandler');
  return content;
});
