import { Inject } from '@quorvane/corebits';
import { expect, test, vi } from 'vitest';
import { findNewer } from '#scripts/user/copies';
import { SupportModule } from './SupportModule';
import {
  CompositeSupportMessageService,
  RemoteSupportMessageService,
  type SupportMessage,
  UserStorageSupportMessageService,
} from './supportMessageServices';

const message = (_id: string): SupportMessage => ({ _id, type: 'reward', payload: { items: [] } });

/** Creates a device of the player. `remote` are the backend's messages, `stored` those in his record. */
function openDevice(remote: SupportMessage[], stored: readonly SupportMessage[] = []) {
  const params: Record<string, unknown> = { stored };
  const device = { isOnline: true, params, savedEverywhere: async () => {} };
  const userStorage = {
    getId: () => 'anna',
    getParam: (name: string) => params[name] as never,
    setParam: (name: string, value: unknown) => void Object.assign(params, { [name]: value }),
    savedEverywhere: () => device.savedEverywhere(),
  };
  const service = new CompositeSupportMessageService([
    new RemoteSupportMessageService(userStorage, {
      makeUrl: (path) => path,
      get: (_path, done) => done([...remote] as never, null),
      post: (path, _body, done) => {
        const index = remote.findIndex(({ _id }) => path.includes(`/${_id}/`));
        if (device.isOnline) remote.splice(index, 1);
        done(null, device.isOnline ? null : ({ status: 0 } as never));
      },
    }),
    new UserStorageSupportMessageService({ userStorage, paramKey: 'stored' }),
  ]);
  const start = async () => {
    Inject.setRegistry({ getInject: () => userStorage });
    const support = new SupportModule({ supportMessageService: service, enabled: true });
    await support.requestMessages();
    return support;
  };
  return Object.assign(device, { start });
}

test('a gift is paid once, also when the backend hears of it later', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const remote = [message('a'), message('b')];
  const device = openDevice(remote, [message('own')]);
  device.isOnline = false;
  const support = await device.start();
  support.processMessage(support.getFirstMessage()!);
  expect(support.getFirstMessage()?._id).toBe('b');
  await vi.waitFor(() => expect(console.error).toHaveBeenCalled());
  device.isOnline = true;
  const next = await device.start();
  expect(next.getFirstMessage()?._id).toBe('b');
  next.processMessage(next.getFirstMessage()!);
  next.processMessage(next.getFirstMessage()!);
  expect(next.needShowSupportWindow).toBe(false);
  await vi.waitFor(() => expect([remote, device.params['stored']]).toEqual([[], []]));
  // A proxy repeats an old answer.
  remote.push(message('a'));
  expect((await device.start()).hasMessage()).toBe(false);
});

test('a gift that can’t be paid waits for a correction, and others don’t wait for it', async () => {
  const item = (type: string, id: number | string, amount = 1) => ({ type, id, amount });
  const right = [{ type: 'mergeItem', id: 3801 }, item('resource', '2')];
  const wrong = [
    [item('resource', 6)],
    [item('mergeItem', 'energy-bar-1')],
    [item('resource', 999)],
    [item('resource', 2, 0)],
    [null],
    item('resource', 2),
    undefined,
  ];
  const remote = [...wrong, right].map((items, index) => ({
    ...message(`${index}`),
    payload: { items } as never,
  }));
  const support = await openDevice(remote).start();
  expect(support.getFirstMessage()?._id).toBe(`${wrong.length}`);
});

test('a gift can be taken on another device until the record with its payment has been saved', async () => {
  const remote = [message('a')];
  const [phone, tablet] = [openDevice(remote), openDevice(remote)];
  phone.savedEverywhere = () => new Promise(() => {});
  const onPhone = await phone.start();
  onPhone.processMessage(onPhone.getFirstMessage()!);
  const onTablet = await tablet.start();
  expect([onPhone.hasMessage(), onTablet.getFirstMessage()?._id]).toEqual([false, 'a']);
  onTablet.processMessage(onTablet.getFirstMessage()!);
  await vi.waitFor(() => expect(remote).toEqual([]));
});

test('a short visit in which the player took a gift isn’t given up for another phone’s copy', async () => {
  const phone = openDevice([message('a')]);
  const support = await phone.start();
  support.processMessage(support.getFirstMessage()!);
  const onPhone = {
    _updateCount: 20,
    activity: { savedBy: { tablet: 10, phone: 20 } },
    params: phone.params,
  };
  const onTablet = { _updateCount: 40, activity: { savedBy: { tablet: 40 } } };
  expect(findNewer(onTablet, onPhone)).toBe('both');
});
