import { render } from '@testing-library/react-native'
import { ZeltoContext } from '@zelto/components/context/ZeltoContext'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ReactElement } from 'react'
import { Provider } from 'react-redux'
import { type RootState } from '../store/rootReducer'
import { selectPreferredLanguage } from '../store/slices/user'
import { type Answers, answerWith } from './answers'
import { testStore } from './testStore'

/** Shows a screen as the app does, on a store of its own and with a network that answers from a table. */
export const renderScreen = (
  screen: ReactElement,
  { state, answers = {} }: { state?: Partial<RootState>; answers?: Answers } = {},
) => {
  const store = testStore(state)
  const requests = answerWith(answers)
  render(
    <Provider store={store}>
      <ZeltoContext theme={designTokens.base} locale={selectPreferredLanguage(store.getState())}>
        {screen}
      </ZeltoContext>
    </Provider>,
  )
  return { store, requests }
}
