/*
 * Shows the checkboxes, radio inputs, lists and switches of the kit as controls that can really be
 * operated. The components receive their value from outside, so Kept holds it for single controls
 * and lists, and useSwitch does so for switches. One helper builds the grid of sizes and states
 * for the four single controls; the lists each show one arrangement of options, with errors
 * derived from the current value.
 */
import { messages } from '@zelto/translations/messages'
import { CheckboxButtonList, CheckboxList } from '@zelto/ui-kit/components/choice/checkboxLists'
import {
  Checkbox,
  CheckboxButton,
  RadioInput,
  RadioInputButton,
} from '@zelto/ui-kit/components/choice/Choice'
import { type ChoiceValue } from '@zelto/ui-kit/components/choice/ChoiceListFrame'
import { RadioInputButtonList, RadioInputList } from '@zelto/ui-kit/components/choice/radioLists'
import { Switch, useSwitch } from '@zelto/ui-kit/components/Switch'
import { type ReactNode } from 'react'
import { Kept } from '../Kept'
import { type Page } from '../Page'
import { READING_TYPES, SYMPTOMS } from '../sampleOptions'

/**
 * Also the source of the variant types below, so a size added here reaches both the types and the
 * grids.
 */
const VARIANTS = ['large', 'small'] as const

/** Each size: off, on, and both disabled. */
const inEveryState = (
  render: (props: {
    /**
     * Indexing the tuple type with number gives the union 'large' | 'small'.
     */
    variant: (typeof VARIANTS)[number]
    disabled: boolean
    /**
     * A neutral name, because checkboxes call this isChecked and radio inputs isSelected; each
     * sample maps it.
     */
    isOn: boolean
    /**
     * Sets the opposite of the value in the current render, so even a single radio input can be
     * turned off again here.
     */
    onPress: () => void
  }) => ReactNode,
) =>
  VARIANTS.flatMap(variant =>
    [false, true].flatMap(disabled =>
      [false, true].map(start => (
        <Kept key={`${variant}${disabled}${start}`} start={start}>
          {(isOn, setOn) => render({ variant, disabled, isOn, onPress: () => setOn(!isOn) })}
        </Kept>
      )),
    ),
  )

/**
 * A component of its own, because a hook may not be called inside the map callback of a sample.
 * This also gives each switch its own value, which starts as 'on'.
 */
const SampleSwitch = ({ variant, disabled }: { variant: (typeof VARIANTS)[number]; disabled: boolean }) => {
  const [value, { toggle }] = useSwitch('on')
  return <Switch accessibilityLabel="Reminders" value={value} onPress={toggle} {...{ variant, disabled }} />
}

/**
 * The list errors are computed on each render rather than stored. In CheckboxList the start value
 * has one entry, so the error appears once the last symptom is deselected and goes when one is
 * chosen again.
 */
export const kitChoices: Page = {
  title: 'Kit: choices',
  samples: {
    // Takes isOn out of the props before spreading, so the checkbox gets only variant, disabled
    // and onPress besides its own. Two sizes, enabled or disabled, off or on make 2 × 2 × 2 = 8
    // controls.
    Checkbox: () =>
      inEveryState(({ isOn, ...rest }) => (
        <Checkbox {...rest} isChecked={isOn} label={messages.noInsuranceCard} />
      )),
    'Checkbox with an error': () => <Checkbox label={messages.noInsuranceCard} error={messages.required} />,
    CheckboxButton: () =>
      inEveryState(({ isOn, ...rest }) => (
        <CheckboxButton
          {...rest}
          isChecked={isOn}
          label={messages.fasting}
          description={messages.glucoseFastingDescription}
        />
      )),
    RadioInput: () =>
      inEveryState(({ isOn, ...rest }) => (
        <RadioInput {...rest} isSelected={isOn} label={messages.symptomFainting} />
      )),
    // Repeats the grid with a description below the label, which the plain radio input does not
    // have.
    RadioInputButton: () =>
      inEveryState(({ isOn, ...rest }) => (
        <RadioInputButton
          {...rest}
          isSelected={isOn}
          label={messages.fasting}
          description={messages.glucoseFastingDescription}
        />
      )),
    'CheckboxList with an answer that excludes the others': () => (
      <Kept start={['headache'] as ChoiceValue[]}>
        {(values, setValues) => (
          <CheckboxList
            label={messages.symptoms}
            helperText={messages.symptomsPrompt}
            options={SYMPTOMS}
            exclusiveWith="none"
            values={values}
            onChange={setValues}
            error={values.length ? undefined : messages.symptomsAtLeastOnePrompt}
          />
        )}
      </Kept>
    ),
    // The assertion types the start value as a list of option values instead of a list of strings,
    // to match what onChange hands to setValues.
    CheckboxButtonList: () => (
      <Kept start={['fasting'] as ChoiceValue[]}>
        {(values, setValues) => (
          <CheckboxButtonList
            label={messages.readingType}
            options={READING_TYPES}
            values={values}
            onChange={setValues}
          />
        )}
      </Kept>
    ),
    'RadioInputList, small, in a row': () => (
      <Kept start={'headache' as ChoiceValue}>
        {(value, setValue) => (
          <RadioInputList
            variant="small"
            flexDirection="row"
            label={messages.symptoms}
            options={SYMPTOMS}
            value={value}
            onChange={setValue}
          />
        )}
      </Kept>
    ),
    'RadioInputButtonList with an error': () => (
      <Kept start={'' as ChoiceValue}>
        {(value, setValue) => (
          <RadioInputButtonList
            label={messages.readingType}
            options={READING_TYPES}
            value={value}
            onChange={setValue}
            error={value ? undefined : messages.measurementTypeRequired}
          />
        )}
      </Kept>
    ),
    // Gives four switches, two sizes each enabled and disabled. The start value is not varied, as
    // all of them begin switched on.
    Switch: () =>
      VARIANTS.flatMap(variant =>
        [false, true].map(disabled => (
          <SampleSwitch key={`${variant}${disabled}`} {...{ variant, disabled }} />
        )),
      ),
  },
}
