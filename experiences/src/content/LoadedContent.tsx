import { Button } from '@zelto/components/buttons/Button'
import { Spacer } from '@zelto/components/layout/layout'
import { EmptyContentFallback } from '@zelto/components/notices/EmptyContentFallback'
import { Spinner } from '@zelto/components/progress/Spinner'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { NotFound } from '@zelto/icons/illustrations/NotFound'
import { useAnnounced } from '@zelto/platform/announcements'
import { captureException } from '@zelto/platform/crashReporter'
import { messages } from '@zelto/translations/messages'
import { type Loaded, useLoad } from '@zelto/ui-kit/hooks/useLoad'
import { type ReactNode } from 'react'
import { View } from 'react-native'

/**
 * Like `useLoad`, but also reports errors. Another `subject` drops the content and loads again, so pass the id of the
 * content.
 */
export const useContentLoad = <Data,>(load: () => Promise<Data>, subject?: unknown) =>
  useLoad(
    () =>
      load().catch((error: unknown) => {
        captureException(error)
        return false as const
      }),
    subject,
  )

const NotLoaded = ({ tryAgain }: Pick<Loaded<unknown>, 'tryAgain'>) => (
  <View {...useAnnounced(useMessageText(messages.contentFetchErrorMessage))}>
    <EmptyContentFallback
      image={<NotFound width={160} height={160} />}
      mainText={messages.contentFetchErrorMessage}
      actions={<Button intent="secondary" labelMessage={messages.tryAgain} onPress={tryAgain} />}
    />
  </View>
)

interface Props<Data> {
  /** The result of `useContentLoad`. */
  loaded: Loaded<Data>
  children: (data: Data) => ReactNode
}

/** Shows content once it has loaded, a spinner before that, and after a failure an error with a "Try Again" button. */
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
