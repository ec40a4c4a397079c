import type { FlagsAnswer } from '@zelto/wire/flags'
import type { Person } from '../people'
import type { Feature } from '../server/Feature'

/** The feature flags of all accounts. If a flag isn't listed, the app uses its own default. */
const SHARED_FLAGS: Record<string, unknown> = {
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

/** Further flags of some accounts. Without `assistant_enabled`, Discover has a search field instead of the assistant. */
const FLAGS_BY_ACCOUNT: Partial<Record<string, Record<string, unknown>>> = {
  'reversal@example.com': { assistant_enabled: true },
  'nonclinical@example.com': { assistant_enabled: true },
  'new@example.com': { assistant_enabled: true, 'show-zelto-assistant-tooltip': true },
  'spanish@example.com': {
    'deprecate-wordpress-rc-redirect-exceptions': {
      redirect_to_discover_page: true,
      // "coaching_resources" is Quick Answers. Its path contains "resources", but it isn't part of the resource centre.
      resources_not_to_redirect: ['travelling', 'coaching_resources'],
    },
  },
}

const flagsOf = (person?: Person): FlagsAnswer =>
  Object.fromEntries(
    Object.entries({ ...SHARED_FLAGS, ...FLAGS_BY_ACCOUNT[person?.sampleEmail ?? ''] }).map(
      ([key, value]) => [key, { value, reason: { kind: 'RULE_MATCH' } }],
    ),
  )

/** Simulates the feature flag service. */
export const flags: Feature = {
  addRoutes: (app, { people }) => {
    // Before the login, the key is the device's id, which belongs to no person.
    app.get<{ Querystring: { key?: string } }>('/flags', async ({ query }) =>
      flagsOf(people.find(({ zeltoId }) => zeltoId === query.key)),
    )
  },
}
