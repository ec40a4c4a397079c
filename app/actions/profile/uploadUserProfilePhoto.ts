import { appendFile } from '@zelto/platform/fileTransfer'
import { messages } from '@zelto/translations/messages'
import { createQueue } from '@zelto/utils/createQueue'
import { intlFormatMessage } from '@zelto/utils/messages'
import { errorStatus, isRefusal } from '../../api/apiError'
import { PROFILE_PHOTO_ENDPOINT } from '../../api/endpoints'
import { getDraft, saveDraft } from '../../storage/drafts'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import {
  uploadUserPhotoFailure,
  uploadUserPhotoRequest,
  uploadUserPhotoSuccess,
} from '../../store/creators/user'
import { selectPersonId, selectUserIsUpdating } from '../../store/slices/user'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { sendErrorHandler } from '../statusHandlers'
import { getUserProfile } from './getUserProfile'

const DRAFT = 'profilePhoto'

/** Otherwise a small picture could arrive before a large one that was chosen earlier, which would then replace it. */
const inTurn = createQueue()

/**
 * Gets the local address of the picture that the person has chosen. One that doesn't get through is kept for
 * `sendKeptPhoto`, until another is chosen.
 */
export const uploadUserProfilePhoto =
  (uri: string): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const person = selectPersonId(getState())
    const forget = () => {
      if (getDraft(person, DRAFT) === uri) saveDraft(person, DRAFT, undefined)
    }
    saveDraft(person, DRAFT, uri)
    const isSameSession = sessionCheck(getState)
    const upload = () =>
      load({
        request: uploadUserPhotoRequest,
        run: async api => {
          const form = new FormData()
          await appendFile(form, 'photo', uri, 'photo.jpg', 'image/jpeg')
          try {
            await api.postForm(PROFILE_PHOTO_ENDPOINT, form)
          } catch (thrown) {
            // After a 401 the person may log in again.
            if (isRefusal(thrown) && errorStatus(thrown) !== 401) forget()
            throw thrown
          }
          forget()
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
    // By its turn another one may have been chosen, or another person may be there.
    return inTurn(async () => isSameSession() && getDraft(person, DRAFT) === uri && dispatch(upload()))
  }

/** Sends the person's last picture once more if it hasn't got through. Gives whether it has now. */
export const sendKeptPhoto = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const uri = getDraft<string>(selectPersonId(getState()), DRAFT)
  // While something is being saved, that may be this picture.
  return !!uri && !selectUserIsUpdating(getState()) && dispatch(uploadUserProfilePhoto(uri))
}
