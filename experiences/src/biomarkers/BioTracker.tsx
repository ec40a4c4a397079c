import { cardStyle } from '@zelto/components/cards/Card'
import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { isAndroid } from '@zelto/platform/name'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { getTitle } from './biomarkerLooks'
import { BiomarkerProgress } from './BiomarkerProgress'

/** The size of a tile in a window of 360 or less. */
const MIN_SIZE = { width: 120, height: 140, viewport: 360 }
const MAX_SCALE = 1.75

/** Returns the size of a tile, which grows with the window from 120 by 140 up to 210 by 245. */
export const getWidthAndHeight = (viewportSize: number): [width: number, height: number] => {
  const scale = Math.min(Math.max(viewportSize / MIN_SIZE.viewport, 1), MAX_SCALE)
  return [MIN_SIZE.width * scale, MIN_SIZE.height * scale]
}

/** The height of the title and the description if each has one line. */
const TEXT_HEIGHT = 46

interface TileProps {
  /** Any alias of the biomarker, such as "glucose_measurement". */
  biomarker: string
  /** Says how often the biomarker is due, such as "Daily". */
  description: ZeltoIntlMessage
  /** The number of readings that are due. */
  maxReadings: number
  /** The width from which the tile's size is derived. By default that of the window. */
  viewportSize?: number
}

interface Props extends TileProps {
  /** The number of readings that are logged already. */
  currentReadings: number
  /** Opens the form for the next reading. Without it, the tile is disabled. */
  onPress?: () => void
  loading?: boolean
}

const Tile = ({
  biomarker,
  description,
  maxReadings,
  currentReadings,
  viewportSize,
  onPress,
  loading = false,
  isLocked,
}: Props & { isLocked: boolean }) => {
  const theme = useTheme()
  const window = useWindowDimensions()
  // With larger letters the tile gets larger, too. Its texts would otherwise not fit.
  const [width, height] = getWidthAndHeight((viewportSize ?? window.width) * window.fontScale)
  const radius = width / 3

  const title = useMessageText(getTitle(biomarker))
  const progress = useMessageText(loading ? messages.loading : messages.actionCardProgressActionsCompleted, {
    completed: currentReadings,
    total: maxReadings,
  })
  return (
    <PressTarget
      aria-busy={loading}
      disabled={!onPress}
      onPress={onPress}
      pressedOpacity={isAndroid() ? 1 : 0.2}
      style={[
        cardStyle(theme),
        styles.tile,
        {
          width,
          minHeight: height,
          // Centres a tile whose texts have one line each. Longer texts make the tile higher only at the bottom, so that the
          // circles of neighbouring tiles stay at the same height.
          paddingTop: (height - 2 * radius - TEXT_HEIGHT) / 2,
        },
      ]}
    >
      {/* The label is on this view and not on the button, where it would also replace the description below. */}
      <View collapsable={false} role="img" aria-label={`${title}, ${progress}`}>
        <View aria-hidden style={styles.picture}>
          <BiomarkerProgress
            {...{ biomarker, currentReadings, maxReadings, loading, isLocked, radius }}
            maxFontSizeMultiplier={MAX_SCALE}
          />
          <Base
            maxFontSizeMultiplier={MAX_SCALE}
            style={[
              styles.title,
              { fontSize: theme.biotrackerTitleFontSize },
              isLocked && { color: theme.textBodyLightColor },
            ]}
          >
            {title}
          </Base>
        </View>
      </View>
      <Base
        maxFontSizeMultiplier={MAX_SCALE}
        style={[
          styles.description,
          { fontSize: theme.biotrackerSubtitleFontSize, color: theme.textColorSubtitle },
        ]}
      >
        {useMessageText(description)}
      </Base>
    </PressTarget>
  )
}

/** A tile that shows how many readings of a biomarker are logged, and how many are due. Pressing it logs the next one. */
export const BioTracker = (props: Props) => <Tile {...props} isLocked={false} />

/** A grey `BioTracker` that can't be pressed. It shows applicants what they will log once they are patients. */
export const BioTrackerFacade = ({ biomarker, description, maxReadings, viewportSize }: TileProps) => (
  <Tile {...{ biomarker, description, maxReadings, viewportSize }} currentReadings={0} isLocked />
)

const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingBottom: 6, paddingHorizontal: 6 },
  picture: { alignItems: 'center' },
  title: { marginTop: 8, lineHeight: 20, textAlign: 'center', fontWeight: '600' },
  description: { textAlign: 'center', fontWeight: '400', lineHeight: 18 },
})
