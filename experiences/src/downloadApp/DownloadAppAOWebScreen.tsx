/*
 * Shows one page in two forms, chosen by `isMobile`. On a phone there is a download button and the
 * way on without the app. Elsewhere the same button sends the link again, and a question above it,
 * a footer and the store badges are added. The page only reports presses, each through its own
 * `useSinglePress`, and the caller has to give `onPrimaryPress` the meaning that fits the form.
 */
import { messages } from '@zelto/translations/enrollment'
import { Button } from '@zelto/ui-kit/components/button/Button'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { capitalizeName } from '@zelto/utils/texts'
import { LinkSentPage, WideButtonBox } from './LinkSentPage'
import { StoreBadges, type StoreBadgesProps } from './StoreBadges'

/**
 * Test IDs of the parts. Those of the question about the link and of the footer exist only in the
 * form for larger screens.
 */
export const DownloadAppTitle = 'download-app-title'
export const DownloadAppDescription = 'download-app-description'
export const DownloadAppNoLinkQuery = 'download-app-no-link-query'
export const DownloadAppSendLinkBtn = 'download-app-button'
export const DownloadAppFooter = 'download-app-footer'
export const DownloadAppContinueButton = 'download-app-continue-button'

/**
 * `logDownloadApp` comes from the badges' own properties and is handed on to them, so on a phone
 * this page makes no use of it.
 */
interface Props extends StoreBadgesProps {
  /**
   * May be missing, in which case `capitalizeName` still supplies what the title gets as `name`.
   */
  firstName?: string
  /** Whether the page is open on a phone. */
  isMobile?: boolean
  /** Downloads the app on a phone. Elsewhere it sends the link again. */
  onPrimaryPress: () => void
  /** Goes on without the app. */
  onContinue: () => void
}

/** The download page of the accelerated onboarding, for whom a text message with the link has been sent. */
export const DownloadAppAOWebScreen = ({
  firstName,
  isMobile = false,
  onPrimaryPress,
  onContinue,
  logDownloadApp,
}: Props) => (
  <LinkSentPage
    title={{ message: messages.downloadAppMainTitle, values: { name: capitalizeName(firstName) } }}
    titleID={DownloadAppTitle}
    description={
      isMobile ? messages.downloadAppMainDescriptionAOwebMobile : messages.downloadAppMainDescriptionAOweb
    }
    descriptionID={DownloadAppDescription}
  >
    {!isMobile && <BodyText testID={DownloadAppNoLinkQuery} text={messages.downloadAppNoLinkQuery} />}
    <Flex direction="column" gap={1}>
      <WideButtonBox>
        <Button
          testID={DownloadAppSendLinkBtn}
          text={isMobile ? messages.downloadAppButton : messages.downloadAppSendLinkButton}
          onPress={useSinglePress(onPrimaryPress)}
        />
      </WideButtonBox>
      <Button
        testID={DownloadAppContinueButton}
        variant="text"
        before="monitor"
        text={messages.downloadAppContinueWeb}
        onPress={useSinglePress(onContinue)}
      />
    </Flex>
    {!isMobile && (
      <Flex direction="column" align="center" gap={2} paddingTop={2}>
        <BodyText textAlign="center" testID={DownloadAppFooter} text={messages.downloadAppFooter} />
        <StoreBadges logDownloadApp={logDownloadApp} />
      </Flex>
    )}
  </LinkSentPage>
)
