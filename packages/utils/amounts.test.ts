/*
 * Checks that an unknown amount gives an empty text, both directly and after doubling, while 0
 * counts as a known amount.
 */
import { amountText, mapAmount } from './amounts'

test.each([
  [0, '0 g', '0 g'],
  [12.5, '12.5 g', '25 g'],
  [null, '', ''],
  [undefined, '', ''],
  [NaN, '', ''],
  ['' as unknown as number, '', ''],
])('of an amount of %p people read %j, and of twice as much %j', (amount, text, doubled) => {
  expect(amountText(amount, 'g')).toBe(text)
  expect(
    amountText(
      mapAmount(amount, stated => 2 * stated),
      'g',
    ),
  ).toBe(doubled)
})
