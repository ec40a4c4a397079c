import { SeparatedList } from '@zelto/theme/SeparatedList'
import { type ReflectionQuestion } from '@zelto/wire/readings'
import AnimatedCheckbox from '../../../components/inputs/AnimatedCheckbox'
import OptionRow from '../../../components/inputs/OptionRow'

interface Props {
  options: ReflectionQuestion['answer_options']
  selectedOptions?: string[]
  /** Gets the key of the option that was pressed. */
  handleSelect: (mapperKey: string) => void
}

/** What may have changed the patient's ketones. Any number of them can be ticked. */
const TroubleshootingOptions = ({ options, selectedOptions = [], handleSelect }: Props) => (
  <SeparatedList showLast={false}>
    {options.map(({ title, label, mapper_key }) => {
      const key = mapper_key ?? label
      const isChecked = selectedOptions.includes(key)
      return (
        <OptionRow
          key={key}
          accessory={<AnimatedCheckbox isChecked={isChecked} />}
          label={title}
          description={label}
          isChecked={isChecked}
          onSelect={() => handleSelect(key)}
        />
      )
    })}
  </SeparatedList>
)

export default TroubleshootingOptions
