/*
 * Checks the English and Spanish wording of times from two minutes ahead to more than a month
 * back, with the clock fixed.
 */
import { formattedRelative } from './formattedRelative'

// Months count from 0, so now is March 12, 3:30 PM.
beforeEach(() => void jest.useFakeTimers({ now: new Date(2026, 2, 12, 15, 30) }))
afterEach(() => void jest.useRealTimers())

// March 10, 10:00 PM is only 41.5 hours back, but two calendar days, hence "2 days ago".
test.each([
  [new Date(2026, 2, 12, 15, 32), 'in 2 minutes', 'en 2 minutos'],
  [new Date(2026, 2, 12, 15, 0), '30 minutes ago', 'hace 30 minutos'],
  [new Date(2026, 2, 12, 12, 30), '12:30 PM', '12:30 PM'],
  [new Date(2026, 2, 11, 19, 30), 'about 20 hours ago', 'hace alrededor de 20 horas'],
  [new Date(2026, 2, 11, 8, 0), '1 day ago — 8:00 AM', 'hace 1 día — 8:00 AM'],
  [new Date(2026, 2, 10, 22, 0), '2 days ago — 10:00 PM', 'hace 2 días — 10:00 PM'],
  [new Date(2026, 2, 10, 15, 30), '2 days ago — 3:30 PM', 'hace 2 días — 3:30 PM'],
  [new Date(2026, 2, 2, 15, 30), 'Mar 2, 2026 — 3:30 PM', '2 mar 2026 — 3:30 PM'],
  [new Date(2026, 0, 31, 15, 30), 'Jan 31, 2026', '31 ene 2026'],
])('%s', (time, english, spanish) =>
  expect([formattedRelative(time), formattedRelative(time, 'es')]).toEqual([english, spanish]),
)
