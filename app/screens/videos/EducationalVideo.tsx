/*
 * Draws one video as a picture with an icon on it and the title below. Whether the video is locked
 * selects the icon, its size and the spoken label together, and also disables the press. A press
 * hands the address to the video overlay, so nothing is played inside the tile. A record without
 * an address draws nothing.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { AppText } from '@zelto/theme/AppText'
import { Colors } from '@zelto/theme/colors'
import { ICON_SVGS } from '@zelto/theme/iconMaps'
import { Sizes } from '@zelto/theme/sizes'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { IMAGE_HOST } from '@zelto/utils/imageHost'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import BackgroundImage from '../../components/pictures/BackgroundImage'
import { navigateToVideoOverlay } from '../../navigation/overlays'
import { type VideoRecord } from '../../store/slices/content'

/**
 * Also replaces an empty poster address, not just a missing one, because it is chosen with `||`.
 */
const DEFAULT_POSTER = `${IMAGE_HOST}/video-poster.jpg`

const LOCKED = {
  Icon: ICON_SVGS['icon-lock'],
  size: Sizes.EDUCATIONAL_VIDEO_LOCK_ICON_SIZE,
  label: messages.lockedVideo,
}
const OPEN = {
  Icon: ICON_SVGS['icon-play'],
  size: Sizes.EDUCATIONAL_VIDEO_PLAY_ICON_SIZE,
  label: messages.playNamedVideo,
}

/**
 * The ratio is nearly 16:9: a thumbnail 320 wide becomes about 320 / 1.777 = 180 high. The height
 * is thus known before the picture has loaded, and the list doesn't jump.
 */
const styles = StyleSheet.create({
  tile: { gap: Space[3] },
  thumbnail: {
    width: '100%',
    aspectRatio: 1.777,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Sizes.CARD_RADIUS,
    overflow: 'hidden',
    backgroundColor: Colors.carbonGray300,
  },
  // A dark background, because the icon is white, and some pictures are, too.
  icon: { padding: Space[3], borderRadius: 100, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  title: { color: Colors.calciumBlue700 },
})

/**
 * Extends the record so that a caller can spread a whole video into the props.
 */
interface Props extends VideoRecord {
  containerStyle?: StyleProp<ViewStyle>
  titleStyle?: StyleProp<TextStyle>
}

/** The preview picture and the title of a video. A press plays the video, unless it is locked. */
export const EducationalVideo = ({
  locked,
  posterUrl,
  title,
  videoUrl,
  containerStyle,
  titleStyle,
}: Props) => {
  const { Icon, size, label } = locked ? LOCKED : OPEN
  const spokenLabel = useMessageText(label, { title })
  // Has to stay below the hook above, since React needs the same hooks in each render, also when
  // the address is empty.
  if (!videoUrl) return null
  return (
    <View style={[styles.tile, containerStyle]}>
      <PressTarget
        accessibilityLabel={spokenLabel}
        disabled={locked}
        pressedOpacity={0.8}
        onPress={() => void navigateToVideoOverlay({ source: { uri: videoUrl } })}
        style={styles.thumbnail}
      >
        <BackgroundImage
          aria-hidden
          source={{ uri: posterUrl || DEFAULT_POSTER }}
          showActivityIndicator={false}
        />
        <View style={styles.icon}>
          <Icon width={size} height={size} fill={Colors.white} />
        </View>
      </PressTarget>
      <AppText bold style={[styles.title, titleStyle]}>
        {title}
      </AppText>
    </View>
  )
}
