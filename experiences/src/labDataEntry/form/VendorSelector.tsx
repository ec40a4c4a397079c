import { RadioInput } from '@zelto/components/choices/RadioInput'
import { compact } from '@zelto/utils/collections'
import { type LabOrganization } from '@zelto/wire/staffPatient'
import { memo, useId } from 'react'
import { View } from 'react-native'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type SetEntry } from '../record/LabDataEntryState'
import { StyledLabel, WrappingRow } from './formParts'

export const LAB_CORP_NAME = 'LabCorp'
export const QUEST_NAME = 'Quest'

/** Returns the two large laboratories, if the website knows them, and "Other", with which the report names no laboratory. */
const vendorOptions = (organizations: LabOrganization[]) => {
  const find = (wanted: string) =>
    organizations.findLast(({ name }) => name?.toLowerCase() === wanted.toLowerCase())
  const [labCorp, quest] = [find(LAB_CORP_NAME), find(QUEST_NAME)]
  return compact([
    labCorp && { label: messages.labCorp, organization: labCorp },
    quest && { label: messages.quest, organization: quest },
    { label: messages.other, organization: undefined },
  ])
}

interface Props {
  vendor?: LabOrganization
  /** All laboratories. Until they are loaded, there are no options. */
  organizations?: LabOrganization[] | null
  setEntry: SetEntry
}

/** The radio buttons for the laboratory that has made the report. */
export const VendorSelector = memo(({ vendor, organizations, setEntry }: Props) => {
  const labelId = useId()
  return (
    <View role="radiogroup" aria-labelledby={labelId} style={{ gap: 12 }}>
      <StyledLabel nativeID={labelId} message={messages.vendor} />
      <WrappingRow>
        {(organizations ? vendorOptions(organizations) : []).map(({ label, organization }) => (
          <RadioInput
            key={label.id}
            labelMessage={label}
            isChecked={organization?.id === vendor?.id}
            onPress={() => setEntry(entry => ({ ...entry, vendor: organization }))}
          />
        ))}
      </WrappingRow>
    </View>
  )
})
