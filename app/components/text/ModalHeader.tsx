import { AppText } from '@zelto/theme/AppText'
import { FontSize, FontWeight } from '@zelto/theme/fonts'
import { Space } from '@zelto/theme/space'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  block: { marginBottom: Space[5] },
  header: { ...FontWeight.semibold, fontSize: FontSize[9] },
  subheader: { fontSize: FontSize[6], marginTop: Space[2] },
})

interface Props {
  /** Stands above the texts. */
  icon?: ReactNode
  headerMessage?: MessageDescriptor
  /** Stands after the message. */
  headerText?: string
  subheaderMessage?: MessageDescriptor
  subheaderText?: string
  style?: StyleProp<ViewStyle>
}

/** The title of a modal, with a line under it. */
const ModalHeader = ({ icon, headerMessage, headerText, subheaderMessage, subheaderText, style }: Props) => (
  <View style={[styles.block, style]}>
    {icon}
    <AppText
      accessibilityRole={headerMessage || headerText ? 'header' : undefined}
      color="calciumBlue900"
      message={headerMessage}
      style={styles.header}
    >
      {headerText}
    </AppText>
    <AppText color="carbonGray700" message={subheaderMessage} style={styles.subheader}>
      {subheaderText}
    </AppText>
  </View>
)

export default ModalHeader
