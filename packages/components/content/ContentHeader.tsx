import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type ReactNode, type Ref } from 'react'
import { StyleSheet, type Text, type TextStyle, View } from 'react-native'
import { useTheme } from '../styled'
import { Body, Heading2 } from '../text/textFamily'
import { fontFamily } from '../text/typography'

/** Titles grow less with the phone's font size than other texts, so that long words fit into a line. */
const MAX_FONT_GROWTH = 1.3
/** So that a subtitle always stays smaller than its title. */
const MAX_SUBTITLE_GROWTH = 1.6

const styles = StyleSheet.create({
  subtitle: { marginTop: 8, marginBottom: 13 },
  centered: { textAlign: 'center' },
})

export interface TitleProps {
  /** The title, to which a page moves the focus when it shows another piece of content. */
  titleRef?: Ref<Text>
}

interface Props extends TitleProps {
  title: string
  subtitle?: string
  /** Set for recipes and foods, whose title also has a decorative font. */
  isCentered?: boolean
  /** The bookmark button. */
  children?: ReactNode
}

/** The title of an article, a recipe or a food, with the subtitle and the bookmark button below it. */
export const ContentHeader = ({ title, subtitle, isCentered = false, titleRef, children }: Props) => {
  const theme = useTheme()
  const alignment = isCentered && styles.centered
  const font = isCentered
    ? getFontFamilyAndWeight('Decorative', 'bold')
    : { fontFamily: fontFamily(theme, 'richtextHeading') }
  const subtitleStyle = {
    fontSize: theme.articleSubheaderSize,
    fontWeight: theme.articleSubheaderWeight,
    lineHeight: theme.articleSubheaderLineHeight,
  } as TextStyle
  return (
    <View>
      <Heading2
        ref={titleRef}
        tabIndex={-1}
        maxFontSizeMultiplier={MAX_FONT_GROWTH}
        style={[font, { lineHeight: theme.richtextHeadingLineHeight }, alignment]}
      >
        {title}
      </Heading2>
      <Body maxFontSizeMultiplier={MAX_SUBTITLE_GROWTH} style={[styles.subtitle, subtitleStyle, alignment]}>
        {subtitle}
      </Body>
      {children}
    </View>
  )
}
