import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useVersion } from '../versions'

const styles = StyleSheet.create({
  wide: { width: '100%' },
  fixed: { width: 675, maxWidth: '100%' },
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 20 },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: 240, maxWidth: '100%' },
})

/** A field in a row of its own. In the card of the newer version it is as wide as the card. */
export const FieldRow = ({ children }: { children: ReactNode }) => {
  const { isPanel } = useVersion()
  return <View style={isPanel || isPhoneBrowser ? styles.wide : styles.fixed}>{children}</View>
}

/** Two fields: below each other in the newer version, else side by side where there is room. */
export const FieldPair = ({ first, second }: { first: ReactNode; second?: ReactNode }) => {
  const { isPanel } = useVersion()
  if (isPanel)
    return (
      <>
        <FieldRow>{first}</FieldRow>
        {second && <FieldRow>{second}</FieldRow>}
      </>
    )
  return (
    <FieldRow>
      <View style={styles.pair}>
        <View style={styles.half}>{first}</View>
        {second && <View style={styles.half}>{second}</View>}
      </View>
    </FieldRow>
  )
}
