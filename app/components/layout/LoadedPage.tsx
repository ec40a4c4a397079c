import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type Loaded } from '@zelto/ui-kit/hooks/useLoad'
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import ErrorOverlay from '../notices/ErrorOverlay'
import PATabLoadingOverlay from '../notices/PATabLoadingOverlay'

const styles = StyleSheet.create({ loading: { flex: 1 } })

interface Props extends Omit<Loaded<unknown>, 'data'> {
  errorMessage?: ZeltoIntlMessage
  /** What is loaded. While it is nothing, the page says how the load stands. */
  children: ReactNode
}

/** A page that has to be loaded first: a spinner, then its content, or an error with "Try Again". */
export const LoadedPage = ({ isLoading, hasFailed, tryAgain, errorMessage, children }: Props) => {
  if (children) return children
  if (hasFailed) return <ErrorOverlay message={errorMessage} onRefresh={tryAgain} />
  return (
    isLoading && (
      <View testID="loading-container" style={styles.loading}>
        <PATabLoadingOverlay />
      </View>
    )
  )
}
