import { type ContentType } from '@zelto/wire/collections'
import { navigateToBasicModal, navigateToContentPageModal } from '../../navigation/modals'
import { CommunityWebview } from '../community/CommunityWebview'

/**
 * Returns the address of a post in the community. The id of a comment consists of the post's id, "#" and its own. With
 * `includesComment`, the community scrolls to the comment.
 */
export const resolveCommunityUrl = (id: string, includesComment: boolean) => {
  const [post = '', comment] = id.split('#').map(encodeURIComponent)
  const ownComment = includesComment && comment ? `&commentId=${comment}` : ''
  return `community/#/post/${post}?ignoreCommunityHeader=true${ownComment}`
}

const FOODS: (ContentType | undefined)[] = ['food', 'grocery', 'restaurant']

/** Opens content: a post in the community, and everything else on the content page. */
export const openContent = (
  id: string,
  type?: ContentType,
  title?: string,
  { includesComment = true } = {},
) => {
  if (type === 'communityPost')
    void navigateToBasicModal({
      children: <CommunityWebview defaultPath={resolveCommunityUrl(id, includesComment)} />,
    })
  else if (FOODS.includes(type)) void navigateToContentPageModal({ foodId: id, title })
  else if (type === 'thirdPartyRecipe') void navigateToContentPageModal({ recipeId: id, title })
  // These records contain their title.
  else void navigateToContentPageModal({ contentId: id })
}
