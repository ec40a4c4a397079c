/*
 * Lets the person pick a language from a list that can be searched, and saves it only if the
 * programme has texts in it. A choice goes into the state first. The button then hands a supported
 * code to `changeValue`, and any other to `onUnsupportedLanguage`, with a warning below the list.
 */
import { BasicDropdown } from '@zelto/components/dropdowns/BasicDropdown'
import { type OptionFilter } from '@zelto/components/dropdowns/options'
import { Callout } from '@zelto/components/notices/Callout'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { messages } from '@zelto/translations/messages'
import { containsText } from '@zelto/utils/texts'
import { useState } from 'react'
import { View } from 'react-native'
import { LANGUAGES } from '../profile/languages'
import { saveButtonDescriptor } from './descriptors'
import { type EditorProps, InputScreen } from './InputScreen'

/** The languages in which the programme has its texts. */
const SUPPORTED_CODES = ['en', 'es']

const findLanguage = (code: unknown) => LANGUAGES.find(language => language.value === code)

/**
 * Searches the English names only, not the codes.
 */
const matchesSearch: OptionFilter = ({ label }, text) => containsText(String(label), text)

/**
 * The announcement and the title use the same message and variables, so both name the same
 * language.
 */
const UnsupportedLanguageNotice = ({ language }: { language: string }) => (
  <View {...useAnnounced(useMessageText(messages.patientProfileUnsupportedLanguageLabel, { language }))}>
    <Callout
      intent="warning"
      title={messages.patientProfileUnsupportedLanguageLabel}
      titleVariables={{ language }}
      description={messages.patientProfileUnsupportedLanguageDescription}
    />
  </View>
)

interface Props extends EditorProps {
  /** Called in place of `changeValue` for a language that the programme doesn't have yet. */
  onUnsupportedLanguage: (code: string) => void
}

/** An editor for the person's language. `value` and `changeValue` have its two-letter code (ISO 639-1). */
export const LanguageScreen = ({ value, disableSave, changeValue, onUnsupportedLanguage }: Props) => {
  // A function, so that the list is searched only on the first render. A code that isn't in the
  // list leaves nothing selected.
  const [selected, setSelected] = useState(() => findLanguage(value))
  const [isNoticeShown, setNoticeShown] = useState(false)
  const save = () => {
    // Nothing is selected yet, so there is nothing to save.
    if (!selected) return
    // For example, "es" is saved, while "nb" goes on to the notice.
    if (SUPPORTED_CODES.includes(selected.value)) return changeValue(selected.value)
    setNoticeShown(true)
    onUnsupportedLanguage(selected.value)
  }
  return (
    <InputScreen
      inputElement={
        <>
          <BasicDropdown
            title={messages.patientProfileLanguage}
            placeholderMessage={messages.patientProfileLanguageSearch}
            options={LANGUAGES}
            initialValue={value}
            filterFunction={matchesSearch}
            onSelectOption={code => {
              setSelected(findLanguage(code))
              // The notice names the selected language. If it stayed, it would call the new choice
              // unsupported before the button was pressed.
              setNoticeShown(false)
            }}
          />
          {isNoticeShown && selected && <UnsupportedLanguageNotice language={selected.label} />}
        </>
      }
      buttonLabel={saveButtonDescriptor}
      disableSave={disableSave}
      onPress={save}
    />
  )
}
