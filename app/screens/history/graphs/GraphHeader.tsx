import { AppText } from '@zelto/theme/AppText'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { memo } from 'react'
import { StyleSheet } from 'react-native'

const styles = StyleSheet.create({
  header: { marginBottom: Space[3], marginLeft: Sizes.GUTTER_SIZE },
})

export const GraphHeader = memo(({ title, unit }: { title: MessageDescriptor; unit?: MessageDescriptor }) => (
  <AppText type="h1" color="calciumBlue900" message={title} style={styles.header}>
    {unit && (
      <>
        {' '}
        <AppText size={5} color="carbonGray700" message={unit} />
      </>
    )}
  </AppText>
))
