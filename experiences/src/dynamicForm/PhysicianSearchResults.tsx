import { Spinner } from '@zelto/components/progress/Spinner'
import { TessorBody } from '@zelto/components/text/tessorText'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { platformName } from '@zelto/platform/name'
import { messages } from '@zelto/translations/enrollment'
import { isDeepEqual } from '@zelto/utils/values'
import { type PhysicianRecord } from '@zelto/wire/formLookups'
import { type Ref } from 'react'
import { StyleSheet, View } from 'react-native'
import { PhysicianSearchResult } from './PhysicianSearchResult'
import { type PhysicianSearch } from './usePhysicianSearch'

const styles = StyleSheet.create({
  box: { minHeight: 120, justifyContent: 'center', marginVertical: 12 },
})

const NothingFound = () => {
  const text = useMessageText(messages.noProvidersFound)
  return (
    <TessorBody {...useAnnounced(text)} size="small" style={{ textAlign: 'center' }}>
      {text}
    </TessorBody>
  )
}

interface Props {
  search: PhysicianSearch
  /** The doctor that the person has chosen. */
  chosen: unknown
  onChoose: (physician: PhysicianRecord) => void
  isSubmitting: boolean
  firstResultRef: Ref<View>
}

/** The results of a search for doctors: a spinner, a list of doctors, or a text if there are none. */
export const PhysicianSearchResults = ({ search, chosen, onChoose, isSubmitting, firstResultRef }: Props) => {
  const { status, physicians } = search
  // Phones announce the names of the doctors. Browsers do so by `aria-live`.
  useAnnounced(physicians.map(({ firstName, lastName }) => `${firstName} ${lastName}`).join(', '))

  // A failed search has no doctors either. `PhysicianSearchField` then shows an error text above, which says what to do.
  const hasEnded = status === 'done' || status === 'failed'
  const isNothingFound = hasEnded && physicians.length === 0
  return (
    <View aria-live={platformName === 'web' ? 'polite' : undefined} style={styles.box}>
      {status === 'running' && <Spinner size="large" />}
      {isNothingFound && <NothingFound />}
      {physicians.map((physician, index) => (
        <PhysicianSearchResult
          // Doctors have no id, and the results of a search never change.
          key={index}
          ref={index === 0 ? firstResultRef : undefined}
          searchResult={physician}
          isFirst={index === 0}
          isPicked={isDeepEqual(physician, chosen)}
          isLoadingOnProviderSelect={isSubmitting}
          onSelectProvider={onChoose}
        />
      ))}
    </View>
  )
}
