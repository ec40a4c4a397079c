/*
 * Shows the app's text, password, date and choice inputs, its checkboxes and its images. Inputs
 * that get their value from outside sit in small wrappers: a wrapper starts its state from a prop
 * or a fixed value, passes it down, and stores what the input reports. Where several answers may
 * be chosen, toggleChoice makes the next list from the current one. The state lives in the
 * wrappers, so it is gone once a sample is unmounted.
 */
import CheckboxRow from '@zelto/app/components/inputs/CheckboxRow'
import MeasurementTimeInput from '@zelto/app/components/inputs/MeasurementTimeInput'
import { CheckboxGroup, RadioGroup } from '@zelto/app/components/inputs/optionGroups'
import { PATextInput, type PATextInputProps } from '@zelto/app/components/inputs/PATextInput'
import ReadingDateInput from '@zelto/app/components/inputs/ReadingDateInput'
import RevealablePasswordInput from '@zelto/app/components/inputs/RevealablePasswordInput'
import AuthAvatar from '@zelto/app/components/pictures/AuthAvatar'
import FadeInImage from '@zelto/app/components/pictures/FadeInImage'
import TroubleshootingOptions from '@zelto/app/screens/readings/ketones/TroubleshootingOptions'
import { Colors } from '@zelto/theme/colors'
import { messages } from '@zelto/translations/messages'
import { toggleChoice } from '@zelto/ui-kit/behaviour/choices'
import { type ComponentProps, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { type Page } from '../Page'

/**
 * Encoded, because a raw # in the fill colours would end the data and begin a fragment.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path fill="#226ead" d="M0 0h8v8H0z"/><circle cx="4" cy="4" r="3" fill="#ffd24d"/></svg>',
)}`
/**
 * The last FadeInImage uses this one to show a load that fails.
 */
const NO_PICTURE = 'data:image/png;base64,AAAA'

const styles = StyleSheet.create({
  picture: { width: 120, height: 90 },
  initials: { backgroundColor: Colors.calciumBlue700 },
  screen: { width: '100%' },
})

/**
 * Long enough to need more than one line on a narrow screen.
 */
const CONSENT =
  'I have read the consent form and agree to be treated by the care team, in person and remotely.'

/**
 * The order of the props is what makes this work. 'Weight' stands before the spread, so a sample
 * can replace it, even with label={undefined}, which leaves labelMessage alone. value and
 * onChangeText stand after it, so typing changes the state and the prop gives only the start.
 */
const Field = (props: PATextInputProps) => {
  // Without a value prop the state starts as '', so the input has a string from the first render
  // on.
  const [value, setValue] = useState(props.value ?? '')
  return <PATextInput label="Weight" {...props} value={value} onChangeText={setValue} />
}

const Row = (props: Partial<Parameters<typeof CheckboxRow>[0]>) => {
  // Stays undefined for a row that doesn't give isChecked, until the first onSelect stores what
  // the row reports.
  const [isChecked, setChecked] = useState(props.isChecked)
  return (
    <View style={styles.screen}>
      <CheckboxRow {...props} isChecked={isChecked} onSelect={setChecked} />
    </View>
  )
}

/**
 * The value is what ends up in state and the message is what is shown, so values must differ
 * within a list.
 */
const ANSWERS = [
  { value: 'yes', labelMessage: messages.yes },
  { value: 'no', labelMessage: messages.no },
]

const READING_TYPES = [
  {
    value: 'fasting',
    labelMessage: messages.fasting,
    descriptionMessage: messages.glucoseFastingDescription,
  },
  {
    value: 'afterMeal',
    labelMessage: messages.afterMeal,
    descriptionMessage: messages.glucoseAfterMealDescription,
  },
]

/**
 * 'cramps' must stay among the values, as Symptoms starts with it chosen.
 */
const SYMPTOMS = [
  { value: 'headache', labelMessage: messages.headache },
  { value: 'cramps', labelMessage: messages.symptomCrampsTwitching },
  { value: 'fainting', labelMessage: messages.symptomFainting },
]

/**
 * The type lets a sample set only these three props; optionSelected and onSelect belong to the
 * wrapper.
 */
const Choice = (
  props: Pick<ComponentProps<typeof RadioGroup<string>>, 'message' | 'options' | 'boxedOptions'>,
) => {
  // The first option is chosen at the start, 'yes' for ANSWERS. An empty list would give
  // undefined, not an error.
  const [chosen, setChosen] = useState(props.options[0]?.value)
  return (
    <View style={styles.screen}>
      <RadioGroup {...props} optionSelected={chosen} onSelect={setChosen} />
    </View>
  )
}

const Symptoms = ({ boxedOptions }: { boxedOptions?: boolean }) => {
  // A list, since several symptoms may be chosen at once. toggleChoice has to return a new array,
  // because React skips the render when state is set to the same one.
  const [chosen, setChosen] = useState(['cramps'])
  return (
    <View style={styles.screen}>
      <CheckboxGroup
        boxedOptions={boxedOptions}
        message={messages.symptoms}
        options={SYMPTOMS}
        optionsSelected={chosen}
        onSelect={symptom => setChosen(toggleChoice(chosen, symptom))}
      />
    </View>
  )
}

/**
 * mapper_key is what the state in Causes holds, so its starting value 'illness' has to match one
 * of these.
 */
const CAUSES = [
  { title: 'Illness', label: 'I am ill', mapper_key: 'illness' },
  {
    title: 'New medications',
    label: 'I have started a new medication, or take a different dose of one that I took before',
    mapper_key: 'new_medications',
  },
]

const Causes = () => {
  const [selected, setSelected] = useState(['illness'])
  return (
    <View style={styles.screen}>
      <TroubleshootingOptions
        options={CAUSES}
        selectedOptions={selected}
        handleSelect={key => setSelected(toggleChoice(selected, key))}
      />
    </View>
  )
}

/**
 * Months count from zero, so 8 is September, and the time is local: 12:45 in the afternoon. A
 * fixed moment keeps the samples the same from day to day.
 */
const READ_AT = new Date(2026, 8, 30, 12, 45)

const ReadingTime = () => {
  const [value, setValue] = useState(READ_AT)
  return <MeasurementTimeInput value={value} onSelectDate={setValue} />
}

/**
 * Without a value the state starts undefined, which is the case that the sample with a placeholder
 * needs. 'Start' stands before the spread, so a sample can give another title.
 */
const DateBox = (props: Partial<ComponentProps<typeof ReadingDateInput>>) => {
  const [value, setValue] = useState(props.value)
  return <ReadingDateInput title="Start" {...props} value={value} onSelectDate={setValue} />
}

export const appInputs: Page = {
  title: 'App: inputs, checkboxes, images',
  largestFont: 1.4,
  samples: {
    PATextInput: () => (
      <>
        <Field placeholder="0" hint="in pounds" />
        <Field
          label={undefined}
          labelMessage={messages.password}
          hint="Not the one of your e-mail account: choose another one"
        />
        <Field appearance="light" additionalDetails="Weigh yourself in the morning." />
      </>
    ),
    'PATextInput, wrong': () => (
      <>
        <Field value="7" error="Please enter a weight between 50 and 900 pounds." />
        <Field value="7" errorMessage={messages.password} />
      </>
    ),
    'PATextInput that grows': () => <Field label="Note" autoGrow multiline />,
    // Gets no value and no handler, unlike PATextInput above, so it isn't tied to any state here.
    RevealablePasswordInput: () => (
      <View style={styles.screen}>
        <RevealablePasswordInput labelMessage={messages.password} error="This password is too short." />
      </View>
    ),
    // The second row takes its text as a ready string and starts checked; the other two take a
    // message, and the last is disabled.
    CheckboxRow: () => (
      <>
        <Row message={messages.password} />
        <Row label={CONSENT} isChecked padded underlayColor={Colors.carbonGray300} />
        <Row message={messages.loginRememberMe} disabled />
      </>
    ),
    RadioGroup: () => (
      <>
        <Choice message={messages.symptomsTroubleshootingQuestion} options={ANSWERS} />
        <Choice boxedOptions message={messages.readingType} options={READING_TYPES} />
      </>
    ),
    CheckboxGroup: () => (
      <>
        <Symptoms />
        <Symptoms boxedOptions />
      </>
    ),
    TroubleshootingOptions: () => <Causes />,
    MeasurementTimeInput: () => <ReadingTime />,
    // The same moment as a date and as a time, then a box without a value, then a disabled one.
    ReadingDateInput: () => (
      <>
        <DateBox value={READ_AT} />
        <DateBox value={READ_AT} mode="time" />
        <DateBox placeholder="Choose the day on which you started" />
        <DateBox value={READ_AT} disabled />
      </>
    ),
    'FadeInImage that loads, half opaque, and that fails': () => (
      <>
        <FadeInImage source={{ uri: PICTURE }} style={styles.picture} />
        <FadeInImage source={{ uri: PICTURE }} opacity={0.5} style={styles.picture} />
        <FadeInImage source={{ uri: NO_PICTURE }} indicatorColor="light" style={styles.picture} />
      </>
    ),
    // Covers a picture together with initials, initials alone, and at last neither, which the
    // avatar has to cope with too.
    AuthAvatar: () => (
      <>
        <AuthAvatar source={PICTURE} initials="AM" />
        <AuthAvatar source={PICTURE} initials="AM" size={72} bordered={false} />
        <AuthAvatar initials="AM" style={styles.initials} />
        <AuthAvatar initials="AM" size={90} style={styles.initials} />
        <AuthAvatar />
      </>
    ),
  },
}
