import { TooltipArrowIcon } from '@zelto/icons/svgIconsIndex'
import { useEscapeKey } from '@zelto/platform/escapeKey'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { TableText } from './tableText'

const COLOR = 'rgba(0, 0, 0, 0.8)'

const styles = StyleSheet.create({
  place: { position: 'absolute', top: '100%', left: 0, right: 0, alignItems: 'center', zIndex: 1 },
  arrow: { width: 14, height: 7 },
  box: { padding: 8, borderRadius: 4, backgroundColor: COLOR },
  text: { color: 'white', textAlign: 'center' },
})

/** Says whether staff have typed in a report or a laboratory has sent it. */
export const originText = (isTranscribed: boolean) =>
  isTranscribed ? 'Manually Transcribed' : 'Electronically Imported'

interface Props {
  transcribed: boolean
  /** Called when the person presses Escape. */
  close: () => void
}

/** The tooltip below the header of a column. */
export const DisplayPopover = ({ transcribed, close }: Props) => {
  useEscapeKey(close)
  return (
    // Hidden from screen readers, because `TooltipArea` has the same text as its label.
    <View aria-hidden pointerEvents="none" style={styles.place}>
      <TooltipArrowIcon color={COLOR} style={styles.arrow} />
      <View style={[styles.box, { width: 110 * useWindowDimensions().fontScale }]}>
        <TableText style={styles.text}>{originText(transcribed)}</TableText>
      </View>
    </View>
  )
}
