import { screen } from '@testing-library/react-native'
import { setReportSink } from '@zelto/platform/crashReporter'
import { gapsIn, textsIn } from '@zelto/utils/testing/gapsIn'
import { fetchTodaysPatientActions } from '../app/actions/patientActionsApi'
import { login } from '../app/actions/session/login'
import { graphqlClient } from '../app/api/graphqlClient'
import { graphqlClientOf } from '../app/api/graphqlLink'
import { ZeltoLaunchDarklyClient } from '../app/flags/flagClient'
import StructuredChatModal from '../app/screens/structuredChat/StructuredChatModal'
import WeeklySummaryScreen from '../app/screens/weeklySummary/WeeklySummaryScreen'
import { type LoadRow, loads } from '../app/testing/loads'
import { renderScreen } from '../app/testing/renderScreen'
import { settle } from '../app/testing/settle'
import { testStore } from '../app/testing/testStore'
import { connectApp } from './connectApp'
import { SAMPLE_PASSWORD } from './samplePeople'

beforeEach(() => {
  setReportSink(() => {})
  for (const way of ['error', 'warn'] as const) jest.spyOn(console, way).mockReturnValue()
  jest.spyOn(ZeltoLaunchDarklyClient, 'getBooleanFlagWithReason').mockResolvedValue(true)
})

/** Without this part there is nothing to load. */
const isNeeded = ([url, , least]: LoadRow, path: string) =>
  url === '/graphql' ? /^data(\.\w+)?$/.test(path) : path in Object(least)

const OPTIONS = { areItemsAlike: true, records: /a1c$|a1c_estimation$|conversation_dialog$/ }

/** Logs somebody in who has what is loaded. `run` loads it into a new store, also with another answer to the same question. */
const connect = async (name: string, [path, load, , errorOf]: LoadRow) => {
  const { store } = connectApp()
  const account = name.startsWith('an applicant') ? 'applicant' : 'reversal'
  await store.dispatch(login(`${account}@example.com`, SAMPLE_PASSWORD))
  const { auth, user } = store.getState()
  const ask = jest.mocked(fetch).getMockImplementation()!
  const own: { question?: unknown; answer?: unknown } = {}
  const run = async (broken?: unknown) => {
    const { dispatch, getState } = testStore({ auth, user })
    graphqlClientOf(auth.token, getState().config.websiteURL)
    await graphqlClient.cache.reset()
    if (name === 'a habit') await dispatch(fetchTodaysPatientActions())
    jest.mocked(fetch).mockImplementation(async (url, init) => {
      const answer = await ask(url, init)
      if (new URL(String(url)).pathname !== path) return answer
      if (broken) return init?.body === own.question ? Response.json(broken) : answer
      Object.assign(own, { question: init?.body, answer: await answer.clone().json() })
      return answer
    })
    const result = await dispatch(load)
    const { alerts: _alerts, ...state } = getState()
    return { hasFailed: result === false || !!errorOf?.(getState()), texts: textsIn([result, state]) }
  }
  const { hasFailed, texts } = await run()
  expect(hasFailed).toBe(false)
  return { user, answer: own.answer, texts, run }
}

test.each(Object.entries(loads))('%s: a gap takes nothing else away', async (name, row) => {
  const { answer, texts, run } = await connect(name, row)
  for (const { path, broken, left } of gapsIn(answer, OPTIONS)) {
    if (isNeeded(row, path)) continue
    const after = await run(broken)
    // Shorter texts are ids, which stand for several things.
    const kept = texts.filter(text => text.length > 2 && left.has(text))
    expect([path, after.hasFailed, kept.filter(text => !after.texts.includes(text))]).toEqual([
      path,
      false,
      [],
    ])
  }
})

const others = Object.fromEntries(
  ['topics', 'activities'].map(name => [`GET /api/v1/structured_chat/${name}`, { [name]: [] }]),
)

test.each([
  ['summary', WeeklySummaryScreen],
  ['Quick Answers', StructuredChatModal],
])('%s: a gap takes nothing else away from what is drawn', async (name, Screen) => {
  const row = loads[name]!
  const { user, answer } = await connect(name, row)
  const show = async (shown: unknown) => {
    renderScreen(<Screen componentId="tested" />, {
      state: { user },
      answers: { ...others, [`GET ${row[0]}`]: shown },
    })
    await settle()
    const texts = textsIn(screen.toJSON()?.children)
    screen.unmount()
    return texts
  }
  const whole = await show(answer)
  for (const { path, broken, left } of gapsIn(answer, OPTIONS)) {
    const texts = await show(broken)
    const lost = whole.filter(text => left.has(text) && !texts.includes(text))
    expect([path, lost, texts.join().match(/undefined|null|NaN/)]).toEqual([path, [], null])
  }
})
