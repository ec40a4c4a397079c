import { StyleSheet } from 'react-native'
import { Screen, ScreenContainer } from 'react-native-screens'
import type { PanesProps } from '../sharedTypes'

/** Shows one of several panes. The system frees the memory of the others' views, but they keep their state. */
export const Panes = ({ panes }: PanesProps) => (
  <ScreenContainer style={StyleSheet.absoluteFill} hasTwoStates>
    {panes.map(({ key, isOpen, content }) => (
      <Screen key={key} style={StyleSheet.absoluteFill} activityState={isOpen ? 2 : 0} enabled>
        {content}
      </Screen>
    ))}
  </ScreenContainer>
)
