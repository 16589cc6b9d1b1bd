import { expect, test, vi } from 'vitest';
import { PublicationManager } from '../../publication-manager';
import { RequestPrivacyConsentAction } from './privacy';
import { PublicationAction } from './publication';
import { ShowInviteAction } from './request';

test('a failed consent request is reported, but does not fail its action', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const failure = new Error('no consent module');
  const requestConsent = vi.fn(async () => Promise.reject(failure));
  await new RequestPrivacyConsentAction({
    privacyManager: { init: async () => {}, requestPrivacyConsent: requestConsent },
  }).run();
  expect(warn).toHaveBeenCalledWith(failure);
  warn.mockRestore();
});

test('inviting and sharing need a social platform, and a publication of type "request" does nothing', async () => {
  const adapter = { showInvite: vi.fn(async () => 'invited'), share: vi.fn(async () => 'shared') };
  const publicationManager = new PublicationManager({
    resolvers: [{ resolve: (key) => ({ message: key }) }],
  });
  const play = (socialService: { getCurrentAdapter(): typeof adapter | null }, type: 'share' | 'request') =>
    Promise.all([
      new ShowInviteAction({ socialService, socialRequest: 'join' }).run(),
      new PublicationAction({ type, key: 'win', publicationManager, socialService }).run(),
    ]);
  expect(await play({ getCurrentAdapter: () => null }, 'share')).toEqual([undefined, undefined]);
  expect(await play({ getCurrentAdapter: () => adapter }, 'request')).toEqual(['invited', undefined]);
  expect(await play({ getCurrentAdapter: () => adapter }, 'share')).toEqual(['invited', 'shared']);
  expect(adapter.showInvite).toHaveBeenCalledWith('join');
  expect(adapter.share).toHaveBeenCalledWith({ message: 'win' });
});
