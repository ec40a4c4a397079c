import { TextInput as KitInput } from '@zelto/ui-kit/components/input/TextInputBase'
import { useResponseData } from './ResponseData'

/** A text field in a card. The parent `ResponseDataProvider` holds its value. */
export const TextInput = ({ id, placeholder }: { id: string; placeholder?: string }) => {
  const { data, setData } = useResponseData()
  return (
    <KitInput
      value={data[id] ?? ''}
      placeholder={placeholder}
      onChangeText={text => setData(id, text)}
      returnKeyType="done"
    />
  )
}
