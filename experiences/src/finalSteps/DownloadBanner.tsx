import { messages } from '@zelto/translations/enrollment'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { isMobileBrowser } from '@zelto/utils/isMobileBrowser'
import { useState } from 'react'

interface Props {
  /** Has a link to the app sent to the person's phone. */
  onTextLinkPress: () => void
  onDownloadAppPress: () => void
}

/** Leads to the app, until it is closed. */
export const DownloadBanner = ({ onTextLinkPress, onDownloadAppPress }: Props) => {
  const [isShown, setShown] = useState(true)
  if (!isShown) return null
  return (
    <Notification.Root
      title={messages.downloadAppBannerTitle}
      description={messages.downloadAppBannerDescription}
      onClose={() => setShown(false)}
    >
      <Notification.Wrap>
        <Flex gap={2}>
          {/* Beside the texts the button would leave them too little room. */}
          <FlexItem grow={1} shrink={1}>
            <Flex direction="column" align="flex-start" gap={1}>
              <FlexItem>
                <Notification.Title />
                <Notification.Description />
              </FlexItem>
              {isMobileBrowser() ? (
                <Notification.Action text={messages.downloadAppNow} onPress={onDownloadAppPress} />
              ) : (
                <Notification.Action text={messages.textLinkToApp} onPress={onTextLinkPress} />
              )}
            </Flex>
          </FlexItem>
          <Notification.Close />
        </Flex>
      </Notification.Wrap>
    </Notification.Root>
  )
}
