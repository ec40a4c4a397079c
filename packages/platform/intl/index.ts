import { onAppStateChange } from '../appState'
import { PluralRules } from './PluralRules'

// `react-intl` needs it, and the JavaScript engine of phones has none.
if (!Intl.PluralRules) Object.assign(Intl, { PluralRules })

const DAY_MS = 24 * 60 * 60 * 1000

// The engine caches the offsets of the phone's time zone for ranges of dates, and only asks the phone about others. So after a
// flight it would go on using the old time zone. Asking for 40 distant dates replaces all that it has cached. With fewer, some
// time zones stayed wrong for months.
onAppStateChange(() => {
  for (let index = 0; index < 40; index++) new Date(Date.now() + index * 40 * DAY_MS).getDate()
})
