import { marketing } from '@zelto/platform/marketing'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { useCallback } from 'react'
import { submitGlucose } from '../../../actions/readings/submitReadings'
import { ClickableElement } from '../../../analytics/elements'
import MeasurementTimeInput from '../../../components/inputs/MeasurementTimeInput'
import { RadioGroup } from '../../../components/inputs/optionGroups'
import BiomarkerModalForm from '../../../components/layout/BiomarkerModalForm'
import { checkGlucoseValue, isWholeGlucose } from '../../../readings/checks'
import { GLUCOSE_MEASUREMENT_TIMES, mayBeFasting } from '../../../readings/glucoseMeasurementTimes'
import { READING_LIMITS } from '../../../readings/limits'
import { dangerOfGlucose } from '../../../readings/QueuedReading'
import { METERS_HELP_URL } from '../../../settings'
import BiomarkerInput from '../form/BiomarkerInput'
import { HelpNote } from '../form/notes'
import { type AddBiomarkerModalProps, useReadingForm } from '../form/useReadingForm'

/** The name of the event by which the marketing service learns that the patient has logged a glucose reading. */
export const BRAZE_BIOMARKER_LOGGED = 'biomarker_glucose_logged'

const METER_HELP = { element: ClickableElement.GlucoseHavingTroubleWithMeterLink, article: METERS_HELP_URL }

/** In mg/dl. A lower value has to be confirmed. */
const LOWEST_USUAL_GLUCOSE = 20

/** Asks whether a very low value is right. Resolves once the patient has answered. */
const confirmGlucose = () =>
  new Promise<boolean>(resolve => {
    const askForCorrection = () =>
      showDialog({
        title: messages.confirmGlucose,
        message: messages.glucoseReviseWarning,
        buttons: [{ label: messages.gotIt, onPress: () => resolve(false) }],
      })
    showDialog({
      title: messages.confirmGlucose,
      message: messages.glucoseConfirmationWarning,
      buttons: [
        { label: messages.no, onPress: askForCorrection },
        { label: messages.yes, onPress: () => resolve(true) },
      ],
    })
  })

/**
 * The type with which the form opens: the one that its opener names. None if that is unknown, because a link may name anything,
 * or if it is too late for it: the reminder of a fasting reading may be pressed in the evening.
 */
const getInitialType = (named: string | null | undefined) => {
  if (named === 'FASTING' && !mayBeFasting()) return undefined
  return GLUCOSE_MEASUREMENT_TIMES.find(({ value }) => value === named)?.value
}

/** The form for a glucose reading. */
const AddGlucose = (props: ScreenProps & AddBiomarkerModalProps) => {
  const { entries, change, isRefused, onPressCancel, submit, validateAndNavigate } = useReadingForm({
    kind: 'glucose',
    props,
    getInitialEntries: () => ({
      glucose: '',
      date: new Date(),
      measurementTime: getInitialType(props.measurementTime),
    }),
  })
  const { glucose, date, measurementTime } = entries
  const selectDate = useCallback((time: Date) => change({ date: time }), [change])
  const selectType = useCallback(
    (type: typeof measurementTime) => change({ measurementTime: type }),
    [change],
  )

  const submitForm = async () => {
    // Any other number with a point isn't in mg/dl, and `submitGlucose` refuses it.
    const isVeryLow = isWholeGlucose(glucose) && Number(glucose) < LOWEST_USUAL_GLUCOSE
    if (isVeryLow && !(await confirmGlucose())) return false

    // Some people type 0 for "LO", or hit the point beside the 0 of 10. That is the value that the form names for it.
    const confirmedGlucose = isVeryLow ? String(Number(glucose) || READING_LIMITS.MIN_GLUCOSE_VALUE) : glucose
    const submission = submitGlucose(confirmedGlucose, measurementTime, date, entries.openedAt)
    const isQueued = await submit(submission, { glucose_type: measurementTime ?? '' })
    // The service may answer with a message, which would lie on top of the guidance for a dangerous value.
    const isDangerous = dangerOfGlucose(Number(glucose)) !== 'none'
    if (isQueued && !isDangerous) void marketing.logCustomEvent(BRAZE_BIOMARKER_LOGGED)
    return isQueued
  }

  return (
    <BiomarkerModalForm onSubmit={submitForm} onCancel={onPressCancel}>
      <BiomarkerInput
        icon="glucose"
        message={messages.glucose}
        unit="mg/dl"
        note={messages.glucoseReadingInstructions}
        // Glucose in mg/dl has up to three digits. The point and the fourth character let patients type 22.5, which is in mmol/L:
        // the form then says which number that is in mg/dl, while 22 would be taken for a very low value.
        acceptDecimals
        maxLength={4}
        autoFocus
        testID="biomarker-input"
        // The form may have been refused only because no type was selected.
        isWrong={isRefused('glucose') && !!checkGlucoseValue(glucose)}
        value={glucose}
        openedAt={entries.openedAt}
        onChangeText={text => change({ glucose: text }, { isNumber: true })}
      />
      <MeasurementTimeInput value={date} onSelectDate={selectDate} />
      <RadioGroup
        boxedOptions
        message={messages.readingType}
        options={GLUCOSE_MEASUREMENT_TIMES}
        optionSelected={measurementTime}
        onSelect={selectType}
      />
      <HelpNote
        message={messages.meterIssues}
        linkMessage={messages.supportArticleViewLink}
        isLinkBold
        onPress={() => validateAndNavigate(METER_HELP)}
      />
    </BiomarkerModalForm>
  )
}
AddGlucose.options = { topBar: { visible: false } }

export default AddGlucose
