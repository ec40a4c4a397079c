/*
 * Shows a video block as a black box with a play icon. Nothing plays here: a press only passes the
 * block's address to the handler that was given when the component was made. A block without an
 * address renders nothing, so the handler never gets an empty one.
 */
import { LargePlayIcon } from '@zelto/icons/handDrawn/contentActions'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type VideoBlock } from '@zelto/wire/content'
import { StyleSheet } from 'react-native'
import { useMessageText } from '../../text/useMessageText'

const styles = StyleSheet.create({
  box: {
    height: 250,
    marginBottom: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'black',
  },
})

/**
 * The box holds only an icon, so the label is what names it for screen readers.
 */
const VideoBox = ({ onPress }: { onPress: () => void }) => (
  <PressTarget
    accessibilityLabel={useMessageText(messages.playVideo)}
    pressedOpacity={0.7}
    onPress={onPress}
    style={styles.box}
  >
    <LargePlayIcon />
  </PressTarget>
)

/** Returns the component for the videos of an article. A press calls the handler with the video's address. */
export const VideoSerializer =
  (handler: (url: string) => void) =>
  ({ value: { url } }: { value: VideoBlock }) =>
    url ? <VideoBox onPress={() => handler(url)} /> : null
