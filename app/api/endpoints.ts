// Paths under the address of the website.
export const LOGIN_API_ENDPOINT = '/api/v1/login'
export const LOGOUT_API_ENDPOINT = '/api/v1/logout'
export const REFRESH_TOKEN_API_ENDPOINT = '/api/v1/refresh_token'
export const FORGOT_PASSWORD_API_ENDPOINT = '/api/v1/password/forgot'
export const RESET_PASSWORD_API_ENDPOINT = '/api/v1/password/reset'
/** Followed by the token of the link that confirms the account. */
export const CONFIRM_ACCOUNT_API_ENDPOINT = '/api/v1/account/confirm'
export const USER_CHANNELS_ENDPOINT = '/api/v1/user_channels/device_bindings'
export const GRAPHQL_ENDPOINT = '/graphql'
export const PROFILE_PHOTO_ENDPOINT = '/user_profile/photo'
/** Followed by the token of the link that confirms a phone number. */
export const VERIFY_PHONE_ENDPOINT = '/verify_phone'
export const WEIGHT_API_ENDPOINT = '/api/v1/weight'
export const GLUCOSE_API_ENDPOINT = '/api/v2/glucose'
export const KETONES_API_ENDPOINT = '/api/v2/ketones'
/** Followed by the timeframe. */
export const GRAPH_ENDPOINT = '/api/v1/encompass_all_graph'
export const METER_READINGS_API_ENDPOINT = '/api/v3/biomarkers'
export const REFLECTION_API_ENDPOINT = '/api/v1/reflection'
export const TRANSITION_ENDPOINT = '/user/transition'
