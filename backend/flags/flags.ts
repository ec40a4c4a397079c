import type { FlagsAnswer } from '@zelto/wire/flags'
import type { Subject } from '../server/Subject'

const on = (value: unknown): FlagsAnswer[string] => ({ value, reason: { kind: 'RULE_MATCH' } })

/** For a flag that isn't here the app uses its own default. */
const FLAGS: FlagsAnswer = {
  'assistant-chat-messages': on(true),
  'block-chatinput-when-user-is-prompted': on(true),
  'deprecate-wordpress-rc-redirect-exceptions': on({
    redirect_to_discover_page: false,
    resources_not_to_redirect: [],
  }),
  'display-bluetooth-channel-zelto-insights': on(true),
  'display-zelto-insights': on(true),
  display_treatment_journey: on(true),
  'in-app-enrollment-mobile': on(true),
  'personal-notes-feature': on(true),
  'process-zelto-insights': on(true),
  'show-chat-animated-prompt-user-response': on(true),
  'streamlined-enrollment-optional-ic': on('accelerated'),
}

export const flags: Subject = {
  start: app => {
    app.get('/flags', async () => FLAGS)
  },
}
