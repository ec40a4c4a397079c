export { defineMessage, defineMessages, IntlProvider } from 'react-intl'
export { type KitMessage, type KitMessageDescriptor } from './kitMessage'
export { useZeltoIntl } from './useZeltoIntl'
