/*
 * Lets a patient enter a weight and its time, and submits them. The latest known weight is fetched
 * once the app is idle and arrives through the store, where the form compares it with the typed
 * one on "Save". A large difference leads to a dialog first, and nothing is sent by that press.
 * The entries, the marks for refused values and the sending itself come from the hook that the
 * reading forms share.
 */
import { whenIdle } from '@zelto/platform/idle'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { useEffect } from 'react'
import { fetchLatestWeight } from '../../../actions/profile/fetchLatestWeight'
import { submitWeight } from '../../../actions/readings/submitReadings'
import { ClickableElement } from '../../../analytics/elements'
import MeasurementTimeInput from '../../../components/inputs/MeasurementTimeInput'
import BiomarkerModalForm from '../../../components/layout/BiomarkerModalForm'
import { validateWeightInChangeRange as isCloseToPrevious } from '../../../readings/validators'
import { SCALES_HELP_URL } from '../../../settings'
import { useDispatch, useSelector } from '../../../store/hooks'
import { isOnReversal } from '../../../store/plans'
import { selectCurrentPlanDefinitionName } from '../../../store/slices/user'
import BiomarkerInput from '../form/BiomarkerInput'
import { HelpNote } from '../form/notes'
import { useConfirmedText } from '../form/useConfirmedText'
import { type AddBiomarkerModalProps, useReadingForm } from '../form/useReadingForm'

const SCALE_HELP = { element: ClickableElement.WeightTroubleWithScaleLink, article: SCALES_HELP_URL }

/**
 * The dialog in which the patient has to confirm a weight that differs much from the latest one, or undefined for other
 * weights.
 */
const weightWarning = (weight: string, latestWeight: number | null) => {
  // An empty field gets no dialog, because there is nothing to confirm. Neither does a weight
  // without a known latest one. With 200 as the latest, 220 returns undefined here and 220.1 gets
  // the dialog.
  if (!weight || !latestWeight || isCloseToPrevious(weight, latestWeight)) return undefined
  return {
    title: messages.confirmWeight,
    message: messages.weightConfirmationWarning,
    values: { latestWeight },
  }
}

/** The form for a weight. */
const AddWeight = (props: ScreenProps & AddBiomarkerModalProps) => {
  const { entries, change, isRefused, onPressCancel, submit, validateAndNavigate } = useReadingForm({
    kind: 'weight',
    props,
    // A function, so that the date is taken when the form asks for its entries and not when the
    // module is loaded.
    getInitialEntries: () => ({ weight: '', date: new Date() }),
  })
  const { weight, date } = entries
  const dispatch = useDispatch()
  const latestWeight = useSelector(({ latestReadings }) => latestReadings.weight)
  const plan = useSelector(selectCurrentPlanDefinitionName)
  // Typed text has to go through this `changeText` rather than directly to `change`, so that the
  // hook knows which text a confirmation belongs to.
  const { changeText, isConfirmedOrAsk } = useConfirmedText(text =>
    change({ weight: text }, { isNumber: true }),
  )
  // `void` makes the effect return undefined. React would otherwise get the promise where it
  // expects a cleanup function.
  useEffect(() => void whenIdle().then(() => dispatch(fetchLatestWeight())), [dispatch])

  const submitForm = async () => {
    // A dialog asks for the confirmation. After it, the patient presses "Save" again.
    if (!isConfirmedOrAsk(weightWarning(weight, latestWeight))) return false
    // The weight is passed on as the typed text. The limits of 50 and 600 aren't checked in this
    // component, which only learns through `isRefused` that the field has to be marked.
    return submit(submitWeight(weight, date))
  }

  return (
    <BiomarkerModalForm onSubmit={submitForm} onCancel={onPressCancel}>
      <BiomarkerInput
        icon="weight"
        message={messages.weight}
        unit="lbs"
        acceptDecimals
        // One character more than a weight has: if somebody types 200.5 behind an earlier 206.5, the form refuses 206.52.
        maxLength={6}
        autoFocus
        testID="weight-input"
        isWrong={isRefused('weight')}
        value={weight}
        openedAt={entries.openedAt}
        onChangeText={changeText}
      />
      <MeasurementTimeInput value={date} onSelectDate={time => change({ date: time })} />
      {isOnReversal(plan) && (
        <HelpNote
          message={messages.scaleIssues}
          linkMessage={messages.troubleshootingViewLink}
          testID="troubleshooting-link"
          onPress={() => validateAndNavigate(SCALE_HELP)}
        />
      )}
    </BiomarkerModalForm>
  )
}
AddWeight.options = { topBar: { visible: false } }

export default AddWeight
