import { plainText } from '@zelto/components/text/plainText'
import { TessorBody } from '@zelto/components/text/tessorText'
import { Heading3, Heading4 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { iconNamed } from '@zelto/icons/iconNamed'
import { isIOS, platformName } from '@zelto/platform/name'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { createElement, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

const serif = isIOS() ? 'Georgia' : 'serif'

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    alignItems: 'center',
    gap: 16,
    width: '100%',
    maxWidth: 515,
    padding: 24,
    borderWidth: 1,
    borderColor: designTokens.primitives.color.carbonGray300,
    borderRadius: 10,
  },
  title: {
    width: '100%',
    fontFamily: platformName === 'web' ? '"Chronicle Display", Georgia, serif' : serif,
    fontSize: 36,
    fontWeight: '400',
    lineHeight: 40,
    textAlign: 'center',
  },
  header: { width: '100%', maxWidth: 419, fontSize: 24, lineHeight: 34, textAlign: 'center' },
  text: { width: '100%', maxWidth: 419 },
  person: { width: '100%', maxWidth: 419, fontStyle: 'italic', textAlign: 'center' },
})

/** Schemas write a single blank where they have no text. */
const hasWords = (text: ReactNode) => plainText(text).trim() !== ''

interface Props {
  title?: ZeltoIntlMessage
  picture?: ReactNode
  icon?: string
  header?: ZeltoIntlMessage
  description?: ZeltoIntlMessage
  /** Whose words these are. */
  person?: ZeltoIntlMessage
  style?: StyleProp<ViewStyle>
}

/** A card that tells of somebody or something. What is empty is left out. */
export const StoryCard = ({ title, picture, icon, header, description, person, style }: Props) => {
  const Icon = iconNamed(icon)
  const titleText = useMessageText(title)
  const headerText = useMessageText(header)
  const descriptionText = useMessageText(description)
  const personText = useMessageText(person)
  return (
    <View style={[styles.card, style]}>
      {hasWords(titleText) && (
        // Long words have to fit into the card.
        <Heading3 maxFontSizeMultiplier={1.4} style={styles.title}>
          {titleText}
        </Heading3>
      )}
      {picture}
      {Icon && createElement(Icon)}
      {hasWords(headerText) && <Heading4 style={styles.header}>{headerText}</Heading4>}
      {hasWords(descriptionText) && (
        <TessorBody size={20} lineHeightMultiplier={1.4} style={styles.text}>
          {descriptionText}
        </TessorBody>
      )}
      {hasWords(personText) && (
        <TessorBody lineHeightMultiplier={1.4} style={styles.person}>
          {personText}
        </TessorBody>
      )}
    </View>
  )
}
