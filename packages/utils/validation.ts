/** Whether something in the text looks like an e-mail address. */
export const validateEmail = (text: string) => /\S@\S+\.\S/.test(text)
