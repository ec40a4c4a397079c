/*
 * Plays keys, pastes and autofill through `changeMasked`, and checks the text and the cursor
 * together. A field is written as one string with a bar for the cursor; `press` takes such a
 * string and returns the next, so a whole sequence of inputs can be chained. Stored values are
 * checked separately by `showMasked`.
 */
import { blockMask } from './blockMask'
import { changeMasked } from './changeMasked'
import { type Mask, showMasked } from './mask'

const phone: Mask = { pattern: '999-999-9999' }
/**
 * A block is refused as soon as no ending can save it: a month of "1" may still become 10 to 12,
 * but "13" can't fit.
 */
const date = blockMask({
  limits: { MM: [1, 12], dd: [1, 31], yyyy: [1900, 9999] },
  pattern: 'MM/dd/yyyy',
  parse: text => new Date(text),
  // Has to give exactly the form of `pattern`, with leading zeros, because a complete date is
  // valid only if it comes back unchanged.
  format: day => day.toLocaleDateString('en-US', { month: '2-digit', day: '2-digit', year: 'numeric' }),
})

// The cursor is the bar; "<" is backspace, ">" deletes to the right, "=" begins what the system fills in (after which the
// cursor may be anywhere), anything else is typed or pasted.
const press = (mask: Mask, shown: string, input: string) => {
  const [before = '', after = ''] = shown.split('|')
  const [, filledIn] = input.split('=')
  // `??` and not `||`: a backspace on the only character gives an empty text, which has to count
  // as the result.
  const typed = filledIn ?? { '<': before.slice(0, -1), '>': before }[input] ?? before + input
  // Autofill replaces the whole text, so nothing is left behind the cursor. For ">" on "1|23-456"
  // the 2 is dropped, and "13-456" goes in.
  const rest = filledIn ? '' : after.slice(input === '>' ? 1 : 0)
  const { text, cursor } = changeMasked(mask, {
    previous: before + after,
    typed: typed + rest,
    cursor: filledIn ? 0 : typed.length,
  })
  return `${text.slice(0, cursor)}|${text.slice(cursor)}`
}

// A spread string is typed key by key, while a longer string in one piece is pasted. Backspace
// twice on "123-|456" first removes only the hyphen, which the mask puts back right of the cursor,
// giving "123|-456"; the second removes the 3.
test.each([
  ['inserts the hyphens', phone, '|', [...'1234567'], '123-456-7|'],
  ['keeps a digit too many', phone, '415-555-0132|', ['1'], '41555501321|'],
  ['formats again what fits again', phone, '41555501321|', ['<'], '415-555-0132|'],
  ['replaces no digit', phone, '415|-555-0132', [...'6505550177'], '4156505550177|5550132'],
  ['keeps a number of another country', phone, '|', [...'+52 55 1234 5678'], '+52 55 1234 5678|'],
  ['also a pasted one', phone, '|', ['+52 55 1234 5678'], '+52 55 1234 5678|'],
  ['drops a typed country code', phone, '|', [...'+16505550177'], '650-555-0177|'],
  ['also before a number', phone, '|415-555-0132', ['1'], '|415-555-0132'],
  ['but no first digit of a number that lacks one', phone, '|', [...'1650555017'], '165-055-5017|'],
  ['nor that of another number', phone, '|', [...'11234567890'], '11234567890|'],
  ['takes only digits', phone, '12|', ['a', '-', ' '], '12|'],
  ['takes a number however it is written', phone, '|', ['1 (415) 555-0132'], '415-555-0132|'],
  ['fills in over another number', phone, '415-555|-0132', ['=+1 650 555 0199'], '650-555-0199|'],
  ['deletes from the end', phone, '123-4|', ['<', '<'], '12|'],
  ['steps over a hyphen, then deletes', phone, '123-|456', ['<', '<'], '12|4-56'],
  ['deletes to the right', phone, '1|23-456', ['>'], '1|34-56'],
  ['types between equal digits', phone, '5|5', ['5', '6'], '556|-5'],

  ['inserts the slashes', date, '|', [...'03142021'], '03/14/2021|'],
  ['keeps a month over 12', date, '|', [...'13022021'], '13022021|'],
  ['keeps a day that the month lacks', date, '|', [...'02302021'], '02302021|'],
  ['keeps years before 1900', date, '03/14/|', [...'0018'], '03140018|'],
  ['keeps a digit that is typed twice', date, '|', [...'10/220/2001'], '102202001|'],
  ['reads a date that is filled in', date, '12/|', ['=1980-02-29'], '02/29/1980|'],
  ['reads a date without zeros', date, '|', [' 2/9/1980'], '02/09/1980|'],
  ['keeps a pasted text that is no date', date, '|', ['12/35/2021'], '12352021|'],
  ['moves no digit when another is deleted', date, '10|/20/2001', ['<', '2'], '12|/20/2001'],
  // Otherwise a backspace on the 3 would leave 1 02 2021, which is a whole date.
  ['keeps no blanks of what is no date', date, '|', ['13 02 2021'], '13022021|'],
  ['lets the first digits be replaced', date, '12|/05/1980', ['<', '<', '0', '7'], '07|/05/1980'],
])('%s', (_, mask, shown, inputs, expected) => {
  // Each result, with its bar, is the starting point for the next input, so `expected` describes
  // only the last state.
  expect(inputs.reduce((now, input) => press(mask, now, input), shown)).toBe(expected)
})

// 1980 is a leap year and 1979 isn't, so only the first has a February 29, and the other text
// stays as it was.
test.each([
  [phone, '1234567890', '123-456-7890'],
  [phone, '+49 30 123456', '+49 30 123456'],
  [phone, '+19810123456', '981-012-3456'],
  [date, '1980-02-29', '02/29/1980'],
  [date, '1980-02-29T00:00:00', '02/29/1980'],
  [date, '1979-02-29', '1979-02-29'],
])('a value is formatted only if it fits the mask: %#', (mask, value, shown) => {
  expect(showMasked(mask, value)).toBe(shown)
})
