import { whenIdle } from '@zelto/platform/idle'
import { type ScreenProps } from '@zelto/platform/navigation'
import { AppText } from '@zelto/theme/AppText'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useEffect, useId } from 'react'
import { View } from 'react-native'
import { fetchActivityIfNeeded, selectIsHistoryFresh } from '../../../actions/activityActions'
import { getBiomarkerFeedback } from '../../../actions/readings/getBiomarkerFeedback'
import { submitKetones } from '../../../actions/readings/submitReadings'
import { ClickableElement } from '../../../analytics/elements'
import { KETONES_API_ENDPOINT } from '../../../api/endpoints'
import MeasurementTimeInput from '../../../components/inputs/MeasurementTimeInput'
import BiomarkerModalForm from '../../../components/layout/BiomarkerModalForm'
import FormLabel from '../../../components/text/FormLabel'
import { READING_LIMITS } from '../../../readings/limits'
import { validateKetoneDeltaInRange, validateKetoneInWarningRange } from '../../../readings/validators'
import { METERS_HELP_URL, RESUPPLY_HELP_URL } from '../../../settings'
import {
  clearTroubleshootingOptions,
  selectTroubleshootingOption,
} from '../../../store/creators/biomarkerFeedback'
import { useDispatch, useSelector } from '../../../store/hooks'
import { selectMostRecentKetoneActivity } from '../../../store/slices/activity'
import { getReflection, getSelectedTroubleshootingOptions } from '../../../store/slices/biomarkerFeedback'
import { selectQueuedBiomarkerReadings } from '../../../store/slices/biometrics'
import BiomarkerInput from '../form/BiomarkerInput'
import { FieldNote, HelpNote } from '../form/notes'
import { useConfirmedText } from '../form/useConfirmedText'
import { type AddBiomarkerModalProps, useReadingForm } from '../form/useReadingForm'
import TroubleshootingOptions from './TroubleshootingOptions'

const METER_HELP = { element: ClickableElement.KetonesHavingTroubleWithMeterLink, article: METERS_HELP_URL }
const SUPPLY_HELP = { element: ClickableElement.KetonesOrderMoreSuppliesLink, article: RESUPPLY_HELP_URL }

/** What to ask about a very high value, or about one that differs much from the previous one. */
const validateKetoneWarning = (ketones: string, previous?: string | number) => {
  const title = messages.confirmKetones
  if (validateKetoneInWarningRange(ketones))
    return { title, message: messages.highKetonesConfirmationWarning, values: READING_LIMITS }
  if (previous === undefined || validateKetoneDeltaInRange(ketones, previous)) return undefined
  const isLess = Number(ketones) < Number(previous)
  return {
    title,
    message: messages.abnormalKetonesConfirmationWarning,
    values: {
      ketone_value: ketones,
      previous_ketone_value: previous,
      modifier: intlFormatMessage(isLess ? messages.abnormalKetonesLess : messages.abnormalKetonesGreater),
    },
  }
}

/** The value before this one. Undefined as long as the history may lack the last reading. */
const usePreviousKetones = () => {
  const dispatch = useDispatch()
  const previous = useSelector(selectMostRecentKetoneActivity)?.value
  const isFresh = useSelector(selectIsHistoryFresh)
  const isOneUnsent = useSelector(selectQueuedBiomarkerReadings).some(
    ({ type }) => type === 'ketone-measurement',
  )
  useEffect(() => void dispatch(fetchActivityIfNeeded()), [dispatch, isOneUnsent])
  return isFresh && !isOneUnsent ? previous : undefined
}

/** The question about what may have changed the ketones, and the answers that are ticked. */
const useTroubleshooting = () => {
  const dispatch = useDispatch()
  const reflection = useSelector(getReflection)
  const selectedOptions = useSelector(getSelectedTroubleshootingOptions)
  useEffect(() => {
    dispatch(clearTroubleshootingOptions())
    void whenIdle().then(() => dispatch(getBiomarkerFeedback(KETONES_API_ENDPOINT)))
  }, [dispatch])
  return {
    reflection,
    selectedOptions,
    handleSelect: (mapperKey: string) => dispatch(selectTroubleshootingOption(mapperKey)),
  }
}

const AddKetones = (props: ScreenProps & AddBiomarkerModalProps) => {
  const { entries, change, isRefused, onPressCancel, submit, validateAndNavigate } = useReadingForm(
    'ketone',
    props,
    () => ({ ketones: '', date: new Date() }),
  )
  const { ketones, date } = entries
  const { changeText, confirm } = useConfirmedText(text => change({ ketones: text }))
  const previous = usePreviousKetones()
  const { reflection, selectedOptions, handleSelect } = useTroubleshooting()
  const question = reflection?.content?.[0]
  // "None of these" may come without the grey line.
  const options = question?.answer_options?.filter(
    ({ title, label, mapper_key }) => label || (title && mapper_key),
  )
  const questionId = useId()

  const submitForm = async () => {
    if (!confirm(validateKetoneWarning(ketones, previous))) return false
    const { title, key: theme } = reflection ?? {}
    const answer =
      title && theme && selectedOptions.length ? { title, theme, answers: { [title]: selectedOptions } } : {}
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
          onPress={() => validateAndNavigate(METER_HELP, ketones)}
        />
      }
    >
      <BiomarkerInput
        icon="ketone"
        message={messages.ketones}
        unit="mmol/L"
        acceptDecimals
        maxLength={3}
        autoFocus
        testID="biomarker-input"
        isWrong={isRefused('ketones')}
        value={ketones}
        onChangeText={changeText}
      />
      <FieldNote message={messages.highKetoneInstructions} />
      <MeasurementTimeInput value={date} onSelectDate={time => change({ date: time })} />
      <HelpNote
        message={messages.ketoneSupplyTitle}
        linkMessage={messages.ketoneSupplyLink}
        onPress={() => validateAndNavigate(SUPPLY_HELP, ketones)}
      />
      {question && (
        <View role="group" aria-labelledby={questionId}>
          <FormLabel nativeID={questionId}>{reflection.title}</FormLabel>
          <AppText type="explanatory">{question.question}</AppText>
          <TroubleshootingOptions
            options={options ?? []}
            selectedOptions={selectedOptions}
            handleSelect={handleSelect}
          />
        </View>
      )}
    </BiomarkerModalForm>
  )
}
AddKetones.options = { topBar: { visible: false } }

export default AddKetones
