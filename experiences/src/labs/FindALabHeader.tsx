/*
 * Renders the top row of the lab page and keeps no state: the caller's handler does the
 * navigation, and without a handler the button is left out rather than disabled.
 */
import { IconButton } from '@zelto/components/buttons/IconButton'
import { Row } from '@zelto/components/layout/layout'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { IconChevronLeft } from '@zelto/icons/generatedSvgIcons'
import { messages } from '@zelto/translations/enrollment'
import { StyleSheet } from 'react-native'
import { MainHeader } from '../dynamicForm/MainHeader'

/**
 * The title takes the width that the button leaves, and its right margin of 50 stays even when
 * there is no button.
 */
const styles = StyleSheet.create({
  row: { width: '100%', marginBottom: 20 },
  title: { flex: 1, marginRight: 50 },
})

/** The title of the page, with a button that goes back if there is an `onBack`. */
export const FindALabHeader = ({ onBack }: { onBack?: () => void }) => (
  <Row style={styles.row}>
    {onBack && (
      <IconButton
        appearance="minimal"
        labelMessage={messages.back}
        icon={<IconChevronLeft />}
        onPress={onBack}
      />
    )}
    <MainHeader style={styles.title}>{useMessageText(messages.getYourLabsHeader)}</MainHeader>
  </Row>
)
