/*
 * Tests the Quick Answers page as a whole, with a real store and prepared answers in place of the
 * server. The tests press buttons by their accessible names, and check what is on the screen, what
 * was requested and whether the modal was opened. They dispatch to the store directly where they
 * need new topics or another plan.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import * as shell from '@zelto/platform/navigation/shell'
import { type PlanDefinitionName } from '@zelto/wire/patientUser'
import { type StructuredChatTopic } from '@zelto/wire/structuredChat'
import { STRUCTURED_CHAT_MODAL_ID } from '../../../navigation/screenIds'
import { fetchStructuredChatTopicsSuccess } from '../../../store/creators/structuredChat'
import { getUserProfileSuccessGQL } from '../../../store/creators/user'
import { type Answers } from '../../../testing/answers'
import { renderScreen } from '../../../testing/renderScreen'
import { settle } from '../../../testing/settle'
import { CoachingResources } from './CoachingResources'

const topics: StructuredChatTopic[] = [
  { topic_name: 'Meter', flows: [{ flow_name: 'It does not sync', flow_code: 'sync' }] },
  { topic_name: 'Supplies', flows: [{ flow_name: 'Where is my order?', flow_code: 'order' }] },
]

/**
 * The method and path under which the prepared answers are looked up.
 */
const TOPICS = 'GET /api/v1/structured_chat/topics'

/**
 * Waits until the first load has settled, so that a test starts with the topics or the error on
 * the screen.
 */
const show = async (answers: Answers = { [TOPICS]: { topics } }) => {
  const shown = renderScreen(<CoachingResources isVisible />, { answers })
  await settle()
  return shown
}
/**
 * `getByRole` throws unless exactly one button matches, so a press also proves that the button is
 * there.
 */
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

test('one topic is open at a time, and choosing one of its questions starts the chat about it', async () => {
  const showModal = jest.spyOn(shell, 'showModal').mockResolvedValue('')
  const { store, requests } = await show()
  // The page asks for the topics twice when it mounts visible, once per effect, but only one
  // request may go out.
  expect(requests).toHaveBeenCalledTimes(1)
  press('Meter')
  press('Supplies')
  expect(screen.getAllByRole('button', { expanded: true })).toEqual([
    screen.getByRole('button', { name: 'Supplies' }),
  ])
  expect(screen.queryByText('It does not sync')).toBeNull()

  // New objects with new names, as after another load. Supplies must stay open, or the press on
  // its question below would find no button.
  const renamed = topics.map(topic => ({ ...topic, topic_name: `${topic.topic_name} and more` }))
  act(() => void store.dispatch(fetchStructuredChatTopicsSuccess(renamed)))
  expect(screen.getByText('Supplies and more')).toBeTruthy()

  // Drops the request for the topics, so that the first recorded call is the one that starts the
  // conversation.
  requests.mockClear()
  press('Where is my order?')
  await settle()
  expect(screen.queryByRole('button', { expanded: true })).toBeNull()
  expect(JSON.parse(String(requests.mock.calls[0]![1]!.body))).toEqual({ conversationTopic: 'order' })
  expect(JSON.stringify(showModal.mock.calls)).toContain(STRUCTURED_CHAT_MODAL_ID)
})

test('topics that could not be loaded can be loaded again', async () => {
  // Has no answer for the topics, so the load fails. The same object gets one later, which the
  // second try then finds.
  const answers: Answers = {}
  await show(answers)
  expect(screen.getByText('We were unable to load the chat topics')).toBeTruthy()
  answers[TOPICS] = { topics }
  press('Try Again')
  await settle()
  expect(screen.getByText('Meter')).toBeTruthy()
})

test.each([
  ['reversal', 4, true],
  [null, 4, true],
  ['diabetes-management', 2, false],
] as const)('on the plan %s there are %i support topics', async (plan, count, hasChat) => {
  const { store } = await show()
  // Stays null for the case without a plan, which must show the same as the reversal plan.
  const currentPlanDefinition = plan && { name: { value: plan as PlanDefinitionName } }
  act(() => void store.dispatch(getUserProfileSuccessGQL({ currentPlanDefinition })))
  // The link stands for the whole troubleshooting section, which is hidden on other plans.
  expect(!!screen.queryByText('View past sessions')).toBe(hasChat)
  const supportTopics = /Lab Orders|Insurance|App & Web|Supplies &/
  expect(screen.getAllByRole('button', { name: supportTopics })).toHaveLength(count)
})
