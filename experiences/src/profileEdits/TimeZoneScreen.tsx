import { AutoComplete } from '@zelto/components/comboBox/AutoComplete'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { messages } from '@zelto/translations/messages'
import { useMemo, useState } from 'react'
import { saveButtonDescriptor } from './descriptors'
import { AutoCompleteContainer, StyledError } from './editorParts'
import { type EditorProps, InputScreen } from './InputScreen'
import { type LabeledZone } from './labeledZones'

const InvalidTimeZone = () => {
  const text = useMessageText(messages.patientProfileInvalidTimezone)
  return <StyledError {...useAnnounced(text)}>{text}</StyledError>
}

interface Props extends EditorProps {
  /** From `loadLabeledZones`. */
  zones: LabeledZone[]
}

/** Values are names like "America/Denver". People choose by the labels. */
export const TimeZoneScreen = ({ value, zones, disableSave, changeValue }: Props) => {
  const [text, setText] = useState(() => zones.find(({ name }) => name === value)?.label ?? '')
  const [isInvalid, setInvalid] = useState(false)
  const labels = useMemo(() => [...new Set(zones.map(({ label }) => label))], [zones])
  const save = () => {
    const zone = zones.find(({ label }) => label === text)
    if (zone) changeValue(zone.name)
    else setInvalid(true)
  }
  return (
    <InputScreen
      inputElement={
        <>
          <AutoCompleteContainer>
            <AutoComplete
              data={labels}
              value={text}
              onChangeText={typed => {
                setText(typed)
                setInvalid(false)
              }}
              accessibilityLabel={useMessageText(messages.patientProfileTimeZone)}
              placeholderMessage={messages.patientProfileTimezoneExample}
              emptyResultsMessage={messages.patientProfileTimezoneEmpty}
              hasError={isInvalid}
            />
          </AutoCompleteContainer>
          {isInvalid && <InvalidTimeZone />}
        </>
      }
      buttonLabel={saveButtonDescriptor}
      disableSave={disableSave}
      onPress={save}
    />
  )
}
