import { useTheme } from '@zelto/components/styled'
import { Base, HelperText } from '@zelto/components/text/textFamily'
import { type BiomarkerObservation } from '@zelto/utils/biomarkers'
import { capitalize } from '@zelto/utils/texts'
import { View } from 'react-native'
import { changeBetween } from './biomarkerRows'
import { ValueWithUnit } from './ValueWithUnit'

const NO_DATA = 'No Data'

interface Props {
  previousPeriod: BiomarkerObservation[]
  currentPeriod: BiomarkerObservation[]
  /** "week" */
  period: string
  unit: string
  isRiseGood: boolean
  round: (value: number) => number
}

/** How much a mean has changed, and whether that is good for the patient. */
export const ChangeSinceLastPeriod = ({
  previousPeriod,
  currentPeriod,
  period,
  unit,
  isRiseGood,
  round,
}: Props) => {
  const { textSuccessColor, textErrorColor } = useTheme()
  const change = changeBetween(previousPeriod, currentPeriod)
  if (change === undefined) return <Base>{NO_DATA}</Base>
  const isRise = change > 0
  const caption = `Since Last ${capitalize(period)}`
  return (
    <View>
      <Base>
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
