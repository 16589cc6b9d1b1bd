import { expect, test, vi } from 'vitest';
import { SupportModule } from './SupportModule';
import {
  CompositeSupportMessageService,
  RemoteSupportMessageService,
  type SupportMessage,
  UserStorageSupportMessageService,
} from './supportMessageServices';

const message = (_id: string): SupportMessage => ({ _id, type: 'reward', payload: { items: [] } });

test('a gift is paid once, also when the backend hears of it later', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const params: Record<string, unknown> = { stored: [message('own')] };
  const userStorage = {
    getId: () => 'anna',
    getParam: (name: string) => params[name] as never,
    setParam: (name: string, value: unknown) => void Object.assign(params, { [name]: value }),
  };
  const remote = [message('a'), message('b')];
  const net = { isUp: false };
  const service = new CompositeSupportMessageService([
    new RemoteSupportMessageService(userStorage, {
      makeUrl: (path) => path,
      get: (_path, done) => done(remote as never, null),
      post: (path, _body, done) => {
        if (net.isUp)
          remote.splice(
            remote.findIndex(({ _id }) => path.includes(`/${_id}/`)),
            1,
          );
        done(null, net.isUp ? null : ({ status: 0 } as never));
      },
    }),
    new UserStorageSupportMessageService({ userStorage, paramKey: 'stored' }),
  ]);
  const start = async () => {
    const support = new SupportModule({ supportMessageService: service, userStorage, enabled: true });
    await support.requestMessages();
    return support;
  };
  const support = await start();
  await support.processMessage(support.getFirstMessage()!);
  expect(support.getFirstMessage()?._id).toBe('b');
  net.isUp = true;
  const next = await start();
  expect(next.getFirstMessage()?._id).toBe('b');
  await next.processMessage(next.getFirstMessage()!);
  await next.processMessage(next.getFirstMessage()!);
  expect([next.needShowSupportWindow, remote, params['stored'], params['paidSupportMessages']]).toEqual([
    false,
    [],
    [],
    [],
  ]);
});
