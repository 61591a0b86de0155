import { actionsOf } from '@/framework/core/store/hooks';
import { openApp } from '@/tests/support/app';

const app = openApp();
const slice = () => app.getState().markers;

test('the stores within a kilometre come with address, hours and position', async () => {
  await actionsOf('markers').fetchMarkers(40.99, 29.03);

  expect(app.shop.requests()).toMatchObject([
    { path: '/stores/', query: 'format=json&latitude=40.99&longitude=29.03&radius=1&quantity=20' },
  ]);
  expect(app.heard).toEqual(['FETCH_MARKER_PENDING', 'FETCH_MARKER_FULLFILLED']);
  expect(slice().markers).toEqual([
    {
      title: 'Kadıköy',
      description: 'Bahariye Cad. No: 12',
      phoneNumber: expect.stringMatching(/^0\d{10}$/),
      township: 'Kadıköy',
      coords: { latitude: 40.9876, longitude: 29.0288 },
      storeHours: expect.stringContaining('10:00'),
      extraData: {},
    },
  ]);
});

test('far from any store there are none, unless the nearest are asked for', async () => {
  await actionsOf('markers').fetchMarkers(36, 30);
  expect(slice()).toMatchObject({ markers: [], nearest: undefined });

  await actionsOf('markers').fetchMarkers(36, 30, true);
  expect(slice().markers).toHaveLength(20);
  expect(slice().nearest).toBe(true);
});

test.each([
  ['a failure of the shop', { status: 500 }],
  ['an answer without stores', { status: 200, body: {} }],
])('%s keeps the stores on the map', async (_, failure) => {
  await actionsOf('markers').fetchMarkers(40.99, 29.03);
  app.shop.fail({ path: '/stores/', ...failure });

  expect(await actionsOf('markers').fetchMarkers(41, 29)).toBe(false);
  expect(slice()).toMatchObject({ pending: false, markers: [{ title: 'Kadıköy' }], error: { message: expect.any(String) } });
});
