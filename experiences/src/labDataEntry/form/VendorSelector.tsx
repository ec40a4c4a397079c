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

/** The two large laboratories, if the website has them, and "Other", which stores none. */
const optionsFrom = (organizations: LabOrganization[]) => {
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
  /** Until they are loaded, there is no choice. */
  organizations?: LabOrganization[] | null
  setEntry: SetEntry
}

/** The choice of the laboratory. */
export const VendorSelector = memo(({ vendor, organizations, setEntry }: Props) => {
  const labelId = useId()
  return (
    <View role="radiogroup" aria-labelledby={labelId} style={{ gap: 12 }}>
      <StyledLabel nativeID={labelId} message={messages.vendor} />
      <WrappingRow>
        {(organizations ? optionsFrom(organizations) : []).map(({ label, organization }) => (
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
