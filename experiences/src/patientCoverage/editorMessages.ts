import { staffMessage as message } from '../staffViews/staffMessage'

/** The errors that the coverage editor shows. */
export const editorMessages = {
  eligibilityResponseTimeout: message(
    'eligibilityResponseTimeout',
    'Timeout getting new eligibility response. Please try again.',
    'Timeout Error getting new Eligibility Response',
  ),
  deleteImageError: message(
    'deleteImageError',
    'Error deleting insurance card image. Please try again.',
    'Error deleting insurance card image',
  ),
  fetchImagesError: message(
    'fetchImagesError',
    'Error fetching insurance card images. Please try again.',
    'Error fetching insurance card images',
  ),
  addCoverageBefore: message(
    'addCoverageBefore',
    'Please add coverage information before creating/deleting images',
    'Please add coverage information before creating/deleting images',
  ),
  uploadImageError: message(
    'uploadImageError',
    'There was an issue uploading the insurance card, please try again',
    'Error updating images',
  ),
}
