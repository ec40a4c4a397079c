import { type ContentType } from '@zelto/wire/collections'
import { navigateToBasicModal, navigateToContentPageModal } from '../../navigation/modals'
import { CommunityWebview } from '../community/CommunityWebview'

/** Where the community shows a result. The id of a comment is that of its post, "#", and its own. */
export const resolveCommunityUrl = (id: string, includesComment: boolean) => {
  const [post = '', comment] = id.split('#').map(encodeURIComponent)
  const ownComment = includesComment && comment ? `&commentId=${comment}` : ''
  return `community/#/post/${post}?ignoreCommunityHeader=true${ownComment}`
}

const FOODS: (ContentType | undefined)[] = ['food', 'grocery', 'restaurant']

/** Opens a piece of content by its type: the community for a post, the content page for all else. */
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
  else void navigateToContentPageModal({ contentId: id })
}
