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

const SUPPORTED = ['English', 'Spanish']

const hasText: OptionFilter = ({ label }, text) => containsText(String(label), text)

const UnsupportedLanguage = ({ language }: { language: string }) => (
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
  /** Gets the code of a language that the programme doesn't speak yet. */
  onUnsupportedLanguage: (code: string) => void
}

/** Values are the two-letter codes of ISO 639-1. */
export const LanguageScreen = ({ value, disableSave, changeValue, onUnsupportedLanguage }: Props) => {
  const [selected, setSelected] = useState(() => LANGUAGES.find(language => language.value === value))
  const [isRefused, setRefused] = useState(false)
  const save = () => {
    if (!selected) return
    if (SUPPORTED.includes(selected.label)) return changeValue(selected.value)
    setRefused(true)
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
            filterFunction={hasText}
            onSelectOption={code => {
              setSelected(LANGUAGES.find(language => language.value === code))
              setRefused(false)
            }}
          />
          {isRefused && selected && <UnsupportedLanguage language={selected.label} />}
        </>
      }
      buttonLabel={saveButtonDescriptor}
      disableSave={disableSave}
      onPress={save}
    />
  )
}
