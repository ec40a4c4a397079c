/*
 * Draws a card with a greeting, a middle part for the kind of device, the store badges and, if
 * wanted, a link to go on without the app. On a phone the middle part has a button that opens the
 * download page; elsewhere it has a QR code to scan. The kind of device is detected on rendering
 * unless the caller passes `isMobile`.
 */
import { Button } from '@zelto/components/buttons/Button'
import { Card } from '@zelto/components/cards/Card'
import { Spacer } from '@zelto/components/layout/layout'
import { styled } from '@zelto/components/styled'
import { TessorBody } from '@zelto/components/text/tessorText'
import { Heading1 } from '@zelto/components/text/textFamily'
import { quoted } from '@zelto/components/text/typography'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { externalPage } from '@zelto/platform/configuration/externalServices'
import { followLink } from '@zelto/platform/links/followLink'
import { WEB_SANS } from '@zelto/tokens/fonts'
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { useSinglePress } from '@zelto/ui-kit/hooks/useSinglePress'
import { capitalizeName } from '@zelto/utils/texts'
import { type ComponentProps } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { isMobile as isPhone } from '../isMobile'
import { APP_DOWNLOAD_URL, DOWNLOAD_HERO_URL } from '../portalSettings'
import { StoreBadges, type StoreBadgesProps } from './StoreBadges'
import { ZeltoDownloadQrCode } from './ZeltoDownloadQrCode'

/**
 * The size of the picture at full width. Only the width and the ratio reach the style, so the
 * height follows when `maxWidth` narrows the picture: at a width of 260 it is about 225 high.
 */
const HERO = { width: 300, height: 260 }

const styles = StyleSheet.create({
  page: { alignItems: 'center', paddingTop: 40 },
  card: { width: '100%', maxWidth: 540, padding: 30, paddingBottom: 50 },
  picture: { alignSelf: 'center', maxWidth: '100%' },
  hero: { width: HERO.width, aspectRatio: HERO.width / HERO.height },
})

// Where the display font isn't at hand, the title has that of the other texts.
const Title = styled(Heading1)({
  fontFamily: quoted(`Chronicle Display, ${WEB_SANS}`),
  fontStyle: 'normal',
  fontWeight: '375',
  fontSize: 48,
  lineHeight: '56px',
  textAlign: 'left',
})

/**
 * Only these two parts of the look can be changed from outside; the line height is the same for
 * all texts.
 */
interface TextProps extends Pick<ComponentProps<typeof TessorBody>, 'weight' | 'size'> {
  message: MessageDescriptor
}

/**
 * As a component, each text has its own call of the `useMessageText` hook. `look` is spread after
 * the defaults, so a given size replaces 18, as the 14 under the QR code does.
 */
const Text = ({ message, ...look }: TextProps) => (
  <TessorBody size={18} lineHeightMultiplier="24px" {...look}>
    {useMessageText(message)}
  </TessorBody>
)

/**
 * The address is put together on the press and not when the module loads.
 */
const downloadApp = () => followLink(externalPage(APP_DOWNLOAD_URL))

/**
 * A component of its own, because it calls a hook. Written straight into the condition of the
 * screen, `useSinglePress` would run in some renders and not in others, which React forbids.
 */
const ForPhone = () => (
  <>
    <Text message={messages.downloadAppMainDescriptionMobile} />
    <Spacer height={16} />
    <Image
      alt="Person holding phone with Zelto app."
      source={{ uri: DOWNLOAD_HERO_URL }}
      style={[styles.picture, styles.hero]}
    />
    <Spacer height={16} />
    <Button
      intent="secondary"
      labelMessage={messages.downloadAppButton}
      onPress={useSinglePress(downloadApp)}
    />
    <Spacer height={16} />
    <Text message={messages.downloadAppDescriptionMobile} />
  </>
)

/**
 * Needs no button, since the phone that scans the code does the rest. The code shares the
 * `picture` style with the photo, which centres it and keeps it within the card.
 */
const ForDesktop = () => (
  <>
    <Text message={messages.downloadAppMainDescription} />
    <Spacer height={48} />
    <View style={styles.picture}>
      <ZeltoDownloadQrCode />
    </View>
    <Spacer height={32} />
    <Text weight="light" size={14} message={messages.downloadAppQRSubHeader} />
    <Spacer height={48} />
    <Text message={messages.downloadAppDescription} />
  </>
)

/**
 * Apart from `logDownloadApp`, which goes to the badges in both forms, everything can be left out.
 */
interface Props extends StoreBadgesProps {
  firstName?: string
  /** Whether the page is open on a phone. */
  isMobile?: boolean
  /** Whether the person may go on without the app. */
  showContinue?: boolean
  /**
   * Has an effect only together with `showContinue`, which is off by default, since the link isn't
   * drawn otherwise.
   */
  onContinue?: () => void
}

/** The download page for whoever is likely to qualify. */
export const DownloadAppScreen = ({
  firstName,
  isMobile = isPhone(),
  showContinue = false,
  onContinue,
  logDownloadApp,
}: Props) => (
  <View style={styles.page}>
    <Card style={styles.card}>
      <Title message={{ ...messages.downloadAppMainTitle, values: { name: capitalizeName(firstName) } }} />
      <Spacer height={6} />
      {isMobile ? <ForPhone /> : <ForDesktop />}
      <Spacer height={48} />
      <StoreBadges logDownloadApp={logDownloadApp} />
      <Spacer height={48} />
      {showContinue && (
        <Button
          appearance="link"
          intent="secondary"
          labelMessage={messages.downloadAppContinueWithWeb}
          onPress={onContinue}
        />
      )}
    </Card>
  </View>
)
