import { type Language, sayIn } from '../language'
import { escapeHtml, pageScript, webPage } from '../server/webPage'
import { freeTimes } from './visitOf'
import { writeDay, writeHour } from './writeTime'

const BOOK = pageScript(import.meta.url, './book.js')

interface BookingPage {
  language: Language
  title: string
  /** When the visit is, if there is one. */
  bookedFor?: Date
  /** What the person has to know, or to check. */
  texts?: string[]
  /** Where the buttons send the time that was chosen, as `{...who, time}`. Without it there are none. */
  to?: string
  who?: Record<string, string>
  /** Whether a visit that is booked can be given up here. */
  canCancel?: boolean
}

/** A page at which a visit is booked. */
export const bookingPage = ({ language, title, bookedFor, texts = [], to, who, canCancel }: BookingPage) => {
  const say = sayIn(language)
  const timeOf = (time: Date) => `${writeDay(language, time)}, ${writeHour(language, time)}`
  const button = (label: string, more: object) =>
    `<p><button data-to="${escapeHtml(to!)}" data-send="${escapeHtml(JSON.stringify({ ...who, ...more }))}">${escapeHtml(label)}</button></p>`
  const choices = () => freeTimes().map(time => button(timeOf(time), { time: time.toISOString() }))
  const paragraphs = [...(bookedFor ? [timeOf(bookedFor)] : []), ...texts].map(
    text => `<p>${escapeHtml(text)}</p>`,
  )
  return webPage({
    language,
    title,
    script: BOOK,
    style:
      'button { width: 100%; padding: 12px 16px; border: 1px solid #84aac6; background: white; color: #226ead; }',
    body: `<main><h1>${escapeHtml(title)}</h1>
${paragraphs.join('')}
${to && !bookedFor ? choices().join('') : ''}
${canCancel && bookedFor ? button(say('Cancel', 'Cancelar'), { cancel: true }) : ''}</main>`,
  })
}
