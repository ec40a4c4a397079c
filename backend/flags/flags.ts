import type { FlagsAnswer } from '@zelto/wire/flags'
import type { Person } from '../people'
import type { Subject } from '../server/Subject'

/** For a flag that isn't here the app uses its own default. */
const FOR_ALL: Record<string, unknown> = {
  assistant_card_feedback: true,
  'assistant-chat-messages': true,
  'assistant-community-comments': true,
  'block-chatinput-when-user-is-prompted': true,
  bookmarks: true,
  'calendly-for-cic': true,
  'content-recommendations': true,
  'deprecate-wordpress-rc-redirect-exceptions': {
    redirect_to_discover_page: false,
    resources_not_to_redirect: ['travelling'],
  },
  'display-bluetooth-channel-zelto-insights': true,
  'display-zelto-insights': true,
  display_treatment_journey: true,
  'in-app-enrollment-mobile': true,
  'my-supply-shipments': true,
  'personal-notes-feature': true,
  'process-zelto-insights': true,
  'show-chat-animated-prompt-user-response': true,
  'show-lab-order-download': true,
  'streamlined-enrollment-optional-ic': 'accelerated',
  'use-refresh-token-pa-web': true,
}

/** What differs for some accounts. Those without the assistant search by the field in Discover. */
const FOR_ONE: Partial<Record<string, Record<string, unknown>>> = {
  'reversal@example.com': { assistant_enabled: true },
  'nonclinical@example.com': { assistant_enabled: true },
  'new@example.com': { assistant_enabled: true, 'show-zelto-assistant-tooltip': true },
  'spanish@example.com': {
    'deprecate-wordpress-rc-redirect-exceptions': {
      redirect_to_discover_page: true,
      // The second is Quick Answers, whose path has the word in it, too.
      resources_not_to_redirect: ['travelling', 'coaching_resources'],
    },
  },
}

const flagsOf = (person?: Person): FlagsAnswer =>
  Object.fromEntries(
    Object.entries({ ...FOR_ALL, ...FOR_ONE[person?.sampleEmail ?? ''] }).map(([key, value]) => [
      key,
      { value, reason: { kind: 'RULE_MATCH' } },
    ]),
  )

export const flags: Subject = {
  start: (app, { people }) => {
    // The key is the person's id, or that of the device before the login.
    app.get<{ Querystring: { key?: string } }>('/flags', async ({ query }) =>
      flagsOf(people.find(({ zeltoId }) => zeltoId === query.key)),
    )
  },
}
