import { TessorBody } from '@zelto/components/text/tessorText'
import { Heading4 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { iconNamed } from '@zelto/icons/iconNamed'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { createElement } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12 },
  title: { fontSize: 24, lineHeight: 30, textAlign: 'center' },
  description: { textAlign: 'center' },
})

interface Props {
  title?: ZeltoIntlMessage
  description?: ZeltoIntlMessage
  icon?: string
  style?: StyleProp<ViewStyle>
}

/** An icon with a title and a text under it. */
export const IconItem = ({ title, description, icon, style }: Props) => {
  const Icon = iconNamed(icon)
  const titleText = useMessageText(title)
  const descriptionText = useMessageText(description)
  return (
    <View style={[styles.column, style]}>
      {Icon && createElement(Icon)}
      {titleText !== '' && <Heading4 style={styles.title}>{titleText}</Heading4>}
      {descriptionText !== '' && (
        <TessorBody size={20} lineHeightMultiplier={1.4} style={styles.description}>
          {descriptionText}
        </TessorBody>
      )}
    </View>
  )
}
