/** Makes a message of a questionnaire's text, which comes from the back end, for components that take only messages. */
export const asMessage = (text = '') => ({ id: text, defaultMessage: text })
