import type { ScreenerAnswer, WireItem } from '@zelto/wire/screeners'

const wrap = <Value>(value: Value) => ({ value })

const item = (linkId: string, type: string, text: string): WireItem => ({
  code: [],
  linkId: wrap(linkId),
  required: wrap(true),
  text: wrap(text),
  type: wrap(type),
})

interface Screener {
  id: string
  title: string
  /** The questions of each section. The keys are the titles of the sections. */
  questions: Record<string, string[]>
  /** The answers to choose from, which are the same for all questions. */
  answers: string[]
}

/** Creates a questionnaire in the format of the API, which wraps each value in an object. */
export const makeScreener = ({ id, title, questions, answers }: Screener): ScreenerAnswer => ({
  id: wrap(id),
  title: wrap(title),
  status: wrap('active'),
  item: Object.entries(questions).map(([section, texts], index) => ({
    ...item(`${index + 1}`, 'GROUP', section),
    item: texts.map((text, place) => ({
      ...item(`${index + 1}.${place + 1}`, 'CHOICE', text),
      options: { fragment: wrap('answers') },
    })),
  })),
  contained: [
    {
      valueSet: {
        id: wrap('answers'),
        immutable: wrap(true),
        compose: {
          include: [
            { concept: answers.map((text, index) => ({ code: wrap(`${index}`), display: wrap(text) })) },
          ],
        },
      },
    },
  ],
})
