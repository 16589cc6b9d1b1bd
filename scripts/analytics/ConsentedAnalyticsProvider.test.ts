import { expect, test } from 'vitest';
import { ConsentedAnalyticsProvider } from './ConsentedAnalyticsProvider';

test('analytics gets no events before the player has answered, and callers do not wait for that', async () => {
  const calls: string[] = [];
  const tell = async (news: string) => void calls.push(news);
  const provider = { init: () => tell('init'), setUserId: tell, logEvent: tell };
  let answer = (): void => {};
  const asked = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const consented = new ConsentedAnalyticsProvider({ provider, answered: () => asked });
  await consented.init();
  await consented.logEvent('started');
  await consented.setUserId('anna');
  expect(calls).toEqual([]);
  answer();
  await asked;
  await new Promise((resolve) => setTimeout(resolve));
  await consented.logEvent('merged');
  expect(calls).toEqual(['init', 'started', 'anna', 'merged']);
});
