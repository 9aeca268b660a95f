/*
 * Checks the small rules of the add-funds pages in tables of cases: when a reference code is
 * shown, which step stays open, how a QR address is built and where a tap turns the guide back.
 */
import { ProductEnum } from '@/constants/products';
import { getTapMove } from '@/funding/add-funds/method/guide/tapMove';
import { getQrAddress } from '@/funding/add-funds/method/qr/qrAddress';

import { stepAfterPress } from './methods';
import { getShowReferenceCode } from './sharedRules';

test.each([
  [ProductEnum.WEALTH, 'WIRE_TRANSFER', true],
  [ProductEnum.ACTIVE_TRADING, 'PAYNOW', true],
  [ProductEnum.ACTIVE_TRADING, 'FAST_GIRO', false],
  [ProductEnum.CASH, 'PAYNOW', false],
])('the reference code of %s with %s is shown: %s', (product, method, isShown) => {
  expect(getShowReferenceCode(product, method)).toBe(isShown);
});

// The third case is the one with all steps expanded: pressing header 2 leaves step 1 open, not
// step 2.
test.each([
  [2, 1, false, 2],
  [2, 2, false, 0],
  [2, 0, true, 1],
  [1, 0, true, 0],
])('header %s pressed with step %s open, all %s: step %s is open', (pressed, open, all, after) => {
  expect(stepAfterPress(pressed, open, all)).toBe(after);
});

// The & in the code must arrive as %26, or it would start a new parameter. An amount of 0 is still
// written out.
test.each([
  [true, undefined, 'h/deposits/qr?product=wealth&referenceCode=A%26b&date=7'],
  [false, 0, 'h/qr-generator?vertical=wealth&refcode=A%26b&amount=0&date=7'],
])(
  'the address of a QR code (from the backend: %s, amount %s)',
  (isFromBackend, amount, address) => {
    const payment = { product: 'wealth', referenceCode: 'A&b', amount };
    expect(getQrAddress(payment, { host: 'h', isFromBackend, date: 7 })).toBe(address);
  },
);

// The two taps lie on either side of the limit for a width of 390.
test('only a tap near the left edge turns the guide back', () => {
  expect([94, 95].map((x) => getTapMove(x, 390))).toEqual([-1, 1]);
});
