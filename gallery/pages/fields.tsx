/*
 * Shows the text inputs in their variants and states, both on their own and inside a form. The
 * standalone samples go through Field, which holds the text and hands it back to the input as its
 * value. InputField and GrowingTextbox instead get a name and no value, and their samples stand
 * inside a Form that has the initial values. ProfileForm adds validation and prints the submitted
 * values below the button.
 */
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { Form } from '@zelto/components/forms/Form'
import { GrowingTextbox } from '@zelto/components/forms/GrowingTextbox'
import { Input, type InputProps } from '@zelto/components/forms/Input'
import { InputField } from '@zelto/components/forms/InputField'
import { DateInput, PhoneInput } from '@zelto/components/forms/maskedInputs'
import { InlineDescription } from '@zelto/components/forms/sideTexts'
import { Body } from '@zelto/components/text/textFamily'
import { IconEye } from '@zelto/icons/generatedSvgIcons'
import { messages } from '@zelto/translations/messages'
import { type ComponentType, useState } from 'react'
import { type Page } from '../Page'

/** Keeps what is typed. */
const Field = ({
  Input: Shown = Input,
  value = '',
  ...props
}: InputProps & { Input?: ComponentType<InputProps> }) => {
  // The given value is only the starting text: a later change of that prop doesn't reach the field
  // while it is mounted.
  const [text, setText] = useState(value)
  // The state's value and handler come after the spread, so an onChangeText passed in by a sample
  // is overridden. Shown is the Input prop under another name; left out, it is the imported Input,
  // and PhoneInput or DateInput can take its place.
  return <Shown {...props} value={text} onChangeText={setText} />
}

/**
 * Errors are returned in the shape of the values, so the message for the field named contact.email
 * sits under contact, then email. Undefined stands for no error. The address is only searched for
 * an @: "ana" is refused and "ana@" passes. The memberId has no initial value, so it counts as
 * missing until something is entered.
 */
const ProfileForm = () => {
  // Stays empty until a submit gets past the validation; then it holds the values as JSON.
  const [sent, setSent] = useState('')
  return (
    <Form
      initialValues={{ contact: { email: '' } }}
      validate={({ contact, memberId }) => ({
        contact: { email: contact.email.includes('@') ? undefined : 'Please enter a valid email address' },
        memberId: memberId ? undefined : 'Required',
      })}
      onSubmit={values => setSent(JSON.stringify(values))}
      style={{ gap: 16, width: '100%' }}
    >
      <InputField
        name="contact.email"
        labelMessage={messages.emailAddress}
        keyboardType="email-address"
        autoCapitalize="none"
        testID="email"
      />
      <InputField
        name="memberId"
        labelMessage={messages.insuranceMemberInput}
        placeholderMessage={messages.insuranceMemberInputPlaceholder}
        testID="memberId"
      />
      <SubmitButton labelMessage={messages.submit} />
      <Body>{sent}</Body>
    </Form>
  )
}

/**
 * The GrowingTextbox named full starts at its limit: its text has 29 characters, spaces counted,
 * and maxLength is 29. If one changes, the other has to follow for the sample to keep showing a
 * full box.
 */
export const fields: Page = {
  title: 'Text fields',
  samples: {
    'Input: large, small, minimal': () =>
      (['large', 'small', 'minimal'] as const).map(variant => (
        <Field
          key={variant}
          variant={variant}
          placeholderMessage={messages.insuranceMemberInputPlaceholder}
        />
      )),
    'With a label and a helper text': () => (
      <Field
        labelMessage={messages.insuranceMemberInput}
        helperText={messages.optional}
        placeholderMessage={messages.insuranceMemberInputPlaceholder}
      />
    ),
    'With a large label': () => <Field isLarge labelMessage={messages.insuranceMemberInput} />,
    'With rounder corners, up to three lines': () => (
      <Field
        isThick
        multiline
        numberOfLines={3}
        labelMessage={messages.noteLabel}
        placeholderMessage={messages.notePlaceholder}
      />
    ),
    'Not editable': () => (
      <>
        <Field editable={false} labelMessage={messages.emailAddress} value="ana@example.com" />
        <Field
          editable={false}
          variant="minimal"
          placeholderMessage={messages.emailAddress}
          value="ana@example.com"
        />
      </>
    ),
    'With an error': () => (
      <Field
        hasError
        labelMessage={messages.emailAddress}
        value="ana"
        errorText="Not shown: the caller's own error wins"
        errorMessage={messages.enterValidEmail}
      />
    ),
    'With a description beside it': () => (
      <>
        <Field
          labelMessage={messages.weight}
          inlineDescription={<InlineDescription>lbs</InlineDescription>}
          keyboardType="numeric"
        />
        <Field
          placeholderMessage={messages.weight}
          inlineDescription={<InlineDescription>lbs</InlineDescription>}
          keyboardType="numeric"
        />
      </>
    ),
    'With a text and icons in the frame': () => (
      <Field
        labelMessage={messages.weight}
        insetText="lbs"
        leftComponent={<IconEye />}
        rightComponent={<IconEye />}
        keyboardType="numeric"
      />
    ),
    'PhoneInput, DateInput': () => (
      <>
        <Field Input={PhoneInput} labelMessage={messages.phone} />
        <Field
          Input={DateInput}
          labelMessage={messages.dob}
          helperText={messages.insuranceIssueDateInputPlaceholder}
        />
      </>
    ),
    'InputField, in its form': () => <ProfileForm />,
    'GrowingTextbox: it grows with its text, up to a number of characters': () => (
      <Form
        initialValues={{ note: '', full: 'Comí tarde y me sentí mareada' }}
        onSubmit={() => {}}
        style={{ gap: 16, width: '100%' }}
      >
        <GrowingTextbox name="note" />
        <GrowingTextbox name="full" maxLength={29} />
      </Form>
    ),
  },
}
