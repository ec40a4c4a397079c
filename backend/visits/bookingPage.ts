import { type Language, sayIn } from '../language'
import { escapeHtml, pageScript, webPage } from '../server/webPage'
import { freeTimes } from './visitOf'
import { writeDay, writeHour } from './writeTime'

const BOOK = pageScript(import.meta.url, './book.js')

interface BookingPage {
  language: Language
  title: string
  /** The time of the visit, if one is booked. Without it, the page offers times to choose from. */
  bookedFor?: Date
  /** Further paragraphs, such as the person's name. */
  paragraphs?: string[]
  /** The path to which the buttons send the choice: `{ ...sentFields, time }`, or `{ ...sentFields, cancel: true }`. */
  submitTo: string
  /** What the buttons send besides the choice, such as the data by which the server finds the person. */
  sentFields?: Record<string, string>
  /** Whether the page has a button that cancels a booked visit. */
  canCancel?: boolean
}

/** Creates the HTML of a page where people book a video visit, or see the one they have booked. */
export const bookingPage = ({
  language,
  title,
  bookedFor,
  paragraphs = [],
  submitTo,
  sentFields,
  canCancel,
}: BookingPage) => {
  const say = sayIn(language)
  const timeOf = (time: Date) => `${writeDay(language, time)}, ${writeHour(language, time)}`
  const button = (label: string, choice: object) =>
    `<p><button data-to="${escapeHtml(submitTo)}" data-send="${escapeHtml(JSON.stringify({ ...sentFields, ...choice }))}">${escapeHtml(label)}</button></p>`
  const choices = () => freeTimes().map(time => button(timeOf(time), { time: time.toISOString() }))
  const texts = [...(bookedFor ? [timeOf(bookedFor)] : []), ...paragraphs]
  return webPage({
    language,
    title,
    script: BOOK,
    style:
      'button { width: 100%; padding: 12px 16px; border: 1px solid #84aac6; background: white; color: #226ead; }',
    body: `<main><h1>${escapeHtml(title)}</h1>
${texts.map(text => `<p>${escapeHtml(text)}</p>`).join('')}
${!bookedFor ? choices().join('') : ''}
${canCancel && bookedFor ? button(say('Cancel', 'Cancelar'), { cancel: true }) : ''}</main>`,
  })
}
