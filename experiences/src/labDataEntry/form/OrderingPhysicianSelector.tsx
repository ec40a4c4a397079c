import { ComboBox } from '@zelto/components/comboBox/ComboBox'
import { Option } from '@zelto/components/comboBox/Option'
import { compact } from '@zelto/utils/collections'
import { type Practitioner } from '@zelto/wire/staffPatient'
import { memo, useState } from 'react'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'

export const buildPractitionerName = ({ firstName, lastName, id }: Practitioner) =>
  compact([firstName, lastName]).join(' ').trim() || `Practitioner name missing - ${id}`

interface Props {
  orderingPhysician?: Practitioner
  setOrderingPhysician: (physician: Practitioner | undefined) => void
  physicianOptions?: Practitioner[]
}

/** Who ordered the tests. Whoever leaves the field sees again who counts; an empty one means nobody. */
export const OrderingPhysicianSelector = memo(
  ({ orderingPhysician: chosen, setOrderingPhysician, physicianOptions = [] }: Props) => {
    const [typed, setTyped] = useState<string>()
    const nameOfChosen = () => {
      // Before the list is there, nobody knows the name of a stored physician.
      if (!chosen?.id || !physicianOptions.length) return ''
      return buildPractitionerName(physicianOptions.find(({ id }) => id === chosen.id) ?? chosen)
    }
    const text = typed ?? nameOfChosen()
    return (
      <ComboBox
        labelMessage={messages.orderingPhysician}
        limitDropdownHeight
        value={text}
        onChangeText={next => {
          setTyped(next)
          if (!next) setOrderingPhysician(undefined)
        }}
        onSelectOption={chosenId => {
          setTyped(undefined)
          setOrderingPhysician(physicianOptions.find(({ id }) => id === chosenId))
        }}
        onBlur={() => setTyped(undefined)}
      >
        {physicianOptions
          .filter(each => buildPractitionerName(each).toLowerCase().includes(text.toLowerCase()))
          .map(each => (
            <Option key={each.id} value={each.id}>
              {buildPractitionerName(each)}
            </Option>
          ))}
      </ComboBox>
    )
  },
)
