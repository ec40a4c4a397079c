import { Children, type ReactNode, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { MIN_TOUCH_TARGET } from '../constants'

const styles = StyleSheet.create({
  side: { flexDirection: 'row', minWidth: MIN_TOUCH_TARGET },
  right: { justifyContent: 'flex-end' },
  // The margin of the page below, so that a search field in the bar ends where the page's content does.
  margin: { minWidth: 20 },
  buttons: { flexDirection: 'row', alignItems: 'center', flexShrink: 0, paddingHorizontal: 4 },
})

interface Props {
  side: 'left' | 'right'
  /** The title is only as wide as its text, and in the middle of the bar. */
  isTitleCentered: boolean
  children: ReactNode
}

/** The buttons on one side of the title in the top bar. */
export const TopBarSide = ({ side, isTitleCentered, children }: Props) => {
  const [buttonsWidth, setButtonsWidth] = useState<number>()
  // Both sides grow to the same width, which centers the title. But a long title makes neither narrower than its buttons.
  const sameWidth = {
    flexGrow: 1,
    ...(buttonsWidth !== undefined && { flexBasis: 0, minWidth: buttonsWidth }),
  }
  const isMargin = !isTitleCentered && Children.toArray(children).length === 0
  return (
    <View
      style={[
        styles.side,
        side === 'right' && styles.right,
        isTitleCentered && sameWidth,
        isMargin && styles.margin,
      ]}
    >
      <View style={styles.buttons} onLayout={({ nativeEvent }) => setButtonsWidth(nativeEvent.layout.width)}>
        {children}
      </View>
    </View>
  )
}
