import { useTheme } from '@zelto/components/styled'
import { Base, HelperText } from '@zelto/components/text/textFamily'
import { type BiomarkerObservation } from '@zelto/utils/biomarkers'
import { capitalize } from '@zelto/utils/texts'
import { View } from 'react-native'
import { getChange } from './biomarkerRows'
import { ValueWithUnit } from './ValueWithUnit'

const NO_DATA = 'No Data'

interface Props {
  previousPeriod: BiomarkerObservation[]
  currentPeriod: BiomarkerObservation[]
  /** The name of the period in the caption, such as "week". */
  period: string
  unit: string
  /** Whether a rise is good for the patient. The arrow is then green, and otherwise red. */
  isRiseGood: boolean
  round: (value: number) => number
}

/**
 * Shows how much the average of a biomarker has changed, with an arrow whose colour says whether that is good for the
 * patient.
 */
export const ChangeSinceLastPeriod = ({
  previousPeriod,
  currentPeriod,
  period,
  unit,
  isRiseGood,
  round,
}: Props) => {
  const { textSuccessColor, textErrorColor } = useTheme()
  const change = getChange(previousPeriod, currentPeriod)
  if (change === undefined) return <Base>{NO_DATA}</Base>
  const isRise = change > 0
  const caption = `Since Last ${capitalize(period)}`
  return (
    <View>
      <Base>
        {/* By the change before rounding, so that an arrow may also be beside a 0. */}
        {change !== 0 && (
          <Base style={{ color: isRise === isRiseGood ? textSuccessColor : textErrorColor }}>
            {isRise ? '▴ ' : '▾ '}
          </Base>
        )}
        <ValueWithUnit value={round(change)} unit={unit} />
      </Base>
      <HelperText>{caption}</HelperText>
    </View>
  )
}
