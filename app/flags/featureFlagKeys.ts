/** The names by which the app knows the flags, and their keys at the flag service. */
export const featureFlagKeys = {
  deprecate_wordpress: 'deprecate-wordpress-rc-redirect-exceptions',
  in_app_enrollment: 'in-app-enrollment-mobile',
} as const
