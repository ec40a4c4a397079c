import { render } from '@testing-library/react-native'
import { createScreenContext, ScreenContext } from '@zelto/platform/navigation/ScreenContext'
import { type ReactElement } from 'react'
import { type RootState } from '../store/rootReducer'
import { type Answers, answerWith } from './answers'
import { TestSession } from './TestSession'
import { testStore } from './testStore'

const inView = createScreenContext({ key: 'tested', name: 'TestedScreen', isVisible: true })

/** Renders a screen as the app does when it is in view, with a new store and the given answers of the back end. */
export const renderScreen = (
  screen: ReactElement,
  { state, answers = {} }: { state?: Partial<RootState>; answers?: Answers } = {},
) => {
  const store = testStore(state)
  const requests = answerWith(answers)
  render(
    <ScreenContext.Provider value={inView}>
      <TestSession>{screen}</TestSession>
    </ScreenContext.Provider>,
  )
  return { store, requests }
}
