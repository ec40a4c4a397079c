import type { HistoryAnswer } from '@zelto/wire/history'
import { languageOf } from '../language'
import { dayOf, latestFirst, readingsOf } from '../readings/storedReadings'
import type { Feature } from '../server/Feature'
import { HttpError } from '../server/HttpError'
import { siteOf } from '../server/siteOf'
import { toHistoryEntry } from './toHistoryEntry'

/** All readings, grouped by day. Each page has a link to the page with the days before. */
export const history: Feature = {
  addRoutes: (app, { requirePerson }) => {
    app.get('/api/v1/history', async (request): Promise<HistoryAnswer> => {
      const person = requirePerson(request)
      const { limit = '14', before } = request.query as { limit?: string; before?: string }
      if (!/^[1-9]\d?$/.test(limit)) throw new HttpError(400, 'The limit is a number of days up to 99.')

      const readings = latestFirst(readingsOf(person))
      const days = [...new Set(readings.map(dayOf))].sort().reverse()
      const remainingDays = days.filter(day => !before || day < before)
      const page = remainingDays.slice(0, Number(limit))
      const hasNextPage = remainingDays.length > page.length
      const entriesOn = (day: string) =>
        readings
          .filter(reading => dayOf(reading) === day)
          .map(reading => toHistoryEntry(reading, languageOf(person)))
      return {
        data: page.map(day => ({ [day]: entriesOn(day) })),
        next: hasNextPage ? `${siteOf(request)}/api/v1/history?limit=${limit}&before=${page.at(-1)}` : null,
      }
    })
  },
}
