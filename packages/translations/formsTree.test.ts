import { getMessageFromTree, getMessageOrUndefinedFromTree, messageTree, translations } from './formsTree'

const leaves = Object.values(messageTree).flatMap(branch => Object.values<Record<string, object>>(branch))

test('the tree has all paths that form schemas may name', () => {
  expect(leaves.length).toBeGreaterThanOrEqual(55)
  expect(leaves.flatMap(leaf => Object.keys(leaf)).length).toBeGreaterThanOrEqual(1125)
})

test.each<[string, unknown]>([
  ['common.forms', messageTree.common.forms],
  ['common.forms.required.defaultMessage', 'Required'],
  ['enrollment.leadCapture.passwordMinLength.defaultMessage', 'Password must be 8 characters or longer'],
  ['enrollment.aboutYou3.stroke.id', 'stroke'],
  // The server spells this one path otherwise than the app's catalog its id.
  ['enrollment.eligibility.assignmentOfBenefitConsentParagraph.id', 'assignmentOfBenefitConsentParragraph'],
  ['clinicalIntake.roviviHistory.title.defaultMessage', 'Rovivi History'],
  ['required', undefined],
  ['enrollment.aboutYou3.noneOfTheAbove', undefined],
  ['enrollment.historyInsights', undefined],
  ['common.constructor', undefined],
  ['', undefined],
])('the path %p', (path, found) => {
  expect(getMessageFromTree(path)).toBe(found)
  expect(getMessageOrUndefinedFromTree(path)).toBe(found)
})

test('what a schema leaves out names no message', () => {
  expect([undefined, null, 3, {}].map(getMessageOrUndefinedFromTree)).toEqual(Array(4).fill(undefined))
})

test('of two catalogs with the same id the later one is in the flat maps', () => {
  const ids = ['invalidWeight', 'contactSupport', 'select', 'shippingAddress', 'roviviInfo']
  expect(ids.map(id => [translations.en[id], translations.es[id]])).toEqual([
    ['Please enter a valid weight', 'Ingrese un peso válido'],
    [
      'If you need assistance, please contact support@zelto.example.',
      'Si necesita ayuda, escriba a support@zelto.example.',
    ],
    ['Select', 'Seleccione'],
    ['Shipping Address', 'Dirección de envío'],
    ['Rovivi Information', 'Información de salud'],
  ])
  expect(['emailConfirmed', 'title'].filter(id => id in translations.en)).toEqual([])
})
