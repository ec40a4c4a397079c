/*
 * Lets a reader try the choice controls, whose answers live outside the controls themselves. In
 * all samples but one, Kept starts from a given value and hands its function the current value and
 * a setter. The control draws that value and reports a press, the setter stores the new answer,
 * and the next render passes it down again. The RadioChooser sample works differently: its rows
 * belong to a Form, which holds their answers by field name.
 */
import { ButtonRadioInput } from '@zelto/components/choices/ButtonRadioInput'
import { Checkbox } from '@zelto/components/choices/Checkbox'
import { CheckboxList } from '@zelto/components/choices/CheckboxList'
import { RadioChooser } from '@zelto/components/choices/RadioChooser'
import { RadioChooserRowField } from '@zelto/components/choices/RadioChooserRowField'
import { RadioInput } from '@zelto/components/choices/RadioInput'
import { RadioInputList } from '@zelto/components/choices/RadioInputList'
import { ToggleList } from '@zelto/components/choices/ToggleList'
import { Form } from '@zelto/components/forms/Form'
import { messages } from '@zelto/translations/messages'
import { toggleChoice } from '@zelto/ui-kit/behaviour/choices'
import { intlFormatMessage } from '@zelto/utils/messages'
import { Kept } from '../Kept'
import { type Page } from '../Page'
import { READING_TYPES, SEXES, SYMPTOMS } from '../sampleOptions'

/**
 * Errors are worked out from the current answer and never stored. The button list starts at [],
 * whose length 0 gives the error; after one choice the length is 1 and errorText becomes
 * undefined. The cast to string[] is there because a bare [] says nothing about its elements. In
 * the RadioChooser sample, options and optionLabelMessages run in parallel: 'often' and its label
 * both stand at index 1, so a new option has to go into both at the same place. Its field cravings
 * starts at 'often', while cramps has no initial value.
 */
export const choices: Page = {
  title: 'Choices',
  samples: {
    // Two boxes, one starting unticked and one ticked, each with its own Kept so that they change
    // independently. The key is made a string because a React key can't be typed as a boolean. The
    // box doesn't flip itself: onPress stores the opposite of the value from the last render.
    Checkbox: () =>
      [false, true].map(start => (
        <Kept key={String(start)} start={start}>
          {(isChecked, setChecked) => (
            <Checkbox
              isChecked={isChecked}
              onPress={() => setChecked(!isChecked)}
              labelMessage={messages.noInsuranceCard}
            />
          )}
        </Kept>
      )),
    'Checkbox with a description and an error': () => (
      <Kept start={false}>
        {(isChecked, setChecked) => (
          <Checkbox
            isChecked={isChecked}
            onPress={() => setChecked(!isChecked)}
            labelMessage={messages.fasting}
            descriptionMessage={messages.glucoseFastingDescription}
            errorText={isChecked ? undefined : messages.required}
          />
        )}
      </Kept>
    ),
    'Checkbox as a button': () =>
      [false, true].map(start => (
        <Kept key={String(start)} start={start}>
          {(isChecked, setChecked) => (
            <Checkbox
              isButton
              isChecked={isChecked}
              onPress={() => setChecked(!isChecked)}
              labelMessage={messages.fasting}
              descriptionMessage={messages.glucoseFastingDescription}
            />
          )}
        </Kept>
      )),
    'CheckboxList with an answer that excludes the others': () => (
      <Kept start={['headache', 'fainting']}>
        {(value, setValue) => (
          <CheckboxList
            labelMessage={messages.symptoms}
            helperText={messages.optional}
            options={SYMPTOMS}
            exclusiveWith="none"
            value={value}
            onChange={setValue}
          />
        )}
      </Kept>
    ),
    'CheckboxList of buttons, with an error': () => (
      <Kept start={[] as string[]}>
        {(value, setValue) => (
          <CheckboxList
            isLarge
            isButton
            labelMessage={messages.symptoms}
            options={SYMPTOMS}
            value={value}
            onChange={setValue}
            errorText={value.length ? undefined : messages.symptomsAtLeastOnePrompt}
          />
        )}
      </Kept>
    ),
    'CheckboxList in a row': () => (
      <Kept start={['cramps']}>
        {(value, setValue) => (
          <CheckboxList
            listDirection="row"
            labelMessage={messages.symptoms}
            options={SYMPTOMS}
            value={value}
            onChange={setValue}
          />
        )}
      </Kept>
    ),
    'RadioInput: small, medium, large': () =>
      (['small', 'medium', 'large'] as const).map(size => (
        <Kept key={size} start={size === 'medium'}>
          {(isChecked, setChecked) => (
            <RadioInput
              size={size}
              isChecked={isChecked}
              onPress={() => setChecked(!isChecked)}
              labelMessage={messages.preMeal}
              descriptionMessage={messages.glucosePreMealDescription}
            />
          )}
        </Kept>
      )),
    'RadioInputList with descriptions': () => (
      <Kept start="fasting">
        {(value, setValue) => (
          <RadioInputList
            labelMessage={messages.readingType}
            options={READING_TYPES}
            value={value}
            onChange={setValue}
          />
        )}
      </Kept>
    ),
    'RadioInputList of buttons with icons, and with an error': () => (
      <Kept start="">
        {(value, setValue) => (
          <RadioInputList
            isButton
            labelMessage={messages.readingType}
            options={[
              { value: 'glucose', label: messages.glucose, icon: 'GlucoseIconLarge' },
              { value: 'ketones', label: messages.ketones, icon: 'KetonesIconLarge' },
            ]}
            value={value}
            onChange={setValue}
            error={value ? undefined : intlFormatMessage(messages.measurementTypeRequired)}
          />
        )}
      </Kept>
    ),
    'RadioInputList in a row': () => (
      <Kept start="yes">
        {(value, setValue) => (
          <RadioInputList
            direction="row"
            labelMessage={messages.primaryInsuranceRadioLbl}
            options={[
              { value: 'yes', label: messages.yes },
              { value: 'no', label: messages.no },
            ]}
            value={value}
            onChange={setValue}
          />
        )}
      </Kept>
    ),
    // onPress hands over the chosen value, so the setter fits without a wrapper, unlike the boxes
    // above, which have to compute the next value. The narrow sample after it starts from '' and
    // takes the first two entries of SEXES, so reordering that list changes what it shows.
    ButtonRadioInput: () => (
      <Kept start="female">
        {(value, setValue) => (
          <ButtonRadioInput
            labelMessage={messages.sexAtBirth}
            options={SEXES}
            value={value}
            onPress={setValue}
          />
        )}
      </Kept>
    ),
    'ButtonRadioInput, 160 wide, without an answer': () => (
      <Kept start="">
        {(value, setValue) => (
          <ButtonRadioInput width={160} options={SEXES.slice(0, 2)} value={value} onPress={setValue} />
        )}
      </Kept>
    ),
    'RadioChooser with RadioChooserRowField: a table, or a list where that is too wide': () => (
      <Form initialValues={{ cravings: 'often' }} onSubmit={() => {}} style={{ width: '100%' }}>
        <RadioChooser
          header={messages.dailyLog}
          options={['sometimes', 'often', 'always']}
          optionLabelMessages={[messages.sometimes, messages.often, messages.always]}
          testID="dailyLog"
        >
          <RadioChooserRowField name="cravings" labelMessage={messages.cravings} />
          <RadioChooserRowField name="cramps" labelMessage={messages.symptomCrampsTwitching} />
        </RadioChooser>
      </Form>
    ),
    // ToggleList reports the index of a row and not its value. The items are mapped from SYMPTOMS
    // without sorting or filtering, so the same index finds the value again; changing the order of
    // the items alone would toggle the wrong symptom. The assertion after SYMPTOMS[index] relies
    // on this too, since an index outside the list would throw at .value. Which rows are selected
    // is derived from the kept values on each render. The variant with one row ignores the index
    // and keeps a boolean.
    ToggleList: () => (
      <Kept start={['cramps']}>
        {(selected, setSelected) => (
          <ToggleList
            items={SYMPTOMS.map(({ value, label }) => ({
              description: label,
              selected: selected.includes(value),
            }))}
            onToggleIndex={index => setSelected(toggleChoice(selected, SYMPTOMS[index]!.value))}
          />
        )}
      </Kept>
    ),
    'ToggleList of one row': () => (
      <Kept start={false}>
        {(selected, setSelected) => (
          <ToggleList
            items={[{ description: messages.glucoseFastingDescription, selected }]}
            onToggleIndex={() => setSelected(!selected)}
          />
        )}
      </Kept>
    ),
  },
}
