import { appendFile } from '@zelto/platform/fileTransfer'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { PROFILE_PHOTO_ENDPOINT } from '../../api/endpoints'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import {
  uploadUserPhotoFailure,
  uploadUserPhotoRequest,
  uploadUserPhotoSuccess,
} from '../../store/creators/user'
import { load } from '../load'
import { sendErrorHandler } from '../statusHandlers'
import { getUserProfile } from './getUserProfile'

/** Gets the local address of the picture that the person has chosen. */
export const uploadUserProfilePhoto = (uri: string) =>
  load({
    request: uploadUserPhotoRequest,
    run: async api => {
      const form = new FormData()
      await appendFile(form, 'photo', uri, 'photo.jpg', 'image/jpeg')
      await api.postForm(PROFILE_PHOTO_ENDPOINT, form)
    },
    success: (): AsyncAction => dispatch => {
      void dispatch(getUserProfile(true, true))
      dispatch(alertSuccess(intlFormatMessage(messages.photoUpdated)))
      dispatch(uploadUserPhotoSuccess())
    },
    failure: uploadUserPhotoFailure,
    defaultText: messages.photoNotSaved,
    showsAlert: true,
    handleStatus: sendErrorHandler,
  })
