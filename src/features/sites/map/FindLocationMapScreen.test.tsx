import { act, waitFor } from '@testing-library/react-native';

import { candidatesOf } from '../../../../backend/features/siteSelection/candidatesOf';
import { openScreen } from '../../../../jest/openScreen';
import { holdMaps, locate, mapCentre, moveMapTo, standAt } from '../../../../jest/phone';
import { withBackend } from '../../../../jest/withBackend';

const context = withBackend();

/** A crossing in District 1, so that a house is near. */
const crossing = { latitude: 10.77654, longitude: 106.70189 };

test('the map starts where the phone stands, which is no choice yet', async () => {
  standAt(crossing);
  const changeLocation = jest.fn();
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', { changeLocation });
  await waitFor(() => expect(mapCentre()).toEqual(crossing));
  await app.see(/Di chuyển bản đồ/);
  await app.tap('Lưu');
  expect(changeLocation).not.toHaveBeenCalled();

  const door = { ...crossing, latitude: 10.7766 };
  await moveMapTo(door);
  await app.tap('Lưu');
  await waitFor(() => expect(changeLocation).toHaveBeenCalled());
  expect(changeLocation.mock.lastCall![0].userPosition).toEqual(door);
});

test('an empty row among the places nearby leaves the map as it is', async () => {
  const send = global.fetch;
  global.fetch = async (address, options) => {
    const answer = await send(address, options);
    if (!String(options?.body).includes('NearbySitesQuery')) return answer;
    const { data } = (await answer.json()) as { data: { siteSelection: unknown[] } };
    return Response.json({ data: { siteSelection: [null, ...data.siteSelection] } });
  };
  const [site] = candidatesOf(context.backend.world);
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', { changeLocation: () => {} });
  await moveMapTo({ latitude: site!.lat, longitude: site!.lng });
  await app.see(`${site!.street_no} ${site!.street_name}`);
});

test('the sites nearby are on the map as soon as there is a network again', async () => {
  const [site] = candidatesOf(context.backend.world);
  context.backend.fail('NearbySitesQuery', 'offline', 1);
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', {
    location: { lat: site!.lat + 0.0001, lng: site!.lng },
  });
  await app.see(`${site!.street_no} ${site!.street_name}`);
});

test('a map that was moved stays there when the phone is found later', async () => {
  let find = (_: Awaited<ReturnType<typeof locate>>) => {};
  locate.mockReturnValueOnce(new Promise((resolve) => (find = resolve)));
  const changeLocation = jest.fn();
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', { changeLocation });
  await moveMapTo(crossing);
  await act(async () => find({ coords: { latitude: 21, longitude: 105 } }));
  await app.tap('Lưu');
  await waitFor(() => expect(changeLocation).toHaveBeenCalled());
  expect(changeLocation.mock.lastCall![0].userPosition).toEqual(crossing);
});

test('a map that nobody has moved gives no position while the phone has none', async () => {
  locate.mockRejectedValueOnce(new Error('Permission request denied'));
  const changeLocation = jest.fn();
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', { changeLocation });
  await app.see(/Di chuyển bản đồ/);
  await app.tap('Lưu');
  expect(changeLocation).not.toHaveBeenCalled();

  await moveMapTo(crossing);
  await app.tap('Lưu');
  await waitFor(() => expect(changeLocation).toHaveBeenCalled());
  expect(changeLocation).toHaveBeenCalledWith({
    userPosition: crossing,
    streetName: expect.stringMatching(/\S/),
    streetNumber: expect.stringMatching(/^\d+$/),
    locationImage: expect.objectContaining({ name: 'map.jpg' }),
  });
});

test('a known position can only be kept once the map is there', async () => {
  const showMap = holdMaps();
  const changeLocation = jest.fn();
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', {
    location: { lat: 21, lng: 105 },
    changeLocation,
  });
  await app.tap('Lưu');
  await showMap();
  expect(changeLocation).not.toHaveBeenCalled();
  await app.tap('Lưu');
  await waitFor(() => expect(changeLocation).toHaveBeenCalled());
});

test('a known position can be kept, and keeps the address that was typed', async () => {
  const changeLocation = jest.fn();
  const location = { lat: '21.02870', lng: 105.8523 };
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', { location, changeLocation });
  await app.tap('Lưu');
  await waitFor(() => expect(changeLocation).toHaveBeenCalled());
  expect(changeLocation).toHaveBeenCalledWith({
    userPosition: { latitude: 21.0287, longitude: 105.8523 },
    locationImage: expect.anything(),
  });
});

test('a place that the provider has no address for can be chosen', async () => {
  context.backend.fail('GET /map/api/reverse', 500);
  const changeLocation = jest.fn();
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', { changeLocation });
  await moveMapTo(crossing);
  await app.tap('Lưu');
  await waitFor(() => expect(changeLocation).toHaveBeenCalled());
  expect(changeLocation.mock.lastCall![0].userPosition).toEqual(crossing);
});

test('a place is found by its address, and keeps it', async () => {
  const { address, ward, district, province, latitude, longitude } = context.backend.world.stores[1]!;
  const changeLocation = jest.fn();
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', { changeLocation });
  await app.type('Nhập địa chỉ, khu vực', address);
  await app.tap([address, ward, district, province].join(', '));
  await app.tap('Lưu');
  await waitFor(() => expect(changeLocation).toHaveBeenCalled());
  const found = changeLocation.mock.lastCall![0];
  expect(found.userPosition).toEqual({ latitude, longitude });
  expect(`${found.streetNumber} ${found.streetName}`).toBe(address);
});

test('an address search says that it failed, and that it found nothing', async () => {
  const app = await openScreen('FIND_LOCATION_MAP_SCREEN', { changeLocation: () => {} });
  context.backend.fail('GET /map/api/search', 500);
  await app.type('Nhập địa chỉ, khu vực', 'hoan kiem');
  await app.see('Thử lại');
  context.backend.mend();
  await app.tap('Thử lại');
  await app.see('Quận Hoàn Kiếm, Hà Nội');
  await app.type('Nhập địa chỉ, khu vực', 'không có ở đâu');
  await app.see('Không tìm thấy địa chỉ này');
});
