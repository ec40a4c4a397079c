import { onAppStateChange } from '../appState'
import { PluralRules } from './PluralRules'

// Phones have none, and react-intl asks for them.
if (!Intl.PluralRules) Object.assign(Intl, { PluralRules })

const DAY_MS = 24 * 60 * 60 * 1000

// The engine remembers the offsets of the time zone, and asks the phone only for others. So after a flight it would stay
// in the old zone. This many times, all ahead, are more than it remembers: fewer leave some zones wrong for months.
onAppStateChange(() => {
  for (let index = 0; index < 40; index++) new Date(Date.now() + index * 40 * DAY_MS).getDate()
})
