import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { navigateToInAppWebBrowserOverlay } from '../../navigation/overlays'
import { PATIENT_WEBSITE_URL } from '../../settings'

const PATIENCE_S = 60

const styles = StyleSheet.create({
  screen: { alignItems: 'center', justifyContent: 'center', gap: Space[6] },
  text: { textAlign: 'center' },
})

const slowLoginLoading = {
  id: 'slowLoginLoading',
  defaultMessage:
    'Seems things are a bit slow today. You should maybe try a different internet connection, or the Zelto website.',
}
const visitWebsite = { id: 'visitWebsite', defaultMessage: 'Open Zelto website' }

export const SlowLoginLoading = () => {
  const [secondsLeft, setSecondsLeft] = useState(PATIENCE_S)
  useEffect(() => {
    const timer = setInterval(() => setSecondsLeft(left => Math.max(0, left - 1)), 1000)
    return () => clearInterval(timer)
  }, [])
  return (
    <ContentColumn style={styles.screen}>
      <ActivityIndicator size="large" color={Theme.slowLoadingColor} />
      <AppText type="h1">{`Loading (${secondsLeft})`}</AppText>
      <AppText message={slowLoginLoading} style={styles.text} />
      <AppButton
        type="secondary"
        labelMessage={visitWebsite}
        onPress={() => void navigateToInAppWebBrowserOverlay({ uri: PATIENT_WEBSITE_URL })}
      />
    </ContentColumn>
  )
}
