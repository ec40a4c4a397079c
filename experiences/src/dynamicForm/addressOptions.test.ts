/*
 * Checks which address `suggestedOption` offers for a typed address and a reply, above all what
 * becomes of the second line. Both tests use the typed address as the reply's `original` too, and
 * look at the resulting form fields or at whether there is an option at all.
 */
import { suggestedOption } from './addressOptions'

const address = (address_1: string, address_2: string, postal_code = '97210') => ({
  address_1,
  address_2,
  city: 'Portland',
  province: 'OR',
  postal_code,
})

// In the third row "4b" ends both the typed second line and the suggested first line, which has
// grown from 3 words to 5, so the line counts as moved. In the fourth row "e" matches too, but
// both first lines have 4 words, so "Apt E" is kept.
test.each([
  ['is left out', ['12 Mill Street', 'Apt 4B'], ['12 MILL ST', ''], 'Apt 4B'],
  ['is spelled otherwise', ['12 Mill Street', 'Apt 4B'], ['12 MILL ST', '# 4B'], '# 4B'],
  ['has moved to the first', ['12 Mill Street', '#4B'], ['12 MILL ST APT 4B', ''], ''],
  ['ends like the first', ['12 Mill Street E', 'Apt E'], ['12 MILL ST E', ''], 'Apt E'],
  ['ends like the shortened first', ['12 Mill Street East', 'Apt E'], ['12 MILL ST E', ''], 'Apt E'],
  ['was empty', ['12 Mill Street', ''], ['12 MILL ST', ''], ''],
])('a suggested address whose second line %s', (_, typed, suggestion, secondLine) => {
  const entered = address(typed[0]!, typed[1]!)
  const suggested = address(suggestion[0]!, suggestion[1]!, '97210-1234')
  expect(suggestedOption({ original: entered, suggested }, entered, 'shipping')?.data).toEqual({
    shippingAddress1: suggestion[0],
    shippingAddress2: secondLine,
    shippingCity: 'Portland',
    shippingState: 'OR',
    shippingZip: '97210',
  })
})

// The second line is added again and "972101234" is cut to "97210". After that nothing differs
// from the typed address.
test('an address without its second line and with a longer ZIP code is no suggestion', () => {
  const entered = address('12 Mill Street', 'Apt 4B')
  const suggested = address('12 Mill Street', '', '972101234')
  expect(suggestedOption({ original: entered, suggested }, entered, 'home')).toBeUndefined()
})
