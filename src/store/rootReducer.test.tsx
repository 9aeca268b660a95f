import { logout } from './actions';
import { rootReducer, type RootState } from './rootReducer';

const fresh = rootReducer(undefined, { type: 'start' });

test('a logout leaves nothing but what belongs to the phone', () => {
  const used = Object.fromEntries(
    Object.entries(fresh).map(([key, slice]) => [key, { ...slice, planted: true }]),
  ) as unknown as RootState;
  used.atUserReducer.tradeBannerSegment = 'b';
  used.deviceInfoReducer = { deviceInfo: { credentialId: 'planted', iosATTStatus: 'authorized' } };

  expect(rootReducer(used, logout())).toEqual({
    ...fresh,
    appReducer: used.appReducer,
    initReducer: used.initReducer,
    urlReducer: used.urlReducer,
    uiReducer: used.uiReducer,
    clientInfoReducer: used.clientInfoReducer,
    deviceInfoReducer: { deviceInfo: { iosATTStatus: 'authorized' } },
    atUserReducer: { ...fresh.atUserReducer, tradeBannerSegment: 'b' },
    userReducer: { ...fresh.userReducer, profile: { isLoggedOut: true } },
  });
});
