import { SuccessDiscs } from '@zelto/components/content/SuccessDiscs'
import { TessorBody } from '@zelto/components/text/tessorText'
import { Heading4 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { iconNamed } from '@zelto/icons/iconNamed'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { NamedIcon } from './NamedIcon'

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 12 },
  // Browsers have no font for the theme's weight of 500, and take a thinner one.
  title: { fontSize: 24, lineHeight: 30, fontWeight: '600', textAlign: 'center' },
  description: { textAlign: 'center' },
})

interface Props {
  title?: ZeltoIntlMessage
  description?: ZeltoIntlMessage
  /** The name of the icon. */
  icon?: string
  /** Whether the icon has light blue discs behind it, as good news have. */
  hasDiscs?: boolean
  style?: StyleProp<ViewStyle>
}

/** An icon, with a title and a text below it. All three are optional. */
export const IconItem = ({ title, description, icon, hasDiscs = false, style }: Props) => {
  const titleText = useMessageText(title)
  const descriptionText = useMessageText(description)
  return (
    <View style={[styles.column, style]}>
      {hasDiscs && iconNamed(icon) ? (
        <SuccessDiscs size={200} drawingSize={128} hasWhiteDisc>
          <NamedIcon name={icon} />
        </SuccessDiscs>
      ) : (
        <NamedIcon name={icon} />
      )}
      {titleText !== '' && <Heading4 style={styles.title}>{titleText}</Heading4>}
      {descriptionText !== '' && (
        <TessorBody size={20} lineHeightMultiplier={1.4} style={styles.description}>
          {descriptionText}
        </TessorBody>
      )}
    </View>
  )
}
