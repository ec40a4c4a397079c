import { Button } from '@zelto/components/buttons/Button'
import { Callout } from '@zelto/components/notices/Callout'
import { useTheme } from '@zelto/components/styled'
import { messages } from '@zelto/translations/messages'

export const ACTIVITYLIST_MOREBUTTON_TESTID = 'ActivityList_MoreButton'

export interface ActivityListFooterProps {
  /** Whether a load is running. The button then shows a spinner. */
  loading?: boolean
  /** The URL of the next page, if there is one. */
  nextLink?: string | null
  /** Loads the next page, or tries again to load the one that has failed. */
  onLoadMore?: () => void
  /** Why the last load has failed. */
  error?: string | null
}

/** The error of the last load, with a button to try again, or else a button that loads more days. */
export const ActivityListFooter = ({ loading, nextLink, onLoadMore, error }: ActivityListFooterProps) => {
  const theme = useTheme()
  if (error)
    return (
      <Callout
        title={error}
        primaryActionProps={onLoadMore && { labelMessage: messages.tryAgain, onPress: onLoadMore, loading }}
      />
    )
  if (!nextLink) return null
  return (
    <Button
      labelMessage={messages.viewMoreActivities}
      onPress={onLoadMore}
      loading={loading}
      intent="secondary"
      appearance="outline"
      style={{ marginVertical: theme.activitiesMoreButtonMargin }}
      testID={ACTIVITYLIST_MOREBUTTON_TESTID}
    />
  )
}
