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

/**
 * The field for the physician who ordered the tests. It may stay empty, but otherwise staff have to choose one of the options.
 *
 * Typed text is `unfinishedPhysician` until then, and shows an error when staff leave the field. `orderingPhysician` is still the
 * last choice meanwhile: it counts again as soon as the text is that name.
 */
export const OrderingPhysicianSelector = memo(
  ({ orderingPhysician, unfinishedPhysician, practitioners, setEntry }: Props) => {
    const { isTyping, focusEvents } = useTyping()
    const findPractitioner = (wantedId: string) => practitioners.find(({ id }) => id === wantedId)

    // A stored report only has the physician's id. The name is unknown until the practitioners are loaded.
    const chosenName =
      orderingPhysician?.id && practitioners.length
        ? buildPractitionerName(findPractitioner(orderingPhysician.id) ?? orderingPhysician)
        : ''
    const text = unfinishedPhysician ?? chosenName
    const matchingPractitioners = practitioners.filter(each =>
      containsText(buildPractitionerName(each), text),
    )

    const clear = () => {
      // Until the practitioners are loaded, the field doesn't show the stored physician. Staff have then only deleted their own
      // text, and the physician stays.
      const isPhysicianShown = !!chosenName
      setEntry(entry => ({
        ...entry,
        unfinishedPhysician: undefined,
        orderingPhysician: isPhysicianShown ? undefined : entry.orderingPhysician,
      }))
    }
    const changeText = (typedText: string) => {
      if (!typedText) return clear()
      const isChosenName = typedText === chosenName
      setEntry(entry => ({ ...entry, unfinishedPhysician: isChosenName ? undefined : typedText }))
    }
    const choose = (id: string) =>
      setEntry(entry => ({
        ...entry,
        unfinishedPhysician: undefined,
        orderingPhysician: findPractitioner(id),
      }))
    return (
      <ComboBox
        labelMessage={messages.orderingPhysician}
        limitDropdownHeight
        value={text}
        errorMessage={unfinishedPhysician && !isTyping ? messages.choosePhysician : undefined}
        onChangeText={changeText}
        onSelectOption={id => choose(String(id))}
        {...focusEvents}
      >
        {matchingPractitioners.map(practitioner => (
          <Option key={practitioner.id} value={practitioner.id}>
            {buildPractitionerName(practitioner)}
          </Option>
        ))}
      </ComboBox>
    )
  },
)
