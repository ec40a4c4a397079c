import { StyleSheet } from 'react-native'
import { Screen, ScreenContainer } from 'react-native-screens'
import type { PanesProps } from './twins'

/** Several panes in one place, of which one is in sight. The system lets go of the others' memory, not of their state. */
export const Panes = ({ panes }: PanesProps) => (
  <ScreenContainer style={StyleSheet.absoluteFill} hasTwoStates>
    {panes.map(({ key, isOpen, content }) => (
      <Screen key={key} style={StyleSheet.absoluteFill} activityState={isOpen ? 2 : 0} enabled>
        {content}
      </Screen>
    ))}
  </ScreenContainer>
)
