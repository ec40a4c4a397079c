import { ProgressCircle } from '@zelto/components/progress/ProgressCircle'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useTheme } from '@zelto/components/styled'
import { Base } from '@zelto/components/text/textFamily'
import { PlusIcon } from '@zelto/icons/handDrawnIcons'
import { animationDuration } from '@zelto/platform/animationDuration'
import { StyleSheet, Text, View } from 'react-native'
import { getColor, getIconPadding, lookOf } from './biomarkerLooks'

interface Props {
  /** Any alias of the biomarker, such as "glucose_measurement". */
  biomarker: string
  currentReadings: number
  maxReadings: number
  /** Shows a spinner in place of the icon and the numbers. */
  loading: boolean
  /** Draws everything in grey. */
  isLocked: boolean
  radius: number
  maxFontSizeMultiplier: number
}

/** A circle that fills with each logged reading. In it are the biomarker's icon and the numbers, such as "1/2". */
export const BiomarkerProgress = ({
  biomarker,
  currentReadings,
  maxReadings,
  loading,
  isLocked,
  radius,
  maxFontSizeMultiplier,
}: Props) => {
  const theme = useTheme()
  const look = lookOf(biomarker)
  const color = isLocked ? theme.textBodyLightColor : getColor(biomarker, theme)
  // If no readings are due, there is nothing left to do. More readings than due give more than 100, which `ProgressCircle`
  // draws as a full circle.
  const percent = maxReadings ? (100 * currentReadings) / maxReadings : 100
  const outOf = `/${maxReadings}`
  return (
    <ProgressCircle radius={radius} percent={percent} color={color} animationTime={animationDuration(1000)}>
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
          <Base maxFontSizeMultiplier={maxFontSizeMultiplier}>
            {currentReadings}
            <Text style={{ color: theme.biotrackerProgressFontColor }}>{outOf}</Text>
          </Base>
        </>
      )}
    </ProgressCircle>
  )
}

const styles = StyleSheet.create({ icons: { flexDirection: 'row', alignItems: 'center' } })
