import { Button } from '@zelto/components/buttons/Button'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { ButtonBar } from './ButtonBar'

/** Any larger, the two labels wouldn't fit into one line of a narrow phone in Spanish. */
export const MAX_ACTION_SCALE = 1.4

const styles = StyleSheet.create({
  // Buttons with longer labels get a line each.
  buttons: { flexWrap: 'wrap', columnGap: Space[5], rowGap: Space[3] },
  cancel: { flexGrow: 2 },
  action: { flexGrow: 3 },
})

interface Props {
  onCancel: () => void
  /** The button for what the modal is there for. With the width "wide" it would always take a line of its own. */
  children: ReactElement
}

/** The bar at the bottom of a modal, which can also be cancelled. */
const ActionBar = ({ onCancel, children }: Props) => (
  <ButtonBar style={styles.buttons}>
    <View style={styles.cancel}>
      <Button
        intent="tertiary"
        size="medium"
        labelMessage={messages.cancel}
        maxFontSizeMultiplier={MAX_ACTION_SCALE}
        testID={tID('cancel-button')}
        onPress={onCancel}
      />
    </View>
    <View style={styles.action}>{children}</View>
  </ButtonBar>
)

export default ActionBar
