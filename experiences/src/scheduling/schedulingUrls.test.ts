/*
 * Checks the links built for both types of call, the choice of the intake call's page, and the
 * filling of placeholders in a text. The links are parsed with `URL` or cut at the question mark,
 * so that parameters and page are checked separately.
 */
import { getCalendlyICURLObject } from './schedulingPages'
import { getSchedulingUrl } from './schedulingUrls'
import { replaceSubstitutions, retrieveSubstitutions } from './substitutions'

const user = {
  firstName: 'Ann Marie',
  lastName: 'O’Neil',
  usualName: '',
  primaryEmail: 'ann+1@example.com',
  primaryPhone: '415-555-0132',
}
const production = getCalendlyICURLObject('PRODUCTION')
/**
 * Any `env` but PRODUCTION, even a missing one, leads to the same pages, so these also fit the
 * cases that pass none.
 */
const staging = getCalendlyICURLObject('STAGING')
const pageOf = (options: object) =>
  getSchedulingUrl({ eventType: 'ic', user: null, ...options }).split('?')[0]

test('the service gets who comes, and each value as it is', () => {
  const visit = new URL(getSchedulingUrl({ eventType: 'cic', user }))
  expect(Object.fromEntries(visit.searchParams)).toEqual({
    name: 'Ann Marie O’Neil',
    email: 'ann+1@example.com',
    hide_gdpr_banner: '1',
  })
  // `searchParams` reads both `+` and `%20` as a space, so only the raw query shows which one was
  // written.
  expect(visit.search).toContain('name=Ann%20Marie')
  const call = new URL(getSchedulingUrl({ eventType: 'ic', user, hideEventTypeDetails: false }))
  // `a2` is the country code 1 followed by 415-555-0132 without its hyphens.
  expect([...call.searchParams]).toEqual([
    ['hide_event_type_details', '0'],
    // `firstName` only replaces a missing `usualName`, not an empty one.
    ['first_name', ''],
    ['last_name', 'O’Neil'],
    ['email', 'ann+1@example.com'],
    ['a2', '14155550132'],
    ['hide_gdpr_banner', '1'],
  ])
})

test.each([
  [
    'Spanish comes before the deployment',
    { localeString: 'es', deploymentKey: 'dtpv1' },
    staging.CALENDLY_URL_ES,
  ],
  ['people who come by themselves', { deploymentKey: 'dtpv1' }, staging.CALENDLY_URL_DTP],
  ['a page of the portal', { customUrl: 'https://book.example/a' }, 'https://book.example/a'],
  ['the standard page in its place', { customUrl: production.CALENDLY_URL }, staging.CALENDLY_URL],
  [
    'none of them in production',
    { customUrl: 'https://book.example/a', env: 'PRODUCTION' },
    production.CALENDLY_URL,
  ],
])('the page for an intake call: %s', (_name, options, expected) => {
  expect(pageOf(options)).toBe(expected)
})

test('placeholders without a value stay', () => {
  const text = '{{greeting}}, {{name}}!'
  // In a plain replacement string, `$&` would insert the matched placeholder again, while the
  // result of a replacer function is taken literally.
  expect(replaceSubstitutions(text, retrieveSubstitutions(text), { name: '$&' })).toBe('{{greeting}}, $&!')
})
