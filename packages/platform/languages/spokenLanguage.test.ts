/*
 * Checks that the first tag in English or Spanish wins, whatever its region.
 */
import { spokenLanguage } from './spokenLanguage'

test.each([
  ['es', ['es-MX', 'en-US']],
  ['en', ['en-GB', 'es']],
  ['es', ['fr-FR', 'es-419', 'en']],
  ['en', ['fr', 'est']],
  ['en', []],
])('%s for %j', (language, preferred) => {
  expect(spokenLanguage(preferred)).toBe(language)
})
