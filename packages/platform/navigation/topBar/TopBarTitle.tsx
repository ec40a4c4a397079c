import { StyleSheet, View } from 'react-native'
import { visuallyHidden } from '../../announcements/visuallyHidden'
import { HeadingText } from '../../headings/HeadingText'
import type { ShellMessage, TitleOptions } from '../types'
import { TopBarComponent } from './TopBarComponent'

const styles = StyleSheet.create({
  text: { flexShrink: 1, textAlign: 'center' },
  component: { flex: 1 },
})

/** How many characters of the usual size fit between the buttons on a narrow phone. */
const FITTING_LENGTH = 23

/** How much a title may grow with the system's font size: up to 30 %, but a long one only as far as it still fits. */
const maxGrowth = (text: string) => Math.min(1.3, Math.max(1, FITTING_LENGTH / text.length))

interface Props {
  title: TitleOptions
  componentId: string
  /** Translates a title that is a message. Without it, the title is in English. */
  translate?: (message: ShellMessage) => string
}

/** The title in the top bar. Its text is the heading of the screen, and so the name by which screen readers call it. */
export const TopBarTitle = ({ title, componentId, translate }: Props) => {
  const { text, component, color, fontFamily, fontSize, fontWeight } = title
  const heading = typeof text === 'object' ? (translate?.(text) ?? text.defaultMessage) : text
  if (component)
    return (
      <View style={styles.component}>
        {!!heading && <HeadingText style={visuallyHidden}>{heading}</HeadingText>}
        <TopBarComponent component={component} componentId={componentId} />
      </View>
    )
  if (!heading) return null
  return (
    <HeadingText
      role="heading"
      style={[styles.text, { color, fontFamily, fontSize, fontWeight }]}
      numberOfLines={1}
      maxFontSizeMultiplier={maxGrowth(heading)}
    >
      {heading}
    </HeadingText>
  )
}
