import { Button } from '@zelto/components/buttons/Button'
import { ComboBox } from '@zelto/components/comboBox/ComboBox'
import { Option } from '@zelto/components/comboBox/Option'
import { FormElementLabel } from '@zelto/components/forms/FormElementLabel'
import { Chiclet } from '@zelto/components/labels/Chiclet'
import { Spinner } from '@zelto/components/progress/Spinner'
import { HelperText } from '@zelto/components/text/textFamily'
import { isFocusLost, moveFocus } from '@zelto/platform/keyboardFocus'
import { addressOnSite } from '@zelto/platform/links'
import { followLink } from '@zelto/platform/links/followLink'
import { createQueue } from '@zelto/utils/createQueue'
import { useMutation, useQuery } from '@zelto/utils/graphql'
import { noop } from '@zelto/utils/noop'
import { type PatientFlag } from '@zelto/wire/staffPatient'
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { TRAITS_WIKI_PAGE_ID } from '../portalSettings'
import { NotLoaded } from '../staffViews/NotLoaded'
import { CREATE_PATIENT_FLAG, DISMISS_PATIENT_FLAG, GET_PATIENT_FLAGS } from './patientFlagQueries'
import { offeredTraits, shownTraits } from './traits'

const styles = StyleSheet.create({
  picker: { minHeight: 100, gap: 12 },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 15 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 15 },
  chip: { marginHorizontal: 0 },
})

const TRAITS_LABEL = { id: 'flagPicker.label', defaultMessage: 'Traits' }
const SEE_ALL = 'See list of all possible traits'
const NONE = 'No traits are assigned to this patient. You can add traits using the input below.'
const NOT_LOADED = 'Traits Could Not Be Retrieved. Please Try Again'

const openList = () => followLink(addressOnSite(`/zeltopedia/${encodeURIComponent(TRAITS_WIKI_PAGE_ID)}`))

interface Flags {
  user: { zeltoId: string; flags: PatientFlag[] | null } | null
}

interface Props {
  /** The patient's user id. */
  userId: string
}

const Picker = ({ userId }: Props) => {
  const [typed, setTyped] = useState('')
  const { loading, error, data, refetch } = useQuery<Flags>(GET_PATIENT_FLAGS, { variables: { userId } })
  const [createFlag] = useMutation(CREATE_PATIENT_FLAG)
  const [dismissFlag] = useMutation(DISMISS_PATIENT_FLAG)
  const [inTurn] = useState(createQueue)
  /** A late answer from before the latest change mustn't have the last word. */
  const readAgain = () => inTurn(() => refetch())
  const busyTraits = useRef(new Set<string>())
  /** Does nothing while another change of the trait is under way. */
  const change = async (trait: string, send: () => Promise<unknown>) => {
    if (busyTraits.current.has(trait)) return
    busyTraits.current.add(trait)
    try {
      await send()
    } catch {
      // Somebody else may have changed it: what the website has now shows that.
    }
    await readAgain().catch(noop)
    busyTraits.current.delete(trait)
  }
  const add = (trait: string) =>
    change(trait, async () => {
      // After a failure nobody knows whether the patient already has the trait.
      const user = (error ? (await readAgain()).data : data)?.user
      if (!shownTraits(user?.flags ?? []).some(({ code }) => code.text === trait))
        await createFlag({ variables: { zeltoId: user?.zeltoId, codeText: trait } })
      // Meanwhile the next trait may have been typed.
      setTyped(current => (current === typed ? '' : current))
    })
  const dismiss = ({ id, code, meta }: PatientFlag) =>
    change(code.text, () => dismissFlag({ variables: { flagId: id, versionId: meta?.versionId } }))

  const shown = shownTraits(data?.user?.flags ?? [])
  // Later the traits stay where they are: the next press would hit another one.
  const isFirstLoad = loading && !data
  const picker = useRef<View>(null)
  const { length } = shown
  const lastLength = useRef(length)
  useEffect(() => {
    // The button that was pressed went with its trait.
    if (length < lastLength.current && isFocusLost()) moveFocus(picker.current)
    lastLength.current = length
  }, [length])
  return (
    <View
      ref={picker}
      role="group"
      accessibilityLabel={TRAITS_LABEL.defaultMessage}
      tabIndex={-1}
      style={styles.picker}
    >
      <View style={styles.heading}>
        <FormElementLabel labelMessage={TRAITS_LABEL} />
        <Button
          size="small"
          appearance="link"
          intent="secondary"
          labelMessage={{ id: SEE_ALL, defaultMessage: SEE_ALL }}
          onPress={openList}
        />
      </View>
      {isFirstLoad && <Spinner />}
      {error && <NotLoaded message={NOT_LOADED} />}
      {shown.length > 0 && (
        <View style={styles.chips}>
          {shown.map(flag => (
            <Chiclet
              key={flag.id}
              label={flag.code.text}
              style={styles.chip}
              onDismiss={() => void dismiss(flag)}
            />
          ))}
        </View>
      )}
      {!isFirstLoad && !error && !shown.length && <HelperText message={NONE} />}
      <ComboBox
        accessibilityLabel={TRAITS_LABEL.defaultMessage}
        limitDropdownHeight
        value={typed}
        onChangeText={setTyped}
        onSelectOption={trait => void add(String(trait))}
      >
        {offeredTraits(shown, typed).map(trait => (
          <Option key={trait} value={trait}>
            {trait}
          </Option>
        ))}
      </ComboBox>
    </View>
  )
}

/** Shows the traits of a patient, takes some off and adds others. For each patient it starts anew. */
export const FlagPicker = ({ userId }: Props) => <Picker key={userId} userId={userId} />
