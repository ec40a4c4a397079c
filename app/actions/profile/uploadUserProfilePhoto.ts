import { appendFile } from '@zelto/platform/fileTransfer'
import { messages } from '@zelto/translations/messages'
import { createQueue } from '@zelto/utils/createQueue'
import { gql } from '@zelto/utils/graphql'
import { intlFormatMessage } from '@zelto/utils/messages'
import { type PatientUser } from '@zelto/wire/patientUser'
import { errorStatus, hasGotWebPage, isRefusal, reportProgramError } from '../../api/apiError'
import { PROFILE_PHOTO_ENDPOINT } from '../../api/endpoints'
import { graphqlClient } from '../../api/graphqlClient'
import { type PAClient } from '../../api/PAClient'
import { deleteDraftIfSame, getDraft, saveDraft } from '../../storage/drafts'
import { type AsyncAction } from '../../store/actions'
import { alertSuccess } from '../../store/creators/alerts'
import {
  uploadUserPhotoFailure,
  uploadUserPhotoRequest,
  uploadUserPhotoSuccess,
} from '../../store/creators/user'
import { selectPersonId, selectUser, selectUserIsUpdating } from '../../store/slices/user'
import { load } from '../load'
import { sessionCheck } from '../sessionCheck'
import { dialogErrorHandler } from '../statusHandlers'
import { reloadUserProfile } from './getUserProfile'

/**
 * The draft with the local address of the photo that still has to be uploaded. Drafts are only kept in memory. So the retries end
 * with the app, and at its next start no draft can refer to a file that the phone has deleted since.
 */
const DRAFT = 'profilePhoto'

/** Uploads run one after the other. Otherwise a large photo could arrive after a small one that was chosen later. */
const inTurn = createQueue()

const sendPhoto = async (api: PAClient, uri: string) => {
  const form = new FormData()
  await appendFile(form, 'photo', uri, 'photo.jpg', 'image/jpeg')
  await api.postForm(PROFILE_PHOTO_ENDPOINT, form)
}

const FETCH_PHOTO_URL = gql`
  query FetchPhotoUrl {
    patientUser {
      photoUrl
    }
  }
`

/**
 * Whether the profile has another photo than the one at this address. Returns false if the profile can't be read, or if a new photo gets
 * the address of the old one.
 */
const hasOtherPhoto = async (address: string | null) => {
  try {
    const { data } = await graphqlClient.query<{ patientUser: Pick<PatientUser, 'photoUrl'> | null }>({
      query: FETCH_PHOTO_URL,
      fetchPolicy: 'no-cache',
    })
    const photoUrl = data?.patientUser?.photoUrl
    return !!photoUrl && photoUrl !== address
  } catch (thrown) {
    reportProgramError(thrown)
    return false
  }
}

/** Whether another upload of the photo would fail as well. After a 401 it may work, once the person has logged in again. */
const isFinalRefusal = (thrown: unknown) => isRefusal(thrown) && errorStatus(thrown) !== 401

/**
 * Uploads the photo that the person has just chosen, and returns whether that has worked. `uri` is its local address. If the
 * photo can't be sent, it stays as a draft for `retryPhotoUpload`, until the person chooses another one.
 */
export const uploadUserProfilePhoto =
  (uri: string): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const person = selectPersonId(getState())
    const isSameSession = sessionCheck(getState)
    saveDraft(person, DRAFT, uri)

    const upload = load({
      request: uploadUserPhotoRequest,
      run: async api => {
        const { photoUrl } = selectUser(getState())
        try {
          await sendPhoto(api, uri)
        } catch (thrown) {
          if (isFinalRefusal(thrown)) deleteDraftIfSame(person, DRAFT, uri)
          // The back end may respond with a web page although it has saved the photo, so the profile decides.
          const isSaved = hasGotWebPage(thrown) && isSameSession() && (await hasOtherPhoto(photoUrl))
          if (!isSaved) throw thrown
        }
        deleteDraftIfSame(person, DRAFT, uri)
      },
      success: (): AsyncAction => () => {
        void dispatch(reloadUserProfile({ showAlert: true }))
        dispatch(alertSuccess(intlFormatMessage(messages.photoUpdated)))
        dispatch(uploadUserPhotoSuccess())
      },
      failure: uploadUserPhotoFailure,
      defaultText: messages.photoNotSaved,
      showsAlert: true,
      handleStatus: dialogErrorHandler,
    })

    return inTurn(async () => {
      // While this photo was waiting for an earlier one, the person may have logged out, or chosen another.
      const isStillWanted = isSameSession() && getDraft(person, DRAFT) === uri
      return isStillWanted && dispatch(upload)
    })
  }

/**
 * To be called when the person opens their profile. Uploads the photo of the last failed upload again, if there is one, and
 * returns whether that has worked.
 */
export const retryPhotoUpload = (): AsyncAction<Promise<boolean>> => async (dispatch, getState) => {
  const uri = getDraft<string>(selectPersonId(getState()), DRAFT)
  // A running update of the profile may be the upload of this photo. If it is another one, the photo is uploaded when the profile
  // is opened the next time.
  return !!uri && !selectUserIsUpdating(getState()) && dispatch(uploadUserProfilePhoto(uri))
}
