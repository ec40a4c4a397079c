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
  /** All time zones, from `loadLabeledZones`. */
  zones: LabeledZone[]
}

/**
 * An editor for the person's time zone, in which they type or choose the label of a zone. `value` and `changeValue` have the
 * zone's name, such as "America/Denver".
 */
export const TimeZoneScreen = ({ value, zones, disableSave, changeValue }: Props) => {
  const [typedText, setTypedText] = useState(() => zones.find(({ name }) => name === value)?.label ?? '')
  const [isInvalid, setInvalid] = useState(false)
  const labels = useMemo(() => [...new Set(zones.map(({ label }) => label))], [zones])
  const save = () => {
    // People choose a label from the list below the field. One that they type has to be the same, letter by letter.
    const matchingZones = zones.filter(({ label }) => label === typedText)
    // Some zones share a label, such as "MST" and "MST7MDT" in winter. Whoever saves without a change keeps their own.
    const zone = matchingZones.find(({ name }) => name === value) ?? matchingZones[0]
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
              value={typedText}
              onChangeText={text => {
                setTypedText(text)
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
