import { messages, translations } from './messages'
import { getMessageFromTreeOrKey, messageTree } from './messageTree'

test('of two definitions the later one shows', () => {
  expect([messages.select.defaultMessage, translations.en.select, translations.es.select]).toEqual([
    'Select',
    'Select',
    'Seleccione',
  ])
})

test.each<[string | null | undefined, unknown]>([
  ['common.forms.required', messages.required],
  ['common.primitives.select', messageTree.common.primitives.select],
  ['common.login', messageTree.common.login],
  ['weeklySummary.insightsInfo', messages.insightsText],
  ['mg/dl', messages['mg/dl']],
  ['select', messages.select],
  ['common.forms.nothing', undefined],
  ['common.forms.required.id', undefined],
  ['constructor', undefined],
  ['common.constructor.name', undefined],
  ['__proto__', undefined],
  ['a..b', undefined],
  ['', undefined],
  [null, undefined],
  [undefined, undefined],
])('the key %p', (key, message) => {
  expect(getMessageFromTreeOrKey(key)).toBe(message)
})
