import { parse, TYPE, type MessageFormatElement } from '@formatjs/icu-messageformat-parser'
import type { MessageCatalogModule } from './catalog'
import { enrollmentCatalogs, type messages } from './enrollment'
import { formsCatalogs } from './formsCatalogs'
import { catalogs, translations } from './messages'

type MessageId = keyof typeof messages
const { en, es }: Record<string, Record<string, string>> = translations

const app = { ...catalogs, ...enrollmentCatalogs }

// Ids that two catalogs are meant to word otherwise, with the catalog whose text shows.
const DEFINED_TWICE: Record<string, string> = {
  select: 'profile',
  contactSupport: 'appAccess',
  invalidZip: 'enrollmentBase',
  invalidWeight: 'enrollmentBase',
  roviviInfo: 'basicInformation',
  goodNews: 'status',
}

// Spanish texts that are meant to lack a tag.
const PLAINER = [
  'ifNotCoveredReferral',
  'assignmentOfBenefitConsentParragraph',
  'assignmentOfBenefitConsentParagraph',
]

const KINDS: Partial<Record<TYPE, string>> = {
  [TYPE.argument]: 'argument',
  [TYPE.number]: 'number',
  [TYPE.date]: 'date',
  [TYPE.time]: 'time',
  [TYPE.select]: 'select',
  [TYPE.plural]: 'plural',
  [TYPE.tag]: 'tag',
}

/** Everything in a text that a caller gives a value for: "argument name", "tag b", "plural time". */
const slots = (elements: MessageFormatElement[]): string[] =>
  elements.flatMap(element => {
    const own = KINDS[element.type] ? [`${KINDS[element.type]} ${(element as { value: string }).value}`] : []
    if (element.type === TYPE.tag) return [...own, ...slots(element.children)]
    if (element.type === TYPE.plural || element.type === TYPE.select)
      return [...own, ...Object.values(element.options).flatMap(option => slots(option.value))]
    return own
  })

const slotsOf = (text: string) => {
  try {
    return [...new Set(slots(parse(text)))].sort().join(', ')
  } catch (error) {
    return `does not parse: ${error}`
  }
}

test('Spanish texts take the same values as the English ones', () => {
  const faults = [app, ...Object.values(formsCatalogs)].flatMap(group =>
    Object.entries<MessageCatalogModule>(group).flatMap(([name, { en, es }]) =>
      Object.entries(en)
        .filter(([id]) => !PLAINER.includes(id))
        .flatMap(([id, english]) => {
          const spanish = es[id] || english
          const [expected, found] = [slotsOf(english), slotsOf(spanish)]
          return expected !== found || expected.startsWith('does not parse')
            ? [`${name}.${id}: "${expected}" in English, "${found}" in Spanish`]
            : []
        }),
    ),
  )
  expect(faults).toEqual([])
})

test('two catalogs word an id otherwise only where that is meant', () => {
  const shown: Record<string, { name: string; text: string }> = {}
  const found: Record<string, string> = {}
  for (const [name, { en, es }] of Object.entries<MessageCatalogModule>(app))
    for (const id of Object.keys(en)) {
      const text = `${en[id]} ${es[id] || en[id]}`
      if (shown[id] && shown[id].text !== text) found[id] = name
      shown[id] = { name, text }
    }
  expect(found).toEqual(DEFINED_TWICE)
})

test('what is on hand from the start reads the same once the texts of enrollment have joined', () => {
  const start: Record<string, string> = {}
  for (const { en, es } of Object.values<MessageCatalogModule>(catalogs))
    for (const id of Object.keys(en)) start[id] = `${en[id]} ${es[id] || en[id]}`
  const changed = Object.values<MessageCatalogModule>(enrollmentCatalogs).flatMap(({ en, es }) =>
    Object.keys(en).filter(id => start[id] && start[id] !== `${en[id]} ${es[id] || en[id]}`),
  )
  expect(changed).toEqual([])
})

test.each<[text: MessageId, button: MessageId]>([
  ['addressValidationError', 'back'],
  ['addressValidationError', 'next'],
  ['confirmOrEditPhoneNumber', 'sendCode'],
  ['pleaseConfirmMobileNumberSmsVerification', 'sendCodeSmsVerification'],
  ['HIEOptOutBody', 'submit'],
  ['insuranceSMSSentDescription', 'insuranceSMSSentButton'],
  ['mustAddGeneralRovivi', 'noAdditional'],
  ['mustAddAtLeastOneOptionOrSelectNoneOfTheAbove', 'noneOfTheAbove'],
])('%p calls %p as it reads', (text, button) => {
  expect(en[text]).toContain(en[button])
  expect(es[text]).toContain(`“${es[button]}”`)
})

test.each<MessageId>([
  'highKetonesConfirmationWarning',
  'abnormalKetonesConfirmationWarning',
  'weightConfirmationWarning',
])('%p says in Spanish that the value still has to be saved', text => {
  expect(es[text]).toContain(`toque “${es.ok}” y después “${es.save}” otra vez`)
})

test('the care plan and the settings are in Spanish, except for what only developers see', () => {
  const texts = Object.entries({ ...catalogs.carePlan.es, ...catalogs.settings.es })
  expect(texts.filter(([id, text]) => !text && !id.startsWith('test'))).toEqual([])
})

// Readers took these words for something else, which is given here.
test.each<[word: RegExp, takenFor: string, catalogsWithIt?: string[]]>([
  [/Reenviar/, 'to pass on to somebody else'],
  [/Restable.*medidor/, 'to get readings back'],
  [/ referido/, 'a person', ['referral']],
  [/[Pp]roveedor(?!(es)? (de atención|médico))/, 'who supplies things'],
  [/Cesión de Beneficios/, 'to give up the insurance'],
  [/Identificación del miembro/, 'the identity card'],
  [/hasta que (yo|usted) (la )?cancele/, 'until it is paid'],
])('%p, which people take for "%s", stands in no Spanish text', (word, _, catalogsWithIt = []) => {
  const found = Object.entries<MessageCatalogModule>(app).flatMap(([name, catalog]) =>
    Object.entries(catalog.es).flatMap(([id, text]) =>
      word.test(text) && !catalogsWithIt.includes(name) ? [`${name}.${id}`] : [],
    ),
  )
  expect(found).toEqual([])
})
