/*
 * Fills the locked community tab with an introduction and a column of sample posts. `FacadeScreen`
 * draws the faded background and the lock, and this code adds the posts in front of it.
 */
import { useMessageText } from '@zelto/components/text/useMessageText'
import { type ScreenProps } from '@zelto/platform/navigation'
import { messages } from '@zelto/translations/messages'
import { HeadingText } from '@zelto/ui-kit/components/text/Text'
import { Flex } from '@zelto/ui-kit/core/layout'
import { tID } from '@zelto/utils/testId'
import { Image, StyleSheet, View } from 'react-native'
import { useMainScreen } from '../../../navigation/screenTracking'
import { FacadeScreen } from './FacadeScreen'
import { type SamplePost, samplePosts } from './samplePosts'

const ENROLLMENT_COMMUNITY_PRIMER_TESTID = 'Enrollment-community-primer'

/**
 * The box has its size before the picture is drawn: at the full width of 440 it is about 231 high
 * (440 × 188 / 358). The picture then fits inside without being cropped.
 */
const styles = StyleSheet.create({
  post: { width: '100%', maxWidth: 440, aspectRatio: 358 / 188 },
  picture: { width: '100%', height: '100%' },
})

/**
 * The words of a post exist only as pixels, so the translated text becomes the label. `accessible`
 * makes the box a single element for screen readers.
 */
const Post = ({ picture, words }: SamplePost) => (
  <View accessible role="img" aria-label={useMessageText(words)} style={styles.post}>
    <Image accessibilityIgnoresInvertColors resizeMode="contain" source={picture} style={styles.picture} />
  </View>
)

/** The community tab of applicants. They can't use the community yet, so it shows pictures of sample posts. */
const EnrollmentCommunityScreen = ({ componentId }: ScreenProps) => {
  useMainScreen(componentId)
  // The ID of a post's text is also its key in the list, so two posts must not share a text.
  return (
    <FacadeScreen
      testID="enrollment-community-container"
      backgroundImgSrc={require('../../../static/images/enrollment/community-teaser-bg.png')}
      primer={
        <HeadingText
          size={2}
          weight="light"
          text={messages.communityPrimer}
          testID={tID(ENROLLMENT_COMMUNITY_PRIMER_TESTID)}
        />
      }
    >
      <Flex direction="column" align="center" gap={3} paddingBottom={3}>
        {samplePosts.map(post => (
          <Post key={post.words.id} {...post} />
        ))}
      </Flex>
    </FacadeScreen>
  )
}
EnrollmentCommunityScreen.options = { topBar: { visible: false } }

export default EnrollmentCommunityScreen
