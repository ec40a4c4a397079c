import { plainText } from '@zelto/components/text/plainText'
import { TessorBody } from '@zelto/components/text/tessorText'
import { Heading3, Heading4 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { isIOS, platformName } from '@zelto/platform/name'
import { designTokens } from '@zelto/tokens/designTokens'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { type ComponentProps, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { NamedIcon } from './NamedIcon'

const serif = isIOS() ? 'Georgia' : 'serif'

/** Keeps the lines of the texts short in a wide card. The title and the picture use the whole card. */
const MAX_TEXT_WIDTH = 419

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
  header: { width: '100%', maxWidth: MAX_TEXT_WIDTH, fontSize: 24, lineHeight: 34, textAlign: 'center' },
  text: { width: '100%', maxWidth: MAX_TEXT_WIDTH },
  person: { width: '100%', maxWidth: MAX_TEXT_WIDTH, fontStyle: 'italic', textAlign: 'center' },
})

/** Body text of the component library. */
const Paragraph = (props: ComponentProps<typeof TessorBody>) => (
  <TessorBody lineHeightMultiplier={1.4} {...props} />
)

/** Forms use the message `emptyString`, a single blank, where they have no text. */
const hasText = (text: ReactNode) => plainText(text).trim() !== ''

interface Props {
  title?: ZeltoIntlMessage
  picture?: ReactNode
  /** The name of an icon. */
  icon?: string
  header?: ZeltoIntlMessage
  description?: ZeltoIntlMessage
  /** The name of the person who is quoted. */
  person?: ZeltoIntlMessage
  style?: StyleProp<ViewStyle>
}

/** A card with a quotation or some information. Each part is optional. */
export const StoryCard = ({ title, picture, icon, header, description, person, style }: Props) => {
  const titleText = useMessageText(title)
  const headerText = useMessageText(header)
  const descriptionText = useMessageText(description)
  const personText = useMessageText(person)
  return (
    <View style={[styles.card, style]}>
      {hasText(titleText) && (
        // The title is large already. With the largest font of the phone, long words wouldn't fit into the card.
        <Heading3 maxFontSizeMultiplier={1.4} style={styles.title}>
          {titleText}
        </Heading3>
      )}
      {picture}
      <NamedIcon name={icon} />
      {hasText(headerText) && <Heading4 style={styles.header}>{headerText}</Heading4>}
      {hasText(descriptionText) && (
        <Paragraph size={20} style={styles.text}>
          {descriptionText}
        </Paragraph>
      )}
      {hasText(personText) && <Paragraph style={styles.person}>{personText}</Paragraph>}
    </View>
  )
}
