import type { CommunityPostResult } from '@zelto/wire/assistant'
import { makePosts } from '../community/posts'
import type { Locale } from '../content/Locale'
import { timeDaysAgo } from '../sampleDates'
import type { SearchEntry } from './SearchEntry'

/** The posts of the community, and the comments on them. */
export const communityEntries = ({ say }: Locale): SearchEntry[] => {
  const entry = (communityPost: CommunityPostResult): SearchEntry => ({
    texts: [communityPost.content],
    result: { type: 'community-post', communityPost },
  })
  return makePosts(say).flatMap(({ comments, ...post }) => [
    entry({
      id: post.id,
      type: 'post',
      content: post.content,
      author: post.author,
      likesCount: post.likes,
      commentsCount: comments.length,
      createdDateUtc: timeDaysAgo(post.daysAgo, 9).toISOString(),
    }),
    ...comments.map(comment =>
      entry({
        // In spite of the names, `id` is the post, and `commentPostId` the comment itself.
        id: post.id,
        commentPostId: comment.id,
        type: 'comment',
        content: comment.content,
        author: comment.author,
        likesCount: comment.likes,
        commentsCount: 0,
        createdDateUtc: timeDaysAgo(comment.daysAgo, 9).toISOString(),
      }),
    ),
  ])
}
