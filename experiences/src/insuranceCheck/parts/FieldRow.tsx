import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { isPhoneBrowser } from '../../insurance/isPhoneBrowser'
import { useIsV1 } from '../useIsV1'

const styles = StyleSheet.create({
  wide: { width: '100%' },
  fixed: { width: 675, maxWidth: '100%' },
  pair: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 16, rowGap: 20 },
  half: { flexGrow: 1, flexShrink: 1, flexBasis: 240, maxWidth: '100%' },
})

/** A row with one field. */
export const FieldRow = ({ children }: { children: ReactNode }) => {
  const isFixed = useIsV1() && !isPhoneBrowser
  return <View style={isFixed ? styles.fixed : styles.wide}>{children}</View>
}

/** Two fields. V1 puts them side by side if there is room, V2 always below each other. */
export const FieldPair = ({ first, second }: { first: ReactNode; second?: ReactNode }) => {
  if (useIsV1())
    return (
      <FieldRow>
        <View style={styles.pair}>
          <View style={styles.half}>{first}</View>
          {second && <View style={styles.half}>{second}</View>}
        </View>
      </FieldRow>
    )
  return (
    <>
      <FieldRow>{first}</FieldRow>
      {second && <FieldRow>{second}</FieldRow>}
    </>
  )
}
