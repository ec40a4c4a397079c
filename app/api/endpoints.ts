// Paths under the address of the website.
export const LOGIN_API_ENDPOINT = '/api/v1/login'
export const LOGOUT_API_ENDPOINT = '/api/v1/logout'
export const REFRESH_TOKEN_API_ENDPOINT = '/api/v1/refresh_token'
export const FORGOT_PASSWORD_API_ENDPOINT = '/api/v1/password/forgot'
export const RESET_PASSWORD_API_ENDPOINT = '/api/v1/password/reset'
/** Followed by the token of the link that confirms the account. */
export const CONFIRM_ACCOUNT_API_ENDPOINT = '/api/v1/account/confirm'
export const GRAPHQL_ENDPOINT = '/graphql'
