import { ProgressBar } from '@zelto/components/progress/ProgressBar'
import { useTheme } from '@zelto/components/styled'
import { Heading4 } from '@zelto/components/text/textFamily'
import { StyleSheet, View } from 'react-native'
import { calculateHeaderSizeInPixels, isHeaderTall } from './sizes'

const styles = StyleSheet.create({
  bar: {
    zIndex: 1,
    flexShrink: 0,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
  },
  title: { marginBottom: 10, textAlign: 'center' },
})

interface Props {
  title: string
  /** The number of answered questions … */
  current: number
  /** … and of all questions. */
  total: number
  /** The height of the window. In a low one the header has no title. */
  height: number
}

/** The bar above the questions: the title of the questionnaire and its progress. */
export const Header = ({ title, current, total, height }: Props) => (
  <View
    style={[
      styles.bar,
      { minHeight: calculateHeaderSizeInPixels(height), borderBottomColor: useTheme().dividerColor },
    ]}
  >
    {isHeaderTall(height) && <Heading4 style={styles.title}>{title}</Heading4>}
    {total > 0 && <ProgressBar current={current} total={total} />}
  </View>
)
