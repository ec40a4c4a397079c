import { Button } from '@zelto/components/buttons/Button'
import { ComboBox } from '@zelto/components/comboBox/ComboBox'
import { Option } from '@zelto/components/comboBox/Option'
import { FormElementLabel } from '@zelto/components/forms/FormElementLabel'
import { Chiclet } from '@zelto/components/labels/Chiclet'
import { Spinner } from '@zelto/components/progress/Spinner'
import { HelperText } from '@zelto/components/text/textFamily'
import { addressOnSite } from '@zelto/platform/links'
import { followLink } from '@zelto/platform/links/followLink'
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFocusFallback } from '../actions/useFocusFallback'
import { TRAITS_WIKI_PAGE_ID } from '../portalSettings'
import { NotLoaded } from '../staffViews/NotLoaded'
import { addableTraits } from './traits'
import { usePatientTraits } from './usePatientTraits'

const TRAITS_LABEL = { id: 'flagPicker.label', defaultMessage: 'Traits' }
const SEE_ALL = 'See list of all possible traits'
const NO_TRAITS = 'No traits are assigned to this patient. You can add traits using the input below.'
const NOT_LOADED = 'Traits Could Not Be Retrieved. Please Try Again'

const openTraitsWikiPage = () =>
  followLink(addressOnSite(`/zeltopedia/${encodeURIComponent(TRAITS_WIKI_PAGE_ID)}`))

interface Props {
  /** The patient's user id. */
  userId: string
}

const PatientFlagPicker = ({ userId }: Props) => {
  const { traits, isLoading, hasFailed, addTrait, removeTrait } = usePatientTraits(userId)
  const [typedText, setTypedText] = useState('')

  const selectTrait = async (trait: string) => {
    const isAdded = await addTrait(trait)
    // Empties the field, unless staff are already typing the next trait.
    if (isAdded) setTypedText(current => (current === typedText ? '' : current))
  }

  return (
    // The button that removes a trait disappears together with it, so the focus needs another place.
    <View {...useFocusFallback()} accessibilityLabel={TRAITS_LABEL.defaultMessage} style={styles.picker}>
      <View style={styles.heading}>
        <FormElementLabel labelMessage={TRAITS_LABEL} />
        <Button
          size="small"
          appearance="link"
          intent="secondary"
          labelMessage={{ id: SEE_ALL, defaultMessage: SEE_ALL }}
          onPress={openTraitsWikiPage}
        />
      </View>
      {isLoading && <Spinner />}
      {hasFailed && <NotLoaded message={NOT_LOADED} />}
      {traits.length > 0 && (
        <View style={styles.chips}>
          {traits.map(trait => (
            <Chiclet
              key={trait.id}
              label={trait.code.text}
              style={styles.chip}
              onDismiss={() => void removeTrait(trait)}
            />
          ))}
        </View>
      )}
      {!isLoading && !hasFailed && traits.length === 0 && <HelperText message={NO_TRAITS} />}
      <ComboBox
        accessibilityLabel={TRAITS_LABEL.defaultMessage}
        limitDropdownHeight
        value={typedText}
        onChangeText={setTypedText}
        onSelectOption={trait => void selectTrait(String(trait))}
      >
        {addableTraits(traits, typedText).map(trait => (
          <Option key={trait} value={trait}>
            {trait}
          </Option>
        ))}
      </ComboBox>
    </View>
  )
}

/**
 * Shows staff the traits of a patient, such as "Vegan", and lets them add and remove some. "Flag" in the name is what the back
 * end calls its record of a trait.
 */
export const FlagPicker = ({ userId }: Props) => (
  // With the `key`, nothing that belongs to one patient stays when the page changes to another one.
  <PatientFlagPicker key={userId} userId={userId} />
)

const styles = StyleSheet.create({
  picker: { minHeight: 100, gap: 12 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 15 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  chip: { marginHorizontal: 0 },
})
