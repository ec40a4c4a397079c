/*
 * Shows the text inputs, the password, search and note fields and the image picker of the kit,
 * alone and joined in one form. Most samples only set props and leave the typed text to the field.
 * Search, Picture, PictureMenu and Account keep state because their fields or texts depend on it.
 * Account ties the parts together: one object holds all values, a helper connects each field to
 * its entry, and the result is printed below.
 */
import { messages } from '@zelto/translations/messages'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { ImagePicker } from '@zelto/ui-kit/components/imagePicker/ImagePicker'
import { InputStyleProvider } from '@zelto/ui-kit/components/input/InputStyleProvider'
import { PasswordInput } from '@zelto/ui-kit/components/input/PasswordInput'
import { SearchInput } from '@zelto/ui-kit/components/input/SearchInput'
import { TextArea } from '@zelto/ui-kit/components/input/TextArea'
import { TextInput } from '@zelto/ui-kit/components/input/TextInputBase'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { useImagePicker } from '@zelto/ui-kit/hooks/useImagePicker'
import { useString } from '@zelto/ui-kit/hooks/useString'
import { useState } from 'react'
import { type Page } from '../Page'

/**
 * Each predicate gets the whole password and judges one rule alone. "Lentejas42", used in the
 * disabled sample, meets all three: it has 10 characters, both cases and digits.
 */
const RULES = [
  { id: 'length', description: 'Have at least 8 characters', predicate: (text: string) => text.length >= 8 },
  {
    id: 'cases',
    description: 'Have at least one upper-case letter and one lower-case letter, wherever they stand',
    // Two separate tests, so the order of the letters does not matter: "aB" and "Ba" both pass.
    // Only A to Z and a to z count, so an accented letter meets neither half.
    predicate: (text: string) => /[A-Z]/.test(text) && /[a-z]/.test(text),
  },
  { id: 'digit', description: 'Have at least one digit', predicate: (text: string) => /\d/.test(text) },
]

/** A picture of a meal that is always there. */
const MEAL = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20"><rect width="20" height="20" fill="#dceede"/><circle cx="10" cy="10" r="7" fill="#fff"/><circle cx="9" cy="9" r="3" fill="#d9594c"/><circle cx="12.5" cy="12" r="2" fill="#4d8f4f"/></svg>',
)}`

/**
 * Starts with a text already in place, so the button that clears the field can be tried at once.
 */
const Search = () => {
  const [text, { update, empty }] = useString('Sopa de lentejas con verduras')
  return (
    <SearchInput
      placeholder="Search recipes"
      testID="kitSearch"
      value={text}
      onChangeText={update}
      onClearPress={empty}
    />
  )
}

/**
 * Starts with the built-in meal picture and keeps whatever replaces it. That picture is a data URI
 * and needs no network; its markup is percent-encoded because a bare # in a colour would begin a
 * URL fragment and cut the image short.
 */
const Picture = ({ disabled }: { disabled?: boolean }) => {
  const [uri, setUri] = useState(MEAL)
  return <ImagePicker label="Your meal" disabled={disabled} value={uri} onChange={setUri} />
}

/**
 * Shows the picker hook without the field: an ordinary button opens it, and only the number of
 * chosen pictures is kept, not the pictures.
 */
const PictureMenu = () => {
  const [count, setCount] = useState(0)
  // Adds the number of pictures in each selection, not one per opening: choosing two and then
  // three shows 5.
  const { openImagePicker } = useImagePicker(pictures => setCount(count + pictures.length))
  return (
    <>
      <Button text="Add a picture" onPress={openImagePicker} />
      <BodyText text={`Pictures: ${count}`} />
    </>
  )
}

/**
 * The keys are also the list of valid field names, since bind accepts only keyof typeof EMPTY. A
 * new field starts with an entry here.
 */
const EMPTY = { email: '', phone: '', birthday: '', password: '', note: '', picture: '' }

/**
 * Prints its values as they change. The password is replaced by one bullet per character, so
 * "Lentejas42" appears as ten bullets and is not written out.
 */
const Account = () => {
  const [values, setValues] = useState(EMPTY)
  // Returns the props that connect one field to its entry, with a test ID such as "kit.email". The
  // image picker takes onChange instead, so it uses only the setter from this object.
  const bind = (name: keyof typeof EMPTY) => ({
    value: values[name],
    testID: `kit.${name}`,
    // Builds on the current state rather than on the values of this render, so two fields that
    // change before the next render, as when a browser fills in a form, do not undo each other.
    onChangeText: (text: string) => setValues(current => ({ ...current, [name]: text })),
  })
  // Looks only for an @: "ana" is marked as wrong, while "ana@" passes. The error is computed on
  // each render and disappears as soon as the sign is typed.
  const isWrong = values.email !== '' && !values.email.includes('@')
  return (
    <InputStyleProvider variant="showRequireds">
      <Flex direction="column" gap={3} width="100%">
        <TextInput
          {...bind('email')}
          required
          label={messages.emailAddress}
          error={isWrong ? messages.enterValidEmail : undefined}
          autoCapitalize="none"
          autoComplete="email"
          keyboardType="email-address"
        />
        <TextInput
          {...bind('phone')}
          label={messages.phone}
          mask="999-999-9999"
          autoComplete="tel"
          keyboardType="numeric"
        />
        <TextInput
          {...bind('birthday')}
          label={messages.dob}
          helperText="MM/DD/YYYY"
          mask="99/99/9999"
          keyboardType="numeric"
        />
        <PasswordInput {...bind('password')} required label={messages.password} validations={RULES} />
        <TextArea
          {...bind('note')}
          label={messages.noteLabel}
          placeholder="What should your care team know?"
        />
        <ImagePicker
          label="Your insurance card"
          value={values.picture}
          onChange={bind('picture').onChangeText}
        />
        <BodyText
          testID="kit.values"
          text={JSON.stringify({ ...values, password: '•'.repeat(values.password.length) }, undefined, 1)}
        />
      </Flex>
    </InputStyleProvider>
  )
}

/**
 * The samples go from plain props to the complete form. InputStyleProvider decides for the fields
 * inside it whether required or optional ones are marked, so the two styles need separate
 * providers in the sample of marks.
 */
export const kitFields: Page = {
  title: 'Text fields of the kit',
  samples: {
    'TextInput: large, small': () => (
      <>
        <TextInput label={messages.insuranceMemberInput} placeholder="ZLT-0042-1187" />
        <TextInput variant="small" label={messages.insuranceMemberInput} placeholder="ZLT-0042-1187" />
      </>
    ),
    'With a helper text and icons': () => (
      <TextInput
        label={messages.emailAddress}
        helperText="We only write to you about your treatment, and never pass your address on"
        beforeIcon="lock-1"
        afterIcon="chevron-down"
      />
    ),
    'With an error': () => (
      <TextInput label={messages.emailAddress} error={messages.enterValidEmail} defaultValue="ana" />
    ),
    // defaultValue gives the disabled field some text to show without a state or a change handler.
    Disabled: () => <TextInput disabled label={messages.emailAddress} defaultValue="ana@example.com" />,
    'Marks of a form: required, optional': () => (
      <>
        <InputStyleProvider variant="showRequireds">
          <TextInput required label={messages.emailAddress} />
        </InputStyleProvider>
        <InputStyleProvider variant="showOptionals">
          <TextInput label={messages.phone} />
        </InputStyleProvider>
      </>
    ),
    'With a mask: a phone number, a date': () => (
      <>
        <TextInput label={messages.phone} mask="999-999-9999" keyboardType="numeric" />
        <TextInput label={messages.dob} mask="99/99/9999" keyboardType="numeric" />
      </>
    ),
    'PasswordInput, with its rules': () => (
      <PasswordInput label={messages.password} error="This password was used before" validations={RULES} />
    ),
    'PasswordInput: disabled': () => (
      <PasswordInput disabled label={messages.password} defaultValue="Lentejas42" validations={RULES} />
    ),
    // Rendered as a component because it calls a hook; its text lasts as long as the sample is
    // mounted.
    SearchInput: () => <Search />,
    'SearchInput: disabled': () => <SearchInput disabled placeholder="Search recipes" />,
    'TextArea: large, small': () => (
      <>
        <TextArea label={messages.noteLabel} placeholder="How was your day?" />
        <TextArea
          variant="small"
          numberOfLines={5}
          label={messages.noteLabel}
          placeholder="How was your day?"
        />
      </>
    ),
    'TextArea: with an error, disabled': () => (
      <>
        <TextArea label={messages.noteLabel} error="Please write at least one sentence" defaultValue="Fine" />
        <TextArea disabled label={messages.noteLabel} defaultValue="I felt well all day and walked a lot." />
      </>
    ),
    'ImagePicker: empty, with a picture': () => (
      <>
        <ImagePicker required label="Your meal" error="Please add a picture" onChange={() => {}} />
        <Picture />
      </>
    ),
    'ImagePicker: disabled': () => (
      <>
        <ImagePicker disabled label="Your meal" onChange={() => {}} />
        <Picture disabled />
      </>
    ),
    // Named after the hook it demonstrates; the component around it gives the hook a place to be
    // called.
    useImagePicker: () => <PictureMenu />,
    'A form that shows what it holds': () => <Account />,
  },
}
