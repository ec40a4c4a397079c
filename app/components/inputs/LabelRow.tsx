import { AppText } from '@zelto/theme/AppText'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { Theme } from '@zelto/theme/theme'
import { type MessageDescriptor } from '@zelto/translations/message'
import { StyleSheet, View } from 'react-native'
import InputLabel from './InputLabel'

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'flex-start',
    alignItems: 'flex-end',
  },
  // A long hint wraps to the next line instead of squeezing the label.
  label: { ...FontWeight.semibold, marginBottom: Space[2], minWidth: '50%' },
  hint: { fontSize: FontSize[5], color: Theme.inputLabelColor, marginBottom: Space[2] },
})

export interface LabelProps {
  label?: string
  /** Shown instead of `label`. */
  labelMessage?: MessageDescriptor
  /** A short text beside the label. */
  hint?: string
}

/** The label and the hint above a text field. `labelId` is the id by which the field refers to its label. */
export const LabelRow = ({ labelId, label, labelMessage, hint }: LabelProps & { labelId: string }) => {
  const hasLabel = !!(label || labelMessage)
  if (!hasLabel && !hint) return null
  return (
    <View style={styles.row}>
      {hasLabel && (
        <InputLabel nativeID={labelId} message={labelMessage} style={styles.label}>
          {label}
        </InputLabel>
      )}
      {!!hint && <AppText style={styles.hint}>{hint}</AppText>}
    </View>
  )
}
