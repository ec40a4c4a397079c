import { messages } from '@zelto/translations/enrollment'
import { Notification } from '@zelto/ui-kit/components/notification/Notification'
import { Flex, FlexItem } from '@zelto/ui-kit/core/layout'
import { isMobileBrowser } from '@zelto/utils/isMobileBrowser'
import { useState } from 'react'

interface Props {
  /** Sends a link to the app to the person's phone. Called on computers. */
  onTextLinkPress: () => void
  /** Opens the page from which the app is installed. Called on phones. */
  onDownloadAppPress: () => void
}

/** Offers to download the app. Closed, it stays away until the page is opened again. */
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
          {/* The button stands below the texts. Beside them, it would leave them too little room. */}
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
