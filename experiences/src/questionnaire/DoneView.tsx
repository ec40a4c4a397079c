/*
 * Shows a checkmark, the thanks and the emergency note, centred in a view of a given height. The
 * parent passes the same body height as to the question list and the spinner, so the thanks take
 * about the room that those had. Nothing in here closes the view, as it takes no callback for
 * that.
 */
import { SuccessDiscs } from '@zelto/components/content/SuccessDiscs'
import { AnimatedHeight } from '@zelto/components/progress/AnimatedHeight'
import { useTheme } from '@zelto/components/styled'
import { BodyLight, Heading2 } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { CheckmarkIcon } from '@zelto/icons/handDrawn/marks'
import { useAnnounced } from '@zelto/platform/announcements'
import { messages } from '@zelto/translations/messages'
import { StyleSheet, View } from 'react-native'
import { Urgency } from './Urgency'

const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 16 },
  thanks: { marginTop: 10 },
  text: { margin: 5, textAlign: 'center' },
})

/** Thanks the patient for the answers. A screen reader says the title as soon as the view appears. */
export const DoneView = ({ height }: { height: number }) => {
  const { textHelperTextColor } = useTheme()
  // Both limits are equal, so the height has no range to move in. The content takes at least 85%
  // of it, for example 170 of 200 pixels, and centres itself within that.
  return (
    <AnimatedHeight minHeight={height} maxHeight={height}>
      <View
        {...useAnnounced(useMessageText(messages.screenerThanks))}
        style={[styles.column, { minHeight: 0.85 * height }]}
      >
        <SuccessDiscs size={168} drawingSize={84} hasWhiteDisc>
          <CheckmarkIcon width={48} height={48} />
        </SuccessDiscs>
        <Heading2 message={messages.screenerThanks} style={styles.thanks} />
        <BodyLight
          message={messages.DONE_VIEW_DEFAULT_SUBTEXT}
          style={[styles.text, { color: textHelperTextColor }]}
        />
        <Urgency />
      </View>
    </AnimatedHeight>
  )
}
