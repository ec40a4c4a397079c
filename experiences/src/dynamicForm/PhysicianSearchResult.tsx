import { Spinner } from '@zelto/components/progress/Spinner'
import { useTheme } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type PhysicianRecord } from '@zelto/wire/formLookups'
import { type Ref } from 'react'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 12, borderBottomWidth: 1 },
  first: { borderTopWidth: 1 },
  texts: { flex: 1 },
})

interface Props {
  /** The doctor, whom messages and requests also call "provider" or "physician". */
  searchResult: PhysicianRecord
  isFirst: boolean
  /** Whether the person has chosen this doctor. */
  isPicked: boolean
  /** Whether the page is being submitted. The row of the chosen doctor then shows a spinner, and the others are grey. */
  isLoadingOnProviderSelect: boolean
  /** Called when the row is pressed, also while the page is being submitted. */
  onSelectProvider: (physician: PhysicianRecord) => void
  ref?: Ref<View>
}

/** A doctor in the results of a search, with name and address. */
export const PhysicianSearchResult = ({
  searchResult,
  isFirst,
  isPicked,
  isLoadingOnProviderSelect,
  onSelectProvider,
  ref,
}: Props) => {
  const theme = useTheme()
  const { firstName, lastName, address } = searchResult
  const { address1, address2, city, province, postalCode } = address ?? {}
  const cityLine = `${city ? `${city}, ` : ''}${province ? `${province} ` : ''}${postalCode ?? ''}`
  const isGrey = isLoadingOnProviderSelect && !isPicked
  const color = isGrey ? theme.textBodyLightColor : theme.tessorTextColorBase
  return (
    <PressTarget
      ref={ref}
      pressedOpacity={0.5}
      onPress={() => onSelectProvider(searchResult)}
      style={[
        styles.row,
        isFirst && styles.first,
        { borderColor: theme.dynamicFormsQuestionSubitemBorderColor },
      ]}
    >
      <View style={styles.texts}>
        <TessorBody size="small" weight="bold" color={color} lineHeightMultiplier={1.5}>
          {firstName} {lastName}
        </TessorBody>
        <TessorBody size="small" color={color} lineHeightMultiplier={1.5}>
          {[address1, address2, cityLine].filter(Boolean).join('\n')}
        </TessorBody>
      </View>
      {isLoadingOnProviderSelect && isPicked && <Spinner size="large" />}
    </PressTarget>
  )
}
