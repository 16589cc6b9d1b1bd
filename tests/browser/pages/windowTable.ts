import { WindowComponent, type WindowTable } from '@quorvane/playrig';

const BUTTON = 'resources/prefabs/interface/button';
const CLOSES = { click: WindowComponent.EVENT_CLOSE };
const template = (name: string) => `resources/prefabs/windows/templates/${name}`;
const layout = (name: string) => ({ prefab: `resources/prefabs/windows/layouts/${name}` });

/** Four templates, and four windows that have one as their `parent`. `double` and `later` do nothing. */
export const windowTable: WindowTable = {
  wood: {
    prefab: template('wood-md/window'),
    buttonClose: true,
    layouts: { header: { prefab: template('wood/header') } },
  },
  woodSmall: {
    prefab: template('wood-small/window'),
    buttonClose: true,
    layouts: { header: { prefab: template('wood-small/header') } },
  },
  woodAdaptive: {
    prefab: template('wood-adaptive/window'),
    buttonClose: true,
    layouts: { header: { prefab: template('wood-adaptive/header') } },
  },
  fullscreen: {
    prefab: template('fullscreen/window'),
    buttonClose: true,
    layouts: { header: { prefab: template('fullscreen/header') } },
  },
  letter: {
    parent: 'woodSmall',
    layouts: {
      header: { title: 'letterTitle' },
      content: { ...layout('text'), text: 'letterText' },
      footer: {
        ...layout('controls'),
        controls: { okay: { prefab: BUTTON, label: 'okay', style: 'green', events: CLOSES } },
      },
    },
  },
  parcel: {
    parent: 'wood',
    buttonClose: false,
    layouts: {
      header: { title: 'parcelTitle' },
      content: { ...layout('text'), text: 'parcelText' },
      footer: {
        ...layout('controls'),
        controls: {
          take: { prefab: BUTTON, label: 'take', style: 'green', events: CLOSES },
          double: { prefab: BUTTON, label: 'double', style: 'ads', width: 440, events: { click: 'double' } },
        },
      },
    },
  },
  question: {
    parent: 'woodAdaptive',
    outerClose: true,
    layouts: {
      header: { title: 'questionTitle' },
      content: layout('system/terms'),
      footer: {
        ...layout('controls'),
        spacing: 24,
        controls: {
          yes: { prefab: BUTTON, width: 290, label: 'yes', style: 'default', events: { click: 'album' } },
          no: { prefab: BUTTON, width: 290, label: 'no', style: 'red', events: CLOSES },
          later: { prefab: BUTTON, width: 290, label: 'later', style: 'unavailable' },
        },
      },
    },
  },
  album: {
    parent: 'fullscreen',
    layouts: {
      header: { title: 'albumTitle' },
      content: { ...layout('text'), text: 'albumText' },
      footer: {
        ...layout('controls'),
        controls: { back: { prefab: BUTTON, label: 'back', style: 'blue', events: CLOSES } },
      },
    },
  },
};

export const texts = {
  letterTitle: 'A letter!',
  letterText: 'The kettle is on and the garden gate is open. Come in and make yourself at home.',
  okay: 'Lovely!',
  parcelTitle: 'For your new kitchen',
  parcelText: 'Three pans, a ladle and a jar of plum jam.',
  take: 'Take it',
  double: 'Double it',
  questionTitle: 'The old album',
  // `system/terms` always shows the text with this key.
  termsText:
    'There is a photo album under the stairs, wrapped in a tablecloth and tied with a blue ribbon. Nobody has opened it for thirty years.\n\nShall we take a look?',
  yes: 'Open it',
  no: 'Leave it',
  later: 'Later',
  albumTitle: 'Hearthmoor, 1962',
  albumText: 'Grandmother in front of the bakery, with flour on her nose.',
  back: 'Back',
  letter: 'Letter',
  parcel: 'Parcel',
};
