import { Button } from '@zelto/components/buttons/Button'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { tID } from '@zelto/utils/testId'
import { type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import FooterBar from './FooterBar'
import { MAX_CONTENT_WIDTH } from './ScreenWidth'

const styles = StyleSheet.create({
  bar: { justifyContent: 'center' },
  // With large texts each button gets a line of its own.
  buttons: {
    flex: 1,
    maxWidth: MAX_CONTENT_WIDTH,
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Space[5],
    rowGap: Space[3],
  },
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
  <FooterBar style={styles.bar}>
    <View style={styles.buttons}>
      <View style={styles.cancel}>
        <Button
          intent="tertiary"
          size="medium"
          labelMessage={messages.cancel}
          testID={tID('cancel-button')}
          onPress={onCancel}
        />
      </View>
      <View style={styles.action}>{children}</View>
    </View>
  </FooterBar>
)

export default ActionBar
