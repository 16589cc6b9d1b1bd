/**
 * What a new player sees first: for each moment, the beginnings of paths in the bundle "resources". The first
 * moment that fits counts.
 */
const moments: Readonly<Record<string, string>> = {
  room:
    'ui/backdrop/ ui/bars/ ui/bubbles/ ui/cat/ ui/counters/ ui/marks/ ui/board/carton ui/panels/wood ui/panels/showcase ' +
    'ui/buttons/green-large ui/buttons/yellow-large ui/buttons/round-cream ui/buttons/round-purple ' +
    'ui/buttons/round-yellow ui/buttons/round-blue ui/buttons/spinner ui/offers/limited ui/icons/forward ui/icons/friends ui/icons/settings ui/icons/skip ui/icons/cart ' +
    'ui/icons/list ui/icons/plus ui/resources/money ui/resources/crystal ui/resources/energy ' +
    'ui/resources/experience',
  // One request brings the frame, heading, buttons and signs of whichever window opens first.
  windows:
    'ui/windows/ ui/shop/awning ui/shop/card ui/panels/parchment ui/panels/cream ui/panels/blue ui/panels/ready ui/panels/airy ' +
    'ui/ribbons/ ui/buttons/accent ui/buttons/green ui/buttons/yellow ' +
    'ui/buttons/blue ui/buttons/red-small ui/buttons/purple-small meta/taskIcons/cleaning meta/taskIcons/interaction ' +
    'meta/taskIcons/decor meta/taskIcons/garden meta/taskIcons/talk meta/taskIcons/transition',
  // Apart from `board`, as they are only shown in winter.
  winter: 'ui/board/cell-snow ui/board/tray-snow',
  'first merge':
    'ui/board/glow ui/board/rays ui/board/selection ui/orders/card-ready ui/orders/portrait-frame-ready ' +
    'ui/orders/part-present ui/orders/rest ui/orders/garland ui/particles/',
  board:
    'ui/board/ ui/orders/ ui/decorators/web ui/buttons/round-orange ui/icons/back ui/icons/question ' +
    'merge/sprites/box/ merge/sprites/design-box/ merge/sprites/design-tool/ ' +
    'characters/Doravi/icons/',
  tasks: 'meta/taskIcons/',
};

const firstMoments = Object.entries(moments).map(([moment, paths]) => ({ moment, paths: paths.split(' ') }));

/** Pairs of moods that share a sheet. All others come with the body. */
const rareMoods = ['surprised thinking', 'sad angry', 'love wink'];

function momentOf(path: string): string {
  const [kind, second, third, fourth] = path.split('/');
  if (kind === 'merge') return `line ${third}`;
  // An order's portrait must not wait for the whole bust, nor a talk for moods that it doesn't show.
  if (kind === 'characters') {
    const mood = fourth?.split('_')[1] ?? '';
    return `character ${second} ${third} ${rareMoods.find((moods) => moods.includes(mood)) ?? ''}`;
  }
  // Only the battle pass of the current season is loaded.
  if (second === 'passes' && fourth) return `pass ${third}`;
  // Each fills a sheet of its own.
  const isAlone = kind === 'board-place' || second === 'scenery' || second === 'art-gallery';
  return isAlone ? path : `${kind}/${second}`;
}

/**
 * Returns the moment at which a picture is needed. Pictures of one moment share sheets, as the game loads a
 * whole sheet with the first picture that it shows from it. Of several addresses, the first one counts, but
 * for `moments` any of them does.
 */
export function needOf(bundle: string, paths: readonly string[]): string {
  const [path = ''] = paths;
  // What a room shows before any work, and then all first, second and third looks: `things/sofa-2`.
  if (bundle.startsWith('room-')) return /^things\/.*-([1-9])$/.exec(path)?.[1] ?? 'as found';
  if (bundle === 'people') return path.split('/')[0]!;
  if (bundle === 'event-collection-game') return path.split('/').slice(0, 2).join('/');
  // The covers are loaded together, and so is each page of eight cards.
  if (bundle.startsWith('event-collection-game-')) {
    const [folder, id] = path.split('/');
    return folder === 'cards' ? `page ${Math.ceil(Number(id) / 8)}` : folder!;
  }
  // In the bundle "fader", each picture of the loading curtain has a sheet of its own.
  if (bundle !== 'resources') return path;
  const first = firstMoments.find((one) =>
    one.paths.some((beginning) => paths.some((path) => path.startsWith(beginning))),
  );
  return first?.moment ?? momentOf(path);
}
