import { blockMask } from './blockMask'
import { changeMasked } from './changeMasked'
import { type Mask, showMasked } from './mask'

const phone: Mask = { pattern: '999-999-9999' }
const date = blockMask({
  limits: { MM: [1, 12], dd: [1, 31], yyyy: [1900, 9999] },
  pattern: 'MM/dd/yyyy',
  parse: text => new Date(text),
  format: day => day.toLocaleDateString('en-US', { month: '2-digit', day: '2-digit', year: 'numeric' }),
})

// The cursor is the bar; "<" is backspace, ">" deletes to the right, "=" begins what the system fills in (after which the
// cursor may be anywhere), anything else is typed or pasted.
const press = (mask: Mask, shown: string, input: string) => {
  const [before = '', after = ''] = shown.split('|')
  const [, filledIn] = input.split('=')
  const typed = filledIn ?? { '<': before.slice(0, -1), '>': before }[input] ?? before + input
  const rest = filledIn ? '' : after.slice(input === '>' ? 1 : 0)
  const { text, cursor } = changeMasked(mask, {
    previous: before + after,
    typed: typed + rest,
    cursor: filledIn ? 0 : typed.length,
  })
  return `${text.slice(0, cursor)}|${text.slice(cursor)}`
}

test.each([
  ['inserts the hyphens', phone, '|', [...'1234567'], '123-456-7|'],
  ['stops at the end', phone, '415-555-0132|', ['1'], '415-555-0132|'],
  ['types over an old number', phone, '|415-555-0132', [...'6505550177'], '650-555-0177|'],
  ['also with the country code', phone, '|415-555-0132', [...'16505550177'], '650-555-0177|'],
  ['ignores a country code that is typed before it', phone, '|415-555-0132', ['1'], '|415-555-0132'],
  ['and after its first digits are deleted', phone, '415|-555-0132', [...'<<<6505550177'], '650-555-0177|'],
  ['drops a typed country code', phone, '|', [...'16505550177'], '650-555-0177|'],
  ['takes only digits', phone, '12|', ['a', '-', ' '], '12|'],
  ['takes a number however it is written', phone, '|', ['(415) 555 0132'], '415-555-0132|'],
  ['leaves out the country code', phone, '|', ['1-415-555-0132'], '415-555-0132|'],
  ['leaves it out when it completes a number', phone, '1|', ['415-555-0132'], '415-555-0132|'],
  ['fills in over another number', phone, '415-555|-0132', ['=+1 650 555 0199'], '650-555-0199|'],
  ['keeps out numbers of other countries', phone, '415-555-0132|', ['=+49 30 123456'], '415-555-0132|'],
  ['keeps out numbers that are too long', phone, '|', ['07700 900123'], '|'],
  ['deletes from the end', phone, '123-4|', ['<', '<'], '12|'],
  ['steps over a hyphen, then deletes', phone, '123-|456', ['<', '<'], '12|4-56'],
  ['deletes to the right', phone, '1|23-456', ['>'], '1|34-56'],
  ['types between equal digits', phone, '5|5', ['5', '6'], '556|-5'],

  ['inserts the slashes', date, '|', [...'03142021'], '03/14/2021|'],
  ['refuses a month over 12', date, '|', [...'13'], '1|'],
  ['refuses a month that no digit could complete', date, '|', ['2'], '|'],
  ['refuses day 00', date, '03/0|', ['0'], '03/0|'],
  ['refuses years before 1900', date, '03/14/1|', ['8'], '03/14/1|'],
  ['types over no date', date, '03/1|4/1980', ['2'], '03/1|4/1980'],
  ['nor over one without limits', { pattern: '99/99/9999' }, '03/1|4/1980', ['2'], '03/1|4/1980'],
  ['refuses a day that the month lacks', date, '|', [...'02302021'], '02/30/202|'],
  ['reads a date that is filled in', date, '12/|', ['=1980-02-29'], '02/29/1980|'],
  ['reads a date without zeros', date, '|', ['2/9/1980'], '02/09/1980|'],
  ['takes a pasted date as far as it is one', date, '|', ['12/35/2021'], '12/3|'],
  ['lets the first digits be replaced', date, '12|/05/1980', ['<', '<', '0', '7'], '07|/05/1980'],
])('%s', (_, mask, shown, inputs, expected) => {
  expect(inputs.reduce((now, input) => press(mask, now, input), shown)).toBe(expected)
})

test('typing over an old number loses no digit on a phone that is slow to show the first one', () => {
  const change = { previous: '615-555-0132', typed: '65415-555-0132', cursor: 2 }
  expect(changeMasked(phone, change)).toEqual({ text: '655-555-0132', cursor: 2 })
})

test.each([
  [phone, '1234567890', '123-456-7890'],
  [phone, '+49 30 123456', '+49 30 123456'],
  [date, '1980-02-29', '02/29/1980'],
  [date, '1979-02-29', '1979-02-29'],
])('a value is formatted only if it fits the mask: %#', (mask, value, shown) => {
  expect(showMasked(mask, value)).toBe(shown)
})
