/*
 * Holds the two base URLs and the name of the environment they belong to. `configFor` builds all
 * three from that name, at the start and at each change, so they can't come from different
 * environments.
 */
import { nativeConfiguration } from '@zelto/platform/configuration'
import { createReducer } from '../createReducer'
import { changeConfig } from '../creators/config'
import { type RootState } from '../rootReducer'
import { APP_URL, ENROLLMENT_APP_URL, type UrlEnvironment } from '../urlEnvironments'

export interface ConfigSliceState {
  websiteURL: string
  enrollmentURL: string
  urlEnvironment: UrlEnvironment
}

const configFor = (urlEnvironment: UrlEnvironment): ConfigSliceState => ({
  websiteURL: APP_URL[urlEnvironment],
  enrollmentURL: ENROLLMENT_APP_URL[urlEnvironment],
  urlEnvironment,
})

/** The back end that the app talks to. The build sets it, and the debug menu can change it. */
export const config = createReducer(
  configFor(nativeConfiguration.URL_ENVIRONMENT as UrlEnvironment),
  mergeOn => {
    // A name that isn't a key of `APP_URL` keeps the current state. Without this check, the lookup
    // would give undefined as the website's URL.
    mergeOn(changeConfig, ({ urlEnvironment }, state) =>
      Object.keys(APP_URL).includes(urlEnvironment) ? configFor(urlEnvironment) : state,
    )
  },
)

export const selectWebsiteURL = ({ config }: RootState) => config.websiteURL
export const selectEnrollmentURL = ({ config }: RootState) => config.enrollmentURL
export const selectUrlEnvironment = ({ config }: RootState) => config.urlEnvironment
