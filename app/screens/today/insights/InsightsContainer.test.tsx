/*
 * Renders the insight section of Today against a faked GraphQL endpoint, and checks what patients
 * see, what is sent and what is reported. Most tests go through `show`, which mounts
 * `InsightsContainer`, waits for its load and returns `press`. That presses a button and returns
 * the variables of the requests it caused. Answers are looked up at each request, so a test can
 * change them between presses. The last test renders `TodaysInsight` instead, with fake timers and
 * a page that can refresh.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import { type InsightAction } from '@zelto/wire/insights'
import { useReducer } from 'react'
import { Text } from 'react-native'
import { initialUserState } from '../../../store/slices/user'
import { renderScreen } from '../../../testing/renderScreen'
import { settle } from '../../../testing/settle'
import { InsightsContainer } from './InsightsContainer'
import { TodaysInsight } from './TodaysInsight'

const insight = {
  patientActionId: 'first',
  title: 'Sleep well',
  details: 'It helps your glucose.',
  ctaLink: '/glucose',
  ctaLabel: 'Log it',
  startDateUtc: '2026-03-01T09:00:00.000Z',
} as InsightAction

const reports = jest.fn()
setReportSink(reports)
// The tests share one sink, so without this the counts of one would carry over to the next.
beforeEach(() => reports.mockClear())

const answerOf = (...insightsActions: InsightAction[]) => ({ data: { actions: { insightsActions } } })
const REFUSED = { errors: [{ message: 'Not now' }] }

/** `answers` are by operation. Without one the connection is lost. */
const show = async (answers: Record<string, object>) => {
  const doneLoading = jest.fn()
  const sent: { operationName: string; variables: unknown }[] = []
  const answer = ({ body }: RequestInit) => {
    const operation = JSON.parse(body as string) as (typeof sent)[number]
    sent.push(operation)
    return answers[operation.operationName]
  }
  renderScreen(<InsightsContainer allLoaded doneLoading={doneLoading} />, {
    state: { user: { ...initialUserState, zeltoId: 'ana' } },
    answers: { 'POST /graphql': answer },
  })
  await settle()
  // Holds for a refused load too: a failure also has to tell the page that this section is done.
  expect(doneLoading).toHaveBeenCalledTimes(1)
  return {
    press: async (name: string) => {
      // Drops the requests of the load and of earlier presses. The array is emptied in place,
      // because `answer` keeps pushing to it.
      sent.length = 0
      fireEvent.press(screen.getByRole('button', { name }))
      await settle()
      return sent.map(({ variables }) => variables)
    },
  }
}

/**
 * A full card has four: the link, the two ratings and the close button.
 */
const buttons = () => screen.queryAllByRole('button').length

// Two insights still give 4 buttons, as only the first is shown. Without a label the link goes,
// which leaves 3.
test.each<[string, object, number]>([
  ['two insights', answerOf(insight, { ...insight, title: 'Walk' }), 4],
  ['no label for the link', answerOf({ ...insight, ctaLabel: null }), 3],
  ['no details', answerOf({ ...insight, details: '' }), 0],
  ['no insight', answerOf(), 0],
  ['a refusal', REFUSED, 0],
])('an answer with %s', async (_name, answer, numberOfButtons) => {
  await show({ GetInsightsActions: answer })
  expect(buttons()).toBe(numberOfButtons)
  expect(!!screen.queryByText('Sleep well')).toBe(numberOfButtons > 0)
  expect(reports).toHaveBeenCalledTimes(answer === REFUSED ? 1 : 0)
})

test('the card goes once the insight has ended', async () => {
  const answers: Record<string, object> = { GetInsightsActions: answerOf(insight) }
  const { press } = await show(answers)
  await press('Close')
  expect(reports).toHaveBeenCalledTimes(1)
  // An answer without an id doesn't count as ended either, so the card stays with its four
  // buttons.
  answers.EndAction = { data: { endAction: { patientActionId: null, endDateUtc: null } } }
  await press('Close')
  expect(buttons()).toBe(4)

  // The id is enough for the card to go, even though `endDateUtc` is null.
  answers.EndAction = { data: { endAction: { patientActionId: 'first', endDateUtc: null } } }
  const { patientActionId, startDateUtc } = insight
  expect(await press('Close')).toEqual([
    { requestData: { zeltoId: 'ana', patientActionId, startDateUtc, endDateUtc: expect.any(String) } },
  ])
  expect(buttons()).toBe(0)
})

test('a rating is sent, and reported once if that fails', async () => {
  const { press } = await show({ GetInsightsActions: answerOf(insight), MarkAction: REFUSED })
  expect(await press('Yes')).toEqual([
    {
      zeltoId: 'ana',
      patientActionId: 'first',
      entityValue: 'like',
      entityType: 'insights',
      completedOnUtc: expect.any(String),
    },
  ])
  const text = 'Error creating action completion for insight action'
  // Compares the whole list, so a second report of the same failure would break the test.
  expect(reports.mock.calls.map(([error]) => error.message)).toEqual([text])
})

test('the next day has its own insight, also after that of today was closed, and after a midnight without a line', async () => {
  // One minute before midnight in local time; month 2 is March.
  jest.useFakeTimers({ now: new Date(2026, 2, 11, 23, 59) })
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))
  const Page = () => {
    const [refreshes, refresh] = useReducer((count: number) => count + 1, 0)
    return (
      <>
        <TodaysInsight allLoaded doneLoading={() => {}} lastRefreshedAt={refreshes} />
        <Text onPress={refresh}>Refresh</Text>
      </>
    )
  }
  const refreshPage = () => {
    fireEvent.press(screen.getByText('Refresh'))
    return wait(1000)
  }
  let answer: object | undefined = answerOf(insight)
  renderScreen(<Page />, {
    state: { user: { ...initialUserState, zeltoId: 'ana' } },
    answers: {
      'POST /graphql': ({ body }: RequestInit) =>
        String(body).includes('EndAction')
          ? { data: { endAction: { patientActionId: 'first', endDateUtc: null } } }
          : answer,
    },
  })
  await wait(1000)
  fireEvent.press(screen.getByRole('button', { name: 'Close' }))
  await wait(1000)
  await refreshPage()
  expect(buttons()).toBe(0)
  // From here the connection is lost, so the load that follows the remount at midnight fails.
  answer = undefined
  // About three seconds have passed already, so this ends shortly after midnight.
  await wait(60_000)
  answer = answerOf({ ...insight, title: 'Walk' })
  expect(buttons()).toBe(0)
  // The refresh loads again only because the last load failed. The one before midnight changed
  // nothing.
  await refreshPage()
  screen.getByText('Walk')
  jest.useRealTimers()
})
