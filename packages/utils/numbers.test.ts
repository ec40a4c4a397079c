/*
 * Checks amounts written as whole numbers, fractions or both, and digits of other scripts turned
 * into plain ones.
 */
import { decimalToFractionString, plainDigits } from './numbers'

test.each([
  [2, '2'],
  [0, '0'],
  [1e-7, '1e-7'],
  [0.5, '1/2'],
  [1.5, '1 1/2'],
  [0.33, '1/3'],
  [2.67, '2 2/3'],
  [0.0625, '1/16'],
  [0.005, '1/200'],
  [2.998, '3'],
  [1.0000001, '1'],
  [-1.25, '-1 1/4'],
])('%d is written %s', (value, text) => {
  expect(decimalToFractionString(value)).toBe(text)
})

test('a closer tolerance gives a closer fraction', () => {
  // 1/3 is off by 0.0033, too much here, so the search goes on to 33/100.
  expect(decimalToFractionString(0.33, 0.001)).toBe('33/100')
})

test('the digits of other scripts are read', () => {
  expect(['١٢٣٫٤', '۱۲۳٫۴', '१२३.४', '123.4'].map(plainDigits)).toEqual(Array(4).fill('123.4'))
  expect(plainDigits('٠٩ ۰۹ ०९')).toBe('09 09 09')
})
