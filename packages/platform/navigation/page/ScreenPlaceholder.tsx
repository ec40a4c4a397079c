import { useEffect, useState } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { failedComponents, retryComponent } from '../loadComponent'
import { NotLoadedPage } from './NotLoadedPage'

const styles = StyleSheet.create({ center: { flex: 1, alignItems: 'center', justifyContent: 'center' } })

/** Most code arrives before that, and then a spinner would only flash up. */
const SPINNER_DELAY_MS = 400

const Spinner = () => {
  const [isVisible, setVisible] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => setVisible(true), SPINNER_DELAY_MS)
    return () => clearTimeout(timer)
  }, [])
  return <View style={styles.center}>{isVisible && <ActivityIndicator size="large" />}</View>
}

/** Fills a page while the code of its screen is loading, or after that has failed. */
export const ScreenPlaceholder = ({ name }: { name: string }) =>
  failedComponents.use().includes(name) ? (
    <NotLoadedPage onTryAgain={() => void retryComponent(name)} />
  ) : (
    <Spinner />
  )
