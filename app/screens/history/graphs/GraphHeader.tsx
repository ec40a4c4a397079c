/*
 * Renders the title of a graph and, if there is one, its unit in smaller grey text on the same
 * baseline.
 */
import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'

/**
 * With `wrap`, a unit that doesn't fit beside a long title moves to the next line.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: 6,
    marginBottom: Space[3],
    marginHorizontal: Sizes.GUTTER_SIZE_LARGE,
  },
})

export const GraphHeader = memo(({ title, unit }: { title: MessageDescriptor; unit?: MessageDescriptor }) => (
  <View style={styles.header}>
    <AppText type="h3" message={title} />
    {unit && <AppText size={5} color="carbonGray700" message={unit} />}
  </View>
))
