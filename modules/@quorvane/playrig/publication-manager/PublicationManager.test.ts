import { expect, test } from 'vitest';
import { ImagePublicationResolver } from './ImagePublicationResolver';
import { MessagePublicationResolver } from './MessagePublicationResolver';
import { PublicationManager } from './PublicationManager';

test('a publication has a translated message, and an image address with each value filled in once', () => {
  const manager = new PublicationManager({
    resolvers: [
      new MessagePublicationResolver({
        i18n: { t: (key, params) => `${key} ${params?.['n']}` },
        keys: ['message'],
      }),
      new ImagePublicationResolver({
        map: { win: 'art/{{n}}/{{n}}/{{who}}.png' },
        // As the second argument of `replace`, "$&" would mean the placeholder itself.
        params: { n: 1, who: '$&' },
      }),
    ],
  });
  expect(manager.getPublication('win', { n: 5 })).toEqual({
    message: 'win.message 5',
    image: 'art/5/{{n}}/$&.png',
  });
  expect(manager.getPublication('other')).toHaveProperty('image', undefined);
});
