// Texts need Intl.Locale, PluralRules and RelativeTimeFormat, which Hermes lacks. Other engines keep their own.
import '@formatjs/intl-getcanonicallocales/polyfill.js'
import '@formatjs/intl-locale/polyfill.js'
import '@formatjs/intl-pluralrules/polyfill.js'
import '@formatjs/intl-pluralrules/locale-data/en.js'
import '@formatjs/intl-pluralrules/locale-data/es.js'
import '@formatjs/intl-relativetimeformat/polyfill.js'
import '@formatjs/intl-relativetimeformat/locale-data/en.js'
import '@formatjs/intl-relativetimeformat/locale-data/es.js'
import { onAppStateChange } from '../appState'

const DAY_MS = 24 * 60 * 60 * 1000

// The engine remembers the offsets of the time zone, and asks the phone only for others. So after a flight it would stay
// in the old zone. This many times, all ahead, are more than it remembers: fewer leave some zones wrong for months.
onAppStateChange(() => {
  for (let index = 0; index < 40; index++) new Date(Date.now() + index * 40 * DAY_MS).getDate()
})
