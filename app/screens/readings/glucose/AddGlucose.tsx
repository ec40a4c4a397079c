import { marketing } from '@zelto/platform/marketing'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { showDialog } from '@zelto/utils/showDialog'
import { submitGlucose } from '../../../actions/readings/submitReadings'
import { ClickableElement } from '../../../analytics/elements'
import MeasurementTimeInput from '../../../components/inputs/MeasurementTimeInput'
import { RadioGroup } from '../../../components/inputs/optionGroups'
import BiomarkerModalForm from '../../../components/layout/BiomarkerModalForm'
import { checkGlucose } from '../../../readings/checks'
import { GLUCOSE_MEASUREMENT_TIMES } from '../../../readings/glucoseMeasurementTimes'
import { METERS_HELP_URL } from '../../../settings'
import BiomarkerInput from '../form/BiomarkerInput'
import { FieldNote, HelpNote } from '../form/notes'
import { type AddBiomarkerModalProps, useReadingForm } from '../form/useReadingForm'

/** Tells the marketing service of each reading that was queued. */
export const BRAZE_BIOMARKER_LOGGED = 'biomarker_glucose_logged'

const METER_HELP = { element: ClickableElement.GlucoseHavingTroubleWithMeterLink, article: METERS_HELP_URL }

/** The least glucose that needs no confirmation. */
const LOWEST_USUAL_GLUCOSE = 20

/** Asks whether a very low value is right. */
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

const AddGlucose = (props: ScreenProps & AddBiomarkerModalProps) => {
  const { entries, change, isRefused, onPressCancel, submit, validateAndNavigate } = useReadingForm(
    'glucose',
    props,
    () => ({
      glucose: '',
      date: new Date(),
      measurementTime: GLUCOSE_MEASUREMENT_TIMES.find(({ value }) => value === props.measurementTime)?.value,
    }),
  )
  const { glucose, date, measurementTime } = entries

  const submitForm = async () => {
    const isVeryLow = /^\d+$/.test(glucose) && Number(glucose) < LOWEST_USUAL_GLUCOSE
    if (isVeryLow && !(await confirmGlucose())) return false
    const isClosing = await submit(submitGlucose(glucose, measurementTime, date), {
      glucose_type: measurementTime ?? '',
    })
    if (isClosing) void marketing.logCustomEvent(BRAZE_BIOMARKER_LOGGED)
    return isClosing
  }

  return (
    <BiomarkerModalForm onSubmit={submitForm} onCancel={onPressCancel}>
      <BiomarkerInput
        icon="glucose"
        message={messages.glucose}
        unit="mg/dl"
        // So that 22.5, which is in mmol/L, is seen whole.
        maxLength={4}
        autoFocus
        testID="biomarker-input"
        // Not if only the type was missing.
        isWrong={isRefused('glucose') && !!checkGlucose(glucose, 'any')}
        value={glucose}
        onChangeText={text => change({ glucose: text })}
      />
      <FieldNote message={messages.glucoseReadingInstructions} />
      <MeasurementTimeInput value={date} onSelectDate={time => change({ date: time })} />
      <RadioGroup
        boxedOptions
        message={messages.readingType}
        options={GLUCOSE_MEASUREMENT_TIMES}
        optionSelected={measurementTime}
        onSelect={type => change({ measurementTime: type })}
      />
      <HelpNote
        message={messages.meterIssues}
        linkMessage={messages.supportArticleViewLink}
        isLinkBold
        onPress={() => validateAndNavigate(METER_HELP, glucose)}
      />
    </BiomarkerModalForm>
  )
}
AddGlucose.options = { topBar: { visible: false } }

export default AddGlucose
