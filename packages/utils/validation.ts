/** One address with nothing around it, as browsers check it, with a dot in the domain. */
export const EMAIL =
  /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?(?:\.[a-z\d](?:[a-z\d-]{0,61}[a-z\d])?)+$/i

/** Whether something in the text looks like an e-mail address. */
export const validateEmail = (text: string) => /\S@\S+\.\S/.test(text)
