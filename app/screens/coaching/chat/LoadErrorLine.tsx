/*
 * Shows a bar with the error, which `useAnnounced` also gets for screen readers, and a button that
 * calls `load` again. The error stays in place during the new attempt; only the button changes.
 */
import { useAnnounced } from '@zelto/platform/announcements'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { FontSize } from '@zelto/theme/fonts'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  line: {
    width: '100%',
    minHeight: Sizes.BTN_MIN_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space[4],
    paddingHorizontal: Sizes.GUTTER_SIZE_LARGE,
    paddingVertical: Space[2],
    backgroundColor: Colors.ironRed100,
  },
  text: { flex: 1, fontSize: FontSize[4], color: Colors.ironRed900 },
  label: { fontSize: FontSize[4], color: Colors.ironRed900, textDecorationLine: 'underline' },
})

interface Props {
  error: string
  /** Called by "Try Again". Until the promise resolves, the button is disabled. */
  load: () => Promise<void>
}

/** Shows the error of a failed load below the messages that the chat already has, with a button to try again. */
export const LoadErrorLine = ({ error, load }: Props) => {
  // Kept here and not in the store: it only covers loads that this button has started.
  const [isLoading, setIsLoading] = useState(false)
  const tryAgain = async () => {
    // Has to come before the `await`. Otherwise the button would stay enabled during the load, and
    // a second press would start another one.
    setIsLoading(true)
    await load()
    // If the new attempt has failed as well and the line is still there, this makes the button
    // ready for the next press.
    setIsLoading(false)
  }
  return (
    <View style={styles.line}>
      <AppText {...useAnnounced(error)} style={styles.text}>
        {error}
      </AppText>
      <PressTarget
        hitSlop={Space[3]}
        pressedOpacity={0.5}
        disabled={isLoading}
        onPress={() => void tryAgain()}
      >
        <AppText message={isLoading ? messages.loading : messages.tryAgain} style={styles.label} />
      </PressTarget>
    </View>
  )
}
