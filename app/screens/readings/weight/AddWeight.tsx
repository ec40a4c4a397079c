import { whenIdle } from '@zelto/platform/idle'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useEffect, useState } from 'react'
import { fetchLatestWeight } from '../../../actions/profile/fetchLatestWeight'
import { submitWeight } from '../../../actions/readings/submitReadings'
import { ClickableElement } from '../../../analytics/elements'
import MeasurementTimeInput from '../../../components/inputs/MeasurementTimeInput'
import BiomarkerModalForm from '../../../components/layout/BiomarkerModalForm'
import { validateWeightInChangeRange } from '../../../readings/validators'
import { SCALES_HELP_URL } from '../../../settings'
import { useDispatch, useSelector } from '../../../store/hooks'
import { isOnReversal } from '../../../store/plans'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import BiomarkerInput from '../form/BiomarkerInput'
import { HelpNote } from '../form/notes'
import { useConfirmedText } from '../form/useConfirmedText'
import { type AddBiomarkerModalProps, useReadingForm } from '../form/useReadingForm'

const SCALE_HELP = { element: ClickableElement.WeightTroubleWithScaleLink, article: SCALES_HELP_URL }

/** Asks whether the weight is right if it is far from the latest one. */
const weightWarning = (weight: string, latestWeight: number | null) =>
  weight && latestWeight && !validateWeightInChangeRange(weight, latestWeight)
    ? {
        title: messages.confirmWeight,
        message: messages.weightConfirmationWarning,
        values: { latestWeight },
      }
    : undefined

/** The form for a weight. */
const AddWeight = (props: ScreenProps & AddBiomarkerModalProps) => {
  const { onPressCancel, submit, validateAndNavigate } = useReadingForm('weight', props)
  const dispatch = useDispatch()
  const latestWeight = useSelector(({ latestReadings }) => latestReadings.weight)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  const weight = useConfirmedText()
  const [date, setDate] = useState(() => new Date())
  useEffect(() => void whenIdle().then(() => dispatch(fetchLatestWeight())), [dispatch])

  const submitForm = async () =>
    weight.confirm(weightWarning(weight.text, latestWeight)) && submit(submitWeight(weight.text, date))

  return (
    <BiomarkerModalForm onSubmit={submitForm} onCancel={onPressCancel}>
      <BiomarkerInput
        icon="weight"
        message={messages.weight}
        unit="lbs"
        acceptDecimals
        maxLength={5}
        autoFocus
        testID="weight-input"
        value={weight.text}
        onChangeText={weight.changeText}
      />
      <MeasurementTimeInput value={date} onSelectDate={setDate} />
      {isOnReversal(plan) && (
        <HelpNote
          message={messages.scaleIssues}
          linkMessage={messages.troubleshootingViewLink}
          testID="troubleshooting-link"
          onPress={() => validateAndNavigate(SCALE_HELP, weight.text)}
        />
      )}
    </BiomarkerModalForm>
  )
}
AddWeight.options = { topBar: { visible: false } }

export default AddWeight
