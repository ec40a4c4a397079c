import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { submitKetones } from '../../../actions/readings/submitReadings'
import { ClickableElement } from '../../../analytics/elements'
import MeasurementTimeInput from '../../../components/inputs/MeasurementTimeInput'
import BiomarkerModalForm from '../../../components/layout/BiomarkerModalForm'
import { METERS_HELP_URL, RESUPPLY_HELP_URL } from '../../../settings'
import BiomarkerInput from '../form/BiomarkerInput'
import { HelpNote } from '../form/notes'
import { useConfirmedText } from '../form/useConfirmedText'
import { type AddBiomarkerModalProps, useReadingForm } from '../form/useReadingForm'
import { KetoneQuestion, useKetoneAnswer } from './KetoneQuestion'
import { useKetoneWarning } from './useKetoneWarning'

const METER_HELP = { element: ClickableElement.KetonesHavingTroubleWithMeterLink, article: METERS_HELP_URL }
const SUPPLY_HELP = { element: ClickableElement.KetonesOrderMoreSuppliesLink, article: RESUPPLY_HELP_URL }

/** ".5" can be taken for 5, which is a dangerous value. So dialogs, the back end and Today get "0.5". */
const withLeadingZero = (text: string) => text.replace(/^\.(?=\d)/, '0.')

/** The form for a ketone reading. */
const AddKetones = (props: ScreenProps & AddBiomarkerModalProps) => {
  const { entries, change, isRefused, onPressCancel, submit, validateAndNavigate } = useReadingForm({
    kind: 'ketone',
    props,
    getInitialEntries: () => ({ ketones: '', date: new Date() }),
  })
  const { ketones: typedText, date } = entries
  // The field itself stays as typed: whoever removes the 2 of "2.5" may be about to type a 3.
  const ketones = withLeadingZero(typedText)
  const { changeText, isConfirmedOrAsk } = useConfirmedText(text =>
    change({ ketones: text }, { isNumber: true }),
  )
  const warning = useKetoneWarning(ketones)
  const { theme, answer } = useKetoneAnswer()

  const submitForm = async () => {
    // A dialog asks for the confirmation. After it, the patient presses "Save" again.
    if (!isConfirmedOrAsk(warning)) return false
    return submit(submitKetones({ ketones, date, ...answer }), { ketone_feedback_values: theme ?? '' })
  }

  return (
    <BiomarkerModalForm
      onSubmit={submitForm}
      onCancel={onPressCancel}
      pinnedBottomContent={
        <HelpNote
          message={messages.meterIssues}
          linkMessage={messages.supportArticleViewLink}
          isLinkBold
          onPress={() => validateAndNavigate(METER_HELP)}
        />
      }
    >
      <BiomarkerInput
        icon="ketone"
        message={messages.ketones}
        unit="mmol/L"
        note={messages.highKetoneInstructions}
        acceptDecimals
        // One character more than a value has: if somebody types 0.8 behind an earlier 1.2, the form refuses 1.20.
        maxLength={4}
        autoFocus
        testID="biomarker-input"
        isWrong={isRefused('ketones')}
        value={typedText}
        openedAt={entries.openedAt}
        onChangeText={changeText}
      />
      <MeasurementTimeInput value={date} onSelectDate={time => change({ date: time })} />
      <HelpNote
        message={messages.ketoneSupplyTitle}
        linkMessage={messages.ketoneSupplyLink}
        onPress={() => validateAndNavigate(SUPPLY_HELP)}
      />
      <KetoneQuestion />
    </BiomarkerModalForm>
  )
}
AddKetones.options = { topBar: { visible: false } }

export default AddKetones
