import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex, Overlay } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { tID } from '@zelto/utils/testId'
import { type ReactNode } from 'react'
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native'
import { ContentColumn } from '../../../components/layout/ContentColumn'
import { MAX_CONTENT_WIDTH } from '../../../components/layout/ScreenWidth'

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.backgroundColor },
  background: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
  // The picture begins below the text of History, and goes on beyond the lower edge of any phone. In a wide window, it is as
  // wide as the content.
  picture: {
    width: '100%',
    maxWidth: MAX_CONTENT_WIDTH,
    height: 'auto',
    aspectRatio: 390 / 480,
    marginTop: 504,
  },
})

interface Props {
  backgroundImgSrc: ImageSourcePropType
  testID: string
  children: ReactNode
}

/** Stands in for a tab that only patients can use, with a faded picture of it. */
export const FacadeScreen = ({ backgroundImgSrc, testID, children }: Props) => (
  <View testID={tID(testID)} style={styles.screen}>
    <View aria-hidden style={styles.background}>
      <Image source={backgroundImgSrc} style={styles.picture} />
    </View>
    <Overlay backgroundColor="white" backgroundAlpha={0.8}>
      {/* With `tabIndex` the keyboard can scroll it. */}
      <ScrollView tabIndex={0}>
        <ContentColumn fills={false}>
          <Flex direction="column" align="stretch" gap={3} paddingVertical={3}>
            <Flex justify="center">
              <Icon name="lock-1" width={30} height={30} />
            </Flex>
            <HeadingText
              size={2}
              weight="bold"
              textAlign="center"
              text={messages.completeEnrollment}
              testID={tID('facade-screen-header')}
            />
            {children}
          </Flex>
        </ContentColumn>
      </ScrollView>
    </Overlay>
  </View>
)
