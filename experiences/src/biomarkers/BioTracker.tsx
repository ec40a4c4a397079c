import { ProgressCircle } from '@zelto/components/progress/ProgressCircle'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { PlusIcon } from '@zelto/icons/handDrawnIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { isAndroid } from '@zelto/platform/name'
import { type ZeltoIntlMessage } from '@zelto/translations/message'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'
import { getColor, getIconPadding, getTitle, lookOf } from './biomarkerLooks'

const WIDTH = 120
const HEIGHT = 140
const LARGEST_SCALE = 1.75
/** The window that shows tiles at their smallest size. */
const SMALLEST_VIEWPORT = 360

/** A tile grows with the window, up to 210 by 245. */
export const getWidthAndHeight = (viewportSize: number): [width: number, height: number] => {
  const scale = Math.min(Math.max(viewportSize / SMALLEST_VIEWPORT, 1), LARGEST_SCALE)
  return [WIDTH * scale, HEIGHT * scale]
}

/** Of a title and a description with one line each. */
const TEXT_HEIGHT = 46

const styles = StyleSheet.create({
  tile: { alignItems: 'center', paddingBottom: 6, paddingHorizontal: 6 },
  picture: { alignItems: 'center' },
  icons: { flexDirection: 'row', alignItems: 'center' },
  title: { marginTop: 8, lineHeight: 20, textAlign: 'center', fontWeight: '600' },
  description: { textAlign: 'center', fontWeight: '400', lineHeight: 18 },
})

interface TileProps {
  /** Any name of the biomarker. */
  biomarker: string
  /** How often it is due. */
  description: ZeltoIntlMessage
  /** How many readings are due. */
  maxReadings: number
  /** The width that the tile's size depends on: that of the window by default. */
  viewportSize?: number
}

interface Props extends TileProps {
  currentReadings: number
  /** Without it the tile is disabled. */
  onPress?: () => void
  loading?: boolean
}

/** `isLocked` draws everything in grey. */
const Tile = ({
  biomarker,
  description,
  maxReadings,
  currentReadings,
  viewportSize,
  onPress,
  loading = false,
  isLocked = false,
}: Props & { isLocked?: boolean }) => {
  const theme = useTheme()
  const window = useWindowDimensions()
  // The tile also grows with the font, so that its texts keep their room.
  const [width, height] = getWidthAndHeight((viewportSize ?? window.width) * window.fontScale)
  const radius = width / 3
  const look = lookOf(biomarker)
  const color = isLocked ? theme.textBodyLightColor : getColor(biomarker, theme)
  const title = useMessageText(getTitle(biomarker))
  const frequency = useMessageText(description)
  const percent = maxReadings ? (100 * currentReadings) / maxReadings : 100
  const outOf = `/${maxReadings}`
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
        styles.tile,
        {
          width,
          minHeight: height,
          // The circles of neighbours are level, however many lines their texts have.
          paddingTop: (height - 2 * radius - TEXT_HEIGHT) / 2,
          borderWidth: theme.cardBorderThickness,
          borderColor: theme.cardBorderColor,
          borderRadius: theme.roundedContainerBorderRadius,
          backgroundColor: theme.defaultBackground,
        },
      ]}
    >
      {/* With a label of its own, the button would no longer be called what it shows. */}
      <View collapsable={false} role="img" aria-label={`${title}, ${progress}`}>
        <View aria-hidden style={styles.picture}>
          <ProgressCircle
            radius={radius}
            percent={percent}
            color={color}
            animationTime={animationDuration(1000)}
          >
            {loading ? (
              <Spinner color="black" />
            ) : (
              <>
                {look && (
                  <View style={[styles.icons, { gap: getIconPadding(biomarker, theme) }]}>
                    <PlusIcon color={color} />
                    <look.Icon color={color} secondColor={isLocked ? color : theme[look.lightColor]} />
                  </View>
                )}
                <Base maxFontSizeMultiplier={LARGEST_SCALE}>
                  {currentReadings}
                  <Text style={{ color: theme.biotrackerProgressFontColor }}>{outOf}</Text>
                </Base>
              </>
            )}
          </ProgressCircle>
          <Base
            maxFontSizeMultiplier={LARGEST_SCALE}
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
        maxFontSizeMultiplier={LARGEST_SCALE}
        style={[
          styles.description,
          { fontSize: theme.biotrackerSubtitleFontSize, color: theme.textColorSubtitle },
        ]}
      >
        {frequency}
      </Base>
    </PressTarget>
  )
}

/** How many of the readings that are due have been logged. A press is meant to open the form for the next one. */
export const BioTracker = (props: Props) => <Tile {...props} />

/** What a `BioTracker` will look like, for people who can't log readings yet. */
export const BioTrackerFacade = ({ biomarker, description, maxReadings, viewportSize }: TileProps) => (
  <Tile {...{ biomarker, description, maxReadings, viewportSize }} currentReadings={0} isLocked />
)
