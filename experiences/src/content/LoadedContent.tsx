import { Button } from '@zelto/components/buttons/Button'
import { Spacer } from '@zelto/components/layout/layout'
import { EmptyContentFallback } from '@zelto/components/notices/EmptyContentFallback'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { useAnnounced } from '@zelto/platform/announcements'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { type Loaded, useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type ReactNode } from 'react'
import { View } from 'react-native'

/** Loads a piece of content, and anew for each new subject. Says why it has failed. */
export const useContentLoad = <Data,>(load: () => Promise<Data>, subject?: unknown) =>
  useLoad(
    () =>
      load().catch((thrown: unknown) => {
        captureException(thrown)
        return false as const
      }),
    subject,
  )

const NotLoaded = ({ tryAgain }: Pick<Loaded<unknown>, 'tryAgain'>) => (
  <View {...useAnnounced(useMessageText(messages.contentFetchErrorMessage))}>
    <EmptyContentFallback
      mainText={messages.contentFetchErrorMessage}
      actions={<Button intent="secondary" labelMessage={messages.tryAgain} onPress={tryAgain} />}
    />
  </View>
)

interface Props<Data> {
  loaded: Loaded<Data>
  children: (data: Data) => ReactNode
}

/** A piece of content, or how its load stands. */
export const LoadedContent = <Data,>({ loaded, children }: Props<Data>) => {
  const { data, isLoading, hasFailed, tryAgain } = loaded
  return (
    <>
      <Spacer height={30} />
      {isLoading && <Spinner />}
      {hasFailed && <NotLoaded tryAgain={tryAgain} />}
      {data && children(data)}
    </>
  )
}
