import { act, render, screen } from '@testing-library/react-native'
import { registerComponents, setRoot } from '@zelto/platform/navigation'
import { ShellView } from '@zelto/platform/navigation/ShellView'
import { network, type NetworkState } from '@zelto/platform/network'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { submitWeight } from '../actions/readings/submitReadings'
import { BIOMETRICS_MESSAGES_MODAL_NAME, TODAY_SCREEN_NAME } from '../navigation/screenIds'
import { selectQueuedBiomarkerReadings } from '../store/slices/biometrics'
import { answerWith } from '../testing/answers'
import { testStore } from '../testing/testStore'
import { ProcessBiomarkerQueue } from './ProcessBiomarkerQueue'

const Messages = ({ messages }: { messages: object }) => <Text>{JSON.stringify(messages)}</Text>

test('a reading that is entered offline waits for the internet, and then its answer opens', async () => {
  const listeners: ((state: NetworkState) => void)[] = []
  jest.spyOn(network, 'onChange').mockImplementation(listener => {
    listeners.push(listener)
    return () => {}
  })
  const requests = answerWith({ 'POST /api/v1/weight': { messages: { weight: 'Two pounds less' } } })
  const store = testStore()
  registerComponents({
    [TODAY_SCREEN_NAME]: ProcessBiomarkerQueue,
    [BIOMETRICS_MESSAGES_MODAL_NAME]: Messages,
  })
  render(
    <Provider store={store}>
      <ShellView />
    </Provider>,
  )
  await act(async () => void setRoot({ root: { component: { name: TODAY_SCREEN_NAME } } }))

  await act(async () => void (await store.dispatch(submitWeight('150', new Date()))))
  expect(selectQueuedBiomarkerReadings(store.getState())).toMatchObject([
    { status: 'ERROR', hasPreviouslyFailed: false },
  ])
  expect(requests).not.toHaveBeenCalled()

  await act(async () => listeners[0]!({ type: 'wifi', isReachable: true }))
  expect(await screen.findByText(/Two pounds less/)).toBeTruthy()
  expect(selectQueuedBiomarkerReadings(store.getState())).toEqual([])
})
