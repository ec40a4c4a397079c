import { BodyText, HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { type KitMessage } from '@zelto/ui-kit/intl/kitMessage'
import { type ReactNode } from 'react'
import { Image, StyleSheet, useWindowDimensions } from 'react-native'
import { DOWNLOAD_ILLUSTRATION_URL } from '../portalSettings'

const ILLUSTRATION = { width: 556, height: 331 }
const MARGINS = 16
const LEAST_BUTTON_WIDTH = 342

const styles = StyleSheet.create({
  illustration: { maxWidth: '100%', aspectRatio: ILLUSTRATION.width / ILLUSTRATION.height },
})

/** How wide the page's column is. It gives way where the window is narrower. */
const useColumnWidth = () => Math.min(useWindowDimensions().width - MARGINS, ILLUSTRATION.width)

/** Keeps a button from being narrow only because its label is short. */
export const WideButtonBox = ({ children }: { children: ReactNode }) => (
  <Box minWidth={Math.min(LEAST_BUTTON_WIDTH, useColumnWidth())}>{children}</Box>
)

interface Props {
  title: KitMessage
  titleID: string
  description: KitMessage
  descriptionID: string
  children: ReactNode
}

/** Tells that a link to the app has gone to the person's phone. What can be done then are its children. */
export const LinkSentPage = ({ title, titleID, description, descriptionID, children }: Props) => {
  const width = useColumnWidth()
  return (
    <Flex direction="column" align="center" paddingVertical={3}>
      <Flex direction="column" align="center" gap={1} maxWidth={width}>
        {/* In the whole width, where the longest names break. */}
        <Flex direction="column" gap={1} width="100%">
          {/* A larger font would cut off "Congratulations" on a narrow phone. */}
          <HeadingText maxFontSizeMultiplier={1.2} textAlign="center" testID={titleID} text={title} />
          <BodyText textAlign="center" testID={descriptionID} text={description} />
        </Flex>
        <Box paddingVertical={2}>
          <Image
            alt=""
            source={{ uri: DOWNLOAD_ILLUSTRATION_URL }}
            style={[styles.illustration, { width }]}
          />
        </Box>
        {children}
      </Flex>
    </Flex>
  )
}
