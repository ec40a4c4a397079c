/*
 * Fills the screen with a video player and a close button above it. The player receives what to
 * show while loading and after an error, and decides itself when to show them. Both the button and
 * the player close through the same callback, so the owner has one place to remove the screen.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useSafeAreaInsets } from '@zelto/platform/safeArea'
import { Video, type VideoSource } from '@zelto/platform/video'
import { AppText } from '@zelto/theme/AppText'
import { CenteredActivityIndicator } from '@zelto/theme/CenteredActivityIndicator'
import { Colors } from '@zelto/theme/colors'
import { FontIcon } from '@zelto/theme/FontIcon'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { useReducer } from 'react'
import { StyleSheet, View } from 'react-native'
import AppButton from '../../components/buttons/AppButton'
import { ContentColumn } from '../../components/layout/ContentColumn'
import { UnseenHeading } from '../../components/text/UnseenHeading'

/**
 * With the `hitSlop` of 20 on each side, the close button of 40 by 40 can take touches on up to 40
 * + 2 * 20 = 80 in each direction.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.black },
  close: {
    width: 40,
    height: 40,
    margin: 2 * Sizes.GUTTER_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
  error: { justifyContent: 'center', gap: Space[6] },
})

interface Props {
  source: VideoSource
  onCloseVideo: () => void
}

/** A video over the whole screen. */
export const VideoModal = ({ source, onCloseVideo }: Props) => {
  // Applied as padding, not margin, so that the black background still reaches the screen's edges
  // while the content keeps clear of notches and system bars.
  const { top, right, bottom, left } = useSafeAreaInsets()
  const name = useMessageText(messages.video)
  const closeLabel = useMessageText(messages.close)
  // The count is the `key` of the player. A press on the retry button turns 0 into 1, so React
  // discards the failed player and mounts a fresh one with the same source. The reducer ignores
  // the press event that it may be given.
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0)
  return (
    <View
      style={[
        styles.screen,
        { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left },
      ]}
    >
      <UnseenHeading message={messages.video} />
      <PressTarget
        accessibilityLabel={closeLabel}
        hitSlop={20}
        pressedOpacity={0.7}
        onPress={onCloseVideo}
        style={styles.close}
      >
        <FontIcon name="close" size={27} />
      </PressTarget>
      <Video
        key={tries}
        name={name}
        source={source}
        onClose={onCloseVideo}
        loading={<CenteredActivityIndicator size="large" color="light" />}
        error={
          <ContentColumn style={styles.error}>
            <AppText role="alert" color="white" alignment="center" message={messages.videoNotLoaded} />
            <AppButton type="secondaryLight" labelMessage={messages.tryAgain} onPress={tryAgain} />
          </ContentColumn>
        }
      />
    </View>
  )
}
