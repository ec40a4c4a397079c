import { navigateToContentPageModal } from '../../../navigation/modals'
import { type AssistantSearchResult } from '../../../store/chatMessages'

/** Opens the page of something that the assistant has found. */
export const handleOpenContent = ({ id, typeInfo, title }: AssistantSearchResult) =>
  navigateToContentPageModal(typeInfo === 'Food' ? { foodId: id, title } : { contentId: id })
