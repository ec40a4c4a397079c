import { getFontFamilyAndWeight } from '@zelto/tokens/fonts'
import { type ReactNode, type Ref } from 'react'
import { StyleSheet, type Text, type TextStyle, View } from 'react-native'
import { useTheme } from '../styled'
import { Body, Heading2 } from '../text/textFamily'
import { fontFamily } from '../text/typography'

/** Else long words wouldn't fit into a line. */
const MAX_FONT = 1.3

const styles = StyleSheet.create({
  subtitle: { marginTop: 8, marginBottom: 13 },
  centered: { textAlign: 'center' },
})

/** What takes the focus when the page shows another piece of content. */
export interface TitleProps {
  titleRef?: Ref<Text>
}

interface Props extends TitleProps {
  title: string
  subtitle?: string
  /** As for recipes and foods. */
  isCentered?: boolean
  /** The bookmark button. */
  children?: ReactNode
}

/** The title of an article, a recipe or a food, with the line below it. */
export const ContentHeader = ({ title, subtitle, isCentered = false, titleRef, children }: Props) => {
  const theme = useTheme()
  const align = isCentered && styles.centered
  const font = isCentered
    ? getFontFamilyAndWeight('Decorative', 'bold')
    : { fontFamily: fontFamily(theme, 'richtextHeading') }
  const subtitleLook = {
    fontSize: theme.articleSubheaderSize,
    fontWeight: theme.articleSubheaderWeight,
    lineHeight: theme.articleSubheaderLineHeight,
  } as TextStyle
  return (
    <View>
      <Heading2
        ref={titleRef}
        tabIndex={-1}
        maxFontSizeMultiplier={MAX_FONT}
        style={[font, { lineHeight: theme.richtextHeadingLineHeight }, align]}
      >
        {title}
      </Heading2>
      <Body style={[styles.subtitle, subtitleLook, align]}>{subtitle}</Body>
      {children}
    </View>
  )
}
