/*
 * Lists the sample posts of the applicants' community tab, each as a picture with its text. The
 * tab draws them in the order of the array.
 */
import { messages } from '@zelto/translations/enrollment'
import { type MessageDescriptor } from '@zelto/translations/message'
import { type ImageSourcePropType } from 'react-native'

/**
 * The two fields belong together: whoever replaces a picture has to change its text as well, or
 * screen readers announce something that isn't in it. The tab uses `words.id` as the key, so each
 * post needs a text of its own.
 */
export interface SamplePost {
  /**
   * Comes from `require` with a literal path, because React Native's bundler finds images at build
   * time and can't follow a path that is put together at run time.
   */
  picture: ImageSourcePropType
  /** The text in the picture, for screen readers. */
  words: MessageDescriptor
}

/** Pictures of posts, which show applicants what the community is like. */
export const samplePosts: SamplePost[] = [
  {
    picture: require('../../../static/images/enrollment/community_posts/community_posts_1.png'),
    words: messages.communityPost1,
  },
  {
    picture: require('../../../static/images/enrollment/community_posts/community_posts_2.png'),
    words: messages.communityPost2,
  },
  {
    picture: require('../../../static/images/enrollment/community_posts/community_posts_3.png'),
    words: messages.communityPost3,
  },
  {
    picture: require('../../../static/images/enrollment/community_posts/community_posts_4.png'),
    words: messages.communityPost4,
  },
  {
    picture: require('../../../static/images/enrollment/community_posts/community_posts_5.png'),
    words: messages.communityPost5,
  },
  {
    picture: require('../../../static/images/enrollment/community_posts/community_posts_6.png'),
    words: messages.communityPost6,
  },
  {
    picture: require('../../../static/images/enrollment/community_posts/community_posts_7.png'),
    words: messages.communityPost7,
  },
  {
    picture: require('../../../static/images/enrollment/community_posts/community_posts_8.png'),
    words: messages.communityPost8,
  },
  {
    picture: require('../../../static/images/enrollment/community_posts/community_posts_9.png'),
    words: messages.communityPost9,
  },
]
