import { startSpan } from '@zelto/platform/crashReporter'

export const TracingTransactionNames = {
  login: 'login',
  auto_login: 'auto-login',
  today: 'today',
  community: 'community',
  history: 'history',
  discover: 'discover',
  coaching_resources: 'coaching-resources',
  chat: 'chat',
} as const

export const LoginRegExp = /login/

interface Transaction {
  name: string
  finish: () => void
}
let current: Transaction | undefined

/** Starts to measure how long something takes. Other modules can end it with `endCurrentTransaction`. */
export const startTransaction = ({ name }: { name: string }): Transaction => {
  const span = startSpan(name)
  const transaction: Transaction = {
    name,
    finish: () => {
      span.end()
      if (current === transaction) current = undefined
    },
  }
  current = transaction
  return transaction
}

/** Ends the measurement that was started last, if its name fits. */
export const endCurrentTransaction = (pattern?: RegExp) => {
  if (!pattern || pattern.test(current?.name ?? '')) current?.finish()
}
