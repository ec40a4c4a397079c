/*
 * Collects two numbers and a time, and submits them as one reading. `useReadingForm` owns the
 * entries, the refusals and the ways out of the form; this component supplies the start values,
 * the fields and the action to submit. Every edit goes through `change` with just the entry that
 * is new.
 */
import { type ScreenProps } from '@zelto/platform/navigation'
import { focusNumber } from '@zelto/platform/textSelection'
import { AppText } from '@zelto/theme/AppText'
import { Space } from '@zelto/theme/space'
import { messages } from '@zelto/translations/messages'
import { useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { submitBloodPressure } from '../../../actions/readings/submitReadings'
import { ClickableElement } from '../../../analytics/elements'
import MeasurementTimeInput from '../../../components/inputs/MeasurementTimeInput'
import BiomarkerModalForm from '../../../components/layout/BiomarkerModalForm'
import { checkBloodPressure } from '../../../readings/checks'
import { BLOOD_PRESSURE_CUFFS_HELP_URL } from '../../../settings'
import BiomarkerInput from '../form/BiomarkerInput'
import { HelpNote } from '../form/notes'
import { type AddBiomarkerModalProps, useReadingForm } from '../form/useReadingForm'

/**
 * Opened through `validateAndNavigate`, so that leaving for the article passes through the form's
 * own logic.
 */
const CUFF_HELP = {
  element: ClickableElement.BloodPressureTroubleWithCuffLink,
  article: BLOOD_PRESSURE_CUFFS_HELP_URL,
}

// `checkBloodPressure` checks both numbers together. To find out which one is wrong, each is checked beside a right one.
const USUAL_SYSTOLIC = '120'
/**
 * For '1501' over '75', the first field is checked as 1501 over 80 and the second as 120 over 75,
 * so the wrong first number can't put a mark on the second.
 */
const USUAL_DIASTOLIC = '80'

/** One digit more than the numbers have: if somebody types 138 behind an earlier 150, the form refuses 1501, and doesn't save 150. */
const MAX_LENGTH = 4

const styles = StyleSheet.create({
  values: { alignItems: 'center', gap: Space[4] },
  over: { textTransform: 'uppercase', letterSpacing: 2 },
})

/** The form for a blood pressure, with a field for each of its two numbers. */
const AddBloodPressure = (props: ScreenProps & AddBiomarkerModalProps) => {
  const { entries, change, isRefused, onPressCancel, submit, validateAndNavigate } = useReadingForm({
    kind: 'blood pressure',
    props,
    // The numbers stay text, so that an empty field and an overlong number can be held as typed.
    // As this is a function, the hook decides when the date is created.
    getInitialEntries: () => ({ systolic: '', diastolic: '', date: new Date() }),
  })
  const { systolic, diastolic, date } = entries
  // Lets the return key of the first field move on to the second. `submitBehavior="submit"` keeps
  // the first field from losing focus by itself, so the keyboard needn't close in between.
  const diastolicInput = useRef<TextInput>(null)
  // The action is built when the person submits, from the entries of the latest render. A field is
  // marked only if the form has refused it and its number still fails the check, so the mark goes
  // away once the number is corrected. `openedAt` isn't among the start values above; the hook
  // adds it.
  return (
    <BiomarkerModalForm
      onSubmit={() => submit(submitBloodPressure(systolic, diastolic, date))}
      onCancel={onPressCancel}
    >
      <View style={styles.values}>
        <BiomarkerInput
          maxLength={MAX_LENGTH}
          icon="blood pressure"
          message={messages.bloodPressure}
          screenReaderMessage={messages.systolicPressure}
          unit="mm Hg"
          autoFocus
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => focusNumber(diastolicInput.current)}
          isWrong={isRefused('systolic') && !!checkBloodPressure(systolic, USUAL_DIASTOLIC)}
          value={systolic}
          openedAt={entries.openedAt}
          onChangeText={text => change({ systolic: text }, { isNumber: true })}
        />
        <AppText message={messages.over} style={styles.over} />
        <BiomarkerInput
          maxLength={MAX_LENGTH}
          ref={diastolicInput}
          screenReaderMessage={messages.diastolicPressure}
          isWrong={isRefused('diastolic') && !!checkBloodPressure(USUAL_SYSTOLIC, diastolic)}
          value={diastolic}
          openedAt={entries.openedAt}
          onChangeText={text => change({ diastolic: text }, { isNumber: true })}
        />
      </View>
      <MeasurementTimeInput value={date} onSelectDate={time => change({ date: time })} />
      <HelpNote
        message={messages.cuffIssues}
        linkMessage={messages.supportArticleViewLink}
        onPress={() => validateAndNavigate(CUFF_HELP)}
      />
    </BiomarkerModalForm>
  )
}
AddBloodPressure.options = { topBar: { visible: false } }

export default AddBloodPressure
