import { Theme } from '@zelto/theme/theme'
import { messages } from '@zelto/translations/messages'
import { HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { tID } from '@zelto/utils/testId'
import { type ReactNode } from 'react'
import { Image, type ImageSourcePropType, ScrollView, StyleSheet, View } from 'react-native'
import { ContentColumn } from '../../../components/layout/ContentColumn'
import { MAX_CONTENT_WIDTH } from '../../../components/layout/ScreenWidth'
import { useLayout } from '../../../components/layout/useLayout'

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Theme.backgroundColor },
  background: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
  // In a wide window, the picture is as wide as the content.
  picture: {
    width: '100%',
    maxWidth: MAX_CONTENT_WIDTH,
    height: 'auto',
    aspectRatio: 390 / 480,
    opacity: 0.2,
  },
})

interface Props {
  backgroundImgSrc: ImageSourcePropType
  testID: string
  /** What the tab is for. The picture begins below it. */
  primer: ReactNode
  /** Shown below the text, in front of the picture. */
  children?: ReactNode
}

/** Stands in for a tab that only patients can use, with a faded picture of it. */
export const FacadeScreen = ({ backgroundImgSrc, testID, primer, children }: Props) => {
  const [text, onTextLayout] = useLayout()
  return (
    <View testID={tID(testID)} style={styles.screen}>
      <View aria-hidden style={styles.background}>
        {text && <Image source={backgroundImgSrc} style={[styles.picture, { marginTop: text.height }]} />}
      </View>
      {/* With `tabIndex` the keyboard can scroll it. */}
      <ScrollView tabIndex={0}>
        <ContentColumn fills={false}>
          <View onLayout={onTextLayout}>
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
              {primer}
            </Flex>
          </View>
          {children}
        </ContentColumn>
      </ScrollView>
    </View>
  )
}
