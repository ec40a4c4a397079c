/*
 * Lays a button over the top right corner of the login screen. With `DEBUG_MODE` off, the
 * component yields false, which React draws as nothing; `!!` keeps other falsy values out of the
 * output.
 */
import { nativeConfiguration } from '@zelto/platform/configuration'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { StyleSheet } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { navigateToDebugMenu } from '../../navigation/modals'

const styles = StyleSheet.create({ corner: { position: 'absolute', top: Space[4], right: Space[4] } })

/** Opens the menu for developers. Only test builds have it. */
export const DebugMenuButton = () =>
  !!nativeConfiguration.DEBUG_MODE && (
    <AppButton
      type="secondary"
      labelMessage={messages.debugMenuButton}
      style={styles.corner}
      onPress={() => void navigateToDebugMenu()}
    />
  )
