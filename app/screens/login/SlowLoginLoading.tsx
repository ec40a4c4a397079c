/*
 * Shows a spinner, the seconds left, an explanation and a button that opens the website over the
 * app. The countdown is only a display: reaching zero neither ends the login attempt nor closes
 * the screen, which is up to the code that opened it.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { navigateToInAppWebBrowserOverlay } from '../../navigation/overlays'
import { PATIENT_WEBSITE_URL } from '../../settings'

/** The last attempt of a slow login may take this long. */
const COUNTDOWN_S = 60

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: Space[6] },
  text: { textAlign: 'center' },
})

/** Counts down the seconds of the last login attempt, and offers the website instead. */
export const SlowLoginLoading = () => {
  const [secondsLeft, setSecondsLeft] = useState(COUNTDOWN_S)
  useEffect(() => {
    // The effect runs once, so it must work from `left`; `secondsLeft` would stay 60 in here and
    // the display would stop at 59. At 0 the timer goes on, but the value stays 0.
    const timer = setInterval(() => setSecondsLeft(left => Math.max(0, left - 1)), 1000)
    return () => clearInterval(timer)
  }, [])
  return (
    <ContentColumn style={styles.screen}>
      <ActivityIndicator aria-hidden size="large" color={Theme.slowLoadingColor} />
      <AppText type="h1">{useMessageText(messages.slowLoginCountdown, { seconds: secondsLeft })}</AppText>
      <AppText message={messages.slowLoginLoading} style={styles.text} />
      <AppButton
        type="secondary"
        labelMessage={messages.visitWebsite}
        onPress={() => void navigateToInAppWebBrowserOverlay({ uri: PATIENT_WEBSITE_URL })}
      />
    </ContentColumn>
  )
}
