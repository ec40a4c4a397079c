import { CheckboxListField } from '@zelto/components/choices/choiceFields'
import { useField } from '@zelto/components/forms/useField'
import { scrollIntoView } from '@zelto/platform/scrollIntoView'
import { messages } from '@zelto/translations/messages'
import { useEffect, useId } from 'react'
import { View } from 'react-native'
import { type Supply } from './offeredSupplies'

/** The checkboxes with which a patient selects supplies. */
export const SuppliesField = ({ offered }: { offered: Supply[] }) => {
  const id = useId()
  const { error } = useField('supplies')
  // The error appears below the list, and may be outside of a small window.
  useEffect(() => {
    if (error) scrollIntoView(id)
  }, [error, id])
  return (
    <View nativeID={id}>
      <CheckboxListField
        isButton
        name="supplies"
        options={offered.map(value => ({ value, label: messages[`requestSupplies.label.${value}`] }))}
      />
    </View>
  )
}
