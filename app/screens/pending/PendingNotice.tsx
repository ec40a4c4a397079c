/*
 * Centres a notice in a column, with an optional button below it and then whatever else the caller
 * passes. It knows nothing of navigation: the caller decides by `onClose` how to close, and
 * without it no button is rendered.
 */
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { type ReactNode } from 'react'
import { StyleSheet } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'

const styles = StyleSheet.create({
  screen: { alignItems: 'stretch', justifyContent: 'center', gap: Space[6] },
  text: { textAlign: 'center' },
})

interface Props {
  /** Adds a button that closes the screen. */
  onClose?: () => void
  /**
   * Shown below the button, or directly below the text if there is none.
   */
  children?: ReactNode
}

/** Says that something isn't available yet. */
export const PendingNotice = ({ onClose, children }: Props) => (
  <ContentColumn style={styles.screen}>
    <AppText accessibilityRole="header" message={messages.notAvailableYet} style={styles.text} />
    {onClose && <AppButton type="secondary" labelMessage={messages.close} onPress={onClose} />}
    {children}
  </ContentColumn>
)
