import { ComboBox } from '@zelto/components/comboBox/ComboBox'
import { Option } from '@zelto/components/comboBox/Option'
import { compact } from '@zelto/utils/collections'
import { containsText } from '@zelto/utils/texts'
import { type Practitioner } from '@zelto/wire/staffPatient'
import { memo } from 'react'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { type LabDataEntryState, type SetEntry } from '../record/LabDataEntryState'
import { useTyping } from './useTyping'

export const buildPractitionerName = ({ firstName, lastName, id }: Practitioner) =>
  compact([firstName, lastName]).join(' ').trim() || `Practitioner name missing - ${id}`

interface Props extends Pick<LabDataEntryState, 'orderingPhysician' | 'unfinishedPhysician'> {
  /** Empty until they are loaded. */
  practitioners: Practitioner[]
  setEntry: SetEntry
}

/** Who ordered the tests, or nobody. A text for which nobody was chosen is an error once the field is left. */
export const OrderingPhysicianSelector = memo(
  ({ orderingPhysician, unfinishedPhysician, practitioners, setEntry }: Props) => {
    const { isTyping, focusEvents } = useTyping()
    const find = (wantedId: string) => practitioners.find(({ id }) => id === wantedId)
    // A stored report only has the id. The name is unknown until the practitioners are loaded.
    const chosenName =
      orderingPhysician?.id && practitioners.length
        ? buildPractitionerName(find(orderingPhysician.id) ?? orderingPhysician)
        : ''
    const text = unfinishedPhysician ?? chosenName

    const change = (typed: string) => {
      if (typed) {
        const isChosen = typed === chosenName
        setEntry(entry => ({ ...entry, unfinishedPhysician: isChosen ? undefined : typed }))
        return
      }
      setEntry(entry => ({
        ...entry,
        unfinishedPhysician: undefined,
        // Nobody can mean to remove a name that wasn't shown.
        orderingPhysician: chosenName ? undefined : entry.orderingPhysician,
      }))
    }
    return (
      <ComboBox
        labelMessage={messages.orderingPhysician}
        limitDropdownHeight
        value={text}
        errorMessage={unfinishedPhysician && !isTyping ? messages.choosePhysician : undefined}
        onChangeText={change}
        onSelectOption={id =>
          setEntry(entry => ({
            ...entry,
            unfinishedPhysician: undefined,
            orderingPhysician: find(String(id)),
          }))
        }
        {...focusEvents}
      >
        {practitioners
          .filter(each => containsText(buildPractitionerName(each), text))
          .map(each => (
            <Option key={each.id} value={each.id}>
              {buildPractitionerName(each)}
            </Option>
          ))}
      </ComboBox>
    )
  },
)
