import { ComboBox } from '@zelto/components/comboBox/ComboBox'
import { Option } from '@zelto/components/comboBox/Option'
import { compact } from '@zelto/utils/collections'
import { containsText } from '@zelto/utils/texts'
import { type Practitioner } from '@zelto/wire/staffPatient'
import { memo } from 'react'
import { labDataEntryMessages as messages } from '../labDataEntryMessages'
import { useTyping } from './useTyping'

export const buildPractitionerName = ({ firstName, lastName, id }: Practitioner) =>
  compact([firstName, lastName]).join(' ').trim() || `Practitioner name missing - ${id}`

interface Props {
  orderingPhysician?: Practitioner
  setOrderingPhysician: (physician: Practitioner | undefined) => void
  physicianOptions?: Practitioner[]
  /** What stands there while nobody is chosen for it. */
  typed?: string
  setTyped: (text: string | undefined) => void
}

/** Who ordered the tests; an empty field means nobody. A text for which nobody was chosen is an error once it is left. */
export const OrderingPhysicianSelector = memo(
  ({ orderingPhysician: chosen, setOrderingPhysician, physicianOptions = [], typed, setTyped }: Props) => {
    const { isTyping, focusEvents } = useTyping()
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
        errorMessage={typed && !isTyping ? messages.choosePhysician : undefined}
        onChangeText={next => {
          setTyped(next && next !== nameOfChosen() ? next : undefined)
          // As long as the name isn't known, an empty field takes nobody off.
          if (!next && nameOfChosen()) setOrderingPhysician(undefined)
        }}
        onSelectOption={chosenId => {
          setTyped(undefined)
          setOrderingPhysician(physicianOptions.find(({ id }) => id === chosenId))
        }}
        {...focusEvents}
      >
        {physicianOptions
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
