import type { CodeRecovery } from './sharedTypes'

/** Does nothing: on phones all code is part of the build. */
export const codeRecovery: CodeRecovery = {
  bypassCache: () => {},
  reloadPage: async () => {},
}
